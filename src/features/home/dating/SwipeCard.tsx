/*
 * Draws the current game as a card that can be dragged sideways or thrown with a button. Both ways
 * end in the local swipe function, which hands the deck a direction and a throw animation and
 * centres the card once the deck is done. One animated value, translateX, drives the position, the
 * tilt and the two marks. The isSwiping flag of the deck keeps a second swipe or a drag from
 * interfering with a throw under way.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import type { AprilFoolsGame } from '@/api/records/home';
import { WindowStore } from '@/core/stores/WindowStore';
import { Pan } from '@/platform/input/Pan';
import { clipped } from '@/platform/views/clipped';
import { useNativeDriver } from '@/ui/AnimationTools';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { GameProfile } from './GameProfile';
import type { Direction, SwipeDeck } from './SwipeDeck';
import { swipeMarks } from './swipeMarks';

const SwipeDistance = 120;
/** What the finger has gone before the card follows it counts for its swipe. */
const Slop = 15;
/**
 * In points per second, as the gesture handler reports it. A quick flick thus counts even over a
 * short distance.
 */
const SwipeVelocity = 500;
const Throw = { duration: 200, easing: Easing.out(Easing.ease), useNativeDriver };

function directionOf(translationX: number, velocityX: number): Direction | null {
  // 120 less 15 leaves 105: a reported translation of 106 goes right, while 105 at low speed gives
  // null and the card springs back. Right is tested first, so a card that lies to the left but is
  // flicked to the right at 600 goes right.
  const distance = SwipeDistance - Slop;
  if (translationX > distance || velocityX > SwipeVelocity) return 'right';
  return translationX < -distance || velocityX < -SwipeVelocity ? 'left' : null;
}

interface SwipeCardProps {
  deck: SwipeDeck;
  game: AprilFoolsGame;
}

/** The card that follows the finger, over the two buttons that throw it. */
export const SwipeCard = observer(function SwipeCard({ deck, game }: SwipeCardProps) {
  const { gray1Background } = useContext(ThemeContext);
  // Kept for the life of the component, not of one game, so the value has to be reset after each
  // throw.
  const [translateX] = useState(() => new Animated.Value(0));
  const [followFinger] = useState(() =>
    Animated.event([{ nativeEvent: { translationX: translateX } }], { useNativeDriver }),
  );
  const width = WindowStore.Width;

  const swipe = async (direction: Direction) => {
    if (deck.isSwiping) return;
    // The target is a full window width, which takes the card out of view on the side of its
    // direction.
    const flight = Animated.timing(translateX, { ...Throw, toValue: direction === 'right' ? width : -width });
    // The deck decides when the flight starts. The callback of start also runs if the animation is
    // interrupted, so the promise cannot hang on it.
    await deck.swipe(direction, () => new Promise((resolve) => flight.start(resolve)));
    // By now the deck has moved on, so it is the next card that stands in the centre, or the same
    // one after a failed request.
    translateX.setValue(0);
  };

  const handleStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { state, oldState, translationX, velocityX } = nativeEvent;
    // Acts only when an active drag ends. During a throw it must leave translateX alone, as the
    // spring would stop the flight.
    if (oldState !== State.ACTIVE || deck.isSwiping) return;
    // A cancelled or failed gesture gives false here and springs back, however far the card was.
    const direction = state === State.END && directionOf(translationX, velocityX);
    if (direction) swipe(direction);
    else Animated.spring(translateX, { toValue: 0, friction: 5, useNativeDriver }).start();
  };

  // The tilt grows with the distance: half a window width to the right gives 6 degrees.
  const rotate = translateX.interpolate({ inputRange: [-width, width], outputRange: ['-12deg', '12deg'] });
  // The three values are the opacity at -120, 0 and 120. With [0, 0, 1] the right mark is half
  // visible at 60, and the clamp holds it at 1 for the rest of the flight.
  const shownAt = (outputRange: number[]) => ({
    opacity: translateX.interpolate({
      inputRange: [-SwipeDistance, 0, SwipeDistance],
      outputRange,
      extrapolate: 'clamp',
    }),
  });
  const button = { size: 28, hitSlop: null, style: [styles.button, gray1Background] };
  // The drag starts after 15 points sideways and gives up after 40 up or down, which leaves
  // vertical movement to the scroll view around it.
  return (
    <View style={[styles.area, clipped]}>
      <Pan
        enabled={!deck.isSwiping}
        activeOffsetX={[-Slop, Slop]}
        failOffsetY={[-40, 40]}
        touchAction="pan-y"
        onGestureEvent={followFinger}
        onHandlerStateChange={handleStateChange}
      >
        <Animated.View
          testID="swipe-card"
          style={[styles.card, gray1Background, { transform: [{ translateX }, { rotate }] }]}
        >
          <GameProfile key={game.id} game={game} />
          <Animated.View style={[styles.mark, styles.left, shownAt([1, 0, 0])]}>
            <Icon {...swipeMarks.left} size={48} />
          </Animated.View>
          <Animated.View style={[styles.mark, styles.right, shownAt([0, 0, 1])]}>
            <Icon {...swipeMarks.right} size={48} />
          </Animated.View>
        </Animated.View>
      </Pan>
      <View style={styles.buttons}>
        <TouchableIcon
          {...button}
          {...swipeMarks.left}
          aria-label="Skip"
          onPress={() => void swipe('left')}
        />
        <TouchableIcon
          {...button}
          {...swipeMarks.right}
          aria-label="Match"
          onPress={() => void swipe('right')}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  area: { padding: StyleConstants.ScreenPadding, gap: 16 },
  card: { borderRadius: 16, padding: 16, gap: 12 },
  mark: { position: 'absolute', top: 16, pointerEvents: 'none' },
  left: { left: 16 },
  right: { right: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 40 },
  button: { width: 60, height: 60, borderRadius: 30 },
});
