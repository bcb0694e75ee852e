/*
 * Draws the title row of a section, with optional text beside the title and an optional button at
 * the far end.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ExploreSectionHeaderProps {
  primary: string;
  secondary?: string | null;
  /** Adds "View more". */
  onPress?: () => void;
  /**
   * Applied after the row's own style, so a caller can override it.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * An empty secondary text counts as none. The condition is a ternary because && would leave the
 * bare empty string inside a View, where React Native expects no text.
 */
export function ExploreSectionHeader({ primary, secondary, onPress, style }: ExploreSectionHeaderProps) {
  return (
    <View style={[styles.header, style]}>
      <View style={styles.texts}>
        <KivoText role="heading" aria-level={2} type="heading3" bold disableFontSizeScaling>
          {primary}
        </KivoText>
        {secondary ? (
          <KivoText color="secondary" disableFontSizeScaling style={styles.secondary}>
            {`\u00a0\u00a0${secondary}`}
          </KivoText>
        ) : null}
      </View>
      {onPress && <IconTextButton header={primary} onPress={onPress} />}
    </View>
  );
}

/**
 * Both shrink settings are needed for a long secondary text to give way to the button.
 */
const styles = StyleSheet.create({
  header: { ...StyleConstants.Row, justifyContent: 'space-between', zIndex: 1 },
  texts: { ...StyleConstants.Row, flexShrink: 1 },
  secondary: { flexShrink: 1, top: 3 },
});
