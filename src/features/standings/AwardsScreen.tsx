/*
 * Builds a paged list of one award's winners and hands its items to AwardWinners, or fills the
 * screen with a message when there are none.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { AwardWinner } from '@/api/records/stats';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { HomeStore } from '@/core/stores/HomeStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { PagedListView } from '@/ui/lists/PagedListView';
import { AwardWinners, keyOfWinner } from './AwardWinners';

/** Who won one award, season by season. */
export const AwardsScreen = observer(function AwardsScreen({ route }: ScreenProps<'Awards'>) {
  // Made once per mount: sport and award are read at that time, and a later change of
  // HomeStore.Sport leaves this list as it is.
  const [winners] = useState(() => {
    const { sport = HomeStore.Sport, awardKey = '' } = route.params ?? {};
    return new PagedList({
      // The offset alone moves from page to page; sport and award stay the same.
      request: ({ offset }: Cursor<AwardWinner>) => Api.Player.GetAwardWinners({ sport, awardKey, offset }),
      itemsOf: (answer) => answer.winners,
      // An answer without hasMore counts as the last page, too.
      isLast: ({ hasMore }) => !hasMore,
      idOf: keyOfWinner,
    });
  });
  // In the middle of the screen: a list's own panel has no room for the space below.
  if (winners.IsEmpty)
    return <EmptyState displayPhrase="No winners recorded for this award yet" style={styles.empty} />;
  return (
    <View style={styles.screen}>
      <PagedListView list={winners} canRefresh={false}>
        {(items, options) => <AwardWinners {...options} winners={items} />}
      </PagedListView>
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1 }, empty: { marginBottom: 128 } });
