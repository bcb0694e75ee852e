/*
 * Takes an offer through both accounts on one page: ines offers, mara counters with 95, and ines
 * accepts. The backend supplies the balances before and after, the amount held, and the card's
 * owner. A second test opens a seeded trade and counts its cards.
 */
import { expect } from '@playwright/test';
import { Cards } from '../../backend/cards/Cards';
import { Balances } from '../../backend/currency/Balances';
import { Offers } from '../../backend/offers/Offers';
import { seeded } from '../../backend/seeded';
import { CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('offer, counter, accept: card and Zib change hands', async ({ app, page, backend: { world } }) => {
  const [mara, ines] = [seeded.users.mara, seeded.users.ines].map((id) => world.accounts.asked(id));
  const card = world.of(Cards).asked(seeded.cards.sevenCopies);
  // A function, so that the poll at the end reads the balances afresh and not those of the start.
  const balances = () => [mara, ines].map(({ user }) => user.virtualCurrencyBalance);
  const [maras, iness] = balances();
  // A locator searches anew at each use, so this one serves whichever account is signed in.
  const offer = page.getByTestId('offer').first();

  await app.start({ user: 'ines', path: '/_gallery' });
  const listingType = CardMarketplaceListingTypes.Card;
  const form = await app.openModal('CreateCardMarketplaceListing', {
    listingType,
    cardId: card.id,
    type: 'offer',
  });
  await expect(page.getByText('Median')).toBeVisible();
  await app.press('Offer');
  expect(await form.answer()).toMatchObject({ confirmed: true });
  // Making the offer must already set Zib aside, long before anybody accepts.
  expect(world.of(Balances).held(ines)).toBeGreaterThan(0);

  await app.signIn('mara');
  await app.openScreen('UserMarketplaceOffers');
  await expect(offer).toContainText('ines');
  await offer.getByRole('button', { name: 'Counter' }).click();
  // The amount is entered digit by digit: 9, then 5, makes 95.
  await app.press('9');
  await app.press('5');
  await app.press('Confirm');
  await app.press('Yes');
  await expect(offer).toContainText('Waiting for ines to answer');

  await app.signIn('ines');
  // The number of offers serves as the id of the latest one, which holds as long as ids count up
  // from 1 without gaps.
  await app.openScreen('CardMarketplaceOffer', { offerId: world.of(Offers).all.length });
  await app.press('Accept');
  await expect(page.getByText(/^Pay 95 Zib/)).toBeVisible();
  await app.press('Yes');
  await expect(page.getByTestId('offer').getByText('Accepted')).toBeVisible();
  // The countered price moves, not the one first offered: mara gains 95 and ines loses the same
  // 95.
  await expect.poll(balances).toEqual([maras + 95, iness - 95]);
  // Nothing may stay held for ines once the offer is settled.
  expect([card.owner.user.id, world.of(Balances).held(ines)]).toEqual([ines.user.id, 0]);
});

test('a trade of one card for six shows all seven, though its first part cannot be scrolled', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery' });
  await app.openModal('UserCardTrade', { tradeId: seeded.tradeId });
  // One card on one side and six on the other make seven labels.
  await expect(page.getByTestId('trade-strip').getByText('gave')).toHaveCount(7);
});
