/*
 * Draws the row shared by the sortable trophy lists: a cup coloured by place, an optional picture
 * and one line of text. Dragging is left to DraggableListItem, which gets the props that are not
 * used here.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RankToColor } from '@/constants/ProfileDisplay';
import { ToastStore } from '@/core/stores/ToastStore';
import { Icon } from '@/ui/icons/Icon';
import { DraggableListItem, type DraggableListItemProps } from '@/ui/lists/draggable/DraggableListItem';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface TrophyRowProps extends DraggableListItemProps {
  /** From 1. */
  place: number;
  /** Stands after a smaller cup. */
  picture?: ReactNode;
  /** Parted by bullets. */
  texts: readonly unknown[];
}

/**
 * A press only tells how to sort; it is set after the spread, so it replaces an onPress from the
 * caller.
 */
const explain = () => void ToastStore.Info({ message: 'Drag the lines to re-order' });

/** A trophy of any kind in a list that is put in order by hand. */
export const TrophyRow = observer(function TrophyRow({ place, picture, texts, ...row }: TrophyRowProps) {
  // Places without a colour of their own take the primary one.
  const fill = RankToColor[place] ?? ThemeStore.Colors.Primary;
  return (
    <DraggableListItem {...row} onPress={explain}>
      <Icon name="trophy" fill={fill} size={picture ? 24 : 32} style={picture ? null : styles.cup} />
      {picture}
      <KivoText type="bigBody" bold style={styles.text}>
        {texts.join(StyleConstants.BulletSpaced)}
      </KivoText>
    </DraggableListItem>
  );
});

/**
 * The cup needs this margin only when no picture follows it.
 */
const styles = StyleSheet.create({ cup: { marginRight: 16 }, text: { flexShrink: 1 } });
