/*
 * Simulates a baseball game in steps, each of which either throws a few pitches of the current
 * at-bat or, once three are out, changes sides. An at-bat stays one play across steps: `step` adds
 * it, `throwPitches` extends its pitches, and `settle` turns it into its result. Outs, runners and
 * the half of the inning are kept in the instance and copied to the play, and while the game runs
 * also to the game, at the end of a step.
 */
import type { PitchRecord } from '../../../src/api/records/content';
import { BaseballPitchCalls, BaseballPlayTypes } from '../../../src/constants/SharedConstants';
import type { Player, Side } from '../../directory/Directory';
import { Match, type PlayDraft } from './Match';
import type { Play, PlayClock } from './played';

/**
 * In `runners` the key is the base and the value the id of the player on it. A free base has no
 * entry, which `walk` and `moveRunners` rely on.
 */
interface BaseballContext {
  balls: number;
  strikes: number;
  outs: number;
  runners: Partial<Record<1 | 2 | 3, number>>;
}

type Outcome = 'strikeout' | 'walk' | 'out' | 'single' | 'double' | 'triple' | 'homer';

const hits = {
  single: { type: BaseballPlayTypes.Single, bases: 1, label: 'Single', value: 2.5 },
  double: { type: BaseballPlayTypes.Double, bases: 2, label: 'Double', value: 4.4 },
  triple: { type: BaseballPlayTypes.Triple, bases: 3, label: 'Triple', value: 6.2 },
  homer: { type: BaseballPlayTypes.HomeRun, bases: 4, label: 'Home run', value: 8 },
};

const outs = ['Grounded out', 'Flied out', 'Lined out', 'Popped out'];

interface Pitch extends PitchRecord {
  call: BaseballPitchCalls;
  speed: number;
  timestamp: string;
  count: { balls: number; strikes: number };
}

/**
 * Innings without a clock. One play is one at-bat: it appears with its first pitches and is sent again,
 * changed, until the batter is out or on base.
 */
export class BaseballMatch extends Match {
  readonly typicalSteps = 165;
  private isTop = true;
  private outs = 0;
  private runners: BaseballContext['runners'] = {};
  private readonly nextBatter = new Map<Side, number>();
  private atBat: { play: Play; pitches: Pitch[]; balls: number; strikes: number } | null = null;

  protected step(now: number): Play[] {
    const batting = this.isTop ? this.away : this.home;
    // The third out only ends the at-bat. Sides change on the next step, so the last batter's play
    // and the mark for the end of the half are given out apart.
    if (this.outs === 3) return [this.changeSides(now)];
    if (!this.atBat) {
      // The turn is kept for each side and carries over innings, so a lineup goes on where it
      // stopped. The first two players are left out because they pitch: with eleven players, turn
      // 9 comes back to the first of nine batters.
      const turn = this.nextBatter.get(batting) ?? 0;
      this.nextBatter.set(batting, turn + 1);
      const batters = batting.players.slice(2);
      const batter = batters[turn % batters.length] as Player;
      const draft: PlayDraft = {
        type: BaseballPlayTypes.AtBat,
        label: 'At bat',
        side: batting,
        players: [batter, this.pitcherOf(this.opponentOf(batting))],
        isHighlight: false,
      };
      this.atBat = { play: this.add(draft, now), pitches: [], balls: 0, strikes: 0 };
    }
    // Taken out before the pitches, because `settle` clears `atBat` while the lines below still
    // write to this play.
    const { play } = this.atBat;
    const outcome = this.throwPitches(this.atBat, now);
    if (outcome) this.settle(play, batting, outcome, now);
    // Has to follow `settle`: a finished at-bat then shows the outs it led to, and a count of 0-0,
    // as `atBat` is null by then.
    play.additionalInfo = { ...play.additionalInfo, ...this.situation() };
    play.display = { ...play.display, clock: this.clock() };
    play.updatedAt = new Date(now).toISOString();
    this.showSituation(batting);
    return [play];
  }

  /**
   * An at-bat keeps its first type until `settle` gives it another, so the type alone tells
   * whether it is over.
   */
  protected override isSettled(play: Play): boolean {
    return play.type !== BaseballPlayTypes.AtBat;
  }

  protected clock(): PlayClock {
    const { homeTeamScore, awayTeamScore, period } = this.game;
    return {
      period: this.inningText,
      time: `· ${this.outsText}`,
      isClutchTime: period >= 9 && Math.abs(homeTeamScore - awayTeamScore) <= 1,
    };
  }

  protected statusTexts() {
    return { primary: this.inningText, secondary: null, tertiary: this.outsText };
  }

  protected override finalText(): string {
    return this.game.period > 9 ? `Final/${this.game.period}` : 'Final';
  }

  private get inningText(): string {
    return `${this.isTop ? 'Top' : 'Bot'} ${this.game.period}`;
  }

  private get outsText(): string {
    return `${this.outs} ${this.outs === 1 ? 'out' : 'outs'}`;
  }

  private pitcherOf(side: Side): Player {
    // The first player pitches up to the 6th inning, the second from the 7th on.
    return side.players[this.game.period > 6 ? 1 : 0] as Player;
  }

  /** Two or three pitches; tells how the at-bat ended, if it did. */
  private throwPitches(atBat: NonNullable<BaseballMatch['atBat']>, now: number): Outcome | null {
    for (let left = this.random.between(2, 3); left > 0; left--) {
      const kind = this.random.weighted({ ball: 36, strike: 28, foul: 18, inPlay: 18 });
      let outcome: Outcome | null = null;
      let call: BaseballPitchCalls = BaseballPitchCalls.Ball;
      if (kind === 'ball') {
        atBat.balls += 1;
        if (atBat.balls === 4) outcome = 'walk';
      } else if (kind === 'strike') {
        atBat.strikes += 1;
        call = this.random.pick([BaseballPitchCalls.CalledStrike, BaseballPitchCalls.SwingingStrike]);
        if (atBat.strikes === 3) outcome = 'strikeout';
      } else if (kind === 'foul') {
        // A foul can't be the third strike: with 0, 1 or 2 strikes before it, there are 1, 2 or 2
        // after it.
        atBat.strikes = Math.min(2, atBat.strikes + 1);
        call = BaseballPitchCalls.Foul;
      } else {
        outcome = this.random.weighted({ out: 66, single: 22, double: 6.5, triple: 0.8, homer: 4.7 });
        call = outcome === 'out' ? BaseballPitchCalls.InPlayOut : BaseballPitchCalls.InPlayNoOut;
        if (outcome === 'homer') call = BaseballPitchCalls.InPlayRuns;
      }
      // Pitches of one step lie a second apart. Three of them fall two seconds before `now`, one
      // second before it and on it; if the at-bat ends early, the remaining instants stay unused.
      atBat.pitches.push({
        call,
        speed: this.random.between(78, 101),
        timestamp: new Date(now - (left - 1) * 1000).toISOString(),
        count: { balls: atBat.balls, strikes: atBat.strikes },
      });
      atBat.play.additionalInfo = { ...atBat.play.additionalInfo, pitches: [...atBat.pitches] };
      if (outcome) return outcome;
    }
    return null;
  }

  private settle(play: Play, batting: Side, outcome: Outcome, now: number): void {
    const batter = play.primaryPlayer as Player;
    // Read before the result is applied, so that `previousScores` holds the score from before this
    // at-bat.
    const before = {
      timestamp: play.createdAt,
      homeTeamScore: this.game.homeTeamScore,
      awayTeamScore: this.game.awayTeamScore,
    };
    const draft = this.outcomeDraft(outcome, batter);
    this.atBat = null;
    this.apply(play, {
      ...draft,
      side: batting,
      players: [batter],
      isHighlight: (draft.points ?? 0) > 0 || outcome === 'triple',
      additionalInfo: { completeTimestamp: new Date(now).toISOString(), previousScores: [before] },
    });
    // A home lead in the bottom of the 9th or later ends the game at once, without waiting for
    // three outs: at 3-3, a single that brings in one run is enough.
    const isLastHalf = !this.isTop && this.game.period >= 9;
    if (isLastHalf && this.game.homeTeamScore > this.game.awayTeamScore) this.finish(now);
  }

  /**
   * Not a mere description: it counts the out or moves the runners, so it may run only once for an
   * at-bat.
   */
  private outcomeDraft(outcome: Outcome, batter: Player): PlayDraft {
    if (outcome === 'out' || outcome === 'strikeout') {
      this.outs += 1;
      const label = outcome === 'out' ? this.random.pick(outs) : 'Struck out';
      return { type: BaseballPlayTypes.General, label, value: -1 };
    }
    if (outcome === 'walk') {
      const runs = this.walk(batter);
      return { type: BaseballPlayTypes.General, label: 'Walk', points: runs, value: 1.2 + runs };
    }
    const { type, bases, label, value } = hits[outcome];
    const runs = this.moveRunners(batter, bases);
    const text = runs === 0 ? label : `${label}, ${runs} ${runs === 1 ? 'run' : 'runs'} in`;
    // A home run with two runners on brings in three, which makes 8 + 3 * 0.7 = 10.1 and is cut to
    // 10.
    return { type, label: text, points: runs, value: Math.min(10, value + runs * 0.7) };
  }

  /**
   * Runners move up only when pushed. With first and third taken, the runner on first goes to
   * second and the one on third stays. A run comes in only when all three bases are taken.
   */
  private walk(batter: Player): number {
    const { 1: first, 2: second, 3: third } = this.runners;
    if (!first) this.runners = { ...this.runners, 1: batter.id };
    else if (!second) this.runners = { ...this.runners, 1: batter.id, 2: first };
    else this.runners = { 1: batter.id, 2: first, 3: second };
    return first && second && third ? 1 : 0;
  }

  /**
   * Everybody moves as many bases as the hit is worth, the batter starting from 0. On a double
   * with first and second taken, the batter ends on 2, the runner from first on 3, and the one
   * from second reaches 4, a run. As all move alike, no two can land on the same base.
   */
  private moveRunners(batter: Player, bases: number): number {
    const moved: BaseballContext['runners'] = {};
    let runs = 0;
    for (const [from, runner] of [[0, batter.id], ...Object.entries(this.runners)] as [number, number][]) {
      const to = Number(from) + bases;
      if (to >= 4) runs += 1;
      else moved[to as 1 | 2 | 3] = runner;
    }
    this.runners = moved;
    return runs;
  }

  private changeSides(now: number): Play {
    const { game } = this;
    // Added before anything changes, so that the label and clock name the half that ends.
    const mark = this.add(
      { type: BaseballPlayTypes.Period, label: `End of ${this.inningText}`, isHighlight: true },
      now,
    );
    const leadsHome = game.homeTeamScore > game.awayTeamScore;
    const isTie = game.homeTeamScore === game.awayTeamScore;
    // After the top of the 9th or a later inning, a home lead is final, as the home side need not
    // bat again. After the bottom any lead is, and a tie leads to another inning.
    if (game.period >= 9 && (this.isTop ? leadsHome : !isTie)) {
      this.finish(now);
      return mark;
    }
    this.outs = 0;
    this.runners = {};
    // Reads `isTop` before it is flipped: the inning goes up only when its bottom half is done.
    if (!this.isTop) game.period += 1;
    this.isTop = !this.isTop;
    this.showSituation(this.isTop ? this.away : this.home);
    return mark;
  }

  private situation() {
    const { balls = 0, strikes = 0 } = this.atBat ?? {};
    return { isTopInning: this.isTop, count: { balls, strikes, outs: this.outs } };
  }

  private showSituation(batting: Side): void {
    // Once the game is over, going on would put back the possession that `finish` has cleared.
    if (this.isOver) return;
    this.game.possessionTeamId = batting.team.id;
    this.game.contextInfo = { ...this.situation().count, runners: this.runners };
  }
}
