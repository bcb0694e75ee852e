import { PlatformInfo } from '@/core/PlatformInfo';

/** How much of its speed counts as way that the finger would still have gone. */
const ThrowSeconds = 0.3;

/** Whether a released drag turns the page, and whether to the one on the left. The web edition judges as iOS does. */
export function swipeRelease({ translationX, velocityX }: { translationX: number; velocityX: number }) {
  const thrown = translationX + ThrowSeconds * velocityX;
  const passes = PlatformInfo.IsAndroid ? Math.abs(translationX) > 15 : Math.abs(thrown) > 100;
  return { passes, isLeft: thrown > 0 };
}
