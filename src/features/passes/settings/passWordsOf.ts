/*
 * Picks the texts of the pass settings by the kind of entity and the sport. A sport has fixed
 * texts of its own; the others share sentences into which the entity's name is put.
 */
import type { PassInfo } from '@/api/records/passes';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { SportToActivityEntityDisplay } from '@/constants/sports/SportDisplay';

/** How the settings speak of a pass of a player, a team, a fighter or a sport. */
export function passWordsOf({ sport, entityType }: Pick<PassInfo, 'sport' | 'entityType'>) {
  // The sport's own name for the entity wins over the general one, and the empty string covers an
  // entity that neither table knows.
  const entity = SportToActivityEntityDisplay[sport]?.[entityType] ?? ActivityEntityDisplay[entityType] ?? '';
  if (entityType === ActivityEntities.Sport) {
    return {
      entity,
      avatar: 'Shows as custom pass avatar. Also shows for sport comments.',
      nickname: 'Custom pass name',
      notifications: 'Add custom notifications for all players in this sport',
    };
  }
  // Used for entities other than a player. A player gets "this player" in every sport, UFC
  // included, because that check comes first in the sentence below.
  const team = sport === SportTypes.UFC ? 'fighter' : 'all players on this team';
  return {
    entity,
    avatar: `Shows as ${entity} avatar everywhere on Kivo. Also shows for ${entity} comments.`,
    nickname: 'Shows as name everywhere on Kivo',
    notifications: `Add custom notifications for ${entityType === ActivityEntities.Player ? 'this player' : team}`,
  };
}
