/*
 * Plays a football match one step at a time, and every step yields a single play: a mark that
 * opens or closes a half, an event in open play, a penalty, or a kick of the shootout. What comes
 * next follows from the period, the minute, whether a half is open, whether a penalty is owed and
 * whether a shootout has begun, so the order in which a step asks for these matters. Lineups say
 * who stands where, and the book holds the tallies, from which a red card is read back to keep a
 * player out of later plays. Shots and corners get their passes from a move built backwards from
 * where it ends.
 */
import type { GameDisplay } from '../../../../src/api/records/content';
import type { ScorerEntry } from '../../../../src/api/records/gameDetails';
import { AllEmojis, RedCardEmojiId } from '../../../../src/constants/Emojis';
import { SeasonTypes, SoccerPlayTypes, SoccerPositions } from '../../../../src/constants/SharedConstants';
import type { Player, Side } from '../../../directory/Directory';
import { Match } from '../Match';
import type { Play, PlayClock, PlayDraft } from '../played';
import { boxScoreIdOf, Scorebook } from '../Scorebook';
import { Shootout } from '../Shootout';
import { soccerStats } from '../statSheets';
import { buildUp, type Move, moveTo, type ShotResult } from './buildUp';
import { SoccerLineup, type Spot } from './SoccerLineup';
import { penaltyKick, shootoutKick, shotAfter } from './soccerPlays';

const { Goal, Corner, RedCard, VAR, PenaltyAwarded, ShootoutGoal } = SoccerPlayTypes;
const { D, F, M } = SoccerPositions;

/**
 * For each team, not for the match.
 */
const mostSubstitutions = 4;
/**
 * Follows the four halves. It has no row in `halves`, so nothing may ask for `half` once the
 * shootout is on.
 */
const shootoutPeriod = 5;

/** The two halves, then those of extra time. */
const halves = [
  { from: 0, to: 45, added: 2, opening: 'Kick-off', closing: 'Half-time' },
  { from: 45, to: 90, added: 6, opening: 'Second half', closing: 'Full time' },
  { from: 90, to: 105, added: 1, opening: 'Extra time', closing: 'Half-time in extra time' },
  { from: 105, to: 120, added: 2, opening: 'Second half of extra time', closing: 'End of extra time' },
];

/**
 * The minute counts up; what exceeds a half is added time. A tie stands, but in the cup it goes to extra time, and then
 * to penalties.
 */
export class SoccerMatch extends Match {
  readonly book = new Scorebook(this.game, soccerStats);
  readonly typicalSteps = 62;
  readonly closeLead = 1;
  /**
   * Without extra time. Periods above this get their labels from `periodName`.
   */
  readonly periods = 2;
  private readonly lineups = { home: new SoccerLineup(this.home), away: new SoccerLineup(this.away) };
  /**
   * False before the kick-off and between halves. The next step then opens a half instead of
   * playing on.
   */
  private isHalfOpen = false;
  /** Who has been awarded one, and takes it next. */
  private penaltyFor: Side | null = null;
  private shootout: Shootout | null = null;

  /**
   * Stays true through the added time of the second half, as the minute rests at 90 while the
   * added minutes go up.
   */
  get isLastMinute(): boolean {
    return this.game.timeRemainingMinutes === 90;
  }

  /**
   * The winner of a shootout leads, whatever the score says.
   */
  override get leader(): Side | null {
    return this.shootout?.winner ? this[this.shootout.winner] : super.leader;
  }

  override periodLabel(period: number): string {
    return period <= this.periods ? String(period) : this.periodName(period);
  }

  /**
   * H1 and H2, then ET1 for period 3 and ET2 for period 4, then PK.
   */
  override periodName(period: number): string {
    if (period <= this.periods) return `H${period}`;
    return period === shootoutPeriod ? 'PK' : `ET${period - this.periods}`;
  }

  /**
   * The shootout keeps its own goals, so its column is read from there. `side` must be the match's
   * own object, as it is compared by identity.
   */
  override scoreIn(period: number, side: Side): number | undefined {
    if (period !== shootoutPeriod || !this.shootout) return super.scoreIn(period, side);
    return this.shootout.goals[side === this.home ? 'home' : 'away'];
  }

  lineupOf(side: Side): SoccerLineup {
    return side === this.home ? this.lineups.home : this.lineups.away;
  }

  /**
   * Still includes those who were sent off, because the lineup keeps their place. `players` and
   * `takersOf` leave them out.
   */
  override inPlay(side: Side): readonly Player[] {
    return this.lineupOf(side).current;
  }

  /**
   * The shootout comes first, as it has no half to look up. A penalty owed comes before the clock,
   * so it is taken in the minute of its award, and even when the added time is already used up.
   */
  protected step(now: number): Play[] {
    const { game } = this;
    const { timeRemainingMinutes: minute, timeRemainingSeconds: added } = game;
    if (this.shootout) return [this.shootoutPenalty(this.shootout, now)];
    if (this.penaltyFor) return [this.add(this.penalty(this.penaltyFor), now)];
    if (!this.isHalfOpen) {
      // The period goes up when a half opens, not when the last one closes, so that during the
      // break it still tells which half is over. The first half adds nothing, so a match has to
      // start in period 1.
      if (this.plays.length > 0) game.period += 1;
      else this.book.field([...this.inPlay(this.home), ...this.inPlay(this.away)]);
      this.isHalfOpen = true;
      // Clears the added minutes too. The 6 left from the second half would otherwise close the
      // first half of extra time, which has 1, right after its opening.
      this.setMinute(this.half.from, 0);
      return [this.add(this.periodMark(this.half.opening), now)];
    }
    const halfEnd = this.half.to;
    if (added >= this.half.added) return [this.closeHalf(now)];
    // The minute stops at the end of the half, and from there the added minutes count. In the
    // second half, 89 is followed by 90, then 90+1 up to 90+6, and the step after that closes it.
    if (minute === halfEnd) this.setMinute(halfEnd, added + 1);
    else this.setMinute(Math.min(minute + this.random.between(1, 3), halfEnd), 0);
    // Comes after the clock has moved and before the play is drawn, so whoever comes on carries
    // the new minute and can already take part in this play.
    if (minute >= 55 && this.random.chance(0.35)) this.substitute(this.eitherSide());
    return [this.add(this.nextPlay(), now)];
  }

  protected clock(): PlayClock {
    return { period: this.minuteText, time: '', isClutchTime: this.isLastMinute && this.isClose };
  }

  /**
   * A half that is closed while no shootout has begun is a break. Before the first play the minute
   * is shown instead.
   */
  protected statusTexts(): GameDisplay {
    if (this.isHalfOpen || this.shootout || this.plays.length === 0) return { primary: this.minuteText };
    return { primary: this.game.period === 1 ? 'Half' : 'Break' };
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
    if (play.type !== Corner) return [];
    // Only a starter who is still on was surely there at the time.
    const { starters, current } = this.lineupOf(this.sideOf(play.teamId));
    return super.standInsFor(play).filter((player) => starters.includes(player) && current.includes(player));
  }

  /**
   * Holds for periods 1 to 4.
   */
  private get half() {
    return halves[this.game.period - 1];
  }

  /**
   * "67'" in normal time and "45+2'" in added time.
   */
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

  /**
   * One entry for each player, in the order of their first such play; later ones add a minute to
   * it. Goals at 12' and 45+1' by one player and at 30' by another give two entries, the first
   * with both minutes. Kicks of the shootout have a type of their own and so do not appear among
   * the goals.
   */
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

  /**
   * The mark is added before the period or the shootout changes, so it still belongs to the half
   * it closes. After an odd period the second half of the pair follows in any case. After an even
   * one the match ends, unless it is a level cup tie: that goes on to extra time after period 2,
   * simply by leaving the match open, and to the shootout after period 4.
   */
  private closeHalf(now: number): Play {
    const { game } = this;
    this.isHalfOpen = false;
    const mark = this.add(this.periodMark(this.half.closing), now);
    if (game.period % 2 === 1) return mark;
    if (this.lead !== 0 || game.seasonType !== SeasonTypes.Postseason) {
      this.finish(now);
    } else if (game.period === halves.length) {
      game.period = shootoutPeriod;
      this.shootout = new Shootout(5, AllEmojis.SoccerBall);
    }
    return mark;
  }

  /** Without those who were sent off. */
  protected override players(side: Side, ...positions: string[]): Player[] {
    return super.players(side, ...positions).filter((player) => !this.book.totalOf(player).red);
  }

  private substitute(side: Side): void {
    const lineup = this.lineupOf(side);
    if (lineup.substitutions.length === mostSubstitutions) return;
    // `players` leaves out those who were sent off, so nobody comes on for them. If no
    // like-for-like change is possible, nothing happens and none of the four is used up.
    const player = lineup.substitute(this.players(side), this.minuteText, this.random);
    if (player) this.book.field([player]);
  }

  /**
   * The first of the roster stays in goal throughout: substitutions leave goalkeepers alone, and
   * red cards go to defenders.
   */
  private keeperAgainst(side: Side): Player {
    return this.opponentOf(side).players[0];
  }

  private move(side: Side, player: Player, end: Spot): Move {
    return moveTo({ player, ...end }, this.players(side), this.lineupOf(side), this.random);
  }

  private nextPlay(): PlayDraft {
    const side = this.eitherSide();
    this.game.possessionTeamId = side.team.id;
    // Weights, not per cent. They add up to 60.8, so about one play in 19 is a goal from open
    // play.
    const kind = this.random.weighted({
      goal: 3.2,
      saved: 16,
      wide: 22,
      corner: 18,
      redCard: 0.3,
      check: 0.8,
      penalty: 0.5,
    });
    switch (kind) {
      case 'corner':
        return this.corner(side);
      case 'penalty':
        // The kick itself is left to the next step. Nothing happens in between, so the taker named
        // here is also the one who shoots.
        this.penaltyFor = side;
        return {
          type: PenaltyAwarded,
          label: 'Penalty awarded',
          side,
          cast: [[this.takersOf(side)[0]]],
          emojiId: AllEmojis.PoliceCarLight,
          isHighlight: true,
          display: { showExpandedDisplay: true },
        };
      case 'redCard':
        return {
          type: RedCard,
          label: 'Red card',
          side,
          cast: [[this.player(side, D), { red: 1 }]],
          value: -8,
          emojiId: RedCardEmojiId,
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
        // What is left of the kinds is goal, saved and wide, the same words as a shot's results.
        return this.shot(side, kind);
    }
  }

  /** Won at the goal line, by who plays on that wing or near it. */
  private corner(side: Side): PlayDraft {
    const { random } = this;
    const winner = this.player(side, F, M);
    // A low `y` is the right wing. The shift of up to 10 lets a central player win it on either
    // side, while one who kicks off at 78 is always on the left: his corner is won between 78 and
    // 92.
    const isRight = this.lineupOf(side).kickOffSpotOf(winner).y + random.between(-10, 10) < 50;
    const fromWing = random.between(8, 22);
    const move = this.move(side, winner, {
      x: random.between(88, 95),
      y: isRight ? fromWing : 100 - fromWing,
    });
    return {
      type: Corner,
      label: `Corner from the ${isRight ? 'right' : 'left'}`,
      side,
      cast: [[this.player(side, M), { crn: 1 }]],
      value: 0.7,
      display: { showExpandedDisplay: move.length > 7 },
      additionalInfo: buildUp(move, random),
    };
  }

  private shot(side: Side, result: ShotResult): PlayDraft {
    const { random } = this;
    const shooter = this.player(side, random.weighted({ [F]: 6, [M]: 3 }));
    const { y } = this.lineupOf(side).kickOffSpotOf(shooter);
    // Forwards shoot from closer in. The width shrinks to a third around the centre: a winger at
    // 82 comes to 61, then moves by up to 9 either way.
    const spot = {
      x: random.between(shooter.position === F ? 84 : 77, 93),
      y: Math.round(50 + (y - 50) / 3) + random.between(-9, 9),
    };
    return { ...shotAfter(this.move(side, shooter, spot), result, this.keeperAgainst(side), random), side };
  }

  /** In the order in which they take penalties: from the front of the team. */
  private takersOf(side: Side): Player[] {
    return this.inPlay(side)
      .filter((player) => !this.book.totalOf(player).red)
      .reverse();
  }

  private penalty(side: Side): PlayDraft {
    // Cleared first, or the next step would award the same kick again.
    this.penaltyFor = null;
    return { ...penaltyKick(this.takersOf(side)[0], this.keeperAgainst(side), this.random), side };
  }

  private shootoutPenalty(shootout: Shootout, now: number): Play {
    const side = shootout.isHomeTurn ? this.home : this.away;
    const takers = this.takersOf(side);
    // When everybody has taken one, the first begins again: after eleven kicks, or after ten for a
    // team with one sent off.
    const kick = shootoutKick(takers[shootout.round % takers.length], this.keeperAgainst(side), this.random);
    const additionalInfo = { ...kick.additionalInfo, ...shootout.take(kick.type === ShootoutGoal) };
    const draft = { ...kick, side, additionalInfo };
    const play = this.add(draft, now);
    // Asked once the kick has been recorded and its play added, so that the deciding kick is part
    // of the match before it finishes.
    if (shootout.winner) this.finish(now);
    return play;
  }
}
