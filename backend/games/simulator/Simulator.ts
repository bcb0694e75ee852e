import { Random } from '../../Random';
import { carryOn } from '../../server/carryOn';
import type { World } from '../../World';
import { moodOf } from '../crowd';
import { reactToPlay } from '../reactToPlay';
import type { Match } from './Match';

/** Plays the live games in turn, so that each gets a new play about once in `playEveryMs`. */
export class Simulator {
  private readonly world: World;
  private readonly playEveryMs: number;
  private readonly random: Random;
  private timer: NodeJS.Timeout | null = null;
  private turn = 0;

  constructor(world: World, playEveryMs: number) {
    this.world = world;
    this.random = new Random(world.seed);
    this.playEveryMs = playEveryMs;
  }

  start(): void {
    this.timer = setTimeout(() => {
      carryOn('A play', () => this.playNext());
      this.start();
    }, this.playEveryMs / Math.max(1, this.world.schedule.live.length));
  }

  stop(): void {
    if (this.timer) clearTimeout(this.timer);
  }

  /** The crowd reacts to what it has just seen, more often to what mattered. */
  private cheer(match: Match): void {
    const { random } = this;
    for (const play of match.plays.slice(-4)) {
      if (random.chance(Math.abs(play.value) / 9)) reactToPlay(this.world, play, random.pick(moodOf(play)));
    }
  }

  /** Now and then the referees or the scorer look again at the play that has just happened. */
  private correct(match: Match): boolean {
    const kind = this.random.pick(['overturn', 'credit'] as const);
    const play = match.plays.at(-1);
    if (!play || !this.random.chance(0.06) || !match.canCorrect(play, kind)) return false;
    this.world.schedule.correct(match, { playId: play.id, kind });
    return true;
  }

  private playNext(): void {
    const { schedule } = this.world;
    const { live } = schedule;
    this.turn += 1;
    const match = live[this.turn % live.length];
    if (match && !schedule.waitingForViewer.has(match)) {
      if (!this.correct(match)) schedule.playOn(match);
      this.cheer(match);
    }
    if (this.turn % Math.max(1, live.length) === 0) schedule.keepGoing(Date.now());
  }
}
