import { listenToBack } from '@/platform/input/backButton';
import type { ModalProps } from './ModalProps';

/** While nothing lies over a modal, the back button does this in place of closing it. Gives the way to stop. */
export function takeBackButton(navigation: ModalProps['navigation'], onBack: () => void) {
  let isFocused = true;
  // The modal's own step is counted by the stack.
  const back = listenToBack(() => {
    if (!isFocused) return false;
    onBack();
    // A browser has used that step up, though the modal may stay: it gets it back.
    back.setSteps(0);
    return true;
  }, 0);
  const stops = [
    back.remove,
    navigation.addListener('focus', () => {
      isFocused = true;
    }),
    navigation.addListener('blur', () => {
      isFocused = false;
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
