/*
 * Shows the statistics for the signed-in user, with sport and season taken from the route. If one
 * of the three is missing, it shows the empty state and the statistics are not mounted.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { EntityCollectionStats } from './EntityCollectionStats';

/** The statistics of the signed-in user's own collection. */
export const EntityCollectionStatsScreen = observer(function EntityCollectionStatsScreen({
  route,
}: ScreenProps<'EntityCollectionStats'>) {
  const { sport, season } = route.params ?? {};
  const userId = AuthStore.UserId;
  if (!userId || !sport || !season) return <EmptyState />;
  // The key ties the statistics to the account: when the user id changes, React mounts a fresh
  // component instead of keeping the former user's figures.
  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      <EntityCollectionStats key={userId} userId={userId} sport={sport} season={season} />
    </ScreenScrollView>
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: 48 } });
