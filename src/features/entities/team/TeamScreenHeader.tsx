/*
 * Fills the shared entity header with a team's picture, names and standing. All of it is read from
 * the page, whose team is null at first, so each part has a form for that: a placeholder or
 * loading picture, a dash for the standing, and a bio button that does nothing. The standing leads
 * to the table of the team's conference and division.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { MediaCategories } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { LoadState } from '@/core/screens/LoadState';
import type { EntityPage } from '@/features/entities/EntityPage';
import { EntityScreenHeader, PictureSize } from '@/features/entities/header/EntityScreenHeader';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { ScreenAvatar } from '@/shared/entities/ScreenAvatar';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { TeamImagePlaceholder } from '@/ui/images/TeamImagePlaceholder';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export const TeamScreenHeader = observer(function TeamScreenHeader(props: {
  page: EntityPage<TeamRecord>;
  load: LoadState;
}) {
  // The standings get selectedSeason, which the page keeps apart from the season used for its
  // requests.
  const { entity: team, sport, selectedSeason: season } = props.page;
  const { primaryColor } = useContext(ThemeContext);
  // The empty object lets the fields be read before the team is loaded; they are undefined then.
  const { id: teamId, conference, division } = team ?? {};
  // The page and the load state are passed on whole. The dash stands for an empty standing as well
  // as a missing one, hence || rather than ??.
  return (
    <EntityScreenHeader
      {...props}
      picture={<TeamPicture team={team} />}
      name={team?.name}
      shortName={team?.shortName}
      onViewBio={() => void (team && ModalStore.Modals.TeamInfo({ team }))}
      followIcon={{ iconName: 'group', iconSize: 16 }}
    >
      <KivoTouchable
        hitSlop={StyleConstants.DefaultSmallHitSlop}
        onPress={() => Navigation.Standings.Push({ conference, division, teamId, sport, season })}
        style={styles.standing}
      >
        <KivoText style={styles.text}>{team?.detailDisplay || '-'}</KivoText>
        <Icon name="orderedList" size={16} fill={primaryColor} />
      </KivoTouchable>
    </EntityScreenHeader>
  );
});

/**
 * Picks among three pictures: the placeholder where third-party content is off, else the avatar
 * from the pass, else the team's own.
 */
const TeamPicture = observer(function TeamPicture({ team }: { team: TeamRecord | null }) {
  // Comes before any avatar is looked up, so none is used while such content is off.
  if (!AuthStore.ShowThirdPartyContent) return <TeamImagePlaceholder team={team ?? {}} size={PictureSize} />;
  // The avatar and its category hang on the same value and must change together, or one source's
  // picture would be asked for under the other's category.
  const passAvatar = AuthStore.GetTeamPassEntityAvatar(team);
  return (
    <ScreenAvatar
      avatar={passAvatar || team?.avatar}
      category={passAvatar ? MediaCategories.UserPassEntity : MediaCategories.Team}
      size={PictureSize}
      circle={false}
      hasBackgroundStyle={false}
      isLoading={!team}
      abbr={team?.key}
    />
  );
});

/**
 * Both the row and its text may shrink, so a long standing gives way instead of pushing the icon
 * out.
 */
const styles = StyleSheet.create({
  standing: { ...StyleConstants.Row, flexShrink: 1, gap: 6 },
  text: { flexShrink: 1 },
});
