import { fireEvent, render, screen } from '@testing-library/react';
import { KivoValue } from './KivoValue';

test.each([
  [1.25, '1.3'],
  [-1.25, '-1.2'],
  [2.999, '3'],
  [-0.05, '0'],
])('%d reads %s', (value, text) => {
  expect(render(<KivoValue value={value} />).container.textContent).toBe(text);
});

test('a tap shows a second decimal place', () => {
  render(<KivoValue value={3.456} isToggleable />);
  fireEvent.click(screen.getByText('3.5'));
  expect(screen.getByRole('button').textContent).toBe('3.46');
});
