/*
 * Lays out the stage where a pack can still be bought, as one scrolling column. A single
 * `PackDrag` ties its parts together: the currency control arms it, `DraggablePack` follows it,
 * and its `infoMotion` moves the description and the control alike. The drag is given
 * `purchase.mint`, and once that moves the purchase to another step, `PackPurchaseModal` renders
 * another stage in place of this one.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { MovingView } from '@/platform/motion/MovingView';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DraggablePack } from './DraggablePack';
import { PackDrag } from './PackDrag';
import type { PackPurchase } from './PackPurchase';
import { PackPurchaseCurrencyControl } from './PackPurchaseCurrencyControl';

interface PackOfferProps {
  purchase: PackPurchase;
  onPackLayout: (event: LayoutChangeEvent) => void;
}

/** A pack between its description and its price. Each time it is shown, it has to be armed anew. */
export const PackOffer = observer(function PackOffer({ purchase, onPackLayout }: PackOfferProps) {
  const { info } = purchase;
  // The initializer runs once per mount, so re-renders keep the same drag and whether it is armed.
  const [drag] = useState(() => new PackDrag(purchase.mint));
  // Arming alone is not enough. At a cost of 100 a balance of 100 still passes, but if it falls to
  // 99 the pack is disarmed and the column scrolls again.
  const isArmed = drag.isActive && purchase.canOpen;
  return (
    // On a small phone the top-up lies below the fold.
    <ScrollView scrollEnabled={!isArmed} alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <MovingView motion={drag.infoMotion} style={styles.description}>
        {info.description ? (
          <KivoText type="bigBody" centered numberOfLines={null}>
            {info.description}
          </KivoText>
        ) : null}
        {info.secondaryDescription ? (
          <KivoText type="timestamp" color="secondary" centered numberOfLines={null}>
            {info.secondaryDescription}
          </KivoText>
        ) : null}
      </MovingView>
      <DraggablePack info={info} drag={drag} isArmed={isArmed} onLayout={onPackLayout} />
      <PackPurchaseCurrencyControl purchase={purchase} drag={drag} />
    </ScrollView>
  );
});

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: ScreenPadding, paddingTop: ScreenPadding, paddingBottom: 48 },
  description: { gap: 4, paddingHorizontal: ScreenPadding },
});
