import { action, computed, observable } from 'mobx';
import type { ConnectionInfo, UserRecord } from '@/api/records/users';

/** By member: several profiles of one may be open, and a friend request is answered away from them. */
const connections = observable.map<string, ConnectionInfo>(undefined, { deep: false });

export const setConnection = action('setConnection', (userId: string, info: ConnectionInfo) => {
  connections.set(userId, info);
});

export interface UserModel extends Omit<UserRecord, 'connectionInfo'> {}

/** A member as a profile shows them. Whoever is handed it can tell the profile of a changed connection. */
export class UserModel {
  constructor({ connectionInfo, ...fields }: UserRecord) {
    Object.assign(this, fields);
    this.setConnectionInfo(connectionInfo);
  }

  get connectionInfo(): ConnectionInfo {
    return connections.get(this.id) ?? {};
  }

  @computed get isFriends() {
    return Boolean(this.connectionInfo.isFriends);
  }

  @computed get isFriendRequested() {
    return Boolean(this.connectionInfo.isFriendRequested);
  }

  @computed get isFollowing() {
    return Boolean(this.connectionInfo.isFollowing);
  }

  @computed get isFollower() {
    return Boolean(this.connectionInfo.isFollower);
  }

  get isConnected() {
    return this.isFollowing;
  }

  setConnectionInfo(info?: ConnectionInfo | null) {
    setConnection(this.id, info ?? {});
  }
}
