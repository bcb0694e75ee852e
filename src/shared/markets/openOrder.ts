import type { Id } from '@/api/records/common';
import type { OrderMode } from '@/api/records/predictions';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** Lets the user buy an outcome, or cash it out. Gives the order once it has filled and its ticket was put away. */
export async function openOrder({ marketId, outcomeId }: { marketId: Id; outcomeId: Id }, mode?: OrderMode) {
  const answer = await ModalStore.Modals.PredictionMarketOrder({
    marketId,
    selectedOutcomeId: outcomeId,
    mode,
  });
  return answer.confirmed ? answer.order : null;
}
