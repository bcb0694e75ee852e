/*
 * Renders the tip for each played sport and gives its example to the backend's query reader, which
 * must make something of it.
 */
import { render, screen } from '@testing-library/react';
import { Directory } from '../../../../backend/directory/Directory';
import { playedSports } from '../../../../backend/games/simulator/createMatch';
import { readQuery } from '../../../../backend/searchResults/readQuery';
import { SearchTip } from './SearchTip';

const directory = new Directory();

test.each(playedSports)('in %s the tip is a search for what there is', async (sport) => {
  render(<SearchTip sport={sport} />);
  const { textContent } = await screen.findByText(/^Try searching for/);
  // Splitting at the quotes leaves the example as the second piece.
  const [, query = ''] = textContent?.split('"') ?? [];
  expect(readQuery(directory, sport, query)).toBeDefined();
});
