/*
 * Renders one row as on Android and goes through it once: its button opens the options, and
 * pressing an option closes the row and runs the handler.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { testAs } from '@/core/testAs';
import { KivoText } from '@/ui/text/KivoText';
import { SwipeOptionsControl } from './SwipeOptionsControl';

testAs('android');

test('on Android a button shows the options, and an option closes the row', async () => {
  const onPress = jest.fn();
  render(
    <SwipeOptionsControl name="Rink talk" options={[{ label: 'Mute', onPress }]}>
      <KivoText>Chat</KivoText>
    </SwipeOptionsControl>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Options for Rink talk' }));
  // An option can be pressed for certain only once the row is open, so the expanded state has to
  // be awaited first.
  await screen.findByRole('button', { name: 'Options for Rink talk', expanded: true });
  fireEvent.click(screen.getByRole('button', { name: 'Mute Rink talk' }));
  await screen.findByRole('button', { name: 'Options for Rink talk', expanded: false });
  expect(onPress).toHaveBeenCalledTimes(1);
});
