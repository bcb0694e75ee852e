/*
 * Draws the sell and cancel buttons while the given selling mode is on, and nothing otherwise. It
 * keeps no state: the button text follows the observed picks, and both presses go straight to the
 * mode's own methods.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { BulkQuickSell } from './BulkQuickSell';

/**
 * The row's gap is 16, so the 8 added at the facing side of each button makes the two touch areas
 * meet without overlapping.
 */
const BulkHitSlop = { top: 8, left: 8, bottom: 8, right: 8 };

/** Float over the foot of a collection while cards are being picked for sale. */
export const BulkQuickSellControls = observer(function BulkQuickSellControls({
  bulk,
}: {
  bulk: BulkQuickSell;
}) {
  const { gray1Background } = useContext(ThemeContext);
  // This return has to stay below useContext, since hooks must run in the same order on every
  // render.
  if (!bulk.isBulkQuickSell) return null;
  return (
    <View style={[styles.row, { bottom: WindowStore.insets.bottom + 8 }]}>
      <PrimaryButton
        size="lg"
        icon="lightning"
        text={bulk.bulkButtonText}
        hitSlop={BulkHitSlop}
        onPress={bulk.Sell}
        style={styles.sell}
      />
      <TouchableIcon
        name="close"
        size={18}
        aria-label="Cancel bulk quick sell"
        hitSlop={BulkHitSlop}
        onPress={bulk.Cancel}
        style={[styles.close, gray1Background]}
      />
    </View>
  );
});

/**
 * With box-none the row itself takes no touches, so the gap between the buttons does not block the
 * cards beneath.
 */
const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    position: 'absolute',
    alignSelf: 'center',
    gap: 16,
    pointerEvents: 'box-none',
  },
  sell: { ...StyleConstants.BottomShadow3, minWidth: 120, borderRadius: 20 },
  close: { ...StyleConstants.BottomShadow3, width: 44, height: 44, borderRadius: 22 },
});
