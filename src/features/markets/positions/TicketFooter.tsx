/*
 * Draws the line at the foot of a ticket: user and left note first, then the button, and at the
 * far right the other note and the branding. It works out what there is to show before drawing,
 * and gives null if neither a user, a note nor a button is there, so that an empty ticket has no
 * border line.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PositionRecord } from '@/api/records/predictions';
import type { UserRecord } from '@/api/records/users';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TicketLook } from './ticketSizes';

export interface TicketFooterOptions {
  /** In place of the position's own. */
  footerUser?: UserRecord | null;
  /**
   * Handed to the user's avatar and name as isClickable.
   */
  canNavigateUser?: boolean;
  buttonLabel?: string;
  /** An amount of Zib. */
  buttonSecondaryLabel?: string;
  /**
   * Needed along with buttonLabel; either one alone makes no button.
   */
  buttonOnPress?: () => unknown;
  /** Makes no footer on its own, and gives way to a button. */
  showBranding?: boolean;
}

interface TicketFooterProps extends TicketFooterOptions {
  position: Partial<PositionRecord>;
  look: TicketLook;
}

/**
 * Widens the area that takes a press around the small text, by 16 at each side and 8 above and
 * below.
 */
const ButtonHitSlop = { top: 8, bottom: 8, left: 16, right: 16 };

export function TicketFooter({ position, look, ...options }: TicketFooterProps) {
  const { canNavigateUser, buttonLabel, buttonSecondaryLabel, buttonOnPress, showBranding } = options;
  const { leftFooterText, rightFooterText } = position;
  const { backgroundBorder } = useContext(ThemeContext);
  // A footerUser of null falls back to the position's user just as undefined does, so null can't
  // be used to hide the user.
  const user = options.footerUser ?? position.user;
  const hasButton = Boolean(buttonLabel && buttonOnPress);
  // showBranding is left out of this test on purpose of the rule above: with showBranding set but
  // no user, notes or button, the result is still null.
  if (!(user || leftFooterText || rightFooterText || hasButton)) return null;

  // Gives nothing for a missing or empty text, so no blank element takes up a gap in the row.
  const note = (text?: string) =>
    text ? (
      <KivoText type={look.footer} color="secondary" style={styles.note}>
        {text}
      </KivoText>
    ) : null;

  // The flexible space after the button pushes what follows to the right edge. Branding needs both
  // the label and the handler to be absent, which is stricter than there being no button.
  return (
    <View style={[styles.footer, look.padding, backgroundBorder]}>
      {user && (
        <UserNameAvatarDisplay
          user={user}
          size={look.avatar}
          type={look.footer}
          isClickable={canNavigateUser}
        />
      )}
      {note(leftFooterText)}
      {hasButton && (
        <KivoTouchable onPress={buttonOnPress} hitSlop={ButtonHitSlop} style={styles.button}>
          <KivoText type="flair" color="primary" bold>
            {buttonLabel}
          </KivoText>
          {buttonSecondaryLabel ? (
            <VirtualCurrencyAmountDisplay amountDisplay={buttonSecondaryLabel} type="flair" color="primary" />
          ) : null}
        </KivoTouchable>
      )}
      <View style={styles.space} />
      {note(rightFooterText)}
      {showBranding && !buttonOnPress && !buttonLabel && <ScreenshotBranding type="label" />}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { ...StyleConstants.Row, gap: 8, borderTopWidth: 1 },
  note: { flexShrink: 1 },
  button: { ...StyleConstants.Row, gap: 6 },
  space: { flex: 1 },
});
