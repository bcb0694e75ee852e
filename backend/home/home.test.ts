/** @jest-environment node */
import { SportTypes } from '../../src/constants/SharedConstants';
import { playedSports } from '../games/simulator/createMatch';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { News } from '../news/News';
import { World } from '../World';
import { dayContent } from './homeDays';

/**
 * Shared by all the tests here, so whatever one of them sets up in the world stays for the next.
 */
const world = new World();
const today = sportsDayOf(Date.now());

test.each(playedSports)('%s has a full page on every day, and its news can be opened', (sport) => {
  // Covers a day gone by, today and a day to come, which dayContent treats differently.
  for (const offset of [-1, 0, 2]) {
    const { games, items } = dayContent(world, sport, addDays(today, offset));
    expect(games).not.toEqual([]);
    expect(items.map(({ header }) => header).slice(0, 4)).toEqual([
      'Top plays',
      'Top performances',
      'Power ranking',
      'News',
    ]);
    // Index 3 is the news section, as the order checked above guarantees.
    for (const report of items[3].news ?? []) expect(world.of(News).asked(String(report.id))).toEqual(report);
  }
});

test('a cohort leaves out the games of other conferences', () => {
  // Adds up six days, from 3 to 18 days ahead, so that a single day without games does not decide
  // the outcome.
  const counts = (cohort: number) =>
    [1, 2, 3, 4, 5, 6].flatMap(
      (ahead) => dayContent(world, SportTypes.NCAAM, addDays(today, ahead * 3), cohort).games,
    ).length;
  expect(counts(1)).toBeLessThan(counts(0));
});
