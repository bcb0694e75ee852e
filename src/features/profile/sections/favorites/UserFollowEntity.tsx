/*
 * Draws one followed entity as a tile with icon, name and sport, which opens the entity when
 * pressed. A pass map from the context may supply a nickname that takes the place of the name.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { FavoriteRecord, FollowRecord } from '@/api/records/users';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { passKey } from '@/core/accounts/SignedInUser';
import { Navigation } from '@/navigation/Navigation';
import { EntityIcon } from '@/shared/entities/EntityIcon';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { EntityContext } from '@/ui/EntityContext';
import { KivoText } from '@/ui/text/KivoText';

/** What was followed a moment ago has no name yet. */
export type Favorite = FollowRecord & Partial<FavoriteRecord>;

interface UserFollowEntityProps {
  favorite: Favorite;
  size: number;
  /**
   * Without it a long press does nothing of its own.
   */
  onLongPress?: () => void;
}

export function UserFollowEntity({ favorite, size, onLongPress }: UserFollowEntityProps) {
  const { type, sport, entityId, name, avatar, tag, backgroundColor } = favorite;
  // The map may be absent, so the lookup below has to tolerate that as well as an entity without a
  // pass.
  const { passMap } = useContext(EntityContext);
  // An empty nickname falls back to the name too, and right after a follow both may be missing. A
  // sport without a display entry is labelled "Sport". The icon is 8 smaller than the tile: a size
  // of 64 gives an icon of 56.
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => void Navigation.NavigateToEntity({ type, sport, entityId })}
      onLongPress={onLongPress}
      style={[styles.tile, { width: size }]}
    >
      <EntityIcon
        entityId={entityId}
        sport={sport}
        name={name}
        avatar={avatar}
        tag={tag}
        backgroundColor={backgroundColor}
        entity={type}
        size={size - 8}
      />
      <KivoText type="fine" color="secondary" centered style={styles.name}>
        {passMap?.[passKey(type, sport, entityId)]?.nickname || name}
      </KivoText>
      <KivoText type="ultraFine" color="secondary" bold centered>
        {SportTypeDisplay[sport]?.label ?? 'Sport'}
      </KivoText>
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingVertical: 4, paddingHorizontal: 2 },
  name: { maxWidth: '100%', marginTop: 4 },
});
