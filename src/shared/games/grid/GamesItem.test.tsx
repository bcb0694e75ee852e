/*
 * Checks the block of tiles together with the real `GameStore`: which games a press hands to the
 * switcher, what a replay shows, and which corners of the grid are round. The store has to be
 * filled before the render, since a game it does not hold gets no tile. Navigation is replaced by
 * a spy, so a press is judged by what it pushes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { Navigation } from '@/navigation/Navigation';
import { GamesItem } from './GamesItem';
import { tileCorners } from './tileCorners';

jest.useFakeTimers();

const { NBA, NHL } = SportTypes;

/**
 * The name joins sport and id, so that two games with the same id can still be told apart on the
 * screen. Fields passed in override the defaults.
 */
const aGame = (id: number, sport: SportTypes, fields?: Partial<GameRecord>) =>
  ({
    id,
    sport,
    status: GameStatuses.Final,
    homeTeamId: 2,
    homeTeam: { id: 2, name: `${sport} ${id}` },
    display: { homeScoreDisplay: '101' },
    ...fields,
  }) as GameRecord;

test.each([
  ['one sport', [aGame(1, NBA), aGame(2, NBA)], NBA],
  ['two sports that use the same id', [aGame(1, NBA), aGame(1, NHL)], undefined],
])('a tile of %s opens the switcher over the games that are known', (_, games, sport) => {
  const push = jest.spyOn(Navigation.GameSwitcher, 'Push').mockImplementation();
  GameStore.AddGames({ games });
  render(<GamesItem games={[...games, aGame(99, NBA)]} />);
  fireEvent.click(screen.getByText('NBA 1'));
  act(() => jest.advanceTimersByTime(100));
  expect(push).toHaveBeenLastCalledWith(
    expect.objectContaining({ gameInfo: { gameId: 1, sport: NBA }, sport }),
  );
  // Three games are listed, but 99 was never added to the store, so two remain. In the second case
  // both have the id 1, and merging them by id alone would leave one.
  expect(push.mock.lastCall?.[0].gameInfos).toHaveLength(2);
});

// The store has the game as final with 101, the list has it as scheduled without a score: the
// listed state must be the one shown.
test('a game to replay does not give away its result', () => {
  GameStore.AddGames({ games: [aGame(5, NBA)] });
  render(<GamesItem isReplay games={[aGame(5, NBA, { status: GameStatuses.Scheduled, display: {} })]} />);
  expect(document.body.textContent).toContain('NBA 5');
  expect(document.body.textContent).not.toContain('101');
});

test('columns of 2, 2 and 1 tiles are rounded as one block', () => {
  const rounded = [2, 2, 1].map((chunkSize, chunkIndex) =>
    Array.from({ length: chunkSize }, (_, index) =>
      Object.entries(tileCorners({ index, chunkSize, chunkIndex, numChunks: 3, lastChunkSize: 1 }))
        .flatMap(([corner, radius]) => (radius ? corner.replace(/border|Radius/g, '') : []))
        .join(' '),
    ),
  );
  // The last column is one tile short, so the second tile of the middle column is a corner of the
  // block too.
  expect(rounded).toEqual([['TopLeft', 'BottomLeft'], ['', 'BottomRight'], ['TopRight BottomRight']]);
});
