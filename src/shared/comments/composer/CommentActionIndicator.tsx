/*
 * Draws the banner with a label, the author's avatar and a shortened, non-interactive view of the
 * comment, plus a close button if the caller allows cancelling.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentDocument } from '@/api/records/documents';
import type { UserRecord } from '@/api/records/users';
import { keepsFocus } from '@/platform/input/textFields';
import { Content } from '@/shared/richText/Content';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface CommentActionIndicatorProps {
  /**
   * Also completes the close button's spoken label: "Cancel reply" or "Cancel edit".
   */
  type: 'reply' | 'edit';
  /**
   * Without a user a reply's label ends after "Replying to"; an edit names nobody in any case.
   */
  user?: Partial<UserRecord> | null;
  content: ContentDocument | null | undefined;
  /**
   * Added to the name as "#3" for 3; null, undefined and 0 leave the name alone.
   */
  replyNum?: number | null;
  /**
   * One line unless the caller asks for more, which keeps the banner low.
   */
  numberOfLines?: number;
  /**
   * Leaving it out removes the close button, as the composer does during a send.
   */
  onClear?: () => void;
}

/** The banner above a composer: what is being answered or edited. */
export function CommentActionIndicator(props: CommentActionIndicatorProps) {
  const { type, user, content, replyNum, numberOfLines = 1, onClear } = props;
  // Colours come from the context, so the banner follows the theme around it.
  const { primary33Background, inverseColor } = useContext(ThemeContext);
  return (
    <View style={[styles.banner, primary33Background]} {...keepsFocus}>
      <KivoText type="label" color="secondary">
        {type === 'edit' ? 'Editing' : 'Replying to '}
        {type === 'reply' && user && (
          <KivoText type="label" color="secondary" bold>
            {replyNum ? `${user.userName} #${replyNum}` : user.userName}
          </KivoText>
        )}
      </KivoText>
      <View style={styles.row}>
        <UserAvatar user={user} size={24} />
        <View style={styles.content}>
          <Content content={content} interactive={false} numberOfLines={numberOfLines} />
        </View>
        {onClear && (
          <TouchableIcon
            name="close"
            aria-label={`Cancel ${type}`}
            size={15}
            fill={inverseColor}
            hitSlop={StyleConstants.LargeRectHitSlop}
            onPress={onClear}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The content takes the width left between avatar and close button.
 */
const styles = StyleSheet.create({
  banner: { gap: 4, paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  row: { ...StyleConstants.Row, gap: 8 },
  content: { flex: 1 },
});
