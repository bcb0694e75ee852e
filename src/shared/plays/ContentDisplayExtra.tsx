/*
 * Draws a column of short lines, each with an optional picture, a label and moving dots while it
 * is loading. An entry is either a plain line or a badge, and that one flag decides its box, its
 * text colour, its weight and the background given to the dots. Type, colour and picture size come
 * from the caller and hold for the whole list, save that a badge keeps its own colour.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DisplayExtra } from '@/api/records/content';
import { MovingDots } from '@/ui/feedback/MovingDots';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface ContentDisplayExtraProps extends Pick<KivoTextProps, 'type' | 'color'> {
  extra: readonly DisplayExtra[];
  /** Of the pictures. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The short lines that the server adds to a play: a streak, a record, a review under way. */
export const ContentDisplayExtra = memo(function ContentDisplayExtra(props: ContentDisplayExtraProps) {
  const { extra, size = 16, type, color, style } = props;
  const { gray1Background, textBackground, secondaryBackground } = useContext(ThemeContext);

  // The index is part of the key because two entries may have the same label. If both a source and
  // an emoji are given, the source wins and the emoji is not passed on.
  const renderLine = ({ label, emojiId, avatarSource, isBadge, isLoading }: DisplayExtra, index: number) => (
    <View key={`${label}_${index}`} style={isBadge ? [styles.badge, gray1Background] : styles.line}>
      {avatarSource || emojiId ? (
        <KivoImage
          {...(avatarSource ? { source: avatarSource } : { emojiId })}
          size={size}
          style={[styles.image, !isBadge && styles.besideFirstLine]}
        />
      ) : null}
      <KivoText
        type={type}
        color={isBadge ? 'default' : color}
        bold={isBadge}
        numberOfLines={null}
        style={styles.label}
      >
        {label}
      </KivoText>
      {isLoading && (
        <MovingDots background={isBadge ? textBackground : secondaryBackground} style={styles.dots} />
      )}
    </View>
  );
  return <View style={style}>{extra.map(renderLine)}</View>;
});

/**
 * A badge is as wide as its content up to the full width, where the shrinking label has to give
 * way. A plain line is aligned at the top, so its picture is moved down by 2 to sit beside the
 * first line of text; a badge does without that.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 8 },
  badge: {
    ...StyleConstants.Row,
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 6,
    paddingVertical: 1,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
  image: { marginRight: 6 },
  besideFirstLine: { marginTop: 2 },
  label: { flexShrink: 1 },
  dots: { alignSelf: 'center', marginLeft: 4, marginTop: 1 },
});
