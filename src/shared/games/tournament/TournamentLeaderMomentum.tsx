/*
 * Shows a change of place as an arrow and a number, with the sign carried by the arrow and the
 * color.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import type { TextType } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TournamentLeaderMomentumProps {
  momentum: number;
  type?: TextType;
  /** Of the arrow. */
  size?: number;
}

/** How many places a player has climbed or fallen. */
export function TournamentLeaderMomentum(props: TournamentLeaderMomentumProps) {
  // A momentum of -3 gives a red arrow down and "3". Zero would count as a fall, which is why the
  // leaderboard row leaves this component out for it.
  const { momentum, type = 'timestamp', size = 10 } = props;
  const color = momentum > 0 ? 'green' : 'red';
  return (
    <View style={styles.mark}>
      <Icon
        name={momentum > 0 ? 'arrowUp' : 'arrowDown'}
        size={size}
        fill={useContext(ThemeContext)[color]}
      />
      <RotatingText text={Math.abs(momentum)} type={type} color={color} bold />
    </View>
  );
}

const styles = StyleSheet.create({ mark: { ...StyleConstants.Row, gap: 2 } });
