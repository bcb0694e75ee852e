/*
 * Draws a tag centred in a tinted box, with its own image if it has one and otherwise a named icon
 * in the primary colour.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TagRecord } from '@/api/records/stats';
import { TraitIcon } from '@/shared/cards/TraitIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * Narrowed to the two fields that are drawn, so callers need not hold a whole tag record.
 */
export type PicturedTag = Pick<TagRecord, 'icon' | 'imageSrc'>;

interface TagIconProps {
  tag: PicturedTag;
  /** Of the picture; the tinted box around it takes its size from `style`. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const TagIcon = memo(function TagIcon({ tag, size = 48, style }: TagIconProps) {
  // The caller's style comes after the tint and can replace it. An empty icon name counts as
  // missing and gives the hashtag.
  const { primary33Background, primaryColor } = useContext(ThemeContext);
  return (
    <View style={[styles.box, primary33Background, style]}>
      {tag.imageSrc ? (
        <KivoImage source={tag.imageSrc} size={size} />
      ) : (
        <TraitIcon name={tag.icon || 'hashtag'} size={size} fill={primaryColor} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
