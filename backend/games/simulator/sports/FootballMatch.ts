/*
 * Simulates a football game one play at a time from the ball's position, the down and the distance
 * to go. For each play, nextPlay first considers a kick and otherwise draws a snap; both change
 * the ball state at once and return a draft describing what happened. The situation texts come
 * from the same state, so they must be read before a play to describe it and after it to show what
 * comes next. A touchdown leaves the ball with the scorers and makes the extra point the next
 * play, which then hands the ball over.
 */
import type { DownInfo } from '../../../../src/api/records/playDetails';
import { AllEmojis } from '../../../../src/constants/Emojis';
import { NFLPlayTypes, NFLPositions } from '../../../../src/constants/SharedConstants';
import type { Side, Team } from '../../../directory/Directory';
import { counted, ordinal } from '../../../wording';
import type { PlayDraft, Role } from '../played';
import { Scorebook } from '../Scorebook';
import { footballStats } from '../statSheets';
import { type PeriodRules, TimedMatch } from '../TimedMatch';

const { DB, DL, K, LB, QB, RB, TE, WR } = NFLPositions;
const { General, Rush, PassCompleted, Touchdown, Sack, PassIntercepted, Fumble, FieldGoal } = NFLPlayTypes;

/**
 * Counted like yard from the attackers' own goal line, so 80 means 20 yards or fewer to go.
 */
const redZone = 80;

export class FootballMatch extends TimedMatch {
  readonly book = new Scorebook(this.game, footballStats);
  readonly typicalSteps = 160;
  readonly closeLead = 7;
  protected readonly rules: PeriodRules = {
    periods: 4,
    minutes: 15,
    overtimeMinutes: 10,
    maxOvertimes: 1,
    isSuddenDeath: true,
    letter: 'Q',
    timeouts: 3,
    playSeconds: [10, 40],
  };
  /**
   * Kept for the whole game, because the third period must start with the other side.
   */
  private readonly firstToReceive = this.eitherSide();
  private attack = this.firstToReceive;
  private down = 1;
  private toGo = 10;
  /** Yards gained from the own goal line: 100 is a touchdown. */
  private yard = 25;
  /**
   * Where this possession began and how many plays it has had, for the text on a touchdown.
   */
  private drive = { from: 25, plays: 0 };
  private isExtraPointDue = false;

  /**
   * True from a touchdown until its extra point is drawn.
   */
  protected override get isPlayDue(): boolean {
    return this.isExtraPointDue;
  }

  protected override startPeriod(): void {
    const { game, rules } = this;
    // Periods 2 and 4 carry on with the same ball, down and drive. Odd ones start afresh at the 25
    // with full timeouts: period 3 goes to the side that did not receive first, periods 1 and 5 to
    // the one that did.
    if (game.period % 2 === 0) return;
    this.giveBallTo(game.period === 3 ? this.opponentOf(this.firstToReceive) : this.firstToReceive, 25);
    Object.assign(game, { homeTimeoutsLeft: rules.timeouts, awayTimeoutsLeft: rules.timeouts });
  }

  protected showSituation(): void {
    const { game } = this;
    // Down and distance mean nothing while an extra point is due, between periods or after the
    // end, so the context is cleared then.
    const isDriving = !this.isOver && this.isPeriodOpen && !this.isExtraPointDue;
    const urgentPossession = isDriving && this.yard >= redZone;
    const description = this.isExtraPointDue
      ? `Touchdown ${this.attack.team.shortName}`
      : this.plays.at(-1)?.label;
    game.urgentPossession = urgentPossession;
    game.context = isDriving ? this.downText : null;
    game.additionalInfo = {
      showContextDisplay: !this.isOver,
      description: description ?? 'Kickoff',
      urgentPossession,
      ...(isDriving && this.downInfo),
    };
  }

  protected nextPlay(): PlayDraft {
    if (this.isExtraPointDue) return this.extraPoint();
    // Both getters read live state that the play is about to change, so they are taken first: the
    // card shows the down on which the play began.
    const { downInfo, downText } = this;
    const possessionTeamId = this.attack.team.id;
    // Counted before the play, so that the text of a touchdown includes the scoring play itself.
    this.drive.plays += 1;
    const draft = this.kick() ?? this.snap();
    // A series that fails on fourth down leaves down at 5, and the other side takes over on the
    // spot: 58 for one is 42 for the other. A fourth-down touchdown also leaves 5, but the scorers
    // must keep the ball for their extra point.
    if (this.down > 4 && !this.isExtraPointDue)
      this.giveBallTo(this.opponentOf(this.attack), 100 - this.yard);
    return {
      ...draft,
      display: { ...draft.display, detail: downText },
      additionalInfo: { ...downInfo, possessionTeamId, ...draft.additionalInfo },
    };
  }

  /**
   * Exactly 50 still counts as the attackers' own half.
   */
  private get territory(): Team {
    return (this.yard > 50 ? this.opponentOf(this.attack) : this.attack).team;
  }

  private get downInfo(): DownInfo {
    return {
      down: this.down,
      distanceToGo: this.toGo,
      yardsToEndzone: 100 - this.yard,
      yardline: Math.min(this.yard, 100 - this.yard),
      yardlineTerritory: this.territory.key,
    };
  }

  /**
   * A move adds to yard what it takes from toGo, so their sum stays the same through a series. One
   * that starts at 93 with 7 to go reads Goal until it ends.
   */
  private get downText(): string {
    return `${ordinal(this.down)} & ${this.yard + this.toGo >= 100 ? 'Goal' : this.toGo}`;
  }

  /** Who is behind in the last minutes kicks only if three points will do, and who is ahead lets the clock run out. */
  private kick(): PlayDraft | null {
    // Late means under four minutes left in the last regular period or in overtime.
    const isLate = this.game.period >= this.periods && this.secondsLeft < 240;
    const behind = this.attack === this.home ? -this.lead : this.lead;
    // With no time left, a kick may come on any down: before half-time whatever the score, and
    // late in the game only when tied or behind.
    const isLastChance = this.secondsLeft === 0 && (isLate ? behind >= 0 : this.game.period === 2);
    // Three points would not catch up, so even a fourth down is played as a snap.
    if (isLate && behind > 3) return null;
    // From 62 the attempt is 55 yards, the longest that is tried.
    if (this.yard >= 62 && (this.down === 4 || isLastChance)) return this.fieldGoal();
    return this.down === 4 && !(isLate && behind > 0) ? this.punt() : null;
  }

  private snap(): PlayDraft {
    // Held in a constant because a turnover replaces this.attack before the cast is put together.
    const { random, attack: side } = this;
    const defense = this.opponentOf(side);
    const passer = this.player(side, QB);
    // The weights add up to 101.3, so they are relative shares and not percentages.
    const kind = random.weighted({
      rush: 40,
      pass: 37,
      incomplete: 18,
      sack: 4,
      interception: 1.5,
      fumble: 0.8,
    });
    switch (kind) {
      case 'rush':
        return this.gain(Rush, random.chance(0.07) ? random.between(12, 45) : random.between(-2, 8));
      case 'pass':
        return this.gain(PassCompleted, random.chance(0.12) ? random.between(20, 55) : random.between(3, 15));
      case 'incomplete': {
        // The ball stays where it is, so this uses up the down without going through move.
        this.down += 1;
        const label = `Incomplete pass ${random.pick(['short left', 'short right', 'over the middle', 'deep'])}`;
        return {
          type: General,
          label,
          side,
          cast: [[passer, { att: 1 }], [this.player(side, WR, TE)]],
          value: -0.8,
        };
      }
      case 'sack': {
        // The loss is what the field allowed: a sack of 7 from the 4 stops at the 1 and counts as
        // 3.
        const loss = -this.move(-random.between(3, 9));
        const cast: Role[] = [[this.player(defense, DL, LB), { sack: 1, tkl: 1 }], [passer]];
        const additionalInfo = { totalYardsGained: -loss };
        return {
          type: Sack,
          label: `Sack for a loss of ${loss}`,
          side: defense,
          cast,
          value: 4 + loss / 4,
          emojiId: AllEmojis.Collision,
          additionalInfo,
        };
      }
      case 'interception':
      case 'fumble': {
        const taker = this.player(defense, DB, LB);
        // The spot is seen from the other end now: lost at 70, the ball starts at 30 for the
        // defense.
        this.giveBallTo(defense, 100 - this.yard);
        const turnover = { side: defense, value: 7.5, emojiId: AllEmojis.PoliceCarLight };
        return kind === 'fumble'
          ? {
              ...turnover,
              type: Fumble,
              label: 'Fumble recovered',
              cast: [
                [taker, { fr: 1 }],
                [this.player(side, RB), { car: 1, tov: 1 }],
              ],
            }
          : {
              ...turnover,
              type: PassIntercepted,
              label: 'Interception',
              cast: [
                [taker, { int: 1 }],
                [passer, { att: 1, tov: 1 }],
              ],
            };
      }
    }
  }

  private gain(type: typeof Rush | typeof PassCompleted, wanted: number): PlayDraft {
    const side = this.attack;
    const yards = this.move(wanted);
    // 1 or 0, so that it serves both as a stat and as the condition below.
    const td = Number(this.yard === 100);
    const way = type === Rush ? 'rush' : 'catch';
    const cast: Role[] =
      type === Rush
        ? [[this.player(side, RB), { car: 1, rushYds: yards, td }]]
        : [
            [this.player(side, WR, TE), { rec: 1, recYds: yards, td }],
            [this.player(side, QB), { cmp: 1, att: 1, passYds: yards, passTd: td }],
          ];
    const additionalInfo = { totalYardsGained: yards };
    if (td) {
      this.isExtraPointDue = true;
      const drive = `Drive: ${counted(this.drive.plays, 'play')}, ${counted(100 - this.drive.from, 'yard')}`;
      return {
        type: Touchdown,
        label: `${yards}-yard touchdown ${way}`,
        side,
        cast,
        points: 6,
        value: 8.2 + yards / 28,
        emojiId: AllEmojis.Football,
        display: { extra: [{ label: drive, emojiId: AllEmojis.PersonRunning }] },
        additionalInfo,
      };
    }
    // The move has already been taken off: 4 to go and a gain of 6 leaves -2, a first down.
    const isFirstDown = this.toGo <= 0;
    if (isFirstDown) this.newSeries();
    // Only rushes need these texts, since a pass aims for at least 3 yards and the field has at
    // least one left.
    const stopped = yards === 0 ? 'Rush for no gain' : `Rush for a loss of ${-yards}`;
    // The cap of 7.9 keeps a long gain below any touchdown, which is worth at least 8.2.
    return {
      type,
      label: yards > 0 ? `${yards}-yard ${way}` : stopped,
      side,
      cast: [...cast, [this.player(this.opponentOf(side), DL, LB, DB), { tkl: 1 }]],
      value: Math.min(7.9, yards / 6 + (isFirstDown ? 1.2 : 0)),
      emojiId: yards >= 25 ? AllEmojis.Rocket : undefined,
      display: { extra: isFirstDown ? [{ label: 'First down', isBadge: true }] : [] },
      additionalInfo,
    };
  }

  /** Uses up a down, and gives the yards that the field had room for. */
  private move(wanted: number): number {
    // Keeps the ball from 1 to 100. From 95 a wanted 12 becomes 5 and reaches 100, which gain
    // takes as a touchdown.
    const yards = Math.max(1 - this.yard, Math.min(wanted, 100 - this.yard));
    this.yard += yards;
    this.toGo -= yards;
    this.down += 1;
    return yards;
  }

  private extraPoint(): PlayDraft {
    const side = this.attack;
    const xpm = Number(this.random.chance(0.94));
    this.isExtraPointDue = false;
    // No kickoff is played: the other side simply starts at its 25, whether the kick was good or
    // not.
    this.giveBallTo(this.opponentOf(side), 25);
    const label = xpm ? 'Extra point' : 'Extra point missed';
    return {
      type: General,
      label,
      side,
      cast: [[this.player(side, K), { xpm, xpa: 1 }]],
      points: xpm,
      value: xpm ? 1 : -3,
    };
  }

  private fieldGoal(): PlayDraft {
    const side = this.attack;
    // 17 yards longer than the way to the goal line: from 80 it is 37.
    const distance = 117 - this.yard;
    const fgm = Number(this.random.chance(distance > 48 ? 0.62 : 0.9));
    // After a miss the other side starts from the same spot, so a miss from 70 gives it the ball
    // at its 30.
    this.giveBallTo(this.opponentOf(side), fgm ? 25 : 100 - this.yard);
    return {
      type: fgm ? FieldGoal : General,
      label: `${distance}-yard field goal${fgm ? '' : ' missed'}`,
      side,
      cast: [[this.player(side, K), { fgm, fga: 1 }]],
      points: fgm * 3,
      value: fgm ? 4.5 + distance / 30 : -5.5,
      emojiId: fgm ? AllEmojis.Shoe : undefined,
    };
  }

  private punt(): PlayDraft {
    const side = this.attack;
    // Capped so that the receivers start no closer than 5 yards to their own goal: from 50, a punt
    // of 54 becomes 45.
    const yards = Math.min(this.random.between(36, 54), 95 - this.yard);
    this.giveBallTo(this.opponentOf(side), 100 - this.yard - yards);
    return { type: General, label: `${yards}-yard punt`, side, value: 0.2 };
  }

  /**
   * The yard is counted from the new side's own goal line, so callers must turn the spot around
   * first.
   */
  private giveBallTo(side: Side, yard: number): void {
    this.attack = side;
    this.yard = yard;
    this.drive = { from: yard, plays: 0 };
    this.game.possessionTeamId = side.team.id;
    this.newSeries();
  }

  private newSeries(): void {
    this.down = 1;
    // Near the goal there are fewer than 10 yards left: at 94 the series needs 6.
    this.toGo = Math.min(10, 100 - this.yard);
  }
}
