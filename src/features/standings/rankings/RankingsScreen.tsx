/*
 * Shows the rankings of a sport in tabs, with menus for season and position. The first request
 * settles the season, the tabs and the selected one; from its answer HandleFetch builds listOf,
 * which hands each tab a paged list of its own. A change of sport, season or position drops these
 * lists and starts over, while a change of tab just picks another list.
 */
import { memoize } from 'es-toolkit';
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { OptionRecord, Season } from '@/api/records/common';
import type { RankingInfo, RankingItem } from '@/api/records/standings';
import { RankingEntities, RankingTypes, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { showIntroOnce } from '@/core/stores/showIntroOnce';
import { hasFeaturesFor } from '@/features/standings/hasFeaturesFor';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PositionSelector } from '@/shared/stats/PositionSelector';
import { Loaded } from '@/ui/feedback/Loaded';
import { Selector } from '@/ui/inputs/Selector';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { Tabs } from '@/ui/tabs/Tabs';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { RankingList } from './RankingList';

type ListOf = (ranking: string) => PagedList<RankingItem, RankingItem[]>;

/** The first page says which seasons, positions and tabs there are. From then on each tab pages for itself. */
@FetchEnabled
@observer
export class RankingsScreen extends ScreenComponent<ScreenProps<'Rankings'>> {
  /**
   * Has to stay above the fields that take their starting values from it.
   */
  private readonly params = this.props.route.params ?? {};
  private readonly entity = this.params.entity ?? RankingEntities.Player;
  @observable private accessor sport: SportTypes = this.params.sport ?? HomeStore.Sport;
  @observable private accessor season: Season | undefined = this.params.season;
  @observable private accessor ranking: string = this.params.ranking ?? RankingTypes.Tertiary;
  @observable private accessor position: string | null = null;
  @observableRef private accessor positionOptions: OptionRecord[] | undefined;
  @observableRef private accessor info: RankingInfo | undefined;
  /**
   * Null until a first answer arrives, and nothing is drawn below the switcher meanwhile. Its
   * identity also tells current lists from dropped ones.
   */
  @observableRef private accessor listOf: ListOf | null = null;

  /**
   * Reads the fields when the request is made, so they have to be set before Request is called.
   */
  Fetch = { Default: () => Api.Ranking.GetRankings({ ...this.filters, ranking: this.ranking }) };

  HandleFetch: FetchHandlers<RankingsScreen> = {
    Default: (first) => {
      // Kept until the sport changes, so an answer for a single position cannot change the menu it
      // was chosen from.
      this.positionOptions ??= first.positionOptions;
      // An answer without info leaves the seasons and tabs already known in place.
      this.info = first.info ?? this.info;
      this.season = first.info?.season ?? this.season;
      // The answer can be for another ranking than the one asked for, and the selected tab follows
      // it.
      this.ranking = first.ranking;
      // Copied after the season is settled, so that later requests match the first answer: opened
      // without a season and answered with 2025, these lists ask for 2025.
      const { filters } = this;
      // memoize keeps one list per ranking, so rendering can call listOf repeatedly without losing
      // pages or asking twice.
      const listOf: ListOf = memoize(
        (ranking: string) =>
          new PagedList({
            request: async ({ last }: Cursor<RankingItem>) => {
              // The rows of the first answer serve as the first page of their tab. The page after
              // it goes to the server, with before set to the value of the last row.
              if (!last && ranking === first.ranking) return first.items;
              const page = await Api.Ranking.GetRankings({ ...filters, ranking, before: last?.value });
              // The selection moves only if these lists are still current and the user is still on
              // this tab. A late answer would otherwise pull them away from where they have gone
              // since.
              if (page.ranking === ranking) return page.items;
              // The server has no such ranking, and names the one to show instead.
              if (this.listOf === listOf && this.ranking === ranking) this.handleTabChange(page.ranking);
              // The rows received belong to another ranking and must not appear under this one.
              return [];
            },
            itemsOf: (items) => items,
          }),
      );
      this.listOf = listOf;
    },
  };

  override componentDidMount() {
    showIntroOnce('rankings', 'kivoRankings');
  }

  /**
   * ranking is left out, as each request adds its own.
   */
  private get filters() {
    const { sport, entity, season, position } = this;
    return { sport, entity, season, position };
  }

  /**
   * Dropping listOf takes the old rows away and makes late answers of the old lists fail the check
   * in their request.
   */
  @action private reload() {
    this.listOf = null;
    this.Request('Default', { isReset: true });
  }

  /**
   * Season, position and the menus belong to the old sport. The ranking stays, so the new sport is
   * first asked for the same tab.
   */
  @actionBound private handleSportChange(sport: SportTypes) {
    this.sport = sport;
    this.season = undefined;
    this.position = null;
    this.positionOptions = undefined;
    this.info = undefined;
    this.reload();
  }

  @actionBound private handleSeasonChange({ value }: { value: Season }) {
    this.season = value;
    this.reload();
  }

  @actionBound private handlePositionChange(position: string | null) {
    this.position = position;
    this.reload();
  }

  /**
   * Nothing is requested here, as the list of the chosen tab loads its own pages.
   */
  @actionBound private handleTabChange(ranking: string) {
    this.ranking = ranking;
  }

  private renderRankings() {
    const { listOf, entity, season, ranking, info } = this;
    if (!listOf) return null;
    const isPlayer = entity === RankingEntities.Player;
    const positionOptions = this.positionOptions ?? [];
    const seasonOptions = (info?.seasons ?? []).map(({ season: value, label }) => ({ value, label }));
    // Without tabs from the server, one unlabelled tab stands for the current ranking, so its rows
    // still show. Ids become text to match ranking.
    const tabs = info?.tabs?.length
      ? info.tabs.map(({ id, label }) => ({ id: String(id), label }))
      : [{ id: ranking, label: '' }];
    return (
      <>
        {(seasonOptions.length > 0 || isPlayer) && (
          <View style={[styles.selection, ThemeStore.ItemBorderedStyle]}>
            {seasonOptions.length > 0 && (
              <Selector
                options={seasonOptions}
                selectedValue={season}
                onChange={this.handleSeasonChange}
                style={styles.selector}
              />
            )}
            {isPlayer && positionOptions.length > 1 && (
              <PositionSelector
                position={this.position}
                positionOptions={positionOptions}
                onChange={this.handlePositionChange}
                style={styles.selector}
              />
            )}
          </View>
        )}
        <Tabs tabs={tabs} value={ranking} onChange={this.handleTabChange}>
          {tabs.map(({ id }) => (
            <RankingList key={id} list={listOf(id)} entity={entity} season={season} />
          ))}
        </Tabs>
      </>
    );
  }

  override render() {
    return (
      <>
        <SportSwitcher
          selectedSport={this.sport}
          onChange={this.handleSportChange}
          sportFilter={hasFeaturesFor(this.entity)}
        />
        <Loaded load={this.Load()}>{() => this.renderRankings()}</Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  selection: { ...StyleConstants.Row, gap: 16 },
  selector: { borderBottomWidth: 0 },
});
