/*
 * Renders one line of a table of holes as six cells of fixed width. A line is either a single hole
 * or a label with the figures of several, and that decides weight and colour. With a play group id
 * the whole line can be pressed to open the hole; without one it is a plain view.
 */
import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GolfHoles } from '@/api/records/games';
import type { GameModel } from '@/models/sports/GameModel';
import { openHole } from '@/shared/visuals/golf/openHole';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TextColor } from '@/ui/theme/ThemeStore';
import { holeTable } from './holeTable';

interface HoleRowProps {
  hole: GolfHoles['sections'][number]['stats'][number];
  game: Pick<GameModel, 'id' | 'sport'>;
  style?: StyleProp<ViewStyle>;
}

/**
 * The cells follow this order whatever the heads say, so the column headers in the data must come
 * in the same order.
 */
const Columns = ['number', 'par', 'yards', 'average', 'rank', 'scoreToPar'] as const;

/**
 * Over par is red and under par green. Text that is no number becomes NaN, fails both comparisons
 * and stays default.
 */
const colorOf = (toPar: number) => (toPar > 0 ? 'red' : toPar < 0 ? 'green' : 'default');

/** A hole's figures, or under a label those of several. */
export function HoleRow({ hole, game, style }: HoleRowProps) {
  const { gray0Border } = useContext(ThemeContext);
  const { playGroupId } = hole;
  // "7" gives 7, a hole. A word gives NaN, and 0 or an empty value gives 0, so these all count as
  // labels.
  const isLabel = !Number(hole.number);
  const colors: Record<string, TextColor | undefined> = {
    number: isLabel ? 'default' : 'primary',
    scoreToPar: colorOf(Number(hole.scoreToPar)),
  };
  const cells = Columns.map((column) => (
    <KivoText
      key={column}
      type="flair"
      color={colors[column]}
      bold={isLabel || column === 'number'}
      centered
      style={holeTable.cell}
    >
      {hole[column]}
    </KivoText>
  ));
  const row = [holeTable.row, gray0Border, style];
  if (!playGroupId) return <View style={row}>{cells}</View>;
  return (
    <KivoTouchable
      hitSlop={null}
      style={row}
      onPress={() => openHole({ playGroupId, gameId: game.id, sport: game.sport })}
    >
      {cells}
    </KivoTouchable>
  );
}
