import { observer } from 'mobx-react';
import { Image, Platform, StyleSheet, type ViewStyle } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { MediaTools } from '@/core/tools/MediaTools';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';

/** Android makes a line as tall as its font and no taller; a browser fits it to the picture by itself. */
const tallRun = (lineHeight: number, androidFontSize: number) =>
  Platform.select({
    android: { lineHeight, fontSize: androidFontSize },
    web: undefined,
    default: { lineHeight },
  });

const Forms = {
  large: { size: 120, dimension: 120, run: tallRun(120, 144) },
  medium: { size: 88, dimension: 88, run: tallRun(88, 106) },
  small: { size: 20, dimension: 30, run: undefined },
  label: { size: 16, dimension: 30, run: undefined },
};

export type EmojiForm = keyof typeof Forms;

interface InlineEmojiProps {
  emojiId: string;
  form: EmojiForm;
  /** Begins with a space. */
  spaced: boolean;
}

/** An emoji's picture in flowing text. */
export const InlineEmoji = observer(function InlineEmoji({ emojiId, form, spaced }: InlineEmojiProps) {
  const { size, dimension, run } = Forms[form];
  const path = MediaTools.GetEmojiPath(emojiId, dimension);
  return (
    <KivoText role="img" aria-label={EmojiStore.NameOf(emojiId) ?? 'Emoji'} numberOfLines={null} style={run}>
      {spaced && ' '}
      {Platform.OS === 'android' ? (
        // Only the plain image becomes part of a text there.
        <Image source={{ uri: `${AppConfig.MediaEndpoint}/${path}` }} style={StyleCache.Get({ size })} />
      ) : (
        <KivoImage
          source={path}
          size={size}
          style={[form !== 'large' && styles.raised, Platform.OS === 'web' && styles.web]}
        />
      )}
    </KivoText>
  );
});

const styles = StyleSheet.create({
  raised: { marginTop: -3 },
  // On the baseline it would push its line apart.
  web: { verticalAlign: 'middle' } as ViewStyle,
});
