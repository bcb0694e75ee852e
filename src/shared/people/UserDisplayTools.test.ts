/*
 * Checks two display helpers for users: the text that tells when a timeout ends, and the file
 * names chosen for a user's banners.
 */
import { ThemeColors } from '@/constants/SharedConstants';
import { UserDisplayTools } from './UserDisplayTools';

/**
 * A fixed moment handed to the helper, so the results do not depend on the clock.
 */
const now = new Date('2025-06-01T12:00:00Z');
const [minute, hour, day] = [60_000, 3_600_000, 86_400_000];

// Both a past end and one half a minute away read "soon". Once a larger unit appears, the smaller
// ones stay even at zero, as in "5h 0m". At 34 days the countdown gives way to "View-only".
test.each([
  [-hour, 'Timeout lifts soon'],
  [minute / 2, 'Timeout lifts soon'],
  [45 * minute, 'Timeout lifts in 45m'],
  [5 * hour, 'Timeout lifts in 5h 0m'],
  [day - minute, 'Timeout lifts in 23h 59m'],
  [day, 'Timeout lifts in 1d 0h 0m'],
  [33 * day + 2 * hour, 'Timeout lifts in 33d 2h 0m'],
  [34 * day, 'View-only'],
])('a timeout that ends in %i ms reads "%s"', (ms, text) => {
  const liftedAt = new Date(now.getTime() + ms).toISOString();
  expect(UserDisplayTools.GetBanLiftedAtDisplay(liftedAt, now, 'Timeout')).toBe(text);
});

// A `bannerKey` gets the user's id in front, so "b7" becomes "u1_b7", while the extra keys already
// contain it. A custom colour without a key has no path at all.
test.each([
  [{ bannerKey: 'b7', extraBannerKeys: ['u1_x'] }, ['u1_b7.webp', 'u1_x.webp']],
  [{ themeColor: ThemeColors.LightPink }, ['banner_red.png']],
  [{ themeColor: ThemeColors.Custom }, [undefined]],
  [{}, ['banner_blue.png']],
])('the banners of %j are %j', (fields, files) => {
  const user = { id: 'u1', ...fields };
  const paths = [
    UserDisplayTools.GetPrimaryBannerPath(user),
    ...UserDisplayTools.GetAdditionalBannerPaths(user),
  ];
  // Only the last part of each path is compared, so the folder or host may change. `?.` lets the
  // undefined path through to the comparison.
  expect(paths.map((path) => path?.split('/').at(-1))).toEqual(files);
});
