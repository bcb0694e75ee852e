/*
 * Makes up the plays of a basketball game one possession at a time. Each call of nextPlay gives
 * either a possession or, after a miss or a block, the rebound that it left open. The two are tied
 * together by attack and isBallLoose: a possession hands the attack over at once, and an offensive
 * rebound hands it back. Shots look at the lead, the period and the scorer's total so far, so
 * chances, labels and worth follow the state of the game.
 */
import type { GameDisplay } from '../../../../src/api/records/content';
import { AllEmojis } from '../../../../src/constants/Emojis';
import { BasketballPlayTypes, SportTypes } from '../../../../src/constants/SharedConstants';
import type { Player, Side } from '../../../directory/Directory';
import { metres } from '../../../wording';
import { condensedMomentumOf } from '../momentumOf';
import type { Play, PlayDraft, Role } from '../played';
import { Scorebook } from '../Scorebook';
import { scoringRuns, whenOf } from '../scoringRuns';
import { basketballStats } from '../statSheets';
import { type PeriodRules, TimedMatch } from '../TimedMatch';

const { FieldGoalMade, FreeThrows, Block, Steal, Rebound, General, TechnicalFoul } = BasketballPlayTypes;

interface Shot {
  name: string;
  /** The least and the most; a shot at the rim has none. */
  feet?: readonly [number, number];
  /**
   * Added to the worth of a basket that goes in; it has no effect on the chance of making it.
   */
  flair: number;
  emojiId?: string;
}

const threes: readonly Shot[] = [
  { name: 'pull-up three', feet: [25, 31], flair: 1.6 },
  { name: 'corner three', feet: [22, 23], flair: 0.4 },
  { name: 'step-back three', feet: [24, 29], flair: 2.4 },
  { name: 'catch-and-shoot three', feet: [24, 27], flair: 0.6 },
];

/**
 * Names with a distance are in lower case because the feet go before them in the label; the others
 * begin the label themselves.
 */
const twos: readonly Shot[] = [
  { name: 'Driving layup', flair: 0.4 },
  { name: 'Reverse layup', flair: 1.2 },
  { name: 'Cutting dunk', flair: 1.8, emojiId: AllEmojis.Collision },
  { name: 'Alley-oop dunk', flair: 3.6, emojiId: AllEmojis.Plane },
  { name: 'floater', feet: [6, 12], flair: 0.4 },
  { name: 'turnaround jumper', feet: [9, 17], flair: 1 },
  { name: 'pull-up jumper', feet: [12, 21], flair: 0.5 },
  { name: 'hook shot', feet: [4, 9], flair: 0.3 },
];

/** From how far the shot with that label was taken: the least and the most. */
export function feetOf(label: string): readonly [number, number] {
  // A basket's label starts with its feet: "27' pull-up three" gives 27.3 to 27.9. Without a
  // leading number this is NaN, and the name decides.
  const said = Number.parseInt(label, 10);
  if (said) return [said + 0.3, said + 0.9];
  // "Missed corner three" is found by its ending and gives 22 to 23. "Missed driving layup"
  // matches no name, as it was put in lower case, and gets the distance at the rim, which is right
  // for it too.
  return [...threes, ...twos].find(({ name }) => label.endsWith(name))?.feet ?? [0.5, 4];
}

const bonusFouls = 5;

export class BasketballMatch extends TimedMatch {
  readonly book = new Scorebook(this.game, basketballStats);
  readonly typicalSteps = this.game.sport === SportTypes.NBA ? 305 : 240;
  readonly closeLead = 5;
  protected readonly rules = rulesOf(this.game.sport);
  /**
   * Whose possession is next. While the ball is loose this is already the side that defended the
   * shot.
   */
  private attack = this.eitherSide();
  /**
   * Set by a miss or a block, cleared by the rebound.
   */
  private isBallLoose = false;
  /**
   * Fouls of the current period by the side that committed them.
   */
  private readonly fouls = new Map<Side, number>();

  /** The starters open and close each period; between, two of them rest. */
  override inPlay(side: Side): readonly Player[] {
    const [starters, bench] = [side.players.slice(0, 5), side.players.slice(5)];
    const minute = this.game.timeRemainingMinutes;
    // In a period of 12 minutes the bench is used from 7:59 down to 2:00.
    if (minute < 2 || minute >= this.rules.minutes * 0.6) return starters;
    // Moves on every three minutes and with the period, which shifts both the subs and the
    // starters who stay. Period 1 with 7 minutes left gives 1 + 2 = 3: the first three starters
    // stay on.
    const turn = this.game.period + Math.floor(minute / 3);
    const subs = [bench[turn % bench.length], bench[(turn + 1) % bench.length]];
    // The set drops whoever is named twice, and the full list of starters at the end fills up to
    // five.
    return [...new Set([...subs, ...starters.slice(turn % 3), ...starters])].slice(0, 5);
  }

  protected override get isPlayDue(): boolean {
    return this.isBallLoose;
  }

  protected override get clockText(): string {
    return this.secondsLeft < 60 ? this.clockDecimal : super.clockText;
  }

  protected override startPeriod(): void {
    this.fouls.clear();
  }

  protected override statusTexts(): GameDisplay {
    const bonusAgainst = (side: Side) => ((this.fouls.get(side) ?? 0) >= bonusFouls ? 'BONUS' : null);
    return {
      ...super.statusTexts(),
      homeBonusDisplay: bonusAgainst(this.away),
      awayBonusDisplay: bonusAgainst(this.home),
    };
  }

  protected showSituation(): void {
    const { game, plays } = this;
    const run = scoringRuns(game, plays).at(-1);
    // A short answer is not among the runs but still ends one: after 10 points without reply, 2 by
    // the other team make the last scoring play a different one.
    const isOn = !this.isOver && run && run.last === plays.findLast(({ points }) => points > 0);
    game.activeRun = isOn
      ? { home: run.home, away: run.away, timeElapsedDisplay: `since ${whenOf(run.first)}` }
      : null;
    game.additionalInfo = condensedMomentumOf(this);
  }

  protected override add(draft: PlayDraft, now: number): Play {
    return super.add({ ...draft, fields: { ...draft.fields, clockDecimal: this.clockDecimal } }, now);
  }

  protected nextPlay(): PlayDraft {
    const draft = this.isBallLoose ? this.rebound() : this.possession();
    // Read after the draft is made, since both kinds of play can move the attack.
    this.game.possessionTeamId = this.attack.team.id;
    return draft;
  }

  private get clockDecimal(): string {
    const seconds = this.secondsLeft % 60;
    // The tenth comes from the second, so the same moment always reads the same: 43 gives 301 and
    // so "43.1". Minutes are left out, which is why the clock text uses it only in the last one.
    return `${seconds}.${(seconds * 7) % 10}`;
  }

  private possession(): PlayDraft {
    const side = this.attack;
    const other = this.opponentOf(side);
    // Handed over before the play is drawn, whatever it turns out to be. The code below must use
    // side and other, not attack.
    this.attack = other;
    const [player, mate] = this.players(side);
    const defender = this.player(other);
    const kind = this.random.weighted({
      two: 43,
      three: 31,
      foul: 12,
      steal: 6,
      block: 4,
      turnover: 4,
      technical: 0.3,
    });
    switch (kind) {
      case 'two':
        return this.shot(side, 2, player, mate);
      case 'three':
        return this.shot(side, 3, player, mate);
      case 'foul':
        // Only this kind of foul counts towards the bonus; a technical goes to the player's own
        // tally alone.
        this.fouls.set(other, (this.fouls.get(other) ?? 0) + 1);
        return this.freeThrows(side, player, defender);
      case 'steal': {
        const cast: Role[] = [
          [defender, { stl: 1 }],
          [player, { tov: 1 }],
        ];
        return {
          type: Steal,
          label: this.random.pick(['Steal', 'Pass picked off', 'Strip and steal']),
          side: other,
          cast,
          value: 3.1,
        };
      }
      case 'block': {
        // A block leaves the ball loose just as a miss does, so the next play is a rebound.
        this.isBallLoose = true;
        const cast: Role[] = [
          [defender, { blk: 1 }],
          [player, { fga: 1 }],
        ];
        const value = this.random.between(30, 68) / 10;
        return {
          type: Block,
          label: value > 5 ? 'Chase-down block' : 'Blocked layup',
          side: other,
          cast,
          value,
          emojiId: AllEmojis.RedX,
        };
      }
      case 'turnover':
        return {
          type: General,
          label: this.random.pick(['Bad pass', 'Traveling', 'Stepped out of bounds']),
          side,
          cast: [[player, { tov: 1 }]],
          value: -2.4,
        };
      case 'technical':
        return {
          type: TechnicalFoul,
          label: 'Technical foul',
          side,
          cast: [[player, { pf: 1 }]],
          value: -5,
          emojiId: AllEmojis.Angry,
        };
    }
  }

  private shot(side: Side, points: 2 | 3, player: Player, mate: Player): PlayDraft {
    const { random } = this;
    // 1 for a three and 0 for a two, so it serves both as a count in the tally and as a condition.
    const threeCount = points - 2;
    const { name, feet: range, flair, emojiId } = random.pick(threeCount ? threes : twos);
    const attempt = { fga: 1, tpa: threeCount };
    // Positive when the shooting side trails, as the lead is counted from the home side.
    const behind = side === this.home ? -this.lead : this.lead;
    // Those who trail try harder, which keeps most games worth watching.
    if (!random.chance((threeCount ? 0.39 : 0.62) + behind * 0.012)) {
      this.isBallLoose = true;
      return {
        type: General,
        label: `Missed ${name.toLowerCase()}`,
        side,
        cast: [[player, attempt]],
        value: -0.9,
      };
    }
    const feet = range && random.between(...range);
    // One behind, a two gives "Lead"; two behind, it gives "Ties it"; from level, any basket gives
    // "Lead".
    const swing = behind === points ? 'Ties it' : behind >= 0 && behind < points ? 'Lead' : null;
    const drama = (this.isClutchTime ? 3.5 : 0) + (swing ? this.game.period * 0.4 : 0);
    // The book does not hold this basket yet, so its points are added here.
    const scored = (this.book.totalOf(player).pts ?? 0) + points;
    // Finds the shot that crosses a ten, from 20 on: 18 and a three make 21, and 21 % 10 = 1 is
    // below 3, which gives 20. With 25 there is none.
    const milestone = scored >= 20 && scored % 10 < points ? scored - (scored % 10) : null;
    const scorer: Role = [player, { ...attempt, fgm: 1, tpm: threeCount }];
    return {
      type: FieldGoalMade,
      label: feet ? `${feet}' ${name}` : name,
      side,
      cast: random.chance(0.6) ? [scorer, [mate, { ast: 1 }]] : [scorer],
      points,
      value: points + flair + drama + random.between(0, 16) / 10,
      emojiId: emojiId ?? (threeCount ? AllEmojis.Three : undefined),
      display: {
        extra: milestone ? [{ label: `${milestone} points tonight`, emojiId: AllEmojis.Fire }] : [],
      },
      fields: {
        metricLabel: feet ? `${metres(feet)} m ${name}` : null,
        calloutLabel: this.game.period >= this.periods ? swing : null,
      },
      overturned: { type: General, label: 'No basket after review', cast: [[player, { tov: 1 }]] },
    };
  }

  private freeThrows(side: Side, player: Player, fouler: Player): PlayDraft {
    // Object keys come back as text, hence the conversion.
    const made = Number(this.random.weighted({ 2: 62, 1: 33, 0: 5 }));
    // Missed free throws leave no loose ball: the other side attacks next. The worth is 1.7 for
    // two made, 0.1 for one and -1.5 for none.
    return {
      type: FreeThrows,
      label: `${made}/2 free throws`,
      side,
      cast: [
        [player, { ftm: made, fta: 2 }],
        [fouler, { pf: 1 }],
      ],
      points: made,
      value: made * 1.6 - 1.5,
      emojiId: made === 0 ? AllEmojis.Brick : undefined,
      additionalInfo: { totalFreeThrows: 2 },
      fields: { metadata: { freeThrows: `${made}/2` } },
    };
  }

  private rebound(): PlayDraft {
    this.isBallLoose = false;
    const isOffensive = this.random.chance(0.25);
    // The attack had gone to the defenders with the shot. It must be handed back before the player
    // is chosen, so that he comes from the side that got the ball.
    if (isOffensive) this.attack = this.opponentOf(this.attack);
    const player = this.random.chance(0.4) ? this.player(this.attack, 'C', 'PF') : this.player(this.attack);
    return {
      type: Rebound,
      label: isOffensive ? 'Offensive rebound' : 'Defensive rebound',
      side: this.attack,
      cast: [[player, { reb: 1 }]],
      value: isOffensive ? 1.8 : 0.8,
    };
  }
}

function rulesOf(sport: SportTypes): PeriodRules {
  const common = { overtimeMinutes: 5, maxOvertimes: Number.POSITIVE_INFINITY, periods: 4, letter: 'Q' };
  if (sport === SportTypes.NBA) return { ...common, minutes: 12, timeouts: 7, playSeconds: [5, 22] };
  // Without "as const" the pair would widen to a list of numbers and no longer fit the rules.
  const shorter = { ...common, minutes: 10, timeouts: 4, playSeconds: [6, 24] as const };
  // The later entries replace the shorter ones, which makes two halves of 20 minutes.
  return sport === SportTypes.NCAAM ? { ...shorter, periods: 2, minutes: 20, letter: 'H' } : shorter;
}
