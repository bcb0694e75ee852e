import type { World } from '../World';

/** Plays the live games in turn, so that each gets a new play about once in `playEveryMs`. */
export class Simulator {
  private readonly world: World;
  private readonly playEveryMs: number;
  private timer: NodeJS.Timeout | null = null;
  private turn = 0;

  constructor(world: World, playEveryMs: number) {
    this.world = world;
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

  private playNext(): void {
    const { live } = this.world.schedule;
    this.turn += 1;
    const match = live[this.turn % live.length];
    if (match) this.world.playOn(match);
    if (this.turn % Math.max(1, live.length) === 0) this.world.keepGamesGoing();
  }
}
