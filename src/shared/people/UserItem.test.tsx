import { act, createEvent, fireEvent, render, screen } from '@testing-library/react';
import { UserItem } from './UserItem';

jest.useFakeTimers();

test('a double tap on a button that takes the row away does not press that of the next row', () => {
  const onConfirm = jest.fn();
  const options = [{ value: 'approve', icon: 'checkmark' }] as const;
  const tap = (userName: string, detail: number) => {
    const button = screen.getByRole('button', { name: `Approve ${userName}` });
    const click = createEvent.click(button, { detail });
    Object.defineProperty(click, 'timeStamp', { value: 1000 + detail * 100 });
    fireEvent(button, click);
    act(() => jest.advanceTimersByTime(50));
  };
  const row = (userName: string) => (
    <UserItem key={userName} user={{ id: userName, userName }} options={options} onConfirm={onConfirm} />
  );
  const { rerender } = render(row('jojo'));
  tap('jojo', 1);
  rerender(row('theo'));
  tap('theo', 2);
  expect(onConfirm).toHaveBeenCalledTimes(1);
  tap('theo', 1);
  expect(onConfirm).toHaveBeenCalledTimes(2);
});
