import type { GroupRecord } from '@/api/records/groups';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';

/** `send`, for what answers with all of the user's groups. */
export async function changeGroups<Answer extends { groups: GroupRecord[] }>(request: Promise<Answer>) {
  const answer = await send(request);
  if (answer) AuthStore.SetInfo({ groups: answer.groups });
  return answer;
}
