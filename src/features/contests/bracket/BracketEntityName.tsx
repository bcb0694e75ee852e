/*
 * Draws a team or a player with a picture of 24 points and the name in the given colour. Which of
 * the two it is stands on the bracket, not on the entity, so all entities of a bracket are drawn
 * alike.
 */
import { StyleSheet, View } from 'react-native';
import type { BracketEntity, BracketRecord } from '@/api/records/contests';
import { ActivityEntities } from '@/constants/SharedConstants';
import { TeamNameAndImage } from '@/shared/entities/TeamNameAndImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface BracketEntityNameProps extends Pick<KivoTextProps, 'color'> {
  bracket: BracketRecord;
  entity: BracketEntity;
  /** What a player is called here. A team has one name. */
  playerName?: string | null;
}

/** A team or a player of a bracket, with its picture. */
export function BracketEntityName({ bracket, entity, playerName, color }: BracketEntityNameProps) {
  // Any type other than Team is drawn as a player. Navigation is off because the callers place
  // this name inside a button of their own.
  if (bracket.entityType === ActivityEntities.Team)
    return (
      <TeamNameAndImage team={entity} size={24} color={color} canNavigate={false} style={styles.shrinks} />
    );
  // An empty playerName is kept, since only null and undefined fall back to displayName.
  return (
    <View style={[styles.player, styles.shrinks]}>
      <PlayerImage player={entity} size={24} />
      <KivoText bold color={color} style={styles.shrinks}>
        {playerName ?? entity.displayName}
      </KivoText>
    </View>
  );
}

/**
 * Views do not shrink by default in React Native, so both the row and its text need this for a
 * long name to give way.
 */
const styles = StyleSheet.create({ player: { ...StyleConstants.Row, gap: 6 }, shrinks: { flexShrink: 1 } });
