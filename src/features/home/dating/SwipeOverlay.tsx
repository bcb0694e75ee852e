/*
 * Covers its parent with a dark layer that shows the verdict of a swipe, with the right mark for a
 * match and the left one otherwise. It has no timer of its own: the parent mounts and removes it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import type { Verdict } from './SwipeDeck';
import { swipeMarks } from './swipeMarks';

export function SwipeOverlay({ type }: { type: Verdict }) {
  const isMatch = type === 'match';
  return (
    <View role="alert" style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Icon {...swipeMarks[isMatch ? 'right' : 'left']} size={80} />
      <KivoText type="heading4" color="white" bold>
        {isMatch ? "It's a Match!" : 'Not interested...'}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: 'rgba(0, 0, 0, 0.9)' },
});
