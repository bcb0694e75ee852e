/*
 * Checks when the second of two taps is dropped, against limits of 300 ms and 40 points.
 */
import type { GestureResponderEvent } from 'react-native';
import { guardPress, noteSceneChange } from './doubleTap';

let now = 0;

test.each([
  ['on what the first has uncovered', true, { after: 150, pageX: 5 }, 1],
  ['on a control that stays', false, { after: 150, pageX: 5 }, 2],
  ['a moment later', true, { after: 400, pageX: 5 }, 2],
  ['elsewhere', true, { after: 150, pageX: 200 }, 2],
])('a phone’s second tap %s', (_, changesScene, { after, pageX }, presses) => {
  // The guard records a tap before it calls the handler, so the change is noted on that same tap.
  const onPress = jest.fn(() => changesScene && noteSceneChange());
  const tap = (timestamp: number, x: number) =>
    guardPress(onPress)({ nativeEvent: { timestamp, pageX: x, pageY: 0 } } as GestureResponderEvent);
  // The last tap outlives a case; ten seconds keep it from counting as the first.
  now += 10_000;
  tap(now, 0);
  tap(now + after, pageX);
  expect(onPress).toHaveBeenCalledTimes(presses);
});
