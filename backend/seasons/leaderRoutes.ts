/*
 * Serves the lists of stat leaders for players and teams, and the options from which such a list
 * is chosen. A list route finds the measure for the stat in its path, narrows the figures of a
 * season or day, ranks them and cuts out one page. The options are built from the same measures,
 * so a stat that is offered there can be found again by its type.
 */
import { uniq } from 'es-toolkit';
import type { RankedPlayer } from '../../src/api/records/standings';
import type {
  PlayerStatLeaderOptions,
  RankedEntry,
  StatLeaderOptions,
  TeamRecord,
} from '../../src/api/records/stats';
import { RankingEntities, type SportTypes, StatsModes } from '../../src/constants/SharedConstants';
import { pageAfter } from '../paging';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { dayWithYear } from '../wording';
import type { Leader } from './Figures';
import { isCollege, isOfConference, leagueOf, nationwide } from './leagues';
import { measuresOf } from './measuresOf';
import { positionOptionsOf } from './positionOptionsOf';
import { Seasons } from './Seasons';
import { seasonOptionsOf } from './seasonOptionsOf';

const { Player, Team } = RankingEntities;

/**
 * Percentages are found here too, under their own type that ends in `Pct`. A stat that the sport
 * lacks is refused with 404.
 */
function measureOf(sport: string, entity: RankingEntities, stat: string) {
  const measure = measuresOf(sport, entity).find(({ type }) => type === stat);
  if (!measure) throw new Refusal(404, `There is no such stat: ${stat}`);
  return measure;
}

/**
 * Cuts the page first, then flattens each row into the fields of the player or team plus those of
 * its place. The place is spread last, so its fields win where names meet.
 */
const pageOf = <Who>(leaders: Leader<Who>[], before?: string) =>
  pageAfter(leaders, before).map(({ who, ...place }) => ({ ...who, ...place }));

export function leaderRoutes(route: Route, world: World): void {
  const { directory } = world;
  const seasons = world.of(Seasons);

  function optionsOf(sport: SportTypes, entity: RankingEntities): StatLeaderOptions {
    const { conferences } = leagueOf(sport);
    // Without conferences there is no table of teams, so a sport such as golf offers no team
    // stats. The default below asks `measuresOf` again because this list may be empty.
    const measures = entity === Team && conferences.length === 0 ? [] : measuresOf(sport, entity);
    const categories = uniq(measures.map(({ category }) => category));
    // A choice of one is no choice: a single category is left out and a single conference gives an
    // empty list. Soccer thus gets no conferences, the NBA gets East and West, and college
    // basketball gets NCAA ahead of Lakes and Valley.
    return {
      seasons: seasonOptionsOf(sport, seasons.years),
      categories: categories.length > 1 ? categories : undefined,
      statOptions: measures.map(({ type, name, category }) => ({ value: type, label: name, category })),
      defaultStatType: measuresOf(sport, entity)[0].type,
      conferences: conferences.length > 1 ? [...(isCollege(sport) ? [nationwide] : []), ...conferences] : [],
      excludeAllTeams: isCollege(sport),
      emptyMessage: 'This sport has no team stats',
    };
  }

  route('GET /playerstatleaders/:sport/seasons', ({ params: { sport } }): PlayerStatLeaderOptions => {
    const { conferences } = leagueOf(sport);
    const teams = conferences.length > 0 ? directory.teamsOf(sport) : [];
    const options = { ...optionsOf(sport, Player), teams, positionOptions: positionOptionsOf(sport) };
    if (!isCollege(sport)) return options;
    // The nationwide name passes every team, so its entry in the map holds them all.
    const teamsIn = (conference: string) => teams.filter((team) => isOfConference(conference, { team }));
    const byConference = [nationwide, ...conferences].map((name) => [name, teamsIn(name)]);
    return { ...options, conferenceToTeams: Object.fromEntries(byConference) };
  });

  route(
    'GET /teamstatleaders/:sport/seasons',
    ({ params }): StatLeaderOptions => optionsOf(params.sport, Team),
  );

  route(
    'GET /playerstatleaders/:sport/seasons/:season/seasontypes/:seasonType/stats/:stat',
    ({ params, query: { conference, teamId, position, mode, before } }): { players: RankedPlayer[] } => {
      // The lines are narrowed before they are ranked, so the leaders come only from those left.
      // Conference and team are read from the line of a game, the position from the player. The id
      // in the query is text and has to become a number for the strict comparison.
      const leaders = seasons
        .players(params)
        .where((line) => isOfConference(conference, line) && (!teamId || line.team.id === Number(teamId)))
        .where(({ who }) => !position || who.position === position)
        .leaders(measureOf(params.sport, Player, params.stat), mode as StatsModes | undefined);
      return { players: pageOf(leaders, before) };
    },
  );

  route(
    'GET /teamstatleaders/:sport/seasons/:season/seasontypes/:seasonType/stats/:stat',
    ({ params, query }): { teams: (TeamRecord & RankedEntry)[] } => {
      const figures = seasons.teams(params).where((line) => isOfConference(query.conference, line));
      return { teams: pageOf(figures.leaders(measureOf(params.sport, Team, params.stat)), query.before) };
    },
  );

  route(
    'GET /playeradvancedstats/:sport/stats/:statType',
    ({ params: { sport, statType }, query }): { players: RankedPlayer[]; label: string } => {
      const { day, season, seasonType, before } = query;
      const measure = measureOf(sport, Player, statType);
      // A day in the query wins over a season, which is then not looked at.
      const figures = day
        ? seasons.playersOn({ sport, day })
        : seasons.players({ sport, season, seasonType });
      // Names the same span as the figures above, so the two choices have to change together.
      const when = day ? dayWithYear.format(new Date(day)) : seasons.yearOf(season);
      return {
        players: pageOf(figures.leaders(measure, StatsModes.Totals), before),
        label: `${measure.name} · ${when}`,
      };
    },
  );
}
