import type { BoostInfo, UserPassRecord } from '../../src/api/records/passes';
import type { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import { SportTypeDisplay } from '../../src/constants/sports/SportDisplay';
import { type Account, briefRecord } from '../accounts/Account';
import { passBackgroundOf, rarityOf } from '../cards/rarities';
import type { Player, Team } from '../directory/Directory';
import { teamWord, withCommas } from '../wording';

export interface Booster {
  rarity: number;
  /** The stat that it raises. */
  statBoostKey: string;
}

/** What the owner may set. */
export interface PassSettings {
  nickname: string | null;
  entityAvatar: string | null;
  userAvatar: string | null;
  isPrivate: boolean;
  commentAvatarEnabled: boolean;
  /** Keeps the owner's cards of the player or team too. */
  untouchable: boolean;
  booster: Booster | null;
  /** In place of its level's. */
  backgroundSource: string | null;
}

/** One person's pass of a player or a team, for one season. Only `Passes` changes one. */
export interface Pass extends PassSettings {
  readonly id: number;
  readonly entityType: ActivityEntities;
  readonly who: Player | Team;
  readonly sport: SportTypes;
  readonly season: number;
  readonly createdAt: string;
  readonly cost: number;
  owner: Account;
  serialNumber: number;
  /** The ratings of the cards that have boosted it, added up. */
  boostPoints: number;
  earned: number;
}

/** By level, from 1: each has the look of that rarity. */
const levels = [
  { from: 0, multiplier: 1, cap: 500 },
  { from: 40, multiplier: 1.2, cap: 1000 },
  { from: 120, multiplier: 1.5, cap: 2000 },
  { from: 300, multiplier: 2, cap: 4000 },
  { from: 700, multiplier: 3, cap: 8000 },
];

export function levelOf({ boostPoints }: Pick<Pass, 'boostPoints'>) {
  const place = levels.findLastIndex(({ from }) => boostPoints >= from);
  return { ...levels[place], level: place + 1, next: levels.at(place + 1)?.from };
}

export const nameOf = (who: Player | Team) => ('position' in who ? who.displayName : who.name) ?? '';

export function boostInfoOf(pass: Pass): BoostInfo {
  const { level, next, multiplier } = levelOf(pass);
  const points = Math.floor(pass.boostPoints);
  return {
    rarityColor: rarityOf(level).color,
    rarityLabel: rarityOf(level).label,
    percentage: next ? Math.floor((100 * points) / next) : 100,
    progressDisplay: next ? `${points}/${next}` : String(points),
    progressQualifier: next ? `to ${rarityOf(level + 1).label}` : 'top level',
    isCardBoosted: pass.booster !== null,
    multiplier: `${multiplier}x`,
  };
}

/** What all passes of a player or a team in a season have in common. */
export function faceOf({
  entityType,
  who,
  sport,
  season,
}: Pick<Pass, 'entityType' | 'who' | 'sport' | 'season'>) {
  return {
    ...{ entityType, sport, season },
    entityId: who.id,
    entity: who,
    label: nameOf(who),
    entityLabel: 'position' in who ? 'Player' : teamWord(sport),
    sportLabel: SportTypeDisplay[sport]?.label ?? sport,
    infoDetail:
      'position' in who ? [who.position, who.jersey && `#${who.jersey}`].filter(Boolean).join(' ') : who.key,
    seasonDisplay: String(season),
  };
}

export function passRecordOf(pass: Pass, viewer: Account | undefined): UserPassRecord {
  const { id, serialNumber, createdAt, cost, owner, untouchable } = pass;
  const { level, cap } = levelOf(pass);
  const isOwn = viewer === owner;
  const isHidden = pass.isPrivate && !isOwn;
  const canOffer = Boolean(viewer) && !isOwn && !untouchable;
  return {
    ...{ id, serialNumber, createdAt, cost, untouchable },
    ...faceOf(pass),
    primaryDisplay: `#${serialNumber}`,
    userId: owner.user.id,
    user: briefRecord(owner),
    isPrivate: pass.isPrivate,
    commentAvatarEnabled: pass.commentAvatarEnabled,
    userAvatar: pass.userAvatar,
    nickname: isHidden ? null : pass.nickname,
    entityAvatar: isHidden ? null : pass.entityAvatar,
    backgroundSource: pass.backgroundSource ?? passBackgroundOf(level),
    // A card shows its earnings and its booster beside the meter.
    boostInfo: pass.boostPoints > 0 || pass.earned > 0 || pass.booster ? boostInfoOf(pass) : undefined,
    earnedDisplay: withCommas(pass.earned),
    earningCapDisplay: `/${withCommas(cap)}`,
    boosterCardInfo: pass.booster ?? undefined,
    canOffer,
    canOfferFull: canOffer,
    showMarketData: true,
  };
}
