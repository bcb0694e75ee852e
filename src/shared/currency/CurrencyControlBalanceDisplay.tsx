/*
 * Shows the user's balance with an icon and the word "balance", and lets emojis float up when it
 * changes. useShownBalance supplies the figure and calls back on a change; that callback starts
 * the celebration and then tells the parent. The emojis report when they are done, which takes
 * them off again.
 */
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { CelebratoryFloatingEmojis } from '@/shared/cards/CelebratoryFloatingEmojis';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { useShownBalance } from './useShownBalance';

interface CurrencyControlBalanceDisplayProps {
  type?: TextType;
  /** Of the icon. */
  size?: number;
  /**
   * Stops the emojis only; onBalanceChange is still called.
   */
  disableCelebrating?: boolean;
  /** As the new balance is shown, half a second after it came. */
  onBalanceChange?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The user's balance, for beside a price. It celebrates spending too. */
export function CurrencyControlBalanceDisplay(props: CurrencyControlBalanceDisplayProps) {
  const { type, size = 12, disableCelebrating, onBalanceChange, style } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // A change that comes while the emojis are still floating sets true again, which has no effect,
  // so the running burst covers both.
  const [isCelebrating, setIsCelebrating] = useState(false);
  // Runs for a rise and a fall alike, as no amount is compared here.
  const balance = useShownBalance(() => {
    if (!disableCelebrating) setIsCelebrating(true);
    onBalanceChange?.();
  });
  return (
    <View style={[styles.line, style]}>
      <Icon name="virtualCurrency" size={size} fill={secondaryTextColor} />
      <RotatingText text={StringTools.AddCommaToInteger(balance)} type={type} color="secondary" bold />
      <KivoText type={type} color="secondary">
        balance
      </KivoText>
      {isCelebrating && (
        <CelebratoryFloatingEmojis
          count={5}
          onComplete={() => setIsCelebrating(false)}
          style={styles.burst}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, alignSelf: 'center', gap: 4 },
  burst: { top: 8, left: -24 },
});
