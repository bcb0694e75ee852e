/*
 * Checks which options are offered and in what order, with the labels joined into one string for
 * each case.
 */
import { type ViewFrameOptionsArgs, ViewFrameTools } from './ViewFrameTools';

const spans = 'Top this week|Top this month|Top this season|Top all postseason|Top all time';
const oneDay = { afterDate: '2025-03-01', beforeDate: '2025-03-01' };
/**
 * Switches off what can be left out, so the custom option stands directly before the spans.
 */
const few = { recentDisabled: true, todayDisabled: true, lowestDisabled: true };

test.each<[ViewFrameOptionsArgs | undefined, string]>([
  [undefined, `Latest|Top today|${spans}|Lowest all time`],
  [{ ...few, viewFrameInfo: oneDay }, `Top of Mar 1, 2025|${spans}`],
  [{ ...few, viewFrameInfo: { ...oneDay, afterDate: '2025-02-22' } }, `Top of Feb 22-Mar 1|${spans}`],
  [{ careerOnly: true, lowestDisabled: true, viewFrameInfo: oneDay }, 'Top all time|Top all postseason'],
])('the options for %j', (args, labels) => {
  expect(ViewFrameTools.GetViewFrameOptions(args).map(({ label }) => label)).toEqual(labels.split('|'));
});
