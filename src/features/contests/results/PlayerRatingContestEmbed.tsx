/*
 * Draws a read-only, condensed contest card inside rich text and opens the leaderboard of that
 * contest when it is pressed.
 */
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PlayerRatingContestDisplay } from '@/shared/contests/PlayerRatingContestDisplay';
import type { RichContentProps } from '@/shared/richText/richContentSlots';

/** The card of a link to somebody's lineup. */
export function PlayerRatingContestEmbed({
  contestInfo,
  style,
}: RichContentProps['PlayerRatingContestEmbed']) {
  // Both are passed on to the leaderboard. `standing` is spread after them, so a field of the same
  // name in it would win.
  const { contest, contestType } = contestInfo.info;
  return (
    <PlayerRatingContestDisplay
      contestInfo={contestInfo}
      style={style}
      isViewOnly
      isCondensed
      onPress={(standing) =>
        ModalStore.Modals.PlayerRatingContestLeaderboard({ contestId: contest.id, contestType, ...standing })
      }
    />
  );
}
