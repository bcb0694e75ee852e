import { useCallback, useState } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { prioritiesOf } from '@/features/albums/prioritiesOf';
import type { AlbumModel } from '@/models/cards/AlbumModel';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface ManageAlbumsModalProps extends ModalProps {
  /** Read once. */
  albums?: readonly AlbumModel[];
  isCardAlbumSection?: boolean;
  isConfigurable?: boolean;
}

/** Puts the user's albums or galleries in order, and leads to the settings of each. */
export function ManageAlbumsModal(props: ManageAlbumsModalProps) {
  const { isCardAlbumSection, isConfigurable = true, onClose } = props;
  const [albums, setAlbums] = useState(props.albums ?? []);
  const onDelete = useCallback((id: Id) => setAlbums((all) => all.filter((album) => album.id !== id)), []);

  function reorder({ newEntities }: { newEntities: AlbumModel[] }) {
    setAlbums(newEntities);
    const order = prioritiesOf(newEntities);
    const { UserId: userId } = AuthStore;
    if (isCardAlbumSection) void send(Api.Vault.UpdateCardAlbumPriority({ cardAlbumPriority: order }));
    else if (userId) void send(Api.User.UpdateAlbumPriority({ userId, albumPriority: order }));
  }

  return (
    <DraggableList
      header={isCardAlbumSection ? 'Galleries' : 'Albums'}
      instructions={`Press on an ${isCardAlbumSection ? 'gallery' : 'album'} to edit or delete`}
      items={albums.map((album) => ({ type: 'UserAlbumListItem', id: album.id, album, isCardAlbumSection }))}
      entities={albums}
      extra={{ onDelete }}
      isConfigurable={isConfigurable}
      onUpdateEntities={reorder}
      onClose={onClose}
    />
  );
}
