/*
 * Loads an album's items into a saved list and lets the user drag them into a new order. A fetch
 * turns the records into list rows; a drag computes priorities from the new order and hands the
 * list, the request and a way to reload to saveOrder. The button above the list opens the album's
 * own settings, and deleting the album there leaves this place altogether.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { SavedValue } from '@/core/screens/SavedValue';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { saveOrder } from '@/core/screens/saveOrder';
import { askUpToDate } from '@/core/tools/Unsaved';
import { prioritiesOf } from '@/features/albums/prioritiesOf';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { albumRows, EmptyAlbum } from './albumRows';

/**
 * Dragging is on unless isConfigurable is passed as false.
 */
interface ManageAlbumContentModalProps extends ModalProps {
  albumId: Id;
  isConfigurable?: boolean;
}

type Row = FeedItem<'AlbumContentList'>;

/** Puts an album's items in order, and leads to its settings. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class ManageAlbumContentModal extends ScreenComponent<ManageAlbumContentModalProps> {
  /**
   * VaultAlbumScreen builds the same key for the same album, "album 7" for id 7, so change both
   * together.
   */
  private readonly contentItems = new SavedValue<readonly Row[]>(`album ${this.props.albumId}`, []);

  Fetch = {
    Default: () => askUpToDate(() => Api.Vault.GetAlbumContent({ albumId: this.props.albumId })),
  };

  HandleFetch: FetchHandlers<ManageAlbumContentModal> = {
    // The whole list is replaced by the fetched one, with rows of the type that the draggable list
    // draws.
    Default: ({ content }) => {
      this.contentItems.Set(albumRows('AlbumContentList', content, this.ContentRegistrationId));
    },
  };

  /**
   * An arrow property, so that it keeps its `this` when the list calls it. Without a logged-in
   * user the new order is dropped and nothing is sent.
   */
  private readonly handleReorder = ({ newEntities }: { newEntities: Row[] }) => {
    const { UserId: userId } = AuthStore;
    if (!userId) return;
    const { albumId } = this.props;
    const albumContentPriority = prioritiesOf(newEntities);
    // The promise is not awaited here, so the handler returns at once. keyOf asks for nothing but
    // an id because it has to fit two shapes: newEntities are rows, while load gives the raw
    // content records.
    void saveOrder(this.contentItems, newEntities, {
      keyOf: ({ id }: { id: Id }) => id,
      request: () => Api.User.UpdateAlbumContentPriority({ userId, albumId, albumContentPriority }),
      load: async () => (await Api.Vault.GetAlbumContent({ albumId })).content,
    });
  };

  /**
   * The settings need the album's record from AlbumStore; if it is not there, a press does
   * nothing.
   */
  private async openSettings() {
    const album = AlbumStore.GetAlbum(this.props.albumId);
    if (!album) return;
    // This waits until the settings modal answers. When the album is being deleted, going back one
    // step could land on a screen of that same album, so the stack is popped to its first screen.
    const { isDeleting } = await ModalStore.Modals.CreateAlbum({ album });
    if (isDeleting) Navigation.PopToTop();
  }

  /**
   * The settings button stands outside Loaded, so it can be used before the items are there.
   */
  override render() {
    const { isConfigurable = true, onClose } = this.props;
    return (
      <>
        <TextButtonBar header="Edit album" onConfirm={onClose} />
        <TextButton text="Edit album" onPress={() => void this.openSettings()} style={styles.settings} />
        <Loaded load={this.Load()}>
          {() =>
            this.contentItems.Value.length === 0 ? (
              <EmptyState {...EmptyAlbum} />
            ) : (
              <DraggableList
                showHeader={false}
                items={this.contentItems.Value}
                entities={this.contentItems.Value}
                isConfigurable={isConfigurable}
                onUpdateEntities={this.handleReorder}
              />
            )
          }
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  settings: { alignSelf: 'center', marginTop: StyleConstants.ScreenPadding },
});
