/*
 * Keeps the ties between accounts in memory and answers what they permit. Each account has four
 * maps from another account to the time the tie began. Follows and friendships are written on both
 * sides at once, while a request stands only with the one who received it, so changes must go
 * through tie and untie to keep the sides in step. The privacy check in allows builds on these
 * maps and on blocks, and infoOf and asked build on that check.
 */
import type { ConnectedUser, ConnectionInfo } from '../../src/api/records/users';
import { ActivityTypes, UserPrivacySettingTypes, VisibilityTypes } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Activities } from '../activity/Activities';
import { Refusal } from '../server/Refusal';
import { Conduct } from '../users/Conduct';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { seedConnections } from './seedConnections';

/** `requests` are those that a person has received. */
export type Tie = 'following' | 'followers' | 'friends' | 'requests';

/**
 * Names the map to change on the other side: if A gets B under following, B gets A under
 * followers. Requests have no entry because they are one-sided.
 */
const opposites = { following: 'followers', followers: 'following', friends: 'friends' } as const;

/** Who follows whom, who are friends, and who has asked to be. */
export class Connections {
  private readonly world: World;
  /** To whom, and since when. */
  private readonly ties = new PerAccount<Record<Tie, Map<Account, string>>>(() => ({
    following: new Map(),
    followers: new Map(),
    friends: new Map(),
    requests: new Map(),
  }));
  /**
   * The latest time given to a tie, in milliseconds. Two ties made at 1000 get 1000 and 1001, and
   * one passed in with 500 after that gets 1002, so earlier times survive only if ties are added
   * in order of time.
   */
  private lastTime = 0;

  constructor(world: World) {
    this.world = world;
    // Seeded ties go straight to the private method, so they notify nobody.
    seedConnections(world, (account, tie, other, time) => this.tie(account, tie, other, time));
  }

  has(account: Account, tie: Tie, other: Account): boolean {
    return this.ties.of(account)[tie].has(other);
  }

  /**
   * Accounts that can no longer be looked up are left out, and as infoOf counts through this list,
   * its numbers agree. Entries come oldest first.
   */
  list(account: Account, tie: Tie): ConnectedUser[] {
    return [...this.ties.of(account)[tie]]
      .filter(([other]) => this.world.accounts.get(other.user.id))
      .map(([other, addedAt]) => ({ ...briefRecord(other), addedAt }));
  }

  /** Whether one of the owner's privacy settings lets the viewer in. */
  allows(owner: Account, setting: UserPrivacySettingTypes, viewer: Account | undefined): boolean {
    if (viewer === owner) return true;
    // A block is checked before the setting, so it holds even against one that is open to all. A
    // setting that was never made counts as open to all.
    if (viewer && this.world.of(Conduct).hasBlocked(owner, viewer.user.id)) return false;
    const visibility = owner.user.privacySettings?.[setting] ?? VisibilityTypes.All;
    if (visibility === VisibilityTypes.All) return true;
    if (!viewer || visibility === VisibilityTypes.None) return false;
    // The owner's side decides: short of Friends, it is those whom the owner follows who get in,
    // not those who follow the owner.
    return this.has(owner, visibility === VisibilityTypes.Friends ? 'friends' : 'following', viewer);
  }

  /** The member whom a request names, if that setting of theirs lets the viewer in. */
  asked(userId: string, setting: UserPrivacySettingTypes, viewer: Account | undefined): Account {
    const owner = this.world.accounts.asked(userId);
    if (!this.allows(owner, setting, viewer)) throw new Refusal(403, 'This member keeps that private.');
    return owner;
  }

  /** What stands between the viewer and a person, as that one's profile shows it. */
  infoOf(viewer: Account | undefined, other: Account): ConnectionInfo {
    // Looks from the other person's side, which is why the names below seem reversed: the viewer
    // follows them if the viewer is among their followers.
    const is = (tie: Tie) => Boolean(viewer && this.has(other, tie, viewer));
    const allows = (setting: UserPrivacySettingTypes) => this.allows(other, setting, viewer);
    const count = (tie: Tie) => this.list(other, tie).length;
    const isOwn = viewer === other;
    const hasAsked = Boolean(viewer && this.has(viewer, 'requests', other));
    const canViewCounts = allows(UserPrivacySettingTypes.ConnectionVisibility);
    return {
      isFollowing: is('followers'),
      isFollower: is('following'),
      isFriends: is('friends'),
      isFriendRequested: is('requests'),
      canFriend:
        !isOwn &&
        (is('friends') || is('requests') || hasAsked || allows(UserPrivacySettingTypes.FriendVisibility)),
      canMessage: !isOwn && allows(UserPrivacySettingTypes.MessageVisibility),
      canViewFeed: allows(UserPrivacySettingTypes.FeedVisibility),
      canViewStats: allows(UserPrivacySettingTypes.StatsVisibility),
      canViewCounts,
      ...(canViewCounts && { followerCount: count('followers'), followingCount: count('following') }),
      ...(isOwn && { friendCount: count('friends'), friendRequestCount: count('requests') }),
    };
  }

  follow(account: Account, other: Account): void {
    if (this.world.of(Conduct).hasBlocked(other, account.user.id)) {
      throw new Refusal(403, 'You cannot follow this member.');
    }
    if (this.has(account, 'following', other)) return;
    this.tie(account, 'following', other);
    this.tell(other, account, 'started following you');
  }

  /** Asks, or agrees if the other has asked first. Either way it follows them. */
  befriend(account: Account, other: Account): void {
    if (this.has(account, 'friends', other) || this.has(other, 'requests', account)) return;
    // Somebody who has asked first can be accepted even if their own setting takes no requests,
    // since canFriend allows for that.
    if (!this.infoOf(account, other).canFriend)
      throw new Refusal(403, 'This member takes no friend requests.');
    this.tie(account, 'following', other);
    if (this.has(account, 'requests', other)) {
      this.untie(account, 'requests', other);
      this.tie(account, 'friends', other);
      this.tell(other, account, 'accepted your friend request');
    } else {
      this.tie(other, 'requests', account);
      this.world.of(Unseen).set(other, { activityConnectionInfo: { friendRequestInfo: { count: 1 } } });
      this.tell(other, account, 'sent you a friend request');
    }
  }

  /**
   * Removing a tie that is not there does nothing, so callers need not check first. Ending a
   * friendship leaves the follows in place.
   */
  untie(account: Account, tie: Tie, other: Account): void {
    this.ties.of(account)[tie].delete(other);
    if (tie !== 'requests') this.ties.of(other)[opposites[tie]].delete(account);
  }

  /** Ends all that is between the two. */
  sever(account: Account, other: Account): void {
    for (const tie of ['following', 'followers', 'friends', 'requests'] as const)
      this.untie(account, tie, other);
    // The loop removes only the request that account received; one sent the other way is held by
    // the other.
    this.untie(other, 'requests', account);
  }

  private tie(account: Account, tie: Tie, other: Account, time = Date.now()): void {
    if (this.has(account, tie, other)) return;
    // Pages are cut by time, so no two share one.
    this.lastTime = Math.max(time, this.lastTime + 1);
    const addedAt = new Date(this.lastTime).toISOString();
    this.ties.of(account)[tie].set(other, addedAt);
    if (tie !== 'requests') this.ties.of(other)[opposites[tie]].set(account, addedAt);
  }

  private tell(account: Account, actor: Account, what: string): void {
    const { id, userName } = actor.user;
    if (!this.world.of(Conduct).wantsNewsFrom(account, id)) return;
    const additionalInfo = { display: ` ${what}`, path: `/u/${userName}` };
    const activity = { type: ActivityTypes.General, createdBy: briefRecord(actor), additionalInfo };
    this.world.of(Activities).notify(account, activity, `@${userName} ${what}`);
  }
}
