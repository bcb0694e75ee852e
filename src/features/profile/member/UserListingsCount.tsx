/*
 * Fetches how many open listings a member has and shows the number as a figure that opens them.
 * `Fetch` sends the request, `HandleFetch` takes its answer under the same key, and the observed
 * count set there draws the figure.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Navigation } from '@/navigation/Navigation';
import { UserFigure, type UserFigureLook } from '@/shared/people/UserFigure';
import { Icon } from '@/ui/icons/Icon';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface UserListingsCountProps extends Pick<UserFigureLook, 'style'> {
  /**
   * Narrower than the figure's own `user`, since the request needs an id: the header mounts this
   * only once it has a record.
   */
  user: UserRecord;
}

/** How many cards a member has on the marketplace. Nothing until there are some. */
@FetchEnabled
@observer
export class UserListingsCount extends ScreenComponent<UserListingsCountProps> {
  /**
   * Starting at zero makes a running load, a failed first load and a true zero look alike: nothing
   * is drawn.
   */
  @observable private accessor listingCount = 0;

  /**
   * The id is read from the props when the request is made, not when the component is built.
   */
  Fetch = { Default: () => Api.Collecting.GetUserOpenListingCount({ userId: this.props.user.id }) };

  HandleFetch: FetchHandlers<UserListingsCount> = {
    Default: ({ count }) => {
      this.listingCount = count;
    },
  };

  override render() {
    const { user, style } = this.props;
    if (!this.listingCount) return null;
    const open = () => Navigation.UserMarketplaceListings.Push({ userId: user.id });
    return (
      <UserFigure
        user={user}
        value={this.listingCount}
        label="Listings"
        fontSize={21}
        onPress={open}
        style={style}
      >
        <Icon name="gavel" size={14} fill={ThemeStore.Colors.Primary} />
      </UserFigure>
    );
  }
}
