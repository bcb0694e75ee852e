/*
 * Draws one search row for a player, a team or a tag, and opens its page on a press. The
 * entityType decides both the drawing and the target, and tells which field holds the record:
 * entity for a player, entityInfo for the other two.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { ExploreEntities } from '@/constants/SharedConstants';
import type { ExploreSearchOption } from '@/core/stores/HomeStore';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { Tag } from '@/shared/tags/Tag';
import { guardPress } from '@/ui/buttons/doubleTap';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { EntityRow } from './searchRows';

type ExploreSearchEntityProps = EntityRow & { sport: ExploreSearchOption };

/**
 * Used both by the row style here and by the height table of ExploreSearchFeed, so that the space
 * laid out and the row drawn stay equal.
 */
export const EntityRowHeight = 40;
const PictureSize = 28;

/**
 * Players are dealt with first, since only the other kinds have an entityInfo to read below.
 * Players and teams open in the sport of their own record.
 */
function open(row: ExploreSearchEntityProps) {
  if (row.entityType === ExploreEntities.Player)
    return Navigation.Player.Push({ playerId: row.entity.id, sport: row.entity.sport });
  const { id, sport } = row.entityInfo;
  if (row.entityType === ExploreEntities.Team) return Navigation.Team.Push({ teamId: id, sport });
  // A tag opens in the sport that was searched, even if its record names another. The members
  // scope is no sport, so there the tag's own is used.
  return Navigation.Tag.Push({ tagId: id, sport: row.sport === 'members' ? sport : row.sport });
}

/** A player, a team or a tag that fits the query. */
export const ExploreSearchEntity = memo(function ExploreSearchEntity(row: ExploreSearchEntityProps) {
  if (row.entityType === ExploreEntities.Tag) {
    // The hashtag is a link by itself: the keyboard and screen readers need no other around it.
    return (
      <Pressable onPress={guardPress(() => open(row))} accessible={false} tabIndex={-1} style={styles.row}>
        <Tag tag={row.entityInfo} style={styles.tag} />
      </Pressable>
    );
  }
  // Tags have returned above, so the blocks below exclude each other and a row shows one picture
  // and one name.
  return (
    <KivoTouchable hitSlop={null} onPress={() => open(row)} style={styles.row}>
      {row.entityType === ExploreEntities.Player && (
        <>
          <PlayerImage player={row.entity} size={PictureSize} />
          <KivoText bold>{PlayerDisplayTools.GetDisplayName(row.entity)}</KivoText>
        </>
      )}
      {row.entityType === ExploreEntities.Team && (
        <>
          <TeamImage team={row.entityInfo} size={PictureSize} />
          <KivoText bold>{row.entityInfo.name}</KivoText>
        </>
      )}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    height: EntityRowHeight,
    paddingHorizontal: StyleConstants.ScreenPadding,
    gap: 12,
  },
  tag: { paddingHorizontal: 0 },
});
