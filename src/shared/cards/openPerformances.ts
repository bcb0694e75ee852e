import type { Id } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';

/** Opens the performance that has earned; of several, a menu that numbers them after `word`. */
export function openPerformances(ids: readonly Id[], sport: SportTypes | undefined, word: string) {
  if (ids.length === 1) return void Navigation.PlayerBoxScore.Push({ playerBoxScoreId: ids[0], sport });
  const options = ids.map((entityId, index) => ({
    value: entityId,
    label: `${word} ${index + 1}`,
    hasChevron: true,
    entityParams: { type: ActivityEntities.PlayerBoxScore, sport, entityId },
  }));
  void ModalStore.Modals.Menu({ options, isEntityNavigation: true });
}
