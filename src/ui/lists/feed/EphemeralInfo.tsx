/*
 * Draws a centred line of text, with a 24-point image before it when the record has an avatar
 * source, and nothing at all when there is no record.
 */
import { StyleSheet, View } from 'react-native';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { FeedItemFields } from './FeedItem';

/** A notice between the rows of a feed. */
export function EphemeralInfo({ info }: FeedItemFields['EphemeralInfo']) {
  if (!info) return null;
  return (
    <View style={styles.notice}>
      {info.avatarSource ? <KivoImage source={info.avatarSource} size={24} style={styles.image} /> : null}
      <KivoText
        color={info.color as KivoTextProps['color']}
        centered
        numberOfLines={null}
        style={styles.text}
      >
        {info.display}
      </KivoText>
    </View>
  );
}

/**
 * `flexShrink` lets the text narrow to the room beside the image, and `minHeight`, unlike a fixed
 * height, lets the notice grow when it wraps.
 */
const styles = StyleSheet.create({
  notice: {
    ...StyleConstants.Row,
    justifyContent: 'center',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  image: { marginRight: 8 },
  text: { flexShrink: 1 },
});
