/*
 * Reads and edits user profiles, adding to the account calls inherited from UserAccountDal. Reads
 * name the user in the path, while many of the writes name none and at most say which skin they
 * concern. Edits tend to answer with the changed user, skins or rows, which callers put in place
 * of what they hold, since nothing is cached here. Where only the outcome matters, the unawaited
 * request goes to `succeeded`.
 */
import { path } from '@/api/path';
import type { AlbumRecord } from '@/api/records/albums';
import type { Id, PriorityRecord, SuccessAnswer } from '@/api/records/common';
import type {
  FeaturedCardRecord,
  FeaturedCardRow,
  SkinMap,
  SkinPriority,
  SkinRecord,
  SocialLinks,
  UserRecord,
  UserWithSkins,
} from '@/api/records/users';
import type { ActivityEntities, SportTypes, UserProfileSectionTypes } from '@/constants/SharedConstants';
import { pick } from './pick';
import { succeeded } from './succeeded';
import { UserAccountDal } from './UserAccountDal';

/**
 * Null stands for no skin, which means the main profile. Several methods also let the value be
 * left out altogether.
 */
type SkinId = Id | null;

/**
 * Every field is optional, so a call carries just what is being changed.
 */
interface ProfileChanges extends Pick<SocialLinks, 'instagram' | 'tiktok' | 'youtube' | 'twitter'> {
  userId?: Id;
  name?: string;
  skinId?: SkinId;
}

/** `Api.User`: profiles and their skins, albums and featured cards. */
export abstract class UserProfileDal extends UserAccountDal {
  /** `userId` finds a user who was mentioned under a name since changed. */
  GetUser = async ({ userName, userId }: { userName: string; userId?: Id }) => {
    const body = await this.Get<UserWithSkins>(path`/user/${userName}`, {
      params: { mentionUserId: userId },
    });
    return pick(body, 'user', 'skins');
  };

  /**
   * `userId` is split off so that it does not reach the body: `{ userId: 5, name: 'Ann' }` is sent
   * as `{ name: 'Ann' }`. Any field later added to `ProfileChanges` is sent automatically through
   * the rest object.
   */
  UpdateProfile = async ({ userId, ...changes }: ProfileChanges) =>
    pick(await this.Put<UserWithSkins>(path`/user/profile`, { data: changes }), 'user', 'skins');

  /**
   * `userId` is accepted in the argument but neither read nor sent, so passing another user's id
   * has no effect on the request.
   */
  UpdateBio = async ({ text, skinId }: { userId?: Id; text: string; skinId?: SkinId }) => {
    const body = await this.Put<SuccessAnswer & UserWithSkins>(path`/user/bio`, { data: { text, skinId } });
    return pick(body, 'success', 'user', 'skins');
  };

  /**
   * As with the bio, `userId` is accepted but not sent. A null `emojiId` is allowed and passed on
   * as it is.
   */
  UpdateTopProfileEmoji = async (args: { userId?: Id; emojiId: string | null; skinId?: SkinId }) => {
    const { emojiId, skinId } = args;
    const body = await this.Put<SuccessAnswer & UserWithSkins>(path`/user/topprofileemoji`, {
      data: { emojiId, skinId },
    });
    return pick(body, 'success', 'user', 'skins');
  };

  RemoveExtraBannerKey = async (args: { bannerKey: string; skinId?: SkinId }) => {
    // The default turns a missing `skinId` into null, so the request states outright that no skin
    // is meant. The other methods pass an undefined `skinId` on unchanged.
    const { bannerKey, skinId = null } = args;
    const body = await this.Delete<Required<Pick<UserRecord, 'extraBannerKeys'>>>(path`/user/banner`, {
      data: { bannerKey, skinId },
    });
    return pick(body, 'extraBannerKeys');
  };

  /**
   * The position in the array is the priority, so callers send the sections in display order.
   */
  UpdateUserProfileSectionPriority = async (args: { profileSectionPriority: UserProfileSectionTypes[] }) => {
    const { profileSectionPriority } = args;
    const body = await this.Put<SuccessAnswer>(path`/userprofilesectionpriority`, {
      data: { profileSectionPriority },
    });
    return pick(body, 'success');
  };

  GetProfileSkins = async ({ userId }: { userId: Id }) =>
    pick(await this.Get<{ skins: SkinMap }>(path`/user/${userId}/skins`), 'skins');

  /**
   * Takes no arguments: the new skin starts without any settings from the caller, and its record,
   * with the id that later calls need, comes from the answer.
   */
  CreateSkin = async () => pick(await this.Post<{ skin: SkinRecord }>(path`/user/skin`), 'skin');

  /**
   * Answers with the skin map and not a flag, as do deleting and activating a skin, so one handler
   * can take the result of all three.
   */
  ReorderProfileSkins = async ({ skinPriorities }: { skinPriorities: SkinPriority[] }) => {
    const body = await this.Put<{ skins: SkinMap }>(path`/user/skin/reorder`, { data: { skinPriorities } });
    return pick(body, 'skins');
  };

  DeleteProfileSkin = async ({ skinId }: { skinId: Id }) =>
    pick(await this.Delete<{ skins: SkinMap }>(path`/user/skin/${skinId}`), 'skins');

  /** No skin makes visitors see the main profile first. */
  SetActiveProfileSkin = async ({ skinId }: { skinId: SkinId }) => {
    const body = await this.Put<{ skins: SkinMap }>(path`/user/skin/setactive`, { data: { skinId } });
    return pick(body, 'skins');
  };

  GetAlbums = async ({ userId, skinId }: { userId: Id; skinId?: SkinId }) => {
    const body = await this.Get<{ albums: AlbumRecord[] }>(path`/user/${userId}/albums`, {
      params: { skinId },
    });
    return pick(body, 'albums');
  };

  UpdateAlbumPriority = async (args: { userId: Id; albumPriority: PriorityRecord[] }) => {
    const { userId, albumPriority } = args;
    // The promise is passed on without `await`, because `succeeded` takes the pending request
    // itself. The body of the answer is not used here.
    return succeeded(this.Put(path`/user/${userId}/albumpriority`, { data: { albumPriority } }));
  };

  /**
   * Orders the entries inside one album, whereas the method above orders the albums themselves.
   */
  UpdateAlbumContentPriority = async (args: {
    userId: Id;
    albumId: Id;
    albumContentPriority: PriorityRecord[];
  }) => {
    const { userId, albumId, albumContentPriority } = args;
    return succeeded(
      this.Put(path`/user/${userId}/album/${albumId}/albumcontentpriority`, {
        data: { albumContentPriority },
      }),
    );
  };

  /**
   * `rowLimit` comes with the rows, so a screen can tell from the same answer whether another row
   * may be added.
   */
  GetFeaturedCardRows = async ({ userId, skinId }: { userId: Id; skinId?: SkinId }) => {
    const body = await this.Get<{ rows: FeaturedCardRow[]; rowLimit: number }>(
      path`/userfeaturedcardrows/${userId}`,
      { params: { skinId } },
    );
    return pick(body, 'rows', 'rowLimit');
  };

  AddFeaturedCardRow = async ({ skinId }: { skinId?: SkinId }) => {
    const body = await this.Post<SuccessAnswer & { rows: FeaturedCardRow[] }>(path`/userfeaturedcardrows`, {
      data: { skinId },
    });
    return pick(body, 'success', 'rows');
  };

  /**
   * A row is named by its number and not by an id. Use the returned `rows` afterwards, since
   * numbers held from before the removal may no longer fit.
   */
  RemoveFeaturedCardRow = async ({ row, skinId }: { row: number; skinId?: SkinId }) => {
    const body = await this.Delete<SuccessAnswer & { rows: FeaturedCardRow[] }>(path`/userfeaturedcardrows`, {
      data: { row, skinId },
    });
    return pick(body, 'success', 'rows');
  };

  UpdateFeaturedCardRow = async (args: { row: number; text: string; skinId?: SkinId }) => {
    const { row, text, skinId } = args;
    // The text is sent as `headerText`, and the answer is ignored.
    await this.Put(path`/userfeaturedcardrows`, { data: { row, headerText: text, skinId } });
    // This line is reached only if the request did not reject, which is why `success` can be a
    // constant. A failure reaches the caller as a rejected promise, not as `success: false`.
    return { success: true, text };
  };

  UpdateFeaturedCardRowPriority = async ({ rows }: { rows: unknown[] }) => {
    return succeeded(this.Post(path`/userfeaturedcardrows/reorder`, { data: { rows } }));
  };

  GetFeaturedCards = async (args: {
    userId: Id;
    sport?: SportTypes | null;
    row?: number;
    skinId?: SkinId;
    /** The server alone decides how many cards a row holds. */
    limit?: number;
  }) => {
    // `limit` is deliberately not taken out here, so it never reaches the query; `cardLimit` in
    // the answer is the number to rely on.
    const { userId, sport, row, skinId } = args;
    const body = await this.Get<{ cards: FeaturedCardRecord[]; cardLimit: number }>(
      path`/userfeaturedcards/${userId}`,
      { params: { sport, row, skinId } },
    );
    return pick(body, 'cards', 'cardLimit');
  };

  /**
   * Ordering, adding and removing cards share one URL and differ only by verb: Put, Post and
   * Delete.
   */
  UpdateFeaturedCardPriority = async (args: { cardPriority: unknown[]; skinId?: SkinId }) => {
    const { cardPriority, skinId } = args;
    return succeeded(this.Put(path`/userfeaturedcards`, { data: { cardPriority, skinId } }));
  };

  AddFeaturedCard = async (args: {
    cardId: Id;
    entityType: ActivityEntities;
    row: number;
    skinId?: SkinId;
  }) => {
    const { cardId, entityType, row, skinId } = args;
    return succeeded(this.Post(path`/userfeaturedcards`, { data: { cardId, entityType, row, skinId } }));
  };

  /**
   * No `row` is needed, unlike when adding: the card's id and type, with the skin, name what to
   * remove.
   */
  RemoveFeaturedCard = async (args: { cardId: Id; entityType: ActivityEntities; skinId?: SkinId }) => {
    const { cardId, entityType, skinId } = args;
    return succeeded(this.Delete(path`/userfeaturedcards`, { data: { cardId, entityType, skinId } }));
  };
}
