/*
 * Deals out the day's games as dating cards, takes swipes on them and lists those that matched.
 * Dating remembers the matches of each account, while the cards are built anew from the schedule
 * for each request. A game that matched therefore moves from the first list to the second.
 */
import { maxBy } from 'es-toolkit';
import type { Id, SuccessAnswer } from '../../src/api/records/common';
import type { AprilFoolsGame } from '../../src/api/records/home';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Side } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { sportsDayOf } from '../games/sportsDay';
import { ratingOf } from '../games/stats/ratingOf';
import type { Domain } from '../server/Domain';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { Dating } from './Dating';

const pickupLines = [
  'I never ghost anybody. I just go to overtime.',
  'Looking for somebody who stays until the final whistle.',
  'My last relationship ended in a tie.',
  'Red flags? Only after a review.',
  'I come with a lot of history, and all of it is on tape.',
  'Swipe right and I will save you a seat in the front row.',
  'Not here to play games. Well, one.',
];

function cardOf(match: Match): AprilFoolsGame {
  // Undefined for a side without players.
  const topOf = ({ players }: Side) => maxBy(players, (player) => ratingOf(match, [player]));
  return {
    ...match.game,
    pickupLine: pickupLines[match.game.id % pickupLines.length],
    awayTopPlayer: topOf(match.away),
    homeTopPlayer: topOf(match.home),
  };
}

function routes(route: Route, world: World): void {
  const { schedule } = world;
  const dating = world.of(Dating);

  // The defaults are worked out for each call, so without a day in the query it is the sports day
  // at that moment.
  const matchesOn = ({ sport = SportTypes.All, day = sportsDayOf(Date.now()) }: Asked['query']) =>
    schedule
      .sports(sport)
      .flatMap((each) => schedule.matchesOn(each, day, Date.now()))
      .filter(({ game }) => !game.isTournament);

  route('GET /home/aprilfools', ({ viewer, query }): { games: AprilFoolsGame[] } => {
    const matched = dating.matchesOf(viewer);
    return {
      games: matchesOn(query)
        .filter(({ game }) => !matched.includes(game.id))
        .map(cardOf),
    };
  });

  route('GET /home/aprilfools/matches', ({ viewer, query }): { matches: AprilFoolsGame[] } => {
    const cards = matchesOn(query).map(cardOf);
    // Goes through the matches and not the cards, to keep the order of matching. A match from
    // another day or sport finds no card and drops out.
    return { matches: dating.matchesOf(viewer).flatMap((gameId) => cards.filter(({ id }) => id === gameId)) };
  });

  route('PUT /home/aprilfools/swipe', ({ viewer, body }): SuccessAnswer & { isMatch: boolean } => {
    const { direction, ...named } = body<{ gameId: Id; sport: string; direction: string }>();
    const { game } = schedule.asked(named);
    // A swipe to the left never reaches ask, so it does not count as the first asking. Game 10 (10
    // % 3 is 1) answers false to the first swipe to the right and true to the second.
    return { success: true, isMatch: direction === 'right' && dating.ask(viewer, game.id) };
  });
}

function devRoutes(route: Route, world: World): void {
  route('POST /_dev/aprilfools', ({ body }): SuccessAnswer => {
    // Without a body, or without "on" in it, this switches on.
    world.of(Dating).isOn = body<{ on: boolean }>()?.on ?? true;
    return { success: true };
  });
}

export const datingDomain: Domain = { routes: [routes], devRoutes: [devRoutes] };
