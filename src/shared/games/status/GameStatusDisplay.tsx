/*
 * Stacks what is known about a game into one narrow column and settles which parts may stand
 * together. The flags are worked out first, from the props and the observed game, and the markup
 * then follows them from top to bottom. The situation text goes before the scoring run, and either
 * of them displaces the detail. The game may be missing, in which case the status line is still
 * drawn and the parts that depend on the game fall away.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductStore } from '@/core/stores/ProductStore';
import type { GameModel } from '@/models/sports/GameModel';
import { useTimeDisplay } from '@/shared/games/useTimeDisplay';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { BaseballContextDisplayCompact } from './BaseballContextDisplayCompact';
import { GameActiveRun } from './GameActiveRun';
import { GameItemMetadata } from './GameItemMetadata';
import { GamePrimaryDisplayText } from './GamePrimaryDisplayText';

/** Which text of the time display stands under the status. */
export type GameDetail = 'date' | 'day' | 'time';

interface GameStatusDisplayProps {
  game?: GameModel | null;
  detail?: GameDetail;
  alignment?: 'right' | 'center';
  /**
   * This and `showDay` are not read here: they reach `useTimeDisplay` with the whole props object.
   */
  showChannel?: boolean;
  showDay?: boolean;
  showTertiary?: boolean;
  /** The situation or the scoring run takes the place of the detail. */
  showEphemeralInfo?: boolean;
  /** How the series stands. */
  showAux?: boolean;
  /** The mark of a game that is an event. */
  showContextIcon?: boolean;
  /** Baseball's count and bases. */
  showContextDisplay?: boolean;
  showAdditionalMetadataMetric?: boolean;
  impressionToggle?: boolean;
  isCompact?: boolean;
  isFullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The column between the teams: the clock or the result, a detail, the counts, and what is going on. */
export const GameStatusDisplay = observer(function GameStatusDisplay(props: GameStatusDisplayProps) {
  const { game, detail, alignment, showEphemeralInfo, isCompact, isFullWidth } = props;
  const { showAdditionalMetadataMetric = true } = props;
  const { primaryColor } = useContext(ThemeContext);
  const time = useTimeDisplay(game, props);
  const isRight = alignment === 'right';
  const isLive = game?.isInProgress;
  const hasEventMark = props.showContextIcon && game?.isEvent;

  // An empty situation counts as none, so that the run or the detail can take its place.
  const context = showEphemeralInfo && game?.context;
  // A run needs a game in progress, even if the model still holds one afterwards.
  const hasRun = Boolean(showEphemeralInfo && isLive && game?.activeRun);
  const series = props.showAux && game?.display.auxDisplay;
  const count = props.showContextDisplay && game?.contextInfo;

  // `detail` is also the key into the time display: 'day' reads `time.day`. Without a detail this
  // is falsy and no text is drawn.
  const detailText = detail && !hasRun && !context && time?.[detail];
  // This drops just the value or the comments from the counts; the views may stay.
  const needsFooterRoom = hasRun || (showEphemeralInfo && game?.contextInfo);
  // A tile has room for four lines: the counts give way to the series.
  const isCrowded = series && String(detailText).includes('\n');

  // During live maintenance a running game keeps its live dot but loses its clock, and the minimum
  // height of the status line holds the place. Games that are not in progress keep their text.
  return (
    <View style={[isRight ? styles.rightColumn : styles.column, props.style]}>
      <View style={styles.status}>
        {isLive && <LiveIndicator style={hasEventMark ? styles.dotBeforeMark : styles.dot} />}
        {hasEventMark && (
          <Icon name="kivo" size={12} fill={isLive ? primaryColor : undefined} style={styles.mark} />
        )}
        {!(isLive && ProductStore.LiveMaintenance) && (
          <GamePrimaryDisplayText display={time} type={isCompact ? 'default' : 'defaultPlus'} />
        )}
      </View>
      {props.showTertiary && time?.tertiary ? (
        <KivoText type="label" color="secondary" bold>
          {time.tertiary}
        </KivoText>
      ) : null}
      {detailText ? (
        <KivoText
          type={isCompact ? 'timestamp' : 'label'}
          color={detail === 'time' ? 'secondary' : time?.detailType}
          numberOfLines={2}
          centered
          style={(isRight || isFullWidth) && styles.rightText}
        >
          {detailText}
        </KivoText>
      ) : null}
      {game && !isCrowded && (
        <GameItemMetadata
          game={game}
          alignment={alignment}
          impressionToggle={props.impressionToggle}
          isRow={isFullWidth}
          showAdditionalMetric={showAdditionalMetadataMetric && !needsFooterRoom}
        />
      )}
      {context ? (
        <KivoText type="label" color="primary" bold numberOfLines={2} style={styles.rightText}>
          {context}
        </KivoText>
      ) : (
        hasRun && <GameActiveRun game={game} style={isRight ? styles.rightRun : styles.run} />
      )}
      {series ? (
        <KivoText
          type="label"
          color="secondary"
          numberOfLines={null}
          style={[styles.rightText, styles.series]}
        >
          {series}
        </KivoText>
      ) : null}
      {count && <BaseballContextDisplayCompact contextInfo={count} style={styles.bottom} />}
    </View>
  );
});

/**
 * The mark is 12 wide and starts at -17, so it ends at -5; the live dot moves from -10 to -28 to
 * clear it. The automatic top margins push the bases and a right-aligned run to the bottom where
 * the column is taller than its content.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  rightColumn: { alignItems: 'flex-end' },
  status: { minHeight: 20, maxWidth: '100%' },
  dot: { left: -10, top: 7 },
  dotBeforeMark: { left: -28, top: 7 },
  mark: { position: 'absolute', left: -17, top: 4 },
  rightText: { textAlign: 'right' },
  run: { alignItems: 'center', marginTop: 6 },
  rightRun: { alignItems: 'flex-end', marginTop: 'auto' },
  series: { marginTop: 6 },
  bottom: { marginTop: 'auto' },
});
