/*
 * Counts foreground time under a fake clock and checks what is sent to the server each time the
 * app goes out of sight.
 */
import { Api } from '@/api/Api';
import { TimeSegmentsLengthMs } from '@/constants/SharedConstants';
import { UserMetricsStore } from './UserMetricsStore';

function reportState(state: 'visible' | 'hidden') {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

test('reports each stretch in the foreground once, in begun segments', () => {
  jest.useFakeTimers();
  jest.spyOn(Api.Tracking, 'TrackWebActivity').mockResolvedValue({});
  const report = jest.spyOn(Api.User, 'PushTimeSegments').mockResolvedValue();

  UserMetricsStore.Initialize();
  reportState('visible');
  // Segments begin at 0, 1 and 2 lengths, so 2.5 lengths count as 3. The focus before it adds
  // none, as counting was already going on.
  jest.advanceTimersByTime(2.5 * TimeSegmentsLengthMs);
  reportState('hidden');
  // The count is back at 0 after the first blur, so a second one sends nothing.
  reportState('hidden');
  jest.advanceTimersByTime(5 * TimeSegmentsLengthMs);
  reportState('visible');
  reportState('hidden');
  expect(report.mock.calls).toEqual([[{ timeSegments: 3 }], [{ timeSegments: 1 }]]);
});
