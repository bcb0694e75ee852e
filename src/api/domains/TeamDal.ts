import { path } from '@/api/path';
import type { PeriodStats, TeamBoxScorePage } from '@/api/records/boxScores';
import type { Day, Id, OpaqueRecord, Season, Timestamp } from '@/api/records/common';
import type { EmojiUsageRecord, GameRecord, PlayRecord, TeamBoxScoreRecord } from '@/api/records/content';
import type { GameKey } from '@/api/records/games';
import type {
  BarChartRecord,
  ConferenceStats,
  PlayerRecord,
  RosterInfo,
  SeasonOption,
  TeamRecord,
  TeamStatsInfo,
  UserPassInfo,
} from '@/api/records/stats';
import type { UserRecord } from '@/api/records/users';
import type { PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { embedSeason } from './embedSeason';
import { pick } from './pick';
import { TeamStatsDal } from './TeamStatsDal';

interface TeamKey {
  sport: SportTypes;
  teamId: Id;
}

/** Teams: their pages, games and followers. Standings and stats lie in the class below. */
export class TeamDal extends TeamStatsDal {
  GetTeamDisplayInfo = async ({ sport, teamId, season }: TeamKey & { season?: Season | null }) => {
    const body = await this.Get<{
      team: TeamRecord;
      seasonInfo?: SeasonOption[];
      userPassInfo?: UserPassInfo | null;
    }>(path`/teams/${teamId}/sport/${sport}`, { params: { season } });
    return pick(body, 'team', 'seasonInfo', 'userPassInfo');
  };

  GetFeed = async (args: TeamKey & { season?: Season | null; before?: Timestamp | null }) => {
    const { teamId, sport, season, before } = args;
    const body = await this.Get<{
      games: GameRecord[];
      statsInfo?: TeamStatsInfo | null;
      statsInfoByConference?: ConferenceStats<TeamStatsInfo>[];
      diffData?: BarChartRecord;
    }>(path`/teams/${teamId}/sport/${sport}/seasonfeed`, { params: { season, before } });
    return pick(body, 'games', 'statsInfo', 'statsInfoByConference', 'diffData');
  };

  GetPlaysForTeam = async (
    args: TeamKey & {
      season?: Season | null;
      view: PlayFeedViews;
      viewFrame?: PlayFeedViewFrames;
      viewFrameInfo?: OpaqueRecord | null;
      beforeValue?: number | null;
      beforeCreatedAt?: Timestamp | null;
      beforeDay?: Day | null;
      beforeSequence?: number | null;
      limit?: number;
    },
  ) => {
    const { sport, teamId, view, limit = 10 } = args;
    const body = await this.Get<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/teams/${teamId}/sport/${sport}/plays/${view}`,
      {
        params: {
          ...pick(
            args,
            'season',
            'beforeDay',
            'beforeSequence',
            'viewFrame',
            'viewFrameInfo',
            'beforeValue',
            'beforeCreatedAt',
          ),
          limit,
        },
      },
    );
    return pick(body, 'plays', 'emojiUsages');
  };

  GetRecentGamesForTeam = async (args: TeamKey & { before?: Timestamp | null; limit?: number }) => {
    const { sport, teamId, before, limit } = args;
    const body = await this.Get<{ games: GameRecord[] }>(path`/teams/${teamId}/sport/${sport}/recentgames`, {
      params: { before, limit },
    });
    return pick(body, 'games');
  };

  GetPlayersForTeam = async ({ sport, teamId, season }: TeamKey & { season?: Season | null }) => {
    const body = await this.Get<{ players: PlayerRecord[]; info?: RosterInfo }>(
      path`/teams/${teamId}/sport/${sport}/players`,
      { params: { season } },
    );
    return pick(body, 'players', 'info');
  };

  GetFollowers = async ({ sport, teamId, before }: TeamKey & { before?: Id | null }) => {
    const body = await this.Get<{ users: UserRecord[]; count: number }>(
      path`/teams/${teamId}/sport/${sport}/followers`,
      { params: { before } },
    );
    return pick(body, 'users', 'count');
  };

  FollowTeam = async ({ sport, teamId, skinId }: TeamKey & { skinId?: Id | null }) =>
    this.Put<unknown>(path`/teams/${teamId}/sport/${sport}/follow`, { data: { skinId } });

  UnfollowTeam = async ({ sport, teamId, skinId }: TeamKey & { skinId?: Id | null }) =>
    this.Delete<unknown>(path`/teams/${teamId}/sport/${sport}/follow`, { data: { skinId } });

  /** Suggestions: the search selector tells them apart by `key`, which the server uses for the short name. */
  SearchTeams = async (args: {
    sport: SportTypes;
    query?: string;
    gameId?: Id | null;
    pollId?: Id | null;
    searchType?: string | null;
    season?: Season | null;
  }) => {
    const { teams } = await this.Get<{ teams: TeamRecord[] }>(path`/teams/sport/${args.sport}/search`, {
      params: pick(args, 'query', 'gameId', 'pollId', 'searchType', 'season'),
    });
    return teams.map((team) => ({ ...team, abbr: team.key, key: team.id }));
  };

  GetTeamBoxScore = async ({ teamBoxScoreId }: { teamBoxScoreId: Id }) => {
    const body = await this.Get<TeamBoxScorePage>(path`/teamboxscores/${teamBoxScoreId}`);
    return pick(
      body,
      'teamBoxScore',
      'hasLeaderboard',
      'userStatline',
      'plays',
      'performanceContext',
      'userPassInfo',
      'emojiUsages',
      'additionalInfo',
      'advancedStats',
      'performanceData',
      'categoryTabs',
    );
  };

  /** A box score period by period. */
  GetTeamBoxScoreBreakouts = async ({ sport, gameId, teamId }: GameKey & { teamId: Id }) => {
    const body = await this.Get<{ breakouts: PeriodStats[] }>(
      path`/teamboxscorebreakouts/${sport}/game/${gameId}/team/${teamId}`,
    );
    return pick(body, 'breakouts');
  };

  GetTeamBoxScoreLight = async ({ teamBoxScoreId }: { teamBoxScoreId: Id }) => {
    const body = await this.Get<{ teamBoxScore: TeamBoxScoreRecord; emojiUsages: EmojiUsageRecord[] }>(
      path`/teamboxscores/${teamBoxScoreId}/light`,
    );
    return pick(body, 'teamBoxScore', 'emojiUsages');
  };

  /** The reaction already shows; one that does not arrive is not worth an error. */
  AddEmojiToTeamBoxScore = async (args: GameKey & { teamBoxScoreId: Id; emojiId: string }) => {
    const { teamBoxScoreId, emojiId, gameId, sport } = args;
    await this.Post(path`/teamboxscores/${teamBoxScoreId}/emojis/${emojiId}`, {
      data: { gameId, sport },
    }).catch(() => {});
  };

  GetTeamEmbedInfo = async ({ teamId, sport, nestedId }: TeamKey & { nestedId?: string | null }) => {
    const body = await this.Get<{ team: TeamRecord }>(path`/team/embedinfo/${teamId}/sport/${sport}`, {
      params: { season: embedSeason(nestedId) },
    });
    return pick(body, 'team');
  };
}
