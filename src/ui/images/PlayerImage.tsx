/*
 * Chooses a picture for a player and hands it to KivoImage with a placeholder in reserve. The
 * choice runs from the user's own picture through the headshot to the placeholder, and each step
 * can be switched off by a prop or a global setting. As an observer it chooses again when the
 * third-party setting it has read changes.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { IsDemoing, MediaCategories } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { MediaTools } from '@/core/tools/MediaTools';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { KivoImage } from './KivoImage';
import { PlayerImagePlaceholder } from './PlayerImagePlaceholder';

type PicturedPlayer = Pick<PlayerRecord, 'sport'> &
  Partial<Pick<PlayerRecord, 'id' | 'playerId' | 'avatar' | 'firstName' | 'lastName' | 'backgroundColor'>>;

interface PlayerImageProps {
  player?: PicturedPlayer | null;
  /** Its colour lies behind the picture. */
  team?: Pick<TeamRecord, 'primaryColorKivo'> | null;
  /** In place of the player's own. */
  avatar?: string | null;
  path?: string;
  size?: number;
  circle?: boolean;
  /** Never the picture that the user gave the player. */
  entityAvatarDisabled?: boolean;
  hideThirdPartyContent?: boolean;
  hideBackground?: boolean;
  defaultBackgroundColor?: string | null;
  /** For the placeholder, in place of the initials. */
  abbreviation?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** The user's own picture of the player, the headshot, the initials or Kivo's mark: the first that there is. */
export const PlayerImage = observer(function PlayerImage(props: PlayerImageProps) {
  const { player, team, path, size = 24, circle = true, style } = props;
  const { passMap } = useContext(EntityContext);

  const ownColor = props.hideBackground ? null : (team?.primaryColorKivo ?? player?.backgroundColor);
  // An explicit default colour beats the team's and the player's, and hideBackground doesn't
  // remove it.
  const backgroundColor = props.defaultBackgroundColor ?? ownColor;
  // Built ahead of the choice because it serves twice: as the result when there is no key, and as
  // the fallback when a picture fails to load. Without a player there are no initials to show, so
  // a headshot passed as avatar alone falls back to the mark.
  const placeholder = player ? (
    <PlayerImagePlaceholder
      player={player}
      abbreviation={props.abbreviation}
      backgroundColor={backgroundColor}
      size={size}
      style={style}
    />
  ) : (
    <EmptyLogoIcon size={size} style={style} />
  );

  const mayBeOwn = !props.entityAvatarDisabled && !IsDemoing;
  const ownPicture = mayBeOwn && EntityDisplayTools.GetPlayerPassEntityAvatar({ player, passMap });
  // An empty avatar string still replaces the player's own and so means no headshot; only null or
  // undefined falls through.
  const headshot = props.hideThirdPartyContent ? null : (props.avatar ?? player?.avatar);
  // The third-party setting holds back the headshot only, never the user's own picture.
  const key = ownPicture || (headshot && AuthStore.ShowThirdPartyContent ? headshot : null);
  if (!key) return placeholder;
  // Must test the same value as the key above, or the key would be sought in the wrong category.
  const category = ownPicture ? MediaCategories.UserPassEntity : MediaCategories.Player;
  const source = MediaTools.GetImagePath({ category, dimension: size, path, key });
  // Only a headshot gets the colour behind it. The caller's style follows and can override it.
  const background = !ownPicture && backgroundColor ? { backgroundColor } : null;
  const picture = { source, size, circle, fallback: placeholder };
  return <KivoImage {...picture} style={[background, style]} />;
});
