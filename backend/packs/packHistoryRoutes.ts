/*
 * Serves the asker's own opened packs of one sport's season, newest first, in pages that go back
 * from the `before` time. `Packs` gives everybody's, which are narrowed to the asker's here.
 */
import type { ShopFeedItem } from '../../src/api/records/cards';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { pageBefore } from '../paging';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted, seasonOf } from '../wording';
import { Packs, packFeedItemOf } from './Packs';

export function packHistoryRoutes(route: Route, world: World): void {
  route(
    'GET /collectingpacks/:sport/season/:season/packhistory',
    ({ account, params, query }): { packs: ShopFeedItem[]; detailDisplay: string } => {
      const { sport, season } = params;
      const all = world.of(Packs).opened({ sport: sport as SportTypes, season });
      // The count below is taken from this whole list, so it stays the same from page to page.
      const own = all.filter(({ opener }) => opener === account);
      return {
        packs: pageBefore(own, query.before).map(packFeedItemOf),
        detailDisplay: `${seasonOf(sport, season)} · ${counted(own.length, 'pack')}`,
      };
    },
  );
}
