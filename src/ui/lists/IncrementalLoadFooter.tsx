import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/ui/feedback/Spinner';

interface IncrementalLoadFooterProps {
  isLoading?: boolean;
  /** Keeps its room while nothing loads, so that the list does not jump. */
  alwaysShow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Stands at the end of a list while its next page loads. */
export const IncrementalLoadFooter = memo(function IncrementalLoadFooter(props: IncrementalLoadFooterProps) {
  const { isLoading, alwaysShow, style } = props;
  if (!isLoading && !alwaysShow) return null;
  return <View style={[styles.footer, style]}>{isLoading && <Spinner />}</View>;
});

const styles = StyleSheet.create({
  footer: { height: 48, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
