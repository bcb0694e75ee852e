/*
 * Shows the leaderboard trophies that come with the user's record, without a request of its own.
 */
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserLeaderboardTrophyRow } from '@/shared/trophies/UserLeaderboardTrophyRow';
import { TrophySection } from './TrophySection';

export function UserLeaderboardTrophySection({ user, isConfigurable }: SectionProps) {
  // Both are needed: the section stays hidden if the list is empty or if the total is 0 or
  // missing.
  if (!user.trophies?.length || !user.leaderboardTrophyCount) return null;
  return (
    <TrophySection
      title="Leaderboard"
      count={user.leaderboardTrophyCount}
      isConfigurable={isConfigurable}
      onViewMore={() => ModalStore.Modals.LeaderboardTrophyViewer({ userId: user.id, user, isConfigurable })}
    >
      <UserLeaderboardTrophyRow trophies={user.trophies} />
    </TrophySection>
  );
}
