/*
 * Checks that the shared pulse survives the loss of its last view, by mounting and unmounting a
 * pulsing view twice.
 */
import { act, render, screen } from '@testing-library/react';
import { Animated, Platform } from 'react-native';
import { AnimationTools } from './AnimationTools';

// In tests animations end at once; this one is about how they run.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'),
);

test('what pulses on phones goes on after the last pulsing view has gone', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  // Has to come before `Initialize`, which returns at once on the web. `useNativeDriver` was
  // already settled on import and does not change with it.
  jest.replaceProperty(Platform, 'OS', 'ios');
  AnimationTools.Initialize();
  const getOpacities = () => {
    const { unmount } = render(
      <Animated.View testID="dot" style={{ opacity: AnimationTools.SharedValue }} />,
    );
    // The waits add up: the samples are taken 200 and 600 ms in, both within the first rise of 900
    // ms, so a moving value gives two different opacities.
    const opacities = [200, 400].map((ms) => {
      act(() => jest.advanceTimersByTime(ms));
      return screen.getByTestId('dot').style.opacity;
    });
    unmount();
    return new Set(opacities);
  };
  expect(getOpacities().size).toBe(2);
  expect(getOpacities().size).toBe(2);
});
