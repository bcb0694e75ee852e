/*
 * Draws one album as a draggable row that opens the album's editor when pressed. The editor's
 * result decides whether the list is told to drop the row.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { Id } from '@/api/records/common';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { AlbumAvatar } from '@/shared/albums/AlbumAvatar';
import { DraggableListItem } from '@/ui/lists/draggable/DraggableListItem';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';

type UserAlbumListItemProps = FeedRowProps<'UserAlbumListItem'> & { onDelete?: (id: Id) => void };

export const UserAlbumListItem = observer(function UserAlbumListItem(props: UserAlbumListItemProps) {
  // What remains in `row` goes on to DraggableListItem untouched.
  const { album, isCardAlbumSection, onDelete, ...row } = props;

  async function edit() {
    // Waits until the editor's promise settles. The row itself deletes nothing: it passes the
    // album's id on if the result says `isDeleting`.
    const { isDeleting } = await ModalStore.Modals.CreateAlbum({ album, isCardAlbumSection });
    if (isDeleting) onDelete?.(album.id);
  }

  return (
    <DraggableListItem {...row} onPress={() => void edit()}>
      <AlbumAvatar album={album} size={32} isCardAlbumSection={isCardAlbumSection} />
      <KivoText color="primary" bold style={styles.name}>
        {album.name}
      </KivoText>
    </DraggableListItem>
  );
});

const styles = StyleSheet.create({ name: { flexShrink: 1, marginLeft: 12 } });
