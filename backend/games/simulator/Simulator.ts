import { AllEmojis } from '../../../src/constants/Emojis';
import { Random } from '../../Random';
import type { World } from '../../World';
import { reactToPlay } from '../reactToPlay';
import type { Match } from './Match';

const cheers = [AllEmojis.Fire, AllEmojis.OneHundred, AllEmojis.Goat, AllEmojis.Rocket, AllEmojis.Hands];
const groans = [AllEmojis.Dead, AllEmojis.Crying, AllEmojis.Brick];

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
      this.playNext();
      this.start();
    }, this.playEveryMs / Math.max(1, this.world.schedule.live.length));
  }

  stop(): void {
    if (this.timer) clearTimeout(this.timer);
  }

  /** The crowd reacts to what it has just seen, more often to what mattered. */
  private cheer(match: Match): void {
    const { random } = this;
    const play = random.pick(match.plays.slice(-3));
    const emojiId = random.pick(play.value >= 0 ? cheers : groans);
    if (random.chance(0.1 + Math.abs(play.value) / 15)) reactToPlay(this.world, play, emojiId);
  }

  private playNext(): void {
    const { live } = this.world.schedule;
    this.turn += 1;
    const match = live[this.turn % live.length];
    if (match) {
      this.world.schedule.playOn(match);
      this.cheer(match);
    }
    if (this.turn % Math.max(1, live.length) === 0) this.world.schedule.keepGoing(Date.now());
  }
}
