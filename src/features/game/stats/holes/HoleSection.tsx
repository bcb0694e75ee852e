/*
 * Draws an optional title and, below it, a table that scrolls sideways: a line of heads, then a
 * HoleRow for each entry. Heads and rows share the row and cell styles of holeTable, which is what
 * lines them up. The title lies outside the scroll view and so stays put while the table moves.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GolfHoles } from '@/api/records/games';
import type { GameModel } from '@/models/sports/GameModel';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { HoleRow } from './HoleRow';
import { holeTable } from './holeTable';

interface HoleSectionProps {
  game: Pick<GameModel, 'id' | 'sport'>;
  /**
   * Header texts and hole numbers are used as React keys, so each must be unique within its
   * section.
   */
  holeSection: GolfHoles['sections'][number];
  style?: StyleProp<ViewStyle>;
}

/** One table of holes. */
export function HoleSection({ game, holeSection, style }: HoleSectionProps) {
  const { title, columnHeaders, stats } = holeSection;
  const { gray0Border } = useContext(ThemeContext);
  return (
    <View style={style}>
      {title ? (
        <KivoText color="secondary" bold numberOfLines={2} style={styles.title}>
          {title}
        </KivoText>
      ) : null}
      <HorizontalScrollView alwaysBounceHorizontal={false} contentContainerStyle={styles.wide}>
        <View style={styles.wide}>
          <View style={[holeTable.row, styles.heads, gray0Border]}>
            {columnHeaders.map((header) => (
              <KivoText key={header} type="flair" color="secondary" bold centered style={holeTable.cell}>
                {header}
              </KivoText>
            ))}
          </View>
          {stats.map((hole) => (
            <HoleRow key={hole.number} hole={hole} game={game} />
          ))}
        </View>
      </HorizontalScrollView>
    </View>
  );
}

/**
 * `wide` is needed on both the scroll content and the view in it: together they stretch a narrow
 * table over the full width, while a wider one keeps its size and scrolls. `heads` adds the upper
 * line, since the shared row style draws only the lower one.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: StyleConstants.ScreenPadding, marginBottom: 12 },
  wide: { flexGrow: 1 },
  heads: { borderTopWidth: 1 },
});
