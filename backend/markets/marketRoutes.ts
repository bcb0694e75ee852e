/*
 * Answers the requests that only read markets: which sports have a feed, the lists for one sport,
 * a game's markets, and single ones to embed. Each handler looks its markets up when asked and
 * passes them to the record builders, so an answer shows the prices of that moment.
 */
import { compact } from 'es-toolkit';
import type { FuturesGroup, MarketRecord, MarketsFeedSports } from '../../src/api/records/predictions';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { futuresSports } from './Futures';
import type { Market } from './Market';
import { Markets } from './Markets';
import { futuresRecord, marketRecord } from './marketRecords';

const games = { id: 'games', label: 'Games' };
const futures = { id: 'futures', label: 'Futures' };

export function marketRoutes(route: Route, world: World): void {
  const markets = world.of(Markets);
  const record = (market: Market) => marketRecord(world, market);

  route('GET /predictions/feed/config', (): { sportMap: MarketsFeedSports } => {
    // A sport for which `openIn` finds nothing is left out of the map, even if `futuresSports`
    // lists it.
    const sports = world.schedule.sports(SportTypes.All).filter((sport) => markets.openIn(sport).length > 0);
    // The cast only satisfies the type of `includes`; an unlisted sport simply gets the games
    // filter alone.
    const filtersOf = (sport: string) =>
      futuresSports.includes(sport as SportTypes) ? [games, futures] : [games];
    return {
      sportMap: Object.fromEntries(sports.map((sport) => [sport, { filterOptions: filtersOf(sport) }])),
    };
  });

  route('GET /predictions/gamemarkets/:sport', ({ params }): { gameMarkets: MarketRecord[] } => ({
    gameMarkets: markets.openIn(params.sport).map(record),
  }));

  // A sport may have no futures group. `compact` drops the missing one, so the answer is an empty
  // list instead of a failure in `futuresRecord`.
  route('GET /predictions/futuresgroups/:sport', ({ params }): { futuresGroups: FuturesGroup[] } => ({
    futuresGroups: compact([markets.futuresIn(params.sport)]).map((group) => futuresRecord(world, group)),
  }));

  route('GET /predictions/game/:sport/:gameId/markets', ({ params }): { markets: MarketRecord[] } => ({
    markets: markets.ofGame(world.schedule.asked(params)).map(record),
  }));

  route('GET /predictions/marketembed/:marketId', ({ params }): { market: MarketRecord } => ({
    market: record(markets.asked(params.marketId)),
  }));

  route('GET /predictions/futuresgroupembed/:futuresId', ({ params }): { futuresGroup: FuturesGroup } => ({
    futuresGroup: futuresRecord(world, markets.askedFutures(params.futuresId)),
  }));
}
