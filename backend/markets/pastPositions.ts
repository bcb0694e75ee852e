import { range } from 'es-toolkit';
import { SportTypes } from '../../src/constants/SharedConstants';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { priceOf } from './Market';
import { Markets } from './Markets';
import { Position, purchaseOf } from './Position';

/** mara's: nine open ones, the first of them on the title, and 25 on games of the last weeks. */
export function pastPositions(world: World): Position[] {
  const account = world.accounts.get(seeded.users.mara);
  if (!account) return [];
  const markets = world.of(Markets);
  const random = new Random(world.seed);
  const now = Date.now();
  // Also on a game that is live she has predicted before it began.
  const lately = performance.timeOrigin - 24 * 3_600_000;

  const titles = markets.askedFutures(seeded.futuresId).markets.slice(0, 2);
  const games = [seeded.sport, SportTypes.NHL]
    .flatMap((sport) => markets.openIn(sport))
    .filter(({ id }) => id !== seeded.liveGame.gameId)
    .slice(0, 7);
  const past = [];
  for (const back of range(1, 60)) {
    if (past.length >= 25) break;
    const matches = world.schedule.matchesOn(seeded.sport, addDays(sportsDayOf(now), -back), now);
    past.push(...matches.slice(0, 3).map((match) => markets.ofGame(match)[0]));
  }

  return [...titles, ...games, ...past.slice(0, 25)].map((market, index) => {
    const { history, outcomes, result } = market;
    // She is right more often than not.
    const likely = Number(market.price < 50 && !market.futuresGroupId);
    const outcome = outcomes[result && random.chance(0.38) ? 1 - likely : likely];
    const position = new Position(index + 1, account, market, outcome);
    const [opening] = history;
    const price = priceOf(market, outcome, opening.price);
    position.trade(purchaseOf(5 * random.between(4, 20), price), Math.min(opening.t, lately));
    if (result) position.settle(history[history.length - 1].t);
    return position;
  });
}
