import { KivoGroupId, SportTypes } from '../src/constants/SharedConstants';
import { firstGameIdOf, idsPerDay } from './games/gameIds';
import { playIdsPerGame } from './games/simulator/newPlay';

const { NBA, WNBA, MLB, NFL, Soccer, NHL, UFC, Golf, NCAABB } = SportTypes;
const sport = NBA;

const gameOf = (sport: SportTypes, place: number) => ({ gameId: firstGameIdOf(sport) + place, sport });

const gamesOf = (sport: SportTypes) => ({
  /** Before half-time. */
  live: gameOf(sport, 0),
  /** In hockey and soccer, after a shootout. */
  final: gameOf(sport, 1),
  /** In a close last minute, and an event. */
  clutch: gameOf(sport, 2),
  today: gameOf(sport, 3),
  started: gameOf(sport, 4),
  tomorrow: gameOf(sport, idsPerDay),
});

/** What tests and links can count on after every start, whatever the day and the seed. */
export const seeded = {
  sport,
  users: { mara: '1001', theo: '1002', ines: '1003', admin: '1004' },
  /** By user name. `rich` has three banners, every kind of link and the skins 1 and 2, neither of them active. */
  profiles: {
    rich: 'mara',
    empty: 'ines',
    private: 'kenji.k',
    withActiveSkin: 'benchmob',
    athlete: 'tapedontlie',
  },
  teamId: 301,
  /** Plays in the live game; mara follows him. */
  playerId: 30101,
  /** Her page opens on the last season. She has an account: the fan boxscorebea. */
  retiredPlayer: { sport: WNBA, playerId: 40110 },
  tagId: 1,
  /** One of each kind, in every sport. */
  tags: { plays: 101, performances: 202, teamPerformances: 501, games: 401 },
  /** mara's "Fantasy". */
  squadId: 2,
  /** Stat trackers on the live game. */
  trackers: { mara: 4, theo: 5 },
  liveGame: gamesOf(sport).live,
  finalGame: gamesOf(sport).final,
  scheduledGame: gamesOf(sport).today,
  games: {
    NBA: gamesOf(NBA),
    MLB: gamesOf(MLB),
    NFL: gamesOf(NFL),
    Soccer: gamesOf(Soccer),
    NHL: gamesOf(NHL),
    UFC: gamesOf(UFC),
  },
  /** The games that have packs of their own. */
  packGames: { scheduled: gamesOf(NBA).tomorrow, live: gamesOf(NHL).live, final: gamesOf(NHL).final },
  tournament: gameOf(Golf, 0),
  /** Live, with an alert message and without pitch tracking. */
  alertGame: gameOf(NCAABB, 0),
  /** Of `playerId` and `teamId` in the live game. */
  playerBoxScoreId: 5001_51,
  teamBoxScoreId: 5001_2,
  /** The welcome in the live game's feed. */
  postId: 5001_0000,
  /** A play of the live game, and a comment under that game. */
  playId: 5001_0005,
  commentId: 1,
  /** Has a raffle, as every play on fire has. */
  rafflePlayId: 5001_0006,
  /** The first round of a fight, still to be scored. */
  roundPlayId: gamesOf(UFC).started.gameId * playIdsPerGame + 1,
  groupId: KivoGroupId,
  /** The people of the seed are in all of them. */
  groups: {
    kivo: KivoGroupId,
    /** By mara, who has no such right elsewhere. */
    moderated: 2,
    /** 30 seconds between comments. */
    slow: 3,
    /** mara may comment, theo only reply, ines neither. */
    byKarma: 4,
    viewOnly: 5,
    /** Offered in the NBA only. */
    keyed: 6,
  },
  otherGroups: {
    /** Private, with the code "rowf". mara is its admin and theo a member; one fan has a timeout, one is banned. */
    own: 7,
    // Only fans are in these.
    open: 8,
    /** Private, with the code "knockknock". */
    locked: 9,
    /** mara has the karma to join, theo has not. */
    gated: 10,
    deleted: 11,
  },
  /** A play of the live game with 70 comments in `kivo` and `moderated`, and some of these. */
  talk: {
    playId: 5001_0024,
    /** Has 25 replies. */
    thread: 101,
    /** mara's, twice. */
    edited: 102,
    pinned: 103,
    closed: 104,
    withAttributions: 105,
    /** By theo, in the group that mara moderates. */
    moderated: 106,
  },
  /** A poll has the id of its post. */
  polls: {
    search: 1,
    /** Five options, with wagers and cards. */
    list: 2,
    /** Three options; it locks a minute after it is first asked for. */
    closing: 3,
    team: 4,
    /** By mara. */
    won: 5,
    push: 6,
    /** Decided by `scheduledGame`. mara has a streak to cash out, theo too short a one. */
    daily: 53,
    // Of `scheduledGame`.
    player: 5004_9001,
    spread: 5004_9002,
    winner: 5004_9003,
  },
  /** One item of each kind, one of a kind that no client knows, and one whose comments hold every kind of link. */
  news: { general: 1, birthday: 2, injury: 3, trade: 4, signing: 5, streak: 6, unknown: 7, withLinks: 8 },
  /** mara's NBA play cards of this season, and her newest. Each of the last three is the first of so many copies. */
  cards: {
    legendary: 1_000_001,
    locked: 1_000_002,
    prestiged: 1_000_003,
    sevenCopies: 1_000_004,
    threeCopies: 1_000_011,
    twoCopies: 1_000_014,
  },
  /** mara's. `player` and `team` are those of `playerId` and `teamId`. */
  passes: { player: 1, team: 2, withBooster: 3, untouchable: 4, private: 5, withoutBoost: 6, fighter: 7 },
  /** A fan's open offer for a card of mara's. */
  offerId: 1,
  /** mara and theo have sold each other a card. */
  acceptedOffers: { byTheo: 5, byMara: 6 },
  /** One of theo's cards, now `cards.twoCopies`, for six of mara's. */
  tradeId: 1,
  /** mara is in all of them. */
  chats: {
    /** With theo: 2,000 messages. */
    long: 1,
    /** Made by mara; one who wrote in it has left. */
    ownGroup: 2,
    /** With theo and ines, made by a fan. */
    group: 3,
    /** With an alert, a label and a message to press. */
    staff: 4,
    request: 5,
    groupRequest: 6,
  },
  /** The NBA's title. The market on who wins a game has the game's id. */
  futuresId: 1,
  /** mara's, on the favourite for that title. */
  positionId: 1,
  /** mara's "On a streak". */
  badgeId: 1001_00,
  albumId: 1,
  cardAlbumId: 1,
  searchId: 1,
  rankOrderId: 1,
  /** Each has the id of its post. `quick` starts soon after somebody opens it, `evening` hours later. */
  trivias: { quick: 51, evening: 52 },
  /** Likewise. mara has entered the settled one. */
  pools: { open: 60, settled: 70 },
  /** Likewise. mara has filled the locked one. */
  brackets: { open: 80, locked: 81 },
  /** Likewise, with the codes of two quads of fans. */
  battleRoyale: { id: 82, openQuad: 'HOOPS4', fullQuad: 'PACKED' },
  /** They hold today's daily draft, that of `liveGame`, and yesterday's. mara and theo are in the last two. */
  contestPosts: { daily: 83, running: 84, finished: 85 },
} as const;
