/*
 * Feeds the chart components with generated data: momentum graphs, bar charts, a comparison bar,
 * progress bars and a legend. One game and one momentum record are built at module level and
 * reused by the momentum samples, with fields changed through spreads so the originals stay as
 * they are. The data is computed from formulas or fixed lists, so the charts get the same figures
 * on each visit.
 */
import { range } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import type { MomentumInfo } from '@/api/records/games';
import type { BarPage } from '@/api/records/stats';
import { WindowStore } from '@/core/stores/WindowStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { emojiId, longText, team } from '@/gallery/sampleData';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { MomentumEmbed } from '@/shared/stats/MomentumEmbed';
import { MomentumWidget } from '@/shared/stats/MomentumWidget';
import { BarChart } from '@/ui/charts/BarChart';
import { Legend } from '@/ui/charts/Legend';
import { LineBar } from '@/ui/charts/LineBar';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Built from the away team, with its own id because the momentum events refer to a side by teamId.
 * It has no avatar, so its logo has to come from something other than a picture.
 */
const homeTeam = { ...team, id: 102, key: 'FOX', abbr: 'FOX', avatar: null, primaryColorKivo: '#d9541e' };

/**
 * The score matches the last scrub frame below, 100 to 80. The cast allows a partial record, so a
 * field not listed here reads as undefined.
 */
const game = {
  id: 5002,
  sport: team.sport,
  dateTime: '2025-03-01T19:30:00Z',
  awayTeam: team,
  homeTeam,
  homeTeamId: homeTeam.id,
  awayTeamScore: 100,
  homeTeamScore: 80,
} as GameRecord;

/**
 * Differs from game in the home colour alone; the id stays the same.
 */
const otherGame = { ...game, homeTeam: { ...homeTeam, primaryColorKivo: '#2f9e44' } };

/**
 * Points, events and frames place x between 0 and 1, while the axis labels sit at 0, 25, 50 and
 * 75. The curve is a product of a sine and a cosine, so y stays within -1 and 1 and crosses zero
 * several times. Step 10 of the scrub frames gives x 0.5 with a score of 50 to 40. The first
 * quarter has no vertical line, as it starts at the edge.
 */
const momentumInfo: MomentumInfo = {
  momentum: range(41).map((step) => ({ x: step / 40, y: Math.sin(step / 3) * Math.cos(step / 11) })),
  momentumEvents: [
    { x: 0.12, teamId: homeTeam.id, emojiId },
    { x: 0.58, teamId: team.id, emojiId },
    { x: 0.82, teamId: homeTeam.id, emojiId, fullView: true },
  ],
  momentumAxis: range(4).map((past) => ({
    x: past * 25,
    label: `Q${past + 1}`,
    renderVerticalAxis: past > 0,
  })),
  scrubFrames: range(21).map((step) => ({ x: step / 20, awayScore: step * 5, homeScore: step * 4 })),
};

/**
 * Turns plain numbers into a page with one bar a day: 12 and -4 become "12" on 3/1 and "-4" on
 * 3/2. Without a subLabel the field is undefined on each bar.
 */
const barPage = (title: string, values: number[], subLabel?: string): BarPage => ({
  title,
  data: values.map((value, day) => ({
    value,
    displayValue: String(value),
    primaryLabel: `3/${day + 1}`,
    subLabel,
  })),
});

/**
 * Four cases for the scale: mixed signs with a zero, twelve positive values, -1 down to -15, and
 * zeros alone, where the data has no span to scale by.
 */
const barPages = [
  barPage('Plus/minus', [12, -4, 7, 0, -11, 18, 3], 'FOX'),
  barPage('Points', [22, 31, 8, 17, 40, 26, 19, 12, 28, 33, 21, 15]),
  barPage('Losses', range(-1, -16, -1)),
  barPage('Blocks', [0, 0, 0, 0]),
];

export const ChartSamples = observer(function ChartSamples() {
  // What is left between the two screen paddings; with a padding of 16, a window of 390 would give
  // 358.
  const viewWidth = WindowStore.Width - 2 * StyleConstants.ScreenPadding;
  return (
    <Samples>
      <Section title="Momentum">
        <Sample label="full" isWide>
          <MomentumWidget
            game={game}
            viewWidth={viewWidth}
            momentumInfo={{ ...momentumInfo, height: 110 }}
            style={styles.edgeToEdge}
          />
        </Sample>
        <Sample label="preview of a link, another game" isWide>
          <MomentumEmbed gameMomentumInfo={{ game: otherGame, momentumInfo }} />
        </Sample>
        <Sample label="condensed, before the first play" isWide>
          <MomentumWidget
            game={game}
            viewWidth={viewWidth}
            momentumInfo={{ height: 40, hideXAxis: true }}
            isCondensed
            style={styles.edgeToEdge}
          />
        </Sample>
      </Section>
      <Section title="Bars">
        <Sample label="pages of bars" isWide>
          <BarChart data={barPages} style={styles.barChart} />
        </Sample>
        <Sample label="comparison, in the frame of a game's figures" isWide>
          <GameStatWidget header="Biggest leads" secondaryHeader="7 lead changes">
            <LineBar leftValue={18} rightValue={6} leftLabel="Herons" rightLabel="Foxes" />
          </GameStatWidget>
        </Sample>
        <Sample label="progress: none, some, too much" isWide>
          <ProgressBar fillValue={-5} />
          <ProgressBar fillValue={3} total={8} />
          <ProgressBar fillValue={150} />
        </Sample>
        <Sample label="legend" isWide>
          <Legend
            legend={[{ icon: 'share', text: 'Shared by a friend' }, { text: longText }]}
            infoButtonText="How ties are broken"
            sport={team.sport}
          />
        </Sample>
      </Section>
    </Samples>
  );
});

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding },
  barChart: { height: 200 },
});
