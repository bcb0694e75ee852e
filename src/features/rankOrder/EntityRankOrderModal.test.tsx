/*
 * Runs the rank order modal from loading to saving, with both pickers stubbed to answer at once.
 * It covers the limits per type, ids shared between types and the conversion of a typed place.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { EntityRankOrderModal } from './EntityRankOrderModal';

jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: {
    modalKeys: [],
    Modals: {
      // The same id as Player 1, so only the type tells the two apart.
      TeamSearch: async () => ({ team: { id: 1, name: 'Herons' } }),
      NumberEntryControl: async () => ({ value: 1 }),
    },
  },
}));

const { Player, Team } = ActivityEntities;

test("a team joins a full list of players under a player's id, and is saved in the place that was typed", async () => {
  const entities = [1, 2].map((entityId) => ({
    entityType: Player,
    entityId,
    displayName: `Player ${entityId}`,
  }));
  // Two players fill their limit of 2, while the team's 0 sets no limit. The order's id is 8,
  // unlike the prop's 1, and saving must use 8.
  jest.spyOn(Api.UserPass, 'GetEntityRankOrderEntities').mockResolvedValue({
    entityRankOrder: { id: 8, sport: SportTypes.NBA, entities },
    config: { entityTypeToMaxCount: { [Player]: 2, [Team]: 0 } },
  });
  const save = jest.spyOn(Api.UserPass, 'SaveEntityRankOrder').mockResolvedValue({ success: true });
  const onConfirm = jest.fn();
  const props = { rankOrderId: 1, onConfirm } as unknown as ComponentProps<typeof EntityRankOrderModal>;
  await act(async () => render(<EntityRankOrderModal {...props} />));

  fireEvent.click(screen.getByText('Add team'));
  await screen.findByText('Herons');
  // The team was added last, so its row is the third, at index 2.
  fireEvent.click(screen.getAllByLabelText('Set position')[2]);
  await waitFor(() => expect(screen.getAllByText(/Herons|Player \d/)[0].textContent).toBe('Herons'));
  fireEvent.click(screen.getByText('Save'));

  await waitFor(() => expect(onConfirm).toHaveBeenCalledWith({ entityCount: 3 }));
  // Typing 1 moved the team to the front and pushed both players down by one.
  expect(save).toHaveBeenCalledWith({
    rankOrderId: 8,
    entities: [
      { entityType: Team, entityId: 1, priority: 1 },
      { entityType: Player, entityId: 1, priority: 2 },
      { entityType: Player, entityId: 2, priority: 3 },
    ],
  });
});
