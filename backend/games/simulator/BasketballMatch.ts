/*
 * Supplies a timed basketball game with its period rules, the seconds a play takes and the plays
 * themselves, drawn by weight. Lengths and pace follow the sport of the game, so one class serves
 * professional and college leagues. `nextPlay` passes the attack on before it builds its draft, so
 * the sides take turns whatever the play turns out to be.
 */
import { BasketballPlayTypes, BasketballPositions, SportTypes } from '../../../src/constants/SharedConstants';
import type { Side } from '../../directory/Directory';
import type { PlayDraft } from './Match';
import { type PeriodRules, TimedMatch } from './TimedMatch';

const { FieldGoalMade, FreeThrows, Block, Steal, Rebound, General, TechnicalFoul } = BasketballPlayTypes;

const shots = {
  threes: ['Pull-up three', 'Corner three', 'Step-back three', 'Catch-and-shoot three'],
  twos: [
    'Driving layup',
    'Alley-oop dunk',
    'Floater in the lane',
    'Turnaround jumper',
    'Putback',
    'Hook shot',
  ],
};

export class BasketballMatch extends TimedMatch {
  readonly typicalSteps = 190;
  private attack: Side = this.random.chance(0.5) ? this.home : this.away;

  protected get playSeconds(): readonly [number, number] {
    return this.game.sport === SportTypes.NBA ? [9, 24] : [13, 28];
  }

  /**
   * College games have two halves of 20 minutes, 40 in all; the WNBA plays four quarters of 10,
   * also 40, and the NBA four of 12, which makes 48.
   */
  protected get rules(): PeriodRules {
    const isCollege = this.game.sport === SportTypes.NCAAM;
    return {
      periods: isCollege ? 2 : 4,
      minutes: isCollege ? 20 : this.game.sport === SportTypes.WNBA ? 10 : 12,
      overtimeMinutes: 5,
      maxOvertimes: Number.POSITIVE_INFINITY,
      letter: isCollege ? 'H' : 'Q',
    };
  }

  protected nextPlay(): PlayDraft {
    const side = this.attack;
    const other = this.opponentOf(side);
    const kind = this.random.weighted({
      two: 38,
      three: 17,
      freeThrows: 11,
      rebound: 18,
      steal: 6,
      block: 5,
      turnover: 4,
      technical: 0.3,
    });
    // From here on `this.attack` is the side of the next play, so the code below must use `side`
    // and `other`, which were read before the change.
    this.attack = other;
    this.game.possessionTeamId = other.team.id;
    const player = this.player(side, ...Object.values(BasketballPositions));
    const defender = this.player(
      other,
      BasketballPositions.C,
      BasketballPositions.PF,
      BasketballPositions.SG,
    );
    switch (kind) {
      case 'two':
        return this.basket(side, 2);
      case 'three':
        return this.basket(side, 3);
      case 'freeThrows': {
        // The number made is drawn as an object key, hence the conversions with `Number`. The
        // value is one less than the shots made: two give 1, one gives 0 and none gives -1.
        const made = this.random.weighted({ 2: 6, 1: 3, 0: 1 });
        return {
          type: FreeThrows,
          label: `${made} of 2 free throws`,
          side,
          players: [player],
          points: Number(made),
          value: Number(made) - 1,
          stat: this.line(this.pointsOf(player) + Number(made)),
          additionalInfo: { totalFreeThrows: 2 },
        };
      }
      // Rebounds, steals and blocks belong to the side that defends, so they carry `other` and
      // name the defender first.
      case 'rebound':
        return { type: Rebound, label: 'Defensive rebound', side: other, players: [defender], value: 1 };
      case 'steal':
        return { type: Steal, label: 'Steal', side: other, players: [defender, player], value: 3.1 };
      case 'block':
        return { type: Block, label: 'Blocked shot', side: other, players: [defender, player], value: 4.2 };
      case 'turnover':
        return { type: General, label: 'Turnover', side, players: [player], value: -2.4 };
      case 'technical':
        return { type: TechnicalFoul, label: 'Technical foul', side, players: [player], value: -5 };
    }
  }

  /**
   * The draft is built before its points count, so they are added by hand: a player with 12 points
   * who hits a three gets the line `15 pts`. The value lies up to 5.5 above the points, so a three
   * is worth 3 to 8.5.
   */
  private basket(side: Side, points: 2 | 3): PlayDraft {
    const player = this.player(side, ...Object.values(BasketballPositions));
    const passer = side.players.find(({ id }) => id !== player.id);
    const isAssisted = this.random.chance(0.55);
    return {
      type: FieldGoalMade,
      label: this.random.pick(points === 3 ? shots.threes : shots.twos),
      side,
      players: isAssisted && passer ? [player, passer] : [player],
      points,
      value: points + this.random.between(0, 55) / 10,
      stat: this.line(this.pointsOf(player) + points),
      overturned: { type: General, label: 'No basket after review' },
    };
  }

  private line(points: number): string {
    return `${points} pts`;
  }
}
