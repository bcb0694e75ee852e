import { fireEvent, screen } from '@testing-library/react';
import { press, showModal } from './testing';
import { WheelPickerModal } from './WheelPickerModal';

const options = [1, 2, 3, 4].map((id) => ({ id, label: `Week ${id}` }));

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
