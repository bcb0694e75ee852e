/*
 * Plays through a moderator's visit to the member modal with the group API mocked. A right is
 * switched off, a timeout is given, the member is loaded again, and "Update" is pressed. The test
 * holds if the switched right survives that second load.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { GroupMemberStatuses, GroupPermissions } from '@/constants/SharedConstants';
import { isDisabled, press, showModal } from '@/ui/modals/testing';
import { GroupMemberManageModal } from './GroupMemberManageModal';

const { Comment, Reply } = GroupPermissions;
const ids = { groupId: 7, userId: 'theo' };
const patient = { timeout: 60_000 };

test('rights that were switched before a timeout are the ones that "Update" sends', async () => {
  const answerWith = (status: GroupMemberStatuses) => ({
    user: { id: 'theo', userName: 'theo', status, permissions: Comment | Reply },
    group: { id: 7, name: 'Section 114' },
  });
  // The first load finds an active member and each later one a banned member, so "Clear timeout"
  // can only appear after the reload.
  jest
    .spyOn(Api.Group, 'GetGroupMember')
    .mockResolvedValueOnce(answerWith(GroupMemberStatuses.Active))
    .mockResolvedValue(answerWith(GroupMemberStatuses.Banned));
  const moderate = jest.spyOn(Api.Group, 'ModerateGroupMember').mockResolvedValue({ success: true });
  const update = jest.spyOn(Api.Group, 'UpdateGroupMember').mockResolvedValue({ success: true });
  showModal(GroupMemberManageModal, { ...ids, commentId: 3 });

  fireEvent.click(await screen.findByRole('switch', { name: 'Comment' }, patient));
  expect(screen.queryByRole('switch', { name: 'Admin' })).toBeNull();
  fireEvent.click(screen.getByText('Timeout for 24 hours'));
  await screen.findByText('Clear timeout', {}, patient);
  // "Update" is off while the timeout and its reload run, so pressing it sooner would send
  // nothing.
  await waitFor(() => expect(isDisabled('Update')).toBe(false), patient);
  press('Update');

  // Both answers carry `Comment | Reply`. `Reply` alone therefore shows that the reload did not
  // overwrite the switch.
  await waitFor(() => expect(update).toHaveBeenCalledWith({ ...ids, permissions: Reply }), patient);
  expect(moderate).toHaveBeenCalledWith({ ...ids, type: 'ban', commentId: 3 });
});
