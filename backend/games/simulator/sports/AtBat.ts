/*
 * Plays out one at-bat. Each call of pitch draws what happens, moves the count, then records a
 * pitch whose spot and movement suit the call, so a record carries the count after it. The caller
 * goes on until an outcome comes back and must stop there. Runners are unknown here, so the caller
 * reports a run through noteRuns.
 */
import { range, round } from 'es-toolkit';
import type { AtBatInfo, PitchRecord } from '../../../../src/api/records/playDetails';
import { BaseballPitchCalls } from '../../../../src/constants/SharedConstants';
import type { Player } from '../../../directory/Directory';
import type { Random } from '../../../Random';

/** What becomes of a ball in play. */
export type Contact = 'out' | 'error' | 'single' | 'double' | 'triple' | 'homer';

export type Outcome = Contact | 'strikeout' | 'walk';

const { Ball, CalledStrike, SwingingStrike, Foul, InPlayOut, InPlayNoOut, InPlayRuns } = BaseballPitchCalls;

const labels = {
  [Ball]: 'Ball',
  [CalledStrike]: 'Called strike',
  [SwingingStrike]: 'Swinging strike',
  [Foul]: 'Foul',
  [InPlayOut]: 'In play, out',
  [InPlayNoOut]: 'In play, no out',
  [InPlayRuns]: 'In play, runs',
};

/** With their usual speed and spin, how far they fall, and how far they run to the side of the arm, in feet. */
const pitchTypes = [
  { type: 'Fastball', speed: 96, spin: 2300, axis: 205, drop: 0.5, run: 0.3 },
  { type: 'Fastball', speed: 95, spin: 2250, axis: 205, drop: 0.5, run: 0.3 },
  { type: 'Sinker', speed: 93, spin: 2100, axis: 230, drop: 1, run: 0.9 },
  { type: 'Slider', speed: 86, spin: 2450, axis: 100, drop: 1.3, run: -1.2 },
  { type: 'Changeup', speed: 85, spin: 1750, axis: 240, drop: 1.4, run: 0.8 },
  { type: 'Curveball', speed: 79, spin: 2600, axis: 35, drop: 2.6, run: -0.7 },
];

/**
 * Blue through grey to red; the last two digits are the opacity.
 */
const heats = ['#0483d755', '#0483d722', '#8888881f', '#e31c2522', '#e31c2555'];
const strikezone = { top: 3.4, bottom: 1.6 };
/**
 * Half the 17 inches of home plate in feet, about 0.71, to compare with x.
 */
const HalfPlate = 17 / 24;

/**
 * Derived from the id, so a player keeps his hand without it being stored: 9 gives L, 10 gives R.
 */
const handOf = ({ id }: Player) => (id % 3 === 0 ? 'L' : 'R');

/** One batter against one pitcher, pitch by pitch. */
export class AtBat {
  readonly batter: Player;
  readonly pitcher: Player;
  readonly pitches: PitchRecord[] = [];
  balls = 0;
  strikes = 0;
  private readonly random: Random;

  constructor(batter: Player, pitcher: Player, random: Random) {
    this.batter = batter;
    this.pitcher = pitcher;
    this.random = random;
  }

  get info(): AtBatInfo {
    // Depends on batter and zone alone, so the map holds still between pitches. Batter 12 in zone
    // 4 gives 28 % 5 = 3, the paler red.
    const heatOf = (zone: number) => ({ color: heats[(this.batter.id + zone * zone) % heats.length] });
    return {
      pitches: [...this.pitches],
      strikezone,
      hotColdZoneMap: Object.fromEntries(range(1, 10).map((zone) => [zone, heatOf(zone)])),
      batSide: handOf(this.batter),
      pitchHand: handOf(this.pitcher),
    };
  }

  /** Tells how the at-bat ended, if it did. */
  pitch(now: number): Outcome | null {
    const { random } = this;
    const kind = random.weighted({ ball: 35, strike: 27, foul: 18, inPlay: 20 });
    if (kind === 'ball') {
      this.balls += 1;
      this.note(Ball, now);
      return this.balls === 4 ? 'walk' : null;
    }
    if (kind === 'strike') {
      this.strikes += 1;
      this.note(random.pick([CalledStrike, SwingingStrike]), now);
      return this.strikes === 3 ? 'strikeout' : null;
    }
    if (kind === 'foul') {
      // A foul counts as a strike only up to the second, so it never ends the at-bat: 0-1 becomes
      // 0-2, and 0-2 stays.
      this.strikes = Math.min(2, this.strikes + 1);
      this.note(Foul, now);
      return null;
    }
    const outcome = random.weighted({
      out: 63.5,
      error: 1.5,
      single: 22,
      double: 7,
      triple: 0.8,
      homer: 5.2,
    });
    // Whether a run scores is decided later, when the runners move; noteRuns then changes the
    // call.
    this.note(outcome === 'out' ? InPlayOut : InPlayNoOut, now);
    return outcome;
  }

  /** The ball in play has brought somebody home. */
  noteRuns(): void {
    const last = this.pitches.at(-1);
    // A walk with the bases full also brings a runner home, but its last pitch is a ball and must
    // keep its call.
    if (last?.isInPlay) Object.assign(last, { call: InPlayRuns, label: labels[InPlayRuns] });
  }

  /** A ball misses the zone and a called strike hits it; now and then a batter swings at what he should not. */
  private locate(call: keyof typeof labels) {
    const { random } = this;
    const isOutside =
      call === Ball || (call !== CalledStrike && random.chance(call === SwingingStrike ? 0.4 : 0.1));
    // The difference of two draws clusters near zero, so spots gather round the middle.
    const around = (middle: number, reach: number) =>
      round(middle + (random.next() - random.next()) * reach, 2);
    for (;;) {
      const [x, y] = [around(0, 1.7), around(2.4, 2)];
      // The largest overrun of an edge, negative inside the zone. For x 0.9 and y 2.5 it is 0.9 -
      // 0.71 = 0.19: too close for either kind, so the spot is drawn again.
      const beyond = Math.max(Math.abs(x) - HalfPlate, y - strikezone.top, strikezone.bottom - y);
      // Never so close that the eye would call it otherwise.
      if (isOutside ? beyond > 0.2 : beyond < -0.05) return { x, y };
    }
  }

  private note(call: keyof typeof labels, now: number): void {
    const { random } = this;
    const { type, speed, spin, axis, drop, run } = random.pick(pitchTypes);
    const isBall = call === Ball;
    // Relies on the text of the call values; noteRuns depends on the result.
    const isInPlay = call.startsWith('InPlay');
    const { x, y } = this.locate(call);
    // Seen from behind the pitcher.
    const arm = handOf(this.pitcher) === 'R' ? 1 : -1;
    // Speed is worked out in tenths to get one decimal: a 96 lands between 93 and 99.5.
    this.pitches.push({
      number: this.pitches.length + 1,
      call,
      label: labels[call],
      type,
      speed: (speed * 10 + random.between(-30, 35)) / 10,
      x,
      y,
      arc: [arm * 0.9, 4.6, round(x + arm * (0.3 - run), 2), round(Math.min(4.7, y + drop), 2)],
      spinRate: spin + random.between(-150, 150),
      spinDirection: 180 + arm * (axis - 180) + random.between(-12, 12),
      spinPhase: random.between(0, 359),
      isBall,
      isInPlay,
      isFoul: call === Foul,
      isStrike: !isBall && !isInPlay,
      timestamp: new Date(now).toISOString(),
      count: { balls: this.balls, strikes: this.strikes },
    });
  }
}
