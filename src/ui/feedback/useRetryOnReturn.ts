import { useEffect, useEffectEvent } from 'react';
import { listenToReturn } from '@/core/returns';

/** For a view that stands where a load has failed: asks again when the app or the connection returns. */
export function useRetryOnReturn(onRetry: () => unknown, isEnabled = true) {
  const retry = useEffectEvent(() => void onRetry());
  useEffect(() => (isEnabled ? listenToReturn(() => retry()) : undefined), [isEnabled]);
}
