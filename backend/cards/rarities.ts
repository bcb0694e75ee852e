import type { EntityCard } from '../../src/api/records/cards';
import type { Random } from '../Random';

interface Rarity {
  /** From 1; higher is rarer. */
  level: number;
  label: string;
  color: string;
  /** Of a hundred cards drawn. */
  share: number;
  /** How many plain cards one of these counts for: in energy, scores and prices. */
  weight: number;
}

export const rarities: readonly Rarity[] = [
  { level: 1, label: 'Common', color: '#8fa3b8', share: 52, weight: 1 },
  { level: 2, label: 'Uncommon', color: '#3fbf7f', share: 26, weight: 2 },
  { level: 3, label: 'Rare', color: '#f08c2e', share: 14, weight: 4 },
  { level: 4, label: 'Epic', color: '#b366ff', share: 6, weight: 10 },
  { level: 5, label: 'Legendary', color: '#ffd23f', share: 2, weight: 25 },
];

export const rarityOf = (level: number): Rarity => rarities[level - 1];

/** A level, by lot. */
export function drawRarity(random: Random, least = 1): number {
  const shares = rarities.filter(({ level }) => level >= least).map(({ level, share }) => [level, share]);
  return Number(random.weighted(Object.fromEntries(shares)));
}

const pictureOf = (folder: string, key: string) => `assets/${folder}/default/large/${key.toLowerCase()}.webp`;

export const passBackgroundOf = (level: number) => pictureOf('passbackgrounds', rarityOf(level).label);

/** The fields that give a card or a booster its look. */
export function lookOf(
  level: number,
  prestige = 0,
): Pick<EntityCard, 'rarity' | 'rarityLabel' | 'rarityColor' | 'design'> {
  const { label, color } = rarityOf(level);
  return {
    rarity: level,
    rarityLabel: label,
    rarityColor: color,
    design: {
      background: pictureOf('cardbackgrounds', label),
      backgroundFlair: prestige > 0 ? pictureOf('cardflairs', 'prestige') : undefined,
      trait: pictureOf('cardtraits', label),
    },
  };
}
