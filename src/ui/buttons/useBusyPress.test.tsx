/*
 * Presses four kinds of button under fake timers and checks when a press counts and when the
 * button looks busy. The first test holds a purchase open through a promise that it settles by
 * hand. The second puts a confirmation modal before a request that never ends, so the busy look
 * can be told apart before and after the answer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from './KivoTouchable';
import { PrimaryButton } from './PrimaryButton';
import { TextButton } from './TextButton';
import { TouchableIcon } from './TouchableIcon';

jest.useFakeTimers();

/**
 * The async form also lets promise callbacks run between timers. A second is well past the 120 ms
 * after which a running press looks busy.
 */
const aSecond = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = () => {
  fireEvent.click(screen.getByRole('button'));
  return aSecond();
};
const looksBusy = () => screen.getByRole('button').getAttribute('aria-busy') === 'true';

test.each<[string, (buy: () => unknown) => ReactElement]>([
  ['a primary button', (buy) => <PrimaryButton text="Buy" onPress={buy} />],
  ['a text button', (buy) => <TextButton text="Buy" onPress={buy} />],
  ['an icon', (buy) => <TouchableIcon name="checkmark" onPress={buy} />],
  ['a row', (buy) => <KivoTouchable onPress={buy} />],
])('%s buys once, however often it is pressed on a slow line', async (_, button) => {
  // Each call of `buy` puts its own resolver here, so `finish` settles the latest purchase.
  let finish = () => {};
  const buy = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  render(button(buy));
  await press();
  await press();
  expect([buy.mock.calls.length, looksBusy()]).toEqual([1, true]);

  // The async `act` lets the hook's `finally` run and render before the next check.
  await act(async () => finish());
  expect(looksBusy()).toBe(false);
  await press();
  expect(buy).toHaveBeenCalledTimes(2);
});

test('a button does not spin behind the question that it asks, but for the request after it', async () => {
  jest.spyOn(Navigation, 'Push').mockResolvedValue(undefined);
  const buy = async () => {
    await ModalStore.Modals.Confirmation({ header: 'Buy?' });
    await new Promise(() => {});
  };
  render(<PrimaryButton text="Buy" onPress={buy} />);
  await press();
  expect(looksBusy()).toBe(false);
  // The first key is that of the confirmation, the one modal opened here.
  ModalStore.Confirm(ModalStore.modalKeys[0]);
  await aSecond();
  expect(looksBusy()).toBe(true);
});
