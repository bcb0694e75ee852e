/*
 * Derives three crafts from a card set, each dearer and with a higher least rarity than the one
 * before. The requirements come from the set's first play category and that category's last trait;
 * where a set has neither, they are left out and the craft remains.
 */
import type { CraftItem } from '../../src/api/records/cards';
import {
  ActivityEntities,
  CraftingRequirementTypes,
  CraftingRewardTypes,
  RankingTypes,
} from '../../src/constants/SharedConstants';
import type { CardSet } from '../cards/CardSet';
import { lookOf } from '../cards/rarities';

export interface Recipe {
  item: CraftItem;
  /** The reward is a play of one of the best players by this ranking. */
  ranking: RankingTypes;
  leastRarity: number;
}

export const topPlayerCount = 25;

/** What can be crafted of a set's play cards, the cheapest first. */
export function recipesOf(set: CardSet): Recipe[] {
  // The category is undefined if the set has none for plays. That passes through both && below,
  // and the flatMap at the end drops the undefined needs.
  const [category] = set.categories(ActivityEntities.Play);
  const trait = category?.traits.at(-1);
  const ofCategory = category && {
    type: CraftingRequirementTypes.CollectingCategory,
    id: category.id,
    count: 2,
    label: `2 cards of ${category.label}`,
  };
  const withTrait = trait && {
    type: CraftingRequirementTypes.Trait,
    id: trait.id,
    count: 1,
    label: `a card with the trait ${trait.label}`,
    traitLabel: trait.label,
  };
  const { TopPlayerWeek, TopPlayerMonth, TopPlayerSeason } = CraftingRewardTypes;
  const { Tertiary, Secondary, Primary } = RankingTypes;
  // The position in this list sets both the id and the least rarity, so inserting or moving a tier
  // changes the ids that the craft route receives.
  const tiers = [
    { span: 'week', type: TopPlayerWeek, ranking: Tertiary, energy: 20, needs: [] },
    { span: 'month', type: TopPlayerMonth, ranking: Secondary, energy: 40, needs: [ofCategory] },
    { span: 'season', type: TopPlayerSeason, ranking: Primary, energy: 80, needs: [withTrait, ofCategory] },
  ];

  return tiers.map(({ span, type, ranking, energy, needs }, index) => {
    // The tiers get the least rarities 2, 3 and 4.
    const leastRarity = index + 2;
    const { rarityLabel, design } = lookOf(leastRarity);
    // Energy of 20, 40 and 80 gives caps of 40, 80 and 160 and costs of 50, 100 and 200. A cost
    // has to come out whole, because Balances refuses to book fractions.
    const item: CraftItem = {
      id: index + 1,
      label: `Star of the ${span}`,
      subLabel: `${rarityLabel} or better`,
      description: `A play by one of the ${span}'s top ${topPlayerCount} players, ${rarityLabel} or better. The cards that you put in are used up.`,
      energyRequired: energy,
      energyCap: energy * 2,
      cost: energy * 2.5,
      reward: { type },
      additionalRequirements: needs.flatMap((need) => need ?? []),
      backgroundSource: design.background,
    };
    return { item, ranking, leastRarity };
  });
}
