/*
 * Turns a mint order or an owned card into the record that the client shows. previewOf fills in
 * what follows from the moment, the rarity and the prestige alone, and cardRecordOf spreads that
 * result and adds the owner, the mint number and what the viewer may do with the card. Those
 * permissions are worked out anew on each call, so a record made for one viewer does not fit
 * another.
 */
import type { EntityCard, UnmintedCard } from '../../src/api/records/cards';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import type { Passes } from '../passes/Passes';
import { seasonOf } from '../wording';
import { type Card, type MintOrder, worthOf } from './Card';
import { lookOf } from './rarities';

/**
 * Indexed by prestige, so 2 reads "II". Past 5 there is no entry, and prestigeDisplay stays
 * undefined.
 */
const numerals = ['', 'I', 'II', 'III', 'IV', 'V'];

/** A card as it is shown before anybody owns it. */
export function previewOf({ moment, rarity, prestige = 0 }: MintOrder): UnmintedCard {
  const { entityType, entityId, sport, season, player, category, traits } = moment;
  return {
    ...lookOf(rarity, prestige),
    entityType,
    entityId,
    sport,
    season,
    seasonDisplay: String(season),
    label: player.displayName,
    collectingCategoryId: category.id,
    collectingCategoryLabel: category.label,
    traits,
    traitLabels: traits.map(({ label }) => label),
    tagIds: traits.map(({ id }) => id),
    infoLabel: seasonOf(sport, season),
    value: moment.value,
    energy: worthOf({ moment, rarity, prestige }),
    prestige,
    prestigeDisplay: numerals[prestige] || undefined,
    primaryPlayer: player,
    secondaryPlayer: moment.secondPlayer,
    // A fighter is their own team.
    team: sport === SportTypes.UFC ? undefined : moment.team,
    // A tournament has no score between two sides.
    displayOverride:
      moment.game.isTournament && entityType === ActivityEntities.PlayerBoxScore ? 'Final' : undefined,
    attributionInfo: moment.attribution,
  };
}

export function cardRecordOf(card: Card, viewer: Account | undefined, passes: Passes): EntityCard {
  const { id, owner, moment, mintNumber, prestige, untouchable, isHeld } = card;
  // The passes are asked only about a card that is not held, so a held one is never
  // entityUntouchable; isAtHand rules it out by isHeld instead.
  const entityUntouchable = !isHeld && passes.keeps(owner, moment);
  const isAtHand = !card.isDestroyed && !isHeld && !entityUntouchable;
  // Compares the objects themselves, not their ids. A visitor without an account is undefined and
  // so owns nothing.
  const isOwn = viewer === owner;
  return {
    ...previewOf(card),
    id,
    userId: owner.user.id,
    user: briefRecord(owner),
    createdAt: card.createdAt,
    entityLabel: `#${mintNumber}`,
    prestigeMintNumberDisplay: prestige > 0 ? `Prestige mint #${mintNumber}` : undefined,
    indexTagId: card.indexTagId,
    abilities: card.indexTagId ? [{ icon: 'trophy' }] : [],
    untouchable,
    entityUntouchable,
    // Its own lock does not hide "List": the client asks for it to be removed first.
    canList: isOwn && isAtHand,
    canQuickSell: isOwn && isAtHand && !untouchable,
    canOffer: Boolean(viewer) && !isOwn && isAtHand && !untouchable,
    showMarketData: true,
    hasPlayerPass: Boolean(viewer && passes.holding(viewer, moment).some(({ who }) => who === moment.player)),
  };
}
