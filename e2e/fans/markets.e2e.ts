/*
 * Follows orders on a prediction market through the app and checks them against what the backend
 * has booked. The first test takes one stake from purchase through a partial cash-out to the end
 * of the game, which it brings about itself through the schedule. The others interrupt an order on
 * its way: by a sign-in, by closing the sheet while the request is held, and by a balance that is
 * too low.
 */
import { expect } from '@playwright/test';
import { sumBy } from 'es-toolkit';
import { Balances } from '../../backend/currency/Balances';
import { seeded } from '../../backend/seeded';
import { runningListing } from '../support/runningListing';
import { submitLogin } from '../support/signIn';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a prediction is bought, half cashed out, and settled with its game', async ({ app, page, backend }) => {
  const { accounts, schedule } = backend.world;
  // The game's end pays its contests too.
  const booked = () => backend.world.of(Balances).transactions.of(accounts.asked(seeded.users.theo));
  // Reads the bookings afresh on each call and counts only those of type 'prediction', so the
  // contests paid at the game's end don't blur the sum.
  const profit = () => sumBy(booked(), ({ type, value }) => (type === 'prediction' ? value : 0));
  // Hands back the ticket it has waited for, so that a caller can click it away, as after the
  // purchase, or leave it open, as after the cash-out.
  const confirm = async (name: string, ticket: string) => {
    await expect(app.button(name)).toBeEnabled();
    await app.press(name);
    const shown = page.getByText(ticket, { exact: true });
    await expect(shown).toBeVisible();
    return shown;
  };

  await app.start({ user: 'theo' });
  await app.openScreen('PredictionMarket', { marketId: seeded.liveGame.gameId });
  await app.press(/^ALD \d+%/);
  await app.press('+100');
  await (await confirm('Buy ALD', 'Bought ALD')).click();
  await expect.poll(profit).toBe(-100);

  await app.press(/^Cash out/);
  await app.press('50%');
  await confirm('Cash out ALD', 'Cashed ALD');
  // Put away by the back button, the ticket tells the page just the same.
  await page.goBack();
  await expect(page.getByText(/^\d+ cashed out$/)).toBeVisible();

  schedule.end(schedule.asked(seeded.liveGame));
  await app.openScreen('Predictions');
  await page.getByRole('tab', { name: 'Settled' }).click();
  // Profit is net of the stake of 100, so adding 100 gives all that came back. With 48 from the
  // cash-out and 110 from the settlement, profit is -100 + 48 + 110 = 58, and the ticket has to
  // say 158.
  const received = (profit() + 100).toLocaleString('en-US');
  // The market's page below has heard of it too.
  await expect(
    page
      .getByTestId('ticket')
      .filter({ hasText: `${received}Received` })
      .last(),
  ).toBeVisible();
});

test('the amount that a guest has typed is still there after signing in', async ({ app, page }) => {
  await app.start({ user: null, path: '/_gallery' });
  await app.openScreen('PredictionMarket', { marketId: seeded.liveGame.gameId });
  await app.press(/^ALD \d+%/);
  await app.press('+50');
  await app.press('Buy ALD');
  await submitLogin(page, 'mara');
  // Nothing is typed again, so this order rests on the 50 entered as a guest.
  await app.press('Buy ALD');
  await expect(page.getByText('Bought ALD')).toBeVisible();
  await expect(page.getByText('450', { exact: true }).first()).toBeAttached();
});

test('an order whose sheet is closed while it is under way still shows on the page', async ({
  app,
  page,
}) => {
  const { promise: isAnswered, resolve: answer } = Promise.withResolvers<void>();
  // Holds the order on its way until answer() is called. The sheet can thus be closed, and the
  // page seen without predictions, while the order is surely still open.
  await page.route('**/addposition', (route) => isAnswered.then(() => route.continue()));
  await app.start({ user: 'theo' });
  await app.openScreen('PredictionMarket', { marketId: seeded.liveGame.gameId });
  await app.press(/^ALD \d+%/);
  await app.press('+100');
  await app.press('Buy ALD');
  await app.press('Close');
  await app.press('Yes');
  await expect(page.getByText('No predictions')).toBeVisible();
  answer();
  // The sheet, which may still be sliding out, shows a ticket too.
  await expect(page.getByRole('link', { name: 'ALD Foundry @ Herons' })).toBeVisible();
});

test('on a small phone a refused order or bid says why, above the price of a top-up', async ({
  app,
  page,
  backend,
}) => {
  const { world } = backend;
  const mara = world.accounts.asked(seeded.users.mara);
  // Leaves a balance of exactly 5, whatever it was: from 500 this books -495. An order of 100 then
  // has to be refused.
  world.of(Balances).book(mara, 5 - mara.user.virtualCurrencyBalance, 'Spent');
  await page.setViewportSize({ width: 320, height: 568 });
  await app.start({ path: '/_gallery' });
  const expectReason = async () => {
    // A ratio of 1 asks for the whole element inside the window, so a line cut off by the edge of
    // the small screen fails.
    await expect(page.getByText(/^Your balance is too low/)).toBeInViewport({ ratio: 1 });
    await expect(page.getByText('$4.99')).toBeInViewport({ ratio: 1 });
  };

  await app.openModal('PredictionMarketOrder', {
    marketId: seeded.liveGame.gameId,
    selectedOutcomeId: seeded.teamId,
  });
  await app.press('+100');
  await app.press('Buy ALD');
  await expectReason();
  await app.press('+50');
  // The refusal has left the amount alone: 100 and another 50 make 150.
  await expect(page.getByText('150', { exact: true })).toBeInViewport({ ratio: 1 });

  await app.openGallery();
  await app.openModal('CardMarketplaceBid', runningListing(world));
  await app.press('Place Bid');
  await expectReason();
  world.of(Balances).book(mara, 5000, 'Topped up');
  // Nothing is pressed after the top-up, so the open sheet has to drop the message by itself.
  await expect(page.getByText(/^Your balance is too low/)).toHaveCount(0);
});
