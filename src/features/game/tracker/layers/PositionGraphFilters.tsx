/*
 * Draws the strip over the graph, whose content hangs on two things: whether a screenshot is being
 * taken and whether any player is filtered. One helper picks the leading element, another turns
 * each filtered id into a chip by looking it up in the data and position maps. The component keeps
 * no state: removing and clearing go back to the parent through callbacks, and the new list of ids
 * comes in as props.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormatScore, type PlayerPositionMap } from '@/features/game/tracker/geometry';
import type { PlayerDataMap } from '@/features/game/tracker/Tracker';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { FilterChip } from './FilterChip';

interface PositionGraphFiltersProps {
  filteredPlayerIds: readonly number[];
  playerDataMap: PlayerDataMap;
  playerPositionMap: PlayerPositionMap;
  onRemovePlayer: (playerId: number) => void;
  onClear: () => void;
  isScreenshotting: boolean;
}

/** The bar above the graph: the chosen players, or how to choose some. */
export const PositionGraphFilters = memo(function PositionGraphFilters(props: PositionGraphFiltersProps) {
  const { filteredPlayerIds, playerDataMap, playerPositionMap } = props;
  const { background, gray1Border } = useContext(ThemeContext);
  const hasFilter = filteredPlayerIds.length > 0;

  // The order of the checks matters: during a screenshot the branding takes the place of both the
  // Clear button and the hint, while the chips stay if there is a filter.
  function renderLead() {
    if (props.isScreenshotting) return <ScreenshotBranding />;
    if (hasFilter) return <PrimaryButton text="Clear" size="sm" isTertiary onPress={props.onClear} />;
    return (
      <KivoText type="label" color="secondary" centered>
        Tap players or score to filter
      </KivoText>
    );
  }

  // A player with no entry in the position map still gets a chip, with a blank score and no
  // colour, so the filter can be removed.
  const renderChip = (id: number) => {
    const position = playerPositionMap.get(id);
    return (
      <FilterChip
        key={id}
        player={playerDataMap[id]}
        score={position ? FormatScore(position.netScore) : ''}
        color={position?.color}
        onRemove={() => props.onRemovePlayer(id)}
      />
    );
  };

  return (
    <View style={[styles.bar, background, gray1Border]}>
      {renderLead()}
      {hasFilter && (
        <HorizontalScrollView style={styles.row} contentContainerStyle={styles.chips}>
          {filteredPlayerIds.map(renderChip)}
        </HorizontalScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    ...StyleConstants.Row,
    justifyContent: 'center',
    zIndex: 1,
    height: 48,
    padding: 8,
    gap: 8,
    borderBottomWidth: 1,
  },
  row: { flex: 1 },
  chips: { alignItems: 'center', gap: 6 },
});
