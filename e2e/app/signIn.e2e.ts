/*
 * Walks through signing up, logging in and changing an account, with the backend in the same
 * process so that tests can read the codes it sent. Many tests begin as a guest, do something that
 * needs an account, log in, and expect to find that very thing done or still filled in. The small
 * helpers at the top find the field or button in view and fetch the latest code. A code has to be
 * read after the step that sends it.
 */
import { expect, type Page } from '@playwright/test';
import { Codes } from '../../backend/accounts/Codes';
import { examplePlay } from '../../backend/onboarding/onboardingDomain';
import { referralCodeOf } from '../../backend/referrals/Referrals';
import { seeded } from '../../backend/seeded';
import type { Backend } from '../../backend/startBackend';
import { chooseRow } from '../support/chooseRow';
import { submitLogin } from '../support/signIn';
import { test } from '../test';

test.use({ timezoneId: 'America/Toronto', playEveryMs: 0 });

// Earlier steps stay mounted beneath the one in view.
const field = (page: Page, name: string) => page.getByPlaceholder(name, { exact: true }).last();
/**
 * Takes the last match for the same reason as the field above: an earlier step may hold a button
 * of the same name.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/** As a phone's number pad gives them in Cairo. */
const inArabicDigits = (digits: string) =>
  digits.replace(/\d/g, (digit) => '٠١٢٣٤٥٦٧٨٩'.charAt(Number(digit)));
/**
 * Counts from the newest code: 1 is the last one sent, 2 the one before. Without such a code it
 * gives an empty text, so callers first wait for a sign that one was sent.
 */
const lastCode = ({ world }: Backend, back = 1) => world.of(Codes).all.at(-back)?.code ?? '';

/**
 * Finishes a sign-up or a reset from the step that asks for the code. It waits for the code field
 * before it reads the code, as an earlier read could return an older one. The last line waits
 * until no password field is left, so callers go on with the sheet closed.
 */
async function enterCodeAndPassword(page: Page, backend: Backend, button: string) {
  await expect(field(page, '00000')).toBeVisible();
  await field(page, '00000').fill(lastCode(backend));
  await field(page, '00000').press('Enter');
  await expect(page.getByText('Create a Password')).toBeVisible();
  await field(page, 'Password').fill('a new password');
  await press(page, button);
  await expect(page.getByPlaceholder('Password')).toHaveCount(0);
}

test('a newcomer finds an address taken, signs up by phone, and is led to the first steps', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await field(page, 'Username').fill('nova');
  await field(page, 'Username').press('Enter');
  await field(page, 'Email').fill('mara@kivo.example');
  await field(page, 'Email').press('Enter');
  // The refusal leaves the newcomer on the same step, where the Phone tab offers another way on
  // with the name already given.
  await expect(page.getByText('Email is already in use. Please log in.')).toBeVisible();
  await page.getByRole('tab', { name: 'Phone' }).click();
  await field(page, 'Phone Number').fill('(312) 555-0199');
  await press(page, 'Next');
  await expect(page.getByText('+1 3125550199')).toBeVisible();
  await enterCodeAndPassword(page, backend, 'Sign up');
  // The number is typed with brackets and a dash and shown with +1, but the account is found by
  // its ten digits alone.
  expect(backend.world.accounts.find('3125550199')?.user.userName).toBe('nova');

  const { team } = backend.world.schedule.asked(seeded.liveGame).home;
  await page.getByRole('dialog').getByText(`${team.name}`).click();
  // The click on the team must reach the backend before Next, because the example play is chosen
  // by the team followed.
  await expect.poll(() => backend.world.accounts.find('nova')?.user.following).toHaveLength(1);
  // Set up before the press that causes the request. The check for GET passes over a preflight
  // request, which has the same address but no play in its reply.
  const example = page.waitForResponse(
    (reply) => reply.url().includes('/userfavoritetopplay') && reply.request().method() === 'GET',
  );
  await press(page, 'Next');
  expect((await (await example).json()).play.teamId).toBe(team.id);
  await expect(page.getByText('Reactions - press one!')).toBeVisible();
});

test('a refused login leads through a password reset into the account', async ({ page, backend }) => {
  await page.goto('/');
  await submitLogin(page, 'ines', 'forgotten');
  await expect(page.getByText('That login and password do not match.')).toBeVisible();
  await press(page, 'Forgot password?');
  await field(page, 'Username or email').fill('ines');
  await press(page, 'Next');
  await enterCodeAndPassword(page, backend, 'Reset password');
  // No dialog may remain: the reset itself logs the person in, without a second login.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test.describe('offline at first', () => {
  // The login request dropped below makes the browser report this error, so the test expects it.
  test.use({ allowedErrors: /ERR_EMPTY_RESPONSE/ });

  test('who logs in to favorite a team is back on its page, with that done', async ({
    app,
    page,
    backend,
  }) => {
    await app.start({ user: null, path: '/_gallery' });
    await app.openScreen('Team', { teamId: seeded.teamId, sport: seeded.sport });
    await app.press('Favorite');
    // Only the login is dropped; the Team screen has loaded by then. The first attempt therefore
    // fails for want of an answer, not because of the password.
    backend.switches.set({ on: 'POST /login', drop: 'request' });
    await submitLogin(page, 'ines');
    await expect(page.getByText('There was an issue. Please check your connection')).toBeVisible();
    backend.switches.reset();
    // Nothing is typed again, so the form must have kept the name and password through the
    // failure.
    await press(page, 'Log in');
    await expect(app.button('Favorited')).toBeVisible();
    const follow = expect.objectContaining({ entityId: seeded.teamId });
    // Favorite was pressed as a guest, so the follow has to be carried out after the login, in the
    // account that logged in.
    await expect.poll(() => backend.world.accounts.find('ines')?.user.following).toContainEqual(follow);
  });
});

test('who opens a link and logs in finds its page loaded for their account', async ({ page }) => {
  await page.goto('/u/mara');
  // The number is typed in Arabic digits; the plus sign stays, as only 0 to 9 are replaced. The
  // login has to read it as the same phone number.
  await submitLogin(page, inArabicDigits('+13125550142'), 'ines-plays');
  await expect(page.getByRole('button', { name: 'Connect' })).toBeVisible();
});

// The names stay literal types through "as const", rather than widening to string.
for (const screen of ['CardMarketplaceOffer', 'GroupsManage', 'UserMarketplaceOffers'] as const) {
  test(`what only members have offers a guest to sign in, and is there once he has: ${screen}`, async ({
    app,
    page,
  }) => {
    await app.start({ user: null, path: '/_gallery' });
    // All three screens get the same parameters, which keeps the loop free of cases.
    await app.openScreen(screen, { offerId: seeded.offerId });
    await submitLogin(page, 'mara');
    // One pattern serves every screen in the loop; either text shows that the members' content has
    // taken the place of the login.
    await expect(page.getByText(/^(Accept|Film Room)$/).first()).toBeVisible();
  });
}

test('a guest who picks an answer on a tab is back on its page, with the pick made', async ({
  app,
  page,
}) => {
  await app.start({ user: null, path: '/_gallery' });
  await app.openScreen('Explore');
  await page.getByRole('tab', { name: 'Polls' }).click();
  // A locator is looked up anew at each use, so the last line checks the button as it stands after
  // the login, not the one that was clicked.
  const answer = app.button(/^Herons/).first();
  await answer.click();
  await submitLogin(page, 'mara');
  await expect(answer).toHaveAttribute('aria-pressed', 'true');
});

test('a guest who has filled a bracket finds it filled after signing in, and saves it', async ({
  app,
  page,
}) => {
  await app.start({ user: null, path: '/_gallery' });
  await app.openScreen('Post', { postId: seeded.brackets.open });
  await app.settle();
  await app.press(/Fill your bracket/);
  // Seven matchups in three rounds of 4, 2 and 1. The order matters: matchup 5 has no teams to
  // pick until winners of the first round are chosen, and each round ends with its own button.
  for (const [matchups, then] of [
    [[1, 2, 3, 4], 'Next'],
    [[5, 6], 'Next'],
    [[7], 'Save Selections'],
  ] as const) {
    for (const matchup of matchups) {
      const winner = page.getByTestId(`matchup-${matchup}`).getByRole('radio').first();
      await winner.click();
      // Waits for each pick to show before the next, so that a round is not left with a pick
      // missing.
      await expect(winner).toBeChecked();
    }
    await app.press(then);
  }
  // The first Save Selections only led to the login. The bracket is saved by the second press,
  // made from the Final tab, which is why the picks must have survived.
  await submitLogin(page, 'mara');
  await page.getByRole('tab', { name: 'Final', exact: true }).click();
  await app.press('Save Selections');
  await expect(page.getByText('Bracket saved')).toBeVisible();
});

test('a guest who has filled in a new group has it after signing in', async ({ app, page, backend }) => {
  await app.start({ user: null, path: '/_gallery' });
  const form = await app.openModal('GroupManage');
  await page.getByPlaceholder('Name').fill('Night shift');
  await app.press('Create');
  await submitLogin(page, 'ines');
  // The form opened as a guest is the one that answers after the login, so whoever opened it still
  // gets the group.
  expect(await form.answer()).toMatchObject({ confirmed: true, group: { name: 'Night shift' } });
  const groups = backend.world.accounts.find('ines')?.user.groups;
  expect(groups).toContainEqual(expect.objectContaining({ name: 'Night shift' }));
});

test('a password is changed by phone, and neither it nor the code is left anywhere', async ({
  app,
  page,
  backend,
}) => {
  // Collects console output from before the app starts, so that a secret logged at any step is
  // caught.
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  await app.start({ user: 'ines' });
  await app.openScreen('AccountSettings');
  await press(page, 'Change password');
  await page.getByRole('tab', { name: 'Phone' }).click();
  await field(page, 'Phone Number').fill('312 555 0142');
  await press(page, 'Next');
  await expect(page.getByText('+1 3125550142')).toBeVisible();
  // Read before the helper uses it. No further code is sent in between, so both mean the same one.
  const code = lastCode(backend);
  await enterCodeAndPassword(page, backend, 'Reset password');
  // Covers the places in the page that outlive a step: both storages, the address and the history
  // entry.
  const kept = await page.evaluate(() => [localStorage, sessionStorage, location.href, history.state]);
  // The password is the one that the helper types. The word boundaries keep the code from matching
  // inside a longer number: 12345 is not found in 9123456.
  expect(JSON.stringify([logged, kept])).not.toMatch(new RegExp(`a new password|\\b${code}\\b`));
  await press(page, 'Back');
  await press(page, 'Menu');
  await expect(page.getByText('@ines', { exact: true })).toBeInViewport();
});

test('a second factor is asked for on the same screen', async ({ page, backend }) => {
  await page.goto('/');
  await submitLogin(page, 'theo');
  // The code field has the focus without a click, so the person can type on at once.
  await expect(field(page, '00000')).toBeFocused();
  await field(page, '00000').fill(inArabicDigits(lastCode(backend)));
  await press(page, 'Log in');
  await expect(page.getByPlaceholder('Password')).toHaveCount(0);
});

test('a new address takes two codes, and both sheets close', async ({ app, page, backend }) => {
  await app.start({ user: 'ines' });
  await app.openScreen('AccountSettings');
  await app.press(/ines@kivo.example/);
  await field(page, 'Email').fill('new@kivo.example');
  await press(page, 'Update email');
  // Both fields must be there before the codes are read, as each field stands for one code sent.
  await expect(page.getByPlaceholder('00000')).toHaveCount(2);
  // The older code belongs in the first field and the newest in the last. Swapped, neither would
  // fit.
  await page.getByPlaceholder('00000').first().fill(lastCode(backend, 2));
  await field(page, '00000').fill(lastCode(backend));
  await press(page, 'Next');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(app.button(/new@kivo.example/)).toBeVisible();
});

test('an inactive name is claimed after a question', async ({ app, page }) => {
  await app.start({ user: 'ines' });
  await app.openModal('RequestInactiveUsername');
  await field(page, 'Username').fill('jordan');
  await press(page, 'Request Username');
  await press(page, 'Yes');
  await expect(page.getByText('You have changed your username to @jordan')).toBeVisible();
});

test('the first steps lead from a play over a game to the end', async ({ app, page, backend }) => {
  await app.start({ user: 'ines' });
  const onboardingInfo = { ...examplePlay(backend.world), replayNumPlays: 1 };
  // Answers the request with an empty object, so the play can come only from onboardingInfo. The
  // header lets the page read a reply from another origin; without it the browser would block it.
  await page.route('**/userfavoritetopplay*', (route) =>
    route.fulfill({ json: {}, headers: { 'access-control-allow-origin': '*' } }),
  );
  const steps = await app.openModal('Onboarding', { onboardingInfo });
  await expect(page.getByText('Reactions - press one!')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText("We'll notify you")).toBeInViewport();
  await press(page, 'Get started');
  expect(await steps.answer()).toEqual({ confirmed: true });
});

test('a referral code that was taken back does not count for a sign-up by e-mail', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await field(page, 'Username').fill('nova');
  await press(page, 'Next');
  await field(page, 'Email').fill('nova@kivo.example');
  // A real code from an existing account, so that it would count if it were still sent.
  await field(page, 'Optional').fill(referralCodeOf(backend.world.accounts.all[0]));
  await press(page, 'Next');
  await expect(field(page, '00000')).toBeVisible();
  await press(page, 'Back');
  // The code step has to be gone before the field is cleared, because the helper takes the last
  // match on the page.
  await expect(page.getByPlaceholder('00000')).toHaveCount(0);
  await field(page, 'Optional').clear();
  await press(page, 'Next');
  // Waits from before the last step, and looks at what is sent rather than at the screen, where a
  // code that was still kept would not show.
  const completion = page.waitForRequest(
    (request) => request.method() === 'PUT' && request.url().endsWith('/signup/complete'),
  );
  await enterCodeAndPassword(page, backend, 'Sign up');
  expect((await completion).postDataJSON()).toMatchObject({ userName: 'nova', referralCode: '' });
});

test('the second factor is switched off with a code', async ({ app, page, backend }) => {
  await app.start({ user: 'theo' });
  await app.openScreen('AccountSettings');
  await app.press(/Two-factor/);
  await chooseRow(page, 'None');
  await expect(field(page, '00000')).toBeVisible();
  await field(page, '00000').fill(lastCode(backend));
  await press(page, 'Next');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(app.button(/Two-factor.*Off/)).toBeVisible();
  // Null, not undefined: the account must still exist, with its second factor gone.
  expect(backend.world.accounts.find('theo')?.twoFactorType).toBeNull();
});

test('an account outlasts a wrong password, and is deleted with the right one', async ({
  app,
  page,
  backend,
}) => {
  // Makes one attempt at deletion. Every press of the button sends a new code, so it remembers the
  // last one and waits for a different one; otherwise the second attempt could type the code of
  // the first.
  const deleteWith = async (password: string) => {
    const before = lastCode(backend);
    await press(page, 'Delete account');
    await expect.poll(() => lastCode(backend)).not.toBe(before);
    await field(page, 'Type your password').fill(password);
    await field(page, '00000').fill(inArabicDigits(lastCode(backend)));
    await press(page, 'Yes');
  };
  await app.start({ user: 'mara' });
  // Two accounts are now signed in, with ines in front. Once she is deleted, the app has to fall
  // back to mara instead of the login.
  await app.signIn('ines');
  await app.openScreen('AccountSettings');
  await deleteWith('a guess');
  await expect(page.getByText('That password is wrong.')).toBeVisible();
  await deleteWith('ines-plays');
  await expect.poll(() => backend.world.accounts.find('ines')).toBeUndefined();
  // By its text: a button under a closing drawer has no role either.
  await expect(page.getByText('Delete account', { exact: true })).toHaveCount(0);
  await press(page, 'Menu');
  await expect(page.getByText('@mara', { exact: true })).toBeInViewport();
});

test('the account manager switches to the account that is pressed', async ({ app, page }) => {
  await app.start({ user: 'mara' });
  await app.signIn('ines');
  const manager = await app.openModal('AccountManager');
  await page.getByRole('dialog').getByText('mara', { exact: true }).click();
  // The answer comes once the manager has closed, so the menu below belongs to the account
  // switched to.
  expect(await manager.answer()).toEqual({ confirmed: true });
  await press(page, 'Menu');
  await expect(page.getByText('@mara', { exact: true })).toBeInViewport();
});
