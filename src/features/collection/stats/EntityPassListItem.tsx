/*
 * Draws one row of a collection list, with avatar and name at the start and the card figures at
 * the end. A press pushes the pass screen of that entity. The row keeps no state of its own.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CollectionEntity } from '@/api/records/cards';
import type { Season } from '@/api/records/common';
import { serverIcon } from '@/constants/IconName';
import type { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { UserPassEntityAvatar } from '@/shared/cards/UserPassEntityAvatar';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface EntityPassListItemProps {
  item: CollectionEntity;
  /**
   * The item does not supply sport and season to the row; they come from the list and serve only
   * the navigation on press.
   */
  sport: SportTypes;
  season: Season;
}

/** A player or a team with the figures of a person's cards of it. It opens their pass. */
export const EntityPassListItem = memo(function EntityPassListItem(props: EntityPassListItemProps) {
  // memo skips a redraw while item, sport and season are the same by reference, so an item has to
  // be replaced, not changed in place, for the row to show new figures.
  const { item, sport, season } = props;
  const { id, entityType, entity, secondaryValues, secondaryIcons } = item;
  const { secondaryTextColor } = useContext(ThemeContext);
  // Secondary values and icons are paired by place, so the value at place 1 takes the icon at
  // place 1. Both arrays must hold something, or that whole line is left out. If the icons run
  // short, the place serves as the key instead.
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => Navigation.UserPassEntity.Push({ entityId: id, sport, season, entityType })}
      style={styles.row}
    >
      <UserPassEntityAvatar entityType={entityType} entity={entity} size={36} />
      <KivoText type="comment" bold style={styles.name}>
        {item.label}
      </KivoText>
      {item.isOwned ? <Icon name={serverIcon(item.ownedIcon)} size={13} fill={secondaryTextColor} /> : null}
      <View style={styles.figures}>
        <View style={styles.figure}>
          <Icon name={serverIcon(item.primaryIcon)} size={11} />
          <KivoText type="comment" bold>
            {item.primaryValue}
          </KivoText>
        </View>
        {secondaryValues?.length && secondaryIcons?.length ? (
          <View style={styles.secondary}>
            {secondaryValues.map((value, place) => (
              <View key={secondaryIcons[place] ?? place} style={styles.figure}>
                <Icon name={serverIcon(secondaryIcons[place])} size={10} fill={secondaryTextColor} />
                <KivoText type="label" color="secondary" bold>
                  {value}
                </KivoText>
              </View>
            ))}
          </View>
        ) : null}
      </View>
    </KivoTouchable>
  );
});

const { Row, ScreenPadding } = StyleConstants;

/**
 * The automatic left margin pushes the figures to the far edge, and the name may shrink, so a long
 * name gives way to them.
 */
const styles = StyleSheet.create({
  row: { ...Row, gap: 8, height: 48, paddingHorizontal: ScreenPadding },
  name: { flexShrink: 1 },
  figures: { alignItems: 'flex-end', marginLeft: 'auto' },
  figure: { ...Row, gap: 3 },
  secondary: { ...Row, gap: 8 },
});
