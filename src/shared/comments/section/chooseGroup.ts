import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { isSameId } from '@/core/tools/isSameId';
import { GroupTools } from '@/shared/groups/GroupTools';

/** The group to read and write in: the one asked for if the user can use it on this entity, else the first that fits. */
export function chooseGroup(
  groups: readonly GroupRecord[],
  askedId: Id | null | undefined,
  entityKeys?: readonly string[] | null,
) {
  const usable = groups.filter((group) => GroupTools.FitsEntity(group, entityKeys));
  return usable.find(({ id }) => isSameId(id, askedId)) ?? usable.at(0);
}
