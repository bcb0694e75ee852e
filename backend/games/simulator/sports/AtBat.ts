import { range, round } from 'es-toolkit';
import type { AtBatInfo, PitchRecord } from '../../../../src/api/records/playDetails';
import { BaseballPitchCalls } from '../../../../src/constants/SharedConstants';
import type { Player } from '../../../directory/Directory';
import type { Random } from '../../../Random';

export type Outcome = 'strikeout' | 'walk' | 'out' | 'single' | 'double' | 'triple' | 'homer';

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

/** With their usual speed, and how far they fall, in feet. */
const pitchTypes = [
  { type: 'Fastball', speed: 96, drop: 0.5 },
  { type: 'Fastball', speed: 95, drop: 0.5 },
  { type: 'Sinker', speed: 93, drop: 1 },
  { type: 'Slider', speed: 86, drop: 1.3 },
  { type: 'Changeup', speed: 85, drop: 1.4 },
  { type: 'Curveball', speed: 79, drop: 2.4 },
];

const heats = ['#0483d755', '#0483d722', '#8888881f', '#e31c2522', '#e31c2555'];
const strikezone = { top: 3.4, bottom: 1.6 };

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
      this.strikes = Math.min(2, this.strikes + 1);
      this.note(Foul, now);
      return null;
    }
    const outcome = random.weighted({ out: 65, single: 22, double: 7, triple: 0.8, homer: 5.2 });
    this.note(outcome === 'out' ? InPlayOut : outcome === 'homer' ? InPlayRuns : InPlayNoOut, now);
    return outcome;
  }

  private note(call: keyof typeof labels, now: number): void {
    const { random } = this;
    const { type, speed, drop } = random.pick(pitchTypes);
    const isBall = call === Ball;
    const isInPlay = call.startsWith('InPlay');
    // A ball lies on a ring around the zone, everything else inside it.
    const [angle, reach] = [random.next() * 2 * Math.PI, isBall ? 1.5 + random.next() * 0.3 : random.next()];
    const [x, y] = [round(Math.cos(angle) * reach * 0.7, 2), round(2.5 + Math.sin(angle) * reach * 0.9, 2)];
    const arm = handOf(this.pitcher) === 'R' ? -1 : 1;
    this.pitches.push({
      number: this.pitches.length + 1,
      call,
      label: labels[call],
      type,
      speed: (speed * 10 + random.between(-30, 35)) / 10,
      x,
      y,
      arc: [arm * 0.9, 4.6, round(x + arm * 0.3, 2), round(y + drop, 2)],
      spinRate: random.between(1700, 2700),
      spinDirection: random.between(0, 359),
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
