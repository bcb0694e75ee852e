/*
 * Turns calls about players, their statistics, squads and stat trackers into HTTP requests through
 * the `Get`, `Post`, `Put` and `Delete` that come from `DalBase`. A typical method builds its
 * address with `path`, copies named arguments into `params` or `data`, awaits the typed body and
 * returns a picked subset of it. The class declares no state of its own, so what one call needs
 * from an earlier one, such as an id or the point to continue before, has to be passed in by the
 * caller. The methods are arrow function fields, so they keep their `this` when handed on as plain
 * callbacks.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { BoxScoreSplit, PeriodStats, PlayerBoxScorePage, ValueBreakdown } from '@/api/records/boxScores';
import type {
  Day,
  Id,
  RefusableAnswer,
  Season,
  SuccessAnswer,
  Timestamp,
  ViewFrameInfo,
} from '@/api/records/common';
import type { EmojiUsageRecord, PlayerBoxScoreRecord, PlayRecord } from '@/api/records/content';
import type { GameKey } from '@/api/records/games';
import type { RankedPlayer } from '@/api/records/standings';
import type {
  AwardWinner,
  BarChartRecord,
  CompareStat,
  ComparisonStat,
  ConferenceStats,
  PlayerRecord,
  PlayerStatLeaderOptions,
  PlayerStatsInfo,
  PlayerSuggestion,
  SeasonOption,
  SeasonRecord,
  SquadRecord,
  StatDefinition,
  StatEntry,
  StatTrackerDay,
  StatTrackerEditorInfo,
  StatTrackerGroupInfo,
  StatTrackerGroupRecord,
  StretchOption,
  StretchStats,
  TeamRecord,
  TrackedStat,
  UserPassInfo,
} from '@/api/records/stats';
import type { UserRecord } from '@/api/records/users';
import { embedSeason } from '@/api/tools/embedSeason';
import { mayFail } from '@/api/tools/mayFail';
import { pick } from '@/api/tools/pick';
import { pickStretchFilter, pickStretchStats, type StretchFilter } from '@/api/tools/stretches';
import type {
  ActivityEntities,
  PlayFeedViewFrames,
  PlayFeedViews,
  SeasonTypes,
  SportTypes,
  StatsModes,
} from '@/constants/SharedConstants';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';

/**
 * The player routes that take this key put both parts in the address, so an id has to travel
 * together with its sport. `SearchPlayers` joins the same two values into its `key`.
 */
interface PlayerKey {
  sport: SportTypes;
  playerId: Id;
}

/**
 * Shared by `GetFeedForPlayer` and `GetPlaysForPlayer`. Each adds further `before...` fields of
 * its own, and a field added here reaches a request only once its name is also in that method's
 * `pick` list.
 */
interface FeedArgs extends PlayerKey {
  season?: Season | null;
  viewFrame?: PlayFeedViewFrames;
  viewFrameInfo?: ViewFrameInfo | null;
  beforeValue?: number | null;
  limit?: number;
}

/** Takes a choice back, in searches that fill a place. */
const ClearOption: PlayerSuggestion = {
  key: -2,
  id: -2,
  firstName: 'Clear',
  lastName: 'Option',
  hasInjuryInfo: false,
};

/**
 * `playerId` goes into the address of the two stretch requests, while the inherited filter fields
 * go through `pickStretchFilter` into the query.
 */
interface StretchArgs extends StretchFilter {
  playerId: Id;
}

/**
 * The base for both squad lists. Each list adds its own time field, `beforeCreatedAt` for plays
 * and `beforeDateTime` for performances, so the arguments for continuing one list do not fit the
 * other.
 */
interface SquadListArgs {
  squadId: Id;
  view?: PlayFeedViews;
  viewFrame?: PlayFeedViewFrames;
  beforeValue?: number | null;
}

/** Players and their figures, and the squads and trackers that members make of them. */
export class PlayerDal extends DalBase {
  // Pages, games and followers

  GetPlayerDisplayInfo = async ({ sport, playerId, season }: PlayerKey & { season?: Season | null }) => {
    // Only `player` is certain in this body. The other fields are optional, so callers have to
    // cope with a player who comes without a team, seasons or pass details.
    const body = await this.Get<{
      player: PlayerRecord;
      seasonInfo?: SeasonOption[];
      userPassInfo?: UserPassInfo | null;
      team?: TeamRecord;
      currentSeason?: Season;
      defaultSeason?: Season;
    }>(path`/players/${playerId}/sport/${sport}`, { params: { season } });
    // Callers receive just these names. A field added to the body type above stays invisible to
    // them until it is listed here as well.
    return pick(body, 'player', 'seasonInfo', 'userPassInfo', 'team', 'currentSeason', 'defaultSeason');
  };

  GetFeedForPlayer = async (
    args: FeedArgs & { view?: PlayFeedViews; before?: Timestamp | null; beforeId?: Id | null },
  ) => {
    // The default replaces only a missing limit: no `limit` sends 10, and 25 sends 25. It is added
    // beside the picked fields below because picking it from `args` would bypass the default.
    const { sport, playerId, limit = 10 } = args;
    const body = await this.Get<{
      playerBoxScores: PlayerBoxScoreRecord[];
      emojiUsages: EmojiUsageRecord[];
      statsInfo?: PlayerStatsInfo | null;
      statsInfoByConference?: ConferenceStats<PlayerStatsInfo>[];
      perfData?: BarChartRecord;
      careerStatsInfo?: PlayerStatsInfo | null;
    }>(path`/players/${playerId}/sport/${sport}/seasonfeed`, {
      params: {
        ...pick(args, 'season', 'view', 'viewFrame', 'viewFrameInfo', 'before', 'beforeValue', 'beforeId'),
        limit,
      },
    });
    // Box scores and emoji usages come as separate lists in one answer, and both are handed on so
    // that a caller can match them. The summaries after them are optional in the body type.
    return pick(
      body,
      'playerBoxScores',
      'emojiUsages',
      'statsInfo',
      'statsInfoByConference',
      'perfData',
      'careerStatsInfo',
    );
  };

  /**
   * `view` is required here, unlike in `GetFeedForPlayer`, because it forms the last segment of
   * the address instead of a query value. Several `before...` fields exist side by side, and the
   * method forwards them without checking which one suits the chosen view.
   */
  GetPlaysForPlayer = async (
    args: FeedArgs & {
      view: PlayFeedViews;
      beforeCreatedAt?: Timestamp | null;
      beforeSequence?: number | null;
      beforeDay?: Day | null;
    },
  ) => {
    // `view` is taken out for the address and left out of the picked query fields, so it is sent
    // once. `limit` falls back to 10, as in the player's feed.
    const { sport, playerId, view, limit = 10 } = args;
    const body = await this.Get<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/players/${playerId}/sport/${sport}/plays/${view}`,
      {
        params: {
          ...pick(
            args,
            'season',
            'beforeSequence',
            'beforeDay',
            'beforeCreatedAt',
            'beforeValue',
            'viewFrame',
            'viewFrameInfo',
          ),
          limit,
        },
      },
    );
    return pick(body, 'plays', 'emojiUsages');
  };

  /**
   * `before` is an id in this list, whereas the feeds take timestamps or numbers under similar
   * names. `count` is returned beside the users, so a caller need not take the length of the list
   * for the total.
   */
  GetFollowers = async ({ sport, playerId, before }: PlayerKey & { before?: Id | null }) => {
    const body = await this.Get<{ users: UserRecord[]; count: number }>(
      path`/players/${playerId}/sport/${sport}/followers`,
      { params: { before } },
    );
    return pick(body, 'users', 'count');
  };

  FollowPlayer = async ({ sport, playerId, skinId }: PlayerKey & { skinId?: Id | null }) =>
    this.Put<SuccessAnswer>(path`/players/${playerId}/sport/${sport}/follow`, { data: { skinId } });

  /**
   * The options travel in the body of the DELETE request and not in the query.
   * `removeNotySettings` has no default here, so leaving it out is passed on as undefined and not
   * as false.
   */
  UnfollowPlayer = async (args: PlayerKey & { skinId?: Id | null; removeNotySettings?: boolean }) => {
    const { sport, playerId, skinId, removeNotySettings } = args;
    return this.Delete<SuccessAnswer>(path`/players/${playerId}/sport/${sport}/follow`, {
      data: { skinId, removeNotySettings },
    });
  };

  /** Suggestions with the `key` and `name` that the search selector reads. */
  SearchPlayers = async (args: {
    sport: SportTypes;
    query?: string;
    position?: string | null;
    teamId?: Id | null;
    gameId?: Id | null;
    /**
     * Separate from `gameId`: both are forwarded under their own names, and nothing here merges
     * them or lets one win over the other.
     */
    gameIds?: Id[] | null;
    pollId?: Id | null;
    day?: Day | null;
    contestId?: Id | null;
    searchType?: string | null;
    season?: Season | null;
    /**
     * Goes to the server with each search, as true unless the caller passes false.
     */
    includeNoOneOption?: boolean;
    /**
     * Handled on this side only. It is not sent, and decides after the answer whether
     * `ClearOption` is put in front.
     */
    includeClearOption?: boolean;
  }): Promise<PlayerSuggestion[]> => {
    const { includeNoOneOption = true, includeClearOption = false } = args;
    // `sport` is a segment of the address and the other criteria are query values. A criterion
    // added to the arguments has no effect until it is named in the `pick` list below.
    const { players } = await this.Get<{ players: PlayerRecord[] }>(
      path`/players/sport/${args.sport}/search`,
      {
        params: {
          ...pick(
            args,
            'query',
            'position',
            'teamId',
            'gameId',
            'pollId',
            'day',
            'contestId',
            'gameIds',
            'searchType',
            'season',
          ),
          includeNoOneOption,
        },
      },
    );
    // The spread comes first so that `key` and `name` win over fields of the same name in the
    // player. The key joins id and sport: id 23 in a sport written as `abc` gives `23_abc`, which
    // keeps equal ids from two sports apart.
    const suggestions = players.map((player) => ({
      ...player,
      key: `${player.id}_${player.sport}`,
      name: PlayerDisplayTools.GetDisplayName(player),
    }));
    // The clear entry comes first and is present even when nothing was found, so an empty search
    // then gives a list of one. Its key is the number -2, which cannot equal a joined string key.
    // The same object is used for each search, so callers must not change it.
    return includeClearOption ? [ClearOption, ...suggestions] : suggestions;
  };

  GetPlayerBoxScore = async ({ playerBoxScoreId }: { playerBoxScoreId: Id }) => {
    // The version is fixed here and is no argument of the method. `PlayerBoxScorePage` has to keep
    // describing the answer to that version, so change the two together.
    const body = await this.Get<PlayerBoxScorePage>(path`/playerboxscores/${playerBoxScoreId}`, {
      params: { version: 2 },
    });
    // This list decides which parts of the page reach the screen. A field that exists in
    // `PlayerBoxScorePage` but is not named here is dropped without any error at this point.
    return pick(
      body,
      'playerBoxScore',
      'plays',
      'shots',
      'emojiUsages',
      'additionalInfo',
      'advancedStats',
      'upsellPacks',
      'pulse',
      'performanceData',
      'breakouts',
      'defaultBreakout',
      'scoreCardDefaultBreakout',
      'maxDisplayTags',
      'statEducationText',
      'advancedStatsTitle',
      'entityCommentFiltersEnabled',
      'explorePlaysView',
      'topPlaysLabel',
      'recentInfo',
    );
  };

  /** A box score period by period. */
  GetPlayerBoxScoreBreakouts = async ({ sport, gameId, playerId }: GameKey & { playerId: Id }) => {
    // Found by sport, game and player, so a caller can ask for the periods without knowing the
    // `playerBoxScoreId` that `GetPlayerBoxScore` needs.
    const body = await this.Get<{ breakouts: PeriodStats[] }>(
      path`/playerboxscorebreakouts/${sport}/game/${gameId}/player/${playerId}`,
    );
    return pick(body, 'breakouts');
  };

  /**
   * Takes the same id as `GetPlayerBoxScore` but returns just the box score and its emoji usages.
   * Use the full method where plays, shots or breakouts are needed.
   */
  GetPlayerBoxScoreLight = async ({ playerBoxScoreId }: { playerBoxScoreId: Id }) => {
    const body = await this.Get<{ playerBoxScore: PlayerBoxScoreRecord; emojiUsages: EmojiUsageRecord[] }>(
      path`/playerboxscores/${playerBoxScoreId}/light`,
    );
    return pick(body, 'playerBoxScore', 'emojiUsages');
  };

  /** The reaction already shows; one that does not arrive is not worth an error. */
  AddEmojiToPlayerBoxScore = async (args: GameKey & { playerBoxScoreId: Id; emojiId: string }) => {
    // The method resolves to nothing, because the server's answer is not passed on. A caller who
    // wants the stored reactions has to load the box score again, for instance with
    // `GetPlayerBoxScoreLight`. Game and sport go in the body, since the address holds only the
    // box score and the emoji.
    const { playerBoxScoreId, emojiId, gameId, sport } = args;
    await mayFail(
      this.Post(path`/playerboxscores/${playerBoxScoreId}/emojis/${emojiId}`, {
        data: { gameId, sport },
      }),
    );
  };

  /**
   * Callers give the embed's `nestedId` and not a season. `embedSeason` turns it into the `season`
   * value of the query, so the format of that id is a matter for the helper alone.
   */
  GetPlayerEmbedInfo = async ({ playerId, sport, nestedId }: PlayerKey & { nestedId?: string | null }) => {
    const body = await this.Get<{ player: PlayerRecord; team?: TeamRecord }>(
      path`/players/embedinfo/${playerId}/sport/${sport}`,
      { params: { season: embedSeason(nestedId) } },
    );
    return pick(body, 'player', 'team');
  };

  // Figures over seasons and leagues

  GetStatSeasons = async ({ sport }: { sport: SportTypes }) =>
    this.Get<{ seasons: SeasonRecord[] }>(path`/players/sports/${sport}/seasons`);

  /**
   * Despite the `compare` at the end of its address, this concerns one player, who is part of the
   * path. Two players are set against each other by `GetComparison`, whose path names only the
   * sport.
   */
  GetSeasonStats = async (args: {
    sport: SportTypes;
    playerId: Id;
    before?: Id | null;
    season?: Season | null;
    seasonType?: SeasonTypes | null;
  }) => {
    const { sport, playerId } = args;
    const body = await this.Get<{ seasonStats: StatEntry[]; player: PlayerRecord }>(
      path`/players/${playerId}/sport/${sport}/compare`,
      { params: pick(args, 'before', 'season', 'seasonType') },
    );
    return pick(body, 'seasonStats', 'player');
  };

  GetComparison = async (args: {
    sport: SportTypes;
    firstPlayerId?: Id | null;
    secondPlayerId?: Id | null;
    firstPlayerSeason?: Season | null;
    firstPlayerSeasonType?: SeasonTypes | null;
    secondPlayerSeason?: Season | null;
    secondPlayerSeasonType?: SeasonTypes | null;
  }) => {
    // Both player ids are optional in the request and each part of the answer is optional too, so
    // a comparison with one side still unfilled fits the types. Check each side before using it.
    const body = await this.Get<{
      firstPlayer?: PlayerRecord;
      secondPlayer?: PlayerRecord;
      comparisonStats?: ComparisonStat[];
      firstPlayerCompareStats?: CompareStat[];
      secondPlayerCompareStats?: CompareStat[];
    }>(path`/players/sport/${args.sport}/compare`, {
      params: pick(
        args,
        'firstPlayerId',
        'secondPlayerId',
        'firstPlayerSeason',
        'firstPlayerSeasonType',
        'secondPlayerSeason',
        'secondPlayerSeasonType',
      ),
    });
    return pick(
      body,
      'firstPlayer',
      'secondPlayer',
      'comparisonStats',
      'firstPlayerCompareStats',
      'secondPlayerCompareStats',
    );
  };

  /**
   * Supplies the choices around a leaderboard: seasons, teams, conferences, positions and stats.
   * `GetStatLeaders` needs a stat, a season and a season type in its address, so a screen normally
   * loads these options first and uses the same `mode` for both calls.
   */
  GetStatLeaderSeasons = async ({ sport, mode }: { sport: SportTypes; mode?: StatsModes | null }) => {
    const body = await this.Get<PlayerStatLeaderOptions>(path`/playerstatleaders/${sport}/seasons`, {
      params: { mode },
    });
    return pick(
      body,
      'seasons',
      'teams',
      'conferences',
      'categories',
      'positionOptions',
      'defaultStatType',
      'statOptions',
      'emptyMessage',
      'excludeAllTeams',
      'conferenceToTeams',
    );
  };

  GetStatLeaders = async (args: {
    sport: SportTypes;
    stat: string;
    season: Season;
    seasonType: SeasonTypes;
    teamId?: Id | null;
    conference?: string | null;
    position?: string | null;
    mode?: StatsModes | null;
    before?: number | null;
  }) => {
    // These four build the address and are therefore required. The remaining arguments only narrow
    // or continue the list and go into the query, where they may be absent.
    const { sport, stat, season, seasonType } = args;
    const body = await this.Get<{ players: RankedPlayer[] }>(
      path`/playerstatleaders/${sport}/seasons/${season}/seasontypes/${seasonType}/stats/${stat}`,
      { params: pick(args, 'before', 'teamId', 'conference', 'position', 'mode') },
    );
    return pick(body, 'players');
  };

  /**
   * Only the sport and the stat type are in this address. Season, season type and day are optional
   * query values here, in contrast to `GetStatLeaders`, which cannot build its path without a
   * season.
   */
  GetAdvancedStatLeaderboard = async (args: {
    sport: SportTypes;
    statType: string;
    season?: Season | null;
    day?: Day | null;
    seasonType?: SeasonTypes | null;
    before?: number | null;
  }) => {
    const { sport, statType } = args;
    const body = await this.Get<{ players: RankedPlayer[]; label?: string }>(
      path`/playeradvancedstats/${sport}/stats/${statType}`,
      { params: pick(args, 'day', 'season', 'seasonType', 'before') },
    );
    return pick(body, 'players', 'label');
  };

  GetPlayerWorldRankings = async ({ sport, before }: { sport: SportTypes; before?: number | null }) => {
    const body = await this.Get<{ players: RankedPlayer[]; info?: { label?: string } }>(
      path`/playerworldrankings/sport/${sport}`,
      { params: { before } },
    );
    return pick(body, 'players', 'info');
  };

  GetAwardWinners = async (args: { sport: SportTypes; awardKey: string; offset?: number }) => {
    // Winners are paged by an offset and not by a `before` value. The default makes the first call
    // send 0 explicitly, and `hasMore` comes back to tell whether to go on.
    const { sport, awardKey, offset = 0 } = args;
    const body = await this.Get<{ winners: AwardWinner[]; hasMore?: boolean }>(
      path`/awards/sport/${sport}/key/${awardKey}`,
      { params: { offset } },
    );
    return pick(body, 'winners', 'hasMore');
  };

  /** How often a player, or the players of a game, went over and under a value. */
  GetPlayerBoxScoreSplits = async (args: {
    entityType: ActivityEntities;
    entityId: Id;
    sport: SportTypes;
    statType: string;
    value: number;
  }) => {
    // `entityType` says what `entityId` refers to, so the two have to be changed together. The
    // answer repeats `value` and `statType`, which lets a caller tell which question it belongs to
    // when several were sent in quick succession.
    const body = await this.Get<{ splits: BoxScoreSplit[]; value: number; statType: string }>(
      path`/getplayerboxscoresplits`,
      { params: pick(args, 'entityType', 'entityId', 'sport', 'statType', 'value') },
    );
    return pick(body, 'splits', 'value', 'statType');
  };

  GetPerformanceValueBreakdown = async (args: { playerBoxScoreId: Id; isMetric?: boolean }) => {
    const { playerBoxScoreId, isMetric } = args;
    const body = await this.Get<ValueBreakdown>(path`/performancevaluebreakdown/${playerBoxScoreId}`, {
      params: { isMetric },
    });
    return pick(body, 'items', 'info', 'periodInfos');
  };

  /** What a stretch of games can be narrowed to. */
  GetStretchOptions = async (args: { sport: SportTypes; playerId: Id; season?: Season | null }) => {
    // The sport is in the address and the player in the query. The two stretch methods below do it
    // the other way round, with the player in the address.
    const { sport, playerId, season } = args;
    const body = await this.Get<{ player: PlayerRecord; headerLabel?: string; options: StretchOption[] }>(
      path`/playerstretch/${sport}/options`,
      { params: { playerId, season } },
    );
    return pick(body, 'player', 'headerLabel', 'options');
  };

  /**
   * The request and the answer both pass through shared helpers. A new filter or figure has to be
   * added in `pickStretchFilter` or `pickStretchStats`, since this method names no fields itself.
   */
  GetPlayerStretchStats = async (args: StretchArgs) =>
    pickStretchStats(
      await this.Get<StretchStats>(path`/playerstretch/${args.playerId}/stats`, {
        params: pickStretchFilter(args),
      }),
    );

  GetPlayerStretchBoxScores = async (
    args: StretchArgs & { currNumGames?: number; before?: Timestamp | null },
  ) => {
    // Uses the same filter helper as `GetPlayerStretchStats`, so equal filter arguments describe
    // the same stretch for the list and for its figures. The paging fields are spread last and
    // would win over a filter field of the same name.
    const body = await this.Get<{
      sectionTitle?: string;
      playerBoxScores: PlayerBoxScoreRecord[];
      maxPlayerBoxScores?: number;
    }>(path`/playerstretch/${args.playerId}/feed`, {
      params: { ...pickStretchFilter(args), ...pick(args, 'currNumGames', 'before') },
    });
    return pick(body, 'sectionTitle', 'playerBoxScores', 'maxPlayerBoxScores');
  };

  /** Explains stats, by their type. */
  GetStatInfo = async (args: {
    sport: SportTypes;
    playerBoxScoreId?: Id | null;
    position?: string | null;
    isTeam?: boolean;
  }) => {
    // A missing `isTeam` is sent as false. It is added beside the picked fields so that the
    // default, and not the raw argument, is what goes out.
    const { isTeam = false } = args;
    const body = await this.Get<{ statInfoMap: Record<string, StatDefinition> }>(path`/statinfo`, {
      params: { ...pick(args, 'sport', 'position', 'playerBoxScoreId'), isTeam },
    });
    return pick(body, 'statInfoMap');
  };

  // A member's squads of players, and the stats that a member tracks through a day

  GetSquads = async ({ sport }: { sport: SportTypes }) => {
    // One request brings the squads together with the day's tracker. `GetStatTrackerInfo` returns
    // the same `statTrackerInfo` field alone and can also be asked for another day, week or
    // season.
    const body = await this.Get<{ statTrackerInfo?: StatTrackerDay; squads: SquadRecord[] }>(path`/squads`, {
      params: { sport },
    });
    return pick(body, 'statTrackerInfo', 'squads');
  };

  GetSquadById = async ({ squadId }: { squadId: Id }) =>
    pick(await this.Get<{ squad: SquadRecord }>(path`/squads/${squadId}`), 'squad');

  CreateSquad = async (args: { sport: SportTypes; name: string; playerIds: Id[] }) => {
    const body = await this.Post<{ squad: SquadRecord }>(path`/squads`, {
      data: pick(args, 'sport', 'name', 'playerIds'),
    });
    return pick(body, 'squad');
  };

  /**
   * Name and players are both required, so a caller who only renames a squad still has to pass its
   * current `playerIds`. The sport is not among the arguments and is set only in `CreateSquad`.
   */
  UpdateSquad = async (args: { squadId: Id; name: string; playerIds: Id[] }) => {
    const body = await this.Put<{ squad: SquadRecord }>(path`/squads/${args.squadId}`, {
      data: pick(args, 'name', 'playerIds'),
    });
    return pick(body, 'squad');
  };

  DeleteSquad = async ({ squadId }: { squadId: Id }) =>
    pick(await this.Delete<SuccessAnswer>(path`/squads/${squadId}`), 'success');

  GetPlaysForSquad = async (args: SquadListArgs & { beforeCreatedAt?: Timestamp | null }) => {
    const body = await this.Get<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/squads/${args.squadId}/plays`,
      { params: pick(args, 'view', 'viewFrame', 'beforeCreatedAt', 'beforeValue') },
    );
    return pick(body, 'plays', 'emojiUsages');
  };

  GetPerformancesForSquad = async (
    args: SquadListArgs & { day?: Day | null; beforeDateTime?: Timestamp | null; beforeId?: Id | null },
  ) => {
    // Plays and performances of a squad are separate lists with separate positions. This one can
    // continue by time, id or value and can be held to one day, which `GetPlaysForSquad` does not
    // offer.
    const body = await this.Get<{ playerBoxScores: PlayerBoxScoreRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/squads/${args.squadId}/performances`,
      { params: pick(args, 'view', 'viewFrame', 'beforeId', 'beforeValue', 'beforeDateTime', 'day') },
    );
    return pick(body, 'playerBoxScores', 'emojiUsages');
  };

  GetStatTrackerInfo = async (args: {
    sport: SportTypes;
    day?: Day | null;
    week?: string | null;
    season?: Season | null;
  }) => {
    const body = await this.Get<{ statTrackerInfo?: StatTrackerDay }>(path`/stattrackers`, {
      params: pick(args, 'sport', 'day', 'week', 'season'),
    });
    return pick(body, 'statTrackerInfo');
  };

  /** What the editor of a group offers, and the group itself when there is one already. */
  GetStatTrackerStatsInfo = async (args: {
    sport: SportTypes;
    day: Day;
    week?: string | null;
    statTrackerGroupId?: Id | null;
  }) => {
    // Without a `statTrackerGroupId` this serves an editor for a new group, and `statTrackerGroup`
    // may be absent. The version is fixed after the spread, so no argument can change it.
    const body = await this.Get<{ info: StatTrackerEditorInfo; statTrackerGroup?: StatTrackerGroupRecord }>(
      path`/stattrackergroups/${args.sport}/info`,
      { params: { ...pick(args, 'day', 'week', 'statTrackerGroupId'), version: 1 } },
    );
    return pick(body, 'info', 'statTrackerGroup');
  };

  GetStatTrackerGroupById = async ({ statTrackerGroupId }: { statTrackerGroupId: Id }) => {
    // The id is sent twice, in the address and in the query. `info` has another type here than in
    // `GetStatTrackerStatsInfo`, so the two results are not interchangeable although their fields
    // share names.
    const body = await this.Get<{ info: StatTrackerGroupInfo; statTrackerGroup?: StatTrackerGroupRecord }>(
      path`/stattrackergroups/${statTrackerGroupId}`,
      { params: { statTrackerGroupId } },
    );
    return pick(body, 'info', 'statTrackerGroup');
  };

  GetAllStatTrackerGroups = async ({ sport, before }: { sport: SportTypes; before?: Timestamp | null }) => {
    const body = await this.Get<{ statTrackerGroups: StatTrackerGroupRecord[] }>(
      path`/stattrackergroups/${sport}/all`,
      { params: { before } },
    );
    return pick(body, 'statTrackerGroups');
  };

  /** With an id it replaces that group. */
  CreateStatTrackerGroup = async (args: {
    sport: SportTypes;
    stats: TrackedStat[];
    notificationType?: string;
    day: Day;
    statTrackerGroupId?: Id;
  }) => {
    // Creating and replacing use the same POST address. The only difference is whether
    // `statTrackerGroupId` is in the body, so losing the id while saving an edit asks for a new
    // group instead of a replacement.
    const body = await this.Post<{ statTrackerGroup: StatTrackerGroupRecord }>(
      path`/stattrackergroups/${args.sport}`,
      { data: pick(args, 'stats', 'notificationType', 'statTrackerGroupId', 'day') },
    );
    return pick(body, 'statTrackerGroup');
  };

  DeleteStatTrackerGroup = async ({ statTrackerGroupId }: { statTrackerGroupId: Id }) =>
    pick(await this.Delete<SuccessAnswer>(path`/stattrackergroups/${statTrackerGroupId}`), 'success');

  /** Takes another member's group over as one's own. */
  TailStatTrackerGroup = async ({ statTrackerGroupId }: { statTrackerGroupId: Id }) => {
    // The request has no body: the group's id in the address says it all. The answer can be a
    // refusal, so check `success` before showing the group as taken over, and use `message` for
    // the explanation.
    const body = await this.Put<RefusableAnswer>(path`/stattrackergroups/${statTrackerGroupId}/tail`);
    return pick(body, 'success', 'message');
  };
}
