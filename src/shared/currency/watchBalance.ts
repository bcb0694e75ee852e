import { compareShallow, reaction } from 'mobx';
import { AuthStore } from '@/core/accounts/AuthStore';

/** Tells of each change until the returned function is called. Another account's balance is no change. */
export function watchBalance(onChange: (balance: number, before: number) => void, onSwitch?: () => void) {
  return reaction(
    () => [AuthStore.UserId, AuthStore.Balance] as const,
    ([userId, balance], [formerId, before]) =>
      userId === formerId ? onChange(balance, before) : onSwitch?.(),
    { equals: compareShallow },
  );
}
