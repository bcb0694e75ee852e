/*
 * Renders the refresher under fake timers and counts how often it asks again within one minute.
 */
import { render } from '@testing-library/react';
import type { StatTrackerGroupRecord } from '@/api/records/stats';
import { CoveredContext } from '@/ui/CoveredContext';
import { LiveRefresh } from './LiveRefresh';

const live = { isLive: true, actualValue: '4' };
/**
 * The string '0' is truthy, so this line counts as begun, unlike `{}`, which has no value.
 */
const over = { actualValue: '0' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['one of whose games runs', 12, [over, live], false],
  ['one of whose games is still to begin', 2, [over, {}], false],
  ['whose games are over', 0, [over], false],
  ['under another screen', 0, [live], true],
])('a tracker %s is asked for %i times a minute', (_, times, stats, isCovered) => {
  const onRefresh = jest.fn();
  render(
    <CoveredContext value={isCovered}>
      <LiveRefresh groups={[{ stats } as StatTrackerGroupRecord]} onRefresh={onRefresh} />
    </CoveredContext>,
  );
  // A minute holds 60,000 / 5,000 = 12 ticks at the live pace and 60,000 / 30,000 = 2 at the
  // slower one.
  jest.advanceTimersByTime(60_000);
  expect(onRefresh).toHaveBeenCalledTimes(times);
});
