import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TimeDisplay } from '@/shared/games/GameDisplayTools';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';

interface GamePrimaryDisplayTextProps {
  display?: TimeDisplay | null;
  type?: TextType;
}

/** The status in one line. The minutes and the seconds of a clock each roll on their own. */
export const GamePrimaryDisplayText = memo(function GamePrimaryDisplayText(
  props: GamePrimaryDisplayTextProps,
) {
  const { display, type = 'defaultPlus' } = props;
  const look = { type, bold: true, color: display?.isClutchTime ? 'red' : 'default' } as const;
  const [first, second] = (display?.primary || '-').split(':');
  return (
    <View style={styles.line}>
      <RotatingText {...look} text={first} defaultText="" style={styles.first} />
      {second !== undefined && (
        <>
          <KivoText {...look}>:</KivoText>
          <RotatingText {...look} text={second} defaultText="" />
        </>
      )}
      {display?.secondary ? (
        <KivoText {...look} color="secondary" style={styles.secondary}>
          {display.secondary}
        </KivoText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  first: { flexShrink: 1 },
  // A margin, since browsers drop a blank at the start of a text.
  secondary: { marginLeft: 4 },
});
