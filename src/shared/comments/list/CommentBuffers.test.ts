/*
 * Drives the buffers with a fake clock and checks which comments show, and in what order, after
 * live pushes, pauses, catch-ups and pages. Ids only tell comments apart: it is their place in the
 * list that counts.
 */
import { range } from 'es-toolkit';
import { commentOf } from '@/shared/comments/testing';
import { CommentBuffers } from './CommentBuffers';

jest.useFakeTimers();

/**
 * Both ends are included, while `range` leaves out its end: `page(1, 3)` holds 1, 2 and 3.
 */
const page = (from: number, to: number) => range(from, to + 1).map((id) => commentOf(id));

function listOf(count: number) {
  const held = new CommentBuffers(() => {});
  held.replace(page(1, count));
  return { held, shown: () => held.comments.map(({ id }) => id) };
}

test('a steady stream shows its first comment at once, and the others every two seconds', () => {
  const { held, shown } = listOf(0);
  // One comes every 450 ms. Those at 450, 900, 1350 and 1800 wait for the flush at 2000, so the
  // sixth, at 2250, finds five shown.
  const counts = range(9).map((id) => {
    held.receive(commentOf(id));
    const { length } = shown();
    jest.advanceTimersByTime(450);
    return length;
  });
  expect(counts).toEqual([1, 1, 1, 1, 1, 5, 5, 5, 5]);
  jest.advanceTimersByTime(2000);
  expect(shown()).toEqual([8, 7, 6, 5, 4, 3, 2, 1, 0]);
});

test('nothing moves under somebody who reads further down, not even what was about to show', () => {
  const { held, shown } = listOf(1);
  held.receive(commentOf(101));
  held.receive(commentOf(102));
  held.setIsBuffering(true);
  held.receive(commentOf(103));
  // 101 was shown at once; 102 was waiting for the flush and moved to `buffer`, where 103 joined
  // it.
  jest.advanceTimersByTime(2000);
  expect(shown()).toEqual([101, 1]);
  expect(held.buffer).toHaveLength(2);

  held.setIsBuffering(false);
  expect(shown()).toEqual([103, 102, 101, 1]);
  expect(held.buffer).toEqual([]);
});

test.each([
  ['what is new waits at the top', page(-1, 18), range(-1, 19)],
  ['a page of news alone takes the place of all, which may not follow on', page(-20, -1), range(-20, 0)],
])('nothing moves under somebody who reads on after a gap, and then %s', (_, answer, expected) => {
  const { held, shown } = listOf(30);
  held.setIsBuffering(true);
  held.catchUp(answer);
  expect(shown()).toEqual(range(1, 31));
  held.setIsBuffering(false);
  expect(shown()).toEqual(expected);
});

test('a page that was asked for before the list was cut leaves no gap', () => {
  const { held, shown } = listOf(40);
  // The cut to 20 leaves 100 and 1 to 19, so the page asked for behind 40 no longer fits.
  held.prepend([commentOf(100, { justCreated: true })]);
  held.append(page(41, 60), 40);
  expect(shown()).toEqual([100, ...range(1, 20)]);

  held.append(page(20, 39), held.lastComment?.id);
  expect(shown()).toEqual([100, ...range(1, 40)]);
});

test('nothing more is asked for behind the last comment, until the list is cut or renewed', () => {
  const { held } = listOf(0);
  expect(held.hasEnded).toBe(true);
  held.append(page(1, 25));
  expect(held.hasEnded).toBe(false);
  held.append([], 25);
  expect(held.hasEnded).toBe(true);
  // The cut drops 25, the comment marked as the end, and 19 is now last.
  held.receive(commentOf(0));
  expect(held.hasEnded).toBe(false);
  held.append([], held.lastComment?.id);
  // 19 is last here too, so only a forgotten end mark makes this list open again.
  held.replace(page(1, 19));
  expect(held.hasEnded).toBe(false);
});
