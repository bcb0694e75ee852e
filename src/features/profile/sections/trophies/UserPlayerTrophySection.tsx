/*
 * Shows the player trophies from the user's record under a "Statline" header, without fetching
 * anything.
 */
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserPlayerTrophyRow } from '@/shared/trophies/UserPlayerTrophyRow';
import { TrophySection } from './TrophySection';

export function UserPlayerTrophySection({ user, isConfigurable }: SectionProps) {
  // Only the list decides; a missing `statlineTrophyCount` still shows the section, with 0 in its
  // header.
  if (!user.playerTrophies?.length) return null;
  return (
    <TrophySection
      title="Statline"
      count={user.statlineTrophyCount}
      isConfigurable={isConfigurable}
      onViewMore={() => ModalStore.Modals.PlayerTrophyViewer({ userId: user.id, user, isConfigurable })}
    >
      <UserPlayerTrophyRow trophies={user.playerTrophies} />
    </TrophySection>
  );
}
