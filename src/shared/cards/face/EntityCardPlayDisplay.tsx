/*
 * Draws the middle of the card for a single play: a primary and a secondary player, or the two
 * teams when there is no primary player, then an optional field visual and a line of context. The
 * sport picks the visual, and its absence gives the context a ruled border and spacing of its own.
 * A displayOverride on the card replaces that context line.
 */
import { StyleSheet, View } from 'react-native';
import type { UnmintedCard } from '@/api/records/cards';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayContextDisplay } from '@/shared/plays/PlayContextDisplay';
import { FootballFieldDisplay } from '@/shared/visuals/football/FootballFieldDisplay';
import { CardText } from './CardText';
import { cardStyles } from './cardStyles';
import { EntityCardNameAvatarDisplay } from './EntityCardNameAvatarDisplay';

/**
 * Partial, so a sport without an entry reads as undefined and gets no visual. Its value type is
 * that of the football component, so whatever is added here must accept the same props.
 */
const SportVisuals: Partial<Record<SportTypes, typeof FootballFieldDisplay>> = {
  [SportTypes.NFL]: FootballFieldDisplay,
  [SportTypes.NCAAF]: FootballFieldDisplay,
};

/** The body of a play's card: who made it, and when in the game. */
export function EntityCardPlayDisplay({ card }: { card: UnmintedCard }) {
  const { primaryPlayer, sport, attributionInfo, displayOverride } = card;
  const Visual = SportVisuals[sport];
  return (
    <View style={styles.body}>
      <EntityCardNameAvatarDisplay player={primaryPlayer} showPlayerPassOwnedIcon={card.hasPlayerPass} />
      <EntityCardNameAvatarDisplay player={card.secondaryPlayer} isSecondary />
      {!primaryPlayer && (
        <>
          <EntityCardNameAvatarDisplay team={card.team} />
          <EntityCardNameAvatarDisplay team={card.opponentTeam} isSecondary />
        </>
      )}
      {Visual && <Visual additionalInfo={attributionInfo} isCompact style={styles.visual} />}
      <View style={!Visual && [cardStyles.ruled, styles.context]}>
        {displayOverride ? (
          <CardText bold>{displayOverride}</CardText>
        ) : (
          <PlayContextDisplay
            play={{ ...attributionInfo, sport }}
            type="fine"
            color="white"
            bold
            hideKivoValue
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', paddingTop: 4, gap: 2 },
  visual: { height: 13, marginTop: 2 },
  context: { marginTop: 4, paddingTop: 6 },
});
