/*
 * Puts one team and one tag through their follow buttons, then adds a player row and a row for
 * that same tag. The loop draws a pair of buttons per look, and the tag's three buttons and its
 * row all take their id from one constant, so a press on one can be compared with the others.
 */
import { StyleSheet, View } from 'react-native';
import { ExploreEntities } from '@/constants/SharedConstants';
import { player, team } from '@/gallery/sampleData';
import { FollowEntityItem } from '@/shared/favorites/FollowEntityItem';
import { TagFavoriteButton } from '@/shared/favorites/TagFavoriteButton';
import { TeamFavoriteButton } from '@/shared/favorites/TeamFavoriteButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { sport } = player;
const tag = { id: 1, sport, hashTag: 'posterized', label: 'Posterized' };
/**
 * With `undefined` the button gets no type. React treats an undefined key as a missing one, so the
 * loop uses 'full' as the key there.
 */
const looks = ['quick', 'secondary', undefined] as const;

/** The buttons and rows of one follow change together. */
export function FollowSamples() {
  return (
    <>
      {looks.map((type) => (
        <View key={type ?? 'full'} style={styles.buttons}>
          <TeamFavoriteButton type={type} entityId={team.id} sport={sport} showConfirmation />
          <TagFavoriteButton type={type} entityId={tag.id} sport={sport} />
        </View>
      ))}
      <FollowEntityItem
        id="player"
        entityType={ExploreEntities.Player}
        entityId={player.id}
        sport={sport}
        avatar={player.avatar}
        label={`${player.firstName} ${player.lastName}`}
        detail="PG"
      />
      <FollowEntityItem
        id="tag"
        entityType={ExploreEntities.Tag}
        entityId={tag.id}
        sport={sport}
        tag={tag}
        label={tag.label}
        toggleFollowOnPress
      />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, gap: 12 },
});
