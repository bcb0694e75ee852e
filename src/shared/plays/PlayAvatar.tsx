/*
 * Draws a round picture for a play's subject and, where allowed, opens that subject on a press.
 * `PlayAvatar` makes the outer circle and puts the label and the info badge around `Pictures`,
 * which chooses between a given source, players, teams and a plain icon. Two players or two teams
 * are each shrunk so that they overlap inside the same outer size. A press prefers the player to
 * the team, and asks through a menu when two teams are stacked.
 */
import { observer } from 'mobx-react';
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { MediaSource, Season } from '@/api/records/common';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { PlayersTeamIndent, PlayerTeamIconSize } from '@/constants/LayoutSizes';
import type { SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { PlayInfoIcon } from './PlayInfoIcon';

interface PlayAvatarProps {
  player?: PlayerRecord | null;
  secondaryPlayer?: PlayerRecord | null;
  /** "primary" draws the first of two players large; anything else both alike. */
  avatarStackType?: string | null;
  /** The player's team, or without a player the subject. */
  team?: TeamRecord | null;
  opponentTeam?: TeamRecord | null;
  /** Shows both teams, and offers both on a press. */
  isAvatarStacked?: boolean | null;
  /** In place of all other pictures. */
  avatarSource?: MediaSource | null;
  emojiId?: string | null;
  shouldAnimate?: boolean;
  /** A short label, such as a position. */
  avatarTopLeftDisplay?: string | null;
  /** Without that label. */
  isCompact?: boolean | null;
  sport?: SportTypes;
  season?: Season | null;
  size?: number;
  /**
   * Left out, it counts as no: the avatar is then a plain view, and a press is left to whatever
   * pressable holds it, such as the play's card.
   */
  canNavigate?: boolean;
  /**
   * Applied after the circle's own style, so it wins where both set the same thing. The component
   * is memoised, so a style object made anew on each render makes it draw again.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The props once the default size is filled in, so the inner parts can calculate without a check.
 */
type Sized = PlayAvatarProps & { size: number };

/**
 * The info badge and a player's team logo both need this size: at 43 neither is drawn, at 44 both
 * can be.
 */
const MinSizeForBadges = 44;

/** Of the whole avatar's size. */
const shares = { leading: 0.84, following: 0.48, equal: 0.66 };
/**
 * Rounds up to a whole size. Each pair of shares adds up to more than 1, which is what makes the
 * two pictures overlap.
 */
const part = (size: number, share: number) => Math.ceil(size * share);

/** The round picture beside a play or a performance: one or two players, or one or two teams. */
export const PlayAvatar = memo(function PlayAvatar({ size = 58, ...props }: PlayAvatarProps) {
  const { player, team, avatarTopLeftDisplay, emojiId, shouldAnimate } = props;
  const { background } = useContext(ThemeContext);
  const style = [StyleCache.Get({ size, circle: true }), props.style];
  const content = (
    <>
      {avatarTopLeftDisplay && !props.isCompact ? (
        <View style={[styles.label, background]}>
          <RotatingText text={avatarTopLeftDisplay} type="flair" bold color="primary" />
        </View>
      ) : null}
      <Pictures {...props} size={size} />
      {size >= MinSizeForBadges && (
        <PlayInfoIcon emojiId={emojiId} shouldAnimate={shouldAnimate} style={[styles.badge, styles.left]} />
      )}
    </>
  );
  // A press needs a player or a team to go to, so an avatar with only an `avatarSource` stays a
  // plain view even with `canNavigate`.
  if (!props.canNavigate || !(player || team)) return <View style={style}>{content}</View>;
  const name = player ? (player.displayName ?? player.lastName) : (team?.name ?? team?.abbr);
  return (
    <KivoTouchable role="link" aria-label={name} style={style} onPress={() => openSubject(props)}>
      {content}
    </KivoTouchable>
  );
});

const Pictures = observer(function Pictures(props: Sized) {
  const { player, team, avatarSource, sport, size } = props;
  if (avatarSource) return <KivoImage source={avatarSource} size={size} />;
  // For a sport on the store's fallback list the team's picture replaces the player's. Without a
  // sport, players are shown. The store is read during render, so a change to an observable list
  // redraws the avatar.
  const showsPlayers = !(sport && ThemeStore.FallbackSports.includes(sport));
  return (
    <>
      {!player && !team && <Icon name="kivo" size={size} />}
      {team && !(player && showsPlayers) && <Teams {...props} />}
      {showsPlayers && <Players {...props} />}
    </>
  );
});

function Players({ player, secondaryPlayer, avatarStackType, team, size }: Sized) {
  // A player alone counts as primary too, and so gets the backdrop and the team logo. Two players
  // drawn alike get neither.
  const isPrimary = !secondaryPlayer || avatarStackType === 'primary';
  // At the default size of 58, a player alone takes 58, a primary pair takes 49 and 28 (48.72 and
  // 27.84 rounded up), and an equal pair takes 39 each.
  const firstSize = secondaryPlayer ? part(size, isPrimary ? shares.leading : shares.equal) : size;
  const secondSize = part(size, isPrimary ? shares.following : shares.equal);
  return (
    <>
      {player && isPrimary && (
        <View style={[styles.backdrop, StyleCache.Get({ size: firstSize, circle: true })]} />
      )}
      {player && <PlayerImage player={player} team={team} size={firstSize} />}
      {secondaryPlayer && <PlayerImage player={secondaryPlayer} size={secondSize} style={styles.second} />}
      {player && isPrimary && size >= MinSizeForBadges && (
        <TeamImage
          team={team}
          size={PlayerTeamIconSize}
          style={[styles.badge, secondaryPlayer ? styles.left : styles.right]}
        />
      )}
    </>
  );
}

function Teams({ team, opponentTeam, isAvatarStacked, size }: Sized) {
  // Unless stacked, the opponent is ignored and the one logo fills the avatar.
  if (!isAvatarStacked) return <TeamImage team={team} size={size} />;
  return (
    <>
      <TeamImage team={team} size={part(size, shares.equal)} />
      <TeamImage team={opponentTeam} size={part(size, shares.equal)} style={styles.second} />
    </>
  );
}

/**
 * The player comes first even where the sport shows the team's picture instead. A sport given in
 * the props wins over the one on the player or team record.
 */
async function openSubject({ player, team, opponentTeam, isAvatarStacked, ...props }: PlayAvatarProps) {
  const season = props.season ?? undefined;
  if (player)
    return Navigation.Player.Push({ playerId: player.id, sport: props.sport ?? player.sport, season });
  if (!team) return;
  // The menu appears only if the avatar is stacked and the opponent is known; otherwise the press
  // goes straight to the team.
  const teamId = isAvatarStacked && opponentTeam ? await chooseTeam([team, opponentTeam]) : team.id;
  // A menu that ends without a value leaves no id, and nothing opens.
  if (teamId) await Navigation.Team.Push({ teamId, sport: props.sport ?? team.sport, season });
}

async function chooseTeam(teams: TeamRecord[]) {
  // The team's id is both the option's key and the value that comes back, so the caller can
  // navigate with it directly.
  const options = teams.map(({ id, name = '' }) => ({ id, value: id, label: name }));
  return (await ModalStore.Modals.Menu({ options })).value;
}

/**
 * `second` and `right` share the bottom right corner, which is why the team logo moves to `left`
 * once there is a second player. Badges lie above the second picture, and that above the first.
 */
const styles = StyleSheet.create({
  label: { position: 'absolute', top: -6, left: -8, zIndex: 1, paddingHorizontal: 4, borderRadius: 9 },
  backdrop: { position: 'absolute', backgroundColor: '#1c1c1e' },
  second: { position: 'absolute', right: 0, bottom: 0, zIndex: 1 },
  badge: { position: 'absolute', bottom: PlayersTeamIndent, zIndex: 2 },
  left: { left: PlayersTeamIndent },
  right: { right: PlayersTeamIndent },
});
