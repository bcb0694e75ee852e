/*
 * Loads a season's shop and puts its sections together: collection buttons, packs, prestige and
 * feed, or a prompt for a pass in place of them all. One request brings the packs and says which
 * sections exist; the prestige and the feed then load their own content. They are brought up to
 * date in two ways: a pull raises the nonce, which mounts them anew, while opening a pack reloads
 * them in place through their refs.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { CardPack, CollectionShop } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { CardHeight } from '@/constants/LayoutSizes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PackCarousel } from '@/shared/cards/packs/PackCarousel';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CardPrestige } from './CardPrestige';
import { CollectionButtons, type CollectionButtonsProps } from './CollectionButtons';
import { EntityCollectionShopFeed } from './EntityCollectionShopFeed';
import { PassPrompt } from './PassPrompt';
import { ShopHeading } from './ShopHeading';

/** The packs of a sport's season, with the ways to its collections, its prestige and its feed. */
@FetchEnabled
@observer
export class EntityCollectionShop extends ScreenComponent<CollectionButtonsProps> {
  /**
   * Empty until the first answer, so each section has to be checked for before it is drawn.
   */
  @observableRef private accessor sections: Omit<CollectionShop, 'packs'> = {};
  @observableRef private accessor packs: readonly CardPack[] = [];
  /**
   * Undefined until an answer brings tabs; the feed is not drawn before that.
   */
  @observable private accessor feedTab: Id | undefined;
  /** Rises with each pull, and builds the sections anew that load by themselves. */
  @observable private accessor nonce = 1;
  /**
   * Both refs are null while their section is not drawn, hence the optional calls in openPack.
   */
  private readonly prestige = createRef<CardPrestige>();
  private readonly feed = createRef<EntityCollectionShopFeed>();
  /**
   * Read once, when the component is made, so its requests and the sections that load by
   * themselves keep to one sport and season. Another season needs a new instance.
   */
  private readonly shown = { sport: this.props.sport, season: this.props.season };

  Fetch = { Default: () => Api.Collecting.GetCollectionShopInfo(this.shown) };

  /**
   * The first tab is taken just while none is set, so later answers keep the user's choice. The
   * nonce rises for a pull alone; a reload after a purchase leaves the sections mounted.
   */
  HandleFetch: FetchHandlers<EntityCollectionShop> = {
    Default: ({ packs, ...sections }, { isRefresh }) => {
      this.packs = packs ?? [];
      this.sections = sections;
      this.feedTab ??= sections.feedTabs?.[0]?.id;
      if (isRefresh) this.nonce++;
    },
  };

  get isLoading(): boolean {
    return !this.HasFetched.Default;
  }

  get upsellInfo() {
    return this.sections.upsellInfo;
  }

  /**
   * The isRefresh flag comes back to HandleFetch with the answer. A nonce going from 1 to 2 turns
   * a feed key of 5_1 into 5_2, so that feed starts over.
   */
  onRefresh() {
    void this.Request('Default', { isRefresh: true, silentRefresh: true });
  }

  /**
   * The tab is part of the feed's key, so a change mounts a new feed with its own list and does
   * not mix the items of two tabs.
   */
  @actionBound private setFeedTab(feedTab: Id) {
    this.feedTab = feedTab;
  }

  /** One that was reserved has left the shelf once it is open. Whatever the user had chosen stays. */
  private readonly openPack = async (pack: CardPack): Promise<void> => {
    const { packIdentifer, sport, season, gameId, entityId, reservationId } = pack;
    // The reloads wait for the modal's promise but not for one another. None of them passes
    // isRefresh, so the nonce stays, and with it the level and the tab in use.
    await ModalStore.Modals.PackPurchase({ packIdentifer, sport, season, gameId, entityId, reservationId });
    void this.Request();
    void this.prestige.current?.Request();
    this.feed.current?.refresh();
  };

  /**
   * Keyed by the nonce, the carousel begins anew after a pull but stays mounted after a purchase,
   * when it just gets the new packs.
   */
  private renderPacks() {
    const { shopLabel, packsUpsell } = this.sections;
    return (
      <>
        <ShopHeading title={shopLabel} />
        {packsUpsell ? (
          <View style={[styles.notice, ThemeStore.Backgrounds.Primary33]}>
            <KivoText bold centered numberOfLines={null}>
              {packsUpsell}
            </KivoText>
          </View>
        ) : null}
        <PackCarousel key={this.nonce} packs={this.packs} onPress={this.openPack} />
      </>
    );
  }

  /**
   * Upsell info replaces every other section, the collection buttons included. The feed tab is
   * compared with undefined, not tested for truth, so that an id of 0 would still show its feed.
   */
  private renderSections(buttons: CollectionButtonsProps) {
    const { shown, feedTab, nonce } = this;
    const { upsellInfo, prestige, feedTabs } = this.sections;
    if (upsellInfo) return <PassPrompt {...shown} instructions={upsellInfo.instructions} />;
    return (
      <>
        <CollectionButtons {...buttons} />
        <View style={styles.packs}>{this.renderPacks()}</View>
        {prestige ? <CardPrestige key={nonce} ref={this.prestige} {...shown} /> : null}
        {feedTabs && feedTab !== undefined && (
          <View style={styles.feed}>
            <ShopHeading
              title="Feed"
              options={feedTabs}
              value={feedTab}
              onChange={this.setFeedTab}
              hasBorder
            />
            <EntityCollectionShopFeed
              key={`${feedTab}_${nonce}`}
              ref={this.feed}
              {...shown}
              type={String(feedTab)}
            />
          </View>
        )}
      </>
    );
  }

  override render() {
    const { props } = this;
    return (
      <Loaded
        load={this.Load()}
        placeholder={
          <View style={styles.loading}>
            <Spinner />
          </View>
        }
      >
        {() => this.renderSections(props)}
      </Loaded>
    );
  }
}

/**
 * The minimum heights hold room for the packs and the feed while they have little or nothing to
 * show, so what stands below them moves less.
 */
const styles = StyleSheet.create({
  loading: { height: CardHeight, alignItems: 'center', justifyContent: 'center' },
  packs: { minHeight: CardHeight + 44 },
  notice: {
    ...StyleConstants.ItemPadding,
    marginHorizontal: StyleConstants.ScreenPadding,
    marginBottom: 12,
    borderRadius: StyleConstants.BorderRadius,
  },
  feed: { minHeight: 500 },
});
