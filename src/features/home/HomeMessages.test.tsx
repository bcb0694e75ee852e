/*
 * Checks where a press on an update card leads, with navigation, link opening and the error toast
 * replaced by recorders, and then checks HomeUpdates on its own.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { Api } from '@/api/Api';
import { ToastStore } from '@/core/stores/ToastStore';
import { Navigation } from '@/navigation/Navigation';
import { HomeMessages } from './HomeMessages';
import { HomeUpdates } from './HomeUpdates';

// The first row has both targets and expects just the path. The third expects the toast alone, so
// openURL must not have been called.
test.each([
  [{ path: '/u/mara', url: 'https://example.com' }, ['/u/mara']],
  [{ url: 'https://example.com' }, ['https://example.com']],
  [{ url: 'javascript:alert(1)' }, ['error']],
  [{}, []],
])('a press on the update %j leads to %j, and dismisses it', async (action, expected) => {
  const done: unknown[] = [];
  const note = (what: unknown) => void done.push(what) as never;
  jest.spyOn(Navigation, 'NavigateToPath').mockImplementation(note);
  jest.spyOn(Linking, 'openURL').mockImplementation(note);
  jest.spyOn(ToastStore, 'Error').mockImplementation(() => note('error'));
  const onSkip = jest.fn();
  render(<HomeMessages updates={[{ id: 1, ...action }]} onSkip={onSkip} />);
  fireEvent.click(screen.getByText('Please update the app'));
  await waitFor(() => expect([onSkip.mock.calls.length, done]).toEqual([1, expected]));
});

test('a dismissed update does not come back, even if the server has not heard of it', () => {
  // With the server call failing, only what HomeUpdates itself remembers can keep 2 away. The
  // expected list leaves out 1 as well, though it was never skipped by itself.
  jest.spyOn(Api.Home, 'MarkUpdateSeen').mockRejectedValue(new Error('Down'));
  const pending = new HomeUpdates();
  pending.Receive([{ id: 2 }, { id: 3 }]);
  pending.Skip();
  pending.Receive([{ id: 1 }, { id: 2 }, { id: 3 }]);
  expect(pending.updates).toEqual([{ id: 3 }]);
});
