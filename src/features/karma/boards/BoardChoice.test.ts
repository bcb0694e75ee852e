/*
 * Checks which season, tab and period a `BoardChoice` settles on, first for different openings,
 * then after moving between seasons. Every case uses the same categories, which spell some seasons
 * and periods as numbers and others as text, so the expected values also fix which spelling comes
 * out.
 */
import type { LeaderboardCategory } from '@/api/records/standings';
import { BoardChoice } from './BoardChoice';

/**
 * The gaps matter to the cases: 2025 has no playoffs, 2024 has no whole season, and 2023 has
 * nothing else.
 */
const categories = (
  [
    [2025, 'Weekly', [3, 2, 1]],
    [2025, 'Monthly', [1]],
    [2025, 'Season', [1]],
    ['2024', 'Weekly', ['9', '8', '3']],
    ['2024', 'Monthly', [6, 5]],
    ['2024', 'Postseason', [1]],
    [2023, 'Season', [1]],
  ] as const
).map(
  ([season, type, values]): LeaderboardCategory => ({
    season,
    seasonDisplay: `${season}`,
    type,
    typeValues: [...values],
  }),
);

/**
 * The categories arrive after the opening, as they do on the screen, so wishes have to wait for
 * them.
 */
function open(params: Partial<ConstructorParameters<typeof BoardChoice>[0]>) {
  const choice = new BoardChoice({ sport: 'NBA', ...params });
  choice.SetCategories(categories);
  return choice;
}

const shownBy = (choice: BoardChoice) => {
  const { typeValue, label } = choice.PeriodOf(choice.Type);
  return [choice.Season, choice.Type, typeValue, label];
};

// The text '2' finds the number 2, which is not the first week, so it has ended. A value given for
// 'Daily', which has no tab, is not carried over to 'Weekly', which starts at its own first value,
// 3.
test.each([
  [{}, [2025, 'Weekly', 3, 'Ends Saturday']],
  [{ sport: 'NFL' }, [2025, 'Weekly', 3, 'Ends Tuesday']],
  [{ typeValue: '2' }, [2025, 'Weekly', 2, 'Ended']],
  [{ leaderboardType: 'Monthly' }, [2025, 'Monthly', 1, expect.stringMatching(/^Ends \w{3} \d\d\w\w$/)]],
  [{ season: 2024 }, ['2024', 'Weekly', '9', 'Ended']],
  [{ leaderboardType: 'Daily', typeValue: 2 }, [2025, 'Weekly', 3, 'Ends Saturday']],
  [{ leaderboardType: 'Postseason' }, [2025, 'Weekly', 3, 'Ends Saturday']],
  [{ leaderboardType: 'RegularSeason' }, [2025, 'Season', 1, undefined]],
] as const)('opened with %j it shows %j', (params, shown) => {
  expect(shownBy(open(params))).toEqual(shown);
});

// Week 3 exists in 2024 and is kept, as '3'. Month 1 does not, so the first one, 6, is shown.
test('another season keeps the period where it has it, and never leaves the page without a tab', () => {
  const choice = open({});
  choice.SetSeason({ value: '2024' });
  expect(shownBy(choice)).toEqual(['2024', 'Weekly', '3', 'Ended']);
  choice.SetType('Monthly');
  expect(shownBy(choice)).toEqual(['2024', 'Monthly', 6, 'Ended']);
  choice.SetType('Postseason');
  choice.SetSeason({ value: 2023 });
  expect(shownBy(choice)).toEqual([2023, 'Season', 1, 'Ended']);
});
