import { SoccerPositions } from '../../../../src/constants/SharedConstants';
import type { Player, Side } from '../../../directory/Directory';
import type { Random } from '../../../Random';

/** In per cent: `x` from the own goal line, `y` from the own right. */
export interface Spot {
  x: number;
  y: number;
}

interface Substitution {
  on: Player;
  off: Player;
  minute: string;
}

/** How the teams kick off, in the order of a roster: 4-3-3, 4-2-3-1 and 4-3-1-2. The last one takes the penalties. */
// biome-ignore format: a row for each formation
const formations = [
  [[6, 50], [18, 13], [18, 38], [18, 62], [18, 87], [31, 22], [30, 50], [31, 78], [43, 18], [43, 82], [44, 50]],
  [[5, 50], [15, 13], [15, 38], [15, 62], [15, 87], [25, 33], [25, 67], [35, 50], [36, 16], [36, 84], [45, 50]],
  [[5, 50], [15, 13], [15, 38], [15, 62], [15, 87], [27, 18], [25, 50], [27, 82], [35, 50], [45, 30], [45, 70]],
];

/** Who stands where in one team, and who has come and gone. */
export class SoccerLineup {
  readonly starters: readonly Player[];
  readonly bench: readonly Player[];
  readonly substitutions: Substitution[] = [];
  /** By place in the formation. Who is sent off leaves the place unfilled, and so keeps it. */
  readonly current: Player[];
  private readonly spots = new Map<Player, Spot>();

  constructor({ team, players }: Side) {
    const formation = formations[team.id % formations.length];
    this.starters = players.slice(0, formation.length);
    this.bench = players.slice(formation.length);
    this.current = [...this.starters];
    for (const [place, [x, y]] of formation.entries()) this.spots.set(players[place], { x, y });
  }

  /** The starters, and those who came on. */
  get fielded(): Player[] {
    return [...this.spots.keys()];
  }

  /** In the own half. */
  kickOffSpotOf(player: Player): Spot {
    return this.spots.get(player) ?? { x: 0, y: 0 };
  }

  /** With the ball, the team spreads over the whole pitch. */
  attackingSpotOf(player: Player): Spot {
    const { x, y } = this.kickOffSpotOf(player);
    return { x: 4 + x * 1.7, y };
  }

  /** Like for like, and never the goalkeeper or somebody who has only come on. Gives who comes. */
  substitute(available: readonly Player[], minute: string, random: Random): Player | undefined {
    for (const on of random.shuffled(this.bench)) {
      if (on.position === SoccerPositions.G || this.spots.has(on)) continue;
      const off = available.find((each) => each.position === on.position && this.starters.includes(each));
      if (!off) continue;
      this.current[this.current.indexOf(off)] = on;
      // A little off the other's place, or a pass map would draw one on top of the other.
      const { x, y } = this.kickOffSpotOf(off);
      this.spots.set(on, { x: x + (x < 30 ? 5 : -5), y });
      this.substitutions.push({ on, off, minute });
      return on;
    }
    return undefined;
  }
}
