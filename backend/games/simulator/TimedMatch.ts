import { BasketballPlayTypes } from '../../../src/constants/SharedConstants';
import { Match, type PlayDraft } from './Match';
import type { Play, PlayClock } from './played';

export interface PeriodRules {
  /** Regular periods; further ones are played while it is a tie. */
  periods: number;
  minutes: number;
  overtimeMinutes: number;
  /** A tie after this many overtimes stands. */
  maxOvertimes: number;
  /** Overtime ends with the first goal. */
  isSuddenDeath?: boolean;
  /** "Q" gives Q1, Q2 and so on. */
  letter: string;
}

/** A game in periods with a clock that runs down. */
export abstract class TimedMatch extends Match {
  protected abstract readonly rules: PeriodRules;

  /** Game seconds that the next play takes. */
  protected abstract readonly playSeconds: readonly [least: number, most: number];

  protected abstract nextPlay(): PlayDraft;

  private secondsLeft = 0;
  private isPeriodOpen = false;

  protected step(now: number): Play[] {
    const { game, rules } = this;
    if (!this.isPeriodOpen) {
      if (this.plays.length > 0) game.period += 1;
      this.setClock((game.period > rules.periods ? rules.overtimeMinutes : rules.minutes) * 60);
      this.isPeriodOpen = true;
      this.startPeriod();
      return [this.add(this.periodMark('Start'), now)];
    }
    if (this.secondsLeft === 0) {
      this.isPeriodOpen = false;
      const mark = this.add(this.periodMark('End'), now);
      const isTie = game.homeTeamScore === game.awayTeamScore;
      const overtimes = game.period - rules.periods;
      if (overtimes >= 0 && (!isTie || overtimes >= rules.maxOvertimes)) this.finish(now);
      return [mark];
    }
    this.setClock(Math.max(0, this.secondsLeft - this.random.between(...this.playSeconds)));
    const play = this.add(this.nextPlay(), now);
    const isDecided = game.homeTeamScore !== game.awayTeamScore;
    if (rules.isSuddenDeath && game.period > rules.periods && isDecided) this.finish(now);
    return [play];
  }

  protected startPeriod(): void {}

  protected get periodName(): string {
    const { game, rules } = this;
    const overtime = game.period - rules.periods;
    if (overtime <= 0) return `${rules.letter}${game.period}`;
    return overtime === 1 ? 'OT' : `${overtime}OT`;
  }

  protected clock(): PlayClock {
    const { game, rules } = this;
    const isClose = Math.abs(game.homeTeamScore - game.awayTeamScore) <= 8;
    return {
      period: this.periodName,
      time: this.clockText,
      isClutchTime: game.period >= rules.periods && this.secondsLeft <= 120 && isClose,
    };
  }

  protected statusTexts() {
    return {
      primary: this.isPeriodOpen ? this.clockText : 'End',
      secondary: this.periodName,
      tertiary: null,
    };
  }

  protected override finalText(): string {
    return this.game.period > this.rules.periods ? `Final/${this.periodName}` : 'Final';
  }

  private get clockText(): string {
    return `${Math.floor(this.secondsLeft / 60)}:${String(this.secondsLeft % 60).padStart(2, '0')}`;
  }

  private setClock(seconds: number): void {
    this.secondsLeft = seconds;
    this.game.timeRemainingMinutes = Math.floor(seconds / 60);
    this.game.timeRemainingSeconds = seconds % 60;
  }

  private periodMark(edge: 'Start' | 'End'): PlayDraft {
    return { type: BasketballPlayTypes.Period, label: `${edge} of ${this.periodName}`, isHighlight: true };
  }
}
