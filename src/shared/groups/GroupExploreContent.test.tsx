/*
 * Checks that the create button appears both after an empty answer and after a failed load.
 */
import { render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { GroupExploreContent } from './GroupExploreContent';

test.each([
  ['there is nothing to suggest', async () => ({ items: [], canHideGroups: false })],
  ['the suggestions cannot be loaded', () => Promise.reject(new Error('offline'))],
])('a group can be created when %s', async (_, answer) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Must be in place before the render, which starts the load.
  jest.spyOn(Api.Group, 'Explore').mockImplementation(answer);
  render(<GroupExploreContent />);
  // `findByText` itself rejects if the button never comes.
  expect(await screen.findByText('Create group', {}, { timeout: 60_000 })).toBeDefined();
});
