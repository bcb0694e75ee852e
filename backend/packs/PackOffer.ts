import type { CardPack, PackPurchaseInfo } from '../../src/api/records/cards';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Moment } from '../cards/Moment';
import type { Match } from '../games/simulator/Match';
import { packArt } from '../media/drawPack';
import { seasonOf } from '../wording';

/** A pack as one person can have it now. */
export interface PackOffer {
  kind: string;
  sport: SportTypes;
  season: number;
  name: string;
  description: string;
  cost: number;
  /** For each card, the level that it has at least. */
  leastRarities: readonly number[];
  /** What its cards are drawn from. */
  moments(): readonly Moment[];
  hasBooster?: boolean;
  /** Its price rises with each one sold. */
  isCostDynamic?: boolean;
  /** Asks before it opens. */
  isWarned?: boolean;
  /** Why it cannot be had. */
  objection?: string;
  entityId?: number;
  /** Of a game's pack, which is reserved first and opened with its `reservationId`. */
  match?: Match;
  reservationId?: number;
}

const goldDebris = ['#ffd23f', '#b8860b', '#fff3c4', '#7a5200'];

export function packRecordOf(offer: PackOffer): CardPack {
  const { kind, sport, season, entityId, reservationId } = offer;
  return {
    ...{ packIdentifer: kind, sport, season, entityId, reservationId },
    ...packArt(sport, kind),
    gameId: offer.match?.game.id,
    displayLabel: offer.name,
    detailLabel: seasonOf(sport, season),
    headerLabel: reservationId
      ? 'RESERVED'
      : `${offer.leastRarities.length} CARDS${offer.hasBooster ? ' + BOOSTER' : ''}`,
    // This label keeps its place on a shrunken pack, where it would lie on the edge of the art's band.
    design: { headerStyle: { top: 42 } },
  };
}

export function purchaseInfoOf(offer: PackOffer, isWeb: boolean): PackPurchaseInfo {
  const { cost, description, isCostDynamic } = offer;
  const verb = offer.match && !offer.reservationId ? 'reserve' : 'open';
  return {
    ...packRecordOf(offer),
    ...{ cost, description, isCostDynamic },
    secondaryDescription: 'Any card can be Legendary.',
    mintWarning: offer.isWarned ? { header: `Open ${offer.name}` } : undefined,
    purchaseDisabledMessage: offer.objection,
    confirmCallToAction: cost > 0 ? 'Buy pack' : 'Open pack',
    callToAction: `${isWeb ? 'Press' : 'Drag'} the pack to ${verb}`,
    callToActionSubtext: isCostDynamic ? 'The price rises with each one sold.' : undefined,
    design: offer.kind === 'premium' ? { debrisColors: goldDebris } : undefined,
  };
}
