/*
 * Picks the picture for a pass. An avatar given by the owner wins over everything else; without
 * one, the entity type chooses between a player image, a team image and a sport's emoji. Other
 * types draw nothing. The size and style pass unchanged to whichever image is chosen.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { UserPassRecord } from '@/api/records/passes';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { ActivityEntities } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { MediaTools } from '@/core/tools/MediaTools';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { DefaultColors } from '@/ui/theme/ColorPalettes';

interface UserPassEntityAvatarProps extends Partial<Pick<UserPassRecord, 'entityType' | 'entity' | 'sport'>> {
  /** The picture that the pass's owner gave it. */
  avatar?: string | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** What a pass is of. Never the picture that the reader gave it: the pass may be somebody else's. */
export const UserPassEntityAvatar = memo(function UserPassEntityAvatar(props: UserPassEntityAvatarProps) {
  // The rest object holds size and style. The size is used twice for custom pictures and emojis:
  // to build the image path and to draw the image.
  const { entityType, entity, sport, avatar, ...look } = props;
  if (avatar) {
    const source = MediaTools.GetUserPassEntityImagePath({ avatar, dimension: look.size });
    return <KivoImage source={source} resizeMode="cover" circle {...look} />;
  }
  // The compiler does not tie the entity's shape to its type, so the casts below are right only
  // while the two props belong to the same pass.
  switch (entityType) {
    case ActivityEntities.Player: {
      const player = entity as PlayerRecord | undefined;
      return (
        <PlayerImage player={player} abbreviation={player?.abbreviation} entityAvatarDisabled {...look} />
      );
    }
    case ActivityEntities.Team:
      return (
        <TeamImage
          team={entity as TeamRecord | undefined}
          defaultBackgroundColor={DefaultColors.TransparentWhiteBright}
          entityAvatarDisabled
          {...look}
        />
      );
    case ActivityEntities.Sport: {
      // A sport pass is drawn from its sport alone and ignores the entity. An unset sport, or one
      // without an emoji, gives null.
      const emojiId = sport && SportTypeDisplay[sport]?.emojiId;
      return emojiId ? <KivoImage source={MediaTools.GetEmojiPath(emojiId, look.size)} {...look} /> : null;
    }
    default:
      return null;
  }
});
