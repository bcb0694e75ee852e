import { useCallback, useRef } from 'react';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenParams } from '@/navigation/ScreenParams';

type PlayParams = ScreenParams['Play'];

/** Opens a play's page, and drops the presses that follow within `pauseMs`. */
export function useOpenPlay(pauseMs: number) {
  const openedAt = useRef(-Infinity);
  return useCallback(
    (
      { id: playId, sport, gameId }: Pick<PlayParams, 'sport' | 'gameId'> & { id: PlayParams['playId'] },
      params?: Pick<PlayParams, 'isReplay' | 'isCommentEntry'>,
    ) => {
      if (performance.now() - openedAt.current < pauseMs) return;
      openedAt.current = performance.now();
      void Navigation.Play.Push({ playId, sport, gameId, ...params });
    },
    [pauseMs],
  );
}
