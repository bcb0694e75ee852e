import { useCallback, useRef } from 'react';

/** For presses that open a page: tells whether this one counts. Those within `pauseMs` of one that did, do not. */
export function usePressPause(pauseMs: number) {
  const countedAt = useRef(-Infinity);
  return useCallback(() => {
    if (performance.now() - countedAt.current < pauseMs) return false;
    countedAt.current = performance.now();
    return true;
  }, [pauseMs]);
}
