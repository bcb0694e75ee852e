/*
 * Keeps the prize table and books the prizes of promised matches. `promise` remembers a match that
 * is still going, and `payEnded` pays those that have ended since, by their karma board.
 */
import { Balances } from '../currency/Balances';
import type { Match } from '../games/simulator/Match';
import type { World } from '../World';
import { Karma } from './Karma';

/**
 * Must stay in rising order of `lastRank`, because the first row that fits is taken: rank 4 passes
 * three rows and gets 10, rank 11 gets nothing.
 */
export const prizes = [
  { rankDisplay: '1st', lastRank: 1, prizeAmount: 250 },
  { rankDisplay: '2nd', lastRank: 2, prizeAmount: 100 },
  { rankDisplay: '3rd', lastRank: 3, prizeAmount: 50 },
  { rankDisplay: '4th-10th', lastRank: 10, prizeAmount: 10 },
];

/** Pays the best of a game when it ends, if anybody has been shown its prizes. */
export class GamePrizes {
  private readonly world: World;
  private readonly promised = new Set<Match>();

  constructor(world: World) {
    this.world = world;
  }

  promise(match: Match): void {
    if (!match.isOver) this.promised.add(match);
  }

  payEnded(): void {
    const { world } = this;
    for (const match of [...this.promised].filter(({ isOver }) => isOver)) {
      // Forgotten before it is paid, so a later call does not pay it again.
      this.promised.delete(match);
      const game = { gameId: match.game.id, sport: match.game.sport };
      for (const { id, rank } of world.of(Karma).boardOf(match)) {
        const prize = prizes.find(({ lastRank }) => rank <= lastRank);
        if (prize)
          world.of(Balances).book(world.accounts.asked(id), prize.prizeAmount, 'Game leaderboard', game);
      }
    }
  }
}
