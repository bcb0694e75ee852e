import { untracked } from 'mobx';
import { useEffect, useEffectEvent, useState } from 'react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { watchBalance } from './watchBalance';

/** Long enough for whatever took or brought the money to leave the screen. */
const DelayMs = 500;

const currentBalance = () => untracked(() => AuthStore.Balance);

/**
 * The user's balance, a moment behind the real one. `onChange` runs as each change is shown; with `skipsAhead`, one
 * that has been overtaken meanwhile shows the newest balance.
 */
export function useShownBalance(
  onChange: (balance: number, before: number) => void,
  { skipsAhead = false } = {},
) {
  const [shown, setShown] = useState(currentBalance);
  const show = useEffectEvent((balance: number) => {
    setShown(balance);
    onChange(balance, shown);
  });

  useEffect(() => {
    const timers: ReturnType<typeof setTimeout>[] = [];
    const cancel = () => timers.splice(0).forEach(clearTimeout);
    const startAnew = () => {
      cancel();
      setShown(currentBalance());
    };
    startAnew();
    const stopWatching = watchBalance(
      (balance) => timers.push(setTimeout(() => show(skipsAhead ? currentBalance() : balance), DelayMs)),
      startAnew,
    );
    return () => {
      stopWatching();
      cancel();
    };
  }, [skipsAhead]);

  return shown;
}
