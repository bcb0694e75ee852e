import { act } from '@testing-library/react';
import type { EntityCard } from '@/api/records/cards';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { type ModalRouteParams, ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';

/** For tests: a card with no more than a face needs. */
export const cardOf = (id: number, fields?: Partial<EntityCard>) =>
  ({
    id,
    value: 3,
    design: {},
    traits: [],
    attributionInfo: {},
    entityLabel: `#${id}`,
    ...fields,
  }) as EntityCard;

export const signIn = (id: string) =>
  AuthStore.Login({
    info: { id, userName: id } as UserRecord,
    authInfo: { userId: id, token: 't', deviceId: 'd' },
  });

/** Each modal from now on is confirmed with these values, or with null dismissed. Gives the props of each. */
export function answerModals(values: object | null = {}) {
  const opened: unknown[] = [];
  jest.spyOn(Navigation, 'Push').mockImplementation(async (_screen, params) => {
    const { key, props } = params as ModalRouteParams;
    opened.push(props.value);
    await Promise.resolve();
    if (values) ModalStore.Confirm(key, values);
    ModalStore.Close(key);
  });
  return opened;
}

/** For a file whose tests move the clock themselves, by the function that this gives. */
export function stopClock() {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });
  return (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
}

export const toast = () => ToastStore.toasts.at(0);
