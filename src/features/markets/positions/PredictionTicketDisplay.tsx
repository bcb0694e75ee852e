/*
 * Draws a position as a ticket: a header band if it has an outcome label, a row of figures, and a
 * footer. Before anything is drawn, a settled result that the viewer should not see yet is masked,
 * and all three parts get the masked copy, so none of them needs a spoiler check of its own. The
 * size picks one look, which is handed to the parts to keep their measures in step.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PositionDetail, PositionRecord } from '@/api/records/predictions';
import type { UserRecord } from '@/api/records/users';
import { isSpoiler } from '@/navigation/links/isSpoiler';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TextColor } from '@/ui/theme/ThemeStore';
import { TicketFooter, type TicketFooterOptions } from './TicketFooter';
import { TicketHeader } from './TicketHeader';
import { type TicketLook, TicketSizes } from './ticketSizes';

interface TicketProps extends TicketFooterOptions {
  /**
   * Partial, since the masked copy lacks fields; the parts must cope with any of them missing.
   */
  position: Partial<PositionRecord>;
  size?: keyof typeof TicketSizes;
  /**
   * Drawn in the header band, apart from the footer's user.
   */
  headerUser?: UserRecord | null;
  onPress?: () => unknown;
  /** Of what lies behind it, if that is not the page. */
  backgroundColor?: ViewStyle;
  style?: StyleProp<ViewStyle>;
}

/** For who sees the game late. The time would be that of the result. */
const withoutResult: Partial<PositionRecord> = {
  details: [],
  isSettled: false,
  latestLedgerTimestamp: undefined,
  rightFooterText: 'Slowmode',
};

/** The one picture of a position. Every figure and word on it is the server's. */
export const PredictionTicketDisplay = observer(function PredictionTicketDisplay(props: TicketProps) {
  const { background, primaryGrayBackground } = useContext(ThemeContext);
  // What isn't named here goes on to the footer, so a new footer option needs no change in this
  // component.
  const {
    position: sent,
    size = 'default',
    headerUser,
    onPress,
    backgroundColor = background,
    style,
    ...footer
  } = props;
  // Only the latest change of a settled one is its end.
  const isSpoiling = isSpoiler(sent.gameDisplay?.path, sent.isSettled ? sent.transactedAt : undefined);
  // The mask is spread last so that it wins, its undefined timestamp included. A settled position
  // with three details and a time comes out with no figures, no time, isSettled false and
  // "Slowmode" at the right of its footer. The copy leaves the caller's record untouched.
  const position = isSpoiling ? { ...sent, ...withoutResult } : sent;
  const look = TicketSizes[size];
  // Shared by the pressable and the plain frame, so both look alike. The caller's style comes last
  // and can override the rest.
  const frame = { testID: 'ticket', style: [styles.ticket, primaryGrayBackground, style] };
  const content = (
    <>
      {position.outcomeLabel ? (
        <TicketHeader user={headerUser} position={position} look={look} backgroundColor={backgroundColor} />
      ) : null}
      <View style={[styles.details, look.padding]}>
        {position.details?.map((detail) => (
          <Figure key={detail.label} detail={detail} look={look} />
        ))}
      </View>
      <TicketFooter
        {...footer}
        buttonLabel={isSpoiling ? undefined : footer.buttonLabel}
        position={position}
        look={look}
      />
    </>
  );
  // Without onPress the ticket is a plain View and doesn't present itself as a link. The wrapping
  // arrow keeps the press event from reaching the caller's handler.
  return onPress ? (
    <KivoTouchable {...frame} role="link" hitSlop={null} onPress={() => onPress()}>
      {content}
    </KivoTouchable>
  ) : (
    <View {...frame}>{content}</View>
  );
});

/**
 * One column of the details row. Its label also serves as the React key, so the labels within one
 * position must differ.
 */
function Figure({ detail, look }: { detail: PositionDetail; look: TicketLook }) {
  const { display, label, subtext, isZib } = detail;
  // The server's colour is cast, not checked, against the theme's names.
  const text = { type: look.figure, color: detail.color as TextColor | undefined };
  return (
    <View style={styles.figure}>
      {isZib ? (
        <VirtualCurrencyAmountDisplay {...text} amountDisplay={display} size={look.currency} />
      ) : (
        <KivoText {...text} bold>
          {display}
        </KivoText>
      )}
      <KivoText type={look.figureLabel} color="secondary" bold>
        {label}
      </KivoText>
      {subtext ? (
        <KivoText type="fine" color="secondary">
          {subtext}
        </KivoText>
      ) : null}
    </View>
  );
}

/**
 * Hiding the overflow cuts the header's notches, which reach past both sides, down to the part
 * inside the ticket.
 */
const styles = StyleSheet.create({
  ticket: { borderRadius: 12, overflow: 'hidden' },
  details: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center' },
});
