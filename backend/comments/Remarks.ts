import { Random } from '../Random';
import type { World } from '../World';
import { remarksOn, replies, type Scene, worded } from './seedRemarks';

/** Gives the fans their words. What one has said, the others leave alone for as long as there is anything else. */
export class Remarks {
  private readonly random: Random;
  /** In which turn a line was last heard. */
  private readonly heard = new Map<string, number>();
  private turn = 0;

  constructor(world: World) {
    this.random = new Random(world.seed);
  }

  /** Fewer, if no more fit there. */
  on(scene: Scene, count: number): string[] {
    const fitting = remarksOn(scene).filter((line) => !worded(line, scene).includes('{'));
    return this.pick(fitting, count).map((line) => worded(line, scene));
  }

  replies(count: number): string[] {
    return this.pick(replies, count);
  }

  /** The one that was the longest not heard comes last: lists show the latest. */
  pick(lines: readonly string[], count: number): string[] {
    const freshest = this.random
      .shuffled(lines)
      .sort((a, b) => (this.heard.get(a) ?? 0) - (this.heard.get(b) ?? 0));
    const picked = freshest.slice(0, count).reverse();
    for (const line of picked) this.heard.set(line, ++this.turn);
    return picked;
  }
}
