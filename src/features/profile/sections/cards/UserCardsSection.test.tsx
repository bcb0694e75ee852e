/*
 * Drives the section and its row together through a mocked API, to check recovery from two
 * failures: a first load that fails, and a removal that the server refuses.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { FeaturedCardRecord } from '@/api/records/albums';
import type { UserRecord } from '@/api/records/users';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { UserCardsSection } from './UserCardsSection';

// A plain button carries the card's id as its value, so the test can read the order of the cards
// and remove one with a click.
jest.mock('@/shared/cards/EntityCardDisplay', () => ({
  EntityCardDisplay: ({ card, onRemoveCard }: { card: { id: number }; onRemoveCard: () => void }) => (
    <button type="button" onClick={onRemoveCard} data-testid="card" value={card.id} />
  ),
}));

const cards = () => screen.getAllByTestId<HTMLButtonElement>('card').map(({ value }) => Number(value));

test('"Add row" after a failed load loads again, and a card that the server keeps returns to its place', async () => {
  // The first call fails and later ones succeed, so the section starts out empty and not yet
  // fetched.
  jest
    .spyOn(Api.User, 'GetFeaturedCardRows')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ rows: [{ row: 1, userId: 'u1' }], rowLimit: 3 });
  jest.spyOn(Api.User, 'GetFeaturedCards').mockResolvedValue({
    cards: [1, 2, 3].map((id) => ({ id, displayType: ActivityEntities.Card }) as FeaturedCardRecord),
    cardLimit: 5,
  });
  jest.spyOn(Api.User, 'RemoveFeaturedCard').mockRejectedValue(new Error('offline'));
  await act(async () =>
    render(<UserCardsSection user={{ id: 'u1' } as UserRecord} skinId={null} isConfigurable />),
  );

  // With nothing fetched, the button repeats the load instead of asking for a new row, and no
  // toast may appear.
  fireEvent.click(screen.getByText('Add row'));
  const [, second] = await screen.findAllByTestId('card');
  expect(ToastStore.toasts).toHaveLength(0);

  // The card has to vanish at once, before the refusal arrives; afterwards it must be back between
  // 1 and 3, with a single toast.
  fireEvent.click(second);
  expect(cards()).toEqual([1, 3]);
  await waitFor(() => expect(cards()).toEqual([1, 2, 3]));
  expect(ToastStore.toasts).toHaveLength(1);
});
