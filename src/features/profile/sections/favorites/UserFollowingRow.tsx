/*
 * Lays out the first few followed entities in a single row, leaving the tile size to the row
 * component.
 */
import { StyleSheet } from 'react-native';
import { TopTenRow } from '@/shared/trophies/TopTenRow';
import { type Favorite, UserFollowEntity } from './UserFollowEntity';

interface UserFollowingRowProps {
  following: readonly Favorite[];
  /** How many to draw at most. */
  amount?: number;
  onLongPress?: () => void;
}

export function UserFollowingRow({ following, amount = 10, onLongPress }: UserFollowingRowProps) {
  // The tiles spread over the full width only if the row is filled: with an amount of 10, twelve
  // favorites give 10 spread tiles, while seven keep their normal spacing.
  return (
    <TopTenRow items={following.slice(0, amount)} style={following.length >= amount && styles.spread}>
      {(favorite, size) => (
        <UserFollowEntity
          key={`${favorite.type}_${favorite.sport}_${favorite.entityId}`}
          favorite={favorite}
          size={size}
          onLongPress={onLongPress}
        />
      )}
    </TopTenRow>
  );
}

const styles = StyleSheet.create({ spread: { justifyContent: 'space-between' } });
