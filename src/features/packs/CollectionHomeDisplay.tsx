/*
 * Loads one overview of a user's collection and derives from it the seasons and entity types of
 * the selected sport. The sport switcher and season heading write the selection, and the shop
 * below is drawn for that pair. A refresh goes two ways: the overview is requested again here,
 * while the mounted shop is told through its ref to reload itself. The selected sport is also kept
 * at module level, so a later mount starts from it.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { CollectingOverallInfo } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { Navigation } from '@/navigation/Navigation';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { EntityCollectionShop } from './shop/EntityCollectionShop';
import { ShopHeading } from './shop/ShopHeading';

/** Outlasts the home, which goes when the user signs out. */
let lastSelectedSport: SportTypes | undefined;

/** The choice of sport and season, over the shop of the two. */
@FetchEnabled
@observer
export class CollectionHomeDisplay extends ScreenComponent<{ userId: Id }> {
  @observableRef private accessor info: CollectingOverallInfo | null = null;
  @observable private accessor sport: SportTypes = lastSelectedSport ?? HomeStore.Sport;
  @observable private accessor season: Id | undefined;
  /**
   * Filled by the ref callback and observable, so the heading is drawn again once the shop has
   * mounted and its Stats button can depend on the shop's state.
   */
  @observableRef private accessor shop: EntityCollectionShop | null = null;

  Fetch = { Default: () => Api.Collecting.GetOverallInfo(this.props) };

  HandleFetch: FetchHandlers<CollectionHomeDisplay> = {
    Default: ({ info }) => {
      this.info = info;
      // Only an unset season is filled in, so a refresh keeps the user's choice. With no seasons
      // it stays undefined and no shop is drawn.
      this.season ??= this.seasonOptions[0]?.id;
    },
  };

  private get seasonOptions() {
    return this.info?.sportSeasonMap[this.sport] ?? [];
  }

  private get entityOptions() {
    return this.info?.sportEntityTypeMap[this.sport] ?? [];
  }

  /**
   * Packs need plays or box scores among the sport's entity types; with neither, the season
   * heading stands without a shop.
   */
  private get arePacksSupported() {
    const { Play, PlayerBoxScore } = ActivityEntities;
    return this.entityOptions.some(({ id }) => id === Play || id === PlayerBoxScore);
  }

  @actionBound private setSport(sport: SportTypes) {
    lastSelectedSport = sport;
    this.sport = sport;
    // Season ids belong to a sport, so the old one cannot be carried over. The new sport is set
    // first because seasonOptions reads it.
    this.season = this.seasonOptions[0]?.id;
  }

  @actionBound private setSeason(season: Id) {
    this.season = season;
  }

  /**
   * React passes null when the shop unmounts. Being bound once, the callback keeps its identity,
   * so a render alone does not detach and attach the ref again.
   */
  @actionBound private setShop(shop: EntityCollectionShop | null) {
    this.shop = shop;
  }

  /**
   * Silence applies to the overview request only; the shop gets no such flag, and is skipped while
   * none is mounted.
   */
  refresh({ isSilent = false } = {}) {
    void this.Request('Default', { isRefresh: true, silentRefresh: isSilent });
    this.shop?.onRefresh();
  }

  private renderSeason() {
    const { sport, season, seasonOptions, entityOptions, shop } = this;
    const seasonDisplay = seasonOptions.find(({ id }) => id === season)?.label;
    // The key changes with sport or season, say from 2025 to 2024, and remounts the scroll view
    // with its shop, so neither scroll position nor shop state leaks into the new pair.
    return (
      <ScreenScrollView key={`${sport}_${season}`} onRefresh={() => this.refresh()}>
        <ShopHeading
          title="Cards"
          options={seasonOptions}
          value={season}
          onChange={this.setSeason}
          style={styles.heading}
        >
          {shop && !shop.isLoading && !shop.upsellInfo && (
            <IconTextButton
              text="Stats"
              type="bigBody"
              onPress={() => Navigation.EntityCollectionStats.Push({ sport, season, seasonDisplay })}
              style={styles.stats}
            />
          )}
        </ShopHeading>
        {this.arePacksSupported && season !== undefined && (
          <EntityCollectionShop
            ref={this.setShop}
            sport={sport}
            season={season}
            seasonDisplay={seasonDisplay}
            entityOptions={entityOptions}
          />
        )}
      </ScreenScrollView>
    );
  }

  private renderHome() {
    return (
      <>
        <SportSwitcher selectedSport={this.sport} onChange={this.setSport} textStyle={styles.sport} />
        {this.entityOptions.length > 0 ? (
          this.renderSeason()
        ) : (
          <KivoText color="secondary" style={styles.unsupported}>
            Sport not supported yet.
          </KivoText>
        )}
      </>
    );
  }

  override render() {
    return <Loaded load={this.Load()}>{() => this.renderHome()}</Loaded>;
  }
}

const styles = StyleSheet.create({
  sport: { fontSize: 22, lineHeight: 40 },
  heading: { height: 32, marginTop: 4 },
  stats: { marginLeft: 'auto' },
  unsupported: { margin: StyleConstants.ScreenPadding },
});
