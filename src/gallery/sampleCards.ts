/*
 * Builds sample cards, boosters and passes, together with the rarities, traits and pictures they
 * are made of. The builders return a new, complete record on each call and spread the caller's
 * fields last, so a sample names just what differs. Rarities are the common base: their order
 * gives the rank, and the other tables pick from them by index, so moving one changes the look of
 * traits, cards, boosters and passes.
 */
import type { BoosterCard, CardTrait, EntityCard } from '@/api/records/cards';
import type { UserPassRecord } from '@/api/records/passes';
import { ActivityEntities } from '@/constants/SharedConstants';
import { topStatsOf } from './sampleBoxScores';
import { player, team, user } from './sampleData';

/**
 * Lowercases the key, so a rarity's label can be used as it is: 'Rare' in cardbackgrounds gives
 * assets/cardbackgrounds/default/large/rare.webp.
 */
const picture = (folder: string, key: string) => `assets/${folder}/default/large/${key.toLowerCase()}.webp`;

/** As the backend has them. */
export const rarities = Object.entries({
  Common: '#8fa3b8',
  Uncommon: '#3fbf7f',
  Rare: '#f08c2e',
  Epic: '#b366ff',
  Legendary: '#ffd23f',
}).map(([rarityLabel, rarityColor], index) => ({
  rarity: index + 1,
  rarityLabel,
  rarityColor,
  design: { background: picture('cardbackgrounds', rarityLabel), trait: picture('cardtraits', rarityLabel) },
}));

export const foil = picture('cardflairs', 'prestige');

/**
 * Colours run from the highest rarity down and start over after five: index 0 takes rarities[4],
 * Legendary, index 4 takes Common, and index 5 is Legendary again. The modulo keeps a longer list
 * within the five rarities.
 */
export const traits: CardTrait[] = Object.entries({
  moneyBill: 'Game winner',
  alarmClock: 'Buzzer beater',
  wave: 'Step-back',
  cookie: 'Pickpocket',
  peoplePulling: 'Teamwork',
  hundredPoints: 'Deep',
}).map(([iconName, label], index) => ({
  id: index + 1,
  label,
  iconName,
  rarityColor: rarities[4 - (index % 5)].rarityColor,
}));

export const homeTeam = { ...team, name: 'Aldport Anchors' };
export const awayTeam = { ...team, id: 102, key: 'MRL', abbr: 'MRL', avatar: 'nbamrl', name: 'Marlow Foxes' };

const createdAt = '2025-03-01T20:00:00Z';
/**
 * Shared by plays and performances. The home side wins by one, which fits a three at 0:02 by team
 * 101.
 */
const score = {
  homeTeam,
  awayTeam,
  homeTeamId: 101,
  awayTeamId: 102,
  homeTeamScore: 102,
  awayTeamScore: 101,
};

/**
 * The rarity's fields come from one spread, so label, colour and design agree. Whoever overrides
 * the rarity should spread a whole entry of rarities, or the old design stays. The override is
 * shallow: an attributionInfo given by the caller replaces the score, clock and points together.
 */
export const cardOf = (fields?: Partial<EntityCard>): EntityCard => ({
  id: 1,
  userId: user.id,
  user,
  createdAt,
  entityType: ActivityEntities.Play,
  entityId: 5001_0005,
  sport: player.sport,
  ...rarities[2],
  collectingCategoryId: 1,
  collectingCategoryLabel: 'Threes',
  traits: traits.slice(0, 2),
  infoLabel: 'NBA 2025',
  entityLabel: '#12',
  value: 8.4,
  energy: 34,
  primaryPlayer: player,
  attributionInfo: {
    ...score,
    label: "28' step-back three",
    teamId: 101,
    points: 3,
    display: { clock: { period: 'Q4', time: '0:02' } },
  },
  ...fields,
});

/**
 * Goes through cardOf and replaces its attributionInfo, so the clock and points of the play are
 * gone and the stats take their place. The caller's fields still come after these values and win
 * over them.
 */
export const performanceCardOf = (fields?: Partial<EntityCard>) =>
  cardOf({
    entityType: ActivityEntities.PlayerBoxScore,
    entityId: 5002_03,
    collectingCategoryLabel: 'Big games',
    team: homeTeam,
    attributionInfo: {
      ...score,
      label: '',
      statValues: topStatsOf({ pts: 41, reb: 12, ast: 9 }),
      dayDisplay: 'Mar 1',
    },
    ...fields,
  });

/**
 * The trait repeats the colour of rarities[3], Epic. Another rarity passed in fields leaves that
 * colour as it is unless traits are passed too.
 */
export const boosterOf = (fields?: Partial<BoosterCard>): BoosterCard => ({
  id: 1,
  createdAt,
  ...rarities[3],
  traits: [{ id: 1, label: 'Points', abbr: 'PTS', rarityColor: rarities[3].rarityColor }],
  boosterTypeLabel: 'Stat booster',
  valueLabel: '+25%',
  label: 'Points',
  description: 'Put it on a player pass. For one game, every point earns a quarter more Zib.',
  infoLabel: 'NBA',
  ...fields,
});

/**
 * Level counts from 1 to 5, one for each rarity. Any other whole number finds no entry, and taking
 * the label from it throws.
 */
export function passOf(level: number, fields?: Partial<UserPassRecord>): UserPassRecord {
  const { rarityLabel, rarityColor } = rarities[level - 1];
  // Each level above the first adds 25 percent: level 1 shows 0/100 and 1x, level 3 shows 50/100
  // and 3x, level 5 shows 100/100 and 5x.
  return {
    id: 1,
    createdAt,
    entityType: ActivityEntities.Player,
    entity: player,
    sport: player.sport,
    label: `${player.firstName} ${player.lastName}`,
    entityLabel: 'Player',
    sportLabel: 'NBA',
    infoDetail: 'PG #7',
    seasonDisplay: '2025',
    user,
    primaryDisplay: '#3',
    backgroundSource: picture('passbackgrounds', rarityLabel),
    boostInfo: {
      rarityLabel,
      rarityColor,
      percentage: 25 * (level - 1),
      progressDisplay: `${25 * (level - 1)}/100`,
      progressQualifier: 'boost',
      multiplier: `${level}x`,
    },
    earnedDisplay: '1,240',
    earningCapDisplay: '/2,000',
    ...fields,
  };
}
