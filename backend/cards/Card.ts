import type { Account } from '../accounts/Account';
import type { Moment } from './Moment';
import { rarityOf } from './rarities';

/** Only `Cards` changes one. */
export interface Card {
  readonly id: number;
  readonly moment: Moment;
  readonly rarity: number;
  /** 0 for none. */
  readonly prestige: number;
  /** From 1, among the cards of its kind. */
  mintNumber: number;
  readonly createdAt: string;
  owner: Account;
  /** When its owner got it. */
  acquiredAt: string;
  untouchable: boolean;
  /** Promised to a listing or a trade: it cannot be sold or used up meanwhile. */
  isHeld: boolean;
  /** The trait whose slot it fills in its owner's collection. */
  indexTagId?: number;
  isDestroyed?: boolean;
}

/** What a card is to be. */
export interface MintOrder {
  moment: Moment;
  rarity: number;
  prestige?: number;
}

type Kind = Pick<Card, 'moment' | 'rarity' | 'prestige'>;

/** The same for cards that are copies of each other. */
export const kindOf = ({ moment, rarity, prestige }: Kind) =>
  [moment.entityType, moment.entityId, rarity, prestige].join('-');

/** What a card counts for: its crafting energy, its share of a score, and the base of its price. */
export const worthOf = ({ moment, rarity, prestige }: Kind) =>
  Math.max(1, Math.round(Math.abs(moment.value) * rarityOf(rarity).weight * 3 ** prestige));

export const hasTrait = ({ moment }: Card, tagId: string | number) =>
  moment.traits.some(({ id }) => id === Number(tagId));
