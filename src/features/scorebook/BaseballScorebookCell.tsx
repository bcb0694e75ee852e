/*
 * Draws one square of a scorebook grid: layered marks, the diamond with the runner's way, the
 * notation and the runs. A cell without a play becomes a blank square of the same size, which
 * keeps the columns aligned. The layers are placed absolutely over one another and later ones
 * cover earlier ones, so the order of the children matters.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PlateAppearanceCell } from '@/api/records/scorebook';
import type { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { StyleCache } from '@/ui/theme/StyleCache';
import { BaseballScorebookDiamond } from './BaseballScorebookDiamond';
import { PaperText } from './PaperText';
import { CellSize, Paper } from './paper';

export interface BaseballScorebookCellProps {
  cell?: PlateAppearanceCell | null;
  size?: number;
  /**
   * Must be a six-digit hex colour, since "44" is appended as an alpha channel for the fill of a
   * scored diamond: #112233 becomes #11223344, about 27% opaque.
   */
  teamColor?: string;
  /**
   * Needed together with gameId to open the play. If either is missing the cell is still drawn,
   * but can't be pressed.
   */
  sport?: SportTypes;
  gameId?: Id;
}

/** None for a short one: it keeps the size of its type. */
function GetNotationFontSize(notation?: string): number | undefined {
  const length = notation?.length ?? 0;
  if (length <= 3) return undefined;
  // Longer notations shrink in steps to fit the square: four characters get 12, five get 10, and
  // six or more get 9.
  return length === 4 ? 12 : length === 5 ? 10 : 9;
}

/** One plate appearance, which opens its play. */
export function BaseballScorebookCell(props: BaseballScorebookCellProps) {
  const { cell, size = CellSize, teamColor = Paper.rust, sport, gameId } = props;
  const square = [styles.square, StyleCache.Get({ size })];
  // The play id decides, not the cell: a cell object without one is left blank as well, whatever
  // else it holds.
  if (!cell?.playId) return <View style={square} />;

  const { playId, notation, reachedBase, maxBase, startBase, didScore, runsOnPlay } = cell;
  // Undefined for up to three characters; the style list then adds no fontSize and the text keeps
  // its default.
  const fontSize = GetNotationFontSize(notation);
  return (
    <KivoTouchable
      role="link"
      aria-label={notation ? undefined : 'Play'}
      hitSlop={null}
      disabled={!sport || !gameId}
      onPress={() => Navigation.Play.Push({ playId, sport, gameId })}
      style={square}
    >
      {cell.isSubDebut && <View style={[StyleSheet.absoluteFill, styles.debut]} />}
      {cell.isInningLeadoff && <View style={[StyleSheet.absoluteFill, styles.leadoff]} />}
      <View style={StyleSheet.absoluteFill}>
        <BaseballScorebookDiamond
          size={size}
          reachedBase={reachedBase}
          maxBase={maxBase}
          startBase={startBase}
          didScore={didScore}
          scoredFill={`${teamColor}44`}
        />
      </View>
      <PinchRunnerMark base={cell.pinchRunnerFromBase} size={size} />
      <PaperText
        bold
        ink={didScore ? teamColor : Paper.ink}
        style={[styles.notation, fontSize ? { fontSize } : null, cell.strikeoutLooking && styles.mirrored]}
      >
        {notation}
      </PaperText>
      {runsOnPlay ? (
        <PaperText type="fine" bold ink={teamColor} style={styles.runs}>
          {runsOnPlay}
        </PaperText>
      ) : null}
    </KivoTouchable>
  );
}

/**
 * Places a small icon next to the base where a pinch runner came in. Base counts from 1 to 3; 0,
 * the default, and anything outside that range draw nothing.
 */
function PinchRunnerMark({ base = 0, size }: { base?: number; size: number }) {
  // Centres of the mark, in order first, second, third, each 10 away from its corner of the
  // diamond. At size 40 first base lies at (35, 20) and its mark at (35, 10). The 5 repeats the
  // diamond's inset, so the two must change together.
  const besideBases = [
    { left: size - 5, top: size / 2 - 10 },
    { left: size / 2 - 10, top: 5 },
    { left: 5, top: size / 2 + 10 },
  ];
  // Base 0 looks up index -1, which yields undefined and not an error.
  const centre = besideBases[base - 1];
  if (!centre) return null;
  return (
    <View style={[styles.swap, centre]}>
      <Icon name="arrowsSpin" size={10} fill={Paper.red} />
    </View>
  );
}

/**
 * The swap margin of -5 is half the icon's size of 10 and turns the left and top values into the
 * icon's centre. Mirroring flips the notation horizontally, the scorebook way of writing a called
 * third strike.
 */
const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Paper.cream,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: Paper.columnRule,
  },
  debut: { borderLeftWidth: 1, borderColor: Paper.columnRule },
  leadoff: { borderTopWidth: 1, borderColor: Paper.columnRule },
  swap: { position: 'absolute', margin: -5 },
  notation: { letterSpacing: 0.5 },
  mirrored: { transform: [{ scaleX: -1 }] },
  runs: { position: 'absolute', right: 3, bottom: 1 },
});
