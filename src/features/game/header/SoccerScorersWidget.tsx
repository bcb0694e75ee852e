/*
 * Lists goals and red cards in two rows, each with the away team to the left of an emoji and the
 * home team to the right, and the shootout below if there was one. Data goes down from row to
 * column to line, and a row without entries drops out. The widget is memoized, so a change must
 * come as a new scorers object to be seen.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameScorers, ScorerEntry } from '@/api/records/gameDetails';
import { AllEmojis, RedCardEmojiId } from '@/constants/Emojis';
import { Navigation } from '@/navigation/Navigation';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';

interface SoccerScorersWidgetProps {
  scorers?: GameScorers | null;
  style?: StyleProp<ViewStyle>;
}

/** Who scored and who was sent off, each under their team. */
export const SoccerScorersWidget = memo(function SoccerScorersWidget({
  scorers,
  style,
}: SoccerScorersWidgetProps) {
  if (!scorers) return null;
  return (
    <View style={[styles.rows, style]}>
      <ScorerRow {...scorers.goals} emojiId={AllEmojis.SoccerBall} />
      <ScorerRow {...scorers.redCards} emojiId={RedCardEmojiId} />
      {scorers.shootoutDisplay ? (
        <KivoText type="timestamp" color="secondary" bold centered>
          {scorers.shootoutDisplay}
        </KivoText>
      ) : null}
    </View>
  );
});

/**
 * A missing list counts as an empty one. If just one team has entries the row is still drawn
 * whole.
 */
function ScorerRow({ away, home, emojiId }: { away?: ScorerEntry[]; home?: ScorerEntry[]; emojiId: string }) {
  if (!away?.length && !home?.length) return null;
  return (
    <View style={styles.row}>
      <ScorerColumn entries={away} alignRight />
      <View style={styles.emoji}>
        <KivoImage emojiId={emojiId} size={12} />
      </View>
      <ScorerColumn entries={home} />
    </View>
  );
}

/**
 * Drawn even without entries: as both columns take equal shares of the width, the empty one keeps
 * the emoji in the middle.
 */
function ScorerColumn({ entries, alignRight }: { entries?: ScorerEntry[]; alignRight?: boolean }) {
  // The player is the key, so each may have one entry per column. A second goal goes into the
  // minutes of the same entry.
  return (
    <View style={[styles.column, alignRight && styles.rightColumn]}>
      {entries?.map((entry) => (
        <ScorerLine key={entry.playerId} entry={entry} alignRight={alignRight} />
      ))}
    </View>
  );
}

function ScorerLine({ entry, alignRight }: { entry: ScorerEntry; alignRight?: boolean }) {
  // Without a box score id there is nowhere to go, and the line cannot be pressed.
  const { name, minutes, playerBoxScoreId } = entry;
  // The minutes are nested in the text of the name, so both wrap as one paragraph. A player with
  // two goals reads "Okafor 12', 88'".
  return (
    <KivoText
      type="timestamp"
      color="secondary"
      numberOfLines={2}
      onPress={playerBoxScoreId ? () => Navigation.PlayerBoxScore.Push({ playerBoxScoreId }) : undefined}
      style={[styles.line, alignRight && styles.rightLine]}
    >
      {`${name} `}
      <KivoText type="timestamp" color="secondary" bold numberOfLines={null}>
        {minutes.join(', ')}
      </KivoText>
    </KivoText>
  );
}

/**
 * Entries flow in a row and wrap. Those of the away team are pushed to the right, so both teams'
 * names begin next to the emoji.
 */
const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  emoji: { width: 36, marginTop: 2, alignItems: 'center' },
  column: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  rightColumn: { justifyContent: 'flex-end' },
  line: { paddingVertical: 1 },
  rightLine: { textAlign: 'right' },
});
