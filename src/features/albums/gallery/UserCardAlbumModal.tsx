/*
 * Wraps the gallery screen in a modal with a bar for going back, opening a menu and finishing an
 * edit. It holds no editing state itself: the right button sets or clears the shared flag in
 * AlbumStore, and the screen inside reacts by editing or saving. Visitors get no handler for that
 * button.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { UserCardAlbumScreen } from './UserCardAlbumScreen';

interface UserCardAlbumModalProps extends ModalProps {
  cardAlbumId: Id;
  cardAlbumName?: string | null;
  /** Its owner. */
  user?: { id: Id } | null;
}

/** How the web app shows a gallery. Its bar does what the screen's header does on a phone. */
export const UserCardAlbumModal = observer(function UserCardAlbumModal(props: UserCardAlbumModalProps) {
  const { cardAlbumId, cardAlbumName, user, onClose } = props;
  // The login check comes first, so that a missing user cannot match a missing user id.
  const isViewingUser = AuthStore.LoggedIn && user?.id === AuthStore.UserId;
  const isEditing = isViewingUser && AlbumStore.isUpdatingGallery;

  async function openMenu() {
    const { value } = await ModalStore.Modals.Menu({
      options: [
        { value: 'update', label: 'Update cards', icon: 'cards' },
        { value: 'edit', label: 'Edit settings', icon: 'pencil' },
      ],
    });
    if (value === 'update') AlbumStore.SetIsUpdatingGallery(true);
    // Choosing update also comes past here and leaves at the next line, as does a dismissed menu.
    // If the store does not hold the album yet, edit does nothing.
    const album = AlbumStore.GetAlbum(cardAlbumId, true);
    if (value !== 'edit' || !album) return;
    const { isDeleting } = await ModalStore.Modals.CreateAlbum({ album, isCardAlbumSection: true });
    // A deleted gallery has nothing left to show, so this modal closes too; after a plain edit it
    // stays open.
    if (isDeleting) onClose();
  }

  const onRightPress = () => (isEditing ? AlbumStore.SetIsUpdatingGallery(false) : void openMenu());

  return (
    <View style={styles.modal}>
      <TextButtonBar
        header={cardAlbumName}
        leftIcon="arrowLeft"
        leftLabel="Back"
        onLeftPress={onClose}
        confirmText={null}
        rightIcon={isEditing ? 'checkmark' : 'ellipsis'}
        rightLabel={isEditing ? 'Done' : 'More'}
        onRightPress={isViewingUser ? onRightPress : undefined}
        style={styles.bar}
      />
      <UserCardAlbumScreen cardAlbumId={cardAlbumId} />
    </View>
  );
});

const styles = StyleSheet.create({
  modal: { flex: 1 },
  // Its modal leaves room for the status bar already.
  bar: { paddingTop: 8, paddingBottom: 8 },
});
