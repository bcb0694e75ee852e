/*
 * Covers the order sheet with the ticket of a finished order and turns the whole surface into one
 * button. The order's details and the outcome's label go to the ticket, the signed-in account
 * supplies its header, and a press anywhere is handed back to the owner. It holds no state of its
 * own, so it stays until the owner stops rendering it.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { OrderRecord } from '@/api/records/predictions';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PredictionTicketDisplay } from '@/features/markets/positions/PredictionTicketDisplay';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface OrderDisplayProps {
  order: OrderRecord;
  /**
   * Shown as it is given; the modal passes a whole phrase, such as "Bought A", and not the bare
   * label.
   */
  outcomeLabel: string;
  onPress: () => void;
}

/** The ticket of an order that has filled, over all of its sheet. */
export const PredictionMarketOrderDisplay = observer(function PredictionMarketOrderDisplay(
  props: OrderDisplayProps,
) {
  const { order, outcomeLabel, onPress } = props;
  const { background, primaryBackground, textOnPrimaryColor } = useContext(ThemeContext);
  return (
    // No touchable: it would dim under the finger, and let the form shine through.
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={[StyleSheet.absoluteFill, styles.layer, background]}
    >
      <Icon name="kivo" size={52} />
      <PredictionTicketDisplay
        position={{ details: order.details, outcomeLabel }}
        headerUser={AuthStore.Info}
        style={styles.ticket}
      />
      <View style={[styles.check, primaryBackground]}>
        <Icon name="checkmark" size={20} fill={textOnPrimaryColor} />
      </View>
      <KivoText type="timestamp" color="secondary">
        Tap anywhere to close
      </KivoText>
    </Pressable>
  );
});

/**
 * The layer fills its parent and is stacked above its siblings. A radius of 22 on a 44 by 44 box
 * makes the check mark's background a circle.
 */
const styles = StyleSheet.create({
  layer: { zIndex: 20, alignItems: 'center', justifyContent: 'center', gap: 8 },
  ticket: { width: '90%', marginVertical: 16 },
  check: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
