/*
 * Serves both albums and galleries, with isCardAlbumSection choosing the endpoint, the store
 * method, the labels and the key to raise. The loaded list goes into a saved value, as shared
 * models on the own profile and as plain records elsewhere, and render draws a tile for each
 * entry. Creating and managing run through modals, after which the list is either requested again
 * or the whole section rebuilt by its key in UserProfileSections.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { AlbumRecord } from '@/api/records/albums';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { SavedValue } from '@/core/screens/SavedValue';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { askUpToDate } from '@/core/tools/Unsaved';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { AlbumModel } from '@/models/cards/AlbumModel';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { openAlbum } from '@/shared/albums/openAlbum';
import { listNames } from '@/shared/people/listNames';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserVaultAlbumTile } from './UserVaultAlbumTile';

/** A person's albums, or their galleries, as a row of covers. */
@FetchEnabled
@observer
export class UserAlbumSection extends ScreenComponent<SectionProps & { isCardAlbumSection?: boolean }> {
  /** The owner's are the shared models, which the settings change. */
  private readonly albums = new SavedValue<readonly (AlbumRecord | AlbumModel)[]>(
    listNames.albums(this.props.user.id, this.props.isCardAlbumSection),
    [],
  );

  /**
   * Props are read when the request is made. A null skinId stands for the main profile.
   */
  Fetch = {
    Default: () => {
      const { user, skinId, isCardAlbumSection } = this.props;
      const load = isCardAlbumSection ? Api.Vault.GetCardAlbums : Api.User.GetAlbums;
      return askUpToDate(() => load({ userId: user.id, skinId }));
    },
  };

  /**
   * The own list has to pass through AlbumStore, because handleManage hands on AlbumModel
   * instances and filters out plain records.
   */
  HandleFetch: FetchHandlers<UserAlbumSection> = {
    Default: ({ albums }) => {
      const { isConfigurable, isCardAlbumSection } = this.props;
      if (!isConfigurable) this.albums.Set(albums);
      else
        this.albums.Set(isCardAlbumSection ? AlbumStore.AddCardAlbums(albums) : AlbumStore.AddAlbums(albums));
    },
  };

  /**
   * Ends early without an album. From there the two kinds part: a new gallery reloads this list
   * and is opened at once, while an ordinary album needs nothing more here.
   */
  private async create() {
    const { user, isCardAlbumSection } = this.props;
    const { album } = await ModalStore.Modals.CreateAlbum({ isCardAlbumSection });
    // A new album has had this section built anew.
    if (!album || !isCardAlbumSection) return;
    // Not awaited, so the gallery opens while the list is still loading. The updating flag is set
    // before the gallery opens, so it already holds when that screen first reads it.
    this.Request();
    AlbumStore.SetIsUpdatingGallery(true);
    openAlbum({ ...album, user, isCardAlbum: true });
  }

  /**
   * An arrow function, because the header calls it without its instance. The key is raised once
   * the modal is done, whatever was or wasn't changed in it, so the section then loads again.
   */
  private readonly handleManage = async () => {
    const { isCardAlbumSection } = this.props;
    const albums = this.albums.Value.filter((album) => album instanceof AlbumModel);
    await ModalStore.Modals.ManageAlbums({ isCardAlbumSection, albums });
    // By key: after a change of settings another section stands in this one's place.
    if (isCardAlbumSection) ProductStore.IncrementCardAlbumKey();
    else ProductStore.IncrementAlbumKey();
  };

  override render() {
    const { user, isConfigurable, isCardAlbumSection } = this.props;
    // Visitors see nothing while the list is empty, not even a failed load. The owner keeps the
    // header, as its Create button is the way to a first album.
    if (!isConfigurable && this.albums.Value.length === 0) return null;
    const load = this.Load();
    return (
      <View testID={isCardAlbumSection ? 'galleries' : 'albums'}>
        <UserSectionHeader
          header={isCardAlbumSection ? 'Galleries' : 'Albums'}
          viewMoreText="Manage"
          onViewMore={isConfigurable ? this.handleManage : null}
        >
          {isConfigurable && <IconTextButton text="Create" icon="plus" onPress={() => void this.create()} />}
        </UserSectionHeader>
        {load.HasFailed ? (
          <LoadFailed isInline load={load} style={styles.failed} />
        ) : (
          <HorizontalScrollView contentContainerStyle={styles.tiles}>
            {this.albums.Value.map((album) => (
              <UserVaultAlbumTile
                key={album.id}
                album={album}
                user={user}
                isCardAlbumSection={isCardAlbumSection}
              />
            ))}
          </HorizontalScrollView>
        )}
      </View>
    );
  }
}

/**
 * Four less than the screen's padding, because each tile adds 4 at its own sides. The first cover
 * thus lines up with the header.
 */
const styles = StyleSheet.create({
  tiles: { paddingHorizontal: StyleConstants.ScreenPadding - 4 },
  failed: { paddingHorizontal: StyleConstants.ScreenPadding },
});
