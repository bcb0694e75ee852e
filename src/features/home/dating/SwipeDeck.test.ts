/*
 * Tests SwipeDeck against a mocked request: which card is on show after each swipe, which games
 * end up matched, and that a swipe during a throw is ignored. Each test deals a new deck of A, B
 * and C.
 */
import { Api } from '@/api/Api';
import type { AprilFoolsGame } from '@/api/records/home';
import { SwipeDeck } from './SwipeDeck';

// The deck takes its overlay down with a timer, and the second test steps through a flight of 200
// ms.
jest.useFakeTimers();

const request = jest.spyOn(Api.Home, 'SwipeAprilFoolsGame');

function dealt() {
  const deck = new SwipeDeck('2026-04-01');
  deck.deal(['A', 'B', 'C'].map((id) => ({ id }) as AprilFoolsGame));
  // The spy is shared by the tests, so calls counted in an earlier one have to be cleared.
  request.mockReset();
  return deck;
}

const moves = {
  match: ['right', async () => ({ success: true, isMatch: true })],
  miss: ['right', async () => ({ success: true, isMatch: false })],
  skip: ['left', async () => ({ success: true, isMatch: false })],
  refusedMatch: ['right', async () => ({ success: false, isMatch: true })],
  lostSkip: ['left', () => Promise.reject(new Error('Offline'))],
} as const;

// In the second row A is skipped, the missed B goes behind C, and C and B then match. That empties
// the deck, so the skipped A returns and matches last: BCBA-, with CBA matched.
test.each<[(keyof typeof moves)[], string, string]>([
  [['match', 'match', 'match'], 'BC-', 'ABC'],
  [['skip', 'miss', 'match', 'match', 'match'], 'BCBA-', 'CBA'],
  [['skip', 'skip', 'skip', 'skip'], 'BCAB', ''],
  [['match', 'refusedMatch', 'lostSkip', 'match', 'match'], 'BBBC-', 'ABC'],
])('%j shows the cards %s and matches %j', async (names, expected, matched) => {
  const deck = dealt();
  let shown = '';
  for (const name of names) {
    const [direction, answer] = moves[name];
    request.mockImplementationOnce(answer);
    await deck.swipe(direction, async () => {});
    shown += deck.currentGame?.id ?? '-';
  }
  expect(shown).toBe(expected);
  expect(deck.matches.map(({ id }) => id).join('')).toBe(matched);
});

test('a card that is still flying is not sent again, however fast the server', async () => {
  const deck = dealt();
  request.mockImplementation(moves.skip[1]);
  const flight = () => new Promise((land) => setTimeout(land, 200));
  // Not awaited, because the flight can land only when the fake clock is moved on below.
  deck.swipe('left', flight);
  await jest.advanceTimersByTimeAsync(100);
  // At 100 ms the answer is in but the card is still in the air, so this call must send nothing.
  deck.swipe('left', flight);
  await jest.advanceTimersByTimeAsync(400);
  expect(request).toHaveBeenCalledTimes(1);
  expect(deck.currentGame?.id).toBe('B');
});
