/*
 * Draws a round checkmark badge in the theme's colours. Being absolutely placed, it takes no room
 * in the layout of the tile around it, and the caller's style comes last, so it can move or
 * recolour the badge.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Icon } from './Icon';

/** Pinned to the corner of a selected tile. */
export const SelectedIcon = memo(function SelectedIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  const { backgroundBorder, primaryBackground, textOnPrimaryColor } = useContext(ThemeContext);
  return (
    <View style={[styles.badge, backgroundBorder, primaryBackground, style]}>
      <Icon name="checkmark" size={12} fill={textOnPrimaryColor} />
    </View>
  );
});

/**
 * A radius of 12 is half of 24.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -2,
    right: -2,
    zIndex: 10,
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
