import { memo, useMemo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export const WheelRowHeight = 44;

interface WheelPickerItemProps {
  index: number;
  label?: string | null;
  imageSource?: string | null;
  isSelected: boolean;
  /** How far the wheel is turned. The row fades and shrinks with it, without being drawn again. */
  offset: Animated.Value;
  onPress: (index: number) => void;
}

export const WheelPickerItem = memo(function WheelPickerItem(props: WheelPickerItemProps) {
  const { index, label, imageSource, isSelected, offset, onPress } = props;
  const animatedStyle = useMemo(() => {
    const inputRange = [-2, -1, 0, 1, 2].map((rows) => (index + rows) * WheelRowHeight);
    const follow = (outputRange: number[]) =>
      offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    return {
      opacity: follow([0.3, 0.6, 1, 0.6, 0.3]),
      transform: [{ scale: follow([0.88, 0.88, 1, 0.88, 0.88]) }],
    };
  }, [index, offset]);

  return (
    <KivoTouchable
      role="radio"
      aria-checked={isSelected}
      // Tab on its way through the other rows would turn the wheel away from the choice. The arrows turn it.
      tabIndex={isSelected ? 0 : -1}
      hitSlop={null}
      onPress={() => onPress(index)}
    >
      <Animated.View style={[styles.row, animatedStyle]}>
        {imageSource ? <KivoImage source={imageSource} size={24} /> : null}
        <KivoText
          type="heading4"
          bold={isSelected}
          color={isSelected ? 'primary' : 'secondary'}
          disableFontSizeScaling
          style={styles.label}
        >
          {label}
        </KivoText>
      </Animated.View>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: WheelRowHeight, justifyContent: 'center', gap: 8 },
  label: { flexShrink: 1 },
});
