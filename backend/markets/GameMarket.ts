/*
 * Turns a simulated match into a two-sided market, either on the winner or on the winner after a
 * spread. Apart from a few fields fixed in the constructor, everything is a getter that reads the
 * match anew, so prices, locks and results follow the game without being updated. The away team is
 * the first outcome, so `price` is its chance in percent, while leads and the handicap are counted
 * from the home team's side. `priceAt` turns a lead and the progress into a price for the live,
 * past and pre-game cases alike.
 */
import { clamp, range } from 'es-toolkit';
import type { Team } from '../directory/Directory';
import { homeSpreadOf } from '../games/homeSpreadOf';
import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';
import { Random } from '../Random';
import type { Market, Outcome, PricePoint } from './Market';

/** Who wins has the game's own id, the spread this much more. */
export const spreadIdOffset = 10_000_000;

const hourMs = 3_600_000;
const mostPoints = 60;

/** Who wins a game, or who does once the favourite has given some points away. All of it is read from the game. */
export class GameMarket implements Market {
  readonly id: number;
  readonly sport: Market['sport'];
  readonly label: string;
  readonly name: string;
  readonly rule: string;
  readonly outcomes: readonly [Outcome, Outcome];
  private readonly match: Match;
  /** Added to the home team's lead. */
  private readonly handicap: number;
  /** The home team's at the end, as it was expected before the start. */
  private readonly expectedLead: number;

  constructor(match: Match, kind: 'winner' | 'spread') {
    const { id, sport, awayTeam, homeTeam, spreadTeamId } = match.game;
    const isSpread = kind === 'spread';
    const spread = homeSpreadOf(match.game);
    this.match = match;
    this.handicap = isSpread ? spread : 0;
    // A fight has a favourite, but no spread.
    this.expectedLead = -spread || (spreadTeamId === homeTeam.id ? 0.6 : -0.6);
    this.id = isSpread ? id + spreadIdOffset : id;
    this.sport = sport;
    this.label = `${awayTeam.shortName} @ ${homeTeam.shortName}`;
    this.name = isSpread ? 'Spread' : 'Winner';
    this.rule = isSpread
      ? 'Pays for the side that is ahead once the spread is added to its final score. Locks as the game nears its end.'
      : 'Pays for the side that wins, overtime included. A tie pays half to both.';
    // Needs `id` and `handicap` to be set already, as `outcomeOf` copies the id into each outcome.
    // The two sides get opposite points: a handicap of -3.5 gives the home team -3.5 and the away
    // team +3.5.
    this.outcomes = [this.outcomeOf(awayTeam, -this.handicap), this.outcomeOf(homeTeam, this.handicap)];
  }

  get game() {
    const { id, display, awayTeamScore, homeTeamScore } = this.match.game;
    const state = this.match.isOver ? 'Final' : 'Live';
    const hasBegun = this.match.plays.length > 0;
    return {
      id,
      display: hasBegun ? `${state} ${awayTeamScore}-${homeTeamScore}` : display.primary || 'Preview',
    };
  }

  get price() {
    const { isOver, lead, progress } = this.match;
    if (!isOver) return this.priceAt(lead, progress);
    // 100 if the away team won, 0 if the home team did, 50 for a tie. Comparing by identity works
    // because `winner` returns one of the stored outcomes.
    return this.winner ? Number(this.winner === this.outcomes[0]) * 100 : 50;
  }

  get history(): PricePoint[] {
    const { plays } = this.match;
    if (plays.length === 0) return this.beforeTheGame();
    // Thins out long games: 150 plays give a step of 3, so 50 points. The last play is left to the
    // closing point, which carries the current price.
    const step = Math.ceil(plays.length / mostPoints);
    const points = range(0, plays.length - 1, step).map((index) => ({
      t: Date.parse(plays[index].createdAt),
      price: this.priceAfter(plays[index]),
    }));
    return [...points, { t: Date.parse(plays[plays.length - 1].updatedAt), price: this.price }];
  }

  /** Without a play, before the game. */
  priceAfter(play?: Play): number {
    if (!play) return this.priceAt(0, 0);
    const { plays, progress } = this.match;
    const { homeTeamScore, awayTeamScore } = play;
    // A play has no progress of its own, so the match's is shared out evenly: at progress 0.5,
    // play 20 of 100 counts as 0.1.
    return this.priceAt(homeTeamScore - awayTeamScore, (progress * plays.indexOf(play)) / plays.length);
  }

  get isLocked() {
    const { isOver, isLastMinute, plays } = this.match;
    return isOver || (this.handicap !== 0 && plays.length > 0 && isLastMinute);
  }

  get result() {
    if (!this.match.isOver) return null;
    return this.winner ? `${this.winner.label} ${this.handicap ? 'covered' : 'won'}` : 'Tie';
  }

  get crowdVolume() {
    // Seeded by the id, so the base stays the same on every read and only the plays add to it.
    return new Random(this.id).between(400, 6000) + 85 * this.match.plays.length;
  }

  private get winner(): Outcome | null {
    // True converts to 1, the home side.
    if (this.handicap) return this.outcomes[Number(this.match.lead + this.handicap > 0)];
    return this.outcomes.find(({ id }) => id === this.match.leader?.team.id) ?? null;
  }

  /** The lead counts the more, the less is left to play. */
  private priceAt(lead: number, progress: number): number {
    // The expected lead fades as the real one takes over. Before the start it cancels a spread's
    // handicap, 5 - 5 = 0, which prices the market at 50.
    const ahead = lead + this.expectedLead * (1 - progress) + this.handicap;
    const edge = (0.5 * ahead) / Math.max(1, this.match.closeLead * 0.8);
    // With a `closeLead` of 10 and no handicap, an expected lead of 5 gives 42 at the start, and a
    // real lead of 5 gives 20 at the end. 1.05 keeps the root above zero at full progress, and the
    // clamp keeps an unfinished game from looking certain.
    return clamp(Math.round(100 / (1 + Math.exp(edge / Math.sqrt(1.05 - progress)))), 1, 99);
  }

  private beforeTheGame(): PricePoint[] {
    const random = new Random(this.id);
    const { price } = this;
    // Thirteen points, four hours apart. The noise shrinks with `back` and is zero at the last,
    // which therefore equals the current price.
    return range(12, -1, -1).map((back) => ({
      t: Date.now() - back * 4 * hourMs,
      price: clamp(price + Math.round((random.next() - 0.5) * back), 1, 99),
    }));
  }

  private outcomeOf({ id, key, primaryColorKivo }: Team, points: number): Outcome {
    const label = points ? `${key} ${points > 0 ? '+' : ''}${points}` : key;
    return { id, marketId: this.id, key, label, backgroundColor: primaryColorKivo };
  }
}
