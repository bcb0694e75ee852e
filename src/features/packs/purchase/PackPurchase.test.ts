/*
 * Checks that a pack is paid for at most once, and that whoever paid learns what came of it. Each
 * test builds a `PackPurchase`, calls `mint` against a mocked `MintPack`, and reads the outcome
 * from `step`, from the calls made, or from the toasts. The group with fake timers holds the
 * answer back beyond the purchase's patience and delivers it late. The last test leaves the
 * purchase out and drives `PackDrag` alone.
 */
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import type { MintPackAnswer, PackPurchaseInfo } from '@/api/records/cards';
import { SportTypes } from '@/constants/SharedConstants';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { type ModalRouteParams, ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { haveBalance } from '@/shared/currency/testing';
import { PackDrag } from './PackDrag';
import { type PackChoice, PackPurchase } from './PackPurchase';

const mintPack = jest.spyOn(Api.Collecting, 'MintPack');
const pack = { id: 1, cards: [], boosterCards: [] };

/**
 * The cast lets a test give just the fields it cares about. With the default cost of 100 and the
 * balance of 500 set below, `canOpen` holds.
 */
const purchaseOf = (info?: Partial<PackPurchaseInfo>, choice?: Partial<PackChoice>) =>
  new PackPurchase({ packIdentifer: 'general', sport: SportTypes.NBA, season: 2025, ...choice }, {
    cost: 100,
    ...info,
  } as PackPurchaseInfo);

beforeEach(() => {
  haveBalance(500);
  // The reset also drops one-time answers that an earlier test left unused. By default a mint
  // succeeds with a pack, which leads to the 'opening' stage.
  mintPack.mockReset().mockResolvedValue({ pack });
});

// The first two calls overlap and meet in `oneAtATime`. The third comes after the answer, finds
// the stage at 'opening' and returns before sending.
it('mints once, however often it is asked during the request or after it', async () => {
  const purchase = purchaseOf();
  await Promise.all([purchase.mint(), purchase.mint()]);
  await purchase.mint();
  expect(mintPack).toHaveBeenCalledTimes(1);
  expect(purchase.step.stage).toBe('opening');
});

// Three things must hold together for the box to count: a shown price, a cost that moves, and the
// source 'reservation'. Each later row breaks one of them; a `reservationId`, for instance, hides
// the price.
it.each([
  ['a game pack whose price moves', true, { source: 'reservation' }, true],
  ['a game pack at a fixed price', false, { source: 'reservation' }, false],
  ['a reserved pack', true, { source: 'reservation', reservationId: 1 }, false],
  ['a pack of the shop', true, {}, false],
])(
  'a ticked box counts only where it is shown: %s',
  async (_case, isCostDynamic, choice, acceptPriceChanges) => {
    // The store is shared by the cases, so the box is toggled only if it is not ticked yet. A
    // blind toggle would untick it in every second case.
    if (!ProductStore.AcceptPriceChanges) ProductStore.ToggleAcceptPriceChanges();
    await purchaseOf({ isCostDynamic }, choice).mint();
    expect(mintPack.mock.lastCall?.[0]).toMatchObject({ cost: 100, acceptPriceChanges });
  },
);

// Zero is here because a free pack is a real new price: `newCost ?? cost` keeps it, where `||`
// would fall back to 100.
it.each([120, 0])('shows a new price of %i, and sends it only with the next mint', async (newCost) => {
  const purchase = purchaseOf();
  mintPack.mockResolvedValueOnce({ message: 'Moved', newCost });
  await purchase.mint();
  expect(purchase).toMatchObject({ step: { stage: 'purchase', message: 'Moved' }, info: { cost: newCost } });
  await purchase.mint();
  expect(mintPack.mock.calls.map(([{ cost }]) => cost)).toEqual([100, newCost]);
});

// Only a refusal proves that nothing was paid, so it gets an error toast and no message. The other
// two leave the outcome open, and the message stays on the sheet instead.
it.each([
  ['a refusal', new RequestError(400, 'Not now'), false],
  ['a lost answer', new Error('offline'), true],
  ['a gateway that gave up', new RequestError(504), true],
])('returns to the price after %s, and says if it may have been paid', async (_case, error, mayBePaid) => {
  const toast = jest.spyOn(ToastStore, 'Error').mockClear().mockImplementation();
  const purchase = purchaseOf();
  mintPack.mockRejectedValueOnce(error);
  await purchase.mint();
  const message = mayBePaid ? expect.stringContaining('may have gone through') : undefined;
  expect(purchase.step).toEqual({ stage: 'purchase', message });
  expect(toast).toHaveBeenCalledTimes(mayBePaid ? 0 : 1);
});

describe('a pack whose answer keeps one waiting', () => {
  const toast = jest.spyOn(ToastStore, 'Info').mockImplementation();
  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(ToastStore, 'Error').mockImplementation();
    toast.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  // Brings a purchase to the point where its patience of 30 seconds has run out: the step is back
  // at 'purchase', but `sent` still holds the unanswered request. The returned `answer` then lets
  // that request succeed.
  async function outwait() {
    const { promise, resolve } = Promise.withResolvers<MintPackAnswer>();
    mintPack.mockReturnValueOnce(promise);
    const purchase = purchaseOf();
    const minted = purchase.mint();
    expect(purchase.isAnimatingPack).toBe(true);
    await jest.advanceTimersByTimeAsync(30_000);
    await minted;
    const answer = async () => {
      resolve({ pack });
      // Advancing by nothing still lets the waiting promise callbacks run, so the late answer has
      // been taken before the test looks.
      await jest.advanceTimersByTimeAsync(0);
    };
    return { purchase, answer };
  }

  it('can be left after half a minute, and opens when it comes after all', async () => {
    const { purchase, answer } = await outwait();
    expect(purchase.step).toEqual({ stage: 'purchase', message: expect.stringContaining('may have gone') });
    await answer();
    expect([purchase.step.stage, toast.mock.calls]).toEqual(['opening', []]);
  });

  it('is not paid for again by a second try', async () => {
    const { purchase, answer } = await outwait();
    // This mint joins the request still in `sent`. It also sets the step to 'shaking', so the late
    // answer is taken by the mint that waits for it and not a second time by `settle`.
    const again = purchase.mint();
    await answer();
    await again;
    expect([purchase.step.stage, mintPack.mock.calls.length]).toEqual(['opening', 1]);
  });

  it.each([
    ['the same', 'mara', 'your'],
    ['another', 'theo', "mara's"],
  ])('is told of to %s account when its sheet has gone', async (_case, active, whose) => {
    const { purchase, answer } = await outwait();
    purchase.Leave();
    // The second argument sets the active account. The purchase remembers the name it began with,
    // so under 'theo' the toast speaks of mara's cards.
    haveBalance(0, active);
    await answer();
    const message = expect.stringContaining(`See ${whose} Cards tab`);
    expect(toast.mock.calls).toEqual([[expect.objectContaining({ message })]]);
  });
});

it.each([
  ['confirmed', (key: number) => ModalStore.Confirm(key, {}), 1],
  ['declined', () => {}, 0],
  [
    'confirmed under another account',
    (key: number) => [haveBalance(500, 'theo'), ModalStore.Confirm(key, {})],
    0,
  ],
])('asks once for a warned pack, which is %s', async (_case, answer, mints) => {
  // Plays the user at the confirmation. The answer comes a microtask after the push, so both mints
  // are already waiting on the one question; closing afterwards settles it as declined if nobody
  // confirmed.
  const push = jest.spyOn(Navigation, 'Push').mockImplementation(async (_screen, params) => {
    const { key } = params as ModalRouteParams;
    await Promise.resolve();
    answer(key);
    ModalStore.Close(key);
  });
  push.mockClear();
  const purchase = purchaseOf({ mintWarning: {} });
  await Promise.all([purchase.mint(), purchase.mint()]);
  expect(push).toHaveBeenCalledTimes(1);
  expect(mintPack).toHaveBeenCalledTimes(mints);
});

// The first drag is 100 long in a straight line (80 and 60), the second about 92 (70 and 60). The
// third is the longest, but was not let go by the user, so it must not pay.
it.each([
  [80, -60, true, 1],
  [70, 60, true, 0],
  [200, 0, false, 0],
])('a drag by %i and %i, let go: %s, mints %i times', (translationX, translationY, isLetGo, mints) => {
  const onMint = jest.fn().mockResolvedValue(undefined);
  new PackDrag(onMint).release({ translationX, translationY }, isLetGo);
  expect(onMint).toHaveBeenCalledTimes(mints);
});
