/*
 * Draws baseball visuals from hand-written data: strike zones, a scorebook, a hit's path, a
 * batting chart and a pitch chart. The same pitches feed the right-handed strike zone and the
 * pitch chart. The records are chosen for their gaps as much as for their content, so the
 * components also meet missing positions, empty lists and absent drawings.
 */
import { StyleSheet } from 'react-native';
import type { PitchRecord } from '@/api/records/playDetails';
import type { PlateAppearanceCell, TeamScorebook } from '@/api/records/scorebook';
import { BaseballPitchCalls, SportTypes } from '@/constants/SharedConstants';
import { BattingChart } from '@/features/boxScore/charts/BattingChart';
import { PlayerPitchChart } from '@/features/boxScore/charts/PlayerPitchChart';
import { BaseballHitTrajectory } from '@/features/play/baseball/BaseballHitTrajectory';
import { Paper } from '@/features/scorebook/paper';
import { ScorebookGrid } from '@/features/scorebook/ScorebookGrid';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText, player } from '@/gallery/sampleData';
import { BaseballStrikezoneDisplay } from '@/shared/visuals/baseball/BaseballStrikezoneDisplay';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';

/**
 * The pitches below use one call each. The first has no type, speed or position, and the third has
 * a position but no arc, so a drawing can't count on either.
 */
const { AutomaticBall, Ball, CalledStrike, InPlayRuns } = BaseballPitchCalls;

// biome-ignore format: a table
const pitches: PitchRecord[] = [
  { number: 1, call: AutomaticBall, isBall: true },
  { number: 2, call: Ball, isBall: true, type: 'Slider', speed: 84, x: -1.3, y: 0.1, arc: [0.9, 4.6, 0.6, 2] },
  { number: 3, call: CalledStrike, isStrike: true, type: 'Fastball', speed: 99, x: 0.5, y: 3.2 },
  { number: 4, call: InPlayRuns, isInPlay: true, type: 'Curveball', speed: 72, x: -0.4, y: 1.9, arc: [0.9, 4.6, 0.8, 4.4] },
];
/**
 * Keyed by zone number. Zones that aren't listed have no colour given.
 */
const hotColdZoneMap = { 1: { color: '#e31c25' }, 6: { color: '#0483d7' } };

/**
 * One ball with a value, three without, covering hits, an error and an out. Two share period 4,
 * and period 12 goes past the usual nine innings.
 */
const battedBalls = [
  { id: 1, period: 1, x: 40, y: 50, isHit: true, value: 9, fillColor: '#ff3b47' },
  { id: 2, period: 4, x: 95, y: 110, isHit: true, fillColor: '#38b6ff' },
  { id: 3, period: 4, x: 105, y: 160, isError: true, fillColor: '#ff8a1f' },
  { id: 4, period: 12, x: 170, y: 90, isOut: true, fillColor: '#888888' },
];

/**
 * `way` is spread last, so it could replace the play id or the notation. Leaving it out is fine,
 * as spreading undefined adds nothing.
 */
const cell = (notation: string, way?: PlateAppearanceCell) => ({ playId: 1, notation, ...way });
/**
 * Shared by both batters; the second overrides `r` with 0.
 */
const line = { h: 1, ab: 2, rbi: 0, r: 1, bb: 0 };
/**
 * Cells are keyed by inning number and hold a list, as a batter can come up twice in an inning.
 * The first batter does so in inning 1, which is why that inning has two sub-columns. The totals
 * must be kept in step by hand: 1 + 1 hits, 2 + 2 at bats and 1 + 0 runs give 2, 4 and 1. The
 * first slot lists four players, the last with a long name, and the second slot lists none.
 */
const scorebook: TeamScorebook = {
  batters: [
    {
      lineupSlot: 1,
      players: [player, player, player, { ...player, displayName: longText }],
      cells: {
        1: [
          cell('1B', {
            reachedBase: 1,
            maxBase: 4,
            didScore: true,
            pinchRunnerFromBase: 2,
            isInningLeadoff: true,
          }),
          cell('K', { strikeoutLooking: true, isSubDebut: true }),
        ],
      },
      totals: line,
    },
    {
      lineupSlot: 2,
      cells: { 1: [cell('6-4-3', { runsOnPlay: 1 })], 10: [cell('', { startBase: 2, maxBase: 3 })] },
      totals: { ...line, r: 0 },
    },
  ],
  innings: [
    { number: 1, subColumns: 2 },
    { number: 10, subColumns: 1 },
  ],
  inningTotals: { 1: { runs: 1 } },
  totals: { hits: 2, ab: 4, rbi: 0, runs: 1, bb: 0 },
};

/**
 * The scorebook is drawn twice, the second time without batters but with its innings and totals
 * kept. The number of batters, 2 or 0, serves as the key and picks the label, so a third card
 * would need a different count or another key. The hit's path gets null for its stadium drawing.
 */
export function BaseballSamples() {
  return (
    <Samples>
      <Section title="Strike zone">
        <Sample label="Right-handed, hot up and away">
          <BaseballStrikezoneDisplay
            pitches={pitches}
            hotColdZoneMap={hotColdZoneMap}
            batSide="R"
            style={styles.zone}
          />
        </Sample>
        <Sample label="Left-handed, no pitch yet">
          <BaseballStrikezoneDisplay batSide="L" style={styles.zone} />
        </Sample>
      </Section>
      <Section title="Scorebook">
        {[scorebook, { ...scorebook, batters: [] }].map((card) => (
          <Sample key={card.batters.length} label={card.batters.length ? 'Every mark' : 'Empty'} isWide>
            <HorizontalScrollView style={styles.paper}>
              <ScorebookGrid scorebook={card} teamColor={Paper.rust} />
            </HorizontalScrollView>
          </Sample>
        ))}
      </Section>
      <Section title="Batted balls">
        <Sample label="A fly ball to left, without a stadium">
          <BaseballHitTrajectory hitData={{ x: 60, y: 90, angle: 35 }} svgData={null} />
        </Sample>
      </Section>
      <BattingChart sport={SportTypes.NCAABB} battedBalls={battedBalls} />
      <PlayerPitchChart info={{ pitches }} />
    </Samples>
  );
}

/**
 * The zone has a fixed size, in a ratio of three to four.
 */
const styles = StyleSheet.create({
  zone: { width: 165, height: 220 },
  paper: { backgroundColor: Paper.cream },
});
