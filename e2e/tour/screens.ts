/*
 * Maps the names of the app's screens to what the tour needs to open them: params, a user, a
 * preparation, or the editions that skip them. The mapped type asks for a row under each key of
 * `ScreenDefinitions`, so a type check fails when a screen is added without one. `stops` spreads
 * each row into a stop called `screen <name>`, which both the tour and the walk open. Params given
 * as an object are built when the module loads, from fixed `seeded` ids. Params given as a
 * function wait until the stop opens and get the world of the backend running then.
 */
import { pick } from 'es-toolkit';
import { Cards } from '../../backend/cards/Cards';
import { Fans } from '../../backend/comments/Fans';
import { seeded } from '../../backend/seeded';
import type { ScreenDefinitions } from '../../src/app/tables/ScreenDefinitions';
import type { ScreenParams } from '../../src/navigation/ScreenParams';
import { runningListing } from '../support/runningListing';
import { collectionOfMara, playerPassesOfMara } from './collectionOfMara';
import { notifiedTeam } from './notifiedTeam';
import { playerBoxScoreInfosOf } from './playerBoxScoreInfosOf';
import type { Row } from './Row';
import { thread } from './thread';

/**
 * Spread into `GameViewer` and handed as it is to `Team`, so a change here reaches both rows. The
 * rows that write `seeded.teamId + 1` count on the next id being a team as well: were the seeded
 * team 7, its opponent would be 8.
 */
const team = { teamId: seeded.teamId, sport: seeded.sport };

/** A row for each screen, in the order of the alphabet: `Game: { params: seeded.liveGame }`. */
export const screens: { [Name in keyof typeof ScreenDefinitions]: Row<ScreenParams[Name]> } = {
  About: { notIn: { web: 'Nothing leads to it there.' } },
  AccountSettings: {},
  Activity: {},
  Admin: { user: 'admin', notIn: { web: 'Nothing leads to it there.' } },
  AdvancedStatLeaderboard: { params: { sport: seeded.sport, statType: 'pts' } },
  Album: { params: { albumId: seeded.albumId, albumName: 'Buzzer beaters' } },
  AuthCodeConfirmation: { params: { userName: 'nova', resetDisplay: 'nova@kivo.example', type: 'email' } },
  Awards: { params: { sport: seeded.sport, awardKey: 'allStar', awardLabel: 'All-Star' } },
  BaseballScorebook: { params: seeded.games.MLB.final },
  BlockedUsers: {},
  CardAlbum: { params: { cardAlbumId: seeded.cardAlbumId } },
  CardMarketplaceOffer: { params: { offerId: seeded.offerId } },
  CollectingCategoryLeaderboard: {
    // A function, because the archive belongs to a world, and no world exists yet when this table
    // is built. The season is the first year the archive lists, so the row follows the backend's
    // data instead of naming a year that might drop out of it. `EntityCollectionStats` takes its
    // season from the same entry.
    params: ({ schedule }) => ({
      sport: seeded.sport,
      season: schedule.archive.years[0],
      entityType: 'Play',
      collectingCategoryId: 1,
      label: 'Threes',
    }),
  },
  Comment: { params: thread },
  CreateAccount: { params: { userName: 'nova' } },
  Device: { notIn: { web: 'Nothing leads to it there.' } },
  CardMarketplace: { params: { sport: seeded.sport, hideHeader: true } },
  CardMarketplaceListing: { params: runningListing },
  Marketplace: {},
  UserMarketplaceAuctions: {},
  UserMarketplaceListings: { params: (world) => ({ userId: world.of(Fans).all[0].user.id }) },
  EntityCardList: {
    // The seeded id is that of a card, while the screen wants the moment the card shows. So the
    // card is looked up in the world, and `pick` takes just the two fields that name its moment.
    // Handing over the whole moment would put all its other fields into the screen's params too.
    params: (world) =>
      pick(world.of(Cards).asked(seeded.cards.sevenCopies).moment, ['entityType', 'entityId']),
  },
  EntityCardViewer: { params: { cardId: seeded.cards.legendary } },
  EntityCollectionDisplay: {
    // `collectionOfMara` finds the collection in the world that is running, which is why this
    // cannot be a plain object. The two literal fields come after the spread, so they win if the
    // collection ever brings fields of the same names.
    params: (world) => ({ ...collectionOfMara(world), headerLabel: 'Plays', showSettings: true }),
  },
  EntityCollectionStats: {
    // Both fields come from the same entry of the archive, once as it is and once as text: a first
    // year of 2024 gives `season: 2024` and `seasonDisplay: '2024'`. Take them from different
    // entries and the screen would announce one season while asking for another.
    params: ({ schedule }) => ({
      sport: seeded.sport,
      season: schedule.archive.years[0],
      seasonDisplay: String(schedule.archive.years[0]),
    }),
  },
  Explore: {},
  ExploreMetricPlays: {
    params: { sport: seeded.sport, headerLabel: 'From furthest out', disclaimer: 'Made shots only' },
  },
  ExploreNews: { params: { sport: seeded.sport } },
  ExplorePerformances: { params: { sport: seeded.sport } },
  ExplorePlays: { params: { sport: seeded.sport } },
  ForgotPassword: {},
  Game: { params: seeded.liveGame },
  Group: { params: { groupId: seeded.otherGroups.own } },
  GroupExplore: { params: { header: 'Popular', moreParams: { section: 'popular' } } },
  Groups: {},
  GroupsManage: {},
  GameSwitcher: { params: { gameInfos: Object.values(seeded.games.NBA), gameInfo: seeded.liveGame } },
  GameViewer: { params: { ...team, opponentTeamId: seeded.teamId + 1 } },
  ItemShop: {},
  Home: { keepsSpinning: 'Refused, it says that it is connecting.' },
  IntelliSearch: { params: { searchId: seeded.searchId } },
  KarmaFeed: { params: { type: 'karma', userId: seeded.users.mara, userName: 'mara', karma: 1280 } },
  KarmaLeaderboard: {
    // A member's first visit opens the help page over it.
    user: null,
    params: { sport: seeded.sport },
  },
  Login: {},
  MainMenu: { bearsRefusal: 'It does without the links.' },
  MoreActivity: { params: { type: 'Notification' } },
  MutedUsers: {},
  News: { params: { newsId: String(seeded.news.general), sport: seeded.sport } },
  NotificationEntity: { params: notifiedTeam },
  Notifications: {},
  PasswordSignupComplete: { params: { userName: 'nova' } },
  PassCollectionCards: { params: playerPassesOfMara },
  PassCollectionDisplay: { params: (world) => ({ ...playerPassesOfMara(world), headerLabel: 'Players' }) },
  PassCollectionShopSectionList: {
    // Starts from the same passes as `PassCollectionCards` and `PassCollectionDisplay`, then
    // narrows them to one section. The label is written out by hand and does not follow from
    // `sectionId`, so whoever picks another section has to change both.
    params: (world) => ({ ...playerPassesOfMara(world), sectionId: 'week', label: 'Top earners 7 days' }),
  },
  Play: { params: { playId: seeded.rafflePlayId } },
  Player: { params: { playerId: seeded.playerId, sport: seeded.sport } },
  PlayerBoxScore: { params: { playerBoxScoreId: seeded.playerBoxScoreId } },
  PlayerBoxScoreSwitcher: {
    // The list holds the box scores of the live game, each with its `id` renamed to
    // `playerBoxScoreId`, the same name as the field beside it. The id given here can match an
    // entry of the list only as long as the seeded box score belongs to the live game.
    params: (world) => ({
      playerBoxScoreId: seeded.playerBoxScoreId,
      playerBoxScoreInfos: playerBoxScoreInfosOf(world),
    }),
  },
  PlayerCompare: { params: { sport: seeded.sport, playerId: seeded.playerId } },
  PlayerRatingContest: {
    params: { contestId: seeded.finalGame.gameId, section: 1, nestedId: seeded.users.theo },
  },
  PlayerStretch: { params: { sport: seeded.sport, playerId: seeded.playerId } },
  PollResultUserList: { params: { pollId: seeded.polls.team, pollOptionId: seeded.teamId, label: 'Voters' } },
  Polls: { prepare: (app) => app.skipIntro('polls'), params: { sport: seeded.sport } },
  Post: { params: { postId: seeded.polls.winner } },
  Privacy: {},
  Profile: {
    prepare: (app) => app.skipIntro('karma2'),
    bearsRefusal: 'It shows the record and the skins that the device has from the first visit.',
  },
  Rankings: {
    // A member's first visit opens the help page over it.
    user: null,
    params: { sport: seeded.sport, entity: 'player' },
  },
  PredictionFutures: { params: { futuresId: seeded.futuresId } },
  PredictionMarket: { params: { marketId: seeded.liveGame.gameId } },
  PredictionPosition: { params: { ledgerId: seeded.positionId } },
  Predictions: {},
  Referrals: {},
  Messages: {},
  MessageRequests: {},
  MessageChannel: { params: { channelId: seeded.chats.ownGroup } },
  Scores: { params: { sport: seeded.sport, teamId: seeded.teamId, teamName: 'Herons' } },
  Settings: {},
  Sports: {},
  SquadPerformances: { params: { sport: seeded.sport, squadId: seeded.squadId, name: 'Fantasy' } },
  SquadPlays: { params: { sport: seeded.sport, squadId: seeded.squadId, name: 'Fantasy' } },
  Standings: { params: { sport: seeded.sport } },
  StatLeaders: { params: { sport: seeded.sport, type: 'player' } },
  StatsSettings: { bearsRefusal: 'Only the choice of fantasy scoring is missing.' },
  StatTrackerAllGroups: { params: { sport: seeded.sport } },
  StatTrackerGroup: { params: { statTrackerGroupId: seeded.trackers.theo } },
  StatTrackers: { params: { sport: seeded.sport } },
  Tag: { params: { tagId: seeded.tagId, sport: seeded.sport } },
  Team: { params: team },
  TeamBoxScore: { params: { teamBoxScoreId: seeded.teamBoxScoreId } },
  TeamCompare: { params: { sport: seeded.sport, teamId: seeded.teamId, opponentTeamId: seeded.teamId + 1 } },
  TeamStretch: { params: { sport: seeded.sport, teamId: seeded.teamId } },
  Theme: {},
  User: { user: 'theo', params: { userName: seeded.profiles.rich } },
  UserMarketplaceOffers: {},
  UserVirtualCurrency: { params: { userName: 'mara' } },
  'Top players': { params: { sport: seeded.sport } },
  UserCardCollection: { params: { userId: seeded.users.mara, userName: 'mara' } },
  UserCardHistoricalEarnings: {},
  UserDraftLineups: { params: { userId: seeded.users.mara, label: 'Drafts' } },
  UserCardPulls: {},
  UserPassEntity: { params: { sport: seeded.sport, entityType: 'Team', entityId: seeded.teamId + 1 } },
  UserPassViewer: { params: { userPassId: seeded.passes.player } },
};
