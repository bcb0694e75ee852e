import { path } from '@/api/path';
import type { PeriodStats, PlayerBoxScorePage } from '@/api/records/boxScores';
import type { Day, Id, OpaqueRecord, Season, Timestamp } from '@/api/records/common';
import type { EmojiUsageRecord, PlayerBoxScoreRecord, PlayRecord } from '@/api/records/content';
import type { GameKey } from '@/api/records/games';
import type {
  BarChartRecord,
  ConferenceStats,
  PlayerRecord,
  PlayerStatsInfo,
  PlayerSuggestion,
  SeasonOption,
  TeamRecord,
  UserPassInfo,
} from '@/api/records/stats';
import type { UserRecord } from '@/api/records/users';
import type { PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { embedSeason } from './embedSeason';
import { PlayerStatsDal } from './PlayerStatsDal';
import { pick } from './pick';

interface PlayerKey {
  sport: SportTypes;
  playerId: Id;
}

interface FeedArgs extends PlayerKey {
  season?: Season | null;
  viewFrame?: PlayFeedViewFrames;
  viewFrameInfo?: OpaqueRecord | null;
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

/** Players: their pages, games and followers. Stats, trackers and squads lie in the classes below. */
export class PlayerDal extends PlayerStatsDal {
  GetPlayerDisplayInfo = async ({ sport, playerId, season }: PlayerKey & { season?: Season | null }) => {
    const body = await this.Get<{
      player: PlayerRecord;
      seasonInfo?: SeasonOption[];
      userPassInfo?: UserPassInfo | null;
      team?: TeamRecord;
      currentSeason?: Season;
      defaultSeason?: Season;
    }>(path`/players/${playerId}/sport/${sport}`, { params: { season } });
    return pick(body, 'player', 'seasonInfo', 'userPassInfo', 'team', 'currentSeason', 'defaultSeason');
  };

  GetFeedForPlayer = async (
    args: FeedArgs & { view?: PlayFeedViews; before?: Timestamp | null; beforeId?: Id | null },
  ) => {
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

  GetPlaysForPlayer = async (
    args: FeedArgs & {
      view: PlayFeedViews;
      beforeCreatedAt?: Timestamp | null;
      beforeSequence?: number | null;
      beforeDay?: Day | null;
    },
  ) => {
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

  GetFollowers = async ({ sport, playerId, before }: PlayerKey & { before?: Id | null }) => {
    const body = await this.Get<{ users: UserRecord[]; count: number }>(
      path`/players/${playerId}/sport/${sport}/followers`,
      { params: { before } },
    );
    return pick(body, 'users', 'count');
  };

  FollowPlayer = async ({ sport, playerId, skinId }: PlayerKey & { skinId?: Id | null }) =>
    this.Put<unknown>(path`/players/${playerId}/sport/${sport}/follow`, { data: { skinId } });

  UnfollowPlayer = async (args: PlayerKey & { skinId?: Id | null; removeNotySettings?: boolean }) => {
    const { sport, playerId, skinId, removeNotySettings } = args;
    return this.Delete<unknown>(path`/players/${playerId}/sport/${sport}/follow`, {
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
    gameIds?: Id[] | null;
    pollId?: Id | null;
    day?: Day | null;
    contestId?: Id | null;
    searchType?: string | null;
    season?: Season | null;
    includeNoOneOption?: boolean;
    includeClearOption?: boolean;
  }): Promise<PlayerSuggestion[]> => {
    const { includeNoOneOption = true, includeClearOption = false } = args;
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
    const suggestions = players.map((player) => ({
      ...player,
      key: `${player.id}_${player.sport}`,
      name: PlayerDisplayTools.GetDisplayName(player),
    }));
    return includeClearOption ? [ClearOption, ...suggestions] : suggestions;
  };

  GetPlayerBoxScore = async ({ playerBoxScoreId }: { playerBoxScoreId: Id }) => {
    const body = await this.Get<PlayerBoxScorePage>(path`/playerboxscores/${playerBoxScoreId}`, {
      params: { version: 2 },
    });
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
    const body = await this.Get<{ breakouts: PeriodStats[] }>(
      path`/playerboxscorebreakouts/${sport}/game/${gameId}/player/${playerId}`,
    );
    return pick(body, 'breakouts');
  };

  GetPlayerBoxScoreLight = async ({ playerBoxScoreId }: { playerBoxScoreId: Id }) => {
    const body = await this.Get<{ playerBoxScore: PlayerBoxScoreRecord; emojiUsages: EmojiUsageRecord[] }>(
      path`/playerboxscores/${playerBoxScoreId}/light`,
    );
    return pick(body, 'playerBoxScore', 'emojiUsages');
  };

  /** The reaction already shows; one that does not arrive is not worth an error. */
  AddEmojiToPlayerBoxScore = async (args: GameKey & { playerBoxScoreId: Id; emojiId: string }) => {
    const { playerBoxScoreId, emojiId, gameId, sport } = args;
    await this.Post(path`/playerboxscores/${playerBoxScoreId}/emojis/${emojiId}`, {
      data: { gameId, sport },
    }).catch(() => {});
  };

  GetPlayerEmbedInfo = async ({ playerId, sport, nestedId }: PlayerKey & { nestedId?: string | null }) => {
    const body = await this.Get<{ player: PlayerRecord; team?: TeamRecord }>(
      path`/players/embedinfo/${playerId}/sport/${sport}`,
      { params: { season: embedSeason(nestedId) } },
    );
    return pick(body, 'player', 'team');
  };
}
