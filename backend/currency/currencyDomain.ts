import type { RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Balances } from './Balances';

function routes(route: Route, world: World): void {
  const credited = new Set<string>();

  route('POST /appleinapppurchase', ({ account, body }): RefusableAnswer => {
    const {
      receipt,
      productId = '',
      transactionId,
    } = body<{ receipt: string; productId: string; transactionId: string }>();
    if (!receipt || !transactionId) return { success: false, message: 'That receipt is not valid.' };
    // Stores hand a purchase over again until it is finished: it counts once.
    if (!credited.has(transactionId)) {
      world.of(Balances).book(account, Number(productId.match(/\d+$/)?.[0] ?? 100), 'Purchase');
      credited.add(transactionId);
    }
    return { success: true, message: 'Thank you! Your balance is up to date.' };
  });

  route('POST /logpurchasedata', (): SuccessAnswer => ({ success: true }));
}

export const currencyDomain: Domain = { routes: [routes] };
