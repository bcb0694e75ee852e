/*
 * Draws a ranked board of people in a recycling list, with an optional description and the user's
 * own rank above it. The data and layout providers are made once per mount; later items reach them
 * through SetData, while the list receives the same provider objects on each render. Row heights
 * are looked up from the data by index, so the layout depends on the data provider holding the
 * current items. The isFloat flag travels to the rows through the list's extra value.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LeaderboardUserRecord } from '@/api/records/achievements';
import type { Id } from '@/api/records/common';
import { clipped } from '@/platform/views/clipped';
import { LeaderboardUserItem } from '@/shared/leaderboards/LeaderboardUserItem';
import { isOnPodium } from '@/shared/stats/RankedItem';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import type { RowInfo } from '@/ui/lists/listProps';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KivoText } from '@/ui/text/KivoText';
import { KarmaCurrentUserRank } from './KarmaCurrentUserRank';

export interface LeaderboardRow {
  id: Id;
  type: 'user';
  user: LeaderboardUserRecord;
}

interface RankedLeaderboardListProps extends ListOptions {
  items?: readonly LeaderboardRow[] | null;
  userRank?: number | null;
  userAmount?: number | string | null;
  hasEnded?: boolean;
  description?: string | null;
  /** Shows the amounts as they come. */
  isFloat?: boolean;
}

function makeProviders(data: readonly LeaderboardRow[]) {
  // On another board, or after a refresh, the same person has another place.
  const dataProvider = new ListDataProvider({ data, rowHasChanged: (old, next) => old.user !== next.user });
  // The closures read dataProvider when they are called, so one layout provider serves whatever
  // SetData put there last. A row whose rank is on the podium is 64 high and any other is 40, so
  // these numbers must agree with what LeaderboardUserItem draws.
  const layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: (index) => dataProvider.getDataForIndex(index).type,
    setLayoutForType: ({ dimension, index }) => {
      dimension.height = isOnPodium(dataProvider.getDataForIndex(index).user.rank) ? 64 : 40;
    },
  });
  return { dataProvider, layoutProvider };
}

/**
 * Kept outside the component so that its identity is the same on each render; isFloat comes in as
 * extra instead of through a closure.
 */
const renderRow = (_type: string, { user }: LeaderboardRow, { extra }: RowInfo<boolean>) => (
  <LeaderboardUserItem user={user} isFloat={extra} />
);

/** A leaderboard of any length, under the user's own standing. Its holder loads the pages. */
export function RankedLeaderboardList(props: RankedLeaderboardListProps) {
  const { items, userRank, userAmount, hasEnded, description, isFloat = false, ...options } = props;
  // The initialiser runs on mount only. Making providers on each render would hand the list new
  // objects each time.
  const [providers] = useState(() => makeProviders(items ?? []));
  // A layout effect runs before the screen is painted, so new items are handed over before the
  // frame shows. Null or absent items become an empty array.
  useLayoutEffect(() => void providers.dataProvider.SetData(items ?? []), [providers, items]);
  return (
    <View style={styles.board}>
      {description ? (
        <KivoText type="fine" color="secondary" centered numberOfLines={null} style={styles.description}>
          {description}
        </KivoText>
      ) : null}
      {userRank ? (
        <KarmaCurrentUserRank
          rank={userRank}
          amount={userAmount}
          hasEnded={hasEnded}
          isFloat={isFloat}
          style={Boolean(description) && styles.underDescription}
        />
      ) : null}
      {items?.length ? (
        <RecyclerListView
          contentContainerStyle={userRank ? styles.rowsUnderPill : styles.rows}
          {...options}
          {...providers}
          extra={isFloat}
          rowRenderer={renderRow}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  board: { flex: 1, ...clipped },
  description: { marginVertical: 6 },
  underDescription: { top: 24 },
  rows: { paddingBottom: 48 },
  rowsUnderPill: { paddingTop: 48, paddingBottom: 48 },
});
