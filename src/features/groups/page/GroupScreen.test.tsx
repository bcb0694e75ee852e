/*
 * Renders the whole group page over stubbed API calls and reads its buttons as a user would. The
 * tests sign in as 'mara' and set the answers before rendering, then let the fake clock run until
 * the page has settled. They cover what each role is offered, where leaving leads, and how the
 * page follows a membership that changes elsewhere.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { GroupRecord } from '@/api/records/groups';
import { GroupPermissions } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { signInAsMara } from '@/shared/comments/testing';
import { GroupScreen } from './GroupScreen';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
// The question before leaving is thus answered with yes. No other modal exists here, so a test
// that opens one needs it added.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { Modals: { Confirmation: async () => ({ confirmed: true }) } },
}));
jest.useFakeTimers();

/**
 * The async advance also lets promises settle between timers, and `act` applies the React updates
 * they cause.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(50));
const moderator = { isMember: true, permissions: GroupPermissions.Moderate };

// Each row lays its fields over a group whose admin is 'ines', and lists the expected buttons in
// page order. The last, 'Manage' or 'View', is the label of the one member found. A timeout takes
// away Invite and Manage although the permission bits are still set.
test.each<[string, Partial<GroupRecord>, string]>([
  [
    'its admin',
    { isMember: true, isAdmin: true, adminUserId: 'mara' },
    'Choose a picture|Mute|Settings|Invite|Manage',
  ],
  ['a moderator', moderator, 'Mute|Leave|Settings|Invite|Manage'],
  ['a moderator in a timeout', { ...moderator, status: 'Banned' }, 'Mute|Leave|Settings|View'],
  ['a member who has muted it', { isMember: true, isMuted: true }, 'Unmute|Leave|Settings|View'],
  ['an outsider, if it is public', { isPublic: true }, 'Join|View'],
  ['an outsider, if it is private', {}, 'Join'],
  ['a member, if it is managed', { isMember: true, isManaged: true }, ''],
  ['its admin, once it is deleted', { isMember: true, isAdmin: true, deletedAt: '2025-01-01' }, ''],
])('what the page offers to %s', async (_, fields, offered) => {
  await wait();
  signInAsMara([]);
  const group = { id: 7, name: 'Section 114', adminUserId: 'ines', ...fields };
  jest.spyOn(Api.Group, 'GetGroupForUser').mockResolvedValue({ group });
  jest.spyOn(Api.Group, 'SearchGroupMembers').mockResolvedValue([{ id: 'theo', userName: 'theo' }]);
  render(<GroupScreen {...({ route: { params: { groupId: '7' } } } as ScreenProps<'Group'>)} />);
  // Twice, because the member search mounts only once the group has arrived, and then has to load
  // its own result.
  await wait();
  await wait();
  // A member's row has no label of its own to read, so its text is cut up to and including the
  // last 'theo', which leaves the action.
  const names = screen
    .queryAllByRole('button')
    .map((button) => button.getAttribute('aria-label') ?? button.textContent?.replace(/.*theo/, ''));
  expect(names.join('|')).toBe(offered);
});

test.each([
  ['closes the page', true, 1, 'Leave'],
  ['closes nothing that was opened meanwhile, and the page follows', false, 0, 'Join'],
])('leaving %s', async (_, isFocused, timesBack, offered) => {
  await wait();
  signInAsMara([]);
  const group = { id: 7, name: 'Section 114', adminUserId: 'ines', isMember: true };
  const load = jest.spyOn(Api.Group, 'GetGroupForUser').mockResolvedValue({ group });
  jest.spyOn(Api.Group, 'SearchGroupMembers').mockResolvedValue([]);
  jest.spyOn(Api.Group, 'LeaveGroup').mockResolvedValue({ groups: [] });
  const navigation = { isFocused: () => isFocused, goBack: jest.fn() };
  const props = { navigation, route: { params: { groupId: 7 } } } as unknown as ScreenProps<'Group'>;
  render(<GroupScreen {...props} />);
  await wait();

  // The page has loaded by now, so this answer is for the request after leaving. It has to be in
  // place before the click.
  load.mockResolvedValue({ group: { ...group, isMember: false } });
  fireEvent.click(screen.getByText('Leave'));
  await wait();

  expect(navigation.goBack).toHaveBeenCalledTimes(timesBack);
  expect(screen.getByText(offered)).toBeDefined();
});

test('the page of a group that is joined or left elsewhere follows', async () => {
  await wait();
  signInAsMara([]);
  const group = { id: 7, name: 'Section 114', adminUserId: 'ines' };
  const load = jest.spyOn(Api.Group, 'GetGroupForUser').mockResolvedValue({ group });
  jest.spyOn(Api.Group, 'SearchGroupMembers').mockResolvedValue([]);
  render(<GroupScreen {...({ route: { params: { groupId: '7' } } } as ScreenProps<'Group'>)} />);
  await wait();
  // The first pass joins and the second leaves, so the group's presence in the store flips each
  // time. The answer is changed before the store, as the store is what sets off the new request.
  for (const isMember of [true, false]) {
    load.mockResolvedValue({ group: { ...group, isMember } });
    act(() => AuthStore.SetInfo({ groups: isMember ? [group] : [] }));
    await wait();
    expect(screen.getByText(isMember ? 'Leave' : 'Join')).toBeDefined();
  }
});
