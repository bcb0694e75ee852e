import type { UserPassRecord } from '@/api/records/passes';
import { isSameId } from '@/core/tools/isSameId';
import { UserPassModel } from '@/models/cards/UserPassModel';

type Boost = Pick<
  UserPassRecord,
  'entityType' | 'entityId' | 'boostInfo' | 'backgroundSource' | 'earningCapDisplay'
>;

/** Lays what a pack has done to the pass over it. A plain record shows it when its card is next drawn. */
export function applyPackBoost(pass: UserPassRecord, boosts: readonly Boost[] | null | undefined) {
  const boost = boosts?.find(
    ({ entityType, entityId }) => entityType === pass.entityType && isSameId(entityId, pass.entityId),
  );
  if (!boost?.boostInfo) return;
  const fields = {
    boostInfo: { ...pass.boostInfo, ...boost.boostInfo },
    backgroundSource: boost.backgroundSource || pass.backgroundSource,
    earningCapDisplay: boost.earningCapDisplay || pass.earningCapDisplay,
  };
  if (pass instanceof UserPassModel) pass.update(fields);
  else Object.assign(pass, fields);
}
