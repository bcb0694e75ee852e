/*
 * Reads and changes the ties between users: friendships, friend requests and follows. Each change
 * to a tie names the other user in the path and resolves to the connectionInfo from the answer, so
 * a caller can refresh its view without calling GetInfo again. The four lists share one private
 * helper and page backwards by timestamp.
 */
import { DalBase } from '@/api/DalBase';
import { type ApiPath, path } from '@/api/path';
import type { Id, Timestamp } from '@/api/records/common';
import type { ActivityConnectionInfo, ConnectedUser, ConnectionInfo } from '@/api/records/users';
import { pick } from '@/api/tools/pick';

interface User {
  userId: Id;
}

/**
 * Leave before out, or null, when there is no page to continue from.
 */
interface Page {
  before?: Timestamp | null;
}

interface ConnectionAnswer {
  connectionInfo: ConnectionInfo;
}

export class ConnectionDal extends DalBase {
  /**
   * Both values go out as query params. userId is optional because the lists of friends and friend
   * requests never pass one. The result keeps the users under their key instead of returning a
   * bare array.
   */
  private async getUsers(list: ApiPath, { userId, before }: Page & Partial<User>) {
    return pick(await this.Get<{ users: ConnectedUser[] }>(list, { params: { userId, before } }), 'users');
  }

  /**
   * activityConnectionInfo can be null, so check it before reading from it; info is typed as
   * present.
   */
  GetInfo = async () => {
    const body = await this.Get<{
      info: ConnectionInfo;
      activityConnectionInfo: ActivityConnectionInfo | null;
    }>(path`/connections`);
    return pick(body, 'info', 'activityConnectionInfo');
  };

  /** Asks for a friendship, or agrees to one that the user has asked for. */
  AddFriend = async ({ userId }: User) =>
    (await this.Post<ConnectionAnswer>(path`/connections/${userId}/friend`)).connectionInfo;

  AddFollow = async ({ userId }: User) =>
    (await this.Post<ConnectionAnswer>(path`/connections/${userId}/follow`)).connectionInfo;

  /**
   * Deletes at the friendrequest path, which is separate from the friend path that RemoveFriend
   * uses.
   */
  RemoveFriendRequest = async ({ userId }: User) =>
    (await this.Delete<ConnectionAnswer>(path`/connections/${userId}/friendrequest`)).connectionInfo;

  IgnoreFriendRequest = async ({ userId }: User) =>
    (await this.Put<ConnectionAnswer>(path`/connections/${userId}/ignorefriendrequest`)).connectionInfo;

  RemoveFriend = async ({ userId }: User) =>
    (await this.Delete<ConnectionAnswer>(path`/connections/${userId}/friend`)).connectionInfo;

  RemoveFollow = async ({ userId }: User) =>
    (await this.Delete<ConnectionAnswer>(path`/connections/${userId}/follow`)).connectionInfo;

  /**
   * Takes no user and hands back the answer untyped, so callers shouldn't read fields from it.
   */
  ClearFriendRequestInfo = async () => this.Put<unknown>(path`/connections/clearfriendrequestinfo`);

  /**
   * The default argument lets it be called with nothing at all.
   */
  GetFriends = async ({ before }: Page = {}) => this.getUsers(path`/connections/friends`, { before });

  /**
   * userId may be left out, and is then passed on as undefined; GetFollowers works the same way.
   */
  GetFollowing = async ({ userId, before }: Partial<User> & Page = {}) =>
    this.getUsers(path`/connections/following`, { userId, before });

  GetFollowers = async ({ userId, before }: Partial<User> & Page = {}) =>
    this.getUsers(path`/connections/followers`, { userId, before });

  GetFriendRequests = async ({ before }: Page = {}) =>
    this.getUsers(path`/connections/friendrequests`, { before });
}
