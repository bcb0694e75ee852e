/*
 * Gives tests a way to pass time and to sign in a user whose id also serves as name and device id.
 */
import { act } from '@testing-library/react';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';

/** For tests with fake timers: a second passes. */
export const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

/**
 * `fields` come last, so they can override the name.
 */
export const signIn = (id: string, fields?: Partial<UserRecord>) =>
  AuthStore.Login({
    info: { id, userName: id, ...fields },
    authInfo: { userId: id, token: 't', deviceId: id },
  });
