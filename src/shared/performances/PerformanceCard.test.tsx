import { act, fireEvent, screen, render as show } from '@testing-library/react';
import type { ReactElement, ReactNode } from 'react';
import { Api } from '@/api/Api';
import type { PlayerBoxScoreRecord } from '@/api/records/content';
import { AllEmojis } from '@/constants/Emojis';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { TimeContext } from '@/ui/TimeContext';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { PlayerBoxScoreService } from './BoxScoreService';
import { PlayerPerformance } from './PlayerPerformance';
import { TeamPerformance } from './TeamPerformance';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

const sport = SportTypes.NBA;
const clock = { now: '2025-03-01T22:00:00Z' };
const later = '2025-03-01T23:00:00Z';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeContext value={ThemeStore.ContextInfo}>
    <TimeContext value={clock}>{children}</TimeContext>
  </ThemeContext>
);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function render(element: ReactElement) {
  const { container } = show(element, { wrapper });
  await wait(0);
  return container;
}

const line = {
  id: 7,
  sport,
  gameId: 9,
  dateTime: '2025-03-01T20:00:00Z',
  teamId: 1,
  homeTeamId: '1',
  homeTeam: { id: 1, sport, key: 'ALD' },
  awayTeam: { id: 2, sport, key: 'MRL' },
  player: { id: 3, sport, displayName: 'Okafor' },
  topStats: [{ type: 'pts', label: 'pts', value: 31 }],
};

test.each<[Partial<PlayerBoxScoreRecord>, RegExp]>([
  [{ value: 0, fantasyStats: { default: 0 } }, /^Okafor31pts.*vs MRL/],
  [{ value: 7.44, fantasyStats: { default: 12.5 }, label: 'Best' }, /^Okafor\s·\s12.5 fps·Best7.431pts/],
  [{ teamId: 2, gameResultLabel: 'L' }, /@ ALD.*L$/],
  [{ isTournament: true, tournamentName: 'Open' }, /ago. Open$/],
  [{ topStats: [], player: undefined }, /^-Top stats coming soon/],
  [{ injuryStatus: 'Out' }, /^OkaforOut(?!.*pts)/],
  [{ dateTime: later }, /^Okafor(?!.*pts).*:\d\d [AP]Mvs MRL/],
])("a player's card with %j", async (fields, text) => {
  const playerBoxScore = new PlayerBoxScoreModel({ ...line, ...fields });
  const card = await render(
    <PlayerPerformance playerBoxScore={playerBoxScore} hideAvatar hideInteractionRow />,
  );
  expect(card.textContent).toMatch(text);
});

it("follows a team's model from before the game into it", async () => {
  const team = { id: 1, sport, key: 'HER', name: 'Herons' };
  const teamBoxScore = new TeamBoxScoreModel({ ...line, team, dateTime: later, isScheduled: true });
  const card = await render(<TeamPerformance teamBoxScore={teamBoxScore} hideAvatar hideInteractionRow />);
  expect(card.textContent).toMatch(/^Herons(?!.*pts).*[AP]M.*@/);
  act(() =>
    teamBoxScore.update({ dateTime: line.dateTime, isScheduled: false, awayTeamScore: 0, homeTeamScore: 2 }),
  );
  expect(card.textContent).toMatch(/^Herons31pts.*0-2/);
});

it('opens its page once in a second, from the comment button with the composer', async () => {
  const push = jest.spyOn(Navigation.PlayerBoxScore, 'Push').mockImplementation();
  await render(<PlayerPerformance playerBoxScore={new PlayerBoxScoreModel(line)} />);
  for (const [button, pauseMs] of [
    [screen.getByTestId('performance'), 700],
    [screen.getByTestId('performance'), 700],
    [screen.getByLabelText(/comment/i), 100],
  ] as const) {
    fireEvent.click(button);
    await wait(pauseMs);
  }
  expect(push.mock.calls).toEqual([
    [{ playerBoxScoreId: 7, isCommentEntry: false }],
    [{ playerBoxScoreId: 7, isCommentEntry: true }],
  ]);
});

it('moves a reaction and takes it back, sends only what is added, and nothing for a guest', async () => {
  const { Fire, Goat } = AllEmojis;
  // One that gets lost is no error.
  const send = jest
    .spyOn(Api.Player, 'AddEmojiToPlayerBoxScore')
    .mockRejectedValueOnce(new Error('Cut off'))
    .mockResolvedValue();
  jest.spyOn(AuthStore, 'VerifyLoggedIn').mockResolvedValueOnce(false).mockResolvedValue(true);
  const [playerBoxScore] = PlayerBoxScoreStore.Process({ registrationId: 1, items: [line] });
  const steps = [];
  for (const emojiId of [Fire, Fire, Goat, Goat]) {
    const isAdded = await PlayerBoxScoreService.ToggleEmoji({ emojiId, playerBoxScore });
    steps.push([isAdded, ...(playerBoxScore.emojis ?? []).map((each) => each.emojiId)]);
  }
  expect(steps).toEqual([[undefined], [true, Fire], [true, Goat], [false]]);
  expect(send.mock.calls).toEqual(
    [Fire, Goat].map((emojiId) => [{ playerBoxScoreId: 7, emojiId, sport, gameId: 9 }]),
  );
});
