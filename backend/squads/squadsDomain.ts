/*
 * Serves the reading and changing of squads, and gives the seeded people some to begin with. The
 * handlers hold no state: they pass the account and the body to the world's Squads, which does the
 * checking and refusing. The list routes for plays and performances join the same domain.
 * startBackend adds the routes first and then calls `start`, which creates the seeded squads
 * through the same checks as a request.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { SquadRecord } from '../../src/api/records/stats';
import { SportTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Squads, type SquadWish } from './Squads';
import { squadListRoutes } from './squadListRoutes';

type SquadAnswer = { squad: SquadRecord };

function routes(route: Route, world: World): void {
  const squads = world.of(Squads);

  // The sport has to match exactly, so a query without one gets an empty list.
  route('GET /squads', ({ account, query }): { squads: SquadRecord[] } => ({
    squads: squads.of(account).filter(({ sport }) => sport === query.sport),
  }));

  route('POST /squads', ({ account, body }): SquadAnswer => {
    // The type of the body is a claim and not a check; `create` is what refuses a missing sport.
    const { sport, ...wish } = body<SquadWish & { sport: SportTypes }>();
    return { squad: squads.create(account, sport, wish) };
  });

  route(
    'GET /squads/:squadId',
    ({ account, params }): SquadAnswer => ({
      squad: squads.asked(account, params.squadId),
    }),
  );

  // The squad is looked up before the body is read, so somebody else's is not found whatever the
  // wish says.
  route(
    'PUT /squads/:squadId',
    ({ account, params, body }): SquadAnswer => ({
      squad: squads.update(squads.asked(account, params.squadId), body<SquadWish>()),
    }),
  );

  route('DELETE /squads/:squadId', ({ account, params }): SuccessAnswer => {
    squads.delete(account, params.squadId);
    return { success: true };
  });
}

/** Each takes the player at one place of the roster from the first teams of its sport. */
const seedSquads = [
  { userId: seeded.users.mara, sport: SportTypes.NBA, name: 'Sleepers', place: 3, size: 4 },
  { userId: seeded.users.mara, sport: SportTypes.NBA, name: 'Fantasy', place: 0, size: 6 },
  { userId: seeded.users.theo, sport: SportTypes.NBA, name: 'Office league', place: 1, size: 5 },
  { userId: seeded.users.theo, sport: SportTypes.NFL, name: 'Quarterbacks', place: 0, size: 4 },
];

/**
 * With place 3 and size 4, a squad gets the fourth player of each of the first four teams. Every
 * roster used must be longer than `place`, or reading the id throws. As new squads go to the
 * front, the later seed of a person is listed first.
 */
function start(world: World): void {
  const { accounts, directory } = world;
  for (const { userId, sport, name, place, size } of seedSquads) {
    const account = accounts.all.find(({ user }) => user.id === userId);
    const playerIds = directory
      .teamsOf(sport)
      .slice(0, size)
      .map((team) => directory.rosterOf(team)[place].id);
    if (account) world.of(Squads).create(account, sport, { name, playerIds });
  }
}

export const squadsDomain: Domain = { routes: [routes, squadListRoutes], start };
