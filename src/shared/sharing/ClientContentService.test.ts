/*
 * Checks the play menus, staff actions and reactions of `ClientContentService` against the real
 * stores, with the modals and the server's answers replaced by mocks. Before each test a play with
 * id 7 is processed anew, and `ModalStore.Open` is set to answer without a confirmation. A test
 * that needs a yes overrides that answer itself.
 */
import { Api } from '@/api/Api';
import type { UserFlags, UserRecord } from '@/api/records/users';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ClientContentService } from './ClientContentService';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();

const open = jest.spyOn(ModalStore, 'Open');
const staff = { canBoostPlays: true, canClearMedia: true, canDeletePlays: true };
let play: PlayModel;

const signIn = (flags: UserFlags) =>
  AuthStore.Login({
    info: { id: '1', flags } as UserRecord,
    authInfo: { userId: '1', token: 't', deviceId: 'd' },
  });

beforeEach(() => {
  // The reset also drops the calls of the test before, so `mock.calls[0]` is the first modal of
  // the current one.
  open.mockReset().mockResolvedValue({ confirmed: false });
  PlayStore.Unregister(1);
  const items = [{ id: 7, sport: SportTypes.NBA, gameId: 3, videoKey: 'dunk' }];
  [play] = PlayStore.Process({ registrationId: 1, items });
});

// Each row gives the flags, whether the play is boosted, and the labels in their order. An array
// has to match in length too, so a surplus option fails the row.
test.each([
  ['a fan', {}, false, ['Add to album', 'Share']],
  ['staff', staff, false, ['Add to album', 'Boost', 'Clear video', 'Delete', 'Share']],
  ['staff, once it is boosted', staff, true, ['Add to album', 'Clear video', 'Delete', 'Share']],
])("a play's menu for %s", async (_, flags, isBoosted, labels) => {
  await signIn(flags);
  play.update({ isBoosted });
  // The id is a string here and a number in the record, and the play has to be found all the same.
  // The mocked answer has no `value`, so no action runs after the menu.
  await ClientContentService.OpenPlayMenu({ playId: '7' });
  expect(open.mock.calls[0][1]).toMatchObject({ options: labels.map((label) => ({ label })) });
});

// Each row gives the server's answer, the icon of the toast and the `videoKey` that is left
// afterwards.
test.each([
  ['done', async () => true, 'checkmark', null],
  ['refused', async () => false, 'close', 'dunk'],
  ['lost', () => Promise.reject(new Error('offline')), 'close', 'dunk'],
])(
  'clearing a video that is %s says so, and changes the play only then',
  async (_, answer, icon, videoKey) => {
    const toast = jest.spyOn(ToastStore, 'Add').mockClear();
    jest.spyOn(Api.Play, 'DeletePlayVideo').mockImplementation(answer);
    open.mockResolvedValue({ confirmed: true });
    await ClientContentService.ClearVideo({ play });
    // The outer array has one entry, so a second toast for the same answer would fail.
    expect(toast.mock.calls).toMatchObject([[{ icon }]]);
    expect(play.videoKey).toBe(videoKey);
  },
);

test('a play is not deleted without a yes', async () => {
  const remove = jest.spyOn(Api.Play, 'DeletePlay');
  await ClientContentService.DeletePlay({ play });
  expect(remove).not.toHaveBeenCalled();
});

test('only reactions that are added reach the server', async () => {
  await signIn({});
  const add = jest.spyOn(Api.Play, 'AddEmojiToPlay').mockResolvedValue();
  const answers = [];
  for (const emojiId of ['fire', 'ice', 'ice'])
    answers.push(await ClientContentService.ToggleEmoji({ emojiId, play }));
  // The second 'ice' takes the reaction back: it answers false, and the server hears nothing of
  // it.
  expect(answers).toEqual([true, true, false]);
  expect(add.mock.calls.map(([{ emojiId }]) => emojiId)).toEqual(['fire', 'ice']);
});
