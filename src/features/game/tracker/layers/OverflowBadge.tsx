/*
 * Draws a "+N" text in an absolutely placed box as tall as an avatar and 6 wider, at the left
 * offset its parent works out.
 */
import { StyleSheet, View } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';

interface OverflowBadgeProps {
  count: number;
  left: number;
  avatarSize: number;
  zIndex?: number;
}

/** How many more players stand at a node than it shows. */
export function OverflowBadge({ count, left, avatarSize, zIndex }: OverflowBadgeProps) {
  // Avatars of 18 or less get the smaller "fine" text, larger ones "timestamp".
  return (
    <View style={[styles.badge, { left, zIndex, width: avatarSize + 6, height: avatarSize }]}>
      <KivoText type={avatarSize <= 18 ? 'fine' : 'timestamp'} color="secondary">
        {`+${count}`}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center' },
});
