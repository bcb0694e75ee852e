/*
 * Fills the shared entity header with what is particular to a player: the picture, the teams and
 * detail line, the injury and emblem badges, and the way to the bio. It holds no state of its own
 * and redraws as the page, the stores or its props change. The picture is a separate observer,
 * because choosing it depends on the user's pass, on the content settings and on the sport.
 */
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { MediaCategories, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { LoadState } from '@/core/screens/LoadState';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import type { EntityPage } from '@/features/entities/EntityPage';
import { EntityScreenHeader, PictureSize } from '@/features/entities/header/EntityScreenHeader';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ScreenAvatar } from '@/shared/entities/ScreenAvatar';
import { TeamNameAndImage } from '@/shared/entities/TeamNameAndImage';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { PlayerImagePlaceholder } from '@/ui/images/PlayerImagePlaceholder';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { PlayerInjuryStatusBadge } from './PlayerInjuryStatusBadge';

interface PlayerScreenHeaderProps {
  page: EntityPage<PlayerRecord>;
  load: LoadState;
  team: TeamRecord | null;
}

export const PlayerScreenHeader = observer(function PlayerScreenHeader(props: PlayerScreenHeaderProps) {
  const { page, load, team } = props;
  const { entity: player, sport, selectedSeason } = page;
  const { internationalTeam, detailDisplay, injuryStatus, user } = player ?? {};
  // Leaves out a team that is missing or has no id, and keeps the player's team before the
  // international one. Bullets go between entries: two teams and a detail give two bullets, a
  // detail alone gives none.
  const teams = [team, internationalTeam].flatMap((each) => (each?.id ? [each] : []));
  const bullet = <KivoText color="secondary">{StyleConstants.Bullet}</KivoText>;
  return (
    <EntityScreenHeader
      page={page}
      load={load}
      picture={<PlayerPicture player={player} team={team} sport={sport} />}
      name={player ? PlayerDisplayTools.GetDisplayName(player) : undefined}
      badges={
        <>
          {injuryStatus && injuryStatus !== 'Active' ? (
            <PlayerInjuryStatusBadge injuryStatus={injuryStatus} inline />
          ) : null}
          {user?.emblemIds && <EmblemDisplay emblemIds={user.emblemIds} maxToDisplay={1} />}
        </>
      }
      onViewBio={() => void (player && ModalStore.Modals.PlayerBio({ player }))}
      followIcon={{ iconName: 'starFilled' }}
    >
      {teams.map((each, index) => (
        <Fragment key={each.id}>
          {index > 0 && bullet}
          <TeamNameAndImage team={each} season={selectedSeason} />
        </Fragment>
      ))}
      {detailDisplay && teams.length > 0 ? bullet : null}
      {detailDisplay ? <KivoText>{detailDisplay}</KivoText> : null}
    </EntityScreenHeader>
  );
});

const PlayerPicture = observer(function PlayerPicture(props: {
  player: PlayerRecord | null;
  team: TeamRecord | null;
  sport: SportTypes;
}) {
  const { player, team, sport } = props;
  // The avatar on the user's pass goes before the player's own. It also changes the media category
  // and drops the background colour, so these three must be decided together.
  const passAvatar = AuthStore.GetPlayerPassEntityAvatar(player);
  const avatar = passAvatar || player?.avatar;
  // There a team's logo stands for its players. A fighter is his own team, and has nothing but his face.
  const isFallback = team !== null && ThemeStore.FallbackSports.includes(sport);
  // Stronger than the pass: when content is withheld, the placeholder is drawn even if a pass
  // avatar exists.
  const isWithheld = !AuthStore.ShowThirdPartyContent || isFallback;
  // A missing avatar counts only once the player is held. Before that the code goes on to
  // ScreenAvatar in its loading state, so the placeholder does not flash up first.
  if (isWithheld || (player && !avatar)) {
    return <PlayerImagePlaceholder player={player ?? {}} size={PictureSize} />;
  }
  return (
    <ScreenAvatar
      avatar={avatar}
      category={passAvatar ? MediaCategories.UserPassEntity : MediaCategories.Player}
      size={PictureSize}
      isLoading={!player}
      hasBackgroundStyle={!passAvatar}
      imageStyle={!passAvatar && { backgroundColor: player?.backgroundColor ?? undefined }}
    />
  );
});
