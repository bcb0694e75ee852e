/*
 * Asks the server about team standings, stat leaders, season figures, comparisons and stretches of
 * games, and hands back the named parts of each answer. A method places some arguments in the path
 * and others in params, awaits the inherited Get, and usually passes the body through pick, so a
 * new response field reaches callers only once it is named there. The stretch methods share one
 * filter, turned into params by pickStretchFilter. No method stores anything or depends on an
 * earlier call, and a failed request rejects to the caller.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { PerformanceRating, PeriodRating } from '@/api/records/boxScores';
import type { Id, Season, Timestamp } from '@/api/records/common';
import type { PlayRecord, TeamBoxScoreRecord } from '@/api/records/content';
import type { StandingsDetailInfo, StandingsInfo, TeamStanding } from '@/api/records/standings';
import type {
  CompareStat,
  ComparisonStat,
  RankedEntry,
  StatEntry,
  StatLeaderOptions,
  StretchOption,
  StretchStats,
  TeamRecord,
} from '@/api/records/stats';
import type { SeasonTypes, SportTypes } from '@/constants/SharedConstants';
import { pick } from './pick';
import { pickStretchFilter, pickStretchStats, type StretchFilter } from './stretches';

interface TeamKey {
  sport: SportTypes;
  teamId: Id;
}

interface StretchArgs extends StretchFilter {
  teamId: Id;
}

/** `Api.Team`: standings, and figures over seasons and leagues. */
export abstract class TeamStatsDal extends DalBase {
  /**
   * Being an arrow function held in a field, this method keeps its `this` when passed around
   * detached; the other request methods of the class are built the same way.
   */
  GetStandingsInfo = async ({ sport }: { sport: SportTypes }) =>
    pick(await this.Get<{ info: StandingsInfo }>(path`/teamstandings/sport/${sport}`), 'info');

  GetStandingsItems = async (args: {
    sport: SportTypes;
    conference?: Id | null;
    division?: string | null;
    season?: Season | null;
  }) => {
    // The conference and division go into the path even when null or undefined, so the `path` tag
    // decides how a missing one is written. Only the season travels as a param.
    const { sport, conference, division, season } = args;
    const body = await this.Get<{
      teamStandings: TeamStanding[];
      legend?: string[];
      infoButtonText?: string;
    }>(path`/teamstandings/sport/${sport}/conference/${conference}/division/${division}`, {
      params: { season },
    });
    return pick(body, 'teamStandings', 'legend', 'infoButtonText');
  };

  /** How the standings come about. */
  GetStandingsDetailInfo = async ({ sport, conference }: { sport: SportTypes; conference?: Id | null }) =>
    this.Get<StandingsDetailInfo>(path`/standings/info/sport/${sport}/conference/${conference}`);

  /**
   * The names listed in pick decide what callers get: a field added to StatLeaderOptions stays
   * behind until it is listed here too.
   */
  GetStatLeaderSeasons = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<StatLeaderOptions>(path`/teamstatleaders/${sport}/seasons`);
    return pick(
      body,
      'seasons',
      'categories',
      'defaultStatType',
      'statOptions',
      'conferences',
      'excludeAllTeams',
      'emptyMessage',
    );
  };

  /**
   * `before` is a number here, an Id in GetSeasonStats and a Timestamp in GetTeamStretchBoxScores,
   * so a value kept for one of them does not fit the others.
   */
  GetStatLeaders = async (args: {
    sport: SportTypes;
    stat: string;
    season: Season;
    seasonType: SeasonTypes;
    before?: number | null;
    conference?: string | null;
  }) => {
    const { sport, stat, season, seasonType, before, conference } = args;
    const body = await this.Get<{ teams: (TeamRecord & RankedEntry)[] }>(
      path`/teamstatleaders/${sport}/seasons/${season}/seasontypes/${seasonType}/stats/${stat}`,
      { params: { before, conference } },
    );
    return pick(body, 'teams');
  };

  /**
   * Uses a compare endpoint for a single team, with the team in the path. GetComparison calls a
   * different one, which takes both teams as params.
   */
  GetSeasonStats = async (
    args: TeamKey & { before?: Id | null; season?: Season | null; seasonType?: SeasonTypes | null },
  ) => {
    const { sport, teamId } = args;
    const body = await this.Get<{ seasonStats: StatEntry[]; team: TeamRecord }>(
      path`/teams/${teamId}/sport/${sport}/compare`,
      { params: pick(args, 'before', 'season', 'seasonType') },
    );
    return pick(body, 'seasonStats', 'team');
  };

  /**
   * Either side may be left out of the request, and every field of the answer is optional to
   * match, so callers must cope with a missing team or missing stats. The sport is kept out of the
   * params because the path already holds it.
   */
  GetComparison = async (args: {
    sport: SportTypes;
    firstTeamId?: Id | null;
    secondTeamId?: Id | null;
    firstTeamSeason?: Season | null;
    secondTeamSeason?: Season | null;
    firstTeamSeasonType?: SeasonTypes | null;
    secondTeamSeasonType?: SeasonTypes | null;
  }) => {
    const body = await this.Get<{
      firstTeam?: TeamRecord;
      secondTeam?: TeamRecord;
      comparisonStats?: ComparisonStat[];
      firstTeamCompareStats?: CompareStat[];
      secondTeamCompareStats?: CompareStat[];
    }>(path`/teams/sport/${args.sport}/compare`, {
      params: pick(
        args,
        'firstTeamId',
        'secondTeamId',
        'firstTeamSeason',
        'secondTeamSeason',
        'firstTeamSeasonType',
        'secondTeamSeasonType',
      ),
    });
    return pick(
      body,
      'firstTeamCompareStats',
      'firstTeam',
      'secondTeamCompareStats',
      'secondTeam',
      'comparisonStats',
    );
  };

  /** What a stretch of games can be narrowed to. */
  GetStretchOptions = async ({ sport, teamId, season }: TeamKey & { season?: Season | null }) => {
    // The sport is in the path and the team in the params here, while the two stretch requests
    // below carry the team in the path.
    const body = await this.Get<{ team: TeamRecord; headerLabel?: string; options: StretchOption[] }>(
      path`/teamstretch/${sport}/options`,
      { params: { teamId, season } },
    );
    return pick(body, 'team', 'headerLabel', 'options');
  };

  /**
   * GetTeamStretchBoxScores builds its params with the same pickStretchFilter. Keep it that way,
   * or the figures and the list of games could describe different stretches for the same
   * arguments.
   */
  GetTeamStretchStats = async (args: StretchArgs) =>
    pickStretchStats(
      await this.Get<StretchStats>(path`/teamstretch/${args.teamId}/stats`, {
        params: pickStretchFilter(args),
      }),
    );

  GetTeamStretchBoxScores = async (
    args: StretchArgs & { currNumGames?: number; before?: Timestamp | null },
  ) => {
    // The filter is spread first, so `currNumGames` and `before` would win over filter keys of the
    // same name.
    const body = await this.Get<{
      sectionTitle?: string;
      teamBoxScores: TeamBoxScoreRecord[];
      maxTeamBoxScores?: number;
    }>(path`/teamstretch/${args.teamId}/feed`, {
      params: { ...pickStretchFilter(args), ...pick(args, 'currNumGames', 'before') },
    });
    return pick(body, 'sectionTitle', 'teamBoxScores', 'maxTeamBoxScores');
  };

  /**
   * An omitted `isMetric` gets no default here and is handed on as undefined.
   */
  GetPerformanceValueBreakdown = async (args: { teamBoxScoreId: Id; isMetric?: boolean }) => {
    const { teamBoxScoreId, isMetric } = args;
    const body = await this.Get<{
      items: PlayRecord[];
      info: PerformanceRating;
      periodInfos: PeriodRating[];
    }>(path`/teamboxscores/performancevaluebreakdown/${teamBoxScoreId}`, { params: { isMetric } });
    return pick(body, 'items', 'info', 'periodInfos');
  };
}
