/*
 * Lists what a user or a skin follows, with a sport switcher and a search, and lets the owner
 * reorder, drop and add. `Favorites` holds the state; this screen fetches into it, turns its
 * `Shown` entries into rows and sends new orders back through its `Save`. Dragging and the arrows
 * both end in `saveOrder`. A change of sport and the return from adding both end in `loadAnew`,
 * which empties the list before it asks again.
 */
import { actionBound, computed } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { FavoriteRecord, FollowRecord } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { inOrderOf } from '@/core/tools/inOrderOf';
import { StringTools } from '@/core/tools/StringTools';
import { askUpToDate, whenSaved } from '@/core/tools/Unsaved';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Favorites, keyOf, TopCount } from './Favorites';

interface UserFavoritesModalProps extends ModalProps {
  userId: Id;
  /** The one to begin with; without it, all. */
  sport?: SportTypes | null;
  /** Lists and changes the favourites of this skin. */
  skinId?: Id | null;
  /** They are the signed-in user's own. */
  isConfigurable?: boolean;
}

/**
 * A feed row uses `type` for the kind of row, so the kind of favourite moves to `entityType`. The
 * id is the full key with the sport, so one player followed in two sports gives two distinct rows.
 */
function rowOf(favorite: FavoriteRecord): FeedItem {
  const { type: entityType, name: label, ...rest } = favorite;
  return { ...rest, type: 'FollowEntity', id: keyOf(favorite), entityType, label };
}

/** What somebody follows. Their owner can reorder them here, drop some and add more. */
@FetchEnabled
@observer
export class UserFavoritesModal extends ScreenComponent<UserFavoritesModalProps> {
  /**
   * `Favorites` keeps the props object of this moment as its owner, so a later change of `userId`
   * or `skinId` would not reach it.
   */
  private readonly favorites = new Favorites(this.props, this.props.sport);
  private readonly list = createRef<DraggableList<FavoriteRecord>>();

  Fetch = { Default: () => askUpToDate(() => Api.User.GetUserFollowing(this.subject)) };

  HandleFetch: FetchHandlers<UserFavoritesModal> = {
    Default: ({ following }) => this.favorites.Set(following ?? []),
  };

  /**
   * Built anew at each read, so it carries the sport chosen at that moment. Code that waits in
   * between has to take it beforehand.
   */
  private get subject() {
    const { userId, skinId } = this.props;
    return { userId, skinId, sport: this.favorites.sport };
  }

  /**
   * No sport reads as "All", and a sport without a display entry is shown by its own value.
   */
  private get label() {
    const { sport } = this.favorites;
    return sport ? (SportTypeDisplay[sport]?.label ?? sport) : 'All';
  }

  /**
   * Made one to one from `Shown`, so rows and the list's `entities` agree in order and length.
   * Filtering or sorting only one of them would make a drag move the wrong entry.
   */
  @computed private get rows() {
    return this.favorites.Shown.map(rowOf);
  }

  /**
   * The sport is set first because the request takes it from `subject`.
   */
  @actionBound private changeSport(sport: SportTypes | null) {
    this.favorites.SetSport(sport);
    this.loadAnew();
  }

  private loadAnew() {
    this.favorites.Set([]);
    void this.Request('Default', { isReset: true });
  }

  private async saveOrder(ordered: readonly FavoriteRecord[]) {
    // Taken before anything is awaited, so the order is sent for the sport it was made in, even if
    // the switcher is used meanwhile.
    const { subject } = this;
    // The priority is the place in the list, counted from zero, and replaces the one an entry had:
    // three entries get 0, 1 and 2.
    const followingPriority = ordered.map((each, priority) => ({ ...each, priority }));
    const inOrder = inOrderOf<FollowRecord>(ordered, keyOf);
    // On the profile, too.
    const shown =
      !subject.skinId && AuthStore.ShowInfo(({ following = [] }) => ({ following: inOrder(following) }));
    const answer = await this.favorites.Save(ordered, () =>
      Api.User.UpdateFollowingPriority({ ...subject, followingPriority }),
    );
    // For a skin `shown` is false and there is nothing to end. Otherwise a null answer counts as a
    // failed save.
    if (shown) shown.end(answer !== null);
  }

  /**
   * What arrives here is saved as the whole order. That is why dragging is switched off during a
   * search, when the list holds just the matches.
   */
  private readonly reorder = ({ newEntities }: { newEntities: FavoriteRecord[] }) =>
    void this.saveOrder(newEntities);

  /**
   * `WithInTop` works on the full list and not on the matches, so the arrow can be used during a
   * search without losing the other entries.
   */
  private readonly moveIntoTop = (follow: FollowRecord) => {
    void this.saveOrder(this.favorites.WithInTop(follow));
    this.list.current?.scrollToTop();
    ToastStore.Success({ message: `Moved into "${this.label} Top ${TopCount}"` });
  };

  /**
   * With "All" chosen the sport is null, and the modal then begins with the sport of Home. The
   * list is loaded anew once the modal is done, whatever was pressed in it.
   */
  private readonly addMore = async () => {
    const { sport, skinId } = this.subject;
    await ModalStore.Modals.Favorite({ showInstructions: false, sport, header: 'Add favorites', skinId });
    void (skinId ? AuthStore.GetSkins() : AuthStore.GetMe());
    this.loadAnew();
    // Until then the server does not list what was added a moment ago.
    if (await whenSaved()) void this.Request('Default', { isRefresh: true, silentRefresh: true });
  };

  override render() {
    const { isConfigurable = false, skinId, onClose } = this.props;
    const { favorites, label, rows } = this;
    // `following` ignores the search while the rows obey it. The search field depends on
    // `following`, so it stays when nothing matches. During a search `minBumpIndex` is 0, because
    // a row's index among the matches does not tell its place in the full order.
    const { following, sport, query, searchQuery } = favorites;
    const load = this.Load();
    const summary = `${StringTools.AddCommaToInteger(rows.length)} in "${label}"`;
    return (
      <DraggableList
        ref={this.list}
        header="Favorites"
        onClose={onClose}
        items={rows}
        entities={favorites.Shown}
        onUpdateEntities={this.reorder}
        isConfigurable={isConfigurable && !searchQuery && load.HasLoaded}
        feedKey={`${sport}_${searchQuery}`}
        dragInstructions={following.length > 0 ? `Drag on the grip lines to re-order "${label}"` : null}
        instructions={
          following.length > TopCount
            ? `Press the arrows to move into "${label} Top ${TopCount}"`
            : 'Press "Add more" above to add favorites'
        }
        extra={{
          skinId,
          showFollowButton: isConfigurable,
          onFollowToggled: favorites.Toggle,
          onBumpToTop: isConfigurable ? this.moveIntoTop : undefined,
          minBumpIndex: searchQuery ? 0 : TopCount,
        }}
      >
        <SportSwitcher includeAll selectedSport={sport} onChange={this.changeSport} />
        <View style={styles.summary}>
          <KivoText bold>{load.HasLoaded ? summary : label}</KivoText>
          {isConfigurable && <PrimaryButton text="Add more" onPress={() => void this.addMore()} />}
        </View>
        <Loaded load={load}>
          {() =>
            following.length > 0 && (
              <SearchInput
                placeholder={`Search "${label}"`}
                value={query}
                onChangeText={favorites.SetQuery}
                style={styles.search}
              />
            )
          }
        </Loaded>
      </DraggableList>
    );
  }
}

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  summary: { ...Row, justifyContent: 'space-between', height: 56, paddingHorizontal: ScreenPadding },
  search: { marginHorizontal: ScreenPadding },
});
