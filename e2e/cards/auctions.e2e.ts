/*
 * Plays one auction from listing to sale on a single page that signs in first as the seller and
 * then as theo. The rival bid and the end of the auction come straight from the backend's objects,
 * and the id in the form's answer ties the page's listing to them. At the end the backend is asked
 * who owns the card and what is still held.
 */
import { expect } from '@playwright/test';
import { Cards } from '../../backend/cards/Cards';
import { Balances } from '../../backend/currency/Balances';
import { leastBidOf } from '../../backend/marketplace/Listing';
import { Listings } from '../../backend/marketplace/Listings';
import { seeded } from '../../backend/seeded';
import { CardMarketplaceListingTypes, SocketTypes } from '../../src/constants/SharedConstants';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('one account lists a card, and another is outbid, bids again and wins it', async ({
  app,
  page,
  backend,
}) => {
  const { world } = backend;
  const cardId = seeded.cards.sevenCopies;
  const [theo, ines] = [seeded.users.theo, seeded.users.ines].map((id) => world.accounts.asked(id));
  const listings = world.of(Listings);
  await app.start();
  const form = await app.openModal('CreateCardMarketplaceListing', {
    listingType: CardMarketplaceListingTypes.Card,
    cardId,
  });
  await page.getByRole('switch').click();
  const price = page.getByRole('slider', { name: 'Price' });
  // A scroll that starts on the slider leaves the price where it was.
  await app.drag(price, { y: -80 });
  await expect(page.getByRole('alert')).toHaveText('Price must be higher than the starting bid');
  // A click lands in the middle of the slider and sets a price that clears the alert, which the
  // drag has to leave standing.
  await price.click();
  await expect(page.getByRole('alert')).toBeHidden();
  await app.press('List Card');
  const created = (await form.answer()).listing as { id: number };
  const listing = listings.asked(created.id);

  await app.signIn('theo');
  await app.settle();
  await app.openScreen('CardMarketplaceListing', { listingId: listing.id });
  await app.press('Bid');
  await expect(app.button('Place Bid')).toBeVisible();
  // Ines bids while theo's bid page is already open, so his first press comes too late. The least
  // bid is worked out again afterwards and names the amount that beats hers.
  listings.bid(listing, ines, leastBidOf(listing));
  await app.press('Place Bid');
  await expect(page.getByText(`Bid at least ${leastBidOf(listing)} Zib.`)).toBeVisible();
  // While the button is busy, a second press could be taken for part of the first.
  await expect(app.button('Place Bid')).not.toHaveAttribute('aria-busy');
  await app.press('Place Bid');
  await expect(page.getByRole('img', { name: 'You are the top bidder' })).toBeVisible();

  // The page learns of the end through its live subscription, so ending the listing before that is
  // heard could go unnoticed.
  await expect
    .poll(() => world.live.isHeard(SocketTypes.CardMarketplaceListing, { topic: listing.id }))
    .toBe(true);
  listings.end(listing);
  await expect(page.getByTestId('listing').getByText('theo', { exact: true }).last()).toBeVisible();
  expect(world.of(Cards).asked(cardId).owner).toBe(theo);
  // The loser's Zib must be released and the winner's spent, so neither has anything held.
  expect([theo, ines].map((bidder) => world.of(Balances).held(bidder))).toEqual([0, 0]);
});
