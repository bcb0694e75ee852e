/*
 * Checks the whole text of the countdown against the store's own clock: at the time itself, within
 * a begun minute, around the full hour and across days.
 */
import { render } from '@testing-library/react';
import { TimeStore } from '@/core/stores/TimeStore';
import { CountdownDisplay } from './CountdownDisplay';

test.each([
  [0, 'Soon'],
  [61, 'Starts in2min'],
  [3570, 'Starts in60min'],
  [3600, 'Starts in1hr0min'],
  [183_870, 'Starts in2d3hr5min'],
])('%i seconds ahead it reads "%s"', (seconds, text) => {
  const dateTime = TimeStore.NowSeconds.add(seconds, 'second').toISOString();
  expect(render(<CountdownDisplay dateTime={dateTime} postText="Soon" />).container.textContent).toBe(text);
});
