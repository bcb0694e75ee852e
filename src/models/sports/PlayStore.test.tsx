/*
 * Checks how `PlayStore` shares one model per play, what it remembers while a game is seen with a
 * delay, and how few rows redraw on a live event. The tests work on the one exported store, so
 * each takes registration ids of its own, and what a test registers lives until that id is
 * unregistered. The second test also needs `GameStore` to know the game and `SlowmodeStore` to
 * hold a delay for it.
 */
import { act, render } from '@testing-library/react';
import { observer } from 'mobx-react';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import { GameStore } from './GameStore';
import type { PlayModel } from './PlayModel';
import { PlayStore } from './PlayStore';
import { SlowmodeStore } from './SlowmodeStore';

const sport = SportTypes.NBA;
const record = (id: number) => ({ id, sport, label: `Play ${id}` });

it('keeps a model while somebody holds it', () => {
  const [play] = PlayStore.Process({ registrationId: 1, items: [record(1), record(1), record(2)] });
  const [again] = PlayStore.Process({ registrationId: 2, items: [{ ...record(1), label: 'Corrected' }] });
  expect(again).toBe(play);
  expect(play.label).toBe('Corrected');

  // Play 2 was held by registration 1 alone and goes with it, while play 1 stays for registration
  // 2. `Get` takes the id as a string or as a number.
  PlayStore.Unregister(1);
  expect([PlayStore.Get('1'), PlayStore.Get(2), PlayStore.NumModels]).toEqual([play, null, 1]);
  PlayStore.Unregister(2);
  // Letting go twice does no harm: the count ends at 0, not below.
  PlayStore.Unregister(2);
  expect([PlayStore.Get(1), PlayStore.NumModels]).toEqual([null, 0]);
});

it('keeps what it has told of a game that is seen late while no page holds it, and for no longer', () => {
  const game = { gameId: 1, sport, day: 'today' };
  GameStore.AddGames({ games: [{ id: 1, sport, status: GameStatuses.InProgress }] });
  const visit = (label: string, secondsAgo: number) => {
    const updatedAt = TimeStore.NowSeconds.subtract(secondsAgo, 'second').toISOString();
    const sent = { ...record(1), gameId: 1, label, updatedAt };
    // `Copy` comes before `Process`, so it starts from what the store still holds from the visit
    // before, not from what this visit brings.
    const { label: quoted } = PlayStore.Copy(sent);
    const [play] = PlayStore.Process({ registrationId: 5, items: [sent] });
    PlayStore.Unregister(5);
    return `${play.label}, ${quoted}`;
  };
  // With a delay of 60 seconds, "Goal" of 70 seconds ago has been reached and is told. "No goal"
  // of 10 seconds ago has not, so both the shared model and the copy still say "Goal". The second
  // visit can know that only because the delayed game held the play after registration 5 had let
  // go.
  SlowmodeStore.SetSlowmode({ ...game, seconds: 60 });
  expect([visit('Goal', 70), visit('No goal', 10)]).toEqual(['Goal, Goal', 'Goal, Goal']);
  // Without `seconds` the delay is removed: the game lets go of its plays and the count falls to
  // 0. The next visit starts afresh, and nothing holds its play afterwards.
  SlowmodeStore.SetSlowmode(game);
  expect([PlayStore.NumModels, visit('No goal', 10), PlayStore.NumModels]).toEqual([
    0,
    'No goal, No goal',
    0,
  ]);
});

it('redraws one row for one live event', () => {
  const renders: Record<string, number> = {};
  const Row = observer(({ play }: { play: PlayModel }) => {
    // Counted in the render body, so each redraw of a row adds one under its play's id.
    renders[play.id] = (renders[play.id] ?? 0) + 1;
    const emojis = play.emojis?.map(({ emojiId, count }) => `${emojiId}${count}`);
    return `${play.label} ${emojis} ${PlayStore.emojiUsages[play.id]} `;
  });
  const plays = PlayStore.Process({ registrationId: 3, items: [record(1), record(2), record(3)] });
  const { container } = render(plays.map((play) => <Row key={play.id} play={play} />));

  act(() => EmojiUsageStore.SetPlayEmojiCounts({ plays: [{ playId: 2, emojiId: 'fire', count: 4 }] }));
  // `void` drops the result, because `act` has to be awaited when its callback returns a promise.
  act(() => void EmojiUsageStore.ToggleEmojiOnPlay({ playId: 3, emojiId: 'wow' }));
  // Loads equal records under another registration. They carry no emojis, and the counts set above
  // must outlast them.
  act(() => void PlayStore.Process({ registrationId: 4, items: [record(1), record(2), record(3)] }));

  expect(container.textContent).toBe('Play 1  undefined Play 2 fire4 undefined Play 3 wow1 wow ');
  // Row 1 is never drawn again, not even by the reload. Row 3 gets a new count and the user's own
  // emoji from one toggle, and still redraws only once.
  expect(renders).toEqual({ 1: 1, 2: 2, 3: 2 });
});
