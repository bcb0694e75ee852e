/*
 * Serves a season's shop: its shelf of packs, and the feed of what people opened or traded. The
 * shop info lists the feed tabs by id, and the feed request sends such an id back as `type`. Packs
 * are filtered by the tab's `fits` and then sorted and paged, while trades take a path of their
 * own.
 */
import { orderBy } from 'es-toolkit';
import type { CollectionShop, ShopFeedItem } from '../../src/api/records/cards';
import { CollectingRarities, SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { pageAfter } from '../paging';
import { Passes } from '../passes/Passes';
import type { Route } from '../server/Route';
import { Trades, tradeFeedItemOf } from '../trades/Trades';
import type { World } from '../World';
import { counted } from '../wording';
import { packRecordOf } from './PackOffer';
import { PackShop } from './PackShop';
import { type OpenedPack, Packs, packFeedItemOf } from './Packs';

/**
 * A tab of the feed; `fits` decides whether a pack shows there for the person looking.
 */
interface Feed {
  id: string;
  label: string;
  fits(pack: OpenedPack, viewer: Account): boolean;
}

/**
 * The first entry is also the fallback for a missing or unknown `type`, so it should stay the one
 * that takes every pack.
 */
const feeds: Feed[] = [
  { id: 'packs', label: 'Packs', fits: () => true },
  {
    id: 'hits',
    label: 'Big hits',
    // One card of Epic rarity or above is enough; this relies on the rarities being numbered in
    // rising order.
    fits: ({ cards }) => cards.some(({ rarity }) => rarity >= CollectingRarities.Epic),
  },
  { id: 'mine', label: 'Mine', fits: ({ opener }, viewer) => opener === viewer },
];
/**
 * Kept out of `feeds` because its rows are trades, which `fits` cannot judge.
 */
const tradesFeed = { id: 'trades', label: 'Trades' };

const pageSize = 20;
/** Its shop opens with one's first pass. */
const sportOfPassHolders = SportTypes.WNBA;

export function shopRoutes(route: Route, world: World): void {
  const shop = world.of(PackShop);
  const keyOf = ({ sport, season }: Record<'sport' | 'season', string>) => ({
    sport: sport as SportTypes,
    season,
  });

  route(
    'GET /collectingpacks/:sport/season/:season/shopinfo',
    ({ account, params, query }): CollectionShop => {
      const key = keyOf(params);
      // Packs of one player or team are answered before the pass check below, so that somebody
      // without a pass can still see them.
      if (query.entityId)
        return { packs: shop.ofEntity(key, query.entityType, query.entityId).map(packRecordOf) };
      const hasPass = world
        .of(Passes)
        .of(account)
        .some(({ sport }) => sport === key.sport);
      if (key.sport === sportOfPassHolders && !hasPass)
        return {
          packs: [],
          upsellInfo: { instructions: `Get a player’s card to start opening ${key.sport} packs.` },
        };
      const offers = shop.shelf(account, key);
      // A starter pack with an objection, such as one already taken, no longer counts as free.
      const hasFreePack = offers.some(({ kind, objection }) => kind === 'starter' && !objection);
      return {
        packs: offers.map(packRecordOf),
        shopLabel: 'Packs',
        packsUpsell: hasFreePack ? 'This season’s Starter Pack is free.' : undefined,
        feedTabs: [...feeds, tradesFeed].map(({ id, label }) => ({ id, label })),
        prestige: true,
      };
    },
  );

  route(
    'GET /collectingpacks/:sport/season/:season/shopfeed',
    ({ account, params, query }): { feedItems: ShopFeedItem[]; hasMore: boolean; countString: string } => {
      // Trades are sent in one go, hence no further page.
      if (query.type === tradesFeed.id) {
        const trades = world.of(Trades).of(keyOf(params));
        const countString = trades.length > 0 ? counted(trades.length, 'trade') : '';
        return { feedItems: trades.map(tradeFeedItemOf), hasMore: false, countString };
      }
      // `before` is the number of rows already sent, not a time. With 41 packs, `before=20` gives
      // rows 21 to 40 and `hasMore`, since 40 < 41; with 40 packs that page is the last. The id
      // settles the order of packs opened at the same moment, so pages do not depend on how the
      // list was built.
      const { fits } = feeds.find(({ id }) => id === query.type) ?? feeds[0];
      const packs = world
        .of(Packs)
        .opened(keyOf(params))
        .filter((pack) => fits(pack, account));
      return {
        feedItems: pageAfter(
          orderBy(packs, ['createdAt', 'id'], ['desc', 'desc']),
          query.before,
          pageSize,
        ).map(packFeedItemOf),
        hasMore: (Number(query.before) || 0) + pageSize < packs.length,
        countString: packs.length > 0 ? `${counted(packs.length, 'pack')} opened` : '',
      };
    },
  );
}
