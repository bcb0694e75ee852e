import { StyleSheet, View } from 'react-native';
import { notBuiltYet } from '@/core/standIns';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { feedRowHeight } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';

/** Holds the place of a feed row, as high as that will be. */
export function standInRow(name: string) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a table is.
  return function StandInRow(item: FeedItem) {
    const height = feedRowHeight(item, { useCollapsedPlays: name === 'PlayCollapsed' });
    return (
      <View style={[styles.row, { height }]}>
        <KivoText color="secondary">{notBuiltYet(name)}</KivoText>
      </View>
    );
  };
}

const styles = StyleSheet.create({ row: { alignItems: 'center', justifyContent: 'center' } });
