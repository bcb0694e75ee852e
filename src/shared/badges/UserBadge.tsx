/*
 * Lays a small pill with the badge's text over the bottom edge of its picture. The pill is
 * positioned absolutely, so it takes no room in the layout. Being memoised, the badge is not drawn
 * anew when its record is changed in place, only for a new prop or theme.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BadgeRecord } from '@/api/records/achievements';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface UserBadgeProps {
  badge: Pick<BadgeRecord, 'avatar' | 'detail'>;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A badge's picture, with its short text over the corner. */
export const UserBadge = memo(function UserBadge({ badge, size = 20, style }: UserBadgeProps) {
  const { gray2Background } = useContext(ThemeContext);
  return (
    <View style={[StyleCache.Get({ size }), style]}>
      <KivoImage source={badge.avatar} size={size} />
      {badge.detail ? (
        <View style={styles.edge}>
          <View style={[styles.pill, gray2Background]}>
            <KivoText type={size > 40 ? 'label' : 'fine'} bold centered>
              {badge.detail}
            </KivoText>
          </View>
        </View>
      ) : null}
    </View>
  );
});

/**
 * The edge reaches 3 points past the frame on both sides: over one 20 points wide, the pill can
 * grow to 26.
 */
const styles = StyleSheet.create({
  edge: { position: 'absolute', bottom: -3, left: -3, right: -3, alignItems: 'flex-end' },
  pill: { maxWidth: '100%', paddingHorizontal: 1, borderRadius: 4 },
});
