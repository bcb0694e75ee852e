import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CardPack } from '@/api/records/cards';
import type { MediaSource } from '@/api/records/common';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';

interface PackDisplayProps {
  pack?: Pick<CardPack, 'headerLabel' | 'displayLabel' | 'detailLabel' | 'design'> | null;
  packBackgroundSource?: MediaSource;
  /** Lies under the art, and shows until that has come. */
  packLoadingSource?: MediaSource;
  /** With any factor, 1 too, the labels stand a little higher than without. */
  scaleFactor?: number;
  style?: StyleProp<ViewStyle>;
}

/** A pack's art with its labels. */
export const PackDisplay = memo(function PackDisplay(props: PackDisplayProps) {
  const { pack, packBackgroundSource, packLoadingSource, scaleFactor, style } = props;
  const { headerLabel, displayLabel, detailLabel, design } = pack ?? {};
  const factor = scaleFactor || 1;
  const box = { width: Math.round(CardWidth * factor), height: Math.round(CardHeight * factor) };
  const scaled = (fontSize: number, top: number) =>
    scaleFactor ? { fontSize: Math.floor(fontSize * factor), top: Math.floor(top * factor) } : null;

  return (
    <View style={[styles.pack, box, style]}>
      {packLoadingSource ? <KivoImage source={packLoadingSource} {...box} style={styles.art} /> : null}
      <KivoImage source={packBackgroundSource} {...box} style={styles.art} />
      {displayLabel ? (
        <KivoText
          type="heading4"
          bold
          style={[styles.label, styles.display, scaled(20, 104), design?.displayStyle]}
        >
          {displayLabel}
        </KivoText>
      ) : null}
      {detailLabel ? (
        <KivoText
          type="label"
          bold
          style={[styles.label, styles.detail, scaled(12, 20), design?.detailStyle]}
        >
          {detailLabel}
        </KivoText>
      ) : null}
      {headerLabel ? (
        <KivoText type="fine" bold style={[styles.label, styles.header, design?.headerStyle]}>
          {headerLabel}
        </KivoText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  pack: { alignItems: 'center', justifyContent: 'center' },
  art: { position: 'absolute' },
  label: { position: 'absolute', left: '8%', right: '8%', textAlign: 'center', color: '#ECECEC' },
  display: { top: 108, fontSize: 20, fontWeight: '900' },
  detail: { top: 24, fontSize: 12, fontWeight: '900' },
  header: { top: 55, fontSize: 9 },
});
