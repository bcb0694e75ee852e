/*
 * Draws the top band of a ticket, with the outcome, an optional user and the market's name in one
 * row, and a label and time in a second. Its lower edge is made to look torn: two round notches at
 * the corners and a row of dashes between them, all painted in the colour of what lies behind the
 * ticket. All measures come from the look, so the band scales with the ticket's size.
 */
import { range } from 'es-toolkit';
import { useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { PositionRecord } from '@/api/records/predictions';
import type { UserRecord } from '@/api/records/users';
import { MomentTools } from '@/core/tools/MomentTools';
import { Navigation } from '@/navigation/Navigation';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TicketLook } from './ticketSizes';

interface TicketHeaderProps {
  position: Partial<PositionRecord>;
  look: TicketLook;
  /**
   * Shown between the outcome and the market's name.
   */
  user?: UserRecord | null;
  /** Of what lies behind the ticket: the tear line is drawn in it. */
  backgroundColor: ViewStyle;
}

/** A ticket's coloured band, down to its tear line. */
export function TicketHeader({ position, look, user, backgroundColor }: TicketHeaderProps) {
  // The time is formatted as fixed text for a settled position and goes to Timestamp for an open
  // one. A position masked against spoilers arrives without a time, so neither is drawn.
  const { outcomeLabel, headerLabel, marketDisplay, latestLedgerTimestamp: time, isSettled } = position;
  const { primary99Background } = useContext(ThemeContext);
  // A market without a path still shows its name, which then has no press handler.
  const path = marketDisplay?.path;
  const small = { type: look.subline, color: 'onPrimary99' } as const;
  // Moving a notch out by half its size puts its centre on the band's bottom corner. With a notch
  // of 12, bottom and left are both -6, and the ticket's clipping leaves the inner half in sight.
  const half = look.notch / 2;
  // Without the side, which differs between the two and is added where each is drawn.
  const notch = [styles.notch, backgroundColor, { width: look.notch, height: look.notch, bottom: -half }];
  return (
    <View style={[styles.band, look.padding, primary99Background]}>
      <View style={styles.row}>
        <KivoText type={look.outcome} color="onPrimary99" bold style={styles.outcome}>
          {outcomeLabel}
        </KivoText>
        {user && <UserNameAvatarDisplay user={user} size={20} type="default" color="onPrimary99" />}
        {marketDisplay && (
          <KivoText
            type={look.market}
            color="onPrimary99"
            bold
            onPress={path ? () => Navigation.NavigateToPath(path) : undefined}
            style={styles.market}
          >
            {marketDisplay.display}
          </KivoText>
        )}
      </View>
      {headerLabel || time ? (
        <View style={styles.row}>
          <KivoText {...small} style={styles.outcome}>
            {headerLabel}
          </KivoText>
          {time && isSettled ? (
            <KivoText {...small}>{MomentTools.GetReadableTimestamp(time)}</KivoText>
          ) : null}
          {time && !isSettled ? <Timestamp {...small} timestamp={time} /> : null}
        </View>
      ) : null}
      <View style={[notch, { left: -half }]} />
      <View style={[notch, { right: -half }]} />
      <View style={styles.dashes}>
        {range(look.dashes).map((dash) => (
          <View key={dash} style={[styles.dash, backgroundColor]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The dashes share the width left by their gaps: in a band 300 wide, 280 remain between the
 * insets, 19 gaps of 4 take 76, and each of 20 dashes gets 10.2. At bottom -1 and height 2 they
 * lie half over the edge. In the first row the market's name shrinks four times as readily as the
 * outcome, so the outcome stays readable longer.
 */
const styles = StyleSheet.create({
  // Over the band below, into which the tear line reaches.
  band: { zIndex: 1, gap: 2 },
  row: { ...StyleConstants.Row, gap: 8 },
  outcome: { flexGrow: 1, flexShrink: 1 },
  market: { flexShrink: 4 },
  notch: { position: 'absolute', borderRadius: 6 },
  dashes: { position: 'absolute', left: 10, right: 10, bottom: -1, flexDirection: 'row', gap: 4 },
  dash: { flex: 1, height: 2, borderRadius: 1 },
});
