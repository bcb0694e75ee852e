/*
 * Fetches games, their schedule, feed, stats and plays, and sends what a user does with a game or
 * one of its player rating contests. Game requests are addressed by game id and sport together,
 * and contest requests by contest id, mostly with an optional contest type. Answers are usually
 * cut down to named fields, so a new field from the server stays invisible until it is added to
 * the list. Lineup changes differ from the rest in carrying a payment flag, and muting can be done
 * under another account.
 */
import { type AuthInfo, AuthTools } from '@/api/AuthTools';
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { LeaderboardUserRecord } from '@/api/records/achievements';
import type { ShotRecord } from '@/api/records/boxScores';
import type { Day, Id, OpaqueRecord, RefusableAnswer, Season, Timestamp } from '@/api/records/common';
import type { EmojiUsageRecord, GameRecord, PlayRecord, PostRecord } from '@/api/records/content';
import type {
  ContestDraftInfo,
  ContestEntry,
  ContestEntryInfo,
  ContestRecord,
  DraftStatSection,
  DraftStatsDisplay,
  LineupItem,
  LineupPlayer,
  PayoutInfo,
} from '@/api/records/contests';
import type {
  GameCompeteInfo,
  GameDay,
  GameFeed,
  GameKey,
  GameLineupInfo,
  GameMomentumInfo,
  GameSettings,
  GameStats,
  RankedGame,
  TeamSelectInfo,
} from '@/api/records/games';
import type { Positions } from '@/api/records/golf';
import type { ScorebookReply } from '@/api/records/scorebook';
import type { PlayerRecord } from '@/api/records/stats';
import { pick } from '@/api/tools/pick';
import {
  type GameFeedViewFrames,
  type GameFeedViews,
  type PlayerRatingContestTypes,
  ServerHeaders,
  type SportTypes,
} from '@/constants/SharedConstants';

/**
 * contestType is optional and never part of the path; it goes as a query param in reads and in the
 * body when a lineup is changed.
 */
interface ContestKey {
  contestId: Id;
  contestType?: PlayerRatingContestTypes;
}

/** One game, the schedule that it stands in, and its contests. */
export class GameDal extends DalBase {
  // The game and the schedule

  GetGameDays = async (args: {
    sport: SportTypes;
    season?: Season | null;
    view?: 'day' | 'month';
    teamId?: Id | null;
  }) => {
    const { sport } = args;
    const body = await this.Get<{ games: GameRecord[]; days: GameDay[]; latestDay: Day }>(
      path`/games/${sport}/days`,
      { params: pick(args, 'season', 'teamId', 'view') },
    );
    // The sport is added from the arguments, so the result says which schedule it belongs to.
    return { sport, ...pick(body, 'games', 'days', 'latestDay') };
  };

  /** All games from `day` to `beforeDay`, or those of `day` alone. */
  GetGamesByDay = async (args: {
    sport: SportTypes;
    day: Day;
    beforeDay?: Day | null;
    teamId?: Id | null;
  }) => {
    const { sport, day } = args;
    const body = await this.Get<{ games: GameRecord[] }>(path`/games/${sport}/day/${day}`, {
      params: pick(args, 'teamId', 'beforeDay'),
    });
    // The requested day is returned with the games, which lets a caller with several requests
    // under way file each answer under its day.
    return { ...pick(body, 'games'), day };
  };

  /**
   * The path puts the team before the sport, the reverse of the schedule paths above. Without
   * opponentTeamId no opponent is named.
   */
  GetGamesForTeam = async (args: { sport: SportTypes; teamId: Id; opponentTeamId?: Id | null }) => {
    const { sport, teamId, opponentTeamId } = args;
    const body = await this.Get<{ games: GameRecord[] }>(path`/teamgames/${teamId}/sport/${sport}`, {
      params: { opponentTeamId },
    });
    return pick(body, 'games');
  };

  /**
   * Lists by user rather than by sport. The description and instructions are optional and may be
   * missing.
   */
  GetUserRankedGames = async ({ userId, before }: { userId: Id; before?: Timestamp | null }) => {
    const body = await this.Get<{ games: RankedGame[]; description?: string; instructions?: string }>(
      path`/rankedgames/${userId}`,
      { params: { before } },
    );
    return pick(body, 'games', 'description', 'instructions');
  };

  /**
   * after asks forward in time, unlike the before cursors elsewhere, which suits fetching what is
   * new since the last feed.
   */
  GetGameFeed = async (
    args: GameKey & {
      after?: Timestamp | null;
      view?: GameFeedViews;
      viewFrame?: GameFeedViewFrames;
    },
  ) => {
    const { sport, gameId } = args;
    // version is written after the picked params and is fixed here, so callers can't choose it.
    const body = await this.Get<GameFeed>(path`/games/${gameId}/sport/${sport}/feed`, {
      params: { ...pick(args, 'after', 'view', 'viewFrame'), version: 2 },
    });
    // The fields are listed by hand although GameFeed types the whole answer. A field added to
    // that type also has to be named here before callers can read it.
    return pick(
      body,
      'game',
      'eventInfo',
      'plays',
      'emojiUsages',
      'posts',
      'market',
      'hasMarket',
      'liveActivityEnabled',
      'commentEmptyDisplay',
      'players',
      'alertMessage',
      'numLatestPlays',
      'alwysShowValue',
      'upsellPacks',
      'messageChannelId',
      'teamSelectorInfo',
      'ignoreGameData',
      'boxScoreCategoryTabs',
      'availableGameFeedViews',
      'defaultGameTab',
    );
  };

  /**
   * playerBoxScoresBeforePosition continues the list of player box scores, and
   * hasMorePlayerBoxScores in the result tells whether to ask again. The cursor is a position
   * number, not a time.
   */
  GetGameStats = async (args: GameKey & { playerBoxScoresBeforePosition?: number | null }) => {
    const { sport, gameId, playerBoxScoresBeforePosition } = args;
    const body = await this.Get<GameStats>(path`/games/${gameId}/sport/${sport}/stats`, {
      params: { playerBoxScoresBeforePosition },
    });
    return pick(
      body,
      'gameTeamComparison',
      'gameBoxScore',
      'playerBoxScores',
      'stats',
      'metadata',
      'hasMorePlayerBoxScores',
      'leaderboard',
      'cutLine',
    );
  };

  /**
   * Gets the game record alone, without the feed or the stats.
   */
  GetGameLight = async ({ sport, gameId }: GameKey) => {
    const body = await this.Get<{ game: GameRecord }>(path`/games/${gameId}/sport/${sport}/light`);
    return pick(body, 'game');
  };

  GetPlaysForGame = async ({ sport, gameId }: GameKey) => {
    const body = await this.Get<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/games/${gameId}/sport/${sport}/plays`,
    );
    return pick(body, 'plays', 'emojiUsages');
  };

  GetPostsForGame = async ({ sport, gameId }: GameKey) => {
    const body = await this.Get<{ posts: PostRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/games/${gameId}/sport/${sport}/posts`,
    );
    return pick(body, 'posts', 'emojiUsages');
  };

  /**
   * type is an optional query param; when it is left out, no kind of player is named.
   */
  GetPlayersForGame = async ({ gameId, sport, type }: GameKey & { type?: string }) => {
    const body = await this.Get<{ players: PlayerRecord[] }>(path`/games/${gameId}/sport/${sport}/players`, {
      params: { type },
    });
    return pick(body, 'players');
  };

  /**
   * The two parts belong together in the result: the graph data and a map with the players' data.
   */
  GetPositionGraph = async ({ sport, gameId }: GameKey) => {
    const body = await this.Get<Positions>(path`/games/${gameId}/sport/${sport}/position-graph`);
    return pick(body, 'positionGraphData', 'playerDataMap');
  };

  /**
   * Returns the plays and a legend along with the scorebooks, so that no second request is made
   * here. The sport still comes from the key despite the method's name.
   */
  GetBaseballScorebook = async ({ sport, gameId }: GameKey) => {
    const body = await this.Get<ScorebookReply>(path`/games/${gameId}/sport/${sport}/scorebook`);
    return pick(body, 'plays', 'emojiUsages', 'venueName', 'scorebooks', 'legend');
  };

  /**
   * Includes the game itself beside the momentum, so a caller can refresh both from one answer.
   */
  GetGameMomentumInfo = async ({ gameId, sport }: GameKey) => {
    const body = await this.Get<GameMomentumInfo>(path`/games/${gameId}/sport/${sport}/momentum`);
    return pick(body, 'game', 'momentumInfo');
  };

  GetGameLineupInfo = async ({ gameId, sport }: GameKey) => {
    const body = await this.Get<{ gameLineupInfo: GameLineupInfo }>(
      path`/games/${gameId}/sport/${sport}/gamelineup`,
    );
    return pick(body, 'gameLineupInfo');
  };

  GetShotChart = async ({ gameId, sport }: GameKey) => {
    const body = await this.Get<{ shots: ShotRecord[] }>(path`/games/${gameId}/sport/${sport}/shotchart`);
    return pick(body, 'shots');
  };

  /** The stadium's drawing as SVG text. */
  GetStadiumSvg = async ({ gameId, sport }: GameKey) => {
    // svgData is optional, so a caller needs something to show when there is no drawing.
    const body = await this.Get<{ svgData?: string }>(path`/games/${gameId}/sport/${sport}/stadiumsvg`);
    return pick(body, 'svgData');
  };

  GetCompeteInfo = async ({ sport, gameId }: GameKey) => {
    const body = await this.Get<{ info: GameCompeteInfo }>(path`/games/${gameId}/sport/${sport}/compete`);
    return pick(body, 'info');
  };

  /**
   * Pages by a number, as GetPagedContestResults does, and not by a timestamp.
   */
  GetGameLeaderboard = async ({ sport, gameId, before }: GameKey & { before?: number | null }) => {
    const body = await this.Get<{ users: LeaderboardUserRecord[] }>(
      path`/games/${gameId}/sport/${sport}/leaderboard`,
      { params: { before } },
    );
    return pick(body, 'users');
  };

  GetTeamSelectInfo = async ({ gameId, sport }: GameKey) => {
    const body = await this.Get<{ info: TeamSelectInfo }>(path`/games/${gameId}/sport/${sport}/teamselect`);
    return pick(body, 'info');
  };

  /**
   * The answer carries success and a message, so a resolved promise alone doesn't mean that the
   * team was accepted. Callers must read success.
   */
  SelectTeam = async ({ gameId, sport, teamId }: GameKey & { teamId: Id }) => {
    const body = await this.Post<RefusableAnswer>(path`/games/${gameId}/sport/${sport}/teamselect`, {
      data: { teamId },
    });
    return pick(body, 'success', 'message');
  };

  GetGameSettings = async ({ gameId, sport }: GameKey) => {
    const body = await this.Get<{ settings: GameSettings }>(path`/games/${gameId}/sport/${sport}/settings`);
    // Returns the settings themselves, where most methods here return an object that holds the
    // field.
    return body.settings;
  };

  /** Where the device is, and when it last knew. */
  CheckIn = async (
    args: GameKey & { latitude: number; longitude: number; accuracy: number | null; timestamp: number },
  ) => {
    const { gameId, sport } = args;
    // The position goes in the body, with accuracy null when it is not known. As with SelectTeam,
    // success in the answer tells whether it was accepted.
    const body = await this.Post<RefusableAnswer>(path`/games/${gameId}/sport/${sport}/checkin`, {
      data: pick(args, 'latitude', 'longitude', 'accuracy', 'timestamp'),
    });
    return pick(body, 'success', 'message');
  };

  /** For the active account, or another one that is signed in on the device. */
  MuteNotifications = async ({ gameId, sport, authInfo }: GameKey & { authInfo?: AuthInfo }) => {
    // Without authInfo the `&&` yields undefined, so the request goes out with no extra options.
    // With it, a header made from that account's info is added for this one request, and the
    // active account is not switched.
    const body = await this.Put<{ message?: string }>(
      path`/games/${gameId}/sport/${sport}/mutenotifications`,
      authInfo && { headers: { [ServerHeaders.KivoAuthInfo]: AuthTools.GetAuthHeaderFromInfo(authInfo) } },
    );
    return pick(body, 'message');
  };

  SendKivoMoment = async ({ gameId, sport }: GameKey) => {
    const body = await this.Post<{ message?: string }>(path`/games/${gameId}/sport/${sport}/kivomoment`);
    return pick(body, 'message');
  };

  /**
   * The live activity may be null or absent, and its record is opaque, so its fields can't be
   * relied on here.
   */
  GetGameLiveActivity = async ({ gameId, sport }: GameKey) => {
    const body = await this.Get<{ gameLiveActivity?: OpaqueRecord | null }>(
      path`/games/${gameId}/sport/${sport}/liveactivity`,
    );
    return pick(body, 'gameLiveActivity');
  };

  /**
   * The whole answer is returned. endActivity is optional, so treat a missing value as different
   * from an explicit true.
   */
  RegisterLiveActivity = async ({ gameId, sport, pushToken }: GameKey & { pushToken: string }) =>
    this.Post<{ endActivity?: boolean }>(path`/games/${gameId}/sport/${sport}/liveactivity`, {
      data: { pushToken },
    });

  /**
   * Uses the same path as registering, with DELETE instead of POST. The push token goes in the
   * body, so the caller has to keep the token it registered with.
   */
  UnregisterLiveActivity = async ({ gameId, sport, pushToken }: GameKey & { pushToken: string }) =>
    this.Delete<unknown>(path`/games/${gameId}/sport/${sport}/liveactivity`, { data: { pushToken } });

  // Contests in which members draft players and score with their ratings

  GetPlayerRatingContest = async (args: ContestKey & { source?: string }) => {
    // The contest id fills the path, so it is left out of the picked params.
    const body = await this.Get<ContestEntryInfo>(path`/games/playerratingcontest/${args.contestId}`, {
      params: pick(args, 'contestType', 'source'),
    });
    // The info and lineup are nested under one key, in the same shape that
    // GetPlayerRatingContestEmbed returns, so both results can be handled by the same code.
    return { playerRatingContestInfo: pick(body, 'info', 'lineup') };
  };

  /** Another member's lineup. */
  GetPlayerRatingContestEmbed = async (args: ContestKey & { userId?: Id | null; source?: string }) => {
    const body = await this.Get<ContestEntryInfo>(
      path`/games/playerratingcontest/${args.contestId}/view/${args.userId}`,
      { params: pick(args, 'contestType', 'source') },
    );
    return { playerRatingContestInfo: pick(body, 'info', 'lineup') };
  };

  /**
   * contestType is sent as a param even when undefined, as in GetPlayerRatingPayoutInfo.
   */
  GetPlayerRatingContestDraftInfo = async ({ contestId, contestType }: ContestKey) => {
    const body = await this.Get<{ info: ContestDraftInfo }>(
      path`/games/playerratingcontest/${contestId}/draftinfo`,
      { params: { contestType } },
    );
    return pick(body, 'info');
  };

  /**
   * Takes the contest id alone; there is no contestType to pass for stats.
   */
  GetPlayerRatingContestStats = async ({ contestId }: { contestId: Id }) => {
    const body = await this.Get<{
      contest: ContestRecord;
      draftStats: DraftStatSection[];
      displayInfo: DraftStatsDisplay;
    }>(path`/games/playerratingcontest/${contestId}/stats`);
    return pick(body, 'contest', 'draftStats', 'displayInfo');
  };

  GetPlayerRatingPayoutInfo = async ({ contestId, contestType }: ContestKey) => {
    const body = await this.Get<{ info: PayoutInfo }>(
      path`/games/playerratingcontest/${contestId}/payoutinfo`,
      { params: { contestType } },
    );
    return pick(body, 'info');
  };

  SetPlayerRatingContestLineup = async (
    args: ContestKey & {
      /**
       * Holds the items to be saved; the answer returns LineupPlayer entries instead, so the two
       * lists aren't interchangeable.
       */
      lineup: LineupItem[];
      /** From a currency pool's key to the wager on it. */
      zibContestPools?: Record<string, number | null>;
    },
  ) => {
    // isPayment is an option of the request and stands beside data, not in it. Moving it into data
    // would turn it into a body field and the request would lose the option.
    const body = await this.Put<RefusableAnswer & { lineup: LineupPlayer[] }>(
      path`/games/playerratingcontest/${args.contestId}/lineup`,
      { isPayment: true, data: pick(args, 'lineup', 'contestType', 'zibContestPools') },
    );
    // The answer's lineup is renamed to updatedLineup, which keeps it apart from the lineup that
    // the caller sent. Check success before using it.
    return { ...pick(body, 'success', 'message'), updatedLineup: body.lineup };
  };

  /**
   * Carries the same payment flag as setting a lineup, and sends contestType in the body although
   * the method is DELETE.
   */
  RemovePlayerRatingContestLineup = async ({ contestId, contestType }: ContestKey) => {
    const body = await this.Delete<RefusableAnswer>(path`/games/playerratingcontest/${contestId}/lineup`, {
      isPayment: true,
      data: { contestType },
    });
    return pick(body, 'success', 'message');
  };

  /**
   * Pages through a contest's entries by a number. The contest record comes back with each page.
   */
  GetPagedContestResults = async (
    args: ContestKey & { zibContestType?: string | null; isGuillotine?: boolean; before?: number | null },
  ) => {
    // An omitted isGuillotine becomes false and is sent as such, added after the picked params.
    // Calling with a contestId and before 50 sends before 50 and isGuillotine false.
    const { isGuillotine = false } = args;
    const body = await this.Get<{ contest: ContestRecord; entries: ContestEntry[] }>(
      path`/games/playerratingcontest/${args.contestId}/entries`,
      { params: { ...pick(args, 'before', 'contestType', 'zibContestType'), isGuillotine } },
    );
    return pick(body, 'contest', 'entries');
  };
}
