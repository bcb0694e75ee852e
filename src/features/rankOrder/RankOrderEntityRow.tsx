/*
 * Draws one entry of a ranked list: picture, name, current place, and the controls that move or
 * remove it. The row holds no state of its own. Each press hands the row's index to a callback
 * from the parent, which owns the order and has to pass new props before anything here changes.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { RankedEntity } from '@/api/records/passes';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * Index and the two end flags must describe the same list. The row takes them as given and doesn't
 * compare them with each other.
 */
interface RankOrderEntityRowProps {
  entity: RankedEntity;
  sport: SportTypes;
  /**
   * Zero-based place in the list. The callbacks receive it unchanged, while the label shows index
   * + 1, so the entry at index 0 reads "1" and still reports 0.
   */
  index: number;
  /**
   * Disables the up arrow, as isLast does the down arrow. In a list of one entry both have to be
   * true.
   */
  isFirst: boolean;
  isLast: boolean;
  onMoveUp: (index: number) => void;
  onMoveDown: (index: number) => void;
  /**
   * Pressing the number itself reports the index too; choosing the new position is left to the
   * parent.
   */
  onPressPriority: (index: number) => void;
  onRemove: (index: number) => void;
}

export const RankOrderEntityRow = observer(function RankOrderEntityRow(props: RankOrderEntityRowProps) {
  const { entity, sport, index } = props;
  const { Colors } = ThemeStore;
  // The images get the entity's fields with id replaced by entityId and the sport added. The order
  // matters: id comes after the spread, so it overrides any id the entity carries.
  const pictured = { ...entity, id: entity.entityId, sport };
  return (
    <View style={[styles.row, ThemeStore.ItemBorderedStyle]}>
      {entity.entityType === ActivityEntities.Player ? (
        <PlayerImage player={pictured} size={32} />
      ) : (
        <TeamImage team={pictured} size={32} />
      )}
      <KivoText bold style={styles.name}>
        {entity.displayName || entity.name}
      </KivoText>
      <TouchableIcon
        name="arrowUp"
        aria-label="Move up"
        fill={Colors.Primary}
        isDisabled={props.isFirst}
        onPress={() => props.onMoveUp(index)}
      />
      <KivoTouchable
        aria-label="Set position"
        onPress={() => props.onPressPriority(index)}
        style={[styles.position, ThemeStore.Borders.Primary]}
        pressedStyle={styles.pressed}
      >
        <KivoText color="primary" bold>
          {index + 1}
        </KivoText>
      </KivoTouchable>
      <TouchableIcon
        name="arrowDown"
        aria-label="Move down"
        fill={Colors.Primary}
        isDisabled={props.isLast}
        onPress={() => props.onMoveDown(index)}
      />
      <TouchableIcon
        name="close"
        aria-label="Remove"
        fill={Colors.TextSecondary}
        onPress={() => props.onRemove(index)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, gap: 14 },
  name: { flex: 1 },
  position: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: StyleConstants.BorderRadius,
  },
  pressed: { opacity: 0.65 },
});
