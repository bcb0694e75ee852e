/*
 * Picks a picture for an entity and draws it, trying sources in a fixed order. A tag with its
 * record is drawn as an icon and ends there. Otherwise a picture from a user's pass in
 * EntityContext comes first, then the entity's own, and with neither a placeholder is shown:
 * initials for a player, an empty logo for the rest. The same placeholder is handed to the image
 * as its fallback.
 */
import { memo, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { UserRecord } from '@/api/records/users';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { passKey } from '@/core/accounts/SignedInUser';
import { MediaTools } from '@/core/tools/MediaTools';
import { EntityContext } from '@/ui/EntityContext';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { AvatarPlaceholder } from '@/ui/images/AvatarPlaceholder';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type PicturedTag, TagIcon } from './TagIcon';

interface EntityIconProps {
  entity?: ActivityEntities | null;
  entityId?: Id | null;
  sport?: SportTypes | null;
  /** The key of a group's, a player's or a team's picture. */
  avatar?: string | null;
  /** The path of a ready picture, for every other kind. */
  avatarSource?: string | null;
  name?: string | null;
  tag?: PicturedTag | null;
  user?: Pick<UserRecord, 'id' | 'avatarKey'> | null;
  backgroundColor?: string | null;
  /**
   * Both the drawn size and the dimension asked of MediaTools; 40 unless given.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const { Group, Player, PlayerBoxScore, Tag, Team, User } = ActivityEntities;

/** The round picture of anything that can be followed or talked about. */
export const EntityIcon = memo(function EntityIcon(props: EntityIconProps) {
  const { entity, entityId, sport, avatarSource, tag, backgroundColor, size = 40, style } = props;
  const { background } = useContext(ThemeContext);
  const { passMap } = useContext(EntityContext);

  // A tag without its record falls through: getSource has nothing for it, so it ends as the empty
  // logo.
  if (entity === Tag && tag) {
    const circle = StyleCache.Get({ size, circle: true });
    // The icon leaves 16 on each side of the circle but never goes below 16: a size of 100 gives
    // 68, while the usual 40 would give 8 and is raised to 16.
    return <TagIcon tag={tag} size={Math.max(size - 32, 16)} style={[circle, style]} />;
  }

  const hasPasses = entity === Player || entity === Team;
  // The key needs the sport as well as the id, so without either one no pass is looked up and the
  // entity's own picture is used.
  const pass = hasPasses && sport && entityId ? passMap?.[passKey(entity, sport, entityId)] : undefined;
  const passSource = MediaTools.GetUserPassEntityImagePath({ avatar: pass?.entityAvatar, dimension: size });
  const source = passSource ?? getSource(props, size);
  const placeholder =
    entity === Player ? (
      <AvatarPlaceholder backgroundColor={backgroundColor} size={size} style={style}>
        {getInitials(props)}
      </AvatarPlaceholder>
    ) : (
      <EmptyLogoIcon size={size} style={style} />
    );
  if (source) {
    // Portraits get the theme's background behind them; a colour from the caller comes later in
    // the style array and wins over it.
    const isPortrait = entity === Player || entity === PlayerBoxScore;
    // The caller's colour belongs to the entity's own picture, so it is left off when the pass
    // supplies one.
    const color = backgroundColor && !passSource ? { backgroundColor } : null;
    // Team logos and ready pictures keep their shape. The rest are cut to a circle.
    const circle = entity !== Team && !avatarSource;
    return (
      <KivoImage
        source={source}
        size={size}
        circle={circle}
        fallback={placeholder}
        style={[isPortrait && background, color, style]}
      />
    );
  }

  return placeholder;
});

/**
 * Finds the entity's own picture, pass aside. The avatar key counts for groups, players and teams,
 * a user's picture is built from the user record, and every kind not named here relies on
 * avatarSource. An empty result sends the caller to the placeholder.
 */
function getSource({ entity, avatar, avatarSource, user }: EntityIconProps, dimension: number) {
  switch (entity) {
    case Group:
      return MediaTools.GetGroupImagePath({ avatar, dimension });
    case Player:
    case PlayerBoxScore:
      return MediaTools.GetPlayerImagePath({ avatar, dimension });
    case Team:
      return MediaTools.GetTeamImagePath({ avatar, dimension });
    case User:
      return user && MediaTools.GetUserAvatarPath({ id: user.id, avatarKey: user.avatarKey, dimension });
    case Tag:
      return null;
    default:
      return avatarSource;
  }
}

/** The same for "M. Lindqvist" and "Mara Lindqvist". */
function getInitials({ name, sport }: EntityIconProps): string {
  // Only the first and the last word count, so "Mara van Lindqvist" gives "ML" and a single word
  // gives one letter. A missing or blank name leaves no first word and falls back to the sport's
  // label, then to "P".
  const [first, ...others] = name?.match(/\S+/g) ?? [];
  if (!first) return (sport && SportTypeDisplay[sport]?.label) || 'P';
  return (first.charAt(0) + (others.at(-1)?.charAt(0) ?? '')).toUpperCase();
}
