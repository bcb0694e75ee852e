/*
 * Turns positions into tickets and into the profit chart. A ticket is built anew from the
 * position's entries and its market, so it switches from chance and payout to profit or loss once
 * no shares are left. The chart adds up `profitsAt` of several positions at evenly spaced times
 * and moves the sum so that it starts at 0.
 */
import { range, sum, sumBy, zip } from 'es-toolkit';
import type { PortfolioPerformance, PositionDetail, PositionRecord } from '../../src/api/records/predictions';
import { briefRecord } from '../accounts/Account';
import { pathTo } from '../links';
import { withCommas } from '../wording';
import { gameDisplayOf, priceLabelOf } from './marketRecords';
import type { Position } from './Position';

export const zib = (label: string, amount: number, color?: string): PositionDetail => ({
  label,
  display: withCommas(amount),
  isZib: true,
  color,
});

/**
 * An open position can pay as much as it has shares, because each right share pays 1 Zib.
 */
function detailsOf({ isOpen, paid, received, shares, market, outcome }: Position): PositionDetail[] {
  if (isOpen) {
    return [
      { ...zib('Paid', paid), subtext: received ? `${withCommas(received)} cashed out` : undefined },
      { label: 'Chance', display: priceLabelOf(market, outcome) },
      zib('To pay', shares, 'green'),
    ];
  }
  // 100 paid and 60 received show as a loss of 40, without a sign; breaking even shows as a profit
  // of 0.
  const profit = received - paid;
  return [
    zib('Paid', paid),
    zib('Received', received),
    profit < 0 ? zib('Loss', -profit, 'secondary') : zib('Profit', profit, 'green'),
  ];
}

function statusOf({ isOpen, isSettled, market }: Position): string {
  if (isOpen) return market.isLocked ? 'Locked' : (market.game?.display ?? 'Open');
  // Shares sold before the end keep "Cashed out" even after the market has its result.
  return (isSettled && market.result) || 'Cashed out';
}

export function positionRecord(position: Position): PositionRecord {
  const { id, market, outcome, isOpen } = position;
  const transactedAt = new Date(position.changedAt).toISOString();
  // `isSettled` here means that no shares are left, so it also covers a full cash-out, unlike the
  // position's own field.
  return {
    id,
    sharedPositionId: id,
    marketId: market.id,
    outcomeId: outcome.id,
    canCashOut: isOpen && !market.isLocked,
    sharesValueDisplay: withCommas(position.worth),
    transactedAt,
    latestLedgerTimestamp: transactedAt,
    outcomeLabel: outcome.label,
    headerLabel: market.name,
    marketDisplay: { display: market.label, path: pathTo('PredictionMarket', market.id) },
    gameDisplay: gameDisplayOf(market),
    isSettled: !isOpen,
    details: detailsOf(position),
    rightFooterText: statusOf(position),
  };
}

/** For others' eyes too: it says whose it is. */
export const sharedRecord = (position: Position): PositionRecord => ({
  ...positionRecord(position),
  user: briefRecord(position.account),
});

const steps = 48;

/** The profit since so long ago, or since the first prediction. */
export function performanceOf(positions: readonly Position[], spanMs: number): PortfolioPerformance {
  // Without positions there is no first entry to start from.
  if (positions.length === 0) return { summary: { pnl: 0, pnlPercent: 0 }, history: [] };
  const first = Math.min(...positions.map(({ entries }) => entries[0].t));
  // An infinite span starts 1 ms before the first entry, where the total is still 0, so all profit
  // counts.
  const start = Number.isFinite(spanMs) ? Date.now() - spanMs : first - 1;
  const now = Date.now();
  // The last step takes in all that there is: plays can be stamped a moment ahead of the clock.
  const times = [...range(steps).map((step) => Math.round(start + ((now - start) * step) / steps)), Infinity];
  // A position closed before the start adds the same sum at every step. It wouldn't change the
  // profit, but its cost would distort the percentage.
  const active = positions.filter(({ isOpen, changedAt }) => isOpen || changedAt > start);
  // The row of zeros keeps all 49 columns when nothing is active; without it `history[steps]`
  // would be undefined.
  const totals = zip(
    times.map(() => 0),
    ...active.map((position) => position.profitsAt(times)),
  ).map(sum);
  // Totals of 20 at the start and 50 at the end give a profit of 30. The infinite last time is
  // shown as now.
  const history = totals.map((total, step) => ({ t: Math.min(now, times[step]), v: total - totals[0] }));
  const pnl = history[steps].v;
  // The percentage is of all that the active positions cost, also before the span; 1 stands in
  // when nothing was paid.
  return { summary: { pnl, pnlPercent: (100 * pnl) / (sumBy(active, ({ paid }) => paid) || 1) }, history };
}
