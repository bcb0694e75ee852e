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
      <View style={styles.clock}>
        <RotatingText {...look} text={first} defaultText="" style={styles.first} />
        {second !== undefined && (
          <>
            <KivoText {...look}>:</KivoText>
            <RotatingText {...look} text={second} defaultText="" />
          </>
        )}
      </View>
      {display?.secondary ? (
        <KivoText {...look} color="secondary">
          {display.secondary}
        </KivoText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  // The period stands below the clock where both do not fit.
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  clock: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  first: { flexShrink: 1 },
});
