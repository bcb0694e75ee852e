/*
 * Draws one nine as a row of equally wide holes with a total at the end. The mode selects which
 * row of the nine supplies both the holes and the total, so the two belong together.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NineRecord, NineRow } from '@/api/records/scoreCards';
import { WindowStore } from '@/core/stores/WindowStore';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Hole, type RoundOwner } from './Hole';

interface NineHolesProps extends RoundOwner {
  nine: NineRecord;
  mode: string;
  isLast?: boolean;
}

const TotalWidth = 40;
const Borders = 4;

/** A row of the score card, with its total. */
export const NineHoles = observer(function NineHoles({ nine, mode, isLast, ...owner }: NineHolesProps) {
  const { gray0Border } = useContext(ThemeContext);
  // A mode without a row of its own falls back to the nine itself, as 'scores' may. Nothing is
  // merged: a row with an empty hole list shows its total alone.
  const { holes = [], score, totalLabel } = (nine[mode] as NineRow | undefined) ?? nine;
  // The divisor is nine even if fewer holes are given. With a window of 390 and a padding of 16,
  // each hole gets (390 - 32 - 40 - 4) / 9, about 34.9.
  const width = (WindowStore.Width - 2 * StyleConstants.ScreenPadding - TotalWidth - Borders) / 9;
  return (
    <View style={[styles.row, gray0Border, !isLast && styles.ruled]}>
      {holes.map((hole) => (
        <Hole key={`hole-${hole.holeNumber}`} {...owner} hole={hole} style={{ width }} />
      ))}
      <View style={[styles.total, gray0Border]}>
        {totalLabel ? (
          <KivoText type="timestamp" color="secondary">
            {totalLabel}
          </KivoText>
        ) : null}
        <KivoText bold>{score}</KivoText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  ruled: { borderBottomWidth: 1 },
  total: { width: TotalWidth, borderLeftWidth: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
});
