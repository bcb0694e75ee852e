/*
 * Runs the shared `ProductStore` against the real `AuthStore`, from open games and the comment
 * group to wagers, switches and video. All tests use one store instance, so state carries over:
 * the login made in the group test is still there when the wager test logs out.
 */
import { ActivityEntities, KivoGroupId, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from './ProductStore';

// Jest hoists this above the imports, so the stores load with the mock.
jest.mock('@/platform/device/secrets');

const game = { gameId: 12, sport: SportTypes.NBA };

test("a comment's link opens above its game only while that game is on some screen", () => {
  const opensAbove = (changes = {}) =>
    ProductStore.GetShouldOpenCommentReplyModal({
      entityType: ActivityEntities.Game,
      entityId: '12',
      sport: SportTypes.NBA,
      ...changes,
    });
  ProductStore.RegisterGameInfo(game);
  ProductStore.RegisterGameInfo(game);
  // Each registration adds its own entry and closing removes one, so the second screen of the game
  // still counts. The number 12 also has to match the link's text '12'.
  ProductStore.UnregisterGameInfo(game);
  expect(opensAbove()).toBe(true);
  expect(opensAbove({ sport: SportTypes.NFL })).toBe(false);
  expect(opensAbove({ entityType: ActivityEntities.Play })).toBe(false);
  ProductStore.UnregisterGameInfo(game);
  expect(opensAbove()).toBe(false);
  expect(ProductStore.GetShouldOpenCommentReplyModal(null)).toBe(false);
});

test('the chosen comment group holds while the user belongs to it', () => {
  ProductStore.SetLastGroupId(5);
  // 5 is remembered but is not yet among the user's groups, so the fallback shows; after the login
  // it counts without being set again.
  expect(ProductStore.LastGroupId).toBe(KivoGroupId);
  const groups = [3, 5].map((id) => ({ id, name: `Group ${id}` }));
  AuthStore.Login({
    info: { id: 'ann', userName: 'ann', groups },
    authInfo: { userId: 'ann', deviceId: 'd', token: 't' },
  });
  expect(ProductStore.LastGroupId).toBe(5);
  AuthStore.SetInfo({ groups: groups.slice(0, 1) });
  // With group 5 gone, the first remaining group comes before `KivoGroupId`.
  expect(ProductStore.LastGroupId).toBe(3);
});

test("an account's last wager is not bet again by the next", async () => {
  // 50 of 50 also sets `lastWagerMax`, so the logout has two fields to reset.
  ProductStore.SetLastWager(50, 50);
  AuthStore.LogOut();
  expect(ProductStore).toMatchObject({ lastWager: null, lastWagerMax: false });
});

test('switches that the server leaves out are off; the amount of a super upvote stays', () => {
  ProductStore.SetLiveMaintenance(1);
  ProductStore.SetLiveMaintenance(undefined);
  ProductStore.SetSuperUpvoteAmount(10);
  ProductStore.SetSuperUpvoteAmount(undefined);
  expect(ProductStore).toMatchObject({ LiveMaintenance: false, SuperUpvoteAmount: 10 });
});

test('videos play by themselves, unless cellular data is to be spared', () => {
  ProductStore.isOnCellular = true;
  expect(ProductStore.AutoplayVideos).toBe(true);
  ProductStore.SetAutoplayVideoOnCellData(false);
  expect(ProductStore.AutoplayVideos).toBe(false);
  ProductStore.isOnCellular = false;
  expect(ProductStore.AutoplayVideos).toBe(true);
});
