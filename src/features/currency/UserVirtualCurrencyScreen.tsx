import { useEffect, useState } from 'react';
import { Loaded } from '@/ui/feedback/Loaded';
import { pagingOptions } from '@/ui/lists/pagingOptions';
import { CurrencyHistory } from './CurrencyHistory';
import { CurrencyHistoryList } from './CurrencyHistoryList';

/** The signed-in user's balance, the ways to raise it, and all that has changed it. */
export function UserVirtualCurrencyScreen() {
  const [history] = useState(() => new CurrencyHistory());
  useEffect(() => history.Follow(), [history]);
  // One list with or without transactions, so that the balance stays to celebrate the very first.
  return (
    <Loaded load={history.list}>
      {() => <CurrencyHistoryList rows={history.Rows} {...pagingOptions(history.list)} />}
    </Loaded>
  );
}
