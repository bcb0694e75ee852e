/*
 * Answers requests for positions: the viewer's own as lists, pages and a profit chart, and single
 * ones by their id. The lists come from `Positions.of` with the latest change first, and both the
 * paging and the choice between repeated positions build on that order. Orders are not placed
 * here.
 */
import { uniqBy } from 'es-toolkit';
import type { CurrencyTransaction } from '../../src/api/records/currency';
import type {
  PortfolioConfig,
  PortfolioPerformance,
  PositionRecord,
} from '../../src/api/records/predictions';
import { PlayFeedViews } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { pageOf, timeOf } from '../paging';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { Market } from './Market';
import { Positions } from './Positions';
import { performanceOf, positionRecord, sharedRecord } from './positionRecords';

type Held = { positions: PositionRecord[] };

const dayMs = 86_400_000;

/**
 * The infinite span of "all" makes `performanceOf` start at the first prediction.
 */
const timeframes = [
  { id: '1d', label: '1D', spanMs: dayMs },
  { id: '1w', label: '1W', spanMs: 7 * dayMs },
  { id: '1m', label: '1M', spanMs: 30 * dayMs },
  { id: 'all', label: 'All', spanMs: Infinity },
];

export function positionRoutes(route: Route, world: World): void {
  const positions = world.of(Positions);

  /** Of an outcome that was bought again after a full cash-out, the later position. */
  const heldIn = (viewer: Account | undefined, isMeant: (market: Market) => boolean): Held => {
    // `uniqBy` keeps the first of equal keys, so this needs the latest-first order of `of`. Closed
    // positions stay in, and the two outcomes of a market keep a ticket each.
    const held = positions.of(viewer).filter(({ market }) => isMeant(market));
    return {
      positions: uniqBy(held, ({ market, outcome }) => `${market.id}-${outcome.id}`).map(positionRecord),
    };
  };

  // Without a viewer no position matches, so the list is empty and the config is still sent.
  route('GET /predictions/openpositions', ({ viewer }): Held & { portfolioConfig: PortfolioConfig } => ({
    positions: positions
      .of(viewer)
      .filter(({ isOpen }) => isOpen)
      .map(positionRecord),
    portfolioConfig: {
      timeframeOptions: timeframes.map(({ id, label }) => ({ id, label })),
      defaultTimeframe: '1w',
    },
  }));

  route(
    'GET /predictions/historyrollup',
    ({ viewer, query }): { items: PositionRecord[]; hasMore: boolean } => {
      const closed = positions.of(viewer).filter(({ isOpen }) => !isOpen);
      // The first part of every key is 0 and can't tell positions apart, so the time of the last
      // change alone places them.
      const page = pageOf(closed, PlayFeedViews.Recent, ({ changedAt }) => [0, changedAt], [
        0,
        timeOf(query.before),
      ]);
      // More is left unless the page ends with the very last closed position. An empty page also
      // says no, so a client doesn't go on asking.
      return { items: page.map(positionRecord), hasMore: page.length > 0 && page.at(-1) !== closed.at(-1) };
    },
  );

  route(
    'GET /predictions/portfolioperformance',
    ({ viewer, query }): PortfolioPerformance =>
      performanceOf(positions.of(viewer), found(timeframes, query.timeframe ?? '', 'timeframe').spanMs),
  );

  // The id arrives as text. One that isn't a number becomes NaN, which equals nothing, and gives
  // an empty list.
  route(
    'GET /predictions/market/:marketId/positions',
    ({ viewer, params }): Held => heldIn(viewer, ({ id }) => id === Number(params.marketId)),
  );

  route(
    'GET /predictions/futuresgroup/:futuresId/positions',
    ({ viewer, params }): Held =>
      heldIn(viewer, ({ futuresGroupId }) => futuresGroupId === Number(params.futuresId)),
  );

  route(
    'GET /predictions/position/:ledgerId',
    ({ params }): { position?: PositionRecord; items?: CurrencyTransaction[] } => {
      const position = positions.get(params.ledgerId);
      // Entries are only ever appended, so numbering them from the oldest gives each the same id
      // on every request.
      const items = position?.entries.map(({ value, display, t }, index): CurrencyTransaction => {
        const createdAt = new Date(t).toISOString();
        return { id: index + 1, type: 'prediction', value, display, createdAt, transactedAt: createdAt };
      });
      // With three entries the ids come as 3, 2, 1. `reverse` works in place, but on the mapped
      // list, so the position's entries keep their order. An unknown id leaves both fields
      // undefined.
      return { position: position && sharedRecord(position), items: items?.reverse() };
    },
  );

  // An unknown id is answered with an undefined embed, not with an error.
  route('GET /predictions/positionembed/:ledgerId', ({ params }): { positionEmbed?: PositionRecord } => {
    const position = positions.get(params.ledgerId);
    return { positionEmbed: position && sharedRecord(position) };
  });
}
