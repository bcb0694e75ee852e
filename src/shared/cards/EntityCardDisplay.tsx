/*
 * Draws a collectible card in its frame: a header, the trait area, a body chosen by the kind of
 * entity, and the details. Whether it is locked is asked of a shared store by card, so several
 * faces of one card agree. One screenshot taker links three parts: its ref sits on the frame, its
 * state turns on the branding in the trait area, and the menu receives it on a press. Meanwhile a
 * MobX reaction watches for the card being gone and tells the parent.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EntityCard, UnmintedCard } from '@/api/records/cards';
import { ActivityEntities } from '@/constants/SharedConstants';
import { GoneCardStore } from '@/models/cards/GoneCardStore';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import { readAsOne } from '@/platform/input/readingOrder';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { KivoValue } from '@/shared/stats/KivoValue';
import { Icon } from '@/ui/icons/Icon';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { CardFrame } from './face/CardFrame';
import { CardText } from './face/CardText';
import type { CardMenuProps } from './face/cardMenu';
import { cardStyles } from './face/cardStyles';
import { EntityCardDetails } from './face/EntityCardDetails';
import { EntityCardPlayDisplay } from './face/EntityCardPlayDisplay';
import { EntityCardPlayerBoxScoreDisplay } from './face/EntityCardPlayerBoxScoreDisplay';
import { openCardMenu } from './face/openCardMenu';
import { EntityCardTraitAreaDisplay } from './traits/EntityCardTraitAreaDisplay';

/**
 * Extends the menu's props because the whole props object is passed to `openCardMenu`. An option
 * added there reaches the menu without being named here.
 */
export interface EntityCardDisplayProps extends CardMenuProps {
  /** An unminted one goes with `isMinted={false}`. */
  card: EntityCard | UnmintedCard;
  /** In place of the menu. */
  onPress?: (card: EntityCard) => unknown;
  /** False for no menu. */
  canInteract?: boolean;
  hideSerial?: boolean;
  showEnergy?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A kind without an entry falls back to `UnknownBody`, so a new kind needs its component here to
 * be drawn. Bodies are typed for an unminted card and can therefore read only what both sorts
 * have.
 */
const Bodies: Partial<Record<ActivityEntities, ComponentType<{ card: UnmintedCard }>>> = {
  [ActivityEntities.Play]: EntityCardPlayDisplay,
  [ActivityEntities.PlayerBoxScore]: EntityCardPlayerBoxScoreDisplay,
};

/**
 * Takes the place of the body alone: header, traits and details are still drawn around it.
 */
function UnknownBody() {
  return (
    <View style={styles.unknown}>
      <CardText bold centered numberOfLines={null}>
        Please update your app to view this card
      </CardText>
    </View>
  );
}

const { White } = DefaultColors;

/** A collectible card at its full size. A press opens its menu. */
export const EntityCardDisplay = observer(function EntityCardDisplay(props: EntityCardDisplayProps) {
  const { onPress, canInteract = true, user, isMinted, hideSerial, showEnergy, style } = props;
  // What only a minted card has is not read of the others.
  const card = props.card as EntityCard;
  const taker = useScreenshotTaker();
  // The effect event reads the props of the latest draw, so a new `onCardQuickSold` from the
  // parent is used without starting the reaction again.
  const tellOfSale = useEffectEvent(() => props.onCardQuickSold?.(card.id));
  // A reaction does not run for the value it finds at the start, only when that value changes. A
  // card that was gone before the face was mounted is thus not reported, while a count going from
  // 0 to 1 is. The effect returns the reaction's disposer, so a face that gets another card stops
  // watching the old id first.
  useEffect(
    () =>
      reaction(
        () => GoneCardStore.TimesGone(card.id),
        () => tellOfSale(),
      ),
    [card.id],
  );
  const Body = Bodies[card.entityType] ?? UnknownBody;
  // Either source is enough to show the lock. Reading the store while drawing is what makes the
  // observer draw again when the lock is toggled.
  const isLocked = UntouchableStore.Get(card) || card.entityUntouchable;
  // A card is not busy, and so not dimmed, while what it opened is shown.
  const press = () => void (onPress ? onPress(card) : openCardMenu(card, props, taker));

  // A given `onPress` makes the card pressable even when `canInteract` is false. Prestige is
  // tested with a ternary because `0 && …` would leave a bare 0 inside a `View`, which React
  // Native does not accept outside a text.
  return (
    <CardFrame
      testID="card"
      background={card.design.background}
      backgroundFlair={card.design.backgroundFlair}
      rarityColor={card.rarityColor}
      onPress={onPress || canInteract ? press : undefined}
      pictureRef={taker.ref}
      style={style}
    >
      <View style={cardStyles.header}>
        <View style={[cardStyles.row, cardStyles.wide]}>
          <CardText bold uppercase style={cardStyles.yielding}>
            {card.collectingCategoryLabel}
          </CardText>
          {showEnergy && (
            <>
              <Icon name="lightning" size={10} fill={White} />
              <CardText bold>{card.energy}</CardText>
            </>
          )}
        </View>
        {isLocked && (
          <View {...readAsOne} role="img" aria-label="Untouchable">
            <Icon name="lock" size={10} fill={White} />
          </View>
        )}
        {card.prestigeDisplay ? <CardText bold>{card.prestigeDisplay}</CardText> : null}
        {card.prestige ? <Icon name="crown" size={12} fill={White} /> : null}
        <KivoValue value={card.value} type="timestamp" color="white" iconFill={White} style={styles.value} />
      </View>
      <EntityCardTraitAreaDisplay card={card} showBranding={taker.isScreenshotting} />
      <Body card={card} />
      <EntityCardDetails card={card} user={user} isMinted={isMinted} hideSerial={hideSerial} />
    </CardFrame>
  );
});

const styles = StyleSheet.create({
  value: { marginLeft: 2 },
  unknown: { flex: 1, justifyContent: 'center' },
});
