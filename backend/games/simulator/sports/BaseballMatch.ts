/*
 * Plays a baseball game in steps, each of them one pitch or one change of sides. A batter's play
 * is added at his first pitch and rewritten with each one, until settle books the outcome, counts
 * the out or moves the runners. Outs, bases and the half of the inning are shared by nearly all
 * methods, so the order in which a step changes and reads them matters. The third out is left
 * standing until the next step, which changes sides or ends the game.
 */
import { mapValues } from 'es-toolkit';
import type { GameDisplay } from '../../../../src/api/records/content';
import type { BaseRunner, BaseRunners } from '../../../../src/api/records/playDetails';
import { BaseballPlayTypes, SportTypes } from '../../../../src/constants/SharedConstants';
import type { Player, Side } from '../../../directory/Directory';
import { counted, ordinal } from '../../../wording';
import { Match } from '../Match';
import type { Play, PlayClock, PlayDraft } from '../played';
import { boxScoreIdOf, Scorebook } from '../Scorebook';
import { baseballStats } from '../statSheets';
import { AtBat, type Outcome } from './AtBat';
import { Bases } from './Bases';
import { ballInPlay } from './ballInPlay';
import { ballparkOf } from './ballpark';
import { draftOf, type PlateAppearance } from './plateAppearance';

/** The first two of a side pitch. */
export const battingOrderOf = ({ players }: Side) => players.slice(2);

/**
 * Innings without a clock. One play is one at-bat: it appears with its first pitch and is sent again,
 * changed, until the batter is out or on base.
 */
export class BaseballMatch extends Match {
  readonly book = new Scorebook(this.game, baseballStats);
  readonly typicalSteps = 290;
  readonly closeLead = 1;
  readonly periods = 9;
  readonly park = ballparkOf(this.game);
  /** Those that have ended, oldest first. */
  readonly appearances: PlateAppearance[] = [];
  private isTop = true;
  private outs = 0;
  private bases = new Bases();
  /**
   * At-bats completed by each side. They are kept from inning to inning, so the order goes on
   * where it stopped.
   */
  private readonly turns = new Map<Side, number>();
  /**
   * Null between batters; step then calls up the next one.
   */
  private running: { atBat: AtBat; play: Play } | null = null;

  get isLastMinute(): boolean {
    // Without a clock, the whole of the ninth inning and of later ones counts, except the pause
    // after the third out.
    return this.game.period >= this.periods && this.outs < 3;
  }

  protected step(now: number): Play[] {
    if (this.outs === 3) return [this.changeSides(now)];
    const { atBat, play } = this.running ?? this.stepUp(now);
    const outcome = atBat.pitch(now);
    // Read before the rewrite below, so it holds the score that the play carried until this pitch.
    const previousScores = [
      { timestamp: play.createdAt, homeTeamScore: play.homeTeamScore, awayTeamScore: play.awayTeamScore },
    ];
    // Has to come before the info is put together: settle changes the outs and the bases that are
    // read below, and marks the last pitch when a run scores.
    const draft = outcome ? this.settle(atBat, play, outcome) : this.countOf(atBat);
    const additionalInfo = {
      ...atBat.info,
      ...draft.additionalInfo,
      count: { balls: atBat.balls, strikes: atBat.strikes, outs: this.outs },
      outs: this.outs,
      isTopInning: this.isTop,
      hasPitchTracking: this.game.sport === SportTypes.MLB,
      completeTimestamp: outcome && new Date(now).toISOString(),
      previousScores,
    };
    const expandedInfo = { ...draft.fields?.expandedInfo, runnerMap: this.runnerMap };
    this.rewrite(
      play,
      { ...draft, side: this.batting, additionalInfo, fields: { ...draft.fields, expandedInfo } },
      now,
    );
    if (outcome) {
      this.running = null;
      // Counted only when the at-bat is over, so the same batter stays up between pitches.
      this.turns.set(this.batting, (this.turns.get(this.batting) ?? 0) + 1);
      // The lead is counted from the home side. Once it is ahead in the bottom of the ninth or
      // later, the game ends at once, without waiting for three outs.
      if (!this.isTop && this.game.period >= this.periods && this.lead > 0) this.finish(now);
    }
    return [play];
  }

  /** None for a side that has yet to bat, or need not any more. */
  override scoreIn(period: number, side: Side): number | undefined {
    const hasBatted = this.plays.some((play) => play.period === period && play.team === side.team);
    return hasBatted ? super.scoreIn(period, side) : undefined;
  }

  override periodName(period: number): string {
    return ordinal(period);
  }

  protected clock(): PlayClock {
    return {
      period: this.inningText,
      time: `· ${counted(this.outs, 'out')}`,
      isClutchTime: this.isLastMinute && this.isClose,
    };
  }

  protected statusTexts(): GameDisplay {
    return { primary: this.inningText, tertiary: counted(this.outs, 'out') };
  }

  protected override finalTexts(): GameDisplay {
    // Extra innings show in the text: a game of eleven gives "Final/11".
    return { primary: this.game.period > this.periods ? `Final/${this.game.period}` : 'Final' };
  }

  protected showSituation(): void {
    const { game, outs } = this;
    if (this.isOver) {
      Object.assign(game, { contextInfo: null, additionalInfo: null });
      return;
    }
    // Between batters there is no at-bat, and the count shows as 0 and 0.
    const { balls = 0, strikes = 0 } = this.running?.atBat ?? {};
    const due = (label: string, player: Player) => ({
      ...this.runnerOf(player),
      label,
      // There is room for two figures.
      detail: this.book.lineOf(player).split(', ', 2).join(', ') || player.position,
    });
    game.possessionTeamId = this.batting.team.id;
    game.contextInfo = {
      balls,
      strikes,
      outs,
      runners: mapValues(this.bases.runners, ({ batter }) => batter.id),
    };
    game.additionalInfo = {
      playersDueUp: [due('Pitching', this.pitcher), due(this.running ? 'At bat' : 'Due up', this.batter(0))],
      playerMap: this.runnerMap,
      display: `On deck: ${this.batter(1).displayName}`,
    };
  }

  /** One of the pitchers comes in late. */
  override startersOf(side: Side): readonly Player[] {
    return [side.players[0], ...battingOrderOf(side)];
  }

  /** A pinch hitter that the scorer had missed. */
  protected override standInsFor(play: Play): readonly Player[] {
    const cast = this.book.castOf(play);
    // Without a tally for the batter there is nothing to hand to somebody else.
    if (!cast[0]?.[1]) return [];
    return battingOrderOf(this.sideOf(play.teamId)).filter((player) =>
      cast.every(([other]) => other !== player),
    );
  }

  private get batting(): Side {
    return this.isTop ? this.away : this.home;
  }

  private get pitcher(): Player {
    // The second pitcher takes over from the seventh inning on, extra innings included. As only
    // the inning decides, the pitcher cannot change during an at-bat.
    return this.opponentOf(this.batting).players[this.game.period > 6 ? 1 : 0];
  }

  private get inningText(): string {
    return `${this.isTop ? 'Top' : 'Bot'} ${this.game.period}`;
  }

  private get runnerMap(): BaseRunners {
    return mapValues(this.bases.runners, ({ batter }) => this.runnerOf(batter));
  }

  private runnerOf(player: Player): BaseRunner {
    return { player, playerBoxScoreId: boxScoreIdOf(this.game, player) };
  }

  private batter(ahead: number): Player {
    const order = battingOrderOf(this.batting);
    // 0 ahead is the batter, 1 is on deck. The order wraps round: with nine in it and 8 turns
    // done, 1 ahead gives 9 % 9 = 0, the first again.
    return order[((this.turns.get(this.batting) ?? 0) + ahead) % order.length];
  }

  private stepUp(now: number) {
    const atBat = new AtBat(this.batter(0), this.pitcher, this.random);
    // Added without a side; the rewrite later in the same step sets it.
    this.running = { atBat, play: this.add(this.countOf(atBat), now) };
    return this.running;
  }

  private countOf({ balls, strikes, batter, pitcher, pitches }: AtBat): PlayDraft {
    const label = `${counted(balls, 'ball')}, ${counted(strikes, 'strike')}`;
    // The pitcher's tally is the total of this at-bat so far, not one more pitch, because the
    // draft describes the whole play anew.
    return { type: BaseballPlayTypes.AtBat, label, cast: [[batter], [pitcher, { pitches: pitches.length }]] };
  }

  /** Ends an at-bat: counts the out or moves the runners. */
  private settle(atBat: AtBat, play: Play, outcome: Outcome): PlayDraft {
    const isInPlay = outcome !== 'strikeout' && outcome !== 'walk';
    const ball = isInPlay ? ballInPlay(outcome, this.park, this.random) : null;
    // Bases keeps this same object while he is a runner and raises maxBase in later at-bats, so
    // entries in appearances go on changing until the half is over.
    const appearance = { play, batter: atBat.batter, outcome, ball, maxBase: 0 };
    this.appearances.push(appearance);
    const home = this.bases.advance(appearance);
    // advance leaves maxBase at 0 only for an outcome that gives no base, which is an out; a walk
    // or an error has put him on first by now.
    if (appearance.maxBase === 0) this.outs += 1;
    if (home.length > 0) atBat.noteRuns();
    return draftOf(appearance, atBat, home, Object.keys(this.bases.runners).length);
  }

  private changeSides(now: number): Play {
    const { game } = this;
    // After the top of the ninth a home lead is enough, since the home side need not bat. After
    // the bottom any lead decides, and a tie goes on into another inning.
    const isDecided = game.period >= this.periods && (this.isTop ? this.lead > 0 : this.lead !== 0);
    const isEnd = isDecided || !this.isTop;
    const draft = this.periodMark(`${isEnd ? 'End' : 'Middle'} of ${ordinal(game.period)}`);
    // Added before anything is reset, so the mark still belongs to the half that has just ended.
    const mark = this.add(
      { ...draft, isHighlight: isEnd, additionalInfo: { outs: 3, isTopInning: this.isTop } },
      now,
    );
    if (isDecided) {
      this.finish(now);
      return mark;
    }
    this.outs = 0;
    this.bases = new Bases();
    // Must come before isTop flips: the bottom of the 3rd leads to the top of the 4th, while the
    // top of the 3rd leads to its bottom.
    if (!this.isTop) game.period += 1;
    this.isTop = !this.isTop;
    return mark;
  }
}
