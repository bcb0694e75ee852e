import { act, render } from '@testing-library/react';
import { when } from 'mobx';
import { useEffect } from 'react';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { AccountFollower, shownAccount } from '@/core/screens/AccountFollower';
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
  shownAccount.set('u1');
  const { rerender, unmount } = render(<Route isClosing={false} />);
  signIn('u2');
  rerender(<Route isClosing />);
  when(
    () => closingRoutes.size === 0,
    () => shownAccount.set('u2'),
  );
  await act(async () => unmount());
  expect(shownAccount.get()).toBe('u2');
  expect(enter).not.toHaveBeenCalled();
});
