/*
 * Copies a user record onto a model, except for the connection, which is kept in ConnectionStore
 * under the user's id. The getters read it from there, so two models of one user show the same
 * connection.
 */
import { computed } from 'mobx';
import type { ConnectionInfo, UserRecord } from '@/api/records/users';
import { ConnectionStore } from './ConnectionStore';

export interface UserModel extends Omit<UserRecord, 'connectionInfo'> {}

/** A member as a profile shows them. Whoever is handed it can tell the profile of a changed connection. */
export class UserModel {
  constructor({ connectionInfo, ...fields }: UserRecord) {
    Object.assign(this, fields);
    // Must follow the assignment above, since it files the connection under `this.id`.
    this.setConnectionInfo(connectionInfo);
  }

  get connectionInfo(): ConnectionInfo {
    return ConnectionStore.Get(this.id);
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

  /**
   * Follows one direction only: a mere follower is not connected.
   */
  get isConnected() {
    return this.isFollowing;
  }

  setConnectionInfo(info?: ConnectionInfo | null) {
    ConnectionStore.Set(this.id, info);
  }
}
