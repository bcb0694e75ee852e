/*
 * Draws a position as a ticket in the user's own list and wires up its two actions. A press opens
 * the transactions sheet by sharedPositionId; the button sells through openOrder and hands the
 * resulting order to onCashedOut. The remaining props pass straight on to the ticket's footer.
 * Since memo compares props shallowly, a list should pass the same onCashedOut at each render, or
 * its tickets will all redraw.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { OrderRecord, PositionRecord } from '@/api/records/predictions';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { openOrder } from '@/shared/markets/openOrder';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PredictionTicketDisplay } from './PredictionTicketDisplay';
import type { TicketFooterOptions } from './TicketFooter';

interface OwnTicketProps extends Pick<TicketFooterOptions, 'footerUser' | 'showBranding'> {
  position: PositionRecord;
  /** Without it there is no cashing out. */
  onCashedOut?: (order: OrderRecord, position: PositionRecord) => unknown;
}

/** A list holds one position of each outcome. */
export const positionKey = ({ marketId, outcomeId }: PositionRecord) => `${marketId}-${outcomeId}`;

/** One of the user's positions in a list. A press opens its transactions. */
export const OwnTicket = memo(function OwnTicket({ position, onCashedOut, ...footer }: OwnTicketProps) {
  const { sharedPositionId, canCashOut, sharesValueDisplay } = position;

  const open = () => {
    if (sharedPositionId) ModalStore.Modals.PredictionOutcomeFeedModal({ sharedPositionId });
  };

  // When openOrder yields no order, the list isn't told and nothing is reloaded.
  const cashOut = async () => {
    const order = await openOrder(position, 'sell');
    if (order) onCashedOut?.(order, position);
  };

  // Spread below if the position can be cashed out and onCashedOut was given. Spreading false or
  // undefined adds no props, so the ticket then gets no button.
  const button = {
    buttonLabel: 'Cash out',
    buttonSecondaryLabel: sharesValueDisplay,
    buttonOnPress: cashOut,
  };
  return (
    <PredictionTicketDisplay
      {...footer}
      {...(canCashOut && onCashedOut && button)}
      position={position}
      onPress={open}
      style={styles.ticket}
    />
  );
});

const styles = StyleSheet.create({
  ticket: { marginHorizontal: StyleConstants.ScreenPadding, marginTop: StyleConstants.VerticalItemPadding },
});
