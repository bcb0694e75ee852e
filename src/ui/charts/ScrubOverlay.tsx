/*
 * Shows the scores of both teams, a label, or both, in a box that follows the finger. The box has
 * to be laid out before it can be centred, so it is first drawn transparent, then `onLayout`
 * stores its width and the next render places and reveals it.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import type { ScrubFrame } from '@/api/records/games';
import type { TeamRecord } from '@/api/records/stats';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface ScrubOverlayProps {
  /**
   * In the same points as `chartWidth`, from the chart's left edge.
   */
  touchX: number;
  chartWidth: number;
  label?: string | null;
  /** The scores show when both the frame and the game are given. */
  scrubFrame?: Pick<ScrubFrame, 'awayScore' | 'homeScore'> | null;
  game?: Pick<GameRecord, 'awayTeam' | 'homeTeam'> | null;
  topOffset?: number;
}

/** The box above the scrub line, kept within the chart. */
export function ScrubOverlay(props: ScrubOverlayProps) {
  const { touchX, chartWidth, label, scrubFrame, game, topOffset = -8 } = props;
  const { background } = useContext(ThemeContext);
  const [overlayWidth, setOverlayWidth] = useState(0);
  const hasScores = scrubFrame && game;
  // Stands after the hooks, which must run on every render. An empty label counts as none.
  if (!hasScores && !label) return null;

  // In a chart 300 wide, a box of 60 stands at 120 for a touch at 150, at 0 for one at 10 and at
  // 240 for one at 290. A box wider than the chart starts at 0 and runs over on the right.
  const left = Math.max(0, Math.min(touchX - overlayWidth / 2, chartWidth - overlayWidth));
  return (
    <View
      testID="scrub overlay"
      style={[styles.box, background, { left, top: topOffset, opacity: overlayWidth > 0 ? 1 : 0 }]}
      onLayout={({ nativeEvent }) => setOverlayWidth(nativeEvent.layout.width)}
    >
      {hasScores && <Score team={game.awayTeam} score={scrubFrame.awayScore} />}
      {hasScores && <Score team={game.homeTeam} score={scrubFrame.homeScore} />}
      {label ? (
        <KivoText type="timestamp" bold>
          {label}
        </KivoText>
      ) : null}
    </View>
  );
}

const Score = ({ team, score }: { team?: TeamRecord; score: ScrubFrame['awayScore'] }) => (
  <View style={styles.score}>
    <TeamImage team={team} size={12} />
    <KivoText type="timestamp" bold>
      {score}
    </KivoText>
  </View>
);

/**
 * The box takes no touches, so it can't come between the finger and the chart.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 10,
    borderRadius: 4,
    paddingHorizontal: 3,
    paddingVertical: 2,
    pointerEvents: 'none',
  },
  score: { ...StyleConstants.Row, justifyContent: 'center', gap: 3 },
});
