/*
 * Lays out one team's scorebook as a table: header, a row for each lineup slot, and the totals.
 * ScorebookGrid turns the innings into one flat list of columns, and the header, batter and totals
 * rows all map over that same list, which keeps them in line. Each goes through Row, which adds
 * the player column on the left and the stat columns on the right. The grid is memoized, so a
 * scorebook has to be replaced, not altered in place, for a change to show.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ScorebookBatterLine, TeamScorebook } from '@/api/records/scorebook';
import { placesOf } from '@/core/tools/placesOf';
import { BaseballScorebookCell, type BaseballScorebookCellProps } from './BaseballScorebookCell';
import { PaperText } from './PaperText';
import { CellSize, Paper, PlayerColumnWidth, StatHeadings, TotalsColumnWidth } from './paper';
import { ScorebookBatter } from './ScorebookBatter';
import { ScorebookEmptyState } from './ScorebookEmptyState';

interface ScorebookGridProps extends Pick<BaseballScorebookCellProps, 'sport' | 'gameId'> {
  scorebook: TeamScorebook;
  teamColor: string;
}

interface Column {
  /**
   * Inning and turn together, as in "3 1", because an inning in which the order comes round again
   * has several columns and its number alone would repeat.
   */
  key: string;
  inning: number;
  /** Which time through the order it is, within the inning. */
  turn: number;
}

type RowProps = ScorebookGridProps & { columns: readonly Column[] };

/** Batters by innings, with each one's line at the right and the runs at the foot. */
export const ScorebookGrid = memo(function ScorebookGrid(props: ScorebookGridProps) {
  const { batters, innings } = props.scorebook;
  const columns = innings.flatMap(({ number: inning, subColumns }) =>
    placesOf(subColumns, 10).map((turn) => ({ key: `${inning} ${turn}`, inning, turn })),
  );
  return (
    <View>
      <ScorebookInningHeader columns={columns} />
      {batters.map((batter) => (
        <ScorebookBatterRow key={batter.lineupSlot} {...props} batter={batter} columns={columns} />
      ))}
      {batters.length === 0 && <ScorebookEmptyState />}
      <ScorebookInningTotals {...props} columns={columns} />
    </View>
  );
});

function ScorebookInningHeader({ columns }: Pick<RowProps, 'columns'>) {
  const heading = (text: string) => (
    <PaperText type="fine" centered ink={Paper.brown} style={styles.heading}>
      {text}
    </PaperText>
  );
  // The number stands over each column of its inning, so a second turn repeats it.
  return (
    <Row batter={heading('Batter')} stat={(index) => heading(StatHeadings[index])} style={styles.header}>
      {columns.map(({ key, inning }) => (
        <View key={key} style={[styles.column, styles.inning]}>
          <PaperText type="bigBody" bold style={styles.inningNumber}>
            {inning}
          </PaperText>
        </View>
      ))}
    </Row>
  );
}

function ScorebookBatterRow(props: RowProps & { batter: ScorebookBatterLine }) {
  const { batter, columns, sport, gameId, teamColor } = props;
  const { h, ab, rbi, r, bb } = batter.totals;
  // The values stand in the order of StatHeadings, since Row passes only an index. Runs take the
  // team colour from 1 up, and a 0 stays plain.
  const stat = (index: number) => (
    <SummaryValue value={[h, ab, rbi, r, bb][index]} accentColor={isRuns(index) && r > 0 && teamColor} />
  );
  // A slot with no entry for an inning or turn still gets its cell, with undefined in it, so the
  // row keeps its full width.
  return (
    <Row batter={<ScorebookBatter batter={batter} />} stat={stat} style={styles.batter}>
      {columns.map(({ key, inning, turn }) => (
        <BaseballScorebookCell
          key={key}
          cell={batter.cells[inning]?.[turn]}
          sport={sport}
          gameId={gameId}
          teamColor={teamColor}
        />
      ))}
    </Row>
  );
}

function ScorebookInningTotals({ scorebook: { totals, inningTotals }, columns, teamColor }: RowProps) {
  // This too has to follow the order of StatHeadings, though the team's totals have other field
  // names than a batter's.
  const line = [totals.hits, totals.ab, totals.rbi, totals.runs, totals.bb];
  // Unlike in a batter's row, the team's runs are coloured even at 0.
  const stat = (index: number) => (
    <SummaryValue value={line[index]} accentColor={isRuns(index) && teamColor} />
  );
  return (
    <Row stat={stat} style={styles.totals}>
      {columns.map(({ key, inning, turn }) => {
        // An inning with no entry counts as 0 runs.
        const runs = inningTotals[inning]?.runs ?? 0;
        // The runs belong to the whole inning, so they are printed under its first turn alone.
        // Later turns keep an empty box of the same width, without which the columns after them
        // would shift.
        return (
          <View key={key} style={[styles.column, styles.inning]}>
            {turn === 0 && (
              <SummaryValue value={runs} accentColor={runs > 0 && teamColor} ink={Paper.brown} />
            )}
          </View>
        );
      })}
    </Row>
  );
}

const isRuns = (index: number) => StatHeadings[index] === 'R';

function SummaryValue({
  value,
  accentColor,
  ink,
}: {
  value: number;
  /**
   * False leaves the value in regular weight and in the given ink, or in PaperText's default when
   * that is missing too.
   */
  accentColor: string | false;
  ink?: string;
}) {
  return (
    <PaperText type="bigBody" bold={Boolean(accentColor)} ink={accentColor || ink}>
      {value}
    </PaperText>
  );
}

/** The columns and rules that all rows share. Its children are the innings. */
function Row(props: {
  /**
   * Left out by the totals row, whose player column stays as an empty box of full width.
   */
  batter?: ReactNode;
  children: ReactNode;
  stat: (index: number) => ReactNode;
  style: StyleProp<ViewStyle>;
}) {
  return (
    <View style={[styles.row, props.style]}>
      <View style={styles.player}>{props.batter}</View>
      {props.children}
      {StatHeadings.map((heading, index) => (
        <View key={heading} style={[styles.column, styles.stat, index === 0 && styles.firstStat]}>
          {props.stat(index)}
        </View>
      ))}
    </View>
  );
}

/**
 * The column widths come from the constants that gridWidth adds up. A width set here by hand would
 * put the empty state out of step with the rows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  header: { borderBottomWidth: 1.5, borderColor: Paper.ink },
  batter: { minHeight: CellSize, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Paper.rowRule },
  totals: { minHeight: 36, borderTopWidth: 1.5, borderColor: Paper.ink },
  player: {
    width: PlayerColumnWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRightWidth: 1,
    borderColor: Paper.batterRule,
  },
  column: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: Paper.columnRule,
  },
  inning: { width: CellSize },
  stat: { width: TotalsColumnWidth },
  firstStat: { borderLeftWidth: 1 },
  heading: { letterSpacing: 1.4, marginVertical: 8 },
  inningNumber: { marginVertical: 8 },
});
