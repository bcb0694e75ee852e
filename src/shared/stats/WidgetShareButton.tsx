import { StyleSheet } from 'react-native';
import { ShareIcon } from '@/shared/sharing/ShareIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** In the corner of a `GameStatWidget`, beside its title. */
export function WidgetShareButton({ onPress }: { onPress: () => unknown }) {
  return <ShareIcon onPress={onPress} style={styles.share} />;
}

const styles = StyleSheet.create({
  share: { position: 'absolute', top: 4, right: StyleConstants.ScreenPadding },
});
