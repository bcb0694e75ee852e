import type { ThemeInfo, UserFlags } from '../../src/api/records/users';
import { SportTypes, ThemeColors, TwoFactorTypes } from '../../src/constants/SharedConstants';

export interface SeedUser {
  userName: string;
  password: string;
  name: string;
  email: string;
  phone?: { phonePrefix: string; phoneNumber: string };
  bio: string;
  karma: number;
  /** With this, signing in asks for a code. GET /_dev/codes shows it. */
  twoFactorType?: TwoFactorTypes;
  flags?: UserFlags;
  /** Has a game's market in its bar. */
  predictionsEnabled?: boolean;
  emblemIds?: string[];
  /** Team keys by sport. */
  follows?: Partial<Record<SportTypes, readonly string[]>>;
  followsPlayerIds?: readonly number[];
  /** Saved sign-in colours; without them the first sign-in saves the device's. */
  theme?: ThemeInfo;
}

/** The people who can sign in, by user name, e-mail address or phone number. */
export const seedUsers: readonly SeedUser[] = [
  {
    userName: 'mara',
    password: 'mara-plays',
    name: 'Mara Lindqvist',
    email: 'mara@kivo.example',
    bio: 'Courtside since 1999.',
    karma: 1280,
    predictionsEnabled: true,
    emblemIds: ['founder'],
    follows: { [SportTypes.NBA]: ['ALD', 'MRL'], [SportTypes.MLB]: ['ALD'] },
    followsPlayerIds: [30101],
    theme: { theme: 'dark', themeColor: ThemeColors.Blue },
  },
  {
    userName: 'theo',
    password: 'theo-plays',
    name: 'Theo Abara',
    email: 'theo@kivo.example',
    bio: 'Hockey first, the rest when the ice melts.',
    karma: 342,
    predictionsEnabled: true,
    twoFactorType: TwoFactorTypes.Email,
    follows: { [SportTypes.NHL]: ['WLF'] },
    theme: { theme: 'dark', themeColor: ThemeColors.Orange },
  },
  {
    userName: 'ines',
    password: 'ines-plays',
    name: 'Inés Marchetti',
    email: 'ines@kivo.example',
    phone: { phonePrefix: '1', phoneNumber: '3125550142' },
    bio: '',
    karma: 57,
    follows: { [SportTypes.Soccer]: ['BRK', 'TAM'] },
  },
  {
    userName: 'admin',
    password: 'admin-plays',
    name: 'Kivo Staff',
    email: 'admin@kivo.example',
    bio: 'Here to help.',
    karma: 90210,
    predictionsEnabled: true,
    emblemIds: ['staff', 'verified'],
    // More than a top ten.
    followsPlayerIds: [301, 302, 303, 304, 305, 306].flatMap((teamId) => [
      teamId * 100 + 2,
      teamId * 100 + 3,
    ]),
    flags: {
      isAdmin: true,
      canBan: true,
      canDeletePosts: true,
      canDeletePlays: true,
      canClearMedia: true,
      canBoostPlays: true,
      canAddTags: true,
    },
  },
];
