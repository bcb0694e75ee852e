import { useEffect, useEffectEvent } from 'react';
import { AppFocusHandler } from '@/core/AppStateHandler';
import { listenToReconnect } from '@/platform/device/connection';

/** For a view that stands where a load has failed: asks again when the app or the connection returns. */
export function useRetryOnReturn(onRetry: () => unknown, isEnabled = true) {
  const retry = useEffectEvent(() => void onRetry());
  useEffect(() => {
    if (!isEnabled) return;
    const handleReturn = () => retry();
    AppFocusHandler.Register(handleReturn);
    const stopListening = listenToReconnect(handleReturn);
    return () => {
      AppFocusHandler.Unregister(handleReturn);
      stopListening();
    };
  }, [isEnabled]);
}
