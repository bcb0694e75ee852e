/*
 * Shows the smaller pieces around a performance: tags, advanced stats, a breakdown by team-mate, a
 * shot chart and the fire effect. The data is fixed and chosen for its edges, such as missing
 * labels, a large fall in rank, a long name and more rows than are shown at first. Presses lead to
 * toasts, so nothing here keeps state.
 */
import { StyleSheet, View } from 'react-native';
import type { BoxScoreAdvancedStats, ShotRecord, StatBreakdown } from '@/api/records/boxScores';
import type { TagRecord } from '@/api/records/stats';
import { AllEmojis } from '@/constants/Emojis';
import { SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { PlayerBoxScoreAdvancedStats } from '@/features/boxScore/player/PlayerBoxScoreAdvancedStats';
import { PlayerStatBreakdown } from '@/features/boxScore/player/PlayerStatBreakdown';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { ScreenFireDisplay } from '@/shared/performances/ScreenFireDisplay';
import { TagList } from '@/shared/tags/TagList';
import { PlayerShotChart } from '@/shared/visuals/basketball/PlayerShotChart';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const sport = SportTypes.NBA;
/**
 * Returns a handler instead of showing the toast at once. `say('Add')` can therefore be called
 * while rendering, and the message appears only when the handler runs.
 */
const say = (message: string) => () => ToastStore.Info({ message });

/**
 * There are five tags so that the list limited to three has two left over. Between them they cover
 * a count, a sub-text, a crowd-sourced mark and tags with nothing but a name.
 */
const tags: TagRecord[] = [
  { id: 1, sport, hashTag: 'dunk', count: 3 },
  { id: 2, sport, hashTag: 'tripledouble', subText: '4th this season' },
  { id: 3, sport, hashTag: 'posterized', isCrowdSourced: true },
  { id: 4, sport, hashTag: 'clutch' },
  { id: 5, sport, hashTag: 'buzzerbeater' },
];

/**
 * The rank changes cover a rise, a fall of more than a thousand places and no change, and the last
 * total has neither label nor rank. One detail is long and has an emoji, the other is short and
 * has none.
 */
const advancedStats: BoxScoreAdvancedStats = {
  isActive: true,
  header: 'Season totals',
  subHeader: 'after this game',
  totals: [
    { id: 'pts', display: '1,204', label: 'pts', rankDisplay: '3rd', rankDelta: 2 },
    { id: 'reb', display: '388', label: 'reb', rankDisplay: '1,410th', rankDelta: -1200 },
    { id: 'ast', display: '301', label: 'ast', rankDisplay: '12th', rankDelta: 0 },
    { id: 'rating', display: '+14.2' },
  ],
  detailsHeader: 'Milestones',
  details: [
    {
      display: 'The first to score 40 points in three games in a row for this club',
      emojiId: AllEmojis.Fire,
    },
    { display: 'A career high in steals' },
  ],
};

/**
 * Three rows against `maxInitRows` of 2 leave one beyond the initial limit. The index drives the
 * figures downwards: primary values 5, 4 and 3 go with 12, 9 and 6 pts, so the rows are already in
 * descending order. Ids start at 30102 to stay clear of 30101, the player whose breakdown this is.
 */
const statBreakdown: StatBreakdown = {
  maxInitRows: 2,
  content: ['Okafor', 'Vandenberghe-Castellanos de la Fuente', 'Lind'].map((lastName, index) => ({
    player: { id: 30102 + index, sport, teamId: 301, firstName: 'Jonas', lastName },
    primaryValue: 5 - index,
    secondaryValue: `${12 - 3 * index} pts`,
  })),
};

/**
 * Periods 1, 2 and 3 are all present because the chart is drawn as NCAAM, where a game has two
 * halves and period 3 is overtime. The other samples use NBA. The shots include a miss, an
 * assisted basket and one that carries a value.
 */
const shots: ShotRecord[] = [
  { id: 1, teamId: 301, period: 1, isMadeShot: true, x: 8, y: 48 },
  { id: 2, teamId: 301, period: 2, isMadeShot: false, x: 28, y: 22 },
  { id: 3, teamId: 301, period: 2, isMadeShot: true, isAssist: true, x: 6, y: 95 },
  { id: 4, teamId: 301, period: 3, isMadeShot: true, x: 33, y: 60, value: 8 },
];

export function PerformanceSamples() {
  // The first tag list passes handlers and an extra entry; the second passes neither and only
  // limits the count. `PlayerStatBreakdown` gets a plain `View` around it to carry the wide
  // margin, while the other figures take it as their own style.
  return (
    <Samples>
      <Section title="Tags">
        <Sample label="with an entry before them; admin may downvote by a long press" isWide>
          <TagList
            tags={tags}
            extraTagInfo={[{ id: 'run', label: '12-0 run', onPress: say('The run') }]}
            onAdd={say('Add')}
            onDownvote={say('Downvote')}
            style={styles.edgeToEdge}
          />
        </Sample>
        <Sample label="three at first" isWide>
          <TagList tags={tags} maxDisplayTags={3} style={styles.edgeToEdge} />
        </Sample>
      </Section>
      <Section title="Figures">
        <Sample label="advanced stats" isWide>
          <PlayerBoxScoreAdvancedStats
            advancedStats={advancedStats}
            sport={sport}
            style={styles.edgeToEdge}
          />
        </Sample>
        <Sample label="by team-mate" isWide>
          <View style={styles.edgeToEdge}>
            <PlayerStatBreakdown
              statBreakdown={statBreakdown}
              playerBoxScore={{ sport, playerId: 30101, gameId: 5001 }}
            />
          </View>
        </Sample>
        <Sample label="shots in two halves and overtime" isWide>
          <PlayerShotChart shots={shots} sport={SportTypes.NCAAM} style={styles.edgeToEdge} />
        </Sample>
        <Sample label="on fire (iOS)" isWide>
          <View style={styles.fire}>
            <ScreenFireDisplay />
          </View>
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * The negative margin widens an element past its parent's content on both sides, and reaches the
 * edge exactly when the parent pads by the same `ScreenPadding`. The fire effect gets a fixed
 * height to be drawn in.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding },
  fire: { height: 40 },
});
