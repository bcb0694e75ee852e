/*
 * Simulates an American football game as a row of downs within the timed rules. The side with the
 * ball, the down, the yards to go and the spot on the field are kept in the instance; `nextPlay`
 * reads them, picks a play and moves them on. An extra point that is due comes first, then the
 * kick on fourth down, and only then a free draw. When the ball changes sides, `giveBallTo` also
 * starts a new series.
 */
import { NFLPlayTypes, NFLPositions } from '../../../src/constants/SharedConstants';
import type { Side } from '../../directory/Directory';
import type { PlayDraft } from './Match';
import { type PeriodRules, TimedMatch } from './TimedMatch';

const { DB, DL, K, LB, QB, RB, TE, WR } = NFLPositions;

export class FootballMatch extends TimedMatch {
  readonly typicalSteps = 165;
  protected readonly playSeconds = [12, 40] as const;
  protected readonly rules: PeriodRules = {
    periods: 4,
    minutes: 15,
    overtimeMinutes: 10,
    maxOvertimes: 1,
    letter: 'Q',
  };
  private attack: Side = this.random.chance(0.5) ? this.home : this.away;
  private down = 1;
  private toGo = 10;
  /** Yards gained from the own goal line: 100 is a touchdown. */
  private yard = 25;
  private isExtraPointDue = false;

  /**
   * Even periods change nothing, so a drive goes on from the first quarter into the second. In the
   * third and in overtime, period 5, the side without the ball gets it at its 25. The first only
   * shows who begins.
   */
  protected override startPeriod(): void {
    if (this.game.period % 2 === 0) return;
    if (this.game.period > 1) this.giveBallTo(this.opponentOf(this.attack), 25);
    this.game.possessionTeamId = this.attack.team.id;
  }

  protected nextPlay(): PlayDraft {
    const { random, attack: side } = this;
    if (this.isExtraPointDue) return this.extraPoint(side);
    // Fourth down is always a kick: from the 62 on a field goal of at most 117 - 62 = 55 yards,
    // before that a punt.
    if (this.down === 4) return this.yard >= 62 ? this.fieldGoal(side) : this.punt(side);
    const kind = random.weighted({
      rush: 40,
      pass: 36,
      incomplete: 20,
      sack: 5,
      interception: 2,
      fumble: 1.2,
    });
    const defense = this.opponentOf(side);
    switch (kind) {
      case 'rush':
        return this.gain(side, NFLPlayTypes.Rush, random.between(-2, 11), [this.player(side, RB)]);
      case 'pass': {
        const yards = random.chance(0.12) ? random.between(20, 55) : random.between(3, 18);
        return this.gain(side, NFLPlayTypes.PassCompleted, yards, [
          this.player(side, WR, TE),
          this.player(side, QB),
        ]);
      }
      case 'incomplete':
        this.down += 1;
        return {
          type: NFLPlayTypes.General,
          label: 'Incomplete pass',
          side,
          players: [this.player(side, QB)],
          value: -0.5,
        };
      case 'sack': {
        const loss = random.between(3, 9);
        this.down += 1;
        // A sack for 7 on first and 10 at the 25 leaves second and 17 at the 18. The spot stops at
        // 1, however great the loss.
        this.toGo += loss;
        this.yard = Math.max(1, this.yard - loss);
        return {
          type: NFLPlayTypes.Sack,
          label: `Sack for a loss of ${loss}`,
          side: defense,
          players: [this.player(defense, DL, LB), this.player(side, QB)],
          value: 4.5,
        };
      }
      case 'interception':
      case 'fumble': {
        const isPass = kind === 'interception';
        // The spot is counted from the own goal line of whoever has the ball, so it flips with
        // possession: lost at the 30, the ball is at the 70 for the other side.
        this.giveBallTo(defense, 100 - this.yard);
        return {
          type: isPass ? NFLPlayTypes.PassIntercepted : NFLPlayTypes.Fumble,
          label: isPass ? 'Interception' : 'Fumble recovered by the defense',
          side: defense,
          players: [this.player(defense, DB, LB), this.player(side, isPass ? QB : RB)],
          value: 7.5,
        };
      }
    }
  }

  private gain(side: Side, type: NFLPlayTypes, yards: number, players: PlayDraft['players']): PlayDraft {
    // A gain is cut to the field that is left: 40 yards drawn at the 75 become 25 and reach 100, a
    // touchdown.
    const gained = Math.min(yards, 100 - this.yard);
    this.yard = Math.max(1, this.yard + gained);
    const way = type === NFLPlayTypes.Rush ? 'rush' : 'catch';
    if (this.yard >= 100) {
      // Down and distance stay as they are here, because the extra point comes next and its
      // `giveBallTo` sets them anew.
      this.isExtraPointDue = true;
      return {
        type: NFLPlayTypes.Touchdown,
        label: `${gained}-yard touchdown ${way}`,
        side,
        players,
        points: 6,
        value: 8.5 + Math.min(gained, 60) / 40,
      };
    }
    this.toGo -= gained;
    this.down += 1;
    const isFirstDown = this.toGo <= 0;
    // Must come before the draft, whose info tells the down that follows: 7 yards on second and 5
    // in midfield give down 1 and distance 10.
    if (isFirstDown) this.newSeries();
    return {
      type,
      label: `${gained}-yard ${way}`,
      side,
      players,
      value: gained / 6 + (isFirstDown ? 1 : 0),
      additionalInfo: { down: this.down, distance: this.toGo, yardLine: this.yard },
    };
  }

  private extraPoint(side: Side): PlayDraft {
    const isGood = this.random.chance(0.94);
    this.isExtraPointDue = false;
    this.giveBallTo(this.opponentOf(side), 25);
    return {
      type: NFLPlayTypes.General,
      label: isGood ? 'Extra point' : 'Extra point missed',
      side,
      players: [this.player(side, K)],
      points: isGood ? 1 : 0,
      value: isGood ? 1 : -3,
    };
  }

  private fieldGoal(side: Side): PlayDraft {
    // The kick is 17 yards longer than the way to the goal line. From the 69 it is 48 yards, the
    // longest that still has the better chance; a miss there gives the other side the ball at its
    // 31.
    const distance = 117 - this.yard;
    const isGood = this.random.chance(distance > 48 ? 0.62 : 0.9);
    this.giveBallTo(this.opponentOf(side), isGood ? 25 : 100 - this.yard);
    return {
      type: isGood ? NFLPlayTypes.FieldGoal : NFLPlayTypes.General,
      label: `${distance}-yard field goal${isGood ? '' : ' missed'}`,
      side,
      players: [this.player(side, K)],
      points: isGood ? 3 : 0,
      value: isGood ? 5.5 : -5.5,
    };
  }

  private punt(side: Side): PlayDraft {
    const yards = this.random.between(36, 54);
    // A 45-yard punt from the 30 puts the other side at its 25. One that would come down closer to
    // its goal line than the 8 is placed there.
    this.giveBallTo(this.opponentOf(side), Math.max(8, 100 - this.yard - yards));
    return { type: NFLPlayTypes.General, label: `${yards}-yard punt`, side, value: 0 };
  }

  private giveBallTo(side: Side, yard: number): void {
    this.attack = side;
    this.yard = yard;
    this.game.possessionTeamId = side.team.id;
    this.newSeries();
  }

  private newSeries(): void {
    this.down = 1;
    // Near the goal line only the rest of the field is left to go: at the 94 it is first and 6.
    // `yard` has to be set before this runs.
    this.toGo = Math.min(10, 100 - this.yard);
  }
}
