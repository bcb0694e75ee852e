/*
 * Lays out entity cards by rarity, performance, number of traits and body, each in full beside its
 * ultra compact form. Most of the cards come from one table, built when the module loads: its
 * outer keys become section titles and its inner keys the labels. The booster and the tiles, which
 * need props of their own, are written out after it.
 */
import { range } from 'es-toolkit';
import { View } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { Sample, Samples, Section } from '@/gallery/Sample';
import {
  awayTeam,
  boosterOf,
  cardOf,
  foil,
  homeTeam,
  performanceCardOf,
  rarities,
  traits,
} from '@/gallery/sampleCards';
import { longText, player, user } from '@/gallery/sampleData';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { EntityBoosterCardDisplay } from '@/shared/cards/EntityBoosterCardDisplay';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';

/**
 * Taken from the default card so that the overrides below can extend it; passing `label` alone
 * would lose its other fields.
 */
const { attributionInfo } = cardOf();
const secondaryPlayer = {
  ...player,
  id: 30102,
  avatar: 'player30102',
  firstName: 'Theo',
  lastName: 'Okafor',
};
/**
 * The 38 yards gained are repeated in the label `38 yd catch` below: change both together.
 */
const down = { down: 3, distanceToGo: 7, yardsToEndzone: 62, totalYardsGained: 38 };

/**
 * Labels are object keys, so a repeated one would replace the earlier card. In `Performances` the
 * trait count is the index plus one: the first rarity has one trait, the second two. `Traits` runs
 * from 0 to 6 and starts the rarities again after five, so 5 takes `rarities[0]` and 6 takes
 * `rarities[1]`. `slice` stops at the end of the list, so the labels hold as long as there are six
 * traits or more. The locked card spreads its old `design` first, to replace the flair and keep
 * the rest.
 */
const sections: Record<string, Record<string, EntityCard>> = {
  Rarities: Object.fromEntries(rarities.map((look) => [look.rarityLabel, cardOf(look)])),
  Performances: Object.fromEntries(
    rarities.map((look, index) => [
      look.rarityLabel,
      performanceCardOf({ ...look, traits: traits.slice(0, index + 1) }),
    ]),
  ),
  Traits: Object.fromEntries(
    range(7).map((count) => [
      `traits: ${count}`,
      cardOf({ ...rarities[count % 5], traits: traits.slice(0, count) }),
    ]),
  ),
  Bodies: {
    'two players, pass owned': cardOf({
      secondaryPlayer,
      hasPlayerPass: true,
      abilities: [{ icon: 'trophy' }],
    }),
    football: cardOf({
      ...rarities[1],
      sport: SportTypes.NFL,
      collectingCategoryLabel: 'Passes',
      infoLabel: 'NFL 2025',
      secondaryPlayer,
      attributionInfo: { ...attributionInfo, ...down, label: '38 yd catch' },
    }),
    teams: cardOf({
      primaryPlayer: undefined,
      team: homeTeam,
      opponentTeam: awayTeam,
      displayOverride: 'Final',
    }),
    'prestiged and locked': cardOf({
      ...rarities[3],
      design: { ...rarities[3].design, backgroundFlair: foil },
      prestige: 2,
      prestigeDisplay: 'II',
      untouchable: true,
    }),
    'long texts': cardOf({
      traits,
      collectingCategoryLabel: longText,
      user: { ...user, userName: 'the_longest_name_there_is' },
      primaryPlayer: { ...player, lastName: longText },
      attributionInfo: { ...attributionInfo, label: longText },
    }),
    'of a newer kind': cardOf({ ...rarities[0], entityType: ActivityEntities.TeamBoxScore, value: 0 }),
  },
};

/**
 * For the viewed slot, `indexTagId` and `viewingIndexTagId` are given the same number; with
 * different ones the tile would stand for another slot.
 */
export function CardSamples() {
  return (
    <Samples>
      {Object.entries(sections).map(([title, cards]) => (
        <Section key={title} title={title}>
          {Object.entries(cards).map(([label, card]) => (
            <Sample key={label} label={label}>
              <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: 8 }}>
                <EntityCardDisplay card={card} />
                <CompactEntityCardDisplay card={card} isUltraCompact />
              </View>
            </Sample>
          ))}
        </Section>
      ))}
      <Section title="Booster">
        <EntityBoosterCardDisplay card={boosterOf()} />
      </Section>
      <Section title="Tiles">
        <Sample label="selected, with energy">
          <CompactEntityCardDisplay card={cardOf()} isSelected showEnergy />
        </Sample>
        <Sample label="booster">
          <CompactEntityCardDisplay card={boosterOf()} isBooster />
        </Sample>
        <Sample label="in the slot that is viewed">
          <CompactEntityCardDisplay card={cardOf(rarities[4])} indexTagId={1} viewingIndexTagId={1} />
        </Sample>
        <Sample label="with its owner">
          <CompactEntityCardDisplay card={performanceCardOf(rarities[1])} showUserInfo />
        </Sample>
      </Section>
    </Samples>
  );
}
