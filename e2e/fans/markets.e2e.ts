import { expect } from '@playwright/test';
import { sumBy } from 'es-toolkit';
import { Balances } from '../../backend/currency/Balances';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a prediction is bought, half cashed out, and settled with its game', async ({ app, page, backend }) => {
  const { accounts, schedule } = backend.world;
  // The game's end pays its contests too.
  const booked = () => backend.world.of(Balances).transactions.of(accounts.asked(seeded.users.theo));
  const profit = () => sumBy(booked(), ({ type, value }) => (type === 'prediction' ? value : 0));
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
  const received = (profit() + 100).toLocaleString('en-US');
  await expect(page.getByTestId('ticket').filter({ hasText: `${received}Received` })).toBeVisible();
});
