import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** In the corner of a `GameStatWidget`, beside its title. */
export function WidgetShareButton({ onPress }: { onPress: () => unknown }) {
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <TouchableIcon
      name="share"
      aria-label="Share"
      size={16}
      fill={secondaryTextColor}
      hitSlop={StyleConstants.LargeHitSlop}
      onPress={onPress}
      style={styles.share}
    />
  );
}

const styles = StyleSheet.create({
  share: { position: 'absolute', top: 4, right: StyleConstants.ScreenPadding },
});
