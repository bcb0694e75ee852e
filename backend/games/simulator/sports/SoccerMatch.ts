import type { GameDisplay } from '../../../../src/api/records/content';
import type { ScorerEntry } from '../../../../src/api/records/gameDetails';
import { AllEmojis } from '../../../../src/constants/Emojis';
import { SeasonTypes, SoccerPlayTypes, SoccerPositions } from '../../../../src/constants/SharedConstants';
import type { Player, Side } from '../../../directory/Directory';
import { Match } from '../Match';
import type { Play, PlayClock, PlayDraft, Role } from '../played';
import { boxScoreIdOf, Scorebook } from '../Scorebook';
import { Shootout } from '../Shootout';
import { soccerStats } from '../statSheets';
import { buildUp, type ShotResult } from './buildUp';

const { Goal, ShotOnGoal, ShotOffTarget, Corner, RedCard, VAR, ShootoutGoal, ShootoutAttSaved } =
  SoccerPlayTypes;
const { D, F, M } = SoccerPositions;
const shots = ['Right-footed shot', 'Left-footed shot', 'Header', 'Volley', 'Curling shot'];
const goals = ['Goal, low into the corner', 'Headed goal', 'Goal on the volley', 'Goal on the break'];

const shootoutPeriod = 5;
const addedMinutes = 6;

/** The minute counts up; what exceeds a half is added time. A tie stands, but in the cup it goes to penalties. */
export class SoccerMatch extends Match {
  readonly book = new Scorebook(this.game, soccerStats);
  readonly typicalSteps = 62;
  readonly closeLead = 1;
  readonly periods = 2;
  private isHalfOpen = false;
  private shootout: Shootout | null = null;

  get isLastMinute(): boolean {
    return this.game.timeRemainingMinutes === 90;
  }

  override get leader(): Side | null {
    return this.shootout?.winner ? this[this.shootout.winner] : super.leader;
  }

  override periodLabel(period: number): string {
    return period === shootoutPeriod ? 'PK' : String(period);
  }

  override periodName(period: number): string {
    if (period <= this.periods) return `H${period}`;
    return period === shootoutPeriod ? 'PK' : `ET${period - this.periods}`;
  }

  protected step(now: number): Play[] {
    const { game } = this;
    const { timeRemainingMinutes: minute, timeRemainingSeconds: added } = game;
    const halfEnd = game.period * 45;
    if (this.shootout) return [this.penalty(this.shootout, now)];
    if (!this.isHalfOpen) {
      if (this.plays.length > 0) game.period += 1;
      this.isHalfOpen = true;
      this.setMinute((game.period - 1) * 45, 0);
      return [this.add(this.periodMark(game.period === 1 ? 'Kick-off' : 'Second half'), now)];
    }
    if (added >= addedMinutes / (game.period === 1 ? 3 : 1)) return [this.closeHalf(now)];
    if (minute === halfEnd) this.setMinute(halfEnd, added + 1);
    else this.setMinute(Math.min(minute + this.random.between(1, 3), halfEnd), 0);
    return [this.add(this.nextPlay(), now)];
  }

  protected clock(): PlayClock {
    return { period: this.minuteText, time: '', isClutchTime: this.isLastMinute && this.isClose };
  }

  protected statusTexts(): GameDisplay {
    return {
      primary: this.isHalfOpen || this.shootout || this.plays.length === 0 ? this.minuteText : 'Half',
    };
  }

  protected showSituation(): void {
    const sides = (type: SoccerPlayTypes) => ({
      home: this.entries(this.home, type),
      away: this.entries(this.away, type),
    });
    const penalties = this.shootout?.goals;
    this.game.scorers = {
      goals: sides(Goal),
      redCards: sides(RedCard),
      shootoutDisplay: penalties ? `Penalties ${penalties.away}-${penalties.home}` : null,
    };
  }

  /** A shot's drawing shows who took it. */
  protected override standInsFor(play: Play): readonly Player[] {
    return play.type === Corner ? super.standInsFor(play) : [];
  }

  private get minuteText(): string {
    const { timeRemainingMinutes: minute, timeRemainingSeconds: added } = this.game;
    if (this.shootout) return 'PK';
    return added > 0 ? `${minute}+${added}'` : `${minute}'`;
  }

  /** The server's clock fields hold the minute and, in place of seconds, the added minutes. */
  private setMinute(minute: number, added: number): void {
    this.game.timeRemainingMinutes = minute;
    this.game.timeRemainingSeconds = added;
  }

  private entries({ team }: Side, type: SoccerPlayTypes): ScorerEntry[] {
    const entries = new Map<Player, ScorerEntry>();
    for (const { primaryPlayer: player, display } of this.plays.filter(
      (play) => play.type === type && play.team === team,
    )) {
      if (!player) continue;
      const minutes = [...(entries.get(player)?.minutes ?? []), display.clock?.period ?? ''];
      entries.set(player, {
        playerId: player.id,
        name: player.lastName,
        minutes,
        playerBoxScoreId: boxScoreIdOf(this.game, player),
      });
    }
    return [...entries.values()];
  }

  private closeHalf(now: number): Play {
    const { game } = this;
    this.isHalfOpen = false;
    const mark = this.add(this.periodMark(game.period === 1 ? 'Half-time' : 'Full time'), now);
    if (game.period === 1) return mark;
    if (this.lead === 0 && game.seasonType === SeasonTypes.Postseason) {
      game.period = shootoutPeriod;
      this.shootout = new Shootout(5, AllEmojis.SoccerBall);
    } else {
      this.finish(now);
    }
    return mark;
  }

  /** Without those who were sent off. */
  protected override players(side: Side, ...positions: string[]): Player[] {
    return super.players(side, ...positions).filter((player) => !this.book.totalOf(player).red);
  }

  private nextPlay(): PlayDraft {
    const side = this.eitherSide();
    this.game.possessionTeamId = side.team.id;
    const kind = this.random.weighted({
      goal: 3.5,
      saved: 16,
      wide: 22,
      corner: 18,
      redCard: 0.3,
      check: 0.8,
    });
    switch (kind) {
      case 'corner':
        return {
          type: Corner,
          label: `Corner from the ${this.random.pick(['left', 'right'])}`,
          side,
          cast: [[this.player(side, M), { crn: 1 }]],
          value: 0.7,
        };
      case 'redCard':
        return {
          type: RedCard,
          label: 'Red card',
          side,
          cast: [[this.player(side, D), { red: 1 }]],
          value: -8,
          emojiId: AllEmojis.RedCircle,
        };
      case 'check':
        return {
          type: VAR,
          label: 'Penalty checked: play on',
          side,
          cast: [[this.player(side, F)]],
          emojiId: AllEmojis.TV,
          isHighlight: true,
        };
      default:
        return this.shot(side, kind);
    }
  }

  private shot(side: Side, result: ShotResult): PlayDraft {
    const { random } = this;
    const move = this.players(side, F, M).slice(0, random.between(2, 5));
    const [shooter, passer] = move;
    const common = { side, additionalInfo: buildUp(move.toReversed(), result, random) };
    const drawn = { showExpandedDisplay: true, showShotGoal: true };
    if (result === 'wide') {
      return {
        ...common,
        type: ShotOffTarget,
        label: `${random.pick(shots)} goes wide`,
        cast: [[shooter, { shots: 1 }]],
        value: 0.9,
      };
    }
    const onTarget: Role = [shooter, { shots: 1, sot: 1 }];
    if (result === 'saved') {
      const value = random.between(15, 56) / 10;
      const cast: Role[] = [onTarget, [this.opponentOf(side).players[0], { sv: 1 }]];
      return {
        ...common,
        type: ShotOnGoal,
        label: `${random.pick(shots)} saved`,
        cast,
        value,
        display: value >= 5 ? drawn : {},
      };
    }
    return {
      ...common,
      type: Goal,
      label: random.pick(goals),
      cast: [onTarget, [passer, { ast: 1 }]],
      points: 1,
      value: random.between(86, 100) / 10,
      emojiId: AllEmojis.SoccerBall,
      display: drawn,
      overturned: { type: VAR, label: 'Goal disallowed: offside', cast: [[shooter]] },
    };
  }

  private penalty(shootout: Shootout, now: number): Play {
    const side = shootout.isHomeTurn ? this.home : this.away;
    const takers = side.players.filter((player) => !this.book.totalOf(player).red).reverse();
    const scored = this.random.chance(0.75);
    const draft: PlayDraft = {
      type: scored ? ShootoutGoal : ShootoutAttSaved,
      label: scored ? 'Penalty scored' : 'Penalty saved',
      side,
      cast: [[takers[shootout.round % takers.length]], [this.opponentOf(side).players[0]]],
      value: scored ? 6 : -6,
      display: { showExpandedDisplay: true },
      additionalInfo: {
        ...shootout.take(scored),
        shotY: this.random.between(46, 54),
        shotZ: this.random.between(2, 32),
      },
    };
    const play = this.add(draft, now);
    if (shootout.winner) this.finish(now);
    return play;
  }
}
