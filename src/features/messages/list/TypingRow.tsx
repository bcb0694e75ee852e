/*
 * Draws a typing notice in the shape of a received message: a picture, then a bordered bubble with
 * the text and moving dots. It keeps no state; `MessageChannelBuffer` decides when it is there and
 * looks up the user.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { bottomUp } from '@/platform/scrolling/BottomUpScrollView';
import { MovingDots } from '@/ui/feedback/MovingDots';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** The bubble of a message that is still being written. */
export function TypingRow({ display, user }: { display: string; user?: UserRecord }) {
  const { gray0Border } = useContext(ThemeContext);
  // The user may be undefined when the channel does not know who types; the text is shown all the
  // same.
  return (
    <View style={[styles.row, bottomUp.row]}>
      <UserAvatar user={user} size={32} />
      <View style={[styles.bubble, gray0Border]}>
        <KivoText color="secondary">{display}</KivoText>
        <MovingDots style={styles.dots} />
      </View>
    </View>
  );
}

const { Row, ScreenPadding, LargeBorderRadius } = StyleConstants;

/**
 * The padding of 7 and 11 plus the border of 1 makes 8 and 12, the padding of a message's bubble.
 */
const styles = StyleSheet.create({
  row: { ...Row, gap: 8, paddingHorizontal: ScreenPadding, paddingTop: 8, paddingBottom: 4 },
  bubble: {
    ...Row,
    paddingVertical: 7,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: LargeBorderRadius,
  },
  dots: { marginTop: 8 },
});
