/*
 * Offers the recipes of a card set and carries out a craft, which trades cards and currency for
 * one new card. A craft passes through checks, a draw, the payment, the loss of the cards and the
 * minting, in that order. The days of past crafts are kept per account in this object and set the
 * daily limit. Recipes decide the cost, the energy and the lowest rarity, while the given cards
 * decide how good the reward must be.
 */
import { clamp, meanBy, sumBy } from 'es-toolkit';
import type { CraftingOffers, CraftRequirement } from '../../src/api/records/cards';
import { ActivityEntities, CraftingRequirementTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { type Card, hasTrait, worthOf } from '../cards/Card';
import type { CardSet } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { Balances } from '../currency/Balances';
import { sportsDayOf } from '../games/sportsDay';
import { Seasons } from '../seasons/Seasons';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { type Recipe, recipesOf, topPlayerCount } from './recipesOf';

const craftsPerDay = 5;
/**
 * Limits the rating that a craft promises, and is also sent with the offers, so the display and
 * the draw use the same range.
 */
const ratingBounds: [number, number] = [2, 5];
const limitReached = `You have used today's ${craftsPerDay} crafts. Come back tomorrow.`;
const capExceeded = 'That is more energy than this craft can take. Remove a card.';

/**
 * A trait's id is compared as it is, but a category's id is turned into a number first, as the
 * strict comparison would fail on a text.
 */
const fits = ({ type, id }: CraftRequirement, card: Card) =>
  type === CraftingRequirementTypes.Trait ? hasTrait(card, id) : card.moment.category.id === Number(id);

/** Turns cards and currency into one new card, a few times a day. */
export class Crafts {
  private readonly world: World;
  /** The day of each craft. */
  private readonly days = new PerAccount<string[]>(() => []);

  constructor(world: World) {
    this.world = world;
  }

  offers(account: Account, set: CardSet): CraftingOffers {
    return {
      items: recipesOf(set).map(({ item }) => item),
      hasCrafts: this.leftToday(account) > 0,
      craftLimitReachedMessage: limitReached,
      energyCapExceededMessage: capExceeded,
      rewardMinRatingBounds: ratingBounds,
      craftIcon: 'pickaxe',
    };
  }

  /**
   * Days are compared as sports days, the same way they are stored, so the limit starts anew when
   * the sports day changes.
   */
  leftToday(account: Account): number {
    const today = sportsDayOf(Date.now());
    return craftsPerDay - this.days.of(account).filter((day) => day === today).length;
  }

  /** Nothing is taken until nothing can be refused any more. */
  craft(account: Account, set: CardSet, craftId: number, given: readonly Card[]): Card {
    const cards = this.world.of(Cards);
    const recipe = recipesOf(set).find(({ item }) => item.id === craftId);
    if (!recipe) throw new Refusal(404, 'There is no such craft.');
    // The general objections to the cards come first; the recipe's own are only looked for when
    // there are none.
    const objection = cards.objection(account, given) ?? this.objection(account, set, recipe, given);
    if (objection) throw new Refusal(400, objection);
    // Drawn before anything is taken, so a draw that throws costs the account nothing.
    const order = cards.draw(this.rewardsOf(set, recipe, given), recipe.leastRarity);
    // Booked before the cards are destroyed: should the booking throw, cards and daily count are
    // still untouched.
    this.world.of(Balances).book(account, -recipe.item.cost, `Crafted: ${recipe.item.label}`);
    cards.destroy(account, given);
    // Counted only now, so a refused craft does not use up one of the day's five.
    this.days.of(account).push(sportsDayOf(Date.now()));
    return cards.mint(account, [order])[0];
  }

  /**
   * Returns the first reason against the craft, or undefined when there is none.
   */
  private objection(account: Account, set: CardSet, { item }: Recipe, given: readonly Card[]) {
    if (this.leftToday(account) <= 0) return limitReached;
    if (given.some(({ moment }) => moment.sport !== set.sport || moment.season !== set.season))
      return `Only ${set.sport} cards of ${set.season} can go into this craft.`;
    // Each requirement is counted on its own, so one card can help to meet several of them.
    const unmet = item.additionalRequirements?.find(
      (requirement) => given.filter((card) => fits(requirement, card)).length < Number(requirement.count),
    );
    if (unmet) return `Requires ${unmet.label}`;
    // Both ends are allowed: energy equal to the required amount or to the cap passes.
    const energy = sumBy(given, worthOf);
    if (energy < item.energyRequired) return 'These cards do not have enough energy.';
    if (energy > item.energyCap) return capExceeded;
  }

  /** The top players' plays of the promised rating. Where they have none that good, the rating is kept. */
  private rewardsOf(set: CardSet, { ranking }: Recipe, given: readonly Card[]) {
    // The mean of the absolute values, rounded down and then clamped. Values of 3, -4 and 4
    // average 3.67 and promise 3; a mean of 1.5 is raised to 2.
    const least = clamp(Math.floor(meanBy(given, ({ moment }) => Math.abs(moment.value))), ...ratingBounds);
    const top = this.world.of(Seasons).rankedLines('players', set, ranking).ranking.slice(0, topPlayerCount);
    // Here the sign counts: given cards add to the promise by their absolute value, but a reward
    // must be a play with a positive value of at least `least`.
    const plays = set.moments.filter(
      ({ entityType, value }) => entityType === ActivityEntities.Play && value >= least,
    );
    const theirs = plays.filter(({ player }) => top.some(({ who }) => who.id === player.id));
    return theirs.length > 0 ? theirs : plays;
  }
}
