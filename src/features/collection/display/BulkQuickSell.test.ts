/*
 * Checks the selection rules of a bulk sale: the limit of 100, the need for at least one card, and
 * when a selection is dropped. Opening a modal is mocked, so each test sets the user's answer
 * itself.
 */
import { range } from 'es-toolkit';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { BulkQuickSell } from './BulkQuickSell';

const openModal = jest.spyOn(ModalStore, 'Open');
const toast = jest.spyOn(ToastStore, 'Info').mockImplementation(() => {});
const reload = jest.fn();

async function picked(count: number) {
  const bulk = new BulkQuickSell(reload);
  // Confirming the settings with this value is what starts the selection.
  openModal.mockResolvedValue({ confirmed: true, value: 'bulkquicksell' });
  await bulk.OpenSettings();
  for (const id of range(1, count + 1)) bulk.Toggle({ id });
  // Clears the recorded calls but keeps the mocked answers, so tests count only what follows.
  jest.clearAllMocks();
  return bulk;
}

it('takes 100 cards and no more, until one is put back', async () => {
  const bulk = await picked(100);
  bulk.Toggle({ id: 101 });
  expect(toast).toHaveBeenCalledWith({ message: 'You can only select up to 100 cards at a time' });
  // The string '7' takes back the card picked as the number 7, which makes room for 101.
  bulk.Toggle({ id: '7' });
  bulk.Toggle({ id: 101 });
  expect(bulk.bulkButtonText).toBe('100 cards');
  expect([7, 101].map((id) => bulk.selectedBulkQuickSellMap[id])).toEqual([undefined, true]);
});

it('opens no sale without a card', async () => {
  (await picked(0)).Sell();
  expect(toast).toHaveBeenCalledWith({ message: 'Must select at least 1 card to quick sell' });
  expect(openModal).not.toHaveBeenCalled();
});

it('keeps the cards when the drawer is dismissed, and lets them go if the sale goes through after that', async () => {
  const bulk = await picked(1);
  openModal.mockResolvedValue({ confirmed: false });
  bulk.Sell();
  await openModal.mock.results[0].value;
  expect([bulk.isBulkQuickSell, bulk.bulkButtonText]).toEqual([true, '1 card']);

  // The callback handed to the drawer outlives its dismissal, so a late sale still clears the
  // selection and reloads once.
  const { onSold } = openModal.mock.calls[0][1] as { onSold(): void };
  onSold();
  expect([bulk.isBulkQuickSell, bulk.bulkButtonText]).toEqual([false, '0 cards']);
  expect(reload).toHaveBeenCalledTimes(1);
});
