import { createHash, randomBytes, timingSafeEqual } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { FollowRecord, PrivacySettings, UserRecord } from '../../src/api/records/users';
import {
  FollowTypes,
  SocketEvents,
  SocketTypes,
  type SportTypes,
  UserPrivacySettingTypes,
  UserStatuses,
  VisibilityTypes,
} from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { firstGroups, seededGroupsOf } from '../groups/seedGroups';
import { toRichText } from '../richText';
import { contains, mostFound } from '../search';
import { Refusal } from '../server/Refusal';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { type Account, briefRecord, type Session, type User } from './Account';
import { hashPassword } from './passwords';
import { type SeedUser, seedUsers } from './seedUsers';

const firstPrivacySettings: PrivacySettings = {
  ...Object.fromEntries(Object.values(UserPrivacySettingTypes).map((type) => [type, VisibilityTypes.All])),
  [UserPrivacySettingTypes.ConnectionVisibility]: VisibilityTypes.None,
};

interface SignIn {
  user: User;
  deviceId: string;
  token: string;
}

interface KeptSession {
  userId: string;
  tokenHash: string;
  /** The phone or browser that holds the token, known from its first request. */
  deviceUuid?: string;
}

/** Who there is, and who is signed in where. */
export class Accounts {
  readonly events = new EventEmitter<{ signedOut: [deviceId: string] }>();
  /** Held by accounts that nobody uses any more: they are not free, but can be claimed. */
  readonly inactiveNames = new Set(['jordan', 'buzzer', 'hattrick']);
  private readonly world: World;
  private readonly byId = new Map<string, Account>();
  private readonly sessions = new Map<string, KeptSession>();
  private lastUserId = 1000;

  constructor(world: World) {
    this.world = world;
  }

  /** With a file, the seeded people stay signed in when the backend starts anew. */
  async load(sessionsFile?: string): Promise<void> {
    const hashes = await Promise.all(seedUsers.map(({ password }) => hashPassword(password)));
    seedUsers.forEach((seed, index) => {
      const account = this.create({ userName: seed.userName, email: seed.email, ...seed.phone });
      account.passwordHash = hashes[index] ?? null;
      account.user.status = UserStatuses.Verified;
      account.twoFactorType = seed.twoFactorType ?? null;
      Object.assign(account.user, this.seededFields(seed));
    });
    if (sessionsFile) this.keepSessions(sessionsFile);
  }

  private keepSessions(file: string) {
    try {
      const kept: [string, KeptSession][] = JSON.parse(readFileSync(file, 'utf8'));
      // Who signed up is gone, and the next to sign up gets that id.
      for (const [deviceId, session] of kept) {
        if (this.byId.has(session.userId)) this.sessions.set(deviceId, session);
      }
    } catch {
      // The first start.
    }
    this.saveSessions = () => {
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, JSON.stringify([...this.sessions]));
    };
  }

  private saveSessions = () => {};

  get all(): Account[] {
    return [...this.byId.values()];
  }

  get(userId: string): Account | undefined {
    return this.byId.get(userId);
  }

  /** The person whom a request names. */
  asked(userId: string): Account {
    const account = this.get(userId);
    if (!account) throw new Refusal(404, `There is nobody called ${userId}`);
    return account;
  }

  search(query: string | undefined, isWanted: (account: Account) => boolean = () => true): UserRecord[] {
    return this.all
      .filter(
        (account) => contains(`${account.user.userName} ${account.user.name}`, query) && isWanted(account),
      )
      .slice(0, mostFound)
      .map(briefRecord);
  }

  /** The person's devices hear of it, but for the one that is named: it asked, and knows already. */
  change({ account, deviceId }: { account: Account; deviceId?: string }, fields: Partial<UserRecord>): void {
    const { id } = Object.assign(account.user, fields);
    this.world.live.send(
      SocketTypes.User,
      { topic: id, exceptDeviceId: deviceId },
      SocketEvents.ShallowRefreshData,
      { user: { id, ...fields } },
    );
  }

  /**
   * By user name, e-mail address or phone number, as people type them. Two countries can have the same number:
   * only one like +13125550142 is sure to be one person's.
   */
  find(login: string): Account | undefined {
    const wanted = login.trim().toLowerCase();
    if (!wanted) return undefined;
    return preferVerified(
      this.all.filter(({ user, email, phoneNumber, phonePrefix }) =>
        [
          user.userName.toLowerCase(),
          email?.toLowerCase(),
          phoneNumber,
          phoneNumber && `+${phonePrefix}${phoneNumber}`,
        ].includes(wanted),
      ),
    );
  }

  findByName(userName: string): Account | undefined {
    return preferVerified(
      this.all.filter(({ user }) => user.userName.toLowerCase() === userName.toLowerCase()),
    );
  }

  /** Names are told apart without regard to case. One's own is free, and one that nobody finished taking. */
  isNameFree(userName: string, owner?: Account): boolean {
    if (!/^\S{2,30}$/.test(visibleText(userName)) || this.inactiveNames.has(userName.toLowerCase()))
      return false;
    const holder = this.find(userName);
    return !holder || holder === owner || holder.user.status === UserStatuses.Unverified;
  }

  /** A person who has not yet signed up to the end. */
  create(credentials: Pick<User, 'userName'> & Partial<Account>): Account {
    this.lastUserId += 1;
    const { userName, ...rest } = credentials;
    const createdAt = new Date().toISOString();
    const account: Account = {
      user: {
        id: String(this.lastUserId),
        userName,
        name: userName,
        status: UserStatuses.Unverified,
        avatarKey: null,
        bannerKey: null,
        extraBannerKeys: [],
        additionalInfo: {},
        following: [],
        followingUpdatedAt: createdAt,
        groups: firstGroups(),
        passes: [],
        flags: {},
        featureFlags: {},
        karma: 0,
        isHost: false,
        isVerified: false,
        predictionsEnabled: false,
        profileSections: [],
        sportPriority: [],
        privacySettings: { ...firstPrivacySettings },
        virtualCurrencyBalance: 0,
        cardCount: 0,
        createdAt,
      },
      email: null,
      phoneNumber: null,
      countryCode: null,
      phonePrefix: null,
      passwordHash: null,
      twoFactorType: null,
      pushToken: null,
      timeSegments: 0,
      ...rest,
    };
    this.byId.set(account.user.id, account);
    return account;
  }

  signIn({ user }: Account): SignIn {
    const deviceId = randomBytes(8).toString('hex');
    const token = randomBytes(32).toString('hex');
    this.sessions.set(deviceId, { userId: user.id, tokenHash: hashToken(token) });
    this.saveSessions();
    return { user, deviceId, token };
  }

  devicesOf(userId: string): string[] {
    return [...this.sessions]
      .filter(([, session]) => session.userId === userId)
      .map(([deviceId]) => deviceId);
  }

  signOut(deviceId: string): void {
    if (!this.sessions.delete(deviceId)) return;
    this.saveSessions();
    this.events.emit('signedOut', deviceId);
  }

  signOutOthers(userId: string, keptDeviceId?: string): void {
    for (const deviceId of this.devicesOf(userId)) if (deviceId !== keptDeviceId) this.signOut(deviceId);
  }

  remove(userId: string): void {
    this.byId.delete(userId);
    this.signOutOthers(userId);
  }

  /** The account behind "userId!deviceId!token". Refuses anything that was not issued here. */
  verify(authInfo: string, deviceUuid?: string): Session {
    const [userId = '', deviceId = '', token = ''] = authInfo.split('!');
    const session = this.sessions.get(deviceId);
    const account = this.byId.get(userId);
    if (!account || session?.userId !== userId || !isSameText(session.tokenHash, hashToken(token))) {
      throw new Refusal(401, 'Your session has ended. Please log in again.');
    }
    if (deviceUuid && !session.deviceUuid) {
      session.deviceUuid = deviceUuid;
      this.saveSessions();
    }
    return { account, deviceId };
  }

  /** The people who are signed in on the same phone or browser as this session, its own among them. */
  sharingDevice({ deviceId, account }: Session): string[] {
    const uuid = this.sessions.get(deviceId)?.deviceUuid;
    const beside = [...this.sessions.values()].filter(({ deviceUuid }) => uuid && deviceUuid === uuid);
    return [account.user.id, ...beside.map(({ userId }) => userId)];
  }

  private seededFields(seed: SeedUser): Partial<User> {
    const { directory } = this.world;
    const teams = Object.entries(seed.follows ?? {}).flatMap(([sport, keys = []]) =>
      keys.flatMap((key) => directory.teamByKey(sport, key) ?? []),
    );
    const players = (seed.followsPlayerIds ?? []).flatMap((id) => directory.players.get(id) ?? []);
    const follow =
      (type: FollowTypes) =>
      ({ id, sport, avatar }: Team | Player): FollowRecord => ({
        entityId: id,
        sport,
        type,
        avatar,
        createdAt: new Date().toISOString(),
      });
    return {
      name: seed.name,
      avatarKey: seed.userName,
      emblemIds: seed.emblemIds,
      bannerKey: `${seed.userName}banner`,
      additionalInfo: {
        ...(seed.bio && { bio: toRichText(seed.bio) }),
        ...(seed.theme && { themeInfo: seed.theme }),
      },
      following: [...teams.map(follow(FollowTypes.Team)), ...players.map(follow(FollowTypes.Player))],
      sportPriority: Object.keys(seed.follows ?? {}) as SportTypes[],
      groups: seededGroupsOf(seed.userName),
      featureFlags: { userSuperUpvote: seed.karma >= 1000 },
      flags: seed.flags ?? {},
      karma: seed.karma,
      predictionsEnabled: Boolean(seed.predictionsEnabled),
      virtualCurrencyBalance: 500,
    };
  }
}

/** Several people may be signing up with one name; it belongs to the first who finishes. */
function preferVerified(accounts: Account[]): Account | undefined {
  return accounts.find(({ user }) => user.status === UserStatuses.Verified) ?? accounts[0];
}

const hashToken = (token: string) => createHash('sha256').update(token).digest('hex');

function isSameText(expected: string, given: string): boolean {
  const [a, b] = [Buffer.from(expected), Buffer.from(given)];
  return a.length === b.length && timingSafeEqual(a, b);
}
