/*
 * Shows a member's favorites in one row, with a menu to narrow them to a sport. They have two
 * sources: the user's record for the main profile over all sports, and a fetched list for a sport
 * or another skin. One getter decides between them, and both fetching and rendering ask it, so the
 * two agree. Managing the favorites opens a dialog, after which both sources are brought up to
 * date.
 */
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { View } from 'react-native';
import { Api } from '@/api/Api';
import type { FavoriteRecord } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { SavedValue } from '@/core/screens/SavedValue';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { askUpToDate, whenSaved } from '@/core/tools/Unsaved';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { listNames } from '@/shared/people/listNames';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { UserFollowingRow } from './UserFollowingRow';

const labelOf = (sport: SportTypes | null) => (sport ? (SportTypeDisplay[sport]?.label ?? sport) : 'All');

/** A member's first ten favourites, of all sports or of one. */
@FetchEnabled
@observer
export class UserFollowingSection extends ScreenComponent<SectionProps> {
  /**
   * Null stands for all sports.
   */
  @observable private accessor sport: SportTypes | null = null;
  @observableRef private accessor fetched: SavedValue<readonly FavoriteRecord[]> | null = null;

  Fetch = {
    Default: async () => {
      const { user, skinId } = this.props;
      // The record already has these, so an empty answer takes the place of a request. Rendering
      // does not read it in this case.
      if (this.isOnRecord) return { following: [] };
      const { sport } = this;
      return askUpToDate(() => Api.User.GetUserFollowing({ userId: user.id, sport, skinId, limit: 10 }));
    },
  };

  HandleFetch: FetchHandlers<UserFollowingSection> = {
    Default: ({ following }) => {
      const { user, skinId } = this.props;
      this.fetched = new SavedValue<readonly FavoriteRecord[]>(
        listNames.favorites(user.id, skinId),
        following ?? [],
      );
    },
  };

  /** Those of the main profile over all sports come with the user's record. */
  private get isOnRecord() {
    return !this.sport && this.props.skinId === null;
  }

  /**
   * The sport has to be set before the request, because the fetch reads it to decide what to ask
   * for.
   */
  @action private setSport(sport: SportTypes | null) {
    this.sport = sport;
    void this.Request('Default', { isReset: true });
  }

  private readonly chooseSport = async () => {
    // All sports is null in here but 'all' in the menu, since a menu closed without a choice also
    // gives no value and the two must be told apart.
    const options = [null, ...HomeStore.AvailableSports].map((sport) => ({
      label: labelOf(sport),
      value: sport ?? ('all' as const),
    }));
    const { value } = await ModalStore.Modals.Menu({ options, selectedValue: this.sport ?? 'all' });
    if (value) this.setSport(value === 'all' ? null : value);
  };

  /**
   * The signed-in user is loaded again only for the main profile, whose favorites come from that
   * record. The list itself is requested at once, and a second time if waiting for the pending
   * changes ends well.
   */
  private async openAll(sport: SportTypes | null) {
    const { user, skinId, isConfigurable } = this.props;
    await ModalStore.Modals.UserFavorites({ userId: user.id, skinId, sport, isConfigurable });
    if (isConfigurable && skinId === null) void AuthStore.GetMe();
    void this.Request();
    // Until then the server may name another ten.
    if (await whenSaved()) void this.Request();
  }

  override render() {
    const { user, isConfigurable } = this.props;
    const { sport, isOnRecord } = this;
    const following = user.following ?? [];
    const shown = isOnRecord ? following : (this.fetched?.Value ?? []);
    // A chosen sport without favorites does not count as empty; otherwise a visitor would lose the
    // whole section, and with it the menu that leads back. A fetched list counts as empty only
    // after an answer has come.
    const isEmpty = !sport && shown.length === 0 && (isOnRecord || this.HasFetched.Default);
    if (isEmpty && !isConfigurable) return null;
    // A long press opens the favorites of all sports, whereas the header opens those of the chosen
    // one.
    const row = (
      <UserFollowingRow
        following={shown}
        onLongPress={isConfigurable ? () => void this.openAll(null) : undefined}
      />
    );
    // A visitor can open the full list only if the user's record holds favorites, whichever sport
    // is chosen. The spinner and the loading wrapper are left out for favorites on record, as
    // there is nothing to wait for.
    return (
      <View testID="favorites">
        <UserSectionHeader
          header="Favorites"
          viewMoreText={isConfigurable ? 'Manage' : null}
          onViewMore={isConfigurable || following.length > 0 ? () => this.openAll(sport) : null}
        >
          <IconTextButton icon="caretDown" text={labelOf(sport)} onPress={this.chooseSport} />
          {!isOnRecord && this.Fetching.Default && <Spinner />}
        </UserSectionHeader>
        {isOnRecord ? (
          row
        ) : (
          <Loaded load={this.Load()} placeholder={null}>
            {() => row}
          </Loaded>
        )}
      </View>
    );
  }
}
