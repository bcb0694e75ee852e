import { chunk, groupBy, orderBy } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import type { Account } from '../accounts/Account';
import { type Card, kindOf, worthOf } from '../cards/Card';
import type { SetKey } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

export const copiesPerPrestige = 3;
export const prestigeLevels = [1, 2, 3];

/** Copies of one level become one card of the next. Locked and listed cards take no part. */
export class Prestige {
  private readonly cards: Cards;

  constructor(world: World) {
    this.cards = world.of(Cards);
  }

  /** What a person can put into cards of a level, kind by kind: those with the most copies first. */
  kinds(owner: Account, key: SetKey, level: number): Card[][] {
    if (!prestigeLevels.includes(level)) throw new Refusal(400, 'There is no such prestige level.');
    const usable = this.cards
      .of(owner, key)
      .filter((card) => card.prestige === level - 1 && !this.cards.objection(owner, [card]));
    // Who takes the first ones keeps the card in a slot, and the lowest serials.
    const ordered = orderBy(usable, [(card) => Boolean(card.indexTagId), 'mintNumber'], ['asc', 'desc']);
    const kinds = Object.values(groupBy(ordered, kindOf));
    return orderBy(kinds, ['length', ([card]) => worthOf(card), ([card]) => kindOf(card)], ['desc']);
  }

  /** The card that names the kind may have been used up since. */
  copiesOf(owner: Account, cardId: Id, level: number): Card[] {
    const card = this.cards.find(cardId);
    if (!card) throw new Refusal(404, 'There is no such card.');
    return this.kinds(owner, card.moment, level).find(([copy]) => kindOf(copy) === kindOf(card)) ?? [];
  }

  create(owner: Account, copies: readonly Card[], level: number): Card {
    const [first] = copies;
    if (copies.length !== copiesPerPrestige || copies.some((copy) => kindOf(copy) !== kindOf(first)))
      throw new Refusal(400, `A prestige takes ${copiesPerPrestige} copies of one card.`);
    if (!prestigeLevels.includes(level) || first.prestige !== level - 1)
      throw new Refusal(400, 'These cards do not make a card of that level.');
    const slot = copies.find(({ indexTagId }) => indexTagId)?.indexTagId;
    this.cards.destroy(owner, copies);
    const [card] = this.cards.mint(owner, [{ moment: first.moment, rarity: first.rarity, prestige: level }]);
    if (slot) this.cards.fillSlot(card, slot);
    return card;
  }

  /** Every full set of copies that a person has. */
  sets(owner: Account, key: SetKey, level: number): Card[][] {
    return this.kinds(owner, key, level)
      .flatMap((copies) => chunk(copies, copiesPerPrestige))
      .filter(({ length }) => length === copiesPerPrestige);
  }
}
