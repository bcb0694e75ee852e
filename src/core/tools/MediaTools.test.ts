/*
 * Compares whole paths with literals, so that a change to a folder, a size limit or a default
 * shows up. The paths in the table are built while the file loads; calls expected to throw
 * therefore stand in a test of their own, wrapped in functions.
 */
import { ActivityEntities, MediaCategories, SportTypes } from '@/constants/SharedConstants';
import { MediaTools } from './MediaTools';

const { Team, User, Emoji, Album, Group } = MediaCategories;

// The widths fall into different size steps: 17 is below 18, 24 lies within 18 to 32, and 73 is
// just above 72. A logo without a width counts as 72 and gets medium, while `GetImagePath` without
// one gets large.
test.each<[string, string | null, string | null]>([
  [
    'tiny logo',
    MediaTools.GetTeamImagePath({ avatar: 'lal', dimension: 17 }),
    'assets/teams/default/extrasmall/lal.webp',
  ],
  [
    'small logo',
    MediaTools.GetTeamImagePath({ avatar: 'lal', dimension: 24 }),
    'assets/teams/default/small/lal.webp',
  ],
  ['usual logo', MediaTools.GetTeamImagePath({ avatar: 'lal' }), 'assets/teams/default/medium/lal.webp'],
  [
    'large logo',
    MediaTools.GetTeamImagePath({ avatar: 'lal', dimension: 73 }),
    'assets/teams/default/large/lal.webp',
  ],
  ['unknown width', MediaTools.GetImagePath({ category: User, key: 7 }), 'assets/user/default/large/7.webp'],
  [
    'user',
    MediaTools.GetUserAvatarPath({ id: 5, avatarKey: 'k', type: 'png' }),
    'assets/user/default/small/5_k.png',
  ],
  ['user without a picture', MediaTools.GetUserAvatarPath({ id: 5, avatarKey: null }), null],
  ['emoji', MediaTools.GetEmojiPath('e1'), 'assets/emoji/default/medium/e1.webp'],
  ['large emoji', MediaTools.GetEmojiPath('e1', 64), 'assets/emoji/default/large/e1.webp'],
  [
    'large album',
    MediaTools.GetImagePath({ category: Album, key: 'a', dimension: 100 }),
    'assets/albums/default/large/a.webp',
  ],
  [
    'own folder and size',
    MediaTools.GetImagePath({ category: Group, key: 'g', path: 'old', size: 'small' }),
    'assets/groups/old/small/g.webp',
  ],
  ['video', MediaTools.GetPlayVideoPath('v'), 'assets/playvideos/default/medium/v.mp4'],
  [
    'sport without an emoji',
    MediaTools.GetImagePathFromEntityType({
      entityType: ActivityEntities.Sport,
      sport: SportTypes.All,
      avatar: null,
    }),
    null,
  ],
])('%s', (_what, path, expected) => {
  expect(path).toBe(expected);
});

test('a category that has no pictures is a mistake', () => {
  // The cast lets an unknown category past the compiler. The key is needed, as without one the
  // answer is null before the folder is looked up.
  expect(() => MediaTools.GetImagePath({ category: 'Stadium' as typeof Team, key: 'x' })).toThrow(
    'Invalid media category for image path: Stadium',
  );
  // Emoji do have a picture folder, but only plays have videos.
  expect(() => MediaTools.GetVideoPath({ category: Emoji, key: 'x' })).toThrow(
    `Invalid media category for video path: ${Emoji}`,
  );
});
