/*
 * Turns an offer and the buyer's consent into a sale. Objections, price and balance are checked
 * first, and a refusal is returned as a message. A game's pack is then charged and put into
 * `Reservations`; other packs, and reservations being opened, have their cards drawn, charged,
 * minted through `Packs` and counted towards the buyer's passes.
 */
import type { BoosterCard, BoostSummaryEntry, MintPackAnswer } from '../../src/api/records/cards';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Cards } from '../cards/Cards';
import { drawRarity, lookOf, rarityOf } from '../cards/rarities';
import { Balances } from '../currency/Balances';
import { Boosters } from '../passes/Boosters';
import { boostInfoOf, nameOf, type Pass, passRecordOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { Random } from '../Random';
import type { World } from '../World';
import { seasonOf } from '../wording';
import type { PackOffer } from './PackOffer';
import { Packs } from './Packs';
import { Reservations } from './Reservations';

export interface Consent {
  /** The price that the buyer saw. */
  cost?: number;
  /**
   * Lets the sale go on at the current price when `cost` differs from it or is absent.
   */
  acceptPriceChanges?: boolean;
}

/**
 * Draws one booster, adds it to those the account holds for the sport and returns its card for the
 * answer. A sport without stats to raise gives none.
 */
function grantBooster(
  world: World,
  account: Account,
  { sport, season }: PackOffer,
  packId: number,
): BoosterCard[] {
  const boosters = world.of(Boosters);
  const stats = boosters.statsOf(sport);
  if (stats.length === 0) return [];
  // Seeded with the pack's id, so the rarity and then the stat follow from it; swapping the two
  // draws would change the results.
  const random = new Random(packId);
  const rarity = drawRarity(random);
  const { type, label } = random.pick(stats);
  const trait = { id: type, label, iconName: 'boltLightning', rarityColor: rarityOf(rarity).color };
  // `of` hands out the held list itself, so pushing to it is what stores the booster.
  boosters.of(account, sport).push({ rarity, statBoostKey: type });
  return [
    {
      ...lookOf(rarity),
      ...{ id: packId, entityType: ActivityEntities.Booster, label, traits: [trait], displayAtIndex: 2 },
      createdAt: new Date().toISOString(),
      boosterTypeLabel: 'Booster',
      valueLabel: `+${rarityOf(rarity).weight}`,
      description: `Put it on a player card, and that earns more for each ${label}.`,
      infoLabel: seasonOf(sport, season),
    },
  ];
}

/**
 * Read through the owner's eyes, after the boost, so the level and meter include the new cards.
 */
function boostSummaryOf(pass: Pass): BoostSummaryEntry {
  const { backgroundSource, earningCapDisplay } = passRecordOf(pass, pass.owner);
  return {
    ...{ backgroundSource, earningCapDisplay },
    entityType: pass.entityType,
    entityId: pass.who.id,
    displayName: nameOf(pass.who),
    boostInfo: boostInfoOf(pass),
  };
}

/** Charges for a pack and opens or reserves it. Whatever can refuse comes before the charge. */
export function sellPack(world: World, account: Account, offer: PackOffer, consent: Consent): MintPackAnswer {
  const { cost, match, reservationId } = offer;
  const balances = world.of(Balances);
  const cards = world.of(Cards);
  if (offer.objection) return { message: offer.objection };
  // Stays undefined when the buyer saw the right price. With an offer at 85 and a consent of 80 it
  // is 85, which is also sent along if the balance then falls short.
  const newCost = cost === consent.cost ? undefined : cost;
  if (newCost !== undefined && !consent.acceptPriceChanges)
    return { message: `The price is now ${cost}.`, newCost };
  const message = balances.objection(account, cost);
  if (message) return { message, newCost };

  // A match without a reservation id means buying; with one, the pack is already paid for and goes
  // on to be opened below.
  if (match && !reservationId) {
    balances.book(account, -cost, `Reserved a pack of ${offer.name}`);
    world.of(Reservations).add(account, match);
    const confirmation = `You paid ${cost} Zib for a pack of ${offer.name}.`;
    const details = 'It waits for you on the Cards tab, and can be opened once the game is over.';
    return { reservation: { header: 'Pack reserved', confirmation, details } };
  }

  const moments = offer.moments();
  // One card for each entry of `leastRarities`, which must not be empty because `Packs.open` reads
  // the first order. Drawing comes before the booking, so an error here leaves the balance as it
  // was.
  const orders = offer.leastRarities.map((least) => cards.draw(moments, least));
  balances.book(account, -cost, offer.entityId ? `${offer.name} Pack` : `${offer.sport} ${offer.name}`);
  if (reservationId) world.of(Reservations).markOpened(reservationId);
  const pack = world.of(Packs).open(account, offer.kind, orders);
  // A pass that several of the cards raise is returned once, with their ratings added up.
  const moved = world.of(Passes).boost(
    account,
    orders.map(({ moment }) => moment),
  );
  return {
    pack: {
      id: pack.id,
      cards: pack.cards.map((card) => cards.record(card, account)),
      boosterCards: offer.hasBooster ? grantBooster(world, account, offer, pack.id) : [],
    },
    boostSummaryInfo: moved.map(boostSummaryOf),
  };
}
