/*
 * Shows performance cards for players and teams in contrasting situations: won, lost, a tournament
 * without stats, and before the game. Each case hands the sample factories only the fields that
 * set it apart. The cases are built at module load and kept as pairs of label and record, which
 * the component maps to cards. One more card shows the first player as the head of a page, with
 * navigation and details cut back.
 */
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { AllEmojis } from '@/constants/Emojis';
import { ToastStore } from '@/core/stores/ToastStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { playerBoxScoreOf, teamBoxScoreOf, topStatsOf } from '@/gallery/sampleBoxScores';
import { player } from '@/gallery/sampleData';
import { PlayerPerformance } from '@/shared/performances/PlayerPerformance';
import { TeamPerformance } from '@/shared/performances/TeamPerformance';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Shared by the player and the team that have yet to play. The start is five hours after the
 * module loads, not after each render, so a gallery left open longer than that will show a start
 * in the past. The value and fantasy stats are zero, not absent.
 */
const toCome = { dateTime: dayjs().add(5, 'hours').toISOString(), value: 0, fantasyStats: { default: 0 } };

/**
 * `Object.entries` keeps the order written here, and the head-of-page sample below takes
 * `players[0][1]`, the win. A case put before it would change that sample as well. Where a result
 * or stats should be missing they are passed as an explicit null, which differs from leaving the
 * field to the factory. The long name and the long tournament title test how text is cut or
 * wrapped.
 */
const players = Object.entries({
  'a win': playerBoxScoreOf({
    emojiId: AllEmojis.Fire,
    label: 'Career high',
    labelColor: 'green',
    emojis: [{ emojiId: AllEmojis.Fire, count: 128, createdAt: dayjs().toISOString() }],
  }),
  'a loss away, too much of everything': playerBoxScoreOf({
    homeTeamId: 102,
    gameResultLabel: 'L',
    player: { ...player, displayName: 'J. Vandenberghe-Castellanos de la Fuente' },
    topStats: topStatsOf({ cmp: '28/41', yds: 412, pitches: 104 }),
  }),
  'a tournament, no stats yet': playerBoxScoreOf({
    isTournament: true,
    tournamentName: 'Coastal Tour Championship of the Northern Shores',
    gameResultLabel: null,
    topStats: null,
  }),
  'before the game': playerBoxScoreOf({
    ...toCome,
    gameResultLabel: null,
    injuryStatus: 'Questionable',
    injuryBodyPart: 'Ankle',
  }),
});

/**
 * The first team takes no overrides at all. The second spreads `toCome` and sets both scores to
 * null, since a score of 0 would read as a real one.
 */
const teams = Object.entries({
  'a team': teamBoxScoreOf(),
  'before the game': teamBoxScoreOf({
    ...toCome,
    isScheduled: true,
    homeTeamScore: null,
    awayTeamScore: null,
  }),
});

export function PerformanceCardSamples() {
  // Labels double as React keys, so they must be unique within each group. For the head of the
  // page, `canNavigate` is off while `canNavigateToPlayer` stays on, and pressing the rating shows
  // a toast.
  return (
    <Samples>
      <Section title="Players">
        {players.map(([label, playerBoxScore]) => (
          <Sample key={label} label={label} isWide>
            <PlayerPerformance playerBoxScore={playerBoxScore} style={styles.edgeToEdge} />
          </Sample>
        ))}
        <Sample label="at the head of its page" isWide>
          <PlayerPerformance
            playerBoxScore={players[0][1]}
            canNavigate={false}
            canNavigateToPlayer
            hideInteractionRow
            hideLabel
            hideDetailInfo
            onKivoValuePress={() => ToastStore.Info({ message: 'The rating' })}
            style={styles.edgeToEdge}
          />
        </Sample>
      </Section>
      <Section title="Teams">
        {teams.map(([label, teamBoxScore]) => (
          <Sample key={label} label={label} isWide>
            <TeamPerformance teamBoxScore={teamBoxScore} showVault style={styles.edgeToEdge} />
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}

const styles = StyleSheet.create({ edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding } });
