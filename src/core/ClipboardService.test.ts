/*
 * Checks that the toast after copying tells what really happened, with the browser's clipboard
 * replaced by one that refuses or one that reads what it gets. `ToastStore.Add` is replaced too,
 * and its recorded calls are what the tests compare.
 */
import { Api } from '@/api/Api';
import { ToastStore } from '@/core/stores/ToastStore';
import { ClipboardService } from './ClipboardService';

jest.spyOn(console, 'log').mockImplementation();
const toast = jest.spyOn(ToastStore, 'Add').mockImplementation();

beforeEach(() => toast.mockClear());

test('what the browser refuses is not reported as copied', async () => {
  const refuse = () => Promise.reject(new Error('not allowed'));
  Object.assign(navigator, { clipboard: { writeText: refuse, write: refuse } });
  Object.assign(document, { execCommand: () => false });
  await ClipboardService.Copy({ text: 'https://kivo.example' });
  await ClipboardService.CopyImage({ screenshotInfo: { base64: 'AAAA', filename: 'kivo.png' } });
  expect(toast.mock.calls).toMatchObject([[{ message: 'Could not copy' }], [{ message: 'Could not copy' }]]);
});

test.each([
  ['Nice shot', 'Comment copied'],
  ['', 'Could not copy text'],
])(
  'the text "%s" of a comment, which has to be asked for, is copied in the turn of the press',
  async (text, message) => {
    // Waiting for the item's text lets a failure through: '' trips the invariant in `textOf`, the
    // promise rejects, and the error toast follows.
    const write = jest.fn(
      async ([item]: { 'text/plain': Promise<Blob> }[]) => void (await item['text/plain']),
    );
    Object.assign(window, {
      ClipboardItem: function ClipboardItem(this: object, item: object) {
        Object.assign(this, item);
      },
    });
    Object.assign(navigator, { clipboard: { write } });
    jest.spyOn(Api.Content, 'GetTextFromContent').mockResolvedValue(text);
    const copying = ClipboardService.CopyContent({
      content: { nodes: [] } as never,
      message: 'Comment copied',
    });
    // This stands before the `await` on purpose: browsers may refuse a clipboard write that starts
    // after the press is over, so it must begin while the text is still pending.
    expect(write).toHaveBeenCalled();
    await copying;
    expect(toast.mock.calls).toMatchObject([[{ message }]]);
  },
);
