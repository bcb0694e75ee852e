/*
 * Loads the user's pass for an entity and a season and keeps the page in step with the season
 * chosen. Fetch asks with the current season, and HandleFetch puts the answer into the page and
 * settles the season on one the server offers. A new choice in the content sets the season and
 * loads again by the same path.
 */
import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Season } from '@/api/records/common';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { isSameId } from '@/core/tools/isSameId';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { PassPage } from './PassPage';
import { UserPassScreenContent } from './UserPassScreenContent';

/** The user's pass of a player, a team or a sport, or the way to get it, season by season. */
@FetchEnabled
@observer
export class UserPassEntityScreen extends ScreenComponent<ScreenProps<'UserPassEntity'>> {
  /**
   * Starts as the route's value, which may be missing or a string, and is replaced by the server's
   * own form with the first answer.
   */
  @observable private accessor season = this.props.route.params.season;
  private readonly page = new PassPage();

  readonly Fetch = {
    // The season comes after the spread so that it overrides the route's, which keeps its first
    // value when the user picks another.
    Default: () => Api.UserPass.GetUserPassInfo({ ...this.props.route.params, season: this.season }),
  };

  readonly HandleFetch: FetchHandlers<UserPassEntityScreen> = {
    Default: (answer) => {
      this.page.show(answer);
      const { activeSeason, availableSeasons } = answer.info;
      // A player's page may ask for a span of which there are no passes, such as the career.
      const seasons = availableSeasons?.map(({ value, id }) => value ?? id);
      // Takes the entry from the list and not the season asked for, so '2025' becomes the number
      // 2025. Without a match the active season is used, and the old value stays only if there is
      // none.
      this.season = seasons?.find((season) => isSameId(season, this.season)) ?? activeSeason ?? this.season;
    },
  };

  private readonly reload = () => this.Request('Default', { isReset: true });

  @actionBound private handleSeasonChange({ value }: { value: Season }) {
    // Has to be set before the reload, because Fetch reads it when the request is made.
    this.season = value;
    void this.reload();
  }

  override render() {
    const { navigation } = this.props;
    return (
      <Loaded load={this.Load()}>
        {() => (
          <UserPassScreenContent
            page={this.page}
            navigation={navigation}
            season={this.season}
            onSeasonChange={this.handleSeasonChange}
            onReload={this.reload}
            onTrade={ProductStore.BumpPassPurchaseNonce}
            animateUpsell
          />
        )}
      </Loaded>
    );
  }
}
