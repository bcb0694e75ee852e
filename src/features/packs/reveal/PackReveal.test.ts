/*
 * Tests the order of a pack's cards and how moves through them behave while an animation is still
 * running. `Animated` is mocked so that nothing ends by itself: the callbacks collect in `ends`,
 * and a test fires them with `endAnimations`. That lets several moves be made during one
 * animation.
 */
import { Animated } from 'react-native';
import type { BoosterCard, EntityCard } from '@/api/records/cards';
import { PackReveal } from './PackReveal';

/** The ends of the animations under way, which a test calls when it likes. */
let ends: (() => void)[] = [];
/**
 * `splice(0)` empties the list before the callbacks run, so an animation started by one of them
 * waits for the next call.
 */
const endAnimations = () => {
  for (const end of ends.splice(0)) end();
};

beforeEach(() => {
  ends = [];
  const animation = { start: (end: () => void) => end && ends.push(end) } as never;
  for (const kind of ['timing', 'spring', 'sequence'] as const)
    jest.spyOn(Animated, kind).mockReturnValue(animation);
});
afterEach(() => jest.restoreAllMocks());

/**
 * Each card's id is its position in `rarities`, so ids and indexes can be compared directly.
 * `stop` is what `start` returns, for when the view goes.
 */
function revealOf(rarities: number[], boosterCards: Partial<BoosterCard>[] = []) {
  const onFinish = jest.fn();
  const cards = rarities.map((rarity, id) => ({ id, rarity }) as EntityCard);
  const reveal = new PackReveal({ id: 1, cards, boosterCards: boosterCards as BoosterCard[] }, onFinish);
  return { reveal, onFinish, stop: reveal.start() };
}

function swipe(reveal: PackReveal, velocityX = 400) {
  reveal.release({ velocityX, velocityY: 0 }, true);
}

const moves = {
  swipe,
  slow: (reveal: PackReveal) => swipe(reveal, 99),
  next: (reveal: PackReveal) => reveal.onNextCard(),
  jump: (reveal: PackReveal) => reveal.onJumpToLast(),
};

// The index may come as a string, as '1' does here. With three cards, index 5 names none, and
// neither does a missing one, so both boosters are dropped.
it('shows a booster before the card that it names, and none that names no card', () => {
  const boosters = [{ id: 'b', displayAtIndex: '1' }, { id: 'late', displayAtIndex: 5 }, { id: 'none' }];
  expect(revealOf([1, 1, 1], boosters).reveal.allCards.map(({ id }) => id)).toEqual([0, 'b', 1, 2]);
});

// A second step during an animation is ignored, so 'next' twice gives 1 and not 2. A jump still
// overrides a swipe under way, and later moves don't disturb it.
it.each<[(keyof typeof moves)[], number]>([
  [['slow'], 0],
  [['next', 'next'], 1],
  [['swipe', 'next'], 1],
  [['next', 'swipe'], 1],
  [['swipe', 'jump'], 4],
  [['jump', 'next', 'swipe'], 4],
])('%j at once leads to card %i, and "Next" works afterwards', (made, index) => {
  const { reveal, onFinish } = revealOf([1, 1, 1, 1, 4]);
  for (const move of made) moves[move](reveal);
  endAnimations();
  endAnimations();
  expect(reveal.viewingIndex).toBe(index);
  expect(onFinish).not.toHaveBeenCalled();

  reveal.onNextCard();
  endAnimations();
  // One sum covers both outcomes: from card 0 the index becomes 1 with no finish, and from the
  // last card it stays 4 with one finish, making 5.
  expect(onFinish.mock.calls.length + reveal.viewingIndex).toBe(index + 1);
});

// The last card alone decides. Its 3 is too low even though the pack holds a 5, while the 4 that
// ends the packs above was enough.
it('jumps to no last card below Epic', () => {
  expect(revealOf([5, 1, 3]).reveal.onJumpToLast()).toBe(false);
});

it('ends at once without cards, and never after its view has gone', () => {
  expect(revealOf([]).onFinish).toHaveBeenCalledTimes(1);
  const { reveal, onFinish, stop } = revealOf([1]);
  reveal.onNextCard();
  stop();
  endAnimations();
  expect(onFinish).not.toHaveBeenCalled();
});
