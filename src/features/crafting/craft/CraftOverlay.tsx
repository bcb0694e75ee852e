/*
 * Carries the reveal in a layer that starts one window height down and springs into place on
 * mount. Success just swaps what the layer shows; failure sends it back down, and once it has
 * arrived there nothing is rendered. An instance serves one craft, as hasLeft is never set back.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { MovingView } from '@/platform/motion/MovingView';
import { AnimationTools } from '@/ui/AnimationTools';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CardCraftMinter } from './CardCraftMinter';
import type { Craft } from './Craft';

/** The reveal of one craft. It slides up over the form and stays, unless the craft fails. */
export const CraftOverlay = observer(function CraftOverlay({ craft }: { craft: Craft }) {
  const { offer, reward } = craft;
  const hasFailed = !craft.isCrafting && !reward;
  const [offset] = useState(() => new Animated.Value(WindowStore.Height));
  const [hasLeft, setHasLeft] = useState(false);

  // Runs on mount and then only when hasFailed changes, so the arrival of a reward does not
  // restart the spring.
  useEffect(() => {
    const away = { toValue: WindowStore.Height, callback: () => setHasLeft(true) };
    AnimationTools.SpringToValue(offset, hasFailed ? away : { toValue: 0 });
  }, [offset, hasFailed]);

  if (hasLeft) return null;
  return (
    <MovingView
      style={[styles.overlay, ThemeStore.Backgrounds.Background]}
      motion={{ transform: [{ translateY: offset }] }}
    >
      <CardCraftMinter item={offer.item} rewardCard={reward?.card} rewardMessage={reward?.message} />
    </MovingView>
  );
});

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, zIndex: 5 } });
