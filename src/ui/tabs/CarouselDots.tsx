import { range } from 'es-toolkit';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { readAsOne } from '@/platform/input/readingOrder';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface CarouselDotsProps {
  amount: number;
  activeIndex: number;
  style?: StyleProp<ViewStyle>;
}

export function CarouselDots({ amount, activeIndex, style }: CarouselDotsProps) {
  const { primaryBackground, gray1Background } = useContext(ThemeContext);
  return (
    <View
      {...readAsOne}
      role="img"
      aria-label={`Page ${activeIndex + 1} of ${amount}`}
      style={[styles.dots, style]}
    >
      {range(amount).map((index) => (
        <View key={index} style={[styles.dot, index === activeIndex ? primaryBackground : gray1Background]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', pointerEvents: 'none' },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 2 },
});
