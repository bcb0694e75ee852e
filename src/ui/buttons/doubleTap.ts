import type { GestureResponderEvent } from 'react-native';

const DoubleTapMs = 300;
const DoubleTapPoints = 40;

interface Tap {
  time: number;
  x: number;
  y: number;
}

let last: (Tap & { hasChangedScene: boolean }) | undefined;

/** Another screen, modal or menu has come under the finger, or the next row may do so. */
export function noteSceneChange() {
  if (last) last.hasChangedScene = true;
}

function follows(first: Tap, second: Tap) {
  const distance = Math.hypot(second.x - first.x, second.y - first.y);
  return second.time - first.time < DoubleTapMs && distance < DoubleTapPoints;
}

function tapOf(event: GestureResponderEvent) {
  // Phones stamp a touch in one spelling, browsers a click in another.
  const { timestamp, timeStamp, pageX, pageY, detail } = (event.nativeEvent ?? event) as NativePress;
  return { time: timestamp ?? timeStamp, x: pageX, y: pageY, detail };
}

/** Makes a press handler that answers only the second of two quick taps. */
export function onDoubleTap(handle: () => void) {
  let first: Tap | undefined;
  return guardPress((event) => {
    const tap = tapOf(event);
    const isSecond = first && follows(first, tap);
    first = isSecond ? undefined : tap;
    if (isSecond) handle();
  });
}

/**
 * Makes a press handler ignore the second tap of a double tap whose first has changed the scene: it was not meant for
 * what is there now. Quick presses that leave the scene as it is all count.
 */
export function guardPress(onPress: (event: GestureResponderEvent) => void) {
  return (event: GestureResponderEvent) => {
    const { detail, ...tap } = tapOf(event);
    // Browsers count the clicks of a double click themselves; a key has no count.
    const mayBeSecond = detail === undefined || detail > 1;
    if (mayBeSecond && last?.hasChangedScene && follows(last, tap)) return;
    last = { ...tap, hasChangedScene: false };
    onPress(event);
  };
}

type NativePress = GestureResponderEvent['nativeEvent'] & { timeStamp: number; detail?: number };
