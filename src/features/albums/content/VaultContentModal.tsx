/*
 * Lets the user tick the albums that should hold one piece of content, add a caption and save both
 * in one request. The load brings the user's albums and those that already hold the content, and
 * merges them with what was created or ticked in the meantime. Albums, ticks and text live in
 * observable state that the option rows and the input change through actions. Saving is possible
 * once a load has succeeded and at least one album is ticked; after it succeeds, the chosen ids go
 * to onConfirm.
 */
import { partition, union, uniqBy, xor } from 'es-toolkit';
import { actionBound, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { AlbumRecord } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { AlbumContentAddButton, AlbumContentDisplay } from '@/constants/EntityDisplay';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { ContentInput } from '@/shared/comments/composer/ContentInput';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { VaultContentModalOption } from './VaultContentModalOption';

interface VaultContentModalProps extends ModalProps<{ albumIds: Id[] }> {
  contentId: Id;
  type: ActivityEntities;
  /** Of a game. */
  sport?: SportTypes;
}

/** Chooses the albums that hold a play, a game, a performance or news. */
@FetchEnabled
@observer
export class VaultContentModal extends ScreenComponent<VaultContentModalProps> {
  /**
   * Both lists are replaced and not changed in place, since observableRef watches the reference
   * alone.
   */
  @observableRef private accessor albums: AlbumRecord[] = [];
  @observableRef private accessor selectedAlbumIds: Id[] = [];
  @observable private accessor text = '';

  Fetch = {
    Default: () => {
      const { contentId, type, sport } = this.props;
      return Api.Vault.GetVaultInfo({ contentId, type, sport });
    },
  };

  HandleFetch: FetchHandlers<VaultContentModal> = {
    // An album may have been created while this was on its way.
    Default: ({ albums, contents }, { isReset }) => {
      // Missing contents count as held by no album.
      const holding = (contents ?? []).map(({ albumId }) => albumId);
      // Albums that hold the content move to the front, each group keeping its order: albums 1 and
      // 2 with the content in 2 are listed as 2, 1.
      const listed = partition(albums, ({ id }) => holding.includes(id)).flat();
      // Ticks made before the answer came are kept, unless this is a reset: 2 from the server and
      // 3 from the user give 2, 3.
      this.selectedAlbumIds = union(holding, isReset ? [] : this.selectedAlbumIds);
      // Albums already shown come first, and uniqBy keeps the first of two with the same id. With
      // 3 on screen and 2, 1 fetched, the list becomes 3, 2, 1.
      this.albums = uniqBy([...(isReset ? [] : this.albums), ...listed], ({ id }) => id);
    },
  };

  private get label() {
    return AlbumContentDisplay[this.props.type] ?? '';
  }

  /**
   * xor toggles one id: 2, 3 with 3 pressed gives 2, and pressing 3 again gives 2, 3. It is bound
   * because it is passed on as a bare function.
   */
  @actionBound private handleChoose({ id }: AlbumRecord) {
    this.selectedAlbumIds = xor(this.selectedAlbumIds, [id]);
  }

  @actionBound private handleChangeText(text: string) {
    this.text = text;
  }

  /**
   * A modal that answers without an album changes nothing.
   */
  private async createAlbum() {
    const { album } = await ModalStore.Modals.CreateAlbum({});
    if (!album) return;
    runInAction(() => {
      // The new album goes on top and is ticked at once. If a fetch has already listed it, uniqBy
      // drops the older entry.
      this.albums = uniqBy([album, ...this.albums], ({ id }) => id);
      this.selectedAlbumIds = union(this.selectedAlbumIds, [album.id]);
    });
  }

  private readonly handleSave = async () => {
    const { contentId, type, sport, onConfirm } = this.props;
    // Ids and text are read before the wait, so onConfirm reports what was sent even if a tick
    // changes meanwhile.
    const { selectedAlbumIds: albumIds, text } = this;
    // When the send does not succeed, the modal stays as it is, with ticks and text kept for
    // another try.
    if (!(await send(Api.Vault.VaultContent({ contentId, type, sport, albumIds, text })))) return;
    ToastStore.Success({ message: `${this.label} added` });
    onConfirm({ albumIds });
  };

  /**
   * Loaded draws no content of its own here. The albums are listed beside it, so one created after
   * a failed load is still visible, and the create button appears once the load has either
   * succeeded or failed.
   */
  override render() {
    const load = this.Load();
    return (
      <View style={styles.drawer}>
        <KivoText type="heading3" bold role="heading">{`Add ${this.label}`}</KivoText>
        <KivoText type="bigBody" numberOfLines={null}>
          {`Add this ${this.label.toLowerCase()} to one of your albums or create a new album.`}
        </KivoText>
        <ScrollView
          style={styles.albums}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        >
          <Loaded load={load} isInline>
            {() => null}
          </Loaded>
          {this.albums.map((album) => (
            <VaultContentModalOption
              key={album.id}
              album={album}
              isSelected={this.selectedAlbumIds.includes(album.id)}
              onChoose={this.handleChoose}
            />
          ))}
          {(load.HasLoaded || load.HasFailed) && (
            <TextButton text="Create album" onPress={() => void this.createAlbum()} style={styles.create} />
          )}
        </ScrollView>
        <ContentInput
          value={this.text}
          placeholder="Add a caption (optional)..."
          onChangeText={this.handleChangeText}
        />
        <PrimaryButton
          text={AlbumContentAddButton[this.props.type]}
          size="lg"
          // A save takes it out of every album that is not ticked, so it must be known which hold it.
          isDisabled={!load.HasLoaded || this.selectedAlbumIds.length === 0}
          onPress={this.handleSave}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  drawer: { flexShrink: 1, padding: StyleConstants.ScreenPadding, gap: StyleConstants.VerticalItemPadding },
  albums: { height: 200, flexGrow: 0 },
  create: { alignSelf: 'center', marginVertical: StyleConstants.VerticalItemPadding },
});
