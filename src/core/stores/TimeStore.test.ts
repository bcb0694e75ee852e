import { reaction } from 'mobx';
import { TimeStore } from './TimeStore';

function reportState(state: 'visible' | 'hidden') {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

test('ticks once a second and once a minute in sight, also after a second focus, and not at all out of sight', () => {
  jest.useFakeTimers();
  const ticks = { seconds: 0, minutes: 0 };
  reaction(
    () => TimeStore.NowSeconds,
    () => {
      ticks.seconds += 1;
    },
  );
  reaction(
    () => TimeStore.ContextInfo,
    () => {
      ticks.minutes += 1;
    },
  );
  reportState('visible');
  reportState('visible');
  Object.assign(ticks, { seconds: 0, minutes: 0 });

  jest.advanceTimersByTime(90_000);
  expect(ticks).toEqual({ seconds: 90, minutes: 1 });

  reportState('hidden');
  jest.advanceTimersByTime(3_600_000);
  expect(ticks).toEqual({ seconds: 90, minutes: 1 });

  reportState('visible');
  expect([TimeStore.Now.valueOf(), TimeStore.NowSeconds.valueOf()]).toEqual([Date.now(), Date.now()]);
});
