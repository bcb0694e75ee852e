import { act, render } from '@testing-library/react';
import { runInAction, when } from 'mobx';
import { useEffect } from 'react';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { AccountFollower, presentTurn, shownTurn } from '@/core/screens/AccountFollower';
import { closingRoutes, useClosing } from './useClosing';

const signIn = (id: string) =>
  AuthStore.Login({ info: { id } as UserRecord, authInfo: { userId: id, token: 't', deviceId: 'd' } });

const enter = jest.fn();

function List() {
  useEffect(() => {
    const follower = new AccountFollower({ leave() {}, enter });
    follower.Start();
    return () => follower.Stop();
  }, []);
  return null;
}

function Route({ isClosing }: { isClosing: boolean }) {
  useClosing('route', isClosing);
  return <List />;
}

test('what goes with a closing route never asks as the next account', async () => {
  signIn('u1');
  shownTurn.set(presentTurn());
  const { rerender, unmount } = render(<Route isClosing={false} />);
  signIn('u2');
  rerender(<Route isClosing />);
  when(
    () => closingRoutes.size === 0,
    () => shownTurn.set(presentTurn()),
  );
  await act(async () => unmount());
  expect(shownTurn.get()).toBe(presentTurn());
  expect(enter).not.toHaveBeenCalled();
});

test('an account that comes back at once waits until the pages of the one between have gone', () => {
  signIn('u1');
  shownTurn.set(presentTurn());
  signIn('u2');
  render(<List />);
  signIn('u1');
  expect(enter).not.toHaveBeenCalled();
  runInAction(() => shownTurn.set(presentTurn()));
  expect(enter).toHaveBeenCalledTimes(1);
});
