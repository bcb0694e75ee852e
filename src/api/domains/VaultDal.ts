/*
 * Manages two parallel kinds of album: those with saved content, under `/albums`, and galleries of
 * cards and passes, mainly under `/cardalbums`. Their settings have the same shape, but ids of one
 * kind must not be given to the methods of the other, and the types do not catch that because both
 * are plain `Id` values. Each method sends one request and returns the named parts of the answer;
 * only the card album content is reshaped on the way. Nothing is remembered between calls.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type {
  AlbumContentRecord,
  AlbumInfo,
  AlbumRecord,
  CardAlbumGrid,
  CardAlbumRecord,
  CardAlbumSlot,
} from '@/api/records/albums';
import type { Id, PriorityRecord, SuccessAnswer } from '@/api/records/common';
import type { ContentDocument } from '@/api/records/documents';
import { pick } from '@/api/tools/pick';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';

/**
 * `contentId` and `type` are used together in the paths, so an id alone does not name a saved
 * item.
 */
interface SavedContent {
  contentId: Id;
  type: ActivityEntities;
  /** Of a game. */
  sport?: SportTypes | null;
}

/**
 * Shared by both kinds of album, for creating as well as updating. A name and privacy are required
 * each time, so renaming an album also means sending its current `isPrivate`.
 */
interface AlbumSettings {
  name: string;
  isPrivate: boolean;
  skinId?: Id | null;
}

/** Albums of saved content, and galleries of cards and passes, which the server calls card albums. */
export class VaultDal extends DalBase {
  /**
   * Fetches the saved entries for this content and the albums in one request, enough to show where
   * it is kept.
   */
  GetVaultInfo = async ({ contentId, type, sport }: SavedContent) => {
    const body = await this.Get<{ contents: AlbumContentRecord[]; albums: AlbumRecord[] }>(
      path`/vault/${contentId}/type/${type}`,
      { params: { sport } },
    );
    return pick(body, 'contents', 'albums');
  };

  /** `albumIds` are all the albums that shall hold it. */
  VaultContent = async (args: SavedContent & { albumIds: Id[]; text?: string }) => {
    const { contentId, type, sport, albumIds, text } = args;
    // The list is the full target and not an addition. If albums 1 and 2 hold the item, sending
    // `[2, 3]` asks for it to be in 2 and 3 and no longer in 1.
    const body = await this.Put<SuccessAnswer>(path`/albums/${contentId}/type/${type}/multi`, {
      data: { albumIds, sport, text },
    });
    return pick(body, 'success');
  };

  /**
   * `albumContentId` is the id of the entry within the album, not the `contentId` of what was
   * saved.
   */
  RemoveVaultContent = async ({ albumContentId, albumId }: { albumContentId: Id; albumId: Id }) => {
    const body = await this.Delete<SuccessAnswer>(path`/albums/${albumId}/albumcontent/${albumContentId}`);
    return pick(body, 'success');
  };

  CreateAlbum = async ({ name, isPrivate, skinId }: AlbumSettings) => {
    const body = await this.Post<{ album: AlbumRecord }>(path`/albums`, {
      data: { name, isPrivate, skinId },
    });
    return pick(body, 'album');
  };

  AddAlbumContentCaption = async (args: { albumContentId: Id; albumId: Id; text: string }) => {
    const { albumContentId, albumId, text } = args;
    // Plain text goes out and a `ContentDocument` comes back. Show the returned caption, since it
    // does not have the form of the text that was typed.
    const body = await this.Put<{ caption: ContentDocument }>(
      path`/albums/${albumId}/albumcontent/${albumContentId}/caption`,
      { data: { text } },
    );
    return pick(body, 'caption');
  };

  UpdateAlbum = async ({ albumId, name, isPrivate, skinId }: AlbumSettings & { albumId: Id }) => {
    const body = await this.Put<SuccessAnswer>(path`/albums/${albumId}`, {
      data: { name, isPrivate, skinId },
    });
    return pick(body, 'success');
  };

  DeleteAlbum = async ({ albumId }: { albumId: Id }) =>
    pick(await this.Delete<SuccessAnswer>(path`/albums/${albumId}`), 'success');

  GetAlbumContent = async ({ albumId }: { albumId: Id }) =>
    pick(await this.Get<{ content: AlbumContentRecord[] }>(path`/albums/${albumId}/content`), 'content');

  GetAlbumInfo = async ({ albumId }: { albumId: Id }) =>
    pick(await this.Get<{ albumInfo: AlbumInfo }>(path`/albums/${albumId}`), 'albumInfo');

  /**
   * The answer's key is `album` here too, so code that handles a new album can serve both kinds.
   */
  CreateCardAlbum = async ({ name, isPrivate, skinId }: AlbumSettings) => {
    const body = await this.Post<{ album: AlbumRecord }>(path`/cardalbums`, {
      data: { name, isPrivate, skinId },
    });
    return pick(body, 'album');
  };

  /**
   * The id after `/cardalbums/` is a user's in this request, but an album's when updating or
   * deleting.
   */
  GetCardAlbums = async ({ userId, skinId }: { userId: Id; skinId?: Id | null }) => {
    const body = await this.Get<{ albums: AlbumRecord[] }>(path`/cardalbums/${userId}`, {
      params: { skinId },
    });
    return pick(body, 'albums');
  };

  /**
   * The path segment is singular here, unlike in the other card album requests, so it cannot share
   * a common prefix with them.
   */
  GetCardAlbumInfo = async ({ cardAlbumId }: { cardAlbumId: Id }) =>
    pick(await this.Get<{ cardAlbumInfo: AlbumInfo }>(path`/cardalbum/${cardAlbumId}`), 'cardAlbumInfo');

  UpdateCardAlbumPriority = async ({ cardAlbumPriority }: { cardAlbumPriority: PriorityRecord[] }) => {
    const body = await this.Put<SuccessAnswer>(path`/cardalbums/priority`, { data: { cardAlbumPriority } });
    return pick(body, 'success');
  };

  DeleteCardAlbum = async ({ cardAlbumId }: { cardAlbumId: Id }) =>
    pick(await this.Delete<SuccessAnswer>(path`/cardalbums/${cardAlbumId}`), 'success');

  /**
   * The gallery's id is called `albumId` here, to match `UpdateAlbum`, while the other gallery
   * methods take `cardAlbumId`.
   */
  UpdateCardAlbum = async ({ albumId, name, isPrivate, skinId }: AlbumSettings & { albumId: Id }) => {
    const body = await this.Put<SuccessAnswer>(path`/cardalbums/${albumId}`, {
      data: { name, isPrivate, skinId },
    });
    return pick(body, 'success');
  };

  GetCardAlbumContent = async ({ cardAlbumId }: { cardAlbumId: Id }) => {
    const body = await this.Get<{ content: CardAlbumRecord } & CardAlbumGrid>(
      path`/cardalbums/${cardAlbumId}/content`,
    );
    // The grid's size lies beside `content` in the answer, not inside it, so it is taken out
    // separately.
    const grid = pick(body, 'numRows', 'numColumns', 'maxColumns', 'maxRows');
    // Joins both into one object: content `{ id: 5 }` with `numRows` 3 gives `cardAlbumInfo` with
    // `id` 5 and `numRows` 3. The grid is spread last, so its values win over fields of the same
    // name in the content.
    return { cardAlbumInfo: { ...body.content, ...grid } };
  };

  /** `cards` are the filled places alone. */
  UpdateCardAlbumContent = async (args: { cardAlbumId: Id; cards: CardAlbumSlot[] }) => {
    const { cardAlbumId, cards } = args;
    const body = await this.Put<SuccessAnswer>(path`/cardalbums/${cardAlbumId}/content`, { data: { cards } });
    return pick(body, 'success');
  };

  /**
   * Clearing is a Put without data, not a Delete; the missing body is what this call consists of.
   */
  ClearCardAlbumBackground = async ({ cardAlbumId }: { cardAlbumId: Id }) =>
    pick(await this.Put<SuccessAnswer>(path`/cardalbums/${cardAlbumId}/background`), 'success');
}
