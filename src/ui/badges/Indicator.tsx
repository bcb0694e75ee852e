import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface IndicatorProps {
  isLoading?: boolean;
  type?: 'success' | 'error' | null;
  /** Offers a button that clears the field. */
  onPress?: () => void;
  onPressIconName?: IconName;
  onPressIconSize?: number;
  /** For a button that does something else. */
  onPressLabel?: string;
  loadingColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The slot at the end of a button or an input: waiting, right, wrong, or a button to clear it. */
export const Indicator = observer(function Indicator(props: IndicatorProps) {
  return <View style={[styles.indicator, props.style]}>{renderContent(props)}</View>;
});

function renderContent(props: IndicatorProps) {
  const { isLoading, type, onPress, loadingColor, onPressIconName = 'close', onPressIconSize = 12 } = props;
  const { Colors } = ThemeStore;
  if (isLoading) return <Spinner fill={loadingColor ?? Colors.TextSecondary} />;
  if (type === 'success') return <Icon name="checkmark" size={14} fill={Colors.Green} />;
  if (type === 'error') return <Icon name="close" size={14} fill={Colors.Red} />;
  if (!onPress) return null;
  return (
    <KivoTouchable
      onPress={onPress}
      style={[styles.indicator, styles.fill]}
      aria-label={props.onPressLabel ?? 'Clear'}
      // By keyboard the text itself can be deleted: no stop between two fields.
      tabIndex={props.onPressLabel ? undefined : -1}
    >
      <Icon name={onPressIconName} size={onPressIconSize} fill={Colors.TextSecondary} />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  indicator: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});
