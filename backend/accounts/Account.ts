import type { UserRecord } from '../../src/api/records/users';
import { TwoFactorTypes } from '../../src/constants/SharedConstants';

/** The signed-in person's own record, which lacks none of these. */
export type User = UserRecord &
  Required<Pick<UserRecord, 'following' | 'groups' | 'flags' | 'karma' | 'virtualCurrencyBalance'>>;

/** Who a person is and how they sign in. What other domains know of them is in those domains: see `PerAccount`. */
export interface Account {
  user: User;
  email: string | null;
  phoneNumber: string | null;
  countryCode: string | null;
  phonePrefix: string | null;
  passwordHash: string | null;
  twoFactorType: TwoFactorTypes | null;
  pushToken: string | null;
  timeSegments: number;
}

export interface Session {
  account: Account;
  deviceId: string;
}

/** A person as a row of a list names and pictures them. */
export function briefRecord({ user }: Account): UserRecord {
  const { id, userName, name, avatarKey, emblemIds, flairId } = user;
  return { id, userName, name, avatarKey, emblemIds, flairId };
}

/** Where a second factor sends its codes; null if the account has none of the kind. */
export function factorAddressOf({ email, phoneNumber }: Account, type: TwoFactorTypes): string | null {
  if (type === TwoFactorTypes.Email) return email;
  return type === TwoFactorTypes.PhoneNumber ? phoneNumber : null;
}
