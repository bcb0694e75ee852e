/*
 * Checks which addresses reach the embedded page and when the server is told of a link. The page
 * is looked up by its title, which is expected to be the address itself.
 */
import { screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { QuickBrowserModal } from './QuickBrowserModal';
import { showModal } from './testing';

test.each([
  ['https://video.example/1', true],
  ['javascript:alert(1)', false],
  ['file:///etc/passwd', false],
])('%s is loaded: %s', (url, isLoaded) => {
  showModal(QuickBrowserModal, { url });
  expect(screen.queryByTitle(url) !== null).toBe(isLoaded);
});

test('only a link with a source is reported', () => {
  const report = jest.spyOn(Api.User, 'TrackQuickBrowserSource').mockResolvedValue();
  const link = { url: 'https://video.example/1', source: { playId: 1, sport: 'NBA' } } as const;
  showModal(QuickBrowserModal, { url: link.url });
  showModal(QuickBrowserModal, link);
  // Two openings, one call: the one without a source must add nothing.
  expect(report.mock.calls).toEqual([[link]]);
});
