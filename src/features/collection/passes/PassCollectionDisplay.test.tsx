import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { range } from 'es-toolkit';
import { observable, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { UserPassCardProps } from '@/shared/cards/UserPassCard';
import { showEnd } from '@/ui/lists/testing';
import { press } from '@/ui/modals/testing';
import { PassCollectionCardDisplay } from './PassCollectionCardDisplay';
import { PassCollectionDisplay } from './PassCollectionDisplay';

jest.mock('@/shared/cards/UserPassCard', () => ({
  UserPassCard: ({ pass, onPress, onPassResold }: UserPassCardProps) => (
    <input
      type="button"
      value={`Pass ${pass.id}`}
      onClick={() => (onPress ? onPress(pass) : onPassResold?.({ userPassId: pass.id }))}
    />
  ),
}));

const kind = { sport: SportTypes.NBA, season: 2025, entityType: ActivityEntities.Player };
const optionsOf = (...ids: string[]) => ids.map((id) => ({ id, label: id }));
const answerOf = (ids: number[]) => ({
  passes: ids.map((id) => ({ id, entity: { id, sport: SportTypes.NBA } })),
  viewOptions: optionsOf('latest', 'oldest'),
  filterOptions: optionsOf('today', 'epic'),
});
const getPasses = jest.spyOn(Api.UserPass, 'GetPassesForUser');
const shown = () =>
  screen.queryAllByRole<HTMLInputElement>('button', { name: /^Pass/ }).map(({ value }) => value);
const answerModal = (values: object) =>
  jest.spyOn(ModalStore, 'Open').mockResolvedValue({ confirmed: true, ...values });

beforeEach(() => getPasses.mockReset().mockResolvedValue(answerOf(range(1, 13))));

it('draws ten passes until their end comes near, and again after a visit to the shop', async () => {
  const item = { ...kind, id: 7, type: 'earnings', label: 'Ada Vale' };
  jest
    .spyOn(Api.UserPass, 'GetPassShopInfo')
    .mockResolvedValue({ info: { sections: [{ id: 1, type: 'earnings', header: 'Top', items: [item] }] } });
  const openPass = jest.spyOn(Navigation.UserPassEntity, 'Push').mockImplementation();
  render(<PassCollectionDisplay {...kind} userId="u" canManage />);
  await waitFor(() => expect(shown()).toHaveLength(10));
  showEnd(screen.getByTestId('passes'));
  await waitFor(() => expect(shown()).toHaveLength(12));

  fireEvent.click(screen.getByRole('tab', { name: 'Global' }));
  fireEvent.click(await screen.findByText('Ada Vale'));
  await waitFor(() => expect(openPass).toHaveBeenCalledWith({ ...kind, entityId: 7 }));
  fireEvent.click(screen.getByRole('tab', { name: 'Cards' }));
  await waitFor(() => expect(shown()).toHaveLength(10));
});

it('drops the answer for a filter that was left', async () => {
  getPasses.mockResolvedValue(answerOf([]));
  render(<PassCollectionCardDisplay {...kind} userId="u" defaultFilter="today" />);
  await screen.findByText('Clear filters');

  let answerLate = () => {};
  getPasses.mockReturnValue(
    new Promise((resolve) => {
      answerLate = () => resolve(answerOf([9]));
    }),
  );
  answerModal({ value: 'epic' });
  press('today');
  await screen.findByText('epic');
  getPasses.mockResolvedValue(answerOf([1]));
  answerModal({ value: 'epic', controlValue: 'clear' });
  press('epic');
  await screen.findByText('All');
  await act(async () => answerLate());
  expect(shown()).toEqual(['Pass 1']);
  expect(getPasses).toHaveBeenLastCalledWith(expect.objectContaining({ filter: undefined, view: 'latest' }));
});

it("loses a resold pass at once, and loads again when the user's passes change", async () => {
  const own = observable<never>([]);
  jest.spyOn(AuthStore, 'Passes', 'get').mockReturnValue(own);
  getPasses.mockResolvedValue(answerOf([1, 2]));
  render(<PassCollectionDisplay {...kind} userId="u" />);
  fireEvent.click(await screen.findByRole('button', { name: 'Pass 1' }));
  expect(shown()).toEqual(['Pass 2']);

  getPasses.mockResolvedValue(answerOf([2, 3]));
  await act(async () => runInAction(() => own.push({} as never)));
  expect(shown()).toEqual(['Pass 2', 'Pass 3']);
});

it('as a picker reports the pass that is pressed', async () => {
  const onCardSelected = jest.fn();
  render(<PassCollectionDisplay {...kind} userId="u" onCardSelected={onCardSelected} />);
  fireEvent.click(await screen.findByRole('button', { name: 'Pass 2' }));
  expect(onCardSelected.mock.calls[0][0]).toMatchObject({ type: ActivityEntities.UserPass, card: { id: 2 } });
});
