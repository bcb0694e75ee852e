/*
 * Draws a bordered bar that gives one of two reasons why a thread takes no reply: the parent
 * comment is closed to replies, or only friends of its author may answer.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { CommentModel } from '@/models/fans/CommentModel';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** Takes the composer's place in a thread in which the user cannot reply, and says why. */
export const RepliesBar = observer(function RepliesBar({ parentComment }: { parentComment: CommentModel }) {
  // Anything but repliesClosed reads as the limit to friends, so this is to be mounted only when
  // replies are known to be refused.
  const { repliesClosed, user } = parentComment;
  // Brings its own keyboard spacer, because the section adds one only when nothing stands in the
  // composer's place.
  return (
    <View style={[styles.bar, ThemeStore.Borders.Gray1]}>
      <KivoText color="secondary" centered numberOfLines={null} style={styles.text}>
        {repliesClosed ? 'Replies to this comment are closed' : 'Replies limited to friends of '}
        {!repliesClosed && user && (
          <KivoText color="secondary" bold numberOfLines={null}>{`@${user.userName}`}</KivoText>
        )}
      </KivoText>
      <KeyboardSpacer useTextInputBuffer />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1 },
  text: { padding: StyleConstants.ScreenPadding },
});
