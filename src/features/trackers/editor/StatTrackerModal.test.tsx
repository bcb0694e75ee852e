/*
 * Renders the modal for an existing tracker with spied server calls and checks that a declined
 * deletion neither closes it nor leaves it locked.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ToastStore } from '@/core/stores/ToastStore';
import { isDisabled, press } from '@/ui/modals/testing';
import { StatTrackerModal } from './StatTrackerModal';

// Answers the confirmation at once, so that a press on Remove goes straight on to the server call.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { Confirmation: async () => ({ confirmed: true }) } },
}));

test('a deletion that the server declines leaves the tracker open, with its lines', async () => {
  jest.spyOn(Api.Player, 'GetStatTrackerStatsInfo').mockResolvedValue({
    info: { tabs: [], stats: [] },
    statTrackerGroup: { stats: [{ key: 'a', label: 'Okafor', type: 'over' }] },
  } as never);
  jest.spyOn(Api.Player, 'DeleteStatTrackerGroup').mockResolvedValue({ success: false });
  const error = jest.spyOn(ToastStore, 'Error');
  const props = { sport: 'NBA', day: '2025-03-01', statTrackerGroupId: 4, onConfirm: jest.fn() };
  render(<StatTrackerModal {...(props as unknown as StatTrackerModal['props'])} />);
  await screen.findByText('Okafor');
  press('Remove');
  await waitFor(() => expect(error).toHaveBeenCalled());
  // The button is enabled only while there are lines and no commit is running. Waiting for it thus
  // shows that the line is still there, and that the deletion has ended before the last check is
  // made.
  await waitFor(() => expect(isDisabled('Update')).toBe(false));
  expect(props.onConfirm).not.toHaveBeenCalled();
});
