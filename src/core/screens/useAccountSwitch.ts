import { reaction } from 'mobx';
import { useEffect } from 'react';
import { AuthStore } from '@/core/accounts/AuthStore';

/** For a modal that was opened with what is one account's, and has to close under the next. */
export function useAccountSwitch(onSwitch: () => unknown) {
  useEffect(
    () =>
      reaction(
        () => AuthStore.UserId,
        () => onSwitch(),
      ),
    [onSwitch],
  );
}
