/*
 * Draws one line with the author's name, emblems and flair and, for an answer to another reply, an
 * arrow with that reply's author and number. A press on the name opens the profile through
 * `openAuthor`, as a press on the avatar does.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommentModel } from '@/models/fans/CommentModel';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { openAuthor } from './CommentAvatar';

/** Who wrote a comment, and which reply it answers. */
export const CommentByline = observer(function CommentByline({ comment }: { comment: CommentModel }) {
  // The arrow needs both the name and the number: if either is missing, or the number is 0, it is
  // left out.
  const { user, replyingToUserName, replyingToReplyNum } = comment;
  // The icon takes the colour itself, where the texts take a colour's name.
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <View style={styles.line}>
      <KivoText type="flair" bold onPress={() => openAuthor(user)} style={styles.name}>
        {user.userName}
      </KivoText>
      <EmblemDisplay emblemIds={user.emblemIds} isSmall />
      {user.flairId ? <KivoImage emojiId={user.flairId} size={15} /> : null}
      {replyingToUserName && replyingToReplyNum ? (
        <>
          <Icon name="arrowRight" size={10} fill={secondaryTextColor} />
          <KivoText type="label" color="secondary" style={styles.answered}>
            {`${replyingToUserName} #${replyingToReplyNum}`}
          </KivoText>
        </>
      ) : null}
    </View>
  );
});

/**
 * The author's name is as wide as its text until the line is full, and then shrinks.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, gap: 4, marginBottom: 2 },
  name: { flexShrink: 1 },
  // Takes only what the author's name leaves.
  answered: { flex: 1 },
});
