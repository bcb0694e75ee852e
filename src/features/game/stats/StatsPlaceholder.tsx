import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import type { GameStatsManager } from './GameStatsManager';

/** Stands where a tab has no statistics to show: they are on their way, have failed, or there are none. */
export const StatsPlaceholder = observer(function StatsPlaceholder(props: {
  manager: GameStatsManager | null;
  /** In place of "No stats yet". */
  empty?: ReactNode;
}) {
  if (!props.manager) return <Spinner useDefaultSpacing />;
  return (
    <Loaded load={props.manager.Load()} style={styles.panel}>
      {() => props.empty ?? <EmptyState displayPhrase="No stats yet" isNearTop />}
    </Loaded>
  );
});

const styles = StyleSheet.create({
  panel: { flexGrow: 0, marginTop: 48 },
});
