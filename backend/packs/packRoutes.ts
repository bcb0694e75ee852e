/*
 * Quotes, sells and shows packs. The quote and the sale both get their offer from `PackShop`, one
 * from the query and the other from the body, and `sellPack` then does the charging and opening.
 * Opened packs are read back from `Packs`, and a game's remaining stock from `Reservations`.
 */
import type {
  EntityCard,
  GamePacksInfo,
  MintPackAnswer,
  PackPurchaseInfo,
} from '../../src/api/records/cards';
import { ServerHeaders } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { packRecordOf, purchaseInfoOf } from './PackOffer';
import { PackShop, type PackWish } from './PackShop';
import { Packs } from './Packs';
import { Reservations } from './Reservations';
import { type Consent, sellPack } from './sellPack';

export function packRoutes(route: Route, world: World): void {
  const shop = world.of(PackShop);

  route('GET /collectingpacks/:id', ({ account, params, query, request }): { info: PackPurchaseInfo } => {
    const isWeb = request.headers[ServerHeaders.KivoDeviceType] === 'web';
    return { info: purchaseInfoOf(shop.asked(account, params.id, query), isWeb) };
  });

  route('POST /collectingpacks/:id', ({ account, params, body }): MintPackAnswer => {
    const wish = body<PackWish & Consent>();
    // The body serves twice: as the wish that picks the offer, and as the consent whose `cost` is
    // compared with the offer's. The charge itself is the offer's cost.
    return sellPack(world, account, shop.asked(account, params.id, wish), wish);
  });

  route('GET /collectingpacks/:id/cards', ({ params, viewer }): { cards: EntityCard[] } => ({
    cards: world
      .of(Packs)
      .asked(params.id)
      .cards.map((card) => world.of(Cards).record(card, viewer)),
  }));

  route('GET /gamepacks/:gameId/sport/:sport', ({ params }): { info: GamePacksInfo } => {
    const match = world.schedule.asked(params);
    // Zero both for a sold-out game and for one that has no packs, and either way no pack is
    // listed.
    const left = world.of(Reservations).leftOf(match);
    return {
      info: {
        packs: left > 0 ? [packRecordOf(shop.ofGame(match))] : [],
        packsRemaining: left,
        remainingDisplay: left === 1 ? 'pack left' : 'packs left',
        description: 'Reserve five cards from this game, and open them on the Cards tab once it is over.',
      },
    };
  });
}
