import { createHash, randomBytes, randomInt, timingSafeEqual } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { PrivacySettings, UserRecord } from '../../src/api/records/users';
import {
  SocketEvents,
  SocketTypes,
  UserPrivacySettingTypes,
  UserStatuses,
  VisibilityTypes,
} from '../../src/constants/SharedConstants';
import { firstGroups } from '../groups/seedGroups';
import { contains, mostFound } from '../search';
import { Refusal } from '../server/Refusal';
import { textOf } from '../visibleText';
import type { World } from '../World';
import { type Account, briefRecord, type Session, type User } from './Account';
import { hashPassword } from './passwords';
import { ShortLived } from './ShortLived';
import { seededFieldsOf } from './seededFieldsOf';
import { seedUsers } from './seedUsers';
import { isUserName, nameKeyOf, toUserName } from './userNames';

const firstPrivacySettings: PrivacySettings = {
  ...Object.fromEntries(Object.values(UserPrivacySettingTypes).map((type) => [type, VisibilityTypes.All])),
  [UserPrivacySettingTypes.ConnectionVisibility]: VisibilityTypes.None,
};

interface SignIn {
  user: User;
  deviceId: string;
  token: string;
}

type Credentials = Pick<User, 'userName'> & Partial<Account>;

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
  /** Who is signing up: nobody can find, follow or write to them yet. */
  readonly newcomers = new ShortLived<Account>(60 * 60_000);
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
      account.twoFactorType = seed.twoFactorType ?? null;
      Object.assign(account.user, seededFieldsOf(seed, this.world.directory));
    });
    if (sessionsFile) this.keepSessions(sessionsFile);
  }

  private keepSessions(file: string) {
    try {
      const kept: [string, KeptSession][] = JSON.parse(readFileSync(file, 'utf8'));
      // Who signed up is gone.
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

  /** By user name, e-mail address or phone number, as people type them. */
  find(login: string | undefined): Account | undefined {
    const wanted = textOf(login).trim().toLowerCase();
    return this.findByName(wanted) ?? this.all.find((account) => isReachedAt(account, wanted));
  }

  findByName(userName: string | undefined): Account | undefined {
    const wanted = nameKeyOf(userName);
    return this.all.find(({ user }) => nameKeyOf(user.userName) === wanted);
  }

  /** The name as it is kept, if it can be had. One's own can, and one that nobody finished taking. */
  freeName(sent: string | undefined, owner?: Account): string | null {
    const userName = toUserName(sent);
    if (!isUserName(userName) || this.inactiveNames.has(nameKeyOf(userName))) return null;
    const holder = this.findByName(userName);
    return !holder || holder === owner ? userName : null;
  }

  /** Who is signing up, by the address that they gave. */
  newcomerAt(address: string): Account | undefined {
    return this.newcomers.values.find((account) => isReachedAt(account, address.toLowerCase()));
  }

  /** A person who has not yet signed up to the end: one of the `newcomers` once a code is sent. */
  begin(credentials: Credentials): Account {
    // Nobody can name it, and use up the guesses at its code.
    const account = this.make(credentials, randomInt(10 ** 9, 10 ** 10));
    account.user.status = UserStatuses.Unverified;
    return account;
  }

  finish(account: Account, userName: string): void {
    this.newcomers.delete(account.user.id);
    this.byId.set(account.user.id, account);
    Object.assign(account.user, { userName, name: userName, status: UserStatuses.Verified });
  }

  create(credentials: Credentials): Account {
    this.lastUserId += 1;
    const account = this.make(credentials, this.lastUserId);
    this.byId.set(account.user.id, account);
    return account;
  }

  private make(credentials: Credentials, id: number): Account {
    const { userName, ...rest } = credentials;
    const createdAt = new Date().toISOString();
    return {
      user: {
        id: String(id),
        userName,
        name: userName,
        status: UserStatuses.Verified,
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
}

/** Two countries can have the same number: only one like +13125550142 is sure to be one person's. */
const isReachedAt = ({ email, phoneNumber, phonePrefix }: Account, address: string) =>
  address !== '' &&
  [email?.toLowerCase(), phoneNumber, phoneNumber && `+${phonePrefix}${phoneNumber}`].includes(address);

const hashToken = (token: string) => createHash('sha256').update(token).digest('hex');

function isSameText(expected: string, given: string): boolean {
  const [a, b] = [Buffer.from(expected), Buffer.from(given)];
  return a.length === b.length && timingSafeEqual(a, b);
}
