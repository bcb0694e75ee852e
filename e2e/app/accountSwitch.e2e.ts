/*
 * Switches between two signed-in accounts at awkward moments and checks that nothing of one lands
 * on the other. Four tables and standalone tests share one start: theo signs in, then mara, so
 * mara is active and theo is there to switch to. Functions in a table bring mara to a certain
 * point, and the loop below it does the switch and the checks. What was sent is read from the
 * backend's request record, which is cleared or filtered first so that the setup does not count.
 */
import { expect, type Locator, type Page, type Request } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';
import type { Id } from '../../src/api/records/common';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { App } from '../support/App';
import { accountFor } from '../support/accountFor';
import { choosePicture } from '../support/choosePicture';
import { chooseRow } from '../support/chooseRow';
import { test } from '../test';
import { notifiedTeam } from '../tour/notifiedTeam';

test.use({ playEveryMs: 0 });

/**
 * The last match is taken because a screen further down may have a button called More too.
 */
async function openMenuOf(app: App, page: Page, userName: string) {
  await app.openScreen('User', { userName });
  await page.getByRole('button', { name: 'More', exact: true }).last().click();
}

/** Each leads mara to what is sent as soon as she says so. */
const questions: Record<string, (app: App, page: Page, world: World) => Promise<unknown>> = {
  async 'signing out other devices'(app) {
    await app.openScreen('AccountSettings');
    await app.press('Logout of other devices');
  },
  async 'deleting the account'(app, page) {
    await app.openScreen('AccountSettings');
    await app.press('Delete account');
    await page.getByPlaceholder('Type your password').fill('theo-plays');
    await page.getByPlaceholder('00000').fill('00000');
  },
  async 'a new e-mail address'(app, page) {
    await app.openScreen('AccountSettings');
    await app.press(/mara@kivo.example/);
    await page.getByPlaceholder('Email').fill('new@kivo.example');
  },
  async 'leaving a group'(app) {
    await app.openScreen('Group', { groupId: seeded.groups.moderated });
    await app.press('Leave');
  },
  async 'muting a member'(app, page) {
    await openMenuOf(app, page, 'ines');
    await chooseRow(page, 'Mute');
  },
  async 'blocking a member'(app, page) {
    await openMenuOf(app, page, 'ines');
    await chooseRow(page, 'Block');
  },
  async 'leaving a chat'(app) {
    await app.openScreen('MessageChannel', { channelId: seeded.chats.group });
    await app.openModal('MessageChannelInfo', { channelId: seeded.chats.group });
    await app.press('Leave chat');
  },
  async 'removing notifications'(app, _page, world) {
    await app.openScreen('NotificationEntity', notifiedTeam(world));
    await app.press('Remove');
  },
  // The dialog's own button is called Join as well, which is why Join is among the answers the
  // test looks for.
  async 'the code of a group'(app, page) {
    await app.openScreen('Group', { groupId: seeded.otherGroups.locked });
    await app.press('Join');
    await page.getByPlaceholder('Code').fill('CODE');
  },
  async 'claiming a name'(app, page) {
    await app.openModal('RequestInactiveUsername');
    await page.getByPlaceholder('Username').fill('jordan');
    await app.press('Request Username');
  },
};

for (const [name, ask] of Object.entries(questions)) {
  test(`what one account is asked is not carried out on the next: ${name}`, async ({
    app,
    page,
    backend,
  }) => {
    accountFor(backend, 'mara');
    await app.start({ path: '/_gallery' });
    await app.signIn('theo');
    await app.signIn('mara');
    await ask(app, page, backend.world);
    await expect(page.getByRole('dialog').last()).toBeVisible();
    // Requests caused by opening the question have to finish before the record is cleared, or they
    // would count as sent after the switch.
    await app.settle();
    backend.requests.clear();
    // Switching and answering happen in one synchronous run inside the page. With separate calls
    // the app could remove the dialog in between, and the answer would never be pressed.
    const pressed = await page.evaluate((theo) => {
      kivo.switchAccount(theo);
      const buttons = [...document.querySelectorAll<HTMLElement>('[role=dialog] [role=button]')];
      // The pattern has to match the whole text of a button, so a "Yes" counts and a longer label
      // that contains it does not. A new question whose answer is worded otherwise needs its word
      // added here.
      const answers = buttons.filter(({ textContent }) => /^(Yes|Update email|Join)$/.test(textContent));
      for (const button of answers) button.click();
      // A phone's keyboard stays until the modal is off the screen.
      document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
      return answers.length;
    }, seeded.users.theo);
    // Zero would mean that nothing was answered and the test proved nothing; two would mean that
    // another dialog's button was hit as well.
    expect(pressed).toBe(1);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await app.settle();
    // The look that an account lacks, and what it sees, it is given by every switch.
    const own = /^(GET|LIVE) |\/(seen|usertheme)$/;
    // Method and path are joined so that one pattern can judge both: "GET /a" is dropped for its
    // start and "POST /a/seen" for its end, while "POST /a" stays and fails the test.
    const asked = backend.requests.all.map(({ method, path }) => `${method} ${path}`);
    expect(asked.filter((request) => !own.test(request))).toEqual([]);
  });
}

test('what stays open through a switch shows what is the next account’s', async ({ app, page, backend }) => {
  const theo = backend.world.accounts.asked(seeded.users.theo).user;
  // Set in the backend before the app starts, so that the two accounts differ in which sport comes
  // first: UFC for theo, NBA for mara.
  theo.sportPriority = [SportTypes.UFC];
  await app.start({ path: '/_gallery' });
  await app.signIn('theo');
  await app.signIn('mara');
  await app.openScreen('UserVirtualCurrency', { userName: 'mara' });
  await expect(page.getByText('mara', { exact: true })).toBeVisible();
  // The screen was opened with mara's name as its parameter, yet it has to show theo once he is
  // active.
  await page.evaluate((id) => kivo.switchAccount(id), theo.id);
  await expect(page.getByText('theo', { exact: true })).toBeVisible();

  await page.evaluate((id) => kivo.switchAccount(id), seeded.users.mara);
  await app.openScreen('Sports');
  // A locator is looked up anew for each expectation, so the same one reads NBA before the switch
  // and UFC after it, without the screen being opened again.
  const first = page.getByRole('button', { name: /^(NBA|UFC)$/ }).first();
  await expect(first).toHaveText('NBA');
  await page.evaluate((id) => kivo.switchAccount(id), theo.id);
  await expect(first).toHaveText('UFC');
});

function openPlay(app: App, world: World) {
  // Takes the latest play of the live game. The cast relies on that game having at least one play;
  // with none, the id would be undefined.
  const playId = world.schedule.asked(seeded.liveGame).plays.at(-1)?.id as Id;
  return app.openScreen('Play', { playId, sport: seeded.sport });
}

/** Each leads to a field that mara and theo both write in. */
const composers: Record<string, (app: App, page: Page, world: World) => Promise<Locator>> = {
  async 'a comment'(app, page, world) {
    await openPlay(app, world);
    return page.getByPlaceholder(/^To /);
  },
  async 'a message'(app, page) {
    await app.openScreen('MessageChannel', { channelId: seeded.chats.group });
    return page.getByPlaceholder('Message...');
  },
};

for (const [name, open] of Object.entries(composers)) {
  test(`what was typed and not sent waits for its author: ${name}`, async ({ app, page, backend }) => {
    await app.start({ path: '/_gallery' });
    await app.signIn('theo');
    await app.signIn('mara');
    const field = await open(app, page, backend.world);
    await field.fill('by mara');
    await page.evaluate((id) => kivo.switchAccount(id), seeded.users.theo);
    await app.settle();
    await expect(field).toHaveValue('');
    // Theo's own text is what gives the last check its force: if both accounts shared one draft,
    // mara would come back to "by theo" instead of "by mara".
    await field.fill('by theo');
    await page.evaluate((id) => kivo.switchAccount(id), seeded.users.mara);
    await expect(field).toHaveValue('by mara');
  });
}

test('a sign-up that a switch interrupts is closed, and the next account finds nothing of it', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery' });
  await app.signIn('theo');
  await app.signIn('mara');
  await app.openModal('CreateAccount');
  await page.getByPlaceholder('Username').fill('newcomer');
  await app.press('Next');
  await page.getByPlaceholder('Email').fill('new@kivo.example');
  // The switch comes at the second step, with a name already accepted and an address typed, so
  // there is something of both steps to leave behind.
  await page.evaluate((id) => kivo.switchAccount(id), seeded.users.theo);
  await expect(page.getByText('Switched to theo, and closed the unfinished sign-in')).toBeVisible();
  await expect(page.getByPlaceholder('Email')).toHaveCount(0);
  // Opened again, now as theo, the sign-up has to begin at its first step with an empty name.
  await app.openModal('CreateAccount');
  await expect(page.getByPlaceholder('Username')).toHaveValue('');
});

/** Each leads mara to what takes a while to send. */
const changes: Record<string, (app: App, page: Page, world: World) => Promise<unknown>> = {
  async 'a comment'(app, page, world) {
    await openPlay(app, world);
    await page.getByPlaceholder(/^To /).fill('by mara');
    await app.press('Send');
  },
  async 'a picture'(app, page) {
    await app.skipIntro('karma2');
    await app.openScreen('Profile');
    await app.press('Your avatar');
    await choosePicture(page.getByText('Change avatar'));
  },
  // Unlike the question of the same name above, this one presses the button, so the request is
  // really on its way when the switch comes.
  async 'a new e-mail address'(app, page) {
    await app.openScreen('AccountSettings');
    await app.press(/mara@kivo.example/);
    await page.getByPlaceholder('Email').fill('new@kivo.example');
    await app.press('Update email');
  },
  async 'a wish for an inactive name'(app, page) {
    await app.openModal('RequestInactiveUsername');
    await page.getByPlaceholder('Username').fill('jordan');
    await app.press('Request Username');
  },
};

/**
 * A change is a POST, or a request of whatever method whose path ends in /usernameinactive. The
 * browser's requests and the backend's record are both judged by this rule, so the request held
 * back is of the same kind as those counted later.
 */
const isOfChange = (method: string, path: string) => method === 'POST' || path.endsWith('/usernameinactive');
/**
 * Going through URL drops the host and the query, which would otherwise spoil the comparison with
 * the path's end.
 */
const isChange = (request: Request) => isOfChange(request.method(), new URL(request.url()).pathname);

for (const [name, begin] of Object.entries(changes)) {
  test(`what one account is sending ends with it: ${name}`, async ({ app, page, backend }) => {
    const { accounts } = backend.world;
    const theo = accounts.asked(seeded.users.theo).user;
    // Taken out before anything happens, because the user object belongs to the running backend
    // and could change during the test.
    const { avatarKey } = theo;
    await app.start({ path: '/_gallery' });
    await app.signIn('theo');
    await app.signIn('mara');
    // This promise is a gate: changes wait at it in the route below until sendOn is called, while
    // other requests pass at once.
    const { promise: hasSwitched, resolve: sendOn } = Promise.withResolvers<void>();
    await page.route('**', async (route) => {
      if (isChange(route.request())) await hasSwitched;
      await route.fallback();
    });
    // It is sent at the end of several steps, which a busy machine takes slowly.
    const sent = page.waitForRequest(isChange, { timeout: 0 });
    await begin(app, page, backend.world);
    // The request has been seen but is still held at the gate. Its response is therefore kept as a
    // promise: awaiting it here would never end, as the gate opens two lines further down.
    const answer = (await sent).response();
    await page.evaluate((id) => kivo.switchAccount(id), theo.id);
    sendOn();
    // The switch must not break off what mara had begun; her request still gets its answer.
    expect((await answer)?.status()).toBe(200);
    await app.settle();
    const senders = backend.requests.all
      .filter(({ method, path }) => isOfChange(method, path))
      .map(({ userId }) => userId);
    // One sender, mara, means that the change was neither repeated nor sent as theo. The unchanged
    // key shows that her picture did not become his.
    expect([senders, theo.avatarKey]).toEqual([[seeded.users.mara], avatarKey]);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    if (name === 'a picture') await expect(page.getByRole('heading', { name: 'Theo Abara' })).toBeVisible();
    if (name !== 'a comment') return;
    const field = page.getByPlaceholder(/^To /);
    await expect(field).toHaveValue('');
    // A comment that was sent is no longer a draft, so the field has to be empty for theo and also
    // when mara returns.
    await page.evaluate((id) => kivo.switchAccount(id), seeded.users.mara);
    await app.settle();
    await expect(field).toHaveValue('');
  });
}
