/*
 * Keeps for each account the cards it was granted but may not have seen yet. A grant records only
 * a sport and a least rarity; the card is drawn and minted at the first reveal and then stays on
 * its entry, so an entry without a card is one that still waits. Granting and a first reveal both
 * change how many wait, so both end by storing the new count in Unseen and sending it on the
 * person's live topic.
 */
import type { Id } from '../../src/api/records/common';
import { SocketTypes, SportTypes, UserSocketEvents } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import type { Card } from '../cards/Card';
import { Cards } from '../cards/Cards';
import { seeded } from '../seeded';
import { Refusal } from '../server/Refusal';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';

interface Pull {
  id: number;
  sport: SportTypes;
  leastRarity: number;
  card?: Card;
}

/** Cards that were granted to a person, and are minted when they reveal them. */
export class Pulls {
  private readonly world: World;
  private readonly pulls = new PerAccount<Pull[]>(() => []);
  private lastId = 0;

  constructor(world: World) {
    this.world = world;
  }

  seed(): void {
    const mara = this.world.accounts.asked(seeded.users.mara);
    this.grant(mara, SportTypes.NBA);
    this.grant(mara, SportTypes.NFL, 3);
    this.grant(mara, SportTypes.NBA, 5);
  }

  waiting(account: Account): Pull[] {
    return this.pulls.of(account).filter(({ card }) => !card);
  }

  grant(account: Account, sport: SportTypes, leastRarity = 1): void {
    this.lastId += 1;
    this.pulls.of(account).push({ id: this.lastId, sport, leastRarity });
    this.tellCount(account);
  }

  /** Asked again, as after an answer that got lost, it gives the same card. */
  reveal(account: Account, id: Id | undefined): Card {
    // Number(undefined) is NaN, which equals no id, so a missing id ends in the refusal too.
    // Revealed pulls stay in the list, which is what lets a repeated request find its card.
    const pull = this.pulls.of(account).find((each) => each.id === Number(id));
    if (!pull) throw new Refusal(400, 'That pull is not yours.');
    if (!pull.card) {
      const cards = this.world.of(Cards);
      // The minted card has to land on the pull before the count is told, since waiting() goes by
      // that field.
      [pull.card] = cards.mint(account, [cards.draw(pull, pull.leastRarity)]);
      this.tellCount(account);
    }
    return pull.card;
  }

  private tellCount(account: Account): void {
    const count = { cardPullCount: this.waiting(account).length };
    this.world.of(Unseen).set(account, count);
    const to = { topic: account.user.id };
    this.world.live.send(SocketTypes.User, to, UserSocketEvents.CardPullCountUpdated, count);
  }
}
