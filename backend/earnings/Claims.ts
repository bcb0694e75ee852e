import { orderBy, sumBy } from 'es-toolkit';
import type { PassEarning } from '../../src/api/records/cards';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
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
  private readonly made: { day: string; pass: Pass; by: Account }[] = [];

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
    const used = this.made.filter(
      ({ day, pass, by }) => by === account && day === activeDay && pass.sport === sport,
    );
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
    if (totalEarnings === 0) throw new Refusal(400, 'That card earned nothing on this day.');
    if (isDisabled) throw new Refusal(400, 'That card has been claimed already.');
    if (this.remaining(owner, sport) < 1) throw new Refusal(400, 'You have no claims left in this sport.');
    this.world.of(Balances).book(owner, totalEarnings, `On This Day: ${nameOf(pass.who)}`);
    this.made.push({ day, pass, by: owner });
    return this.earningOf(pass, day);
  }

  /** Neither a new owner of the pass claims its day again, nor who resells it and gets it anew. */
  private isClaimed(pass: Pass, day: string): boolean {
    return this.made
      .filter((claim) => claim.day === day && claim.pass.who === pass.who)
      .some((claim) => claim.pass === pass || claim.by === pass.owner);
  }

  private earningOf(pass: Pass, day: string): PassEarning {
    const lines = this.world.of(Earnings).linesOn(pass, day);
    const earnings = sumBy(lines, baseEarningsOf);
    const totalEarnings = Math.round(earnings * levelOf(pass).multiplier);
    const isClaimed = this.isClaimed(pass, day);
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
