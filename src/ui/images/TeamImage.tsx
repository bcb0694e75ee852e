/*
 * Chooses a picture for a team and lets KivoImage load it. The user's own picture goes before the
 * logo, and the placeholder stands in both when neither may be shown and when loading fails. As an
 * observer it follows changes of the third-party setting it has read.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { IsDemoing, MediaCategories } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { MediaTools } from '@/core/tools/MediaTools';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { KivoImage } from './KivoImage';
import { TeamImagePlaceholder } from './TeamImagePlaceholder';

type PicturedTeam = Pick<TeamRecord, 'sport'> &
  Partial<Pick<TeamRecord, 'id' | 'teamId' | 'avatar' | 'primaryColorKivo' | 'abbr' | 'key'>>;

interface TeamImageProps {
  team?: PicturedTeam | null;
  size?: number;
  /** Never the picture that the user gave the team. */
  entityAvatarDisabled?: boolean;
  defaultBackgroundColor?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** The user's own picture of the team, its logo or its short name: the first that there is. */
export const TeamImage = observer(function TeamImage(props: TeamImageProps) {
  const { team, size = 24, entityAvatarDisabled, defaultBackgroundColor, style } = props;
  const { passMap } = useContext(EntityContext);
  // Without a team nothing is drawn and no room is kept. The check stands after useContext so that
  // the hook runs on every render.
  if (!team) return null;

  const placeholder = (
    <TeamImagePlaceholder team={team} backgroundColor={defaultBackgroundColor} size={size} style={style} />
  );
  const ownPicture = !entityAvatarDisabled && EntityDisplayTools.GetTeamPassEntityAvatar({ team, passMap });
  // Demo mode drops the logo but leaves the user's own picture.
  const logo = IsDemoing ? null : team.avatar;
  // The own picture skips the third-party check. The category below has to follow the same choice,
  // since it tells where the key belongs.
  const key = ownPicture || (logo && AuthStore.ShowThirdPartyContent ? logo : null);
  if (!key) return placeholder;
  const category = ownPicture ? MediaCategories.UserPassEntity : MediaCategories.Team;
  const source = MediaTools.GetImagePath({ category, dimension: size, key });
  return <KivoImage source={source} size={size} fallback={placeholder} style={style} />;
});
