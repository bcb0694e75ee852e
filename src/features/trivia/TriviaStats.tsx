/*
 * Draws a thin row with the viewer count on the left, and the small countdown and the user's
 * status emoji on the right. It keeps nothing itself: numbers and flags come in as props, and the
 * state decides which of the right-hand parts show.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TriviaRecord, TriviaStateRecord } from '@/api/records/trivia';
import { Icon } from '@/ui/icons/Icon';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { PulsingImage } from './PulsingImage';

interface TriviaStatsProps {
  trivia: TriviaRecord | null;
  triviaState: TriviaStateRecord;
  isEliminated: boolean;
  secondsRemaining: number | null;
  viewerCount: number;
  style?: StyleProp<ViewStyle>;
}

/** How many watch, the seconds in small, and whether the user is still in. */
export function TriviaStats(props: TriviaStatsProps) {
  const { trivia, triviaState, isEliminated, secondsRemaining, viewerCount, style } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // The left View stays even when it is empty, since space-between needs two children to hold the
  // other group at the right edge. The seconds are compared with null so that 0 still shows,
  // whereas a viewer count of 0 is hidden.
  return (
    <View style={[styles.row, style]}>
      <View style={styles.end}>
        {viewerCount > 0 && (
          <>
            <Icon name="eye" size={11} fill={secondaryTextColor} />
            <RotatingText text={viewerCount} color="secondary" bold />
          </>
        )}
      </View>
      <View style={styles.end}>
        {secondsRemaining !== null && triviaState.showSmallCountdown && (
          <RotatingText text={secondsRemaining} />
        )}
        {triviaState.showUserStatus && (
          <PulsingImage
            emojiId={isEliminated ? trivia?.eliminatedEmoji : trivia?.aliveEmoji}
            size={16}
            style={styles.status}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The fixed height keeps the row from growing or collapsing as its parts come and go.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, justifyContent: 'space-between', height: 20 },
  end: { ...StyleConstants.Row, gap: 4 },
  status: { marginLeft: 6 },
});
