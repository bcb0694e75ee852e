/*
 * Checks in a browser-like document that pressable views and texts can be worked by keyboard and
 * are found by their role.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTouchable } from './KivoTouchable';

test.each([
  ['button', 'Enter'],
  ['button', ' '],
  ['tab', 'Enter'],
  ['tab', ' '],
  ['link', 'Enter'],
  ['menuitem', ' '],
] as const)('a %s is pressed once by the key "%s"', async (role, key) => {
  const press = jest.fn();
  render(
    <KivoTouchable role={role} onPress={press}>
      <KivoText>Cards</KivoText>
    </KivoTouchable>,
  );
  // The lookup is itself a check: it throws if the element does not carry the role.
  const element = screen.getByRole(role);
  fireEvent.keyDown(element, { key });
  fireEvent.keyUp(element, { key });
  // KivoTouchable calls the handler in the next animation frame, so the count is not there yet
  // when the keys are released.
  await waitFor(() => expect(press).toHaveBeenCalledTimes(1));
});

test('a text that can be pressed is a link for the keyboard and screen readers', () => {
  const press = jest.fn();
  render(<KivoText onPress={press}>@mara</KivoText>);
  const link = screen.getByRole('link', { name: '@mara' });
  expect(link.tabIndex).toBe(0);
  fireEvent.keyDown(link, { key: 'Enter' });
  expect(press).toHaveBeenCalledTimes(1);
});
