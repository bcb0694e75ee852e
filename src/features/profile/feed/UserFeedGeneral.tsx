import { StyleSheet } from 'react-native';
import type { UserFeedItem } from '@/api/records/users';
import { Navigation } from '@/navigation/Navigation';
import { KivoImage } from '@/ui/images/KivoImage';
import { UserFeedRow } from './UserFeedRow';

/** An event in the server's own words. */
export function UserFeedGeneral({ item }: { item: UserFeedItem }) {
  const { display, emojiId, path } = item.additionalInfo ?? {};
  const text = `${display ?? ''} `;
  return (
    <UserFeedRow
      createdAt={item.createdAt}
      numberOfLines={3}
      picture={emojiId ? <KivoImage emojiId={emojiId} size={24} style={styles.emoji} /> : null}
      onPress={path ? () => Navigation.NavigateToPath(path) : undefined}
    >
      {text}
    </UserFeedRow>
  );
}

// In line with the larger pictures of the other rows.
const styles = StyleSheet.create({ emoji: { marginHorizontal: 8 } });
