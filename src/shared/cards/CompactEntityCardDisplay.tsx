/*
 * Draws a collectible as a small tile: a full-size face is shrunk by a scale transform inside a
 * box that has the tile's size. `sizeOf` chooses the box, the component derives the scale from its
 * width, and `faceOf` picks one of three faces by the flags in the props. The selection mark, the
 * trait line and the owner line belong to the tile and are drawn unscaled around the face.
 */
import { pick } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BoosterCard, EntityCard, UnmintedCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import type { UserPassRecord } from '@/api/records/passes';
import { CardWidth } from '@/constants/LayoutSizes';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import { Icon } from '@/ui/icons/Icon';
import { SelectedIcon } from '@/ui/icons/SelectedIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CardUserInfoDisplay, type CardUserInfoDisplayProps } from './CardUserInfoDisplay';
import { EntityBoosterCardDisplay } from './EntityBoosterCardDisplay';
import { EntityCardDisplay, type EntityCardDisplayProps } from './EntityCardDisplay';
import { UserPassCard, type UserPassCardProps } from './UserPassCard';

/**
 * The props interface is built from this same list, so a name added here is both accepted by the
 * tile and handed to the ordinary card's face. `as const` keeps the names as literals, which the
 * interface needs for its `Pick`.
 */
const FaceProps = [
  'user',
  'canInteract',
  'canTransfer',
  'canToggleUntouchable',
  'isMinted',
  'isSelected',
  'showEnergy',
  'onSetCard',
  'onCardQuickSold',
  'onCardListed',
] as const;
/**
 * Works like `FaceProps`, for the face of a pass.
 */
const PassProps = ['canNavigate', 'hideEarningDisplay', 'hideUser'] as const;

type Collectible = EntityCard | UnmintedCard | BoosterCard | UserPassRecord;

export interface CompactEntityCardDisplayProps<Card extends Collectible = EntityCard>
  extends Pick<EntityCardDisplayProps, (typeof FaceProps)[number]>,
    Pick<UserPassCardProps, (typeof PassProps)[number]>,
    Pick<CardUserInfoDisplayProps, 'userLabel' | 'hideTimestamp'> {
  card: Card;
  isUserPass?: boolean;
  isBooster?: boolean;
  isUltraCompact?: boolean;
  /** In place of the compact size. */
  width?: number;
  /**
   * Counts only together with `width`; alone it is ignored.
   */
  height?: number;
  /** In place of the card's own menu. */
  onPress?: (card: Card) => unknown;
  onToggleCard?: (card: Card) => unknown;
  onResold?: UserPassCardProps['onPassResold'];
  /** False for no mark on a selected tile. */
  showAsSelected?: boolean;
  /** The trait whose slot the card fills, which is named under it, */
  indexTagId?: Id | null;
  /** in the primary colour if it is this one. */
  viewingIndexTagId?: Id | null;
  showUserInfo?: boolean;
  style?: StyleProp<ViewStyle>;
}

type TileSize = Pick<CompactEntityCardDisplayProps, 'isUltraCompact' | 'width' | 'height'>;

/**
 * Ultra compact wins over a given width. A width without a height takes the compact height, and a
 * width of 0 counts as none given.
 */
function sizeOf({ isUltraCompact, width, height }: TileSize) {
  if (isUltraCompact)
    return { width: WindowStore.UltraCompactCardWidth, height: WindowStore.UltraCompactCardHeight };
  return width ? { width, height: height ?? WindowStore.CompactCardHeight } : WindowStore.CompactCardStyle;
}

/** The flags say what kind of record the card is. Each face calls back with the record that it was given. */
function faceOf<Card extends Collectible>(props: CompactEntityCardDisplayProps<Card>, style: ViewStyle) {
  const { card, isSelected, onResold } = props;
  // The callbacks expect the caller's own `Card` type, which the compiler cannot match with the
  // record type of each face. The cast drops that tie, so the flags must agree with the record
  // that is passed: a wrong flag compiles and draws the wrong face.
  const { onPress, onToggleCard } = props as Partial<
    Record<'onPress' | 'onToggleCard', (card: Collectible) => unknown>
  >;
  // An undefined `onPress` is passed on as it is, which leaves the ordinary card its menu and the
  // booster its select option.
  const common = { onPress, style };
  // Tested first, so a tile with both flags is drawn as a pass. A pass is told nothing of the
  // selection; only the tile's mark shows it.
  if (props.isUserPass)
    return (
      <UserPassCard
        pass={card as UserPassRecord}
        {...pick(props, PassProps)}
        onPassResold={onResold}
        {...common}
      />
    );
  if (props.isBooster)
    return (
      <EntityBoosterCardDisplay
        card={card as BoosterCard}
        onToggleCard={onToggleCard}
        isSelected={isSelected}
        {...common}
      />
    );
  return (
    <EntityCardDisplay
      card={card as EntityCard}
      {...pick(props, FaceProps)}
      onToggleCard={onToggleCard}
      {...common}
    />
  );
}

/** A card, a booster or a pass, scaled down for a grid or a row. */
export const CompactEntityCardDisplay = observer(function CompactEntityCardDisplay<Card extends Collectible>(
  props: CompactEntityCardDisplayProps<Card>,
) {
  // `showAsSelected` hides the mark alone. `isSelected` still reaches the card or the booster,
  // whose menu option to select it depends on it.
  const { isSelected, showAsSelected = true, indexTagId, user, userLabel, hideTimestamp } = props;
  // Boosters and passes need not have traits or a user, so each field is read as one that may be
  // absent.
  const card = props.card as Partial<EntityCard>;
  const { width, height } = sizeOf(props);
  // A tile half as wide as `CardWidth` gets a scale of 0.5. The height has no part in it, so a box
  // of other proportions does not distort the face. The object is kept while the width stays the
  // same, as a new one at each draw would make the memoized faces draw again.
  const scaled = useMemo(() => ({ transform: [{ scale: width / CardWidth }] }), [width]);
  // The loose comparison covers null and undefined but lets an id of 0 through. A card without a
  // matching trait gets no line at all.
  const trait = indexTagId == null ? null : card.traits?.find(({ id }) => isSameId(id, indexTagId));
  // Read only where a trait was found, so the result for two absent ids never shows.
  const isViewed = isSameId(indexTagId, props.viewingIndexTagId);

  return (
    <View style={[styles.tile, props.style]}>
      <View style={[styles.box, StyleCache.Get({ width, height })]}>
        {faceOf(props, scaled)}
        {isSelected && showAsSelected && <SelectedIcon />}
      </View>
      {trait && (
        <View style={[styles.trait, { maxWidth: width }]}>
          <KivoText type="timestamp" bold color={isViewed ? 'primary' : null} style={styles.label}>
            {trait.label}
          </KivoText>
          <Icon name="checkmark" size={10} fill={isViewed ? ThemeStore.Colors.Primary : undefined} />
        </View>
      )}
      {props.showUserInfo && (
        <View style={{ width }}>
          <CardUserInfoDisplay card={card} user={user} userLabel={userLabel} hideTimestamp={hideTimestamp} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center' },
  trait: { ...StyleConstants.Row, marginTop: 4, gap: 4 },
  label: { flexShrink: 1 },
});
