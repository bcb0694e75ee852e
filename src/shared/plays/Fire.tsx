/*
 * Picks a flame picture by theme and strength and lays it behind its surroundings.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KivoImage } from '@/ui/images/KivoImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface FireProps {
  /** Stronger, and in the theme's colour. */
  isBlazing?: boolean;
  height?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/** The flames behind what is on fire. */
export const Fire = memo(function Fire({ isBlazing, height = 80, width = 200, style }: FireProps) {
  const { isLight, blazingColor } = useContext(ThemeContext);
  // In a light theme without blazing this gives "assets/fire/light/orangefire.webp". A new
  // `blazingColor` therefore needs a picture of that name in both folders.
  const source = `assets/fire/${isLight ? 'light' : 'dark'}/${isBlazing ? blazingColor : 'orange'}fire.webp`;
  return <KivoImage source={source} height={height} width={width} style={[styles.fire, style]} />;
});

/**
 * Being absolute, the flames take no room in the layout. The caller's style comes after this one
 * and can move them.
 */
const styles = StyleSheet.create({ fire: { position: 'absolute', zIndex: -1 } });
