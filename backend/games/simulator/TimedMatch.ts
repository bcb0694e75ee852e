/*
 * Runs a game in periods against a countdown clock and leaves the plays themselves to subclasses
 * through nextPlay. Each call of step opens a period, closes one, adds a timeout, or takes time
 * off the clock and adds a play; the open flag and the seconds left decide which. A tie after the
 * regular periods leads to overtime, up to the number the rules allow.
 */
import type { GameDisplay } from '../../../src/api/records/content';
import { BasketballPlayTypes } from '../../../src/constants/SharedConstants';
import { clockText, ordinal } from '../../wording';
import { Match } from './Match';
import type { Play, PlayClock, PlayDraft } from './played';

export interface PeriodRules {
  /** Regular periods; further ones are played while it is a tie. */
  periods: number;
  minutes: number;
  overtimeMinutes: number;
  maxOvertimes: number;
  /** Overtime ends with the first goal. */
  isSuddenDeath?: boolean;
  /** "Q" gives Q1, Q2 and so on. */
  letter: string;
  /** Of each team. */
  timeouts: number;
  /** Game seconds that a play takes. */
  playSeconds: readonly [least: number, most: number];
}

/** A game in periods with a clock that runs down. */
export abstract class TimedMatch extends Match {
  /**
   * A subclass that sets this as a field does so after the base constructors have run, so it is
   * read from methods and not during construction.
   */
  protected abstract readonly rules: PeriodRules;
  protected secondsLeft = 0;
  protected isPeriodOpen = false;

  protected abstract nextPlay(): PlayDraft;

  get periods(): number {
    return this.rules.periods;
  }

  /**
   * Covers the last regular period and each overtime. The open flag matters because a closed
   * period still has 0 seconds left.
   */
  get isLastMinute(): boolean {
    return this.game.period >= this.periods && this.isPeriodOpen && this.secondsLeft < 60;
  }

  override start(now: number): void {
    const { timeouts, minutes } = this.rules;
    Object.assign(this.game, {
      homeTimeoutsLeft: timeouts,
      awayTimeoutsLeft: timeouts,
      numTimeoutsTotal: timeouts,
    });
    this.setClock(minutes * 60);
    super.start(now);
  }

  /**
   * With 4 regular periods, 3 gives "3", 5 gives "OT" and 6 gives "2OT".
   */
  override periodLabel(period: number): string {
    const overtime = period - this.periods;
    if (overtime <= 0) return String(period);
    return overtime === 1 ? 'OT' : `${overtime}OT`;
  }

  protected step(now: number): Play[] {
    const { game, rules, random } = this;
    if (!this.isPeriodOpen) return [this.openPeriod(now)];
    // A play that is due still goes ahead at zero, so an extra point can follow a score made as
    // time ran out.
    if (this.secondsLeft === 0 && !this.isPlayDue) return [this.closePeriod(now)];
    if (!this.isPlayDue) {
      const timeout = this.timeout();
      if (timeout) return [this.add(timeout, now)];
      // A close finish is played slowly, with a stop after everything.
      const seconds = this.isClutchTime ? random.between(3, 9) : random.between(...rules.playSeconds);
      // Stops at exactly 0, which the check for closing relies on: with 4 seconds left and 9
      // drawn, this play happens at 0 and the next step closes the period.
      this.setClock(Math.max(0, this.secondsLeft - seconds));
    }
    const play = this.add(this.nextPlay(), now);
    // A sudden-death winner ends the game at once, with the period still open and no end mark.
    if (rules.isSuddenDeath && game.period > rules.periods && this.lead !== 0) this.finish(now);
    return [play];
  }

  /** The next play follows at once and takes no time: a rebound, an extra point. */
  protected get isPlayDue(): boolean {
    return false;
  }

  protected startPeriod(): void {}

  /** Nobody is ahead after the last overtime. */
  protected endInTie(now: number): void {
    this.finish(now);
  }

  override periodName(period = this.game.period): string {
    return (period <= this.periods ? this.rules.letter : '') + this.periodLabel(period);
  }

  protected get isClutchTime(): boolean {
    return this.isLastMinute && this.isClose;
  }

  protected get clockText(): string {
    return clockText(this.secondsLeft);
  }

  protected clock(): PlayClock {
    return { period: this.periodName(), time: this.clockText, isClutchTime: this.isClutchTime };
  }

  protected statusTexts(): GameDisplay {
    if (this.isPeriodOpen || this.plays.length === 0)
      return { primary: this.clockText, secondary: this.fullPeriodName };
    // With 4 periods this is the break after the 2nd, with 2 the one after the 1st; 3 periods have
    // no half.
    return this.game.period === this.periods / 2
      ? { primary: 'Half' }
      : { primary: 'End', secondary: this.fullPeriodName };
  }

  protected override finalTexts(): GameDisplay {
    return { primary: this.game.period > this.periods ? `Final/${this.periodName()}` : 'Final' };
  }

  private get fullPeriodName(): string {
    const { period } = this.game;
    return period <= this.periods ? ordinal(period) : this.periodLabel(period);
  }

  private openPeriod(now: number): Play {
    const { game, rules } = this;
    // The first period keeps its number. The clock comes after this, since the new number decides
    // between regular and overtime length.
    if (this.plays.length > 0) game.period += 1;
    this.setClock((game.period > rules.periods ? rules.overtimeMinutes : rules.minutes) * 60);
    this.isPeriodOpen = true;
    this.startPeriod();
    return this.add(this.periodMark(`Start of ${this.fullPeriodName}`), now);
  }

  private closePeriod(now: number): Play {
    this.isPeriodOpen = false;
    const mark = this.add(this.periodMark(`End of ${this.fullPeriodName}`), now);
    // Negative before the last regular period, so play goes on whatever the score. With 4 periods
    // and one overtime allowed, a tie after period 4 gives 0 and overtime follows; a tie after
    // period 5 gives 1 and endInTie decides.
    const overtimes = this.game.period - this.periods;
    if (overtimes >= 0 && this.lead !== 0) this.finish(now);
    else if (overtimes >= this.rules.maxOvertimes) this.endInTie(now);
    return mark;
  }

  /**
   * Possible only if the last play scored, so never twice in a row. With 7 timeouts the chance is
   * 0.1, or 0.4 in clutch time. The clock does not move for it.
   */
  private timeout(): PlayDraft | null {
    const { game, rules } = this;
    if (
      this.plays.at(-1)?.points === 0 ||
      !this.random.chance(rules.timeouts / 70 + (this.isClutchTime ? 0.3 : 0))
    )
      return null;
    // Called by those who have just been scored on.
    const side = this.opponentOf(this.sideOf(this.plays.at(-1)?.teamId));
    const field = side === this.home ? 'homeTimeoutsLeft' : 'awayTimeoutsLeft';
    // A side with none left calls nothing, and step goes on to an ordinary play.
    if (!game[field]) return null;
    game[field] -= 1;
    const detail = `${side.team.shortName} timeout`;
    return { type: BasketballPlayTypes.Timeout, label: detail, side, fields: { detail } };
  }

  private setClock(seconds: number): void {
    this.secondsLeft = seconds;
    this.game.timeRemainingMinutes = Math.floor(seconds / 60);
    this.game.timeRemainingSeconds = seconds % 60;
  }
}
