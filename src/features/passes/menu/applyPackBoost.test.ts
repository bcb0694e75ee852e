/*
 * Checks that applyPackBoost picks the boost of the pass's own entity and merges it without losing
 * fields that the boost leaves out.
 */
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { UserPassModel } from '@/models/cards/UserPassModel';
import { applyPackBoost } from './applyPackBoost';

const { Player, Team } = ActivityEntities;

test("a pack's boost is laid over its own pass, which keeps the rest", () => {
  const pass = new UserPassModel({
    ...{ id: 1, entityType: Player, entityId: 7, backgroundSource: 'old', boosterCardInfo: { rarity: 2 } },
    boostInfo: { percentage: 10, multiplier: '2x' },
    entity: { id: 7, sport: SportTypes.NBA },
  });
  // The first entry shares the id 7 but is a Team, so matching by id alone would wrongly give 99
  // and 'new'.
  applyPackBoost(pass, [
    { entityType: Team, entityId: 7, boostInfo: { percentage: 99 }, backgroundSource: 'new' },
    { entityType: Player, entityId: 7, boostInfo: { percentage: 40 } },
  ]);
  // 40 replaces 10, while the multiplier and the background stay because the matching entry names
  // neither.
  expect([pass.boostInfo, pass.backgroundSource, pass.boosterCardInfo]).toEqual([
    { percentage: 40, multiplier: '2x' },
    'old',
    { rarity: 2 },
  ]);
});
