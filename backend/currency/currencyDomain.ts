/*
 * Serves an account's virtual currency: its ledger and held amounts from Balances, and prices,
 * checkout pages and receipts from CurrencyShop. The ledger continues past the booked transactions
 * into earlier ones that pastTransactions works out on the spot. Checkout takes two steps: a POST
 * begins one and answers with the address of its page, and a POST to that address pays.
 */
import { sumBy } from 'es-toolkit';
import type { RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type { BalanceHold, CurrencyInfo, CurrencyTransaction } from '../../src/api/records/currency';
import type { Account } from '../accounts/Account';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { withCommas } from '../wording';
import { Balances } from './Balances';
import { CurrencyShop, type ShopTerms } from './CurrencyShop';
import { checkoutPage } from './checkoutPage';
import { pastTransactions } from './pastTransactions';

const pageSize = 20;
const html = 'text/html; charset=utf-8';

function ledgerRoutes(route: Route, world: World): void {
  const balances = world.of(Balances);
  const shop = world.of(CurrencyShop);

  function* historyOf(account: Account): Generator<CurrencyTransaction> {
    const booked = balances.transactions.of(account);
    yield* booked;
    // What is not explained by the booked entries is the opening balance. With 1200 now and +500
    // and -100 booked, 800 is left for pastTransactions to account for; at 0 or less it yields
    // nothing.
    const since = sumBy(booked, ({ value }) => value);
    yield* pastTransactions(world, account, account.user.virtualCurrencyBalance - since);
  }

  route(
    'GET /virtualcurrencyfeed',
    ({
      account,
      query: { before, beforeCreatedAt },
    }): { items: CurrencyTransaction[]; info: CurrencyInfo } => {
      // Nothing is computed until the spread below, and no more than a page needs. Ids are
      // compared as numbers, since as text "999" would come after "1000"; types other than 'vc'
      // are paged by time instead.
      const items = historyOf(account)
        .filter(({ type, id, createdAt }) =>
          type === 'vc'
            ? !before || Number(id) < Number(before)
            : !beforeCreatedAt || createdAt < beforeCreatedAt,
        )
        .take(pageSize);
      return { items: [...items], info: shop.infoFor(account) };
    },
  );

  route('GET /virtualcurrencybalanceholds', ({ account }): { holds: BalanceHold[] } => ({
    holds: balances.holdsOf(account).map((hold) => ({ ...hold, value: withCommas(hold.value) })),
  }));
}

function shopRoutes(route: Route, world: World): void {
  const shop = world.of(CurrencyShop);

  route('GET /virtualcurrencyinfo', ({ viewer }): { info: CurrencyInfo } => ({ info: shop.infoFor(viewer) }));

  route('POST /virtualcurrencycheckout', ({ account, body, request }): { url: string } => {
    const id = shop.beginCheckout(account, body<{ priceId: string }>().priceId);
    return { url: `${request.protocol}://${request.host}/checkout/${id}` };
  });

  route('GET /checkout/:id', ({ params, reply }): string => {
    // Built before the type is set, so a checkout that throws does not leave its error marked as
    // HTML.
    const page = checkoutPage(shop.checkout(params.id));
    reply.type(html);
    return page;
  });

  route('POST /checkout/:id', ({ params, reply }): string => {
    const page = checkoutPage(shop.pay(params.id));
    reply.type(html);
    return page;
  });

  route('POST /appleinapppurchase', ({ account, body }): RefusableAnswer => {
    const { receipt, productId, transactionId } = body<Record<string, string>>();
    // A missing or empty field ends the chain before redeem is called.
    return receipt && productId && transactionId && shop.redeem(account, productId, transactionId)
      ? { success: true, message: 'Thank you! Your balance is up to date.' }
      : { success: false, message: 'That receipt is not valid.' };
  });

  route('POST /logpurchasedata', (): SuccessAnswer => ({ success: true }));
}

function devRoutes(route: Route, world: World): void {
  // Changes the shop's own terms in place: fields absent from the body keep their value, and the
  // answer shows all of them.
  route(
    'POST /_dev/currency',
    ({ body }): ShopTerms => Object.assign(world.of(CurrencyShop).terms, body<ShopTerms>()),
  );
}

export const currencyDomain: Domain = { routes: [ledgerRoutes, shopRoutes], devRoutes: [devRoutes] };
