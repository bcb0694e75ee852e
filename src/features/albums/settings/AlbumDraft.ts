/*
 * Holds the form values of one album or gallery and writes them to the server in steps: the
 * settings, then the avatar, then the background. The first step yields the id that the later ones
 * need, and a failing step ends the save without touching the shared model. The next save then
 * updates what the failed one created. The draft also tracks whether the profile has heard of the
 * changes, and close() makes up for that when the form goes away.
 */
import { action, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import type { AlbumRecord } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ProductStore } from '@/core/stores/ProductStore';
import type { AlbumModel } from '@/models/cards/AlbumModel';
import type { PickedImage } from '@/platform/photos/pickedImage';

type Changes = Partial<
  Pick<AlbumDraft, 'name' | 'isPrivate' | 'pendingAvatar' | 'pendingBackground' | 'shouldClearBackground'>
>;

const saving = { failure: 'There was an issue creating the album' };

/** The settings of an album or a gallery while they are edited. The shared model changes only once all is saved. */
export class AlbumDraft {
  @observable accessor name = '';
  @observable accessor isPrivate = false;
  @observableRef accessor pendingAvatar: PickedImage | null = null;
  @observableRef accessor pendingBackground: PickedImage | null = null;
  @observable accessor shouldClearBackground = false;

  private readonly album: AlbumModel | null;
  private readonly isGallery: boolean;
  /** Kept when a picture fails, so that the next try does not create a second one. */
  private created: AlbumRecord | null = null;
  /** The server has a change of which the profile has not been told. */
  private isUntold = false;
  /**
   * Matters when the form closes while a save is still running.
   */
  private isClosed = false;

  constructor(album: AlbumModel | null, isGallery: boolean) {
    this.album = album;
    this.isGallery = isGallery;
    this.change({ name: album?.name ?? '', isPrivate: Boolean(album?.isPrivate) });
  }

  get kind() {
    return this.isGallery ? 'gallery' : 'album';
  }

  @action change(changes: Changes) {
    // The assignment goes through the accessors' setters, so observers notice it, and the action
    // groups the changes into one update.
    Object.assign(this, changes);
  }

  /** Null after a failure, of which the user has been told. */
  async save(): Promise<AlbumRecord | null> {
    // Taken once at the start, so typing during the requests cannot make the model differ from
    // what was sent.
    const settings = { name: this.name, isPrivate: this.isPrivate };
    const id = await this.saveSettings(settings);
    if (id === null) return null;
    // From here on the server holds something new, even if a picture fails below.
    this.isUntold = true;
    const avatar = await send(this.saveAvatar(id), saving);
    // A failed avatar skips the background request.
    const background = avatar && (await send(this.saveBackground(id), saving));
    if (!avatar || !background) {
      // With the form closed, no later try or close() will tell the profile, so it happens here.
      if (this.isClosed) this.tellProfile();
      return null;
    }
    // The order of the spreads matters. If the first try created 'Dunks' and the second renamed it
    // 'Kicks', created still says 'Dunks' and settings must win.
    const saved = {
      ...this.created,
      id,
      ...settings,
      avatar: avatar.avatar,
      background: background.background,
    };
    // The view count is passed along because the record saved for an existing album has none of
    // its own.
    this.album?.update({ ...saved, impressionCount: this.album.impressionCount ?? 0 });
    // The section that has asked for a new gallery must live to open it, and loads by itself.
    if (this.album || !this.isGallery || this.isClosed) this.tellProfile();
    // Lowered also when the profile was left untold about a new gallery, or close() would tell it
    // after all.
    this.isUntold = false;
    return saved;
  }

  async delete(id: Id): Promise<boolean> {
    const request = this.isGallery
      ? Api.Vault.DeleteCardAlbum({ cardAlbumId: id })
      : Api.Vault.DeleteAlbum({ albumId: id });
    // A rejected request is turned into a refusal, so both failures take the same path.
    const answer = await send(
      request.catch(() => ({ success: false })),
      { failure: `There was an issue deleting the ${this.kind}` },
    );
    if (answer) this.tellProfile();
    return answer !== null;
  }

  close() {
    this.isClosed = true;
    if (this.isUntold) this.tellProfile();
  }

  private async saveSettings(fields: { name: string; isPrivate: boolean }): Promise<Id | null> {
    const { Vault } = Api;
    const settings = { ...fields, skinId: AuthStore.SelectedSkinId };
    const albumId = (this.album ?? this.created)?.id;
    if (albumId !== undefined) {
      const update = this.isGallery ? Vault.UpdateCardAlbum : Vault.UpdateAlbum;
      // A failed update passes on its empty answer, which makes save() stop.
      return (await send(update({ albumId, ...settings }), saving)) && albumId;
    }
    const create = this.isGallery ? Vault.CreateCardAlbum : Vault.CreateAlbum;
    // A refusal brings no album.
    const answer = await send(
      create(settings).then(({ album }) => ({ album, success: Boolean(album) })),
      saving,
    );
    this.created = answer?.album ?? null;
    return this.created?.id ?? null;
  }

  private async saveAvatar(id: Id) {
    const avatar = this.pendingAvatar;
    // Without a new picture no request is made. The answer is still an object, so save() does not
    // mistake an absent avatar for a failure.
    if (!avatar) return { avatar: this.album?.avatar ?? null };
    return this.isGallery
      ? MediaServiceApi.User.UploadCardAlbumAvatar({ cardAlbumId: id, avatar })
      : MediaServiceApi.User.UploadAlbumAvatar({ albumId: id, avatar });
  }

  private async saveBackground(cardAlbumId: Id) {
    const avatar = this.pendingBackground;
    if (avatar) return MediaServiceApi.User.UploadCardAlbumBackground({ cardAlbumId, avatar });
    // A new picture has been dealt with above, so it outranks a wish to clear.
    if (!this.shouldClearBackground) return { background: this.album?.background ?? null };
    // The spread keeps success in the answer, which lets send notice a refusal.
    return { ...(await Api.Vault.ClearCardAlbumBackground({ cardAlbumId })), background: null };
  }

  private tellProfile() {
    // Lowered here so that a later close() does not tell the profile a second time.
    this.isUntold = false;
    if (this.isGallery) ProductStore.IncrementCardAlbumKey();
    else ProductStore.IncrementAlbumKey();
  }
}
