/*
 * Shows golf score cards, a shot-by-shot hole and a table of hole statistics, all from fixed
 * records. Small helpers number the holes and strokes by their place in a list, so entries can be
 * added or moved without renumbering. The records feed a map from label to element that is built
 * once at module load, and the component only walks that map.
 */
import { StyleSheet, View } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import type { GolfHoles } from '@/api/records/games';
import type { StrokeRecord } from '@/api/records/golf';
import type { HoleRecord, NineRecord } from '@/api/records/scoreCards';
import { AllEmojis } from '@/constants/Emojis';
import { GolfPlayTypes, SportTypes } from '@/constants/SharedConstants';
import { GamePlayerScoreCard } from '@/features/boxScore/scoreCard/GamePlayerScoreCard';
import { GameHolesWidget } from '@/features/game/stats/holes/GameHolesWidget';
import { GolfShotByShotDisplay } from '@/features/play/golf/GolfShotByShotDisplay';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { PlayModel } from '@/models/sports/PlayModel';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const sport = SportTypes.Golf;
const { Albatross, Eagle, Birdie, Par, Bogey, DoubleBogey, TripleBogey, QuadBogeyPlus } = GolfPlayTypes;

/**
 * Numbers the cells consecutively from `first`: `nineOf(10, cells)` gives holes 10, 11 and so on,
 * up to 18 for nine cells. The length isn't checked, so the caller must pass nine. A cell's type
 * omits `holeNumber` because it is set here.
 */
const nineOf = (first: number, cells: Omit<HoleRecord, 'holeNumber'>[]) =>
  cells.map((cell, index) => ({ ...cell, holeNumber: first + index }));

/**
 * The order runs from the best result to the worst and also sets the scores below, where index 0
 * gets 2 and index 7 gets 9.
 */
const everyMark = [Albatross, Eagle, Birdie, Par, Bogey, DoubleBogey, TripleBogey, QuadBogeyPlus];
/**
 * Eight marks fill holes 1 to 8, and a ninth cell, with an emoji and no score, completes the nine.
 * `score` is written by hand, not summed from the holes.
 */
const firstNine: NineRecord = {
  totalLabel: 'Out',
  score: 48,
  holes: nineOf(1, [
    ...everyMark.map((type, index) => ({ type, score: index + 2 })),
    { type: Birdie, emojiId: AllEmojis.BabyChick },
  ]),
};
/**
 * The total and two cells are given as display text relative to par instead of strokes. Seven
 * empty cells then bring the count to nine, leaving holes 12 to 18 with nothing but their number.
 */
const secondNine: NineRecord = {
  totalLabel: 'In',
  score: 'E',
  holes: nineOf(10, [
    { display: '-1', isGreen: true },
    { display: '+1', isRed: true },
    ...Array.from({ length: 7 }, () => ({})),
  ]),
};

/**
 * `left` may be omitted, as for the final putt, and the remaining distance is then undefined.
 * Fields particular to one stroke are spread over the result by the caller.
 */
const shot = (distanceDisplay: string, from: string, arcWidthPercent: number, left?: string) => ({
  distanceDisplay,
  kivoFromLocation: from,
  arcWidthPercent,
  distanceRemainingDisplay: left,
});

/**
 * Numbering comes after the list is complete, so the penalty counts as stroke 2 and the shot after
 * it is 3. The penalty repeats the 150 yards left by the tee shot, since the ball gets no nearer
 * to the hole, and the last stroke is the fourth.
 */
const strokes: StrokeRecord[] = [
  shot('312 yds', 'Tee', 1, '150 yds'),
  { isPenaltyStroke: true, penaltyStrokeReason: 'Water', penaltyStrokeDistanceRemaining: '150 yds' },
  { ...shot('142 yds', 'Intermediate rough', 0.5, '24 ft'), locationBackgroundColor: '#5C6B24' },
  { ...shot('24 ft', 'Green', 0.2), locationBackgroundColor: '#00875A', isPutt: true, finalStroke: true },
].map((stroke, index) => ({ ...stroke, strokeNumberDisplay: String(index + 1) }));

/**
 * The cast lets the record hold only what this sample needs; the compiler won't report a required
 * field that is left out.
 */
const play = new PlayModel({
  id: 3,
  sport,
  additionalInfo: { strokes },
  expandedInfo: { remainingSuffix: ' left', finalShotDisplay: 'In the hole', penaltyDisplay: 'Penalty' },
} as PlayRecord);

/**
 * The total row agrees with the holes above it: par 4 + 5 + 3 is 12, yards 412 + 548 + 178 are
 * 1,138, and the averages add up to 11.85, which is 0.15 under par. It is all written by hand, so
 * a changed hole needs a changed total. The values mix numbers with ready-made strings, and the
 * total has no rank.
 */
const holes: GolfHoles = {
  headerLabel: 'Holes',
  sections: [
    {
      title: 'Round 2',
      columnHeaders: ['Hole', 'Par', 'Yards', 'Avg', 'Rank', '+/-'],
      stats: [
        { number: 1, par: 4, yards: 412, average: 4.25, rank: 1, scoreToPar: '+0.25' },
        { number: 2, par: 5, yards: 548, average: 4.6, rank: 3, scoreToPar: -0.4 },
        { number: 3, par: 3, yards: 178, average: 3, rank: 2, scoreToPar: 'E' },
        { number: 'Total', par: 12, yards: '1,138', average: 11.85, scoreToPar: -0.15 },
      ],
    },
  ],
};

/**
 * The keys are shown as labels and reused as React keys, and they appear in the order written
 * here.
 */
const samples = {
  'every mark, and a nine against par': (
    <GamePlayerScoreCard
      sport={sport}
      scoreCard={{ firstNine, secondNine, additionalInfo: { courseLabel: 'Heron Point Links' } }}
    />
  ),
  'nine holes only': <GamePlayerScoreCard sport={sport} scoreCard={{ firstNine }} />,
  'a hole with a penalty': <GolfShotByShotDisplay play={play} />,
  'how the holes play': <GameHolesWidget game={{ id: 1, sport }} holes={holes} />,
};

export function GolfSamples() {
  return (
    <Samples>
      <Section title="Golf">
        {Object.entries(samples).map(([label, sample]) => (
          <Sample key={label} label={label} isWide>
            <View style={styles.edgeToEdge}>{sample}</View>
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}

const styles = StyleSheet.create({ edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding } });
