/*
 * Fills in the seeded accounts: first dates, colors and follows for all of them, then bios and
 * players for the fans, then single accounts that show special cases such as hidden settings or
 * several skins. The order matters, because later steps overwrite or build on earlier ones: the
 * first skin, for instance, takes over a follow that the first loop has dated.
 */
import { AllEmojis } from '../../src/constants/Emojis';
import { ThemeColors, UserPrivacySettingTypes, VisibilityTypes } from '../../src/constants/SharedConstants';
import type { User } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { toRichText } from '../richText';
import { seeded } from '../seeded';
import { favoriteOf } from '../users/favoriteOf';
import type { World } from '../World';
import { Skins } from './Skins';

const colors = [ThemeColors.Green, ThemeColors.Red, ThemeColors.Purple, ThemeColors.Yellow, ThemeColors.Blue];

const biosOfFans: Record<string, string | undefined> = {
  benchmob: 'The second unit wins games. I bring the drum.',
  boxscorebea: 'Retired from the court, not from the box score.',
  uncle_lou: 'Same seat since the roof went on.',
  suffering_since_the_old_arena:
    'Next year is our year. I have said so since 1987, and I will be right once.',
  awaydayamy: '27 arenas down, 3 to go.',
};

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

/** Gives the people of the seed a past and a face: see `seeded.profiles`. */
export function seedProfiles(world: World): void {
  const { accounts, directory } = world;
  const skins = world.of(Skins);
  const fans = world.of(Fans).all;
  const named = (userName: string) => accounts.findByName(userName) ?? accounts.asked(userName);
  // Merges, so that a later call keeps what an earlier one has set, such as a bio.
  const addInfo = (user: User, info: User['additionalInfo']) => {
    user.additionalInfo = { ...user.additionalInfo, ...info };
  };

  // The first account is 1500 days old and each next one 4 days younger, so the account at index
  // 10 gets 1460.
  accounts.all.forEach(({ user }, index) => {
    // Before the first of the seasons in which they have earned karma.
    user.createdAt = daysAgo(1500 - 4 * index);
    // A theme color that was already chosen stays. Otherwise the five colors repeat, so index 5
    // gets the same one as index 0.
    user.themeColor = user.additionalInfo?.themeInfo?.themeColor ?? colors[index % colors.length];
    // Later follows are more recent: three of them date from 12, 8 and 4 days ago.
    user.following = user.following.map((follow, place, { length }) =>
      favoriteOf(directory, { ...follow, createdAt: daysAgo(4 * (length - place)) }),
    );
  });
  const players = [...directory.players.values()];
  for (const { user } of fans) {
    const bio = biosOfFans[user.userName];
    // The flair is kept in two places, and the route that changes it writes both as well.
    addInfo(user, { flairEmojiId: user.flairId, bio: bio ? toRichText(bio) : null });
    // Links a fan to the player whose display name is exactly the same; without a match it is
    // undefined.
    user.player = players.find(({ displayName }) => displayName === user.name);
    if (bio) user.bannerKey = `${user.userName}banner`;
  }
  named('admin').user.aboutVerifiedDisplay = 'Official account';
  named(seeded.profiles.athlete).user.aboutVerifiedDisplay = 'Verified athlete';
  named(seeded.profiles.empty).user.bannerKey = null;
  // Shuts all five kinds of visibility, from `MessageVisibility` to `FeedVisibility`.
  named(seeded.profiles.private).user.privacySettings = Object.fromEntries(
    (['Message', 'Friend', 'Stats', 'Connection', 'Feed'] as const).map((what) => [
      UserPrivacySettingTypes[`${what}Visibility`],
      VisibilityTypes.None,
    ]),
  );

  const rich = named(seeded.profiles.rich);
  // Extra banner keys start with the owner's id, in the form that the upload route writes.
  rich.user.extraBannerKeys = ['finals', 'opener'].map((key) => `${rich.user.id}_${key}`);
  addInfo(rich.user, {
    instagram: 'mara.courtside',
    twitter: 'maralindqvist',
    tiktok: 'maracourtside',
    youtube: 'UCmaraCourtside',
    website: 'https://mara.example',
    charities: [{ website: 'https://hoopsforall.example', instagram: 'hoopsforall' }],
    fanPages: [{ twitter: 'rowfregulars' }],
  });
  skins.add(rich, {
    name: 'Ballpark Mara',
    avatarKey: 'ballpark',
    bannerKey: 'ballparkbanner',
    following: rich.user.following.slice(2, 3),
    additionalInfo: { bio: toRichText('Keeps score by hand from April to October.') },
  });
  // With no face given, this skin has the profile's name and is otherwise blank. Ids follow the
  // order of the calls, so it comes second.
  skins.add(rich);

  const skinned = skins.add(named(seeded.profiles.withActiveSkin), {
    name: 'Playoff Dev',
    avatarKey: 'playoffs',
    bannerKey: 'playoffbanner',
    flairId: AllEmojis.Goat,
    additionalInfo: { flairEmojiId: AllEmojis.Goat, bio: toRichText('Not shaving until the parade.') },
  });
  // `add` creates skins inactive and returns the stored record itself, so setting the flag on it
  // is enough.
  skinned.isActive = true;
}
