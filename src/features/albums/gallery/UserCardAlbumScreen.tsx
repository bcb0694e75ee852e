/*
 * Loads one gallery, shows it, and lets its owner change it through an editor object. The shared
 * flag, the login and the list of mounted screens are boiled down to one wish, and a reaction to
 * that wish starts editing, saves or reloads. Fetched data goes to AlbumStore and, unless an edit
 * is under way, into the editor's layout, which the grid draws. Presses and sales in the grid go
 * to the editor.
 */
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { ActivityEntities, ImageSizes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { AlbumStore } from '@/models/cards/AlbumStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { ShareService } from '@/shared/sharing/ShareService';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { CardAlbumBackground } from './CardAlbumBackground';
import { GalleryEditor } from './GalleryEditor';
import { UserCardAlbum } from './UserCardAlbum';

type UserCardAlbumScreenProps = ScreenProps<'CardAlbum'> | { cardAlbumId: Id };

/** Oldest first. There is one editing flag for the whole app, and it belongs to the last of them. */
const mounted = observable.array<object>([], { deep: false });

/** One gallery. The header sets `isUpdatingGallery` to edit it, and clears it to save. */
@FetchEnabled
@ReactionEnabled
@observer
export class UserCardAlbumScreen extends ScreenComponent<UserCardAlbumScreenProps> {
  /**
   * Unset until the first load, so the owner too counts as a visitor until then, even when the
   * flag is already up.
   */
  @observable private accessor ownerId: Id | undefined;
  @observableRef private accessor frame: LayoutRectangle | null = null;

  /**
   * Navigation brings the id in the route params, the web modal as a plain prop. The editor below
   * is built from it, so this field has to be initialised first.
   */
  private readonly cardAlbumId = ('route' in this.props ? this.props.route.params : this.props).cardAlbumId;
  private readonly editor = new GalleryEditor(this.cardAlbumId);
  private readonly taker = new ScreenshotTaker();
  /**
   * Not observable, because it is read for a share and needs no new render.
   */
  private contents = { width: 0, height: 0 };
  private wasCovered = false;

  Fetch = { Default: () => Api.Vault.GetCardAlbumContent({ cardAlbumId: this.cardAlbumId }) };

  HandleFetch: FetchHandlers<UserCardAlbumScreen> = {
    Default: ({ cardAlbumInfo }) => {
      const { cards, user, numRows, numColumns, maxRows, maxColumns } = cardAlbumInfo;
      if (cards) AlbumStore.AddCardAlbums([cardAlbumInfo]);
      // An answer that arrives during an edit must not replace the layout, or unsaved changes
      // would be lost. The store has taken the record by then.
      if (this.editor.isEditing) return;
      this.ownerId = user?.id;
      // Counts of 0 become 1, so an empty gallery still has a slot to press and the card size is
      // not divided by 0. Without cards in the answer the layout is null and the empty state
      // shows.
      this.editor.layout = cards
        ? { cards, numRows: numRows || 1, numColumns: numColumns || 1, maxRows, maxColumns }
        : null;
    },
  };

  Reactions = [{ func: () => this.wish, action: this.handleWish }];

  private get wish() {
    // Being covered outranks the rest, because the flag then speaks to the screen on top. A screen
    // that is not in the list yet does not count as covered.
    if (mounted.includes(this) && mounted.at(-1) !== this) return 'covered';
    if (!AuthStore.LoggedIn || this.ownerId !== AuthStore.UserId) return 'visit';
    // For the owner, raising the flag gives edit and clearing it gives keep; keep during an edit
    // is what leads to a save.
    return AlbumStore.isUpdatingGallery ? 'edit' : 'keep';
  }

  @action override componentDidMount() {
    mounted.push(this);
  }

  /** The reactions have stopped by now, so this saves nothing. */
  @action override componentWillUnmount() {
    // Clearing the flag and leaving the list form one action, so the screen below goes straight
    // from covered to keep. Were it uncovered first with the flag still up, it would take the
    // later clearing as a wish to save.
    if (mounted.at(-1) === this) AlbumStore.SetIsUpdatingGallery(false);
    mounted.remove(this);
  }

  @actionBound private handleWish(wish: 'covered' | 'visit' | 'edit' | 'keep') {
    // Copied before the next line overwrites it: the old value tells whether the screen has just
    // been uncovered.
    const { editor, wasCovered } = this;
    this.wasCovered = wish === 'covered';
    // The editor is left as it is while covered, so an edit can go on afterwards.
    if (wish === 'covered') return;
    if (wish === 'keep' && editor.isEditing) {
      // A flag that the screen above took with it is no wish to save.
      if (wasCovered) AlbumStore.SetIsUpdatingGallery(true);
      else this.save();
      // Editing is not switched off here, since a refused save must keep it.
      return;
    }
    editor.setEditing(wish === 'edit');
    // The screen above may have been this very gallery, and changed it.
    if (wasCovered) this.Request();
  }

  private async save() {
    await this.editor.save();
    // The flag may have been raised again while the save ran, so after a success it comes down to
    // match the editor. If another screen is on top by now, the flag belongs to that one and stays
    // untouched.
    if (!this.editor.isEditing && mounted.at(-1) === this) AlbumStore.SetIsUpdatingGallery(false);
  }

  private readonly handleShare = async () => {
    // The sizes are passed as functions, so they are read when Take calls them and not before.
    // Contents of 390 by 800 give 195 by 400.
    const screenshotInfo = await this.taker.Take({
      getWidth: () => this.contents.width / 2,
      getHeight: () => this.contents.height / 2,
    });
    ShareService.ShareCardAlbum({ cardAlbumId: this.cardAlbumId, screenshotInfo });
  };

  @actionBound private handleLayout({ nativeEvent }: LayoutChangeEvent) {
    this.frame = nativeEvent.layout;
  }

  private readonly handleContentsLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    this.contents = nativeEvent.layout;
  };

  private readonly renderGallery = () => {
    const { editor, frame, cardAlbumId } = this;
    if (!editor.layout) return <EmptyState displayPhrase="Gallery not found" style={styles.notFound} />;
    // The background comes from the shared model and not from the editor, so grid edits do not
    // affect it. It is drawn after the first layout, as it needs the measured width and height.
    const gallery = AlbumStore.GetAlbum(cardAlbumId, true);
    return (
      <View style={styles.screen} onLayout={this.handleLayout}>
        {frame && gallery?.background ? (
          <CardAlbumBackground
            cardAlbum={gallery}
            width={frame.width}
            height={frame.height}
            dimension={ImageSizes.Large}
            style={styles.background}
          />
        ) : null}
        <UserCardAlbum
          layout={editor.layout}
          isEditing={editor.isEditing}
          selected={editor.selected}
          containerHeight={frame?.height}
          taker={this.taker}
          onPressSlot={editor.pressSlot}
          onSold={(place) => editor.dropCard(place)}
          onAddLine={editor.addLine}
          onContentsLayout={this.handleContentsLayout}
        />
      </View>
    );
  };

  override render() {
    return (
      <>
        <Loaded load={this.Load()}>{this.renderGallery}</Loaded>
        <ShareRequestListener
          entityType={ActivityEntities.CardAlbum}
          entityId={this.cardAlbumId}
          load={this.Load()}
          onShare={this.handleShare}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { position: 'absolute', opacity: 0.25 },
  notFound: { marginTop: 48 },
});
