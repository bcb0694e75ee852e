/*
 * Turns markets and futures groups into the records that clients read. `stateOf` builds the part
 * they share, and each builder spreads it and adds what its view needs: outcomes with price
 * labels, the history as fractions of 1, or the rules. Whole prices out of 100 stay inside the
 * backend's markets; the conversion happens here.
 */
import { sumBy } from 'es-toolkit';
import type { FuturesGroup, MarketRecord, RuleSection } from '../../src/api/records/predictions';
import type { Match } from '../games/simulator/Match';
import { pathTo } from '../links';
import type { World } from '../World';
import type { Futures } from './Futures';
import { type Market, type Outcome, priceOf } from './Market';
import { Markets } from './Markets';

const compact = new Intl.NumberFormat('en-US', { notation: 'compact', maximumFractionDigits: 1 });

/**
 * The formatter writes a capital letter, which is lowered: 1234 gives "1.2K" and then "1.2k".
 */
const volume = (totalVolume: number) => ({
  totalVolume,
  volumeDisplay: compact.format(totalVolume).toLowerCase(),
});

const rulesOf = (rule: string): RuleSection[] => [
  { header: 'How it settles', body: rule },
  {
    header: 'Payout',
    body: 'Each share of the right outcome pays 1 Zib. Until the market locks you can cash out at the price of the moment.',
  },
];

export const priceLabelOf = (market: Market, outcome: Outcome) => `${priceOf(market, outcome)}%`;

/**
 * A market without a game gives back its empty `game` value, so callers must do without a link.
 */
export const gameDisplayOf = ({ game, sport }: Market) =>
  game && { display: game.display, path: pathTo('Game', game.id, sport) };

/** All that can change, but for the prices. */
export function stateOf(world: World, market: Market) {
  const { id, futuresGroupId, isLocked, result } = market;
  const look = futuresGroupId
    ? { settledIcon: 'close', settledColor: 'secondary' }
    : { settledIcon: 'checkmark', settledColor: 'green' };
  // While there is no result, the settled label, icon and colour are left out altogether, since
  // spreading `false` adds nothing.
  return {
    id,
    futuresGroupId,
    gameDisplay: gameDisplayOf(market),
    isLocked,
    isSettled: result !== null,
    ...(result !== null && { settledLabel: result, ...look }),
    ...volume(world.of(Markets).volumeOf(market)),
  };
}

/**
 * Each outcome is copied, so the label doesn't end up on the market's own object.
 */
const outcomesOf = (market: Market) =>
  market.outcomes.map((outcome) => ({ ...outcome, priceLabel: priceLabelOf(market, outcome) }));

/**
 * The chart gets the complement of each price: 63 becomes a pA of 0.37, where a futures row would
 * give 0.63.
 */
export const marketRecord = (world: World, market: Market): MarketRecord => ({
  ...stateOf(world, market),
  label: market.label,
  marketName: market.name,
  outcomes: outcomesOf(market),
  probabilityHistory: market.history.map(({ t, price }) => ({ t, pA: (100 - price) / 100 })),
  resolutionSummary: market.rule,
  ruleSections: rulesOf(market.rule),
});

/** For the bar under a game, which has room for its polls again once the game is over. */
export function barMarketOf(world: World, match: Match): MarketRecord | null {
  // Only the first of the game's markets goes on the bar; a game without markets has no bar.
  const [winner] = world.of(Markets).ofGame(match);
  if (!winner || match.isOver) return null;
  return { ...stateOf(world, winner), label: winner.label, outcomes: outcomesOf(winner) };
}

/**
 * The group's volume is summed before it is formatted. Two rows of 1240 show "1.2k" each, but
 * "2.5k" together.
 */
export const futuresRecord = (world: World, { id, name, markets }: Futures): FuturesGroup => ({
  id,
  name,
  markets: markets.map((market) => ({
    ...stateOf(world, market),
    marketId: market.id,
    label: market.label,
    outcomes: outcomesOf(market),
    // A row's chart names no outcome, and is read as the chance of "Yes".
    probabilityHistory: market.history.map(({ t, price }) => ({ t, pA: price / 100 })),
  })),
  ...volume(sumBy(markets, (market) => world.of(Markets).volumeOf(market))),
  initialMarketsCount: 4,
  showViewMore: true,
  ruleSections: rulesOf(`"Yes" pays for the team that wins this season's title, "No" for all others.`),
});
