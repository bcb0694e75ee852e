/*
 * Runs tryOpenUrl with openURL spied on and copyText mocked, so that each case shows which of the
 * two an address reaches, and the last one what is shown when opening fails.
 */
import { Linking } from 'react-native';
import { ToastStore } from '@/core/stores/ToastStore';
import { copyText } from '@/platform/sharing/clipboard';
import { tryOpenUrl } from './tryOpenUrl';

jest.mock('@/platform/sharing/clipboard', () => ({ copyText: jest.fn(async () => true) }));

jest.spyOn(console, 'log').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL');

beforeEach(() => {
  jest.mocked(copyText).mockClear();
  // The reset also drops a rejection set by an earlier test, so opening succeeds unless a test
  // says otherwise.
  openURL.mockReset().mockResolvedValue(undefined);
});

test.each(['https://club.example/a?b=1', ' HTTP://club.example '])('%j is opened', async (text) => {
  await tryOpenUrl(text);
  expect(openURL.mock.calls).toEqual([[text.trim()]]);
  expect(copyText).not.toHaveBeenCalled();
});

// A web address further on does not help: the pattern is tied to the very start of the text, not
// of a line, and needs both slashes.
test.each([
  'javascript:alert(1)//https://a',
  'tel:0900',
  'club.example',
  '//club.example',
  'x\nhttps://a',
  'https:/me',
])('%j is only copied', async (text) => {
  await tryOpenUrl(text);
  expect(openURL).not.toHaveBeenCalled();
  expect(copyText).toHaveBeenCalledWith(text);
  expect(ToastStore.toasts[0].message).toBe('Link copied');
});

test("where nothing opens the address, the caller's message takes the place of the copy", async () => {
  openURL.mockRejectedValue(new Error('no browser'));
  await tryOpenUrl('https://club.example', 'Please visit the club');
  expect(ToastStore.toasts[0].message).toBe('Please visit the club');
  expect(copyText).not.toHaveBeenCalled();
});
