/*
 * Tests the interaction row and `useFlashEmoji` through what they render: which pictures appear,
 * in what order, and which total. Models are built from plain counts, and `push` changes them as
 * an incoming update would. Time is faked and animations never finish, so whatever has floated
 * stays in the document to be counted.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import { PlayModel } from '@/models/sports/PlayModel';
import { ScreenContext } from '@/ui/ScreenContext';
import { InteractionRow } from './InteractionRow';
import type { InteractionRowProps } from './InteractionRowProps';
import { useFlashEmoji } from './useFlashEmoji';

/**
 * Read through `get` at the moment of each call, so a test can move the screen out of front
 * without rendering again.
 */
let isFocused = true;
const context = { isFocused: { get: () => isFocused }, isTopLevel: false, containerWidthStyle: {} };
const wrapper = ({ children }: { children: ReactNode }) => (
  <ScreenContext value={context}>{children}</ScreenContext>
);

const playWith = (counts: Record<string, number>, fields: Partial<PlayRecord> = {}) =>
  new PlayModel({
    id: 1,
    emojis: Object.entries(counts).map(([emojiId, count]) => ({ emojiId, count })),
    ...fields,
  } as PlayRecord);

const onToggleEmoji = jest.fn();
/**
 * The props come last, so a test can put its own `onToggleEmoji` in place of the shared mock.
 */
const row = (props: InteractionRowProps) => <InteractionRow onToggleEmoji={onToggleEmoji} {...props} />;

/**
 * Reads the emoji ids back from the file names in the image sources; a missing element gives an
 * empty list.
 */
const picturesIn = (element: Element | null) =>
  [...(element?.querySelectorAll('img') ?? [])].map(({ src }) => src.match(/(\w+)\.webp$/)?.[1]);
const floating = () => picturesIn(screen.queryByTestId('floating-emojis'));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const push = (play: PlayModel, emojiId: string, count: number) =>
  act(() => play.SetEmojiCount({ emojiId, count }));

beforeEach(() => {
  jest.useFakeTimers();
  isFocused = true;
  // Under test an animation would end as it starts.
  const endless = { start() {}, stop() {}, reset() {} };
  jest.spyOn(Animated, 'timing').mockReturnValue(endless);
  jest.spyOn(Animated, 'sequence').mockReturnValue(endless);
});
// Unmounts while the fake clock is still in place, so timers are cleared on the clock that set
// them.
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

// The counts below sum to 10. A user's emoji that is not among them counts as one more, hence 11
// in the last case.
test.each([
  ['the most used for one tap', {}, ['a', 'b', 'c'], '10'],
  ['the defaults before them, each once', { defaultEmojiIds: ['x', null, 'b'] }, ['x', 'b', 'a'], '10'],
  ["the user's own first", { activeEmojiId: 'c' }, ['c', 'a', 'b'], '10'],
  ["the user's own, also if the item lacks it", { activeEmojiId: 'x' }, ['x', 'a', 'b'], '11'],
])('it shows %s', (_, props, pictures, total) => {
  const content = playWith({ gone: 0, a: 5, b: 3, c: 1, d: 1 });
  const { container } = render(row({ content, ...props }), { wrapper });
  expect([picturesIn(container), container.textContent]).toEqual([pictures, total]);
});

// The row is not given an `activeEmojiId` after the first tap, so the quick reaction stays and the
// second click lands on it too.
test('a double tap on a quick reaction reacts once', () => {
  const toggle = jest.fn();
  render(row({ content: playWith({ a: 1 }), onToggleEmoji: toggle }), { wrapper });
  for (const detail of [1, 2]) {
    fireEvent.click(screen.getByLabelText('Quick reaction 1'), { detail });
  }
  pass(50);
  expect(toggle.mock.calls).toEqual([[{ emojiId: 'a' }]]);
});

// The increment already brings the count to 6, so pushing 6 is no rise and nothing floats. Then b,
// c and d arrive 100 ms apart: c falls within the 190 ms throttle, while d comes at 200 ms. The
// last push, e, waits long enough but finds the screen out of front.
test('only a pushed rise floats, one at a time, and only on the screen in front', () => {
  const play = playWith({ a: 5 });
  render(row({ content: play }), { wrapper });
  act(() => play.IncrementEmojiCount({ emojiId: 'a' }));
  push(play, 'a', 6);
  expect(floating()).toEqual([]);

  for (const emojiId of ['b', 'c', 'd']) {
    push(play, emojiId, 1);
    pass(100);
  }
  isFocused = false;
  pass(200);
  push(play, 'e', 1);
  expect(floating()).toEqual(['b', 'd']);
});

// The new id remounts the floating layer, which clears a, and the first item's callback is
// unregistered, so b goes unseen.
test('a row that is used for another item floats the reactions of that one alone', () => {
  const [first, second] = [playWith({}), playWith({}, { id: 2 })];
  const { rerender } = render(row({ content: first }), { wrapper });
  push(first, 'a', 1);
  rerender(row({ content: second }));
  pass(200);
  push(first, 'b', 1);
  pass(200);
  push(second, 'c', 1);
  expect(floating()).toEqual(['c']);
});

function Card({ id }: { id: number }) {
  const [flash, start] = useFlashEmoji(id);
  return (
    <button type="button" onClick={() => start('a')}>
      {flash}
    </button>
  );
}

// Returning to id 1 matters: a pop merely hidden for other ids would show up again.
test('a pop does not follow its row to another item, nor come back', () => {
  const { container, rerender } = render(<Card id={1} />);
  fireEvent.click(container.children[0]);
  expect(picturesIn(container)).toEqual(['a']);
  for (const id of [2, 1]) {
    rerender(<Card id={id} />);
    expect(picturesIn(container)).toEqual([]);
  }
});

// The total stays far below the item's real 500, which shows that the crowd replaces the counts.
// No `activeEmojiId` is passed, so the change to "Change reaction" comes from the row's own replay
// state.
test('a replay acts out a crowd, and takes a tap for a reaction', () => {
  render(row({ content: playWith({ a: 500 }, { value: 7 }), isReplay: true }), { wrapper });
  pass(1000);
  expect(floating()).toEqual(['a', 'a', 'a']);
  const total = Number(screen.getByLabelText(/^Add reaction/).textContent);
  expect(total).toBeGreaterThan(30);
  expect(total).toBeLessThanOrEqual(60);

  fireEvent.click(screen.getByLabelText('Quick reaction 1'));
  pass(20);
  expect(onToggleEmoji).toHaveBeenLastCalledWith({ emojiId: 'a', shouldForceAdd: true });
  expect(screen.queryByLabelText(/^Change reaction/)).not.toBeNull();
});
