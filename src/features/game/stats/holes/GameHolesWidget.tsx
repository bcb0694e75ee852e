/*
 * Draws a headed widget with one table per section of holes, leaving the tables themselves to
 * HoleSection. The widget pads only above and below, so that the tables can reach the screen's
 * edges while the header gets its own side margin.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GolfHoles } from '@/api/records/games';
import type { GameModel } from '@/models/sports/GameModel';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { HoleSection } from './HoleSection';

interface GameHolesWidgetProps {
  game: Pick<GameModel, 'id' | 'sport'>;
  holes?: GolfHoles | null;
  style?: StyleProp<ViewStyle>;
}

/** How the holes of a tournament's course have played. */
export function GameHolesWidget({ game, holes, style }: GameHolesWidgetProps) {
  // Covers missing holes as well as an empty list of sections, so no header stands alone.
  if (!holes?.sections?.length) return null;
  return (
    <GameStatWidget header={holes.headerLabel} headerStyle={styles.header} style={[styles.widget, style]}>
      {holes.sections.map((section, index) => (
        <HoleSection
          key={section.title ?? index}
          game={game}
          holeSection={section}
          style={index > 0 && styles.further}
        />
      ))}
    </GameStatWidget>
  );
}

/**
 * `further` applies from the second section on, which puts space between tables but not above the
 * first.
 */
const styles = StyleSheet.create({
  widget: { paddingVertical: 12 },
  header: { marginHorizontal: StyleConstants.ScreenPadding },
  further: { marginTop: 12 },
});
