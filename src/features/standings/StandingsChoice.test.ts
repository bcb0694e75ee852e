/*
 * Checks which season, view and bracket a StandingsChoice settles on. The first test leads one
 * object through a chain of choices, so its steps depend on their order.
 */
import { CareerSeasonKey } from '@/constants/SharedConstants';
import { StandingsChoice } from './StandingsChoice';

test('a season opens its bracket, and a conference keeps to it where a bracket covers it', () => {
  const choice = new StandingsChoice(
    {
      defaultConference: 'A',
      defaultTab: 'table',
      seasonToBracketInfo: {
        2022: { hasBracket: true, conference: 'A', conferences: ['A', 'B'] },
        2023: { hasBracket: true, conferences: [] },
        next: { hasBracket: false, conferences: [] },
      },
    },
    {},
  );
  // The key next is not a number and drops out, leaving 2023 as the latest season; defaultTab
  // keeps the table in view although there is a bracket.
  expect(choice).toMatchObject({ season: 2023, viewMode: 'table', bracketConference: undefined });
  choice.chooseSeason({ value: 2022 });
  expect(choice).toMatchObject({ viewMode: 'bracket', bracketConference: 'A' });
  choice.chooseConference('B');
  expect(choice).toMatchObject({ viewMode: 'bracket', bracketConference: 'B' });
  choice.chooseConference('C');
  choice.chooseSeason({ value: 2022 });
  // The bracket of 2022 covers A and B but not C, so choosing the season again still gives the
  // table.
  expect(choice).toMatchObject({ viewMode: 'table', selectedConferenceHasBracket: false });
  expect(choice.isByConference).toBe(true);
  choice.chooseSeason({ value: 2023 });
  expect(choice).toMatchObject({ viewMode: 'bracket', isByConference: false });
});

test.each([
  ['2022', 2022],
  [CareerSeasonKey, 2023],
])("from a team's page on %j the standings open on %d", (season, expected) => {
  // The text '2022' finds the listed number 2022; all time falls back to the first season listed.
  const seasons = [2023, 2022].map((each) => ({ season: each, label: String(each) }));
  expect(new StandingsChoice({ seasons }, { season }).season).toBe(expected);
});
