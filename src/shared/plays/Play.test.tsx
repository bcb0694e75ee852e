/*
 * Renders whole play cards in a browser-like document and checks them by their text, labels and
 * markup. Each test builds its plays with `playOf` and renders them inside the theme. Time is
 * faked and moves when `wait` is called, so the checks on flashes, presses and replays depend on
 * exact sums of milliseconds.
 */
import { act, cleanup, fireEvent, screen, render as show } from '@testing-library/react';
import type { ReactElement, ReactNode } from 'react';
import { Animated } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import type { GoalSimulationFrame } from '@/api/records/playDetails';
import { AllEmojis } from '@/constants/Emojis';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { ErrorService } from '@/core/ErrorService';
import { GameStore } from '@/models/sports/GameStore';
import { PlayModel } from '@/models/sports/PlayModel';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { Navigation } from '@/navigation/Navigation';
import * as Buttons from '@/shared/emojis/InteractionRow';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { Play } from './Play';
import { PlayCollapsed } from './PlayCollapsed';

// Under test, animations end the moment they start: these need their time.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'),
);
jest.useFakeTimers();
// A store reads its settings when it is first used.
beforeAll(async () => {
  // A throwaway card, so that this first use is over before the tests count or compare anything.
  render(<Play play={playOf()} />);
  await wait(100);
  cleanup();
});
// Takes back the spies on shared objects such as Navigation and console, which would otherwise
// reach into the next test.
afterEach(() => jest.restoreAllMocks());

const { NBA, NHL, MLB, UFC } = SportTypes;

const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeContext value={ThemeStore.ContextInfo}>{children}</ThemeContext>
);
const render = (element: ReactElement) => show(element, { wrapper });
/**
 * The async form lets promises settle between timers, and `act` applies the resulting React
 * updates before the test goes on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Fields replace whole top-level entries: a test that passes `display` loses the default stats and
 * extra lines unless it gives its own.
 */
const playOf = (fields: Partial<PlayRecord> = {}) =>
  new PlayModel({
    id: 1,
    sport: NBA,
    gameId: 9,
    label: 'Dunk',
    awayTeamScore: 7,
    homeTeamScore: 3,
    primaryPlayer: { id: 1, sport: NBA, displayName: 'Okafor' },
    secondaryPlayer: { id: 2, sport: NBA, displayName: 'Reyes' },
    display: { defaultStats: { 1: '12 pts' }, extra: [{ label: 'A record' }], isCustomExpanded: true },
    ...fields,
  });

// Compact leaves out both names and the extra line, expanded leaves out the first player with his
// stat, and hiding secondary info leaves out the second player.
test.each([
  [{}, '7-3DunkOkafor\u00a0· 12\u00a0ptsReyesA record'],
  [{ isCompact: true }, '7-3Dunk'],
  [{ isExpanded: true }, '7-3DunkReyesA record'],
  [{ hideSecondaryInfo: true }, '7-3DunkOkafor\u00a0· 12\u00a0ptsA record'],
])('a card with %j', (props, text) => {
  const { container } = render(<Play play={playOf()} hideInteractionRow {...props} />);
  // Compares just the end of the text, so whatever stands before the score is left open.
  expect(container.textContent?.slice(-text.length)).toBe(text);
});

test.each([
  ['card', Play],
  ['line', PlayCollapsed],
])('in slow mode the %s of a running at-bat gives nothing away', (_, Row) => {
  // Slow mode is looked up by game, so the id 9 has to match the `gameId` in `playOf`.
  GameStore.AddGames({ games: [{ id: 9, sport: MLB, status: GameStatuses.InProgress }] });
  SlowmodeStore.SetSlowmode({ day: '2025-11-27', gameId: 9, sport: MLB, seconds: 30 });
  const display = {
    emojiId: AllEmojis.Rocket,
    isOnFire: true,
    defaultStats: { 1: '1 hr' },
    extra: [{ label: 'Walk-off' }],
  };
  const { container } = render(
    <Row
      play={playOf({
        sport: MLB,
        label: 'Home run',
        hasExternalMedia: true,
        display,
        additionalInfo: { pitches: [] },
      })}
    />,
  );
  // Checked first to show that the at-bat was really drawn; the negative checks below would also
  // pass on an empty card.
  expect(container.textContent).toContain('0 balls, 0 strikes');
  expect(container.textContent).not.toMatch(/Home run|7-3|1 hr|Walk-off/);
  // The emoji, the flames and the video mark leave no text, so they are looked for in the markup.
  expect(container.innerHTML).not.toMatch(new RegExp(`${display.emojiId}|fire\\.webp|"Video"`));
});

test('a flash ends once and for the play that it began on, also when its row is used for another', async () => {
  const onFlashComplete = jest.fn();
  const card = (id: number) => <Play play={playOf({ id })} shouldFlash onFlashComplete={onFlashComplete} />;
  const { rerender, unmount } = render(card(1));
  // The row passes to play 2 at 500 ms. At 3000 ms its flash is 2500 ms old and not yet reported,
  // while play 1 has been reported once; at 4000 ms both have.
  await wait(500);
  rerender(card(2));
  await wait(2500);
  expect(onFlashComplete.mock.calls).toEqual([[1]]);
  await wait(1000);
  expect(onFlashComplete.mock.calls).toEqual([[1], [2]]);
  unmount();
  // Unmounting must not report an ended flash a second time.
  expect(onFlashComplete).toHaveBeenCalledTimes(2);
});

test('a press on a name opens the play, and one that follows too closely does not', async () => {
  const push = jest.spyOn(Navigation.Play, 'Push').mockResolvedValue();
  render(<Play play={playOf()} />);
  // The presses fall at 0, 300 and 600 ms. The second is ignored and the third counts, so an
  // ignored press must not prolong the pause.
  for (const opened of [1, 1, 2]) {
    fireEvent.click(screen.getByText('Reyes'));
    await wait(300);
    expect(push).toHaveBeenCalledTimes(opened);
  }
  expect(push).toHaveBeenCalledWith(expect.objectContaining({ playId: 1, gameId: 9, sport: NBA }));
});

test('a picture that cannot be drawn leaves the rest of the card', () => {
  // React logs errors that a boundary catches; this keeps the expected one out of the output.
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(ErrorService, 'CaptureException').mockImplementation();
  // The null flag, forced past the type, is what makes the picture throw.
  const additionalInfo = { flags: [null as never] };
  render(<Play play={playOf({ sport: UFC, type: 'Round', additionalInfo })} isExpanded />);
  expect(screen.getByText('Dunk')).toBeTruthy();
  expect(report).toHaveBeenCalledTimes(1);
});

test('a shootout goal shows the attempts, and a replay that can be run again, and that ends with its card', async () => {
  const skater = (jerseyNumber: number, x: number) => ({ x, y: 500, teamId: 1, jerseyNumber });
  // Each frame maps ids to skaters: 55 is in the first, 66 and 77 in the second, 66 alone in the
  // third. Of these the card is expected to draw 66.
  const frames: GoalSimulationFrame['locations'][] = [
    { 5: skater(55, 100) },
    { 6: skater(66, 100), 7: skater(77, 0) },
    { 6: skater(66, 900) },
  ];
  const play = playOf({
    sport: NHL,
    type: 'ShootoutGoal',
    display: { showExpandedDisplay: true },
    additionalInfo: {
      awayTeamShootoutResults: [{ scored: false }],
      homeTeamShootoutResults: [{ scored: true }],
      defaultShotCount: 2,
      isAwaySecond: true,
    },
    expandedInfo: { goalSimulation: frames.map((locations) => ({ locations })) },
  });
  const { unmount } = render(<Play play={play} isExpanded />);
  const sides = screen
    .getAllByLabelText(/Scored|Missed|to come/)
    .map((side) => side.getAttribute('aria-label'));
  // The home side comes first because `isAwaySecond` is set. With two shots by default and one
  // taken, each side has one still to come.
  expect(sides).toEqual(['Scored, Still to come', 'Missed, Still to come']);
  expect(screen.getAllByText(/^(55|66|77)$/).map((disc) => disc.textContent)).toEqual(['66']);

  // The first run starts with the card and the button is missing until it ends, within 500 ms.
  // Pressing it hides it again, and the second pass proves that this can be repeated.
  for (let run = 0; run < 2; run++) {
    expect(screen.queryByLabelText('Replay')).toBeNull();
    await wait(500);
    fireEvent.click(screen.getByLabelText('Replay'));
    await wait(20);
  }
  // Spied on only now, so that earlier runs do not count. The last press has started another run,
  // which the unmount cuts off 20 ms in; no new animation may follow.
  const timing = jest.spyOn(Animated, 'timing');
  unmount();
  await wait(500);
  expect(timing).not.toHaveBeenCalled();
});

test('a card that folds up for a newer one does not draw its buttons again', () => {
  const drawButtons = jest.spyOn(Buttons, 'InteractionRow');
  // Both renders get the same object, since a new model would be a changed prop and could rightly
  // draw the buttons again.
  const play = playOf();
  const { rerender } = render(<Play play={play} isExpanded />);
  rerender(<Play play={play} />);
  expect(drawButtons).toHaveBeenCalledTimes(1);
});
