/*
 * Counts the requests for Home to show when `Load` takes the early one from `Begin` and when it
 * makes its own. The pair in each row is the count after `Begin` and the count after the first
 * `Load`.
 */
import { when } from 'mobx';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { Navigation } from '@/navigation/Navigation';
import { HomeStartClass } from './HomeStart';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

const ask = jest.spyOn(Api.Home, 'GetHome').mockRejectedValue(new Error('Down'));
const signIn = (id: string) =>
  AuthStore.Login({ info: { id } as UserRecord, authInfo: { userId: id, token: 't', deviceId: 'd' } });
const nothing = () => {};
const openLink = () => {
  // Stays set for any row that follows, so the row that uses it comes last.
  Navigation.StartsElsewhere = true;
};

test.each([
  ['the screen takes the answer that is under way', nothing, nothing, [1, 1]],
  ['another account asks for itself', nothing, () => signIn('jon'), [1, 2]],
  ['another sport is asked for', nothing, () => HomeStore.SetSport(SportTypes.MLB), [1, 2]],
  ['a start by a link leaves it to the screen', openLink, nothing, [0, 1]],
])('%s, and after a failure it asks anew', async (_, before, meanwhile, expected) => {
  ask.mockClear();
  await when(() => AuthStore.Initialized && HomeStore.Initialized);
  signIn('mara');
  HomeStore.SetSport(SportTypes.NBA);
  before();

  // A fresh instance for each row, as the early answer can be taken only once.
  const start = new HomeStartClass();
  start.Begin();
  // Both stores are ready by now, so `Begin` asks at once and the count can be read without
  // waiting.
  const asked = [ask.mock.calls.length];
  meanwhile();
  const load = () => start.Load({ sport: HomeStore.Sport, cohort: 0 });
  await expect(load()).rejects.toThrow('Down');
  asked.push(ask.mock.calls.length);
  expect(asked).toEqual(expected);

  // The first `Load` has let go of the early request, so this one adds exactly one call.
  await expect(load()).rejects.toThrow('Down');
  expect(ask).toHaveBeenCalledTimes(asked[1] + 1);
  await when(() => !start.IsAwaited());
});
