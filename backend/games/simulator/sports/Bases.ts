import type { Player } from '../../../directory/Directory';
import { basesFor, type PlateAppearance } from './plateAppearance';

/** The runners of one half of an inning. Each one's plate appearance is told how far he has come. */
export class Bases {
  /** By base. */
  runners: Record<number, PlateAppearance> = {};

  /** Gives who came home. On a hit from second base a single is enough; otherwise only those move who must. */
  advance(batter: PlateAppearance): Player[] {
    const bases = basesFor[batter.outcome];
    if (bases === 0) return [];
    const isHit = batter.outcome !== 'walk' && batter.outcome !== 'error';
    const all = [batter, ...Object.values(this.runners)];
    this.runners = {};
    for (const [ahead, runner] of all.entries()) {
      const from = runner.maxBase;
      if (isHit) runner.maxBase = from >= 2 ? 4 : Math.min(4, from + bases);
      // No base behind him is free.
      else if (from === ahead) runner.maxBase += 1;
      if (runner.maxBase < 4) this.runners[runner.maxBase] = runner;
    }
    return all.filter(({ maxBase }) => maxBase === 4).map((runner) => runner.batter);
  }
}
