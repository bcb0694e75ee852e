/*
 * Shows an album's items as a feed, with a caption for each, and lets the album's owner edit
 * captions and remove items. One fetch fills two pieces of state: the rows, and a map of captions
 * by item id that the feed gets as additional data. Editing a caption touches just the map, while
 * removing an item goes through the saved list of rows. A change of the profile album key in
 * ProductStore requests the content again.
 */
import { observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { ContentDocument } from '@/api/records/documents';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { SavedValue } from '@/core/screens/SavedValue';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { askUpToDate } from '@/core/tools/Unsaved';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { albumRows, EmptyAlbum } from './albumRows';

/** What an album holds, with the captions. */
@FetchEnabled
@ReactionEnabled
@ContentRegistrationEnabled
@observer
export class VaultAlbumScreen extends ScreenComponent<ScreenProps<'Album'>> {
  /**
   * The id is read from the route here and not from this.albumId, because fields are set in the
   * order they are written and albumId comes further down.
   */
  private readonly contentItems = new SavedValue<readonly FeedItem<'AlbumContent'>[]>(
    `album ${this.props.route.params.albumId}`,
    [],
  );
  /** The captions, by the id of their item. */
  @observableRef private accessor additionalData: Record<Id, ContentDocument | null | undefined> = {};

  private readonly albumId = this.props.route.params.albumId;

  /**
   * The feed calls these with the id of an item, and the arrows keep `this` bound to the screen.
   */
  private readonly CustomOptions = [
    { id: 'caption', label: 'Caption', onPress: (id: Id) => this.editCaption(id) },
    { id: 'remove', label: 'Remove', onPress: (id: Id) => this.remove(id) },
  ];

  Fetch = { Default: () => askUpToDate(() => Api.Vault.GetAlbumContent({ albumId: this.albumId })) };

  HandleFetch: FetchHandlers<VaultAlbumScreen> = {
    Default: ({ content }) => {
      this.contentItems.Set(albumRows('AlbumContent', content, this.ContentRegistrationId));
      // An item with id 4 and caption c becomes the entry 4: c. The map is built anew, so captions
      // of items that are gone disappear with them.
      this.additionalData = Object.fromEntries(content.map(({ id, caption }) => [id, caption]));
    },
  };

  Reactions = [{ func: () => ProductStore.profileAlbumContentKey, action: () => this.Request() }];

  /**
   * The login check matters: without it, an album missing from the store and a missing user id
   * could both be undefined and count as a match.
   */
  private get canEdit() {
    return AuthStore.LoggedIn && AlbumStore.GetAlbum(this.albumId)?.userId === AuthStore.UserId;
  }

  /**
   * The modal gets the call by name along with its parameters; this method sends nothing itself
   * and just keeps the caption that comes back. An item without a caption opens with null.
   */
  private async editCaption(albumContentId: Id) {
    const { confirmed, caption } = await ModalStore.Modals.Content({
      dal: 'Vault',
      call: 'AddAlbumContentCaption',
      params: { albumId: this.albumId, albumContentId },
      content: this.additionalData[albumContentId] ?? null,
      placeholder: 'Add a caption...',
    });
    if (!confirmed) return;
    // Code after an await runs outside any action, hence runInAction. The map is copied because
    // observableRef notices a new object but not a change inside the old one.
    runInAction(() => {
      this.additionalData = { ...this.additionalData, [albumContentId]: caption };
    });
  }

  private async remove(albumContentId: Id) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Remove content',
      text: 'Are you sure that you want to remove this content from the album?',
    });
    if (!confirmed) return;
    const { albumId, contentItems } = this;
    // Save gets the change to the items, the request, a reload, and the item's id as a string.
    await contentItems.Save(
      (items) => items.filter(({ id }) => id !== albumContentId),
      () => Api.Vault.RemoveVaultContent({ albumContentId, albumId }),
      async () => {
        const { content } = await Api.Vault.GetAlbumContent({ albumId });
        // The reload filters the rows already held and does not build new ones: with rows 1, 2, 3
        // and a server list of 1 and 3, rows 1 and 3 stay. An item that is new on the server is
        // not added here.
        contentItems.Set(contentItems.Sent.filter(({ id }) => content.some((each) => each.id === id)));
      },
      String(albumContentId),
    );
  }

  /**
   * The hint on how to add content is shown to the owner alone; others get the empty state without
   * it. Likewise the feed gets the caption and remove options just for the owner.
   */
  private readonly renderItems = () => {
    const items = this.contentItems.Value;
    if (items.length === 0) {
      const { displayInstructions, ...empty } = EmptyAlbum;
      return <EmptyState {...empty} displayInstructions={this.canEdit ? displayInstructions : null} />;
    }
    return (
      <Feed
        items={items}
        neverHolds
        additionalData={this.additionalData}
        customAlbumOptions={this.canEdit ? this.CustomOptions : undefined}
      />
    );
  };

  override render() {
    return <Loaded load={this.Load()}>{this.renderItems}</Loaded>;
  }
}
