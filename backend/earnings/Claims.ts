import { orderBy, sumBy } from 'es-toolkit';
import type { PassEarning } from '../../src/api/records/cards';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Balances } from '../currency/Balances';
import { lastDays } from '../games/sportsDay';
import { levelOf, nameOf, type Pass, passRecordOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { Earnings } from './Earnings';
import { baseEarningsOf } from './shares';

const claimsPerSport = 2;
const offeredDays = 3;

/** "On This Day": what passes earned on the last days. Yesterday's can be collected once more, beyond any cap. */
export class Claims {
  private readonly world: World;
  private readonly made = new PerAccount<{ day: string; sport: SportTypes }[]>(() => []);
  /** By the pass, so that a new owner does not claim the same day again. */
  private readonly claimedDays = new WeakMap<Pass, Set<string>>();

  constructor(world: World) {
    this.world = world;
  }

  /** The latest first. */
  get days(): string[] {
    return lastDays(offeredDays + 1).slice(1);
  }

  /** A claim names no day, so only this one can be claimed. */
  get activeDay(): string {
    return this.days[0];
  }

  remaining(account: Account, sport: SportTypes): number {
    const { activeDay } = this;
    const used = this.made.of(account).filter((claim) => claim.day === activeDay && claim.sport === sport);
    return claimsPerSport - used.length;
  }

  /** The person's passes that earned on a day, the best first. */
  earningsOn(account: Account, day: string): PassEarning[] {
    const passes = this.world.of(Passes).of(account);
    const earnings = passes.map((pass) => this.earningOf(pass, day)).filter((each) => each.totalEarnings > 0);
    return orderBy(earnings, ['totalEarnings'], ['desc']);
  }

  /** Gives the pass's row as it stands afterwards. */
  claim(pass: Pass): PassEarning {
    const { owner, sport } = pass;
    const day = this.activeDay;
    const { totalEarnings, isDisabled } = this.earningOf(pass, day);
    if (totalEarnings === 0) throw new Refusal(400, 'That pass earned nothing on this day.');
    if (isDisabled) throw new Refusal(400, 'That pass has been claimed already.');
    if (this.remaining(owner, sport) < 1) throw new Refusal(400, 'You have no claims left in this sport.');
    this.world.of(Balances).book(owner, totalEarnings, `On This Day: ${nameOf(pass.who)}`);
    this.made.of(owner).push({ day, sport });
    this.claimedDays.set(pass, new Set(this.claimedDays.get(pass)).add(day));
    return this.earningOf(pass, day);
  }

  private earningOf(pass: Pass, day: string): PassEarning {
    const lines = this.world.of(Earnings).linesOn(pass.who, day);
    const earnings = sumBy(lines, baseEarningsOf);
    const totalEarnings = Math.round(earnings * levelOf(pass).multiplier);
    const isClaimed = this.claimedDays.get(pass)?.has(day) ?? false;
    return {
      ...passRecordOf(pass, pass.owner),
      earnings,
      totalEarnings,
      performances: pass.entityType === ActivityEntities.Player ? lines.map((line) => line.boxScoreId) : [],
      claimDisplay: `${isClaimed ? 'Claimed' : 'Claim'} ${totalEarnings}`,
      isDisabled: isClaimed,
    };
  }
}
