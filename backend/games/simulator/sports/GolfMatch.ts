/*
 * Plays the final round of a golf tournament as a fixed sequence of single holes, after drawing
 * three earlier rounds for each player when the match is made. Those rounds give the score that a
 * player carries in, which sets the tee order and so the list of turns. Each step plays the next
 * turn and adds exactly one play, so a play and its turn share an index. The book knows only the
 * final round, and totals and leaderboards therefore add the carried score to it.
 */
import { range, sumBy } from 'es-toolkit';
import type { GameDisplay } from '../../../../src/api/records/content';
import type { TournamentLeader } from '../../../../src/api/records/gameDetails';
import { AllEmojis } from '../../../../src/constants/Emojis';
import { GameStatuses, GolfPlayTypes } from '../../../../src/constants/SharedConstants';
import type { Player } from '../../../directory/Directory';
import { hashOf, Random } from '../../../Random';
import { ordinal } from '../../../wording';
import { addDays } from '../../sportsDay';
import { ratingOf } from '../../stats/ratingOf';
import { Match, type MatchSetup } from '../Match';
import type { Play, PlayClock, Tally } from '../played';
import { boxScoreIdOf, Scorebook } from '../Scorebook';
import { addUp, golfStats } from '../statSheets';
import { strokesOf, strokeTexts } from './strokesOf';

/**
 * Both lists run by hole from index 0 and must stay equally long. They add up to par 72 and 7,215
 * yards, which the constructor writes out as fixed text, so a change here needs one there.
 */
export const pars = [4, 5, 4, 3, 4, 3, 4, 5, 4, 4, 4, 3, 5, 4, 5, 3, 4, 4];
export const yards = [
  412, 548, 386, 178, 441, 204, 398, 562, 455, 428, 372, 165, 571, 447, 533, 216, 431, 468,
];

/**
 * Strokes are par plus toPar, so a birdie on a par 3 is 2. The type, value and emoji pass straight
 * into the play.
 */
const results = {
  eagle: { type: GolfPlayTypes.Eagle, name: 'Eagle', toPar: -2, value: 9, emojiId: AllEmojis.Eagle },
  birdie: { type: GolfPlayTypes.Birdie, name: 'Birdie', toPar: -1, value: 5, emojiId: AllEmojis.BabyChick },
  par: { type: GolfPlayTypes.Par, name: 'Par', toPar: 0, value: 0.5, emojiId: undefined },
  bogey: { type: GolfPlayTypes.Bogey, name: 'Bogey', toPar: 1, value: -2.5, emojiId: undefined },
  double: {
    type: GolfPlayTypes.DoubleBogey,
    name: 'Double bogey',
    toPar: 2,
    value: -5.5,
    emojiId: undefined,
  },
};

/**
 * The title comes first, and whatever follows it becomes the subtitle.
 */
const tournaments = [
  ['Port Alder Invitational', 'Heron Point Links', 'Port Alder'],
  ['Mount Carrick Open', 'Carrick Highlands', 'Mount Carrick'],
  ['Silver Bay Championship', 'The Dunes at Silver Bay', 'Silver Bay'],
];

/**
 * Zero is falsy and turns into E, while a negative number brings its own minus sign.
 */
export const toParText = (toPar: number) => (toPar > 0 ? `+${toPar}` : String(toPar || 'E'));

const groupSize = 3;
/** So many groups tee off in the time that a hole takes. */
const groupsPerHole = 3;
const shownLeaders = 10;

/** A hole of one player. */
interface Turn {
  player: Player;
  hole: number;
}

/** Groups tee off one after the other and play on at the same pace. */
function turnsOf(teeOrder: readonly Player[]): Turn[] {
  // Time counts group starts: place 7 is in group 2 and plays the first hole at 2 and the second
  // at 5. Group 3 begins at 3, just as group 0 gets to its second hole.
  const turns = teeOrder.flatMap((player, place) =>
    pars.map((_, hole) => ({ player, hole, time: hole * groupsPerHole + Math.floor(place / groupSize) })),
  );
  // The sort is stable, so turns at the same time stay in tee order. A player's own holes stay in
  // order because their time grows with each hole.
  return turns.sort((a, b) => a.time - b.time);
}

/** One player's result on a hole. Only those of the last round are plays. */
export interface Hole {
  type: GolfPlayTypes;
  toPar: number;
  strokes: number;
  playId?: number;
}

/**
 * An eagle can come only on a par 5, as its weight is 0 elsewhere.
 */
const resultOn = (par: number, random: Random) =>
  results[random.weighted({ eagle: par === 5 ? 4 : 0, birdie: 21, par: 61, bogey: 14, double: 2 })];

const toParOver = (rounds: readonly Hole[][]) => sumBy(rounds.flat(), ({ toPar }) => toPar);

/**
 * A double bogey counts once under bogeys, like a single one.
 */
const tallyOfHole = ({ toPar, strokes }: Pick<Hole, 'toPar' | 'strokes'>): Tally => ({
  holes: 1,
  toPar,
  strokes,
  eagles: Number(toPar === -2),
  birdies: Number(toPar === -1),
  bogeys: Number(toPar > 0),
});

/** The last round of a tournament, a hole of one player at a time. The leaders go out last. */
export class GolfMatch extends Match {
  readonly book = new Scorebook(this.game, golfStats);
  readonly closeLead = 0;
  readonly periods = 4;
  override readonly typicalMinutes = 330;
  readonly field = [...this.away.players, ...this.home.players];
  readonly typicalSteps = this.field.length * pars.length;
  /**
   * Field initializers run from top to bottom: these rounds need field, carried needs the rounds,
   * and turns needs carried. Moving one above what it reads would break the construction.
   */
  private readonly earlierRounds = new Map(this.field.map((player) => [player, this.playEarlierRounds()]));
  /** Against par, after three rounds. */
  private readonly carried = new Map(
    [...this.earlierRounds].map(([player, rounds]) => [player, toParOver(rounds)]),
  );
  /**
   * Highest score first: a player at +4 tees off before one at -6.
   */
  private readonly turns = turnsOf(this.field.toSorted((a, b) => this.carriedBy(b) - this.carriedBy(a)));
  /**
   * The scheduled time serves until start puts the real one here.
   */
  private firstTeeTime = Date.parse(this.game.dateTime);

  constructor(setup: MatchSetup) {
    super(setup);
    const [title, ...subtitleFragments] = this.random.pick(tournaments);
    Object.assign(this.game, {
      isTournament: true,
      hasLeaderboard: true,
      teamTabsDisabled: true,
      hideBoxScore: true,
      avatar: `tournament${this.game.id}`,
      metadata: { title, subtitleFragments, additionalInfos: ['Par 72', '7,215 yards', '$9.5M purse'] },
    });
    // Has to wait until the fields above are set, because the leaderboard is built from them.
    this.showSituation();
  }

  get isLastMinute(): boolean {
    // True once no more holes are left than there are players: with 30 of them, from play 510 of
    // 540.
    return this.plays.length >= this.typicalSteps - this.field.length;
  }

  get leaderboard(): TournamentLeader[] {
    return this.leaders(this.field.length);
  }

  /** None or all: a tournament is first seen in its last round. */
  override get periodsBegun(): number {
    return this.game.status === GameStatuses.Scheduled ? 0 : this.periods;
  }

  /** The plays on each of them. */
  get holes(): Play[][] {
    // Relies on plays and turns having the same order, one play for each turn.
    return pars.map((_, hole) => this.plays.filter((_, index) => this.turns[index].hole === hole));
  }

  /** Under the first so many places, and all who are tied with the last of them. */
  cutIndex(places: number): number {
    // With totals of -5, -3, -3 and 1, two places give 3, because both players at -3 are in. More
    // places than players give 0.
    const totals = this.field.map((player) => this.totalOf(player)).sort((a, b) => a - b);
    return totals.lastIndexOf(totals[places - 1]) + 1;
  }

  /** The holes of each round, as far as they are played. */
  roundsOf(player: Player): Hole[][] {
    const earlier = this.earlierRounds.get(player);
    // Empty for a player outside the field, and for all before the start, so that the rounds drawn
    // in advance don't show.
    if (!earlier || this.periodsBegun === 0) return [];
    // The final round is read back from the plays and is an empty list until the player's first
    // hole, so there are four rounds once play has begun.
    const last = this.plays
      .filter(({ primaryPlayer }) => primaryPlayer === player)
      .map((play) => {
        const { toPar = 0, strokes = 0 } = this.book.tallyOver([play], player);
        return { type: play.type as GolfPlayTypes, toPar, strokes, playId: play.id };
      });
    return [...earlier, last];
  }

  /** On the leaderboard, after so many rounds. */
  placeAfter(player: Player, rounds: number): number {
    // After all four rounds the live total counts, holes still to play left out; for fewer, only
    // the first so many earlier rounds.
    const toParOf = (each: Player) =>
      rounds === this.periods
        ? this.totalOf(each)
        : toParOver(this.earlierRounds.get(each)?.slice(0, rounds) ?? []);
    const own = toParOf(player);
    // Tied players share the better place: with -6, -4 and -4 both at -4 are second.
    return 1 + this.field.filter((other) => toParOf(other) < own).length;
  }

  /**
   * Covers all four rounds, unlike the book, which has only the last.
   */
  override tallyOf(player: Player): Tally {
    return addUp(this.roundsOf(player).flat().map(tallyOfHole));
  }

  override tallyIn(period: number, player: Player): Tally {
    // Periods count from 1. A round that is not there gives the tally of no holes.
    return addUp(this.roundsOf(player)[period - 1]?.map(tallyOfHole) ?? []);
  }

  override start(now: number): void {
    // Kept apart from the game's dateTime, which is moved to the first day below and could no
    // longer give tee times.
    this.firstTeeTime = now;
    super.start(now);
    // Play opens in round 4, and the date goes back three days to that of round 1.
    this.game.period = this.periods;
    // At noon on this machine, so that a client here calls it that day.
    this.game.dateTime = new Date(`${addDays(this.game.day, 1 - this.periods)}T12:00`).toISOString();
  }

  protected step(now: number): Play[] {
    // The number of plays so far is the index of the next turn.
    const { player, hole } = this.turns[this.plays.length];
    const par = pars[hole];
    const { name, toPar, ...worth } = resultOn(par, this.random);
    const tally = tallyOfHole({ toPar, strokes: par + toPar });
    // The book does not have this hole yet, so its result is added by hand here and in the text
    // below.
    const today = (this.book.totalOf(player).toPar ?? 0) + toPar;
    const primaryStatDisplay = `${toParText(this.totalOf(player) + toPar)} total, ${toParText(today)} thru ${hole + 1}`;
    // Fixed for this game, player and hole, so the strokes come out the same however often they
    // are read. Spreading additionalInfo would run its getter and make them at once.
    const seed = hashOf(`${this.game.id} ${player.id} ${hole}`);
    const play = this.add(
      {
        ...worth,
        label: `${name} on the par-${par} ${ordinal(hole + 1)}`,
        side: this.sideOf(player.teamId),
        cast: [[player, tally]],
        display: { hideScoreDisplay: true },
        additionalInfo: {
          round: this.periods,
          primaryStatDisplay,
          // Made when they are sent: a season has many thousand holes that nobody looks at.
          get strokes() {
            return strokesOf({ par, yards: yards[hole], toPar }, new Random(seed));
          },
        },
        fields: { expandedInfo: strokeTexts },
      },
      now,
    );
    if (this.plays.length === this.typicalSteps) this.finish(now);
    return [play];
  }

  protected clock(): PlayClock {
    return { period: `Round ${this.periods}` };
  }

  protected statusTexts(): GameDisplay {
    return { primary: `Round ${this.periods}` };
  }

  protected showSituation(): void {
    this.game.tournamentLeaders = this.leaders(shownLeaders);
  }

  protected override standInsFor(): readonly Player[] {
    return [];
  }

  private leaders(count: number): TournamentLeader[] {
    if (this.periodsBegun === 0) return [];
    // Lowest total first; players who are level stay in field order.
    const field = this.field.toSorted((a, b) => this.totalOf(a) - this.totalOf(b));
    const totals = field.map((player) => this.totalOf(player));
    return field.slice(0, count).map((player, index) => {
      // For totals of -8, -6, -6 and -5 both players at -6 get T2: the first index of their score
      // is 1 and the last is 2.
      const [first, last] = [totals.indexOf(totals[index]), totals.lastIndexOf(totals[index])];
      // Momentum is places won since the round began: five players ahead then and two now make 3,
      // and a fall is negative.
      const aheadThisMorning = field.filter((other) => this.carriedBy(other) < this.carriedBy(player));
      return {
        player,
        playerId: player.id,
        playerBoxScoreId: boxScoreIdOf(this.game, player),
        priority: index,
        rankOrder: index,
        position: `${last > first ? 'T' : ''}${first + 1}`,
        score: toParText(totals[index]),
        momentum: aheadThisMorning.length - first,
        isEmphasized: first === 0,
        ...this.roundOf(player),
      };
    });
  }

  /** Of the last round: when it begins, or how it stands. */
  roundOf(player: Player): TournamentLeader {
    const { holes = 0, toPar = 0 } = this.book.totalOf(player);
    if (holes === 0) {
      // The player's first turn is the first hole, and each turn before it takes one step of time.
      const steps = this.turns.findIndex((turn) => turn.player === player);
      return { teeTime: new Date(this.firstTeeTime + steps * this.stepMs).toISOString() };
    }
    return {
      currentPeriodScore: toParText(toPar),
      thru: holes === pars.length ? 'F' : String(holes),
      value: ratingOf(this, [player]),
    };
  }

  /**
   * Drawn as results only, without plays, so these holes have no playId.
   */
  private playEarlierRounds(): Hole[][] {
    return range(this.periods - 1).map(() =>
      pars.map((par) => {
        const { type, toPar } = resultOn(par, this.random);
        return { type, toPar, strokes: par + toPar };
      }),
    );
  }

  private carriedBy(player: Player): number {
    return this.carried.get(player) ?? 0;
  }

  private totalOf(player: Player): number {
    return this.carriedBy(player) + (this.book.totalOf(player).toPar ?? 0);
  }
}
