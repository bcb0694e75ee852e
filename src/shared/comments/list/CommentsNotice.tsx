import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface CommentsNoticeProps {
  text: string;
  /** The text of a button under it, shown if there is an `onPress`. */
  action?: string;
  onPress?: () => unknown;
}

/** Stands where comments would. */
export function CommentsNotice({ text, action, onPress }: CommentsNoticeProps) {
  return (
    <View style={styles.notice}>
      <KivoText color="secondary" centered numberOfLines={null}>
        {text}
      </KivoText>
      {action && onPress ? <TextButton text={action} onPress={onPress} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 32,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
});
