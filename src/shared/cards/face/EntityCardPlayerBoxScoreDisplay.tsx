/*
 * Draws the middle of the card for a player's game in three stacked bands: names, stats, and a
 * line with the score and the day. The stats take the height that the names and the 32-high
 * context line leave free. When displayOverride is set it replaces the score, while the day still
 * follows it.
 */
import { isNotNil } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import type { UnmintedCard } from '@/api/records/cards';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardText } from './CardText';
import { cardStyles } from './cardStyles';
import { EntityCardNameAvatarDisplay } from './EntityCardNameAvatarDisplay';

/** The body of a performance's card: the player, their line, and the game. */
export function EntityCardPlayerBoxScoreDisplay({ card }: { card: UnmintedCard }) {
  // A percentage gets its sign here: 45 becomes "45%" and 0 becomes "0%", whereas a null value is
  // passed on as it is and never reads "null%". Stats are keyed by type, so a type should occur
  // once per card. `display: null` comes after the spread, so it wins over a display in
  // attributionInfo.
  const { sport, attributionInfo, displayOverride } = card;
  return (
    <View style={styles.body}>
      <View style={styles.names}>
        <EntityCardNameAvatarDisplay
          player={card.primaryPlayer}
          showPlayerPassOwnedIcon={card.hasPlayerPass}
        />
        <EntityCardNameAvatarDisplay team={card.team} isSecondary />
      </View>
      <View style={[cardStyles.ruled, styles.stats]}>
        {attributionInfo.statValues?.map((stat) => (
          <ChartStatValue
            key={stat.type}
            stat={stat}
            value={stat.isPercentage && isNotNil(stat.value) ? `${stat.value}%` : stat.value}
            size={stat.size}
            type="heading3"
            color="white"
            labelColor="white"
            style={styles.stat}
          />
        ))}
      </View>
      <View style={[cardStyles.ruled, styles.context]}>
        {displayOverride ? (
          <CardText bold style={cardStyles.yielding}>
            {displayOverride + StyleConstants.BulletAtEdge}
          </CardText>
        ) : (
          <PlayScoreDisplay
            game={{ ...attributionInfo, sport, display: null }}
            type="timestamp"
            color="white"
            style={styles.score}
          />
        )}
        <CardText>{attributionInfo.dayDisplay}</CardText>
      </View>
    </View>
  );
}

/**
 * Keys written after this spread win over those of Row.
 */
const { Row } = StyleConstants;

const styles = StyleSheet.create({
  body: { flex: 1 },
  names: { paddingVertical: 8, gap: 2 },
  stats: { flex: 1, ...Row, justifyContent: 'space-around' },
  stat: { alignItems: 'center', paddingRight: 0 },
  context: { ...Row, height: 32 },
  score: { marginRight: 8 },
});
