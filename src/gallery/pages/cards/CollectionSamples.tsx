/*
 * Shows the header of the item shop, the collection controls in three set-ups, and two entries of
 * the shop's feed. The choices for view, ownership and category live in this component's state and
 * go back into the controls as props. The remaining callbacks just report what they were given in
 * a toast. The feed entries are fixed data.
 */
import { useState } from 'react';
import type { ShopFeedItem } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { ItemShopScreenHeader } from '@/features/packs/ItemShopScreenHeader';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { EntityCollectionShopFeedItem } from '@/shared/cards/packs/EntityCollectionShopFeedItem';
import type { OverallView } from '@/shared/cards/viewer/CollectionFilter';
import { EntityCollectionControls } from '@/shared/cards/viewer/EntityCollectionControls';

/**
 * The id is the label in lower case: `Recent` gives `recent`. The starting values of the states
 * below must follow this to match an option.
 */
const optionsOf = (...labels: string[]) => labels.map((label) => ({ id: label.toLowerCase(), label }));
const tell = (choice: object) => ToastStore.Info({ message: JSON.stringify(choice) });

const cardsOf = (...rarities: string[]) =>
  rarities.map((rarity) => ({ bgSource: `assets/cardbackgrounds/default/large/${rarity}.webp` }));
/**
 * The user name doubles as the id, so the two users need different names.
 */
const [mara, theo] = ['mara', 'theo_of_the_frozen_north'].map((userName) => ({ id: userName, userName }));
/**
 * 3,600,000 ms make one hour, counted back from when the module loads.
 */
const createdAt = new Date(Date.now() - 3_600_000).toISOString();
/**
 * The two entries have different shapes: a pack has one user and its cards, a trade has two sides
 * with a user and cards each, and here boosters on the `from` side.
 */
const activities: ShopFeedItem[] = [
  {
    id: 1,
    type: 'mintpack',
    createdAt,
    user: mara,
    display: 'opened a pack',
    cards: cardsOf('common', 'rare', 'epic'),
  },
  {
    ...{ id: 2, type: 'trade', createdAt, display: 'made a trade' },
    to: { user: mara, cards: cardsOf('legendary') },
    from: { user: theo, cards: cardsOf('rare', 'uncommon'), boosters: cardsOf('epic') },
  },
];

/**
 * `view` is shared by the three controls through `sort`, so sorting in one changes the others too.
 * `overallView` and `category` each belong to a single control. The rarity is fixed at `rare`:
 * choosing another brings a toast and leaves the control as it was.
 */
export function CollectionSamples() {
  const [overallView, setOverallView] = useState<OverallView>('owned');
  const [view, setView] = useState<Id>('recent');
  const [category, setCategory] = useState<Id>('all');
  const sort = {
    view,
    viewOptions: optionsOf('Recent', 'Rarity'),
    onViewChange: ({ value }: { value: Id }) => setView(value),
  };
  return (
    <Samples>
      <ItemShopScreenHeader showEarningsIcon />
      <Section title="Controls">
        <Sample isWide label="Of a collection">
          <EntityCollectionControls
            {...sort}
            sport={SportTypes.NBA}
            overallView={overallView}
            onOverallViewChange={({ value }) => setOverallView(value)}
            rarity="rare"
            rarityOptions={optionsOf('All', 'Common', 'Rare')}
            onFilterChange={tell}
            count={1234}
            onSettingsPress={() => tell({ settings: true })}
          />
        </Sample>
        <Sample isWide label="By category, without a filter">
          <EntityCollectionControls
            {...sort}
            collectingCategoryId={category}
            categoryOptions={optionsOf('All', 'Threes', 'Defense')}
            onCategoryChange={({ value }) => setCategory(value)}
            count={12}
            countIcon="certificate"
            hideFilter
          />
        </Sample>
        <Sample isWide label="With a fixed filter">
          <EntityCollectionControls
            {...sort}
            filter={{ label: 'Maximilian Featherstonehaugh' }}
            isDisabled
            count={3}
          />
        </Sample>
      </Section>
      {activities.map((item) => (
        <EntityCollectionShopFeedItem key={item.id} item={item} />
      ))}
    </Samples>
  );
}
