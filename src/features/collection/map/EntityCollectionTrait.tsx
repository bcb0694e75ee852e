import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CollectionMapTrait } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { CardTraitDisplay } from '@/shared/cards/CardTraitDisplay';
import { DotBadge } from '@/ui/badges/DotBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface EntityCollectionTraitProps extends CollectionKey {
  trait: CollectionMapTrait;
  categoryTraits: CollectionMapTrait[];
  categoryLabel: string;
  collectingCategoryId: Id;
  canManage?: boolean;
  onRefresh: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One slot. Its dot is red where a card could fill it, and plain where a better card could. */
export const EntityCollectionTrait = memo(function EntityCollectionTrait(props: EntityCollectionTraitProps) {
  const { trait, onRefresh, style, ...slot } = props;
  const { id, label, card, hasAvailableCard, hasHigherValue } = trait;
  const { backgroundBorder, inverseBackground } = useContext(ThemeContext);
  const hasDot = hasAvailableCard && (!card || hasHigherValue);

  const open = async () => {
    await ModalStore.Modals.CardCollectionTrait({ ...slot, tagId: id, label });
    onRefresh();
  };

  return (
    <KivoTouchable aria-label={label} hitSlop={null} onPress={open} style={[styles.slot, style]}>
      <View style={styles.circle}>
        <CardTraitDisplay trait={trait} isActive={Boolean(card)} />
        {hasDot ? (
          <DotBadge border={backgroundBorder} style={[styles.dot, hasHigherValue && inverseBackground]} />
        ) : null}
      </View>
      <KivoText type="timestamp" color={card ? null : 'secondary'} bold={Boolean(card)} centered>
        {label}
      </KivoText>
      <View style={styles.card}>
        {card?.team ? <TeamImage team={card.team} size={11} /> : null}
        {card?.entityLabel ? (
          <KivoText type="fine" color="secondary">
            {card.entityLabel}
          </KivoText>
        ) : null}
      </View>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  slot: { alignItems: 'center', paddingHorizontal: 2, paddingTop: 4, paddingBottom: 8 },
  circle: { marginBottom: 4 },
  dot: { top: 2, right: 2 },
  card: { ...StyleConstants.Row, gap: 3, height: 15 },
});
