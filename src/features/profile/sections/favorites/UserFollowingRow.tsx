import { StyleSheet } from 'react-native';
import { TopTenRow } from '@/shared/trophies/TopTenRow';
import { type Favorite, UserFollowEntity } from './UserFollowEntity';

interface UserFollowingRowProps {
  following: readonly Favorite[];
  onLongPress?: () => void;
}

export function UserFollowingRow({ following, onLongPress }: UserFollowingRowProps) {
  return (
    <TopTenRow items={following} style={following.length >= 10 && styles.spread}>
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
