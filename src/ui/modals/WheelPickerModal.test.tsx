/*
 * Checks the wheel's starting row, its answer with and without a choice, and the menu that
 * replaces it when drawing fails. Each test opens the modal on the same four weeks.
 */
import { fireEvent, screen } from '@testing-library/react';
import { ErrorService } from '@/core/ErrorService';
import * as wheel from '@/ui/pickers/WheelPicker';
import { press, showModal } from './testing';
import { WheelPickerModal } from './WheelPickerModal';

const options = [1, 2, 3, 4].map((id) => ({ id, label: `Week ${id}` }));

// One test replaces `WheelPicker` with a version that throws, so the real one has to be put back.
afterEach(() => jest.restoreAllMocks());

// No option has the value 9, so the wheel stands at the first row while the answer stays 9.
test.each([
  [4, 'Week 4'],
  [9, 'Week 1'],
])('given %d it stands at "%s", and untouched answers what it was given', async (selectedValue, label) => {
  const { answer } = showModal(WheelPickerModal, { options, selectedValue });
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe(label);
  press('Done');
  expect(await answer).toEqual({ value: selectedValue });
});

test('a press on a row chooses it', async () => {
  const { answer } = showModal(WheelPickerModal, { options, selectedValue: 1 });
  fireEvent.click(screen.getByText('Week 3'));
  await screen.findByRole('radio', { name: 'Week 3', checked: true });
  press('Done');
  expect(await answer).toEqual({ value: 3 });
});

test('a wheel that cannot be drawn gives way to a menu, in which a press answers at once', async () => {
  // React logs an error that a boundary catches; this keeps the expected one out of the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(ErrorService, 'CaptureException').mockResolvedValue();
  jest.spyOn(wheel, 'WheelPicker').mockImplementation(() => {
    throw new Error('Broken');
  });
  const { answer } = showModal(WheelPickerModal, { options, selectedValue: 2 });
  expect(report).toHaveBeenCalled();
  // The button belongs to the wheel and has to vanish with it, since the menu answers on a press.
  expect(screen.queryByText('Done')).toBeNull();
  expect(screen.getByText('Week 2').closest('[aria-checked=true]')).not.toBeNull();
  fireEvent.click(screen.getByText('Week 3'));
  expect(await answer).toEqual({ value: 3 });
});
