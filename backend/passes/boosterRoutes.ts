/*
 * Answers two requests about boosters: which ones an account holds, and the press that puts one on
 * a pass or takes it off. Stock comes from Boosters and use is read from the passes themselves, so
 * no separate tally of spent boosters is kept here. Both routes match boosters by value, on rarity
 * and stat key together.
 */
import { isEqual } from 'es-toolkit';
import type { RefusableAnswer } from '../../src/api/records/common';
import type { BoosterCardInfo, UserPassRecord } from '../../src/api/records/passes';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import { lookOf, rarities } from '../cards/rarities';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Boosters } from './Boosters';
import { passRecordOf } from './Pass';
import { Passes } from './Passes';

export function boosterRoutes(route: Route, world: World): void {
  route(
    'GET /userpassboostercards/:userPassId/entity/:entityType',
    ({ params, query, account }): { boosterCardInfo?: BoosterCardInfo } => {
      // Boosters go on player cards only, so any other type gets an empty answer, not an error.
      if (params.entityType !== ActivityEntities.Player) return {};
      const sport = query.sport as SportTypes;
      const boosters = world.of(Boosters);
      // A userId in the query shows that person's boosters; without one, the caller's own.
      const held = boosters.of(query.userId ? world.accounts.asked(query.userId) : account, sport);
      // Each rarity shows one entry per stat with its count. Level 1 reads 1.5x and level 3 reads
      // 2.5x. Stats with no booster drop out first, then rarities left with no stats, so an empty
      // stock gives an empty list.
      const rarityGroups = rarities
        .map(({ level, label, weight }) => ({
          key: level,
          label,
          rarity: level,
          bgSource: lookOf(level).design.background,
          multiplierDisplay: `${1 + level / 2}x`,
          statBoostKeyInfo: boosters
            .statsOf(sport)
            .map(({ type, label }) => ({
              statBoostKey: type,
              count: held.filter((each) => isEqual(each, { rarity: level, statBoostKey: type })).length,
              info: [{ label, boostValue: `+${weight}` }],
            }))
            .filter(({ count }) => count > 0),
        }))
        .filter(({ statBoostKeyInfo }) => statBoostKeyInfo.length > 0);
      const message =
        held.length > 0
          ? 'A booster raises what a player card earns.'
          : 'No boosters yet. They come in packs.';
      return { boosterCardInfo: { rarityGroups, message } };
    },
  );

  route(
    'PUT /userpassboostercards/:userPassId/rarity/:rarity',
    ({ params, body, account }): RefusableAnswer & { userPass: UserPassRecord } => {
      const passes = world.of(Passes);
      const pass = passes.asked(params.userPassId, account);
      const { statBoostKey = '' } = body<{ statBoostKey: string }>();
      // The path gives rarity as text. isEqual does not take '3' for 3, so without Number nothing
      // would ever match.
      const booster = { rarity: Number(params.rarity), statBoostKey };
      const answer = (success: boolean, message: string) => ({
        success,
        message,
        userPass: passRecordOf(pass, account),
      });
      // The same booster sent again takes it off. This comes before the stock check, which would
      // otherwise refuse a removal when all copies are in use.
      if (isEqual(pass.booster, booster)) {
        passes.change(pass, { booster: null });
        return answer(true, 'Booster removed');
      }
      if (pass.entityType !== ActivityEntities.Player)
        return answer(false, 'Only a player card takes a booster.');
      const held = world
        .of(Boosters)
        .of(account, pass.sport)
        .filter((each) => isEqual(each, booster));
      const inUse = passes
        .of(account)
        .filter((each) => each.sport === pass.sport && isEqual(each.booster, booster));
      // With two held and one in use the press succeeds; with one held and one in use it is
      // refused. A different booster already on this pass is simply replaced, and is free again
      // because use is counted from the passes.
      if (held.length <= inUse.length) return answer(false, 'You have none of these to spare.');
      passes.change(pass, { booster });
      return answer(true, 'Booster applied');
    },
  );
}
