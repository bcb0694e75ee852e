/*
 * Centres a label in a row of fixed height, with emblems after it and a small detail above. The
 * detail is positioned absolutely, so it never changes the row's height. The emblems are drawn by
 * a component taken from the slots at render time.
 */
import { type ComponentType, memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { slots } from '@/core/slots';
import { KivoText } from './KivoText';

declare module '@/core/slots' {
  interface Slots {
    EmblemDisplay: ComponentType<{ emblemIds: string[]; style?: StyleProp<ViewStyle> }>;
  }
}

interface HeaderTextDisplayProps {
  label?: string | null;
  /** The small line above the label. */
  detail?: string | null;
  /**
   * An empty list still draws the emblem component; only a missing one leaves it out.
   */
  emblemIds?: string[];
  style?: StyleProp<ViewStyle>;
}

export const HeaderTextDisplay = memo(function HeaderTextDisplay(props: HeaderTextDisplayProps) {
  const { label, detail, emblemIds, style } = props;
  const { EmblemDisplay } = slots();
  // A detail that merely repeats the label is dropped.
  const hasDetail = Boolean(detail) && detail !== label;
  return (
    <View style={[styles.title, hasDetail && styles.underDetail, style]}>
      {hasDetail && (
        <KivoText type="fine" color="secondary" bold uppercase centered style={styles.detail}>
          {detail}
        </KivoText>
      )}
      {label ? (
        <KivoText role="heading" bold centered style={styles.label}>
          {label}
        </KivoText>
      ) : null}
      {emblemIds && <EmblemDisplay emblemIds={emblemIds} style={styles.emblems} />}
    </View>
  );
});

/**
 * With a detail the row moves down by 4, so the detail at -12 begins 8 above the row's usual top.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', height: 20, alignItems: 'center', justifyContent: 'center' },
  underDetail: { top: 4 },
  detail: { position: 'absolute', top: -12, minWidth: 120, alignSelf: 'center' },
  label: { flexShrink: 1 },
  emblems: { marginLeft: 6 },
});
