/*
 * Draws football visuals: a field strip for a gain and a loss, runs and drives, and a map of
 * passes. `runTowards` and `driveOf` compute the details of a play, and `playWith` wraps them in a
 * model with the same two teams. That happens once, when the module loads, and
 * `FootballDriveDisplay` then receives each finished play.
 */
import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import type { FootballExpandedInfo, TrackedPlayer } from '@/api/records/footballPlays';
import type { FootballPlayHeatMapInfo } from '@/api/records/performanceCharts';
import { AllEmojis } from '@/constants/Emojis';
import { SportTypes } from '@/constants/SharedConstants';
import { FootballPlayHeatMap } from '@/features/boxScore/charts/FootballPlayHeatMap';
import { FootballDriveDisplay } from '@/features/play/football/FootballDriveDisplay';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { PlayModel } from '@/models/sports/PlayModel';
import { FootballFieldDisplay } from '@/shared/visuals/football/FootballFieldDisplay';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const sport = SportTypes.NFL;
/**
 * With 75 yards to go, the gain of 32 leaves 43 and the loss of 8 leaves 83.
 */
const down = { down: 2, distanceToGo: 7, yardsToEndzone: 75 };
const [red, blue] = ['#B3262E', '#1F4E9E'];

/**
 * The given details are spread last, so they may bring their own opponent. The cast lets a partial
 * record through, so the type checker won't report a field that the model needs and this record
 * lacks. The team ids 1 and 2 are used again as keys in the telemetry of a run.
 */
const playWith = (expandedInfo: FootballExpandedInfo) =>
  new PlayModel({
    id: 2,
    sport,
    team: { id: 1, sport, key: 'RED', primaryColorKivo: red },
    expandedInfo: { opponentTeam: { id: 2, sport, key: 'BLU' }, ...expandedInfo },
  } as PlayRecord);

/** A run into the right corner of the end zone, at either end of the field. */
function runTowards(direction: 1 | -1) {
  // Turns yards ahead of the line of scrimmage and yards to the runner's right into field
  // coordinates. Flipping the direction turns a point half way round (60, 26): `at(0, 0)` is (98,
  // 26) one way and (22, 26) the other.
  const at = (ahead: number, right: number) => ({
    x: 60 + direction * (38 + ahead),
    y: 26 - direction * right,
  });
  // The order matters: a player's index here is the key under which the frames and the
  // participation map refer to them.
  const players: TrackedPlayer[] = [
    {
      ...at(-5, 2),
      isOffense: true,
      jersey: '28',
      primaryColor: red,
      isRoutePathPlayer: true,
      isEmphasized: true,
    },
    { ...at(-1, -14), isOffense: true, jersey: '81', primaryColor: red },
    { ...at(8, -4), jersey: '54', primaryColor: '#FFFFFF', secondaryColor: blue },
  ];
  // Seven frames, steps 0 to 6. The outer keys are team ids and the inner ones are indexes into
  // `players`.
  const frames = range(7).map((step) => {
    // Speeds up forward while drifting right at a steady rate. Step 0 is the runner's listed
    // place, 5 behind and 2 right; step 6 is 13 ahead and 20 right, which is (111, 6) for
    // direction 1. The ball uses the same point.
    const runner = at(-5 + step ** 2 / 2, 2 + 3 * step);
    return {
      teamTelemetries: {
        1: { 0: { ...runner, speed: 3 * step }, 1: at(step, -14) },
        2: { 2: at(8, 3 * step - 4) },
      },
      objectTelemetries: { ball: runner },
    };
  });
  // The two windows mirror each other about x = 60, and each holds the whole run at its end: x
  // goes from 93 to 111, or from 27 to 9.
  const [minX, maxX] = direction > 0 ? [88, 118] : [2, 32];
  return playWith({
    playParticipation: {
      players,
      lineOfScrimmageX: at(0, 0).x,
      topEndzoneColor: blue,
      bottomEndzoneColor: blue,
    },
    telemetry: {
      frames,
      minX,
      maxX,
      topEndzoneColor: blue,
      playerParticipationMap: Object.fromEntries(players.entries()),
    },
  });
}

/**
 * Turns a list of gains into a drive, keeping a running count of the yards left. The gains 4, -7,
 * 31, 0, 12 start at 88, 84, 91, 60 and 60.
 */
function driveOf(gains: number[]) {
  let yardsToEndzone = 88;
  const playsInDrive = gains.map((distance, index) => {
    // Must be built before the subtraction below, as a bar records where its play began. A gain of
    // 0 takes the colour of a gain.
    const bar = { id: index + 1, yardsToEndzone, distance, color: distance < 0 ? '#F2645A' : '#DDE7E1' };
    yardsToEndzone -= distance;
    // Of the drives below, just the gain of 31 exceeds 20 and gets the emoji.
    return { ...bar, emojiId: distance > 20 ? AllEmojis.Rocket : null };
  });
  return playWith({ playsInDrive, driveLabel: `${gains.length} plays` });
}

/**
 * Each name is both label and React key, so it has to be unique. The long drive repeats -2, 1, 4,
 * 7, 10 over 17 plays, 59 yards in all, and so stays short of the end zone with 29 left.
 */
const plays = {
  'a run to the right corner': runTowards(1),
  'the same at the other end of the field': runTowards(-1),
  'a drive': driveOf([4, -7, 31, 0, 12]),
  'a short one': driveOf([3, 9]),
  'a long one': driveOf(range(17).map((index) => (index % 5) * 3 - 2)),
};

/**
 * The bucket texts are written by hand and must match the points: 12 completions for '12/12' and 2
 * misses for '0/2'. The remainders keep completions within x 12 to 36 and y 24 to 43, well apart
 * from the misses.
 */
const passes: FootballPlayHeatMapInfo = {
  numberOfPartitions: 5,
  completePasses: range(12).map((index) => ({ x: 12 + ((index * 7) % 25), y: 24 + ((index * 11) % 20) })),
  incompletePasses: [
    { x: 82, y: 75 },
    { x: 76, y: 82 },
  ],
  events: [{ x: 20, y: 40, emojiId: AllEmojis.Football }],
  passBuckets: [
    { type: 'short', label: 'short', value: '12/12', size: 'lg' },
    { type: 'deep', label: 'deep', value: '0/2' },
  ],
};

export function FootballSamples() {
  return (
    <Samples>
      <Section title="The strip">
        <Sample label="a gain" isWide>
          <FootballFieldDisplay additionalInfo={{ ...down, totalYardsGained: 32 }} />
        </Sample>
        <Sample label="a loss, compact" isWide>
          <View style={styles.card}>
            <FootballFieldDisplay additionalInfo={{ ...down, totalYardsGained: -8 }} isCompact />
          </View>
        </Sample>
      </Section>
      <Section title="Plays">
        {Object.entries(plays).map(([label, play]) => (
          <Sample key={label} label={label} isWide>
            <FootballDriveDisplay play={play} style={styles.edgeToEdge} />
          </Sample>
        ))}
      </Section>
      <Section title="Passes">
        <Sample label="caught short on the left, missed deep on the right" isWide>
          <View style={styles.edgeToEdge}>
            <FootballPlayHeatMap footballPlayHeatMapInfo={passes} sport={sport} />
          </View>
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * `edgeToEdge` undoes a screen padding of the same size, so the drawings use the full width.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding },
  card: { paddingTop: 12, paddingHorizontal: 12, backgroundColor: DefaultColors.FieldColor },
});
