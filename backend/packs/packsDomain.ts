/*
 * Joins the shop, pack and history routes and the live item shop, keyed by its socket type, into
 * one domain.
 */
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { itemShopLive } from './itemShopLive';
import { packHistoryRoutes } from './packHistoryRoutes';
import { packRoutes } from './packRoutes';
import { shopRoutes } from './shopRoutes';

export const packsDomain: Domain = {
  routes: [shopRoutes, packRoutes, packHistoryRoutes],
  live: { [SocketTypes.ItemShop]: itemShopLive },
};
