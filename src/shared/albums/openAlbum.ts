import type { Id } from '@/api/records/common';
import { AppConfig } from '@/core/AppConfig';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';

interface Opened {
  id: Id;
  name: string | null;
  isCardAlbum?: boolean;
  /** Its owner. */
  user?: { id: Id };
}

/** Opens an album or a gallery. The web app shows galleries in a modal. */
export function openAlbum({ id, name, isCardAlbum, user }: Opened) {
  const albumName = name ?? undefined;
  if (!isCardAlbum) Navigation.Album.Push({ albumId: id, albumName });
  else if (AppConfig.IsWeb) ModalStore.Modals.UserCardAlbum({ cardAlbumId: id, cardAlbumName: name, user });
  else Navigation.CardAlbum.Push({ cardAlbumId: id, albumName });
}
