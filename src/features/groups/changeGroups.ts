import type { GroupRecord } from '@/api/records/groups';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';

/** `send`, for what answers with all of the user's groups. They go to the account that asked. */
export async function changeGroups<Answer extends { groups: GroupRecord[] }>(request: Promise<Answer>) {
  const id = AuthStore.UserId;
  const answer = await send(request);
  if (answer && id) AuthStore.ShallowUpdateUserInfo({ id, groups: answer.groups });
  return answer;
}
