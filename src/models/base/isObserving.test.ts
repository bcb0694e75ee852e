/*
 * Runs the same question inside a reaction, a computed value, plain code and an untracked read,
 * and compares the answer with the expected one.
 */
import { autorun, computed, untracked } from 'mobx';
import { isObserving } from './isObserving';

test.each<[string, boolean, (ask: () => void) => unknown]>([
  ['a reaction asks, or views would miss every change', true, (ask) => autorun(ask)()],
  ['a computed value does too', true, (ask) => autorun(() => computed(ask).get())()],
  [
    'plain code does not, or thousands of plays would cost an observable for each field',
    false,
    (ask) => ask(),
  ],
  ['what a view reads untracked does not', false, (ask) => autorun(() => untracked(ask))()],
])('%s', (_, expected, run) => {
  const answers: boolean[] = [];
  run(() => void answers.push(isObserving()));
  // One entry also proves that the question was really asked, and just once.
  expect(answers).toEqual([expected]);
});
