/*
 * Lists a user's albums, or galleries when `isCardAlbumSection` is set, in a draggable list and
 * sends a changed order to the server. One SavedValue, `albums`, holds what is shown: `onDelete`
 * shortens it, and `reorder` hands it to saveOrder along with the requests to send and to load.
 * The rows get `onDelete` through the list's `extra`.
 */
import { observer } from 'mobx-react';
import { useCallback, useState } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SavedValue } from '@/core/screens/SavedValue';
import { saveOrder } from '@/core/screens/saveOrder';
import { prioritiesOf } from '@/features/albums/prioritiesOf';
import type { AlbumModel } from '@/models/cards/AlbumModel';
import { listNames } from '@/shared/people/listNames';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface ManageAlbumsModalProps extends ModalProps {
  /** Read once. */
  albums?: readonly AlbumModel[];
  isCardAlbumSection?: boolean;
  isConfigurable?: boolean;
}

/** Puts the user's albums or galleries in order, and leads to the settings of each. */
export const ManageAlbumsModal = observer(function ManageAlbumsModal(props: ManageAlbumsModalProps) {
  const { isCardAlbumSection, isConfigurable = true, onClose } = props;
  // The initialiser runs on the first render, so a later change of `isCardAlbumSection` does not
  // switch this to the other list.
  const [albums] = useState(
    () => new SavedValue(listNames.albums(AuthStore.UserId, isCardAlbumSection), props.albums ?? []),
  );
  const onDelete = useCallback(
    (id: Id) => {
      albums.Change((all) => all.filter((album) => album.id !== id));
      // The value is read after the change, so removing the last album closes the modal instead of
      // leaving an empty list.
      if (albums.Value.length === 0) onClose();
    },
    [albums, onClose],
  );

  function reorder({ newEntities }: { newEntities: AlbumModel[] }) {
    const order = prioritiesOf(newEntities);
    const { UserId: userId } = AuthStore;
    // Without a signed-in user saveOrder is not reached, so the new order is neither kept in
    // `albums` nor sent.
    if (!userId) return;
    void saveOrder(albums, newEntities, {
      keyOf: ({ id }: { id: Id }) => id,
      // Both requests carry the priorities worked out from the same drag; the gallery one takes no
      // user id.
      request: () =>
        isCardAlbumSection
          ? Api.Vault.UpdateCardAlbumPriority({ cardAlbumPriority: order })
          : Api.User.UpdateAlbumPriority({ userId, albumPriority: order }),
      load: async () => {
        const load = isCardAlbumSection ? Api.Vault.GetCardAlbums : Api.User.GetAlbums;
        return (await load({ userId, skinId: AuthStore.SelectedSkinId })).albums;
      },
    });
  }

  return (
    <DraggableList
      header={isCardAlbumSection ? 'Galleries' : 'Albums'}
      instructions={`Press on an ${isCardAlbumSection ? 'gallery' : 'album'} to edit or delete`}
      items={albums.Value.map((album) => ({
        type: 'UserAlbumListItem',
        id: album.id,
        album,
        isCardAlbumSection,
      }))}
      entities={albums.Value}
      extra={{ onDelete }}
      isConfigurable={isConfigurable}
      onUpdateEntities={reorder}
      onClose={onClose}
    />
  );
});
