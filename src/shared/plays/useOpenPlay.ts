/*
 * Gives a callback that pushes a play's page unless the press pause holds it back.
 */
import { useCallback } from 'react';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenParams } from '@/navigation/ScreenParams';
import { usePressPause } from '@/ui/buttons/usePressPause';

type PlayParams = ScreenParams['Play'];

/** Opens a play's page, and drops the presses that follow within `pauseMs`. */
export function useOpenPlay(pauseMs: number) {
  const counts = usePressPause(pauseMs);
  return useCallback(
    (
      { id: playId, sport, gameId }: Pick<PlayParams, 'sport' | 'gameId'> & { id: PlayParams['playId'] },
      params?: Pick<PlayParams, 'isReplay' | 'isCommentEntry'>,
    ) => {
      // `counts` is asked at each press, not at render. The optional params come last and are
      // added to the play's ids.
      if (counts()) void Navigation.Play.Push({ playId, sport, gameId, ...params });
    },
    [counts],
  );
}
