/*
 * Dims a card and labels it 'Sold' or 'Listed', or renders nothing if it is neither. `markOf` is
 * called during the observer's render, so a change to what it observes in the two stores redraws
 * the overlay without any new props.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { GoneCardStore } from '@/models/cards/GoneCardStore';
import { ListedCardStore } from '@/models/cards/ListedCardStore';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';

interface CardActionOverlayProps {
  cardId: Id;
  compact?: boolean;
}

/**
 * Being gone outranks being listed: a card found in both stores reads 'Sold'.
 */
function markOf(cardId: Id) {
  if (GoneCardStore.TimesGone(cardId) > 0) return { icon: 'checkmark', label: 'Sold' } as const;
  return ListedCardStore.Has(cardId) ? ({ icon: 'bank', label: 'Listed' } as const) : null;
}

/** Lies over a card that was sold or listed, and so also keeps its menu shut. */
export const CardActionOverlay = observer(function CardActionOverlay(props: CardActionOverlayProps) {
  const { cardId, compact } = props;
  const mark = markOf(cardId);
  if (!mark) return null;
  return (
    <View style={[styles.overlay, compact && styles.compact]}>
      <Icon name={mark.icon} size={compact ? 16 : 24} fill={DefaultColors.White} />
      <KivoText type={compact ? 'label' : 'heading4'} color="white" bold>
        {mark.label}
      </KivoText>
    </View>
  );
});

/**
 * The negative inset extends the shade 4 points past the parent on every side. `compact` is
 * applied later in the style array, so its radius of 10 replaces the 16.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: -4,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  compact: { borderRadius: 10 },
});
