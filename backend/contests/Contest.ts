import { orderBy, round, sumBy } from 'es-toolkit';
import { GameStatuses, type PlayerRatingContestTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { ratingOf } from '../games/stats/ratingOf';

/** By slot. */
export const multipliers = [2, 1.8, 1.6, 1.4, 1.2];
/** In Zib, by rank. */
export const prizes = [500, 250, 100];
export const wagerOptions = [20, 50, 100];

/** The best `share` of a pool's entries get `factor` times their wager. */
export const pools = [
  { key: 'half', label: 'Top half', share: 0.5, factor: 1.8 },
  { key: 'tenth', label: 'Top 10%', share: 0.1, factor: 8 },
];
type ContestPool = (typeof pools)[number];

export interface Entry {
  account: Account;
  players: readonly Player[];
  wagers: Partial<Record<string, number>>;
  /** Counted, but neither charged nor paid. */
  isMadeUp?: boolean;
}

/** A draft among the players of some games. It locks when the first begins, and is final when the last ends. */
export class Contest {
  readonly id: number;
  readonly type: PlayerRatingContestTypes;
  readonly matches: readonly Match[];
  readonly entries = new Map<Account, Entry>();
  /** Who can be drafted. Those further down a team's list bring a bonus to their slot. */
  readonly field = new Map<Player, { match: Match; bonus: number }>();
  private readonly values = new Map<Player, number>();

  constructor(id: number, type: PlayerRatingContestTypes, matches: readonly Match[]) {
    this.id = id;
    this.type = type;
    this.matches = matches;
    for (const match of matches) {
      for (const { players } of [match.away, match.home]) {
        for (const [place, player] of players.entries())
          this.field.set(player, { match, bonus: Math.floor((3 * place) / players.length) / 4 });
      }
    }
  }

  /** Its sport, day and season are the contest's. */
  get game() {
    return this.matches[0].game;
  }

  get phase() {
    if (this.matches.every(({ isOver }) => isOver)) return 'final';
    return this.matches.every(({ game }) => game.status === GameStatuses.Scheduled) ? 'open' : 'running';
  }

  forgetValues(): void {
    this.values.clear();
  }

  /** The rating of the player's box score. */
  ratingOf(player: Player): number {
    const match = this.field.get(player)?.match;
    const value = this.values.get(player) ?? (match ? ratingOf(match, [player]) : 0);
    this.values.set(player, value);
    return value;
  }

  bonusOf(player: Player): number {
    return round(this.field.get(player)?.bonus ?? 0, 1);
  }

  multiplierOf(player: Player, slot: number): number {
    return multipliers[slot] + this.bonusOf(player);
  }

  /** Of the whole contest, or of one pool; the best first. Equal scores share a rank. */
  standings(pool?: ContestPool) {
    const scored = [...this.entries.values()]
      .filter(({ wagers }) => !pool || wagers[pool.key])
      .map((entry) => ({ entry, score: this.scoreOf(entry) }));
    return orderBy(scored, ['score'], ['desc']).map((each, _, all) => {
      const rank = all.findIndex(({ score }) => score === each.score) + 1;
      const isPaid = pool && rank <= Math.ceil(all.length * pool.share);
      const poolPayout = isPaid ? Math.round((each.entry.wagers[pool.key] ?? 0) * pool.factor) : 0;
      return { ...each, rank, count: all.length, payout: pool ? poolPayout : (prizes[rank - 1] ?? 0) };
    });
  }

  standingOf(account: Account | undefined, pool?: ContestPool) {
    return this.standings(pool).find(({ entry }) => entry.account === account);
  }

  private scoreOf({ players }: Entry): number {
    return round(
      sumBy(players, (player, slot) => this.ratingOf(player) * this.multiplierOf(player, slot)),
      2,
    );
  }
}
