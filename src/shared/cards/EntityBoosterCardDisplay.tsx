/*
 * Draws a booster in the common card frame, with its type and value on top, then the trait panel,
 * the description, and a footer with its age. A press goes to `onPress` if there is one. Otherwise
 * it opens a menu with a single option and, once that is confirmed, hands the card to
 * `onToggleCard`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BoosterCard } from '@/api/records/cards';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardFrame } from './face/CardFrame';
import { CardText } from './face/CardText';
import { toggleOption } from './face/cardMenu';
import { cardStyles } from './face/cardStyles';
import { TraitPanel } from './traits/TraitPanel';

interface EntityBoosterCardDisplayProps {
  card: BoosterCard;
  onPress?: (card: BoosterCard) => unknown;
  /** A press then offers to select the card, unless there is an `onPress`. */
  onToggleCard?: (card: BoosterCard) => unknown;
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A card that raises what a pass earns, at its full size. */
export const EntityBoosterCardDisplay = memo(function EntityBoosterCardDisplay(
  props: EntityBoosterCardDisplayProps,
) {
  const { card, onPress, onToggleCard, isSelected, style } = props;

  // The frame's handler discards the promise, so the frame does not wait for the menu or for what
  // `onPress` returns.
  async function press() {
    if (onPress) return onPress(card);
    // The option is built from the selection as it was when the card was last drawn. Nothing here
    // changes that state: the parent has to pass a new `isSelected` after the toggle.
    const { confirmed } = await ModalStore.Modals.Menu({ options: [toggleOption(isSelected)] });
    if (confirmed) onToggleCard?.(card);
  }

  // With neither callback the frame gets no press handler, so a menu whose choice would lead
  // nowhere is not opened.
  return (
    <CardFrame
      testID="booster-card"
      background={card.design.background}
      backgroundFlair={card.design.backgroundFlair}
      rarityColor={card.rarityColor}
      onPress={onPress || onToggleCard ? () => void press() : undefined}
      style={style}
    >
      <View style={cardStyles.header}>
        <CardText bold uppercase style={cardStyles.wide}>
          {card.boosterTypeLabel}
        </CardText>
        <CardText bold>{card.valueLabel}</CardText>
      </View>
      <TraitPanel card={card} label={card.label ?? ''} style={StyleConstants.BottomShadow2} />
      <View style={styles.description}>
        <CardText type="fine" numberOfLines={null}>
          {card.description}
        </CardText>
      </View>
      <View style={cardStyles.footer}>
        <CardText type="fine" bold style={cardStyles.wide}>
          {card.infoLabel}
        </CardText>
        <Timestamp timestamp={card.createdAt} shorthand type="fine" color="white" />
      </View>
    </CardFrame>
  );
});

/**
 * The description has no line limit, so a long one is cut at the edge of its box.
 */
const styles = StyleSheet.create({ description: { flex: 1, justifyContent: 'center', overflow: 'hidden' } });
