/*
 * Checks that several rows failing at once count as one failure, and that only a failed retry
 * restarts the app.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { restartApp } from '@/platform/app/restart';
import { lazily } from './lazily';

jest.mock('@/platform/app/restart', () => ({
  // Together with no typed text, this answer clears the way for a restart, so only the count of
  // failures decides.
  canRestartHelp: async () => true,
  hasTypedText: () => false,
  restartApp: jest.fn(),
}));

test('rows whose feature fails to load restart the app at a second try, not by failing together', async () => {
  const Row = lazily((): Promise<{ Row: () => null }> => Promise.reject(new Error('offline')), 'Row');
  render([1, 2, 3].map((id) => <Row key={id} />));
  const [retry] = await screen.findAllByRole('button', { name: 'Try again' });
  // Three rows have failed by now, but in one shared attempt.
  expect(restartApp).not.toHaveBeenCalled();
  fireEvent.click(retry);
  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));
});
