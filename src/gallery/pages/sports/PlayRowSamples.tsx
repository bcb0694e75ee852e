/*
 * Draws plays in all their row forms: cards, single lines, the rows between plays, a live game's
 * context and rows ranked by a measure. One factory makes the plays written by hand, from a sparse
 * one to one with every extra, and `SamplePlays` supplies the rest for a given game. The only
 * state is whether the first card should flash, which a button turns on and the card turns off
 * when it has finished.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import { SportTypes } from '@/constants/SharedConstants';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { SamplePlays } from '@/gallery/SamplePlays';
import { emojiId, longText, player, team, user } from '@/gallery/sampleData';
import { documentOf, words } from '@/gallery/sampleDocuments';
import { PlayModel } from '@/models/sports/PlayModel';
import { GameContextItem, MetricPlay, Play, PlayCollapsed, Timeout, Timing } from '@/shared/plays';
import { TextButton } from '@/ui/buttons/TextButton';
import { Separator } from '@/ui/text/Separator';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { NBA, MLB } = SportTypes;

/**
 * `fields` override the defaults, but `display` is merged after them, one level deep. A play that
 * passes its own `display` therefore keeps the clock unless it gives another; if `...fields` came
 * last, `crowded` would lose its clock. Every play made here has the same id unless one is passed,
 * which matters for React keys.
 */
const playWith = (fields: Partial<PlayRecord>) =>
  new PlayModel({
    id: 5001_0005,
    sport: NBA,
    label: 'Step-back three',
    value: 7.4,
    team,
    awayTeam: team,
    homeTeam: team,
    awayTeamScore: 108,
    homeTeamScore: 107,
    primaryPlayer: { ...player, displayName: 'I. Chen-Reyes' },
    ...fields,
    display: { clock: { period: 'Q4', time: '4.3', isClutchTime: true }, ...fields.display },
  });

const plain = playWith({ hasExternalMedia: true });
/**
 * Overloads each part of the card at once: long text in the label and the comment, a four-digit
 * comment count and two extras, one of them loading. `defaultStats` is keyed by `player.id`, which
 * matches because the primary player is spread from that same `player`.
 */
const crowded = playWith({
  label: longText,
  value: 9.6,
  commentCount: 1500,
  topComment: {
    user,
    content: documentOf([words(longText)]),
  },
  display: {
    emojiId,
    isOnFire: true,
    isEmphasized: true,
    defaultStats: { [player.id]: '41 pts, 12 reb, 10 ast, 7 of 9 from three' },
    extra: [
      { label: 'Her third triple-double in a row, and the tenth of the season', emojiId },
      { label: 'Under review', isBadge: true, isLoading: true },
    ],
  },
});
/**
 * The metric follows the bar at 0.6 ft per percent, rounded: 100 gives 60, 64 gives 38 (from 38.4)
 * and 12 gives 7 (from 7.2). The values descend, so the rows come out in ranked order without
 * sorting.
 */
const ranked = [100, 64, 12].map((fillPercentage) =>
  playWith({
    fillPercentage,
    primaryMetric: { value: Math.round(fillPercentage * 0.6), label: 'ft' },
    secondaryMetrics: [{ value: 3, label: 'pts' }],
  }),
);

export function PlayRowSamples() {
  // Must go back to false after each flash, which `onFlashComplete` does. Otherwise a second press
  // would set true over true, and React would see no change.
  const [isNew, setIsNew] = useState(false);
  // The one-line list adds the four plays before the last: `slice(-5, -1)` of ten plays takes
  // indexes 5 to 8. `plain` and `crowded` share an id, so the key there adds the label. The ranked
  // rows share both id and label, so they are keyed by their percentage.
  return (
    <Samples>
      <Section title="Cards: new, with everything, compact">
        <View style={styles.edgeToEdge}>
          <Play play={plain} shouldFlash={isNew} onFlashComplete={() => setIsNew(false)} />
          <Play play={crowded} />
          <Play play={crowded} isCompact />
        </View>
        <TextButton text="Flash the first" onPress={() => setIsNew(true)} />
      </Section>
      <Section title="In one line">
        <SamplePlays sport={NBA} gameId={5001}>
          {(plays) =>
            [plain, crowded, ...plays.slice(-5, -1)].map((play) => (
              <PlayCollapsed key={`${play.id} ${play.label}`} play={play} />
            ))
          }
        </SamplePlays>
      </Section>
      <Section title="Between plays">
        <Sample label="a day, a timeout, a separator" isWide>
          <Timing day="2025-03-05" />
          <Timeout play={plain} />
          <Separator display="or" type="secondary" />
        </Sample>
      </Section>
      <Section title="A live baseball game">
        <SamplePlays sport={MLB} gameId={5101}>
          {() => <GameContextItem sport={MLB} gameId={5101} />}
        </SamplePlays>
      </Section>
      <Section title="Ranked by a measure">
        <View style={styles.edgeToEdge}>
          {ranked.map((play) => (
            <MetricPlay key={play.fillPercentage} play={play} />
          ))}
        </View>
      </Section>
    </Samples>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { width: '100%', flexGrow: 1, marginHorizontal: -StyleConstants.ScreenPadding },
});
