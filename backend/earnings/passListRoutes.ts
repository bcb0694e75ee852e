import { orderBy } from 'es-toolkit';
import type { OptionRecord } from '../../src/api/records/common';
import type { PassLeaderboard, UserPassRecord } from '../../src/api/records/passes';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { rarities } from '../cards/rarities';
import type { Player, Team } from '../directory/Directory';
import { pageAfter } from '../paging';
import { levelOf, nameOf, type Pass, passRecordOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { Seasons } from '../seasons/Seasons';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { ordinal, seasonOf, teamWord } from '../wording';
import { askedEntity } from './askedEntity';
import { teamIdOf } from './Earnings';

/** The highest first. */
const sorts: { id: string; label: string; measure(pass: Pass): number }[] = [
  { id: 'boostvalue', label: 'Top rated', measure: ({ boostPoints }) => boostPoints },
  { id: 'earned', label: 'Most earned', measure: ({ earned }) => earned },
  { id: 'latest', label: 'Latest', measure: ({ createdAt }) => Date.parse(createdAt) },
  { id: 'oldest', label: 'Oldest', measure: ({ createdAt }) => -Date.parse(createdAt) },
];

/**
 * A missing or unknown sort id falls back to the first sort, "Top rated".
 */
export function sorted(passes: readonly Pass[], sortId?: string): Pass[] {
  const sort = sorts.find(({ id }) => id === sortId) ?? sorts[0];
  // Every sort runs downwards, which is why "Oldest" measures the negated time. Passes that earned
  // 30, 50 and 10 come out as 50, 30, 10, in a new array.
  return orderBy(passes, [sort.measure], ['desc']);
}

/**
 * Leaves out the functions, which belong to the backend, and sends just what the page shows.
 */
const optionsOf = (choices: readonly { id: string; label: string }[]) =>
  choices.map(({ id, label }) => ({ id, label }));

const rarityFilters = rarities.map(({ level, label }) => ({
  id: label.toLowerCase(),
  label,
  // Only this very level fits, not the higher ones.
  fits: (pass: Pass) => levelOf(pass).level === level,
}));

/** Everybody's passes of a sport's players, or of its teams. */
export function passesOfKind(world: World, { sport, entityType, season }: Asked['query']): Pass[] {
  const year = world.of(Seasons).yearOf(season);
  // A sport or type that the query leaves out does not narrow the list, but the season does in any
  // case.
  return world
    .of(Passes)
    .all.filter((pass) => pass.season === year)
    .filter((pass) => (!sport || pass.sport === sport) && (!entityType || pass.entityType === entityType));
}

export function passListRoutes(route: Route, world: World): void {
  // A player's pass counts when the player's team has a game today, a team's pass when the team
  // itself has.
  const playsToday = ({ who, sport }: Pass) =>
    world.schedule
      .gamesToday(sport)
      .some(({ homeTeamId, awayTeamId }) => [homeTeamId, awayTeamId].includes(teamIdOf(who)));
  const filters = [
    { id: 'playstoday', label: 'Plays today', fits: playsToday },
    { id: 'boosted', label: 'With a booster', fits: ({ booster }: Pass) => booster !== null },
    ...rarityFilters,
  ];

  route(
    'GET /userpasses/:userId/passes',
    ({
      params,
      query,
      viewer,
    }): { passes: UserPassRecord[]; viewOptions: OptionRecord[]; filterOptions: OptionRecord[] } => {
      const owner = world.accounts.asked(params.userId);
      // An unknown or missing filter finds nothing here, and the whole list is then shown.
      const filter = filters.find(({ id }) => id === query.filter);
      const own = passesOfKind(world, query).filter((pass) => pass.owner === owner);
      // Filtered first, then sorted. The records are made for the viewer, who may be someone other
      // than the owner.
      return {
        passes: sorted(filter ? own.filter(filter.fits) : own, query.view).map((pass) =>
          passRecordOf(pass, viewer),
        ),
        viewOptions: optionsOf(sorts),
        filterOptions: optionsOf(filters),
      };
    },
  );

  // Serves both leaderboards: with who, just the passes of that player or team, otherwise those of
  // the whole kind.
  function leaderboardOf(
    { sport, entityType }: { sport: string; entityType: string },
    { query, viewer }: Pick<Asked, 'query' | 'viewer'>,
    who?: Player | Team,
  ): PassLeaderboard {
    // The option "all" is not among these filters, so it finds nothing and leaves the list as it
    // is.
    const rarity = rarityFilters.find(({ id }) => id === query.rarity);
    const passes = passesOfKind(world, { sport, entityType, season: query.season }).filter(
      (pass) => (!who || pass.who === who) && (!rarity || rarity.fits(pass)),
    );
    // Ranked in full before paging, so that the rank and the total hold for the whole board and
    // not for one page.
    const ranked = sorted(passes, query.sort);
    // The first match is the person's best card: with cards at indexes 3 and 7 the rank is 4.
    // Where none is found, -1 becomes 0, and so it does for a guest, since no owner equals
    // undefined. Zero is then shown as it is, without an ordinal.
    const rank = ranked.findIndex(({ owner }) => owner === viewer) + 1;
    const kind = entityType === ActivityEntities.Team ? teamWord(sport) : 'Player';
    return {
      feedItems: pageAfter(ranked, query.before, 10).map((pass) => passRecordOf(pass, viewer)),
      headerDisplay: who ? nameOf(who) : `${kind} cards`,
      subHeaderDisplay: seasonOf(sport, world.of(Seasons).yearOf(query.season)),
      rankDisplay: {
        template: `${who ? 'Your card' : 'Your best card'} is {rank} of {total}`,
        injection: {
          rank: { value: rank && ordinal(rank), props: { bold: true, color: 'primary' } },
          total: { value: ranked.length },
        },
      },
      sortOptions: optionsOf(sorts),
      rarityOptions: [{ id: 'all', label: 'All rarities' }, ...optionsOf(rarityFilters)],
    };
  }

  route(
    'GET /userpasses/:sport/type/:entityType/leaderboard',
    (asked): PassLeaderboard => leaderboardOf(asked.params, asked),
  );

  // The entity is looked up first, so an unknown id ends in a 404 and not in an empty board.
  route(
    'GET /userpasses/:sport/type/:entityType/entity/:entityId/leaderboard',
    (asked): PassLeaderboard => leaderboardOf(asked.params, asked, askedEntity(world, asked.params)),
  );
}
