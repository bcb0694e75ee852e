/*
 * Turns a game's counts into small pills and decides which of them suit its state. Views and the
 * value belong to a game that has begun or ended, comments to one that is still scheduled. If no
 * pill is left, nothing is drawn, not even the minimum height. The switch between views and
 * impressions is state of this component, so each mounted copy has its own.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import type { GameModel } from '@/models/sports/GameModel';
import { Pill } from '@/ui/buttons/Pill';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface GameItemMetadataProps {
  game: GameModel;
  /** Stacks the counts, unless `isRow`. */
  alignment?: 'right' | 'center';
  isRow?: boolean;
  /** A press on the views shows the impressions. */
  impressionToggle?: boolean;
  /** The game's value or, before it starts, its comments. */
  showAdditionalMetric?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A missing count is written as zero.
 */
const abbreviate = (count?: number) => StringTools.GetNumberAbbreviation(count ?? 0);

/** The counts under a game's status. */
export const GameItemMetadata = observer(function GameItemMetadata(props: GameItemMetadataProps) {
  const { game, alignment, isRow, impressionToggle, showAdditionalMetric = true, style } = props;
  const { primaryColor } = useContext(ThemeContext);
  const [showImpressions, setShowImpressions] = useState(false);

  // Zero views hide the pill, whereas a scheduled game shows its comments even at zero.
  const hasViews = game.isInProgressOrFinal && Boolean(game.viewCount);
  const hasValue = showAdditionalMetric && game.isInProgressOrFinal && Boolean(game.value);
  const hasComments = showAdditionalMetric && game.isScheduled;
  if (!hasViews && !hasValue && !hasComments) return null;
  // The label for screen readers uses this text too, so both follow the switch.
  const views = abbreviate(showImpressions ? game.impressionCount : game.viewCount);

  // `isRow` beats `alignment`, and without an alignment the pills also stand in a row.
  return (
    <View style={[styles.counts, styles[alignment && !isRow ? alignment : 'row'], style]}>
      {hasViews && (
        <Pill
          icon="eye"
          iconFill={game.isInProgress ? primaryColor : undefined}
          text={views}
          textColor={game.isInProgress ? 'primary' : 'secondary'}
          role={impressionToggle ? 'button' : undefined}
          aria-label={impressionToggle ? `${views} ${showImpressions ? 'impressions' : 'views'}` : undefined}
          onPress={impressionToggle ? () => setShowImpressions(!showImpressions) : undefined}
        />
      )}
      {hasValue ? (
        <Pill icon="kivo" iconSize={10} text={game.value} />
      ) : (
        hasComments && <Pill icon="comment" text={abbreviate(game.activityCount)} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  counts: { minHeight: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8 },
  right: { alignItems: 'flex-end' },
  center: { alignItems: 'center' },
});
