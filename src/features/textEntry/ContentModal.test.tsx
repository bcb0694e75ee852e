/*
 * Drives the sheet through its placeholder and labels, with the API calls mocked and the timers
 * faked. One test covers text that has to be loaded first, the other a submission that fails
 * before it succeeds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { DefaultErrorMessage, ToastStore } from '@/core/stores/ToastStore';
import { ContentModal, type ContentModalProps } from './ContentModal';

jest.useFakeTimers();

const onConfirm = jest.fn();
/**
 * Lets pending promises, timers and the renders they cause settle before the next check.
 */
const aMoment = () => act(() => jest.advanceTimersByTimeAsync(50));
const type = (value: string) =>
  fireEvent.change(screen.getByPlaceholderText("What's going on?"), { target: { value } });

/**
 * `onConfirm` is shared by the tests, so its calls are cleared at each opening.
 */
function open(props: Partial<ContentModalProps>) {
  onConfirm.mockClear();
  render(<ContentModal {...({ ...props, onConfirm } as ContentModalProps)} />);
}

function pressSend() {
  fireEvent.click(screen.getByLabelText('Send'));
  return aMoment();
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test('a text that is still loading, or failed to, is not replaced by an empty one', async () => {
  // Kept outside the promise so that the test can press Send both before and after the failure.
  let fail: (error: Error) => void;
  const load = new Promise<string>((_resolve, reject) => {
    fail = reject;
  });
  jest.spyOn(Api.Content, 'GetTextFromContent').mockReturnValue(load);
  // `allowEmpty` lifts the check for emptiness, which leaves the missing text as the only thing
  // that holds Send back.
  open({ content: { nodes: [] }, allowEmpty: true });
  await pressSend();
  await act(async () => fail(new Error('Down')));
  await pressSend();
  expect(onConfirm).not.toHaveBeenCalled();

  type(' New ');
  await pressSend();
  expect(onConfirm).toHaveBeenCalledWith({ text: 'New' });
});

test('a text that is too long or refused stays, and the sheet closes only once it is saved', async () => {
  const report = jest
    .spyOn(Api.User, 'ReportUser')
    .mockResolvedValueOnce({ success: false })
    .mockResolvedValue({ success: true });
  open({ dal: 'User', call: 'ReportUser', params: { userId: '7' }, maxLength: 4 });
  // "Spams" is one over the limit. "Spam " has five characters too, but four once trimmed, so it
  // is sent and meets the one refusal.
  for (const [text, toast] of [
    ['Spams', 'Max length is 4 characters'],
    ['Spam ', DefaultErrorMessage],
  ]) {
    type(text);
    await pressSend();
    expect(ToastStore.toasts).toMatchObject([{ message: toast }]);
  }
  expect(onConfirm).not.toHaveBeenCalled();

  // Nothing is typed again: the refused text must still be in the field.
  await pressSend();
  expect(report).toHaveBeenLastCalledWith({ userId: '7', text: 'Spam' });
  expect(onConfirm).toHaveBeenCalledWith({ success: true });
});
