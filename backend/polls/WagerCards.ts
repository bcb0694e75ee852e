import type { PassEarning } from '../../src/api/records/cards';
import type { Id } from '../../src/api/records/common';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import { bestPlayers } from '../performances/bestPlayers';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Poll } from './Poll';

const cardsPerSport = 12;
const picksPerSport = 3;

/** The cards that can be put on a pick. Everybody holds the best players of two games that are over. */
export class WagerCards {
  private readonly held: PerAccount<PassEarning[]>;

  constructor(world: World) {
    const matches = [seeded.games.NBA.final, seeded.games.NHL.final].map((game) =>
      world.schedule.asked(game),
    );
    this.held = new PerAccount(() =>
      matches.flatMap((match) =>
        bestPlayers(match)
          .slice(0, cardsPerSport)
          .map(({ player, rating }) => {
            const id = boxScoreIdOf(match.game, player);
            const earnings = Math.max(1, Math.round(rating * 4));
            return {
              id,
              sport: match.game.sport,
              entityType: ActivityEntities.Player,
              entity: player,
              label: player.displayName,
              earnings,
              totalEarnings: earnings,
              performances: [id],
              appliedPollId: null,
            };
          }),
      ),
    );
  }

  of(account: Account): readonly PassEarning[] {
    return this.held.of(account);
  }

  on(poll: Poll, account: Account): PassEarning[] {
    return this.of(account).filter(({ appliedPollId }) => appliedPollId === poll.id);
  }

  remaining(account: Account, sport: SportTypes | undefined): number {
    return (
      picksPerSport - this.of(account).filter((card) => card.sport === sport && card.appliedPollId).length
    );
  }

  remainingDisplay(account: Account, sport: SportTypes | undefined): string {
    const count = this.remaining(account, sport);
    return `${count} card ${count === 1 ? 'pick' : 'picks'} remaining`;
  }

  /** Why these cannot be put on the poll, if so. */
  objection(poll: Poll, account: Account, ids: readonly Id[]): string | undefined {
    if (ids.length === 0) return;
    const cards = this.of(account).filter(({ id }) => ids.includes(id));
    if (!poll.draft.isOnThisDayEligible || cards.length < ids.length)
      return 'That card cannot be applied here.';
    const fresh = cards.filter(({ appliedPollId }) => !appliedPollId);
    const isOver = ({ sport }: PassEarning) =>
      fresh.filter((card) => card.sport === sport).length > this.remaining(account, sport);
    if (fresh.some(isOver)) return 'You have no card picks left in this sport.';
  }

  /** A card that is added leaves the poll that it was on. */
  change(poll: Poll, account: Account, added: readonly Id[], removed: readonly Id[]): void {
    for (const card of this.of(account)) {
      if (added.includes(card.id)) card.appliedPollId = poll.id;
      if (removed.includes(card.id) && card.appliedPollId === poll.id) card.appliedPollId = null;
    }
  }
}
