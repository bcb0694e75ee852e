/*
 * Scales a card from nothing to full size on mount, with a haptic impact at the start. The
 * duration comes from the card's rarity and is fixed at the first render, as is the animated
 * value.
 */
import { memo, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { MovingView } from '@/platform/motion/MovingView';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Checked from the top down, so a rarity of 4 takes 2500 ms and anything below 3 takes 1400.
 */
function revealMsOf({ rarity }: EntityCard) {
  if (rarity >= 5) return 3200;
  if (rarity >= 4) return 2500;
  return rarity >= 3 ? 1900 : 1400;
}

/** A new card grows out of nothing, the rarer the slower. Once: each card needs its own mount. */
export const CardMintedDisplay = memo(function CardMintedDisplay({ card }: { card: EntityCard }) {
  const [scale] = useState(() => new Animated.Value(0));
  // Kept from the first card: another card in the same mount would appear at full size, without a
  // reveal.
  const [duration] = useState(() => revealMsOf(card));

  useEffect(() => {
    HapticFeedbackTools.MediumImpact();
    Animated.timing(scale, { toValue: 1, duration, easing: StyleConstants.Easing1, useNativeDriver }).start();
  }, [scale, duration]);

  return (
    <MovingView testID="minted-card" motion={{ transform: [{ scale }] }}>
      <EntityCardDisplay card={card} />
    </MovingView>
  );
});
