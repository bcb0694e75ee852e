import { autorun } from 'mobx';
import { useRef, useState } from 'react';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { useHasClosed } from '@/ui/ModalContext';

/** Work that is done sooner, such as opening a screen, would only make the button flicker. */
const LookBusyAfterMs = 120;

/**
 * A press whose handler returns a promise lasts until that is settled: further presses do nothing. It is to look
 * busy meanwhile, except while it waits for the user in a modal that it has opened.
 */
export function useBusyPress<Event>(onPress?: (event: Event) => unknown) {
  const isRunning = useRef(false);
  const [looksBusy, setLooksBusy] = useState(false);
  const hasClosed = useHasClosed();

  const press = (event: Event) => {
    if (isRunning.current || hasClosed()) return;
    const openBefore = ModalStore.modalKeys;
    const work = onPress?.(event);
    if (!(work instanceof Promise)) return;
    isRunning.current = true;
    let looking: ReturnType<typeof setTimeout>;
    const stop = autorun(() => {
      clearTimeout(looking);
      if (ModalStore.modalKeys.some((key) => !openBefore.includes(key))) setLooksBusy(false);
      else looking = setTimeout(() => setLooksBusy(true), LookBusyAfterMs);
    });
    work.finally(() => {
      stop();
      clearTimeout(looking);
      isRunning.current = false;
      setLooksBusy(false);
    });
  };

  return [press, looksBusy] as const;
}
