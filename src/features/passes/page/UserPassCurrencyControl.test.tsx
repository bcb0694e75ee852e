/*
 * Covers buying a pass, from the question through the request to its result, and how PassPage
 * takes a late result. ask renders the control with a stubbed modal and API, presses the button
 * and stops while the question is open. Each test can then change the stubs or unmount the control
 * before it calls confirm.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { PassInfo, UserPassRecord } from '@/api/records/passes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { haveBalance } from '@/shared/currency/testing';
import { press } from '@/ui/modals/testing';
import { PassPage } from './PassPage';
import { UserPassCurrencyControl } from './UserPassCurrencyControl';

/**
 * The casts let a test name just the fields it depends on.
 */
const infoOf = (fields?: Partial<PassInfo>) => ({ season: 2025, cost: 1200, ...fields }) as PassInfo;
const passOf = (fields: Partial<UserPassRecord>) => fields as UserPassRecord;
const upsellInfo = { header: '', mintWarning: { confirmationPhrase: 'sure' } };

/** Presses the button, and waits for the question. */
async function ask(info: PassInfo, answer: object = {}) {
  // Matches the default cost of 1200. A lower balance would show the top-up in place of the button
  // that is pressed below.
  haveBalance(1200);
  let confirm = () => {};
  // The promise's function runs at once, so confirm already holds the real resolver when the
  // control is rendered.
  const Confirmation = jest.fn().mockReturnValue(
    new Promise((resolve) => {
      confirm = () => resolve({ confirmed: true });
    }),
  );
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, Confirmation });
  const mint = jest.spyOn(Api.UserPass, 'MintPass').mockResolvedValue(answer);
  const onMint = jest.fn();
  const { unmount } = render(<UserPassCurrencyControl info={info} onMint={onMint} />);
  press('Get card');
  await waitFor(() => expect(Confirmation).toHaveBeenCalled());
  return {
    question: Confirmation.mock.calls[0][0],
    // act lets the state changes that follow the answer settle before the test goes on.
    confirm: () => act(async () => confirm()),
    mint,
    onMint,
    unmount,
  };
}

afterEach(() => jest.restoreAllMocks());

// The same upsellInfo serves both rows: at a cost of 0 the price leaves the question, and the
// phrase that has to be typed goes with it.
test.each([
  [1200, 'Are you sure you want to get this card for 1200 Zib?', 'sure'],
  [0, 'Are you sure you want to get this card?', null],
])('at a cost of %d the question is "%s"', async (cost, text, confirmationPhrase) => {
  const { question } = await ask(infoOf({ cost, upsellInfo }));
  expect(question).toMatchObject({ text, confirmationPhrase });
});

test('a question that outlives its page mints nothing', async () => {
  const { confirm, mint, unmount } = await ask(infoOf());
  // The question is still open here, so this exercises the check that follows it in mint.
  unmount();
  await confirm();
  expect(mint).not.toHaveBeenCalled();
});

test('a mint whose answer is lost still brings the pass that was paid for', async () => {
  const pass = passOf({ id: 7, userId: 'mara' });
  const { confirm, mint, onMint } = await ask(infoOf());
  // Replaces the answer that ask had set up, which works because MintPass is not called until
  // confirm.
  mint.mockRejectedValue(new Error('Network Error'));
  jest.spyOn(Api.UserPass, 'GetUserPassInfo').mockResolvedValue({ pass, info: infoOf() });
  await confirm();
  await waitFor(() => expect(onMint).toHaveBeenCalledWith({ pass }));
  // The pass is found by reading it again; a second MintPass could charge twice.
  expect(mint).toHaveBeenCalledTimes(1);
});

test('a refusal that names its link twice keeps its end', async () => {
  // The link's words occur twice, so a split that kept just the first two pieces would lose ' say
  // no.'.
  const message = 'See your stats: your stats say no.';
  const messageAction = { textMatch: 'your stats', action: 'openCollectingStats' };
  const { confirm } = await ask(infoOf(), { message, messageAction });
  await confirm();
  expect((await screen.findByRole('alert')).textContent).toBe(message);
  expect(screen.getByRole('link').textContent).toBe('your stats');
});

test('a page takes no late mint of another season, and drops a booster that was taken off', () => {
  haveBalance(0);
  const page = new PassPage();
  page.show({ info: infoOf({ count: 3 }) });
  // The page stands on 2025, so this pass of 2024 changes neither the pass nor the count. The next
  // one is taken and raises the count from 3 to 4.
  page.addMinted(passOf({ id: 1, userId: 'mara', season: 2024 }));
  page.addMinted(passOf({ id: 2, userId: 'mara', season: 2025, boosterCardInfo: { rarity: 1 } }));
  // The update names no booster, so the one from the mint must go, while userId and season stay.
  // toEqual treats the undefined field as absent.
  page.update(passOf({ id: 2 }));
  expect([page.pass, page.info?.count]).toEqual([{ id: 2, userId: 'mara', season: 2025 }, 4]);
});
