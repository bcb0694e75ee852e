/*
 * Drives an OrderDraft by hand, with no screen and no server. Fake timers stand in for the typing
 * pause, a recording callback holds each quote question until a test answers it, and a spy takes
 * the place of the order request. With `start`, each test decides in which order the quote, the
 * reply and the live result reach the draft, then checks what was sent and what state is left.
 */
import { Api } from '@/api/Api';
import type { OrderMode, OrderQuote, QuoteRequest } from '@/api/records/predictions';
import { AuthStore } from '@/core/accounts/AuthStore';
import { DefaultErrorMessage } from '@/core/stores/ToastStore';
import { haveBalance } from '@/shared/currency/testing';
import { OrderDraft } from './OrderDraft';

beforeEach(() => {
  // The figure matters further down: an order for 100 is more than this balance, so a refused
  // purchase offers a top-up, while an order for 5 would not.
  haveBalance(40);
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function start(mode: OrderMode = 'buy') {
  // Each question is kept with its own callback, so that a test can answer late, out of order or
  // not at all.
  const asked: { request: QuoteRequest; answer: (quote: OrderQuote) => void }[] = [];
  const draft = new OrderDraft({ marketId: 1, outcomeId: 2, mode }, (request, answer) =>
    asked.push({ request, answer }),
  );
  const post = jest
    .spyOn(Api.Prediction, mode === 'buy' ? 'AddPosition' : 'RemovePosition')
    .mockResolvedValue({ success: true });
  // No time passes between the amounts, so only the last of them outlives the 300 ms debounce.
  // Called without amounts, it just lets a pause that is already running end.
  const type = (...amounts: number[]) => {
    for (const amount of amounts) draft.SetAmount(amount);
    jest.advanceTimersByTime(300);
  };
  const quoted = (amount: number, quote: OrderQuote = { expectedPayout: 90 }) => {
    type(amount);
    asked.at(-1)?.answer(quote);
  };
  return { draft, asked, post, type, quoted };
}

test('an order goes out once, and only under the quote for its own amount', async () => {
  const { draft, asked, post, type } = start();
  // 5 is replaced within the pause, so the first question is for 50; 500 comes after the pause and
  // makes a second one.
  type(5, 50);
  type(500);
  expect(asked.map(({ request }) => request.amount)).toEqual([50, 500]);
  // This answers the question for 50 when the amount is already 500. The quote number has moved
  // on, so the answer is dropped, the payout stays null and Submit returns early.
  asked[0].answer({ expectedPayout: 91.25 });
  await draft.Submit();
  expect(post).not.toHaveBeenCalled();

  asked[1].answer({ expectedPayout: 912.5 });
  // The first call sets `isPlacingPosition` before its first await, so the second finds it set and
  // posts nothing.
  await Promise.all([draft.Submit(), draft.Submit()]);
  const { orderInstanceId } = draft;
  expect(post.mock.calls).toEqual([
    [{ marketId: 1, outcomeId: 2, amount: 500, minSharesExpected: 912.5, orderInstanceId }],
  ]);
  // A successful reply does not count as a fill: the draft goes on waiting until TakeResult brings
  // the live result.
  expect([draft.isPlacingPosition, draft.order]).toEqual([true, null]);
});

test('a quote whose connection was lost is asked for on the next one, and only then', () => {
  const { draft, asked, type } = start();
  type(50);
  // The question for 50 is still open, so connecting starts the debounce again and the same amount
  // is asked for a second time.
  draft.HandleConnect();
  type();
  expect(asked.map(({ request }) => request.amount)).toEqual([50, 50]);
  asked[1].answer({ expectedPayout: 90 });
  // Now the quote has been answered and no order is under way, so this connection has nothing to
  // ask.
  draft.HandleConnect();
  type();
  expect([draft.expectedPayout, asked.length]).toEqual([90, 2]);
});

test.each([
  ['has failed', [], false],
  ['has filled', [{ success: true }], true],
])(
  'an order that %s while the connection was down does not wait for good',
  async (_, toldAgain, isFilled) => {
    const { draft, asked, quoted } = start();
    quoted(50);
    await draft.Submit();
    for (const order of toldAgain) draft.TakeResult(order);
    // HandleConnect waits for the reply and then sends one more question. Its answer serves as a
    // marker: if no result has come by then, the order is given up as unconfirmed. If TakeResult
    // has already stored a filled order, that failure is ignored.
    await draft.HandleConnect();
    asked.at(-1)?.answer({ expectedPayout: 90 });
    expect([Boolean(draft.order), draft.errorMessage]).toEqual([
      isFilled,
      isFilled ? null : expect.stringContaining('try again'),
    ]);
    // A filled order keeps this flag set, which also stops the same draft from being submitted
    // again.
    expect(draft.isPlacingPosition).toBe(isFilled);
  },
);

test.each([{ error: 'Down' }, { expectedPayout: 9, warningMessage: 'Locked' }])(
  'the quote %j allows no order',
  (quote) => {
    const { draft, quoted } = start();
    // An error leaves the payout null, and a warning blocks the order even though a payout of 9
    // came with it. Loading ends in both cases.
    quoted(5, quote);
    expect([draft.isSubmitDisabled, draft.isExpectedPayoutLoading]).toEqual([true, false]);
  },
);

test('a press that had to ask for a sign-in sends nothing', async () => {
  const { draft, post, quoted } = start();
  quoted(5);
  // Replaced only after the quote has come, so the missing sign-in is the one thing that can hold
  // the order back.
  jest.spyOn(AuthStore, 'LoggedIn', 'get').mockReturnValue(false);
  const signIn = jest.spyOn(AuthStore, 'VerifyLoggedIn').mockResolvedValue(true);
  await draft.Submit();
  expect([signIn.mock.calls.length, post.mock.calls.length]).toEqual([1, 0]);
});

test.each([
  ['buy', 'a refusal without words', async () => ({ success: false }), true],
  ['buy', 'a lost connection', () => Promise.reject(new TypeError('Failed to fetch')), true],
  ['sell', 'a refusal', async () => ({ success: false }), false],
] as const)('%s: %s ends the order as failed', async (mode, _, reply, offersZib) => {
  const { draft, post, quoted } = start(mode);
  post.mockImplementation(reply);
  // 100 against a balance of 40 would offer the top-up, but only a purchase draws on the balance,
  // so the sale expects none.
  quoted(100);
  await draft.Submit();
  expect([draft.isPlacingPosition, draft.errorMessage, draft.showZibUpsell]).toEqual([
    false,
    DefaultErrorMessage,
    offersZib,
  ]);
});

test('after the price has moved, the message stays and the retry has a new quote', async () => {
  const { draft, asked, post, type, quoted } = start('sell');
  quoted(50);
  await draft.Submit();
  // The failure throws the old quote away, which disables the button until a new one is answered.
  // The message survives because only a new amount, a new try or a balance that now suffices
  // clears it.
  draft.TakeResult({ success: false, error: 'Moved' });
  expect(draft.isSubmitDisabled).toBe(true);
  type();
  asked[1].answer({ expectedPayout: 80 });
  expect(draft.errorMessage).toBe('Moved');
  await draft.Submit();
  expect(post).toHaveBeenLastCalledWith(
    expect.objectContaining({ sharesPct: 50, expectedVirtualCurrency: 80, acceptAllPriceChanges: false }),
  );
});

test('an order that has filled stays so when its reply is lost', async () => {
  const { draft, post, quoted } = start();
  post.mockRejectedValue(new TypeError('Failed to fetch'));
  quoted(100);
  // Not awaited yet, so that the live result gets in before the rejected reply is handled. The
  // late refusal then finds a filled order and changes nothing.
  const submitted = draft.Submit();
  draft.TakeResult({ success: true });
  await submitted;
  expect([draft.order, draft.errorMessage, draft.showZibUpsell]).toEqual([{ success: true }, null, false]);
});
