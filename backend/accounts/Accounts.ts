import { randomBytes, timingSafeEqual } from 'node:crypto';
import { FollowTypes, type SportTypes } from '../../src/constants/SharedConstants';
import type { Directory } from '../Directory';
import { Refusal } from '../Refusal';
import type { Account, FollowRecord, User } from '../records';
import { seedGroups } from '../seed/groups';
import { type SeedUser, seedUsers } from '../seed/users';
import { hashPassword } from './passwords';

export interface SignIn {
  user: User;
  deviceId: string;
  token: string;
}

/** Who there is, and who is signed in where. */
export class Accounts {
  private readonly directory: Directory;
  private readonly byId = new Map<string, Account>();
  private readonly sessions = new Map<string, { userId: string; token: string }>();
  private lastUserId = 1000;

  constructor(directory: Directory) {
    this.directory = directory;
  }

  async load(): Promise<void> {
    const hashes = await Promise.all(seedUsers.map(({ password }) => hashPassword(password)));
    seedUsers.forEach((seed, index) => {
      const account = this.create({ userName: seed.userName, email: seed.email });
      account.passwordHash = hashes[index] ?? null;
      account.twoFactorType = seed.twoFactorType ?? null;
      Object.assign(account.user, this.seededFields(seed));
    });
  }

  get all(): Account[] {
    return [...this.byId.values()];
  }

  get(userId: string): Account | undefined {
    return this.byId.get(userId);
  }

  /** By user name, e-mail address or phone number, as people type them. */
  find(login: string): Account | undefined {
    const wanted = login.trim().toLowerCase();
    if (!wanted) return undefined;
    return this.all.find(
      ({ user, email, phoneNumber }) =>
        user.userName.toLowerCase() === wanted || email?.toLowerCase() === wanted || phoneNumber === wanted,
    );
  }

  create(credentials: Pick<User, 'userName'> & Partial<Account>): Account {
    this.lastUserId += 1;
    const { userName, ...rest } = credentials;
    const createdAt = new Date().toISOString();
    const account: Account = {
      user: {
        id: String(this.lastUserId),
        userName,
        name: userName,
        avatarKey: null,
        bannerKey: null,
        extraBannerKeys: [],
        additionalInfo: {},
        following: [],
        followingUpdatedAt: createdAt,
        groups: seedGroups.slice(0, 1),
        passes: [],
        flags: {},
        featureFlags: {},
        karma: 0,
        isHost: false,
        isVerified: false,
        predictionsEnabled: false,
        profileSections: [],
        sportPriority: [],
        privacySettings: {},
        virtualCurrencyBalance: 0,
        cardCount: 0,
        createdAt,
      },
      unseen: {
        activity: null,
        channels: {},
        messageRequests: null,
        connections: null,
        groups: {},
        cardOffers: 0,
        cardPulls: 0,
      },
      email: null,
      phoneNumber: null,
      countryCode: null,
      passwordHash: null,
      twoFactorType: null,
      skins: [],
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
    this.sessions.set(deviceId, { userId: user.id, token });
    return { user, deviceId, token };
  }

  signOut(deviceId: string): void {
    this.sessions.delete(deviceId);
  }

  signOutOthers(userId: string, keptDeviceId?: string): void {
    for (const [deviceId, session] of this.sessions) {
      if (session.userId === userId && deviceId !== keptDeviceId) this.sessions.delete(deviceId);
    }
  }

  /** The account behind "userId!deviceId!token". Refuses anything that was not issued here. */
  verify(authInfo: string): { account: Account; deviceId: string } {
    const [userId = '', deviceId = '', token = ''] = authInfo.split('!');
    const session = this.sessions.get(deviceId);
    const account = this.byId.get(userId);
    if (!account || session?.userId !== userId || !isSameText(session.token, token)) {
      throw new Refusal(401, 'Your session has ended. Please log in again.');
    }
    return { account, deviceId };
  }

  private seededFields(seed: SeedUser): Partial<User> {
    const followedTeams = Object.entries(seed.follows ?? {}).flatMap(([sport, keys]) =>
      (keys ?? []).map((key) => this.directory.teamByKey(sport, key)),
    );
    return {
      name: seed.name,
      avatarKey: seed.userName,
      bannerKey: `${seed.userName}banner`,
      additionalInfo: { bio: seed.bio, ...(seed.theme && { themeInfo: seed.theme }) },
      following: followedTeams.flatMap((team): FollowRecord[] =>
        team
          ? [
              {
                entityId: team.id,
                sport: team.sport,
                type: FollowTypes.Team,
                avatar: team.avatar,
                createdAt: new Date().toISOString(),
              },
            ]
          : [],
      ),
      sportPriority: Object.keys(seed.follows ?? {}) as SportTypes[],
      groups: [...seedGroups],
      flags: seed.flags ?? {},
      karma: seed.karma,
      virtualCurrencyBalance: 500,
    };
  }
}

function isSameText(expected: string, given: string): boolean {
  const [a, b] = [Buffer.from(expected), Buffer.from(given)];
  return a.length === b.length && timingSafeEqual(a, b);
}
