/*
 * Shows one market's card in four states, inside a scroll view. Each variant spreads the same base
 * market and adds its own fields, so a change to the base reaches them all.
 */
import { range } from 'es-toolkit';
import type { MarketRecord } from '@/api/records/predictions';
import { PredictionMarketCard } from '@/shared/markets/PredictionMarketCard';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

/**
 * The history has 25 points, t from 0 to 24. The sine is 0 at t = 24, so the line ends on 0.62, in
 * step with the 62% of the second outcome.
 */
const market: MarketRecord = {
  id: 5001,
  label: 'Foxes @ Herons',
  marketName: 'Winner',
  volumeDisplay: '12.4k',
  outcomes: [
    { id: 1, key: 'FOX', label: 'FOX', priceLabel: '38%', backgroundColor: '#C2410C' },
    { id: 2, key: 'ALD', label: 'ALD', priceLabel: '62%', backgroundColor: '#0E7490' },
  ],
  probabilityHistory: range(25).map((t) => ({ t, pA: 0.62 + Math.sin((t - 24) / 3) / 6 })),
};

const longLabel =
  'Will the Port Alder Herons win more than fifty games before the end of the regular season?';
/**
 * Spread over the base market, which itself stays open for the other cards.
 */
const settled = { isSettled: true, settledIcon: 'checkmark', settledColor: 'green', settledLabel: 'ALD won' };

/** A market that is open, locked, settled, and in a link's card. */
export function MarketSamples() {
  return (
    <ScreenScrollView>
      <PredictionMarketCard market={market} />
      <PredictionMarketCard market={{ ...market, label: longLabel, isLocked: true }} hideTrendline />
      <PredictionMarketCard market={{ ...market, ...settled, futuresGroupId: 1 }} />
      <PredictionMarketCard market={market} isEmbed />
    </ScreenScrollView>
  );
}
