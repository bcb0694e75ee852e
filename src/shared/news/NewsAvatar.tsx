/*
 * Picks the picture for a news item: the player with a team badge, the team alone, or the item's
 * own image when it has neither. With interactive set, a player or team picture opens its subject.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { PlayersTeamIndent, PlayerTeamIconSize } from '@/constants/LayoutSizes';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { openSubject } from './openSubject';

export const NewsAvatar = observer(function NewsAvatar({
  news,
  interactive,
  isCompact,
}: Omit<NewsDisplayProps, 'style'>) {
  const { player, team, teamId, avatarSource } = news;
  const size = isCompact ? 42 : 60;
  // Tests teamId and not team, so an item that has the id without the team object still gets a
  // TeamImage.
  if (!player && !teamId) return avatarSource ? <KivoImage source={avatarSource} size={size} /> : null;

  const picture = player ? (
    <>
      <PlayerImage player={player} team={team} size={size} />
      <TeamImage team={team} size={PlayerTeamIconSize} style={styles.badge} />
    </>
  ) : (
    <TeamImage team={team} size={size} />
  );
  // The View is the box the absolutely placed badge is measured from. A bare fragment would put
  // the badge in a corner of whatever holds the avatar.
  if (!interactive) return <View>{picture}</View>;
  return (
    <KivoTouchable
      aria-label={player ? PlayerDisplayTools.GetDisplayName(player) : team?.name}
      onPress={() => openSubject(news)}
    >
      {picture}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: PlayersTeamIndent, bottom: PlayersTeamIndent },
});
