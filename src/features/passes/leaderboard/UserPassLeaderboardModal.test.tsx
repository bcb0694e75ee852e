/*
 * Checks how a template becomes text, and then how the leaderboard keeps or drops the user's rank
 * as the selectors change. The API mock answers according to the sort it is sent, and the
 * selector's menu is mocked to return a fixed choice.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { press, showModal } from '@/ui/modals/testing';
import { InjectedTemplate } from './InjectedTemplate';
import { UserPassLeaderboardModal } from './UserPassLeaderboardModal';

// Braces are stripped from a word and the rest must be a key of the map. "{rank}," leaves "rank,",
// which is no key, so it stays as written, while "{ra}nk" leaves "rank" and is replaced.
// "constructor" is inherited by the map and not its own, so it stays too. Each word adds a space
// after it.
it.each([
  ['You are {rank} of {total}', 'You are 12th of {total} '],
  ['rank {rank}, {ra}nk', 'rank {rank}, 12th '],
  ['{constructor}', '{constructor} '],
])('the template "%s" reads "%s"', (template, text) => {
  // The role is there to be dropped: if it got through, the text would be found as a link.
  const rank = { value: '12th', props: { bold: true, role: 'link' } };
  const { container } = render(<InjectedTemplate template={template} injectionMap={{ rank }} />);
  expect(container.textContent).toBe(text);
  expect(screen.queryByRole('link')).toBeNull();
});

it('keeps the rank through a change of sort, and drops it with the rarity', async () => {
  const optionsOf = (...ids: string[]) => ids.map((id) => ({ id, label: id }));
  // Every sort but boostvalue gets a rank of 0, which counts as none, so a "3rd" seen later can
  // only be left from the first answer.
  const request = jest.spyOn(Api.UserPass, 'GetUserPassLeaderboard').mockImplementation(async ({ sort }) => ({
    feedItems: [],
    headerDisplay: `By ${sort}`,
    sortOptions: optionsOf('boostvalue', 'earned'),
    rarityOptions: optionsOf('all', 'epic'),
    rankDisplay: { template: '{rank}', injection: { rank: { value: sort === 'boostvalue' ? '3rd' : 0 } } },
  }));
  const choose = (selector: string, value: string) => {
    jest.spyOn(ModalStore, 'Open').mockResolvedValue({ confirmed: true, value });
    press(selector);
  };
  showModal(UserPassLeaderboardModal, { sport: SportTypes.NBA, entityType: ActivityEntities.Player });
  await screen.findByText('3rd');

  choose('boostvalue', 'earned');
  // Waiting for the new header first makes sure that the second answer is in before the old rank
  // is looked for.
  await screen.findByText('By earned');
  screen.getByText('3rd');

  choose('all', 'epic');
  await waitFor(() => expect(screen.queryByText('3rd')).toBeNull());
  // The earlier sort is still sent with the new rarity, and the list starts again from 0.
  expect(request).toHaveBeenLastCalledWith(
    expect.objectContaining({ sort: 'earned', rarity: 'epic', before: 0 }),
  );
});
