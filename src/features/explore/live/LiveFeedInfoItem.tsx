/*
 * Draws a narrow row for a play that is a break in the game, with the score beside a short label.
 * LivePlayRows picks it for periods and timeouts.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** A timeout or the turn of a period, with the score at that moment. */
export const LiveFeedInfoItem = observer(function LiveFeedInfoItem({ play }: { play: PlayModel }) {
  const { gray0Border } = useContext(ThemeContext);
  // Any type other than a timeout is labelled as a period. The || also catches an empty display
  // text, which ?? would let through, leaving a bullet with nothing after it.
  const label = play.type === 'Timeout' ? 'Timeout' : play.display.periodTimingDisplay || 'Period';
  return (
    <View style={[styles.row, gray0Border]}>
      <PlayScoreDisplay play={play} size={16} type="bigBody" color="secondary" canNavigate />
      <KivoText type="bigBody" color="secondary" style={styles.label}>
        {StyleConstants.BulletAtEdge + label}
      </KivoText>
    </View>
  );
});

/**
 * The label may shrink, so a long one gives way beside the score.
 */
const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    height: 40,
    paddingLeft: 68 + StyleConstants.ScreenPadding,
    borderBottomWidth: 1,
  },
  label: { flexShrink: 1 },
});
