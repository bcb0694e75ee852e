/*
 * Spins an icon on a card-sized tile for a given number of turns, each an animation of its own. A
 * single animated value counts the turns, and the end of one starts the next, after telling the
 * caller. A change of the turn settings or the callback stops the running turn and begins the
 * chain again.
 */
import { useContext, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { MediaSource } from '@/api/records/common';
import type { IconName } from '@/constants/IconName';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { MovingView } from '@/platform/motion/MovingView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { cardBox } from './cardBox';

interface CardInTheMakingProps {
  icon: IconName;
  iconOpacity?: number;
  /**
   * Three turns of 500 ms take about 1500 ms. The first one runs whatever the number.
   */
  turns: number;
  turnMs: number;
  /** After each turn. Another function starts the turns again. */
  onTurn?: () => void;
  backgroundSource?: MediaSource;
}

/** Holds a new card's place while the server makes it: an icon turns some times, and then stands still. */
export function CardInTheMaking(props: CardInTheMakingProps) {
  const { icon, iconOpacity, turns, turnMs: duration, onTurn, backgroundSource } = props;
  const { isLight, gray2Background } = useContext(ThemeContext);
  // Held in state so that renders share one value and do not lose the rotation.
  const [turned] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turnTo = (toValue: number) =>
      Animated.timing(turned, { toValue, duration, easing: StyleConstants.Easing2, useNativeDriver }).start(
        ({ finished }) => {
          // A stopped animation also calls back. Without this check, cleaning up would report a
          // turn and start another.
          if (!finished) return;
          onTurn?.();
          if (toValue < turns) turnTo(toValue + 1);
        },
      );
    turnTo(1);
    // Ends the chain on unmount too, so onTurn is not called for a tile that has gone.
    return () => turned.stopAnimation();
  }, [turned, turns, duration, onTurn]);

  // Values above 1 continue the same line: 2 gives 720deg, so each turn goes on from the last
  // without a jump back.
  const rotate = turned.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    // The icon is white: a light page would not show it.
    <View style={[styles.card, isLight && gray2Background]} testID="card-in-the-making">
      {backgroundSource ? (
        <KivoImage source={backgroundSource} width={CardWidth} height={CardHeight} style={styles.art} />
      ) : null}
      <MovingView motion={{ opacity: iconOpacity, transform: [{ rotate }] }}>
        <Icon name={icon} size={120} fill={DefaultColors.TransparentWhiteVeryDark} />
      </MovingView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: cardBox,
  art: { position: 'absolute' },
});
