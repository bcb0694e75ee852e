import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { pagingOptions } from '@/ui/lists/pagingOptions';
import { CurrencyHistory } from './CurrencyHistory';
import { CurrencyHistoryList } from './CurrencyHistoryList';

/** The signed-in user's balance, the ways to raise it, and all that has changed it. */
export const UserVirtualCurrencyScreen = observer(function UserVirtualCurrencyScreen({
  navigation,
}: ScreenProps<'UserVirtualCurrency'>) {
  const [history] = useState(() => new CurrencyHistory());
  useEffect(() => history.Follow(), [history]);
  // The header's name must be that of whose balance is shown, also after a switch of account.
  const userName = AuthStore.UserName ?? undefined;
  useEffect(() => navigation.setParams({ userName }), [navigation, userName]);
  // One list with or without transactions, so that the balance stays to celebrate the very first.
  return (
    <Loaded load={history.list}>
      {() => <CurrencyHistoryList rows={history.Rows} {...pagingOptions(history.list)} />}
    </Loaded>
  );
});
