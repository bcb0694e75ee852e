import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { testAs } from '@/core/testAs';
import { KivoText } from '@/ui/text/KivoText';
import { SwipeOptionsControl } from './SwipeOptionsControl';

testAs('android');

test('on Android a button shows the options, and an option closes the row', async () => {
  const onPress = jest.fn();
  render(
    <SwipeOptionsControl options={[{ label: 'Mute', onPress }]}>
      <KivoText>Chat</KivoText>
    </SwipeOptionsControl>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Options' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Mute' }));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Mute' })).toBeNull());
  expect(onPress).toHaveBeenCalledTimes(1);
});
