/*
 * Draws one row of featured cards as a draggable line showing its header, and passes the other
 * props on to the draggable item.
 */
import { StyleSheet } from 'react-native';
import { DraggableListItem } from '@/ui/lists/draggable/DraggableListItem';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';

export function UserFeaturedCardRowListItem({ row, ...item }: FeedRowProps<'UserFeaturedCardRowListItem'>) {
  return (
    <DraggableListItem {...item}>
      <KivoText style={styles.header}>{row.header}</KivoText>
    </DraggableListItem>
  );
}

const styles = StyleSheet.create({ header: { flex: 1 } });
