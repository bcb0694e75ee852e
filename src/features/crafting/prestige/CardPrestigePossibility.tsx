import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';

interface CardPrestigePossibilityProps {
  /** Stands for its kind. */
  card: EntityCard;
  /** How many the user owns. Read once: from then on the row counts for itself. */
  count: number;
  level: number;
  cardsRequiredToPrestige?: number;
  onCreated: () => void;
  /** The creation was left, as by Android's back button, without saying how many cards it has used up. */
  onCountUnknown: () => unknown;
}

/** One kind of card, with the way to its prestige or to the copies that are missing for one. */
export const CardPrestigePossibility = memo(function CardPrestigePossibility(
  props: CardPrestigePossibilityProps,
) {
  const { card, level, cardsRequiredToPrestige = 0, onCreated, onCountUnknown } = props;
  const [count, setCount] = useState(props.count);
  const missing = cardsRequiredToPrestige - count;

  const findMore = () =>
    Navigation.EntityCardList.Push({ entityType: card.entityType, entityId: card.entityId });
  const create = async () => {
    const result = await ModalStore.Modals.CardPrestigeCreator({ cardId: card.id, level });
    if (!result.confirmed) return void onCountUnknown();
    setCount(Math.max(0, count - result.numCreated * cardsRequiredToPrestige));
    if (result.numCreated > 0) onCreated();
  };

  return (
    <View role="article" style={styles.row} testID="prestige-possibility">
      <EntityCardDisplay card={card} isMinted={false} hideSerial />
      <KivoText bold centered>
        {count} {StringTools.Pluralize({ count, label: 'card' })} owned
      </KivoText>
      <PrimaryButton text={missing > 0 ? 'Find more' : 'Create'} onPress={missing > 0 ? findMore : create} />
      {missing > 0 && (
        <KivoText type="label" color="secondary">
          {missing} more needed
        </KivoText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, paddingTop: 12, paddingBottom: 20 },
});
