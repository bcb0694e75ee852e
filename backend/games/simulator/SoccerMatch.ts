/*
 * Plays a soccer game one play per call of step, in two halves of 45 minutes with added time. A
 * call opens a half, moves the minute on and adds a play, or closes the half, and closing the
 * second one finishes the game. The minute, the added minutes and the flag for an open half carry
 * the state between calls.
 */
import { SoccerPlayTypes, SoccerPositions } from '../../../src/constants/SharedConstants';
import { Match, type PlayDraft } from './Match';
import type { Play, PlayClock } from './played';

const { D, F, G, M } = SoccerPositions;
const goals = ['Goal from close range', 'Headed goal', 'Goal from outside the box', 'Goal on the break'];

/** The minute counts up; what exceeds a half is added time. A tie stands. */
export class SoccerMatch extends Match {
  readonly typicalSteps = 62;
  private minute = 0;
  private addedMinutes = 0;
  private isHalfOpen = false;

  protected step(now: number): Play[] {
    const { game } = this;
    const halfEnd = game.period * 45;
    if (!this.isHalfOpen) {
      // The first half keeps the period the game came with; once there are plays, opening a half
      // means the next one. The minute is set after this because it depends on the period: period
      // 2 starts at 45.
      if (this.plays.length > 0) game.period += 1;
      this.isHalfOpen = true;
      this.setMinute((game.period - 1) * 45, 0);
      return [this.add(this.periodMark('Start'), now)];
    }
    // At 45 three more plays follow, at 45+1, 45+2 and 45+3, and the step after those closes the
    // half.
    if (this.minute === halfEnd && this.addedMinutes >= 3) {
      this.isHalfOpen = false;
      const mark = this.add(this.periodMark('End'), now);
      if (game.period === 2) this.finish(now);
      return [mark];
    }
    // One or two minutes may overshoot, so 44 + 2 is cut to 45. The checks for the end of the half
    // compare for equality and would miss a minute beyond it.
    const minute = this.minute + this.random.between(1, 2);
    if (this.minute === halfEnd) this.setMinute(halfEnd, this.addedMinutes + 1);
    else this.setMinute(Math.min(minute, halfEnd), 0);
    return [this.add(this.nextPlay(), now)];
  }

  protected clock(): PlayClock {
    const isClose = Math.abs(this.game.homeTeamScore - this.game.awayTeamScore) <= 1;
    return { period: this.minuteText, time: '', isClutchTime: this.minute >= 85 && isClose };
  }

  protected statusTexts() {
    return { primary: this.isHalfOpen ? this.minuteText : 'Half-time', secondary: null, tertiary: null };
  }

  private get minuteText(): string {
    return this.addedMinutes > 0 ? `${this.minute}+${this.addedMinutes}'` : `${this.minute}'`;
  }

  /** The server's clock fields hold the minute and, in place of seconds, the added minutes. */
  private setMinute(minute: number, addedMinutes: number): void {
    this.minute = minute;
    this.addedMinutes = addedMinutes;
    this.game.timeRemainingMinutes = minute;
    this.game.timeRemainingSeconds = addedMinutes;
  }

  private periodMark(edge: 'Start' | 'End'): PlayDraft {
    const half = this.game.period === 1 ? 'first' : 'second';
    return { type: SoccerPlayTypes.Period, label: `${edge} of the ${half} half`, isHighlight: true };
  }

  private nextPlay(): PlayDraft {
    const side = this.random.chance(0.5) ? this.home : this.away;
    const other = this.opponentOf(side);
    const striker = this.player(side, F, M);
    this.game.possessionTeamId = side.team.id;
    // The weights are relative and add up to 68.4, so about one play in 14 is a goal.
    const kind = this.random.weighted({ goal: 5, saved: 20, wide: 22, corner: 20, redCard: 0.4, check: 1 });
    switch (kind) {
      case 'goal':
        // The draft is made before the goal is counted, hence the 1 added to the striker's total.
        // He comes first because Scorebook gives a play's points to the first of its cast.
        return {
          type: SoccerPlayTypes.Goal,
          label: this.random.pick(goals),
          side,
          players: [striker, this.player(side, M)],
          points: 1,
          value: 9 + this.random.between(0, 10) / 10,
          stat: `${this.pointsOf(striker) + 1} G`,
          overturned: { type: SoccerPlayTypes.VAR, label: 'Goal disallowed: offside' },
        };
      case 'saved':
        return {
          type: SoccerPlayTypes.ShotOnGoal,
          label: 'Shot saved',
          side,
          players: [striker, this.player(other, G)],
          value: 2.6,
        };
      case 'wide':
        return {
          type: SoccerPlayTypes.ShotOffTarget,
          label: 'Shot wide',
          side,
          players: [striker],
          value: 0.9,
        };
      case 'corner':
        return {
          type: SoccerPlayTypes.Corner,
          label: 'Corner',
          side,
          players: [this.player(side, M)],
          value: 0.7,
        };
      case 'redCard':
        // A negative value moves the momentum towards the other side, and at -5 or below looksOf
        // picks the Dead emoji.
        return {
          type: SoccerPlayTypes.RedCard,
          label: 'Red card',
          side,
          players: [this.player(side, D)],
          value: -8,
        };
      case 'check':
        // Without a value looksOf would keep this out of the game feed, so it is marked as a
        // highlight.
        return {
          type: SoccerPlayTypes.VAR,
          label: 'Penalty checked: play on',
          side,
          players: [this.player(side, F)],
          isHighlight: true,
        };
    }
  }
}
