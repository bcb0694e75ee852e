/*
 * Draws one row of the full trophy list: a cup in the medal's colour, the player, the rounded
 * value and the time. The feed's extra decides what a press does, so the same row serves for
 * browsing and for picking. While editing, the trophy goes to onSelectTrophy; otherwise the press
 * pushes the box score.
 */
import { round } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import type { PlayerTrophyRecord } from '@/api/records/achievements';
import { RankToColor } from '@/constants/ProfileDisplay';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';

type PlayerTrophyCaseItemProps = FeedItem<'PlayerTrophyCaseItem'> & {
  /** Both come from the feed's `extra`. */
  isEditing?: boolean;
  onSelectTrophy?: (trophy: PlayerTrophyRecord) => unknown;
};

const { Row, ScreenPadding, BulletSpaced } = StyleConstants;

/** A performance that won a medal. A press opens it, or picks it while the owner is editing. */
export function PlayerTrophyCaseItem({
  trophy,
  player,
  isEditing,
  onSelectTrophy,
}: PlayerTrophyCaseItemProps) {
  const { rank, value, addedAt, sport, playerBoxScoreId } = trophy;
  // The player arrives as a prop beside the trophy, so it is put back on the record before that is
  // handed on. While editing without a handler, a press does nothing and does not navigate.
  const handlePress = () =>
    isEditing
      ? onSelectTrophy?.({ ...trophy, player })
      : Navigation.PlayerBoxScore.Push({ sport, playerBoxScoreId });
  // rank counts from 0 and RankToColor from 1, so rank 0 takes RankToColor[1].
  return (
    <KivoTouchable onPress={handlePress} hitSlop={null} style={styles.row}>
      <Icon name="trophy" fill={RankToColor[rank + 1]} size={24} />
      <PlayerImage player={player} size={32} style={styles.picture} />
      <KivoText color={isEditing ? 'primary' : 'default'} bold={isEditing} style={styles.name}>
        {PlayerDisplayTools.GetDisplayName(player)}
      </KivoText>
      <KivoText color="secondary" style={styles.details}>
        {(BulletSpaced + round(value, 1) + BulletSpaced).trimStart()}
        <Timestamp timestamp={addedAt} shorthand />
      </KivoText>
    </KivoTouchable>
  );
}

/**
 * A long name shrinks, which leaves room for the details after it.
 */
const styles = StyleSheet.create({
  row: { ...Row, height: 40, paddingHorizontal: ScreenPadding },
  picture: { marginHorizontal: 8 },
  name: { flexShrink: 1 },
  details: { marginLeft: 4 },
});
