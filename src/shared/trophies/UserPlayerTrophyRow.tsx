/*
 * Hands player trophies to the shared row. The box score's id is the key, so it must not occur
 * twice among them.
 */
import type { PlayerTrophyRecord } from '@/api/records/achievements';
import { TopTenRow, type TrophyRowProps } from './TopTenRow';
import { UserPlayerTrophy } from './UserPlayerTrophy';

export function UserPlayerTrophyRow({ trophies, style }: TrophyRowProps<PlayerTrophyRecord>) {
  return (
    <TopTenRow items={trophies} style={style}>
      {(trophy, size) => <UserPlayerTrophy key={trophy.playerBoxScoreId} trophy={trophy} size={size} />}
    </TopTenRow>
  );
}
