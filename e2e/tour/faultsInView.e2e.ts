/*
 * Breaks gallery pages on purpose and checks that the functions run in the page report each break.
 * Both tests begin with an untouched page and expect empty findings, so what is found later comes
 * from the change just made.
 */
import { expect } from '@playwright/test';
import { test } from '../test';
import { faultsInView } from './faultsInView';
import { misfitsInView } from './misfitsInView';

// Were it blind to the app's own markup, the whole tour would pass.
test('the tour sees spinners, broken texts and nameless buttons, unless they are staged or covered', async ({
  app,
  page,
}) => {
  const faults = () => page.evaluate(faultsInView);
  await app.start({ path: '/_gallery/states' });
  const none = { brokenTexts: [], nameless: [], spinners: 0, failedLoads: 0 };
  expect(await faults()).toEqual(none);

  await app.button('All pages').evaluate((button) => button.removeAttribute('aria-label'));
  expect((await faults()).nameless).toHaveLength(1);

  await page
    .getByTestId('staged')
    .first()
    .evaluate((section) => section.removeAttribute('data-testid'));
  expect((await faults()).spinners).toBeGreaterThan(0);

  const brokenTexts = ['Hello undefined', 'NaN%', 'by [object Object]'];
  await app.openModal('Menu', { options: [...brokenTexts, 'Nancy'].map((label) => ({ id: label, label })) });
  // The open menu covers the page, so the nameless button and the bared spinner from above no
  // longer count. "Nancy" must stay out too: the pattern looks for "NaN" with a capital at its
  // end.
  await expect.poll(faults).toEqual({ ...none, brokenTexts });
});

test('the tour sees texts that are cut, off the page or under another', async ({ app, page }) => {
  await app.start({ path: '/_gallery' });
  const text = page.getByText('auctions', { exact: true });
  const misfitsWith = async (style: string) => {
    await text.evaluate((element, style) => element.setAttribute('style', style), style);
    return page.evaluate(misfitsInView);
  };
  const none = { cut: [], offPage: [], overlapping: [] };
  // Each call replaces the whole style attribute, so the breaks do not add up.
  expect(await misfitsWith('')).toEqual(none);
  expect(await misfitsWith('max-width: 50px')).toEqual({ ...none, cut: ['auctions'] });
  expect(await misfitsWith('left: -30px')).toEqual({ ...none, offPage: ['auctions'] });
  expect(await misfitsWith('left: 160px')).toEqual({ ...none, overlapping: ['auctions | badges'] });
});
