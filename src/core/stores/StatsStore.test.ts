/*
 * Checks the shared `StatsStore` once its stored values are in: per-sport choices and what they
 * leave in `localStorage`, the passing historical season, and the display of heights and weights.
 * The tests share one instance, so choices made for NBA stay set for later tests.
 */
import { when } from 'mobx';
import { SportTypes } from '@/constants/SharedConstants';
import { StatsStore } from './StatsStore';

const { NBA, NHL } = SportTypes;

// Jest waits for the promise that `when` returns without an effect.
beforeAll(() => when(() => StatsStore.Initialized));

test('a sport follows its own choice, the others the general one, and choices stay on the device', () => {
  expect([StatsStore.IsDefaultSpread, StatsStore.TrendingEnabled, StatsStore.PredictionsEnabled]).toEqual([
    true,
    true,
    true,
  ]);
  StatsStore.SetTypeForSport(NBA, 'fps');
  StatsStore.SetFantasyScoringForSport(NBA, 'draft');
  expect([NBA, NHL].map((sport) => StatsStore.GetIsFantasyForSport(sport))).toEqual([true, false]);
  expect([NBA, NHL].map((sport) => StatsStore.GetFantasyScoringForSport(sport))).toEqual([
    'draft',
    'default',
  ]);
  // Only NBA has an entry; NHL's fallback is worked out on reading and never stored.
  expect(localStorage.getItem('typeBySport')).toBe(JSON.stringify({ [NBA]: 'fps' }));

  // The toggle returns the disabled flag, hence true beside a false `PredictionsEnabled`.
  expect([StatsStore.TogglePredictions(), StatsStore.PredictionsEnabled]).toEqual([true, false]);
  expect(localStorage.getItem('predictionsDisabled')).toBe('true');
});

test('a historical season lasts until the visit to its pages ends', () => {
  StatsStore.SetSelectedHistoricalSeasonForSport(NBA, 2019);
  expect(StatsStore.GetSelectedHistoricalSeasonForSport(NBA)).toBe(2019);
  StatsStore.ResetHistoricalSeasonSports();
  expect(StatsStore.GetSelectedHistoricalSeasonForSport(NBA)).toBeNull();
});

test.each([
  [78, `6' 6"`, '1.98m', 220, '220 lbs', '99.8kg'],
  [72, `6' 0"`, '1.83m', 0, '-', '-'],
  [0, null, null, null, '-', '-'],
])('%j inches and %j pounds', (inches, feet, metres, pounds, lbs, kg) => {
  // Set in every row, because the row before it ended in metric.
  StatsStore.SetUnitsForSport(NBA, 'imperial');
  expect([StatsStore.GetHeightDisplay(NBA, inches), StatsStore.GetWeightDisplay(NBA, pounds)]).toEqual([
    feet,
    lbs,
  ]);
  StatsStore.SetUnitsForSport(NBA, 'metric');
  expect([StatsStore.GetHeightDisplay(NBA, inches), StatsStore.GetWeightDisplay(NBA, pounds)]).toEqual([
    metres,
    kg,
  ]);
});
