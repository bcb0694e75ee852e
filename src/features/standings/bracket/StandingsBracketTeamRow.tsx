/*
 * Draws one side of a matchup as a row with a rank, a team, a score and, for the winner, a
 * checkmark on a highlighted background. The fields are picked from the entry by side, so one
 * component serves both halves. A side without a team falls back to the teams that may still reach
 * it, or to the placeholder text.
 */
import { isNotNil } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { StandingsBracketEntry } from '@/api/records/standings';
import { TeamNameAndImage } from '@/shared/entities/TeamNameAndImage';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { hasWinner } from './rounds';

interface StandingsBracketTeamRowProps {
  entry: StandingsBracketEntry;
  side: 'away' | 'home';
}

function Note({ text }: { text?: string | number }) {
  return (
    <KivoText type="label" color="secondary" style={styles.note}>
      {text}
    </KivoText>
  );
}

function Undecided({ entry, side }: StandingsBracketTeamRowProps) {
  // Possible teams are read for the home side alone; the away side gets an empty list and so the
  // placeholder. Two candidates are joined by "or", and one stands by itself.
  const [first, second] = (side === 'home' && entry.potentialTeams) || [];
  if (!first) return <Note text={entry.placeholderDisplay} />;
  return (
    <>
      <TeamNameAndImage team={first} size={20} canNavigate={false} style={styles.team} />
      {second && <Note text="or" />}
      {second && <TeamNameAndImage team={second} size={20} canNavigate={false} style={styles.team} />}
    </>
  );
}

export const StandingsBracketTeamRow = observer(function StandingsBracketTeamRow({
  entry,
  side,
}: StandingsBracketTeamRowProps) {
  const { Borders, Backgrounds, Colors } = ThemeStore;
  const team = entry[`${side}Team`];
  const rank = entry[`${side}TeamRank`];
  // Tested with isNotNil further down, so a score of 0 is shown, while a rank of 0 draws no note.
  const score = entry.additionalInfo?.[side === 'home' ? 'aggregateHomeScore' : 'aggregateAwayScore'];
  // hasWinner is needed as well: in an undecided matchup both winningTeamId and team?.id can be
  // undefined, and comparing them alone would mark an empty side as the winner.
  const isWinner = hasWinner(entry) && entry.additionalInfo?.winningTeamId === team?.id;
  const color = isWinner ? 'onPrimary99' : undefined;
  return (
    <View style={[styles.row, styles[side], Borders.Primary, isWinner && Backgrounds.Primary99]}>
      {rank ? <Note text={rank} /> : null}
      {team ? (
        <TeamNameAndImage team={team} size={24} color={color} canNavigate={false} style={styles.team} />
      ) : (
        <Undecided entry={entry} side={side} />
      )}
      <View style={styles.result}>
        {isNotNil(score) && (
          <KivoText bold color={color}>
            {score}
          </KivoText>
        )}
        {isWinner && <Icon name="checkmark" size={16} fill={Colors.TextOnPrimary99} />}
      </View>
    </View>
  );
});

/**
 * The home row drops its top border, so that one line and not two runs between it and the away row
 * above.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 8, height: 48, paddingHorizontal: 16, borderWidth: 1 },
  away: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  home: { borderTopWidth: 0, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  note: { maxWidth: '100%' },
  team: { flexShrink: 1 },
  result: { ...StyleConstants.Row, gap: 8, marginLeft: 'auto' },
});
