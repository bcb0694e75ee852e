/*
 * Hands brawl trophies to the shared row, which limits them and tells each tile its width; an
 * empty list draws nothing.
 */
import type { BrawlTrophyRecord } from '@/api/records/achievements';
import { TopTenRow, type TrophyRowProps } from './TopTenRow';
import { UserBrawlTrophy } from './UserBrawlTrophy';

export function UserBrawlTrophyRow({ trophies, style }: TrophyRowProps<BrawlTrophyRecord>) {
  return (
    <TopTenRow items={trophies} style={style}>
      {(trophy, size) => <UserBrawlTrophy key={trophy.id} trophy={trophy} size={size} />}
    </TopTenRow>
  );
}
