/*
 * Draws the one card that a PackReveal has in view, with its place in the count and the ways
 * onward below it. The reveal owns the state and the animated values; the code here turns them
 * into styles and hands the user's input back. On native a pan moves the card through followFinger
 * and its end goes to release, while on the web a button calls onNextCard. Either way the reveal
 * moves viewingIndex on, and the observer renders the card that stands there.
 */
import { observer } from 'mobx-react';
import { useEffect, useMemo } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import type { BoosterCard, EntityCard } from '@/api/records/cards';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { Pan } from '@/platform/input/Pan';
import { RowActions } from '@/platform/input/rowActions';
import { MovingView } from '@/platform/motion/MovingView';
import { EntityBoosterCardDisplay } from '@/shared/cards/EntityBoosterCardDisplay';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardActionOverlay } from './CardActionOverlay';
import { FullScale, type PackReveal } from './PackReveal';

interface PackRevealDisplayProps {
  reveal: PackReveal;
  /**
   * Called under both labels of the lower text button, so the owner has to tell a jump from a step
   * to the summary.
   */
  onJumpAhead: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Linear between the given points, with no clamp, so a value outside the range goes on turning: a
 * shift of 100 points tilts the card by 15 degrees, and one of 400 by 60.
 */
const turn = (value: Animated.Value, inputRange: number[], degrees: number[]) =>
  value.interpolate({ inputRange, outputRange: degrees.map((angle) => `${angle}deg`) });

/** A card spins as it grows, and tilts the way it is dragged. */
const motionOf = ({ shift, scale }: PackReveal, startingDegrees: number) => ({
  opacity: scale,
  transform: [
    { translateX: shift.x },
    { translateY: shift.y },
    { rotateY: turn(shift.x, [-200, 200], [-30, 30]) },
    { rotateX: turn(shift.y, [-200, 200], [-30, 30]) },
    { scale },
    { rotateY: turn(scale, [0, FullScale], [startingDegrees, 0]) },
    { rotateX: turn(scale, [0, 0.5, FullScale], [0, 30, 0]) },
  ],
});

/**
 * With an empty pack there is no card at the index, and the checks below end in null.
 */
function renderCard({ allCards, viewingIndex }: PackReveal) {
  const card = allCards.at(viewingIndex);
  // The type is part of the key because a booster and a card may bear the same id. A changed key
  // mounts the next card afresh, so no state of the last one carries over.
  const key = `${card?.entityType}_${card?.id}`;
  if (card?.entityType === ActivityEntities.Booster)
    return <EntityBoosterCardDisplay key={key} card={card as BoosterCard} />;
  // This also catches a missing card, which is why card.id can be read without a check further
  // down.
  if (card?.entityType !== ActivityEntities.Play && card?.entityType !== ActivityEntities.PlayerBoxScore)
    return null;
  return (
    <View key={key}>
      <EntityCardDisplay card={card as EntityCard} />
      <CardActionOverlay cardId={card.id} />
    </View>
  );
}

/** The card in view, which a swipe or a button sends on its way. */
export const PackRevealDisplay = observer(function PackRevealDisplay(props: PackRevealDisplayProps) {
  const { reveal, onJumpAhead } = props;
  const { isAtLast, startingDegrees } = reveal;
  // The interpolations are rebuilt when the reveal or its starting angle changes, not on each
  // render. From a start of 90 degrees the card stands at 45 at a scale of 0.6 and faces forward
  // at 1.2.
  const motion = useMemo(() => motionOf(reveal, startingDegrees), [reveal, startingDegrees]);
  // What start returns becomes the effect's cleanup: it stops the animations and keeps a flight
  // that ends later from showing another card.
  useEffect(() => reveal.start(), [reveal]);
  const handleStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    // Leaving ACTIVE ends a drag. END counts as letting go; with any other state release springs
    // the card back, however fast it was.
    if (nativeEvent.oldState === State.ACTIVE) reveal.release(nativeEvent, nativeEvent.state === State.END);
  };

  // The method is bound, so it can be passed as it is. On the last card it asks for the index
  // after the end, where the reveal finds no card and calls its onFinish.
  const next = { label: isAtLast ? 'Summary' : 'Show next card', onPress: reveal.onNextCard };
  const area = (
    <Animated.View testID="revealed-card" style={styles.area}>
      <MovingView motion={motion} style={styles.card}>
        <RowActions actions={[next]}>{renderCard(reveal)}</RowActions>
      </MovingView>
    </Animated.View>
  );
  // The pan is off while targetIndex is set, so that a finger cannot pull at the shift while the
  // flight is animating it.
  return (
    <View style={[styles.column, props.style]}>
      {AppConfig.IsWeb ? (
        area
      ) : (
        <Pan
          enabled={reveal.targetIndex === null}
          touchAction="none"
          onGestureEvent={reveal.followFinger}
          onHandlerStateChange={handleStateChange}
        >
          {area}
        </Pan>
      )}
      <View testID="card-count" style={styles.count}>
        <KivoText type="heading4">Card&nbsp;</KivoText>
        <RotatingText text={reveal.viewingIndex + 1} type="heading4" bold />
        <KivoText type="heading4">&nbsp;of&nbsp;</KivoText>
        <KivoText type="heading4" bold>
          {reveal.allCards.length}
        </KivoText>
      </View>
      {AppConfig.IsWeb ? (
        <PrimaryButton text={next.label} isLoading={reveal.isLoadingNextCard} onPress={next.onPress} />
      ) : (
        <KivoText type="timestamp" color="secondary">
          {isAtLast ? 'Swipe to summary' : 'Swipe to reveal the next card'}
        </KivoText>
      )}
      <View style={styles.aboveJump} />
      <TextButton text={isAtLast ? 'Go to summary' : 'Jump ahead'} type="comment" onPress={onJumpAhead} />
      <View style={styles.belowJump} />
    </View>
  );
});

const { ScreenPadding } = StyleConstants;

/** How far the card reaches beyond its place at its full scale. */
const Growth = ((FullScale - 1) * CardHeight) / 2;

/**
 * A transform takes no room in the layout, so the padding above and the margin below must leave
 * it. At a scale of 1.2 a card 400 high would reach 40 beyond its place at either end.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: Growth + 8,
    paddingHorizontal: ScreenPadding,
    overflow: 'hidden',
  },
  area: { alignSelf: 'stretch', alignItems: 'center', zIndex: 1 },
  card: { width: CardWidth, height: CardHeight },
  count: { ...StyleConstants.Row, marginTop: ScreenPadding + Growth, marginBottom: 8 },
  // They give way on a low screen, so that the card does not.
  aboveJump: { height: 48, flexShrink: 1 },
  belowJump: { height: Growth + 64, flexShrink: 1 },
});
