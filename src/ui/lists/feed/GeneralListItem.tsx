import { DraggableListItem, type DraggableListItemProps } from '@/ui/lists/draggable/DraggableListItem';
import { KivoText } from '@/ui/text/KivoText';

/** A row of a draggable list that is no more than its label. */
export function GeneralListItem({ label, ...row }: DraggableListItemProps & { label: string }) {
  return (
    <DraggableListItem {...row}>
      <KivoText type="heading4" bold style={shrinking}>
        {label}
      </KivoText>
    </DraggableListItem>
  );
}

const shrinking = { flexShrink: 1 };
