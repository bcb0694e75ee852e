import type { Backend } from '../../backend/startBackend';

/** Signs one of the backend's people in. Gives the account as the app keeps it. */
export function accountFor({ world: { accounts } }: Backend, userName: string) {
  const person = accounts.find(userName);
  if (!person) throw new Error(`The backend knows no "${userName}"`);
  const { user, deviceId, token } = accounts.signIn(person);
  return { info: user, authInfo: { userId: user.id, deviceId, token } };
}
