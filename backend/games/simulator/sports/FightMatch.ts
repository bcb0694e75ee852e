/*
 * Plays a fight as a series of exchanges, each taking some seconds off the round. Every step adds
 * to the tallies of both corners and then describes the whole round anew from them, so one play
 * per round is added first and rewritten afterwards. The round gives its point only when it is
 * over. A knockout ends the fight at once and overrides the score; otherwise it goes on until the
 * last round has run out.
 */
import type { GameDisplay } from '../../../../src/api/records/content';
import type { FightRoundInfo, FightStat, Sides } from '../../../../src/api/records/playDetails';
import { AllEmojis } from '../../../../src/constants/Emojis';
import { MMAPlayTypes } from '../../../../src/constants/SharedConstants';
import type { Side } from '../../../directory/Directory';
import { clockText } from '../../../wording';
import { Match, type MatchSetup } from '../Match';
import type { Play, PlayClock, PlayDraft, Tally } from '../played';
import { Scorebook } from '../Scorebook';
import { addUp, fantasyPoints, fightStats, statLine } from '../statSheets';

const roundSeconds = 300;

/** One play is one round, sent again with every exchange. The score is the rounds won. */
export class FightMatch extends Match {
  readonly book = new Scorebook(this.game, fightStats);
  readonly typicalSteps = 75;
  override readonly typicalMinutes = 18;
  readonly closeLead = 0;
  readonly periods = 3;
  private secondsLeft = roundSeconds;
  /**
   * Null until the first exchange of a round has been added as a play.
   */
  private round: Play | null = null;
  /**
   * For the current round only; a new round starts from empty ones.
   */
  private tallies: Sides<Tally> = { away: {}, home: {} };
  private knockoutBy: Side | null = null;

  constructor(setup: MatchSetup) {
    super(setup);
    this.game.teamTabsDisabled = true;
  }

  get isLastMinute(): boolean {
    return this.game.period === this.periods && this.secondsLeft < 60;
  }

  override get leader(): Side | null {
    // A knockout wins the fight even for the corner that has lost more rounds.
    return this.knockoutBy ?? super.leader;
  }

  /** That of its best round: three are too few to count highlights. */
  protected override get thrill(): number {
    // The 0 covers the time before the first round, when the maximum of nothing would be minus
    // infinity.
    return this.progress * Math.max(0, ...this.plays.map(({ value }) => value));
  }

  protected step(now: number): Play[] {
    // A round that has run out stays at 0 for one step, so its result is sent before the next
    // begins. Clearing the round makes the code below add a play instead of rewriting the old one.
    if (this.secondsLeft === 0) {
      this.game.period += 1;
      this.secondsLeft = roundSeconds;
      this.tallies = { away: {}, home: {} };
      this.round = null;
    }
    // Stops at exactly 0, which the test for a new round relies on.
    this.secondsLeft = Math.max(0, this.secondsLeft - this.random.between(6, 18));
    this.game.timeRemainingMinutes = Math.floor(this.secondsLeft / 60);
    this.game.timeRemainingSeconds = this.secondsLeft % 60;
    // Comes before the draft, which reads the tallies and the knockout.
    this.exchange();
    this.round = this.round
      ? this.rewrite(this.round, this.roundDraft(), now)
      : this.add(this.roundDraft(), now);
    if (this.knockoutBy || (this.secondsLeft === 0 && this.game.period === this.periods)) this.finish(now);
    return [this.round];
  }

  protected clock(): PlayClock {
    return {
      period: `R${this.game.period}`,
      time: clockText(this.secondsLeft),
      isClutchTime: this.isLastMinute && this.secondsLeft > 0,
    };
  }

  protected statusTexts(): GameDisplay {
    return {
      primary: this.secondsLeft > 0 ? clockText(this.secondsLeft) : 'End',
      secondary: `R${this.game.period}`,
    };
  }

  protected override finalTexts(): GameDisplay {
    const mark = (side: Side) => (this.leader === side ? 'W' : 'L');
    const primary = this.knockoutBy ? `KO/R${this.game.period}` : 'Decision';
    return { primary, homeScoreDisplay: mark(this.home), awayScoreDisplay: mark(this.away) };
  }

  protected showSituation(): void {}

  private exchange(): void {
    const { random } = this;
    for (const corner of ['away', 'home'] as const) {
      const sig = random.between(0, 2);
      // If anything lands, at least one strike goes to the head. The body gets a share of what
      // remains and the leg the rest, so the three add up to sig: 2 landed with 1 to the head
      // leave 1 for body or leg.
      const head = random.between(Math.min(sig, 1), sig);
      const tdAtt = Number(random.chance(0.06));
      // The away corner goes first, and once it has won by knockout the home corner can no longer
      // score a knockdown in the same exchange. So there is at most one winner.
      const kd = Number(!this.knockoutBy && sig === 2 && random.chance(0.025));
      const body = random.between(0, sig - head);
      const landed = { sig, sigAtt: sig + random.between(0, 2), head, body, leg: sig - head - body, kd };
      this.tallies[corner] = addUp([this.tallies[corner], landed, { tdAtt, td: random.between(0, tdAtt) }]);
      if (kd && random.chance(0.3)) this.knockoutBy = this[corner];
    }
  }

  private roundDraft(): PlayDraft {
    const { tallies, knockoutBy, game } = this;
    // One is added to each so that a round in which nothing has landed splits evenly instead of
    // dividing zero by zero.
    const [away, home] = [tallies.away, tallies.home].map((tally) => fantasyPoints(fightStats, tally) + 1);
    // While the round runs, the side can change with each exchange. A level round goes to the away
    // corner.
    const side = knockoutBy ?? (home > away ? this.home : this.away);
    const other = this.opponentOf(side);
    const [own, others] = side === this.home ? [tallies.home, tallies.away] : [tallies.away, tallies.home];
    const isDone = this.secondsLeft === 0 || knockoutBy !== null;
    const ending = knockoutBy ? `wins by knockout in round ${game.period}` : `takes round ${game.period}`;
    // The home share is the remainder, so that both add up to 100 despite the rounding: 3 against
    // 4 gives 43 and 57.
    const awayFillPercentage = Math.round((100 * away) / (away + home));
    const has = (test: (tally: Tally) => unknown) => ({
      away: Boolean(test(tallies.away)),
      home: Boolean(test(tallies.home)),
    });
    const additionalInfo: FightRoundInfo = {
      statRows: { away: statRows(tallies.away), home: statRows(tallies.home) },
      predictionScale: { awayFillPercentage, homeFillPercentage: 100 - awayFillPercentage },
      flags: [
        { label: 'Knockdown', value: has(({ kd }) => kd), showFire: true },
        { label: 'Takedown', value: has(({ td }) => td) },
      ],
    };
    // The point stays 0 until the round is done. Other rounds are capped at 7.9, so a knockout
    // with its 10 ranks above them: 20 and 25 together would give 9 and are cut.
    return {
      type: MMAPlayTypes.Round,
      label: isDone ? `${side.team.shortName} ${ending}` : `Round ${game.period}`,
      side,
      cast: [
        [side.players[0], own],
        [other.players[0], others],
      ],
      points: Number(isDone),
      value: knockoutBy ? 10 : Math.min(7.9, (away + home) / 5),
      emojiId: knockoutBy ? AllEmojis.BoxingGloves : undefined,
      isHighlight: true,
      display: { isCustomExpanded: true, stackedAvatar: true, hideScoreDisplay: true },
      additionalInfo: {
        ...additionalInfo,
        primaryStatDisplay: statLine(fightStats, own),
        secondaryStatDisplay: statLine(fightStats, others),
      },
      fields: { opponentTeam: other.team },
    };
  }
}

function statRows(tally: Tally): Record<string, FightStat[]> {
  // A stat that was never counted shows as 0. With "of" the cell also gives a second figure, such
  // as 3 landed beside 5 tried; without it the detail stays undefined.
  const cell = (id: string, label: string, textDisplayType: string, of?: string): FightStat => ({
    id,
    label,
    value: String(tally[id] ?? 0),
    detail: of && String(tally[of] ?? 0),
    textDisplayType,
    detailDisplayType: 'label',
    labelDisplayType: 'fine',
  });
  return {
    strikes: [cell('sig', 'Sig. strikes', 'heading4', 'sigAtt')],
    targets: [
      cell('head', 'Head', 'default'),
      cell('body', 'Body', 'default'),
      cell('leg', 'Leg', 'default'),
    ],
    grappling: [cell('td', 'Takedowns', 'default', 'tdAtt'), cell('kd', 'KD', 'default')],
  };
}
