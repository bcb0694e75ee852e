/*
 * Shows how a market is resolved, in one of two forms. The modal variant is a centered summary,
 * the detail variant a bordered list of headed sections. Each form reads its own prop and ignores
 * the other's, and gives null when that prop is missing or empty.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RuleSection } from '@/api/records/predictions';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface MarketRulesSectionProps {
  /** The whole rules, or their summary. */
  variant: 'detail' | 'modal';
  /**
   * Read by the modal variant alone.
   */
  resolutionSummary?: string;
  /**
   * Read by the detail variant alone.
   */
  sections?: readonly RuleSection[];
  style?: StyleProp<ViewStyle>;
}

/** How a market settles. */
export function MarketRulesSection({ variant, resolutionSummary, sections, style }: MarketRulesSectionProps) {
  const { gray0Border } = useContext(ThemeContext);
  if (variant !== 'detail') {
    return resolutionSummary ? (
      <View style={[styles.summary, style]}>
        <KivoText type="label" color="secondary" centered numberOfLines={null}>
          {resolutionSummary}
        </KivoText>
      </View>
    ) : null;
  }
  // Covers a missing list and an empty one, so no padded box with a bottom border is left standing
  // around nothing.
  if (!sections?.length) return null;
  // The key joins header and body, so two sections under the same header stay distinct as long as
  // their texts differ.
  return (
    <View style={[styles.rules, gray0Border, style]}>
      {sections.map(({ header, body }) => (
        <View key={`${header} ${body}`} style={styles.section}>
          <KivoTextHeader type="comment">{header}</KivoTextHeader>
          <KivoText numberOfLines={null}>{body}</KivoText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { marginHorizontal: 2 * StyleConstants.ScreenPadding },
  rules: { ...StyleConstants.ItemPadding, gap: StyleConstants.VerticalItemPadding, borderBottomWidth: 1 },
  section: { gap: 8 },
});
