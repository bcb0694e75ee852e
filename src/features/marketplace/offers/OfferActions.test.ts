/*
 * Checks what OfferActions sends, which toast it leaves and how often it asks the host to reload,
 * with the questions and the server replaced by mocks. Each test calls arrange for fresh actions,
 * so no lock carries over from the last. The cases cover refusals, an unconfirmed answer, the
 * lower limit of a counter and two actions at once.
 */
import { Api } from '@/api/Api';
import { UnconfirmedError } from '@/api/RequestError';
import type { CardOffer } from '@/api/records/marketplace';
import { DefaultErrorMessage, ToastStore, UnconfirmedMessage } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { OfferActions } from './OfferActions';

const offer = { id: 4, amount: '900', amountDisplay: '900', cardId: 7, to: { userId: 'u1' } } as CardOffer;
const toast = () => ToastStore.toasts[0]?.message;

/** Every question is confirmed, the keypad with `value`, and the server says `answer` to all. */
function arrange(answer: { success: boolean; message?: string } | Error, value = 1000) {
  jest.spyOn(console, 'log').mockImplementation();
  // One mock serves both modals; the plain confirmation ignores the value.
  const confirm = jest.fn().mockResolvedValue({ confirmed: true, value });
  jest.replaceProperty(ModalStore, 'Modals', {
    ...ModalStore.Modals,
    Confirmation: confirm,
    NumberEntryControl: confirm,
  });
  // Shared by all four endpoints, so its call count covers whichever action gets through. Being
  // async, it turns the throw into a rejected promise, as a failed request would be.
  const request = jest.fn(async () => {
    if (answer instanceof Error) throw answer;
    return answer;
  });
  for (const action of ['Accept', 'Reject', 'Cancel', 'Counter'] as const)
    jest.spyOn(Api.Collecting, `CardMarketplace${action}Offer`).mockImplementation(request);
  return { actions: new OfferActions(), request, onComplete: jest.fn() };
}

afterEach(() => {
  jest.restoreAllMocks();
  // The toast store is shared between tests, and a leftover toast would be read as the next test's
  // message.
  for (const { id } of ToastStore.toasts) ToastStore.Remove(id);
});

test.each([
  ['Accept', { success: true }, undefined, 1, false],
  ['Accept', { success: false, message: 'Gone' }, 'Gone', 1, true],
  ['Reject', { success: true, message: 'Declined' }, 'Declined', 1, true],
  ['Cancel', { success: false }, DefaultErrorMessage, 1, true],
  ['Counter', { success: false, message: 'No' }, 'No', 1, true],
  ['Counter', new UnconfirmedError(null), UnconfirmedMessage, 1, true],
] as const)('%s answered with %j', async (action, answer, message, reloads, staysUsable) => {
  const { actions, request, onComplete } = arrange(answer);
  await actions[action](offer, onComplete);
  expect([toast(), onComplete.mock.calls.length]).toEqual([message, reloads]);
  // A second action probes the lock: after a successful Accept it must send nothing, so the count
  // stays at 1, and after the other answers it reaches 2.
  await actions.Reject(offer, undefined);
  expect(request).toHaveBeenCalledTimes(staysUsable ? 2 : 1);
});

// 900 equals the offer and 0 lies below it, so both are turned down before any request. 1000.7 is
// rounded down to 1000 and sent.
test.each([
  [900, []],
  [0, []],
  [1000.7, [[{ offerId: 4, counterAmount: 1000 }]]],
])('a counter of %d to 900', async (value, calls) => {
  const { actions, request } = arrange({ success: true }, value);
  await actions.Counter(offer, undefined);
  expect(request.mock.calls).toEqual(calls);
  expect(toast()).toBe(calls.length ? undefined : 'Counter must be above 900 Zib');
});

test('of two questions that are open at once only one is sent', async () => {
  const { actions, request } = arrange({ success: true });
  // Both calls pass the first lock check, as neither has set it yet. Once confirmed, the first
  // sets it before sending and the second stops at the check after its question.
  await Promise.all([actions.Accept(offer, undefined), actions.Reject(offer, undefined)]);
  expect(request).toHaveBeenCalledTimes(1);
});
