/*
 * Checks the leaderboard in two ways: the order in which names and separators appear, and where a
 * press on a row leads. Both tests render through `show`, which supplies a golf game and three
 * players unless a case replaces them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import type { ComponentProps } from 'react';
import type { TournamentLeader } from '@/api/records/gameDetails';
import { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { TournamentLeadersListDisplay } from './TournamentLeadersListDisplay';

// The press test moves this clock on by 100 ms before it looks at the calls.
jest.useFakeTimers();

const sport = SportTypes.Golf;
/**
 * Id 2 becomes "No2" with box score 102. `fields` comes last, so an explicit undefined takes a
 * default away.
 */
const aLeader = (id: number, fields?: TournamentLeader): TournamentLeader => ({
  player: { id, sport, lastName: `No${id}` },
  playerId: id,
  playerBoxScoreId: 100 + id,
  ...fields,
});
const three = [1, 2, 3].map((id) => aLeader(id));
const cutAt = (index: number) => ({ index, displayText: 'Cut' });

const show = (props: Partial<ComponentProps<typeof TournamentLeadersListDisplay>>) =>
  render(<TournamentLeadersListDisplay game={{ sport, period: 4 }} leaderboard={three} {...props} />);

// The capped case has 30 players and expects No1 to No21, as `range` leaves out its end; the cut
// at index 25 is never reached.
test.each([
  ['the cut line stands above its place', { cutLine: cutAt(2) }, 'No1 No2 Cut No3'],
  ['a favourite stands twice', { favoriteItems: [three[1]] }, 'Favorites No2 All No1 No2 No3'],
  ['favourites can be hidden', { favoriteItems: [three[1]], hideFavorites: true }, 'No1 No2 No3'],
  [
    'a capped list ends before a later cut',
    { leaderboard: range(1, 31).map((id) => aLeader(id)), isCapped: true, cutLine: cutAt(25) },
    range(1, 22)
      .map((id) => `No${id}`)
      .join(' '),
  ],
])('%s', (_, props, expected) => {
  show(props);
  // The pattern passes over the column headings and the figures, and the matches come in document
  // order.
  const lines = screen.getAllByText(/^(No\d+|Cut|Favorites|All)$/);
  expect(lines.map((line) => line.textContent).join(' ')).toBe(expected);
});

test('a row opens the rounds that there are, or else the page of its player', () => {
  const openRounds = jest.spyOn(Navigation.PlayerBoxScoreSwitcher, 'Push').mockImplementation();
  const openPlayer = jest.spyOn(Navigation.Player, 'Push').mockImplementation();
  show({ leaderboard: [...three, aLeader(4, { playerBoxScoreId: undefined })] });
  for (const name of ['No2', 'No4']) fireEvent.click(screen.getByText(name));
  act(() => jest.advanceTimersByTime(100));
  // No4 has no box score, so it is missing from the expected list although it is on the
  // leaderboard.
  expect(openRounds.mock.calls).toEqual([[{ playerBoxScoreId: 102, playerBoxScoreInfos: three }]]);
  expect(openPlayer.mock.calls).toEqual([[{ playerId: 4, sport }]]);
});
