import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { drawRarity } from '../cards/rarities';
import type { Stat } from '../games/simulator/statSheets';
import { hashOf, Random } from '../Random';
import type { World } from '../World';
import type { Booster } from './Pass';
import { Passes } from './Passes';

const seededPerPass = 3;

/** The booster cards that people hold for the player passes of each sport. One that is on a pass is still held. */
export class Boosters {
  private readonly world: World;
  private readonly held = new PerAccount(() => new Map<SportTypes, Booster[]>());

  constructor(world: World) {
    this.world = world;
  }

  /** What a booster can raise in a sport. */
  statsOf(sport: SportTypes): Stat[] {
    const { schedule } = this.world;
    const [match] = schedule.matchesOn(sport, schedule.archive.firstDay, Date.now());
    return match?.book.sheet.filter(({ isHeadline }) => isHeadline) ?? [];
  }

  /** A pack adds to this list. */
  of(account: Account, sport: SportTypes): Booster[] {
    const bySport = this.held.of(account);
    const held = bySport.get(sport) ?? this.seed(account, sport);
    bySport.set(sport, held);
    return held;
  }

  /** Some for each pass that the person holds by then. */
  private seed(account: Account, sport: SportTypes): Booster[] {
    const random = new Random(hashOf(`boosters ${account.user.id} ${sport}`));
    const stats = this.statsOf(sport);
    const draw = () => ({ rarity: drawRarity(random), statBoostKey: random.pick(stats).type });
    return this.world
      .of(Passes)
      .of(account)
      .filter((pass) => pass.sport === sport && stats.length > 0)
      .flatMap(({ booster }) => [
        ...(booster ? [booster] : []),
        ...Array.from({ length: seededPerPass }, draw),
      ]);
  }
}
