import { EventEmitter } from 'node:events';
import { countBy, groupBy, sortBy } from 'es-toolkit';
import type { EntityCard } from '../../src/api/records/cards';
import type { Id } from '../../src/api/records/common';
import type { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { sportsByNumber } from '../games/gameIds';
import { playedSports } from '../games/simulator/createMatch';
import type { Game } from '../games/simulator/played';
import { listOf } from '../listOf';
import { Passes } from '../passes/Passes';
import { Random } from '../Random';
import { Seasons } from '../seasons/Seasons';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { type Card, hasTrait, kindOf, type MintOrder } from './Card';
import { CardSet, collectedGames, type SetKey } from './CardSet';
import { cardRecordOf } from './cardRecordOf';
import type { Moment } from './Moment';
import { drawRarity } from './rarities';
import { seedCards } from './seedCards';

const idsPerSet = 100_000;
const setsPerSport = 10;

/** Who owns which card: the only place that mints, moves or destroys one. A set is made when it is first asked for. */
export class Cards {
  /** A card has left this owner, to another or for good. */
  readonly events = new EventEmitter<{ left: [card: Card, formerOwner: Account] }>();
  private readonly world: World;
  private readonly random: Random;
  private readonly sets = new Map<number, CardSet>();
  private readonly momentCounts = new Map<string, number>();
  private readonly mintCounts = new Map<string, number>();

  constructor(world: World) {
    this.world = world;
    this.random = new Random(world.seed);
  }

  set({ sport, season }: SetKey): CardSet {
    if (!playedSports.includes(sport)) throw new Refusal(404, `There are no ${sport} cards`);
    const seasons = this.world.of(Seasons);
    const year = seasons.yearOf(season);
    const number = (sportsByNumber.indexOf(sport) + 1) * setsPerSport + seasons.years.indexOf(year);
    const known = this.sets.get(number);
    if (known) return known;
    const set = new CardSet(this.world, sport, year, number * idsPerSet + 1);
    this.sets.set(number, set);
    seedCards(this.world, set, (owner, order, createdAt) => this.add(owner, order, createdAt));
    for (const copies of Object.values(groupBy(set.minted, kindOf))) {
      for (const [place, card] of sortBy(copies, ['createdAt']).entries()) card.mintNumber = place + 1;
    }
    return set;
  }

  /** Oldest first. */
  of(owner: Account, key: SetKey & { entityType?: string }): Card[] {
    return this.set(key).cards.filter(
      (card) => card.owner === owner && card.moment.entityType === (key.entityType ?? card.moment.entityType),
    );
  }

  /** Everybody's cards of one play or performance. */
  mintedFrom(key: SetKey & { entityType: string; entityId: Id }): Card[] {
    return this.set(key).cards.filter(
      ({ moment }) => moment.entityType === key.entityType && moment.entityId === Number(key.entityId),
    );
  }

  /** How many cards there are of a play or a performance. Only a game that a set begins with waits for the set. */
  countOf({ id, sport }: Game, entityType: ActivityEntities, entityId: Id): number {
    const { years } = this.world.of(Seasons);
    const season = years.find((year) => collectedGames(this.world, sport, year).includes(id));
    if (season) this.set({ sport, season });
    return this.momentCounts.get(`${entityType} ${entityId}`) ?? 0;
  }

  /** The set whose range of ids holds this one. */
  setOf(id: Id | undefined): CardSet | undefined {
    const number = Math.floor(Number(id) / idsPerSet);
    const sport: SportTypes | undefined = sportsByNumber[Math.floor(number / setsPerSport) - 1];
    const season = this.world.of(Seasons).years[number % setsPerSport];
    return sport && season ? this.set({ sport, season }) : undefined;
  }

  /** Also one that has been destroyed. */
  find(id: Id | undefined): Card | undefined {
    const set = this.setOf(id);
    return set?.minted[Number(id) - set.firstId];
  }

  /** The card that a request names; with an owner, it must be theirs. */
  asked(id: Id | undefined, owner?: Account): Card {
    const card = this.find(id);
    if (!card || card.isDestroyed) throw new Refusal(404, 'There is no such card.');
    if (owner && card.owner !== owner) throw new Refusal(403, 'That card is not yours.');
    return card;
  }

  /** The cards that a request wants to use up. One that is gone already is left for `objection` to tell of. */
  handedIn(ids: readonly Id[] | undefined): Card[] {
    return listOf(ids).map((id) => this.find(id) ?? this.asked(id));
  }

  /** Something to mint, by lot: from the set, or from the moments given, such as `momentsOf(match)`. */
  draw(from: SetKey | readonly Moment[], leastRarity = 1): MintOrder {
    const moments = 'sport' in from ? this.set(from).moments : from;
    if (moments.length === 0) throw new Refusal(400, 'There is nothing to make a card of yet.');
    return { moment: this.random.pick(moments), rarity: drawRarity(this.random, leastRarity) };
  }

  mint(owner: Account, orders: readonly MintOrder[]): Card[] {
    const cards = orders.map((order) => this.add(owner, order, new Date().toISOString()));
    this.count(owner, cards.length);
    return cards;
  }

  /** Its lock, its hold and its slot stay behind. */
  transfer(card: Card, to: Account): void {
    const from = card.owner;
    const acquiredAt = new Date().toISOString();
    Object.assign(card, { owner: to, acquiredAt, untouchable: false, isHeld: false, indexTagId: undefined });
    this.count(from, -1);
    this.count(to, 1);
    this.events.emit('left', card, from);
  }

  /** All of them, or none if the owner is not free to part with one. */
  destroy(owner: Account, cards: readonly Card[]): void {
    const objection = this.objection(owner, cards);
    if (objection) throw new Refusal(400, objection);
    for (const card of cards) {
      Object.assign(card, { isDestroyed: true, indexTagId: undefined });
      this.countOnMoment(card.moment, -1);
      this.events.emit('left', card, owner);
    }
    this.count(owner, -cards.length);
  }

  /** Keeps a card for a listing or a trade, until it is transferred or released. */
  hold(owner: Account, card: Card): void {
    const objection = this.objection(owner, [card]);
    if (objection) throw new Refusal(400, objection);
    card.isHeld = true;
  }

  release(card: Card): void {
    card.isHeld = false;
  }

  setUntouchable(card: Card, untouchable: boolean): void {
    card.untouchable = untouchable;
  }

  /** The card leaves the slot that it filled, and so does the one that filled this. */
  fillSlot(card: Card, tagId: number): void {
    if (!hasTrait(card, tagId)) throw new Refusal(400, 'That card does not have this trait.');
    const { category } = card.moment;
    for (const other of this.of(card.owner, card.moment)) {
      if (other.moment.category.id === category.id && other.indexTagId === tagId)
        other.indexTagId = undefined;
    }
    card.indexTagId = tagId;
  }

  /** Why this person cannot sell, list or use up these cards, if so. */
  objection(account: Account, cards: readonly Card[]): string | undefined {
    const which = cards.length === 1 ? 'That card' : 'One of those cards';
    if (cards.some((card) => card.isDestroyed || card.owner !== account)) return `${which} is not yours.`;
    if (Object.values(countBy(cards, ({ id }) => id)).some((times) => times > 1))
      return 'A card counts only once.';
    if (cards.some((card) => this.isLocked(card))) return `${which} is untouchable.`;
    if (cards.some(({ isHeld }) => isHeld)) return `${which} is on the marketplace.`;
  }

  /** By itself, or by its owner's untouchable pass of its player or team. A lock that comes later frees no held card. */
  isLocked(card: Card): boolean {
    if (card.isHeld) return false;
    return card.untouchable || this.world.of(Passes).keeps(card.owner, card.moment);
  }

  record(card: Card, viewer: Account | undefined): EntityCard {
    return cardRecordOf(card, viewer, this.world.of(Passes));
  }

  private add(owner: Account, { moment, rarity, prestige = 0 }: MintOrder, createdAt: string): Card {
    const set = this.set(moment);
    const kind = kindOf({ moment, rarity, prestige });
    const mintNumber = (this.mintCounts.get(kind) ?? 0) + 1;
    this.mintCounts.set(kind, mintNumber);
    const card: Card = {
      ...{ id: set.firstId + set.minted.length, moment, rarity, prestige, mintNumber, createdAt },
      ...{ owner, acquiredAt: createdAt, untouchable: false, isHeld: false },
    };
    set.minted.push(card);
    this.countOnMoment(moment, 1);
    return card;
  }

  /** Every device hears of it, also the one that asked: no answer tells the count. */
  private count(account: Account, change: number): void {
    this.world.accounts.change({ account }, { cardCount: (account.user.cardCount ?? 0) + change });
  }

  private countOnMoment({ entityType, entityId }: Moment, change: number): void {
    const key = `${entityType} ${entityId}`;
    this.momentCounts.set(key, (this.momentCounts.get(key) ?? 0) + change);
  }
}
