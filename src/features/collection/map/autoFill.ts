import { Api } from '@/api/Api';
import type { AutoFillInfo } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { ModalStore } from '@/navigation/modals/ModalStore';

type Category = Omit<CollectionKey, 'userId'> & { collectingCategoryId: Id };

async function askForEntity(entityType: ActivityEntities, { sport, season }: Category) {
  const search = { sport, season, searchType: 'defaultOwned' };
  if (entityType === ActivityEntities.Player)
    return (await ModalStore.Modals.PlayerSearch({ ...search, includeNoOneOption: false })).playerId;
  if (entityType === ActivityEntities.Team) return (await ModalStore.Modals.TeamSearch(search)).teamId;
}

/** Asks whose cards are to fill the slots of the user's own category, and has them filled. Tells whether they were. */
export async function autoFill(category: Category, offer: AutoFillInfo): Promise<boolean> {
  const { confirmed, value: fillEntityType } = await ModalStore.Modals.Menu(offer);
  if (!confirmed) return false;
  const fillEntityId = await askForEntity(fillEntityType, category);
  if (!fillEntityId && fillEntityType !== ActivityEntities.General) return false;
  const answer = await send(
    Api.Collecting.AutoFillCardsToIndex({ ...category, fillEntityType, fillEntityId }),
  );
  if (answer?.message) ToastStore.Success({ message: answer.message });
  return answer !== null;
}
