/*
 * Shows the stat leaders of a sport under a sport switcher. The fetch brings the filter options of
 * that sport, HandleFetch builds a LeaderFilters from them, and FilteredLeaders takes over from
 * there. Changing the sport runs the same path again with fewer wishes.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { RankingEntities, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { hasFeaturesFor } from '@/features/standings/hasFeaturesFor';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { FilteredLeaders } from './FilteredLeaders';
import { LeaderFilters, type LeaderOptions } from './LeaderFilters';

@FetchEnabled
@observer
export class StatLeadersScreen extends ScreenComponent<ScreenProps<'StatLeaders'>> {
  /**
   * Has to stay above the fields that read it, as class fields are set in the order they are
   * written.
   */
  private readonly params = this.props.route.params ?? {};
  private readonly type = this.params.type ?? RankingEntities.Player;
  private wishes = this.params;
  @observable private accessor sport: SportTypes = this.params.sport ?? HomeStore.Sport;
  /**
   * Observing the reference is enough, since LeaderFilters makes its own choices observable.
   */
  @observableRef private accessor filters: LeaderFilters | null = null;

  Fetch = {
    Default: (): Promise<LeaderOptions> =>
      this.type === RankingEntities.Player
        ? Api.Player.GetStatLeaderSeasons({ sport: this.sport, mode: this.params.mode })
        : Api.Team.GetStatLeaderSeasons({ sport: this.sport }),
  };

  HandleFetch: FetchHandlers<StatLeadersScreen> = {
    Default: (options) => {
      this.filters = new LeaderFilters(options, this.wishes);
    },
  };

  /**
   * The sport has to be set before Request, because Fetch reads it. Emptying filters takes away
   * the menus of the old sport.
   */
  @actionBound private handleSportChange(sport: SportTypes) {
    this.sport = sport;
    this.filters = null;
    // The season and type from the route carry over to the new sport. Stat and conference are left
    // to the defaults in its options.
    this.wishes = { season: this.params.season, seasonType: this.params.seasonType };
    this.Request('Default', { isReset: true });
  }

  override render() {
    const { sport, type, filters } = this;
    return (
      <>
        <SportSwitcher
          selectedSport={sport}
          onChange={this.handleSportChange}
          sportFilter={hasFeaturesFor(type)}
        />
        <Loaded load={this.Load()} placeholder={null}>
          {() =>
            filters && <FilteredLeaders filters={filters} sport={sport} type={type} mode={this.params.mode} />
          }
        </Loaded>
      </>
    );
  }
}
