/*
 * Hands leaderboard trophies to the shared row and passes the background on to each tile. Left
 * undefined, it lets the tile fall back to the theme's background.
 */
import type { ViewStyle } from 'react-native';
import type { LeaderboardTrophyRecord } from '@/api/records/achievements';
import { TopTenRow, type TrophyRowProps } from './TopTenRow';
import { UserLeaderboardTrophyIcon } from './UserLeaderboardTrophyIcon';

export function UserLeaderboardTrophyRow(
  props: TrophyRowProps<LeaderboardTrophyRecord> & { background?: ViewStyle },
) {
  const { trophies, background, style } = props;
  return (
    <TopTenRow items={trophies} style={style}>
      {(trophy, size) => (
        <UserLeaderboardTrophyIcon key={trophy.id} trophy={trophy} size={size} background={background} />
      )}
    </TopTenRow>
  );
}
