import { act, render } from '@testing-library/react';
import type { PassInfo, UserPassRecord } from '@/api/records/passes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { haveBalance } from '@/shared/currency/testing';
import { PassPage } from './PassPage';
import { UserPassScreenContent } from './UserPassScreenContent';

const mockViews = { onMint: (_minted: object) => {}, onCompleteAnimation: () => {} };
const mockTake = (props: object) => {
  Object.assign(mockViews, props);
  return null;
};

jest.mock('./UserPassCurrencyControl', () => ({ UserPassCurrencyControl: mockTake }));
jest.mock('@/shared/cards/UserPassCard', () => ({ UserPassCard: mockTake }));
jest.mock('./UserPassMembers', () => ({ UserPassMembers: () => null }));

test.each([
  ['opens', true, 1],
  ['does not follow a user who has gone elsewhere', false, 0],
])('once a new card has turned to its front, its settings sheet %s', async (_, isFocused, times) => {
  haveBalance(0);
  const UserPassSettings = jest.fn().mockResolvedValue({ confirmed: false });
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, UserPassSettings });
  const page = new PassPage();
  page.show({ info: { season: 2025 } as PassInfo });
  const navigation = { isFocused: () => isFocused } as never;
  render(<UserPassScreenContent page={page} navigation={navigation} onReload={() => {}} />);
  const pass = { id: 7, userId: 'mara', season: 2025 } as unknown as UserPassRecord;
  act(() => mockViews.onMint({ pass }));
  // Read only after the mint has been rendered, because the card gets its completion handler from
  // that render.
  await act(async () => mockViews.onCompleteAnimation());
  expect(UserPassSettings).toHaveBeenCalledTimes(times);
});
