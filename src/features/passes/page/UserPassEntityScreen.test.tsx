/*
 * Checks which season the screen settles on once the server has answered, for a missing, an
 * unknown and a known season.
 */
import { render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { Season } from '@/api/records/common';
import type { PassInfo } from '@/api/records/passes';
import { UserPassEntityScreen } from './UserPassEntityScreen';

jest.mock('./UserPassScreenContent', () => ({
  // Prints the type along with the value, so a season left as the string '2025' would fail as
  // 'string2025'. An output element has the role 'status', by which the test finds it.
  UserPassScreenContent: ({ season }: { season?: Season }) => <output>{typeof season + season}</output>,
}));

// 'career' is not among the available seasons, so it falls back to the active one, 2026.
test.each([
  [undefined, 'number2026'],
  ['career', 'number2026'],
  ['2025', 'number2025'],
])('asked for the season %s, the page stands on %s', async (season, shown) => {
  const availableSeasons = [
    { value: 2026, label: '2026' },
    { value: 2025, label: '2025' },
  ];
  const info = { activeSeason: 2026, availableSeasons } as PassInfo;
  jest.spyOn(Api.UserPass, 'GetUserPassInfo').mockResolvedValue({ pass: null, info });
  const route = { params: { season } };
  render(<UserPassEntityScreen {...({ route } as never as UserPassEntityScreen['props'])} />);
  expect((await screen.findByRole('status')).textContent).toBe(shown);
});
