/*
 * Checks how a pick's wager and the slider's range follow from a poll's limits, the amount chosen
 * and the last wager remembered.
 */
import { wagerRange, wagerToSend } from './wagers';

/**
 * With `lastWagerMax` set, the amount gives way to the current poll's maximum: 100 remembered as
 * the maximum becomes 250 where that is the limit.
 */
const last = (lastWager: number | null, lastWagerMax = false) => ({ lastWager, lastWagerMax });

test.each([
  ['nothing remembered', {}, undefined, last(null), 0],
  ['the last wager', {}, undefined, last(40), 40],
  ['raised to the minimum', { minWager: 50 }, undefined, last(20), 50],
  ['capped though there is a minimum', { minWager: 50, maxWager: 100 }, undefined, last(300), 100],
  ['capped without a maximum', {}, undefined, last(300), 100],
  ["this poll's maximum after another's", { maxWager: 250 }, undefined, last(100, true), 250],
  ['what was chosen', {}, 30, last(100, true), 30],
  ['nothing where there are no wagers', { canWager: false }, undefined, last(40), undefined],
])('a pick bets %s', (_, terms, chosen, memory, wager) => {
  expect(wagerToSend({ canWager: true, ...terms }, chosen, memory)).toBe(wager);
});

// Columns are the poll, the memory, then minimum, start and maximum. A maximum of 10 pulls the
// default minimum of 20 down to 10, and a wager of 70 already on the poll beats the remembered 30.
test.each([
  [{}, last(null), [20, 20, 100]],
  [{ minWager: 50 }, last(20), [50, 50, 100]],
  [{ maxWager: 10 }, last(null), [10, 10, 10]],
  [{ maxWager: 250 }, last(100, true), [20, 250, 250]],
  [{ response: { pollOptionId: 1, wager: 70 } }, last(30), [20, 70, 100]],
])('the slider starts within its ends: %j after %j', (terms, memory, [rangeMin, defaultValue, rangeMax]) => {
  expect(wagerRange(terms, memory)).toEqual({ rangeMin, defaultValue, rangeMax });
});
