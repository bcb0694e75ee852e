/*
 * Draws one attribution as a small chip: a picture or initials, an emoji if there is one, and a
 * label. A chip for a user pass is wrapped in a button that opens the pass viewer with the
 * attribution's id; a chip of another type is returned bare and takes no press.
 */
import { StyleSheet, View } from 'react-native';
import type { CommentAttributionRecord } from '@/api/records/comments';
import { ActivityEntities } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { AvatarPlaceholder } from '@/ui/images/AvatarPlaceholder';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** One thing that a comment's author holds. A pass can be opened. */
export function CommentAttribution({ attribution }: { attribution: CommentAttributionRecord }) {
  const { id, type, avatarSource, abbreviation, emojiId, label, active } = attribution;
  // Used only when there is no avatar source. With neither, the chip begins with its emoji or its
  // label.
  const initials = abbreviation ? <AvatarPlaceholder size={16}>{abbreviation}</AvatarPlaceholder> : null;
  const chip = (
    <View style={styles.chip}>
      {avatarSource ? <KivoImage source={avatarSource} size={16} circle /> : initials}
      {emojiId ? <KivoImage emojiId={emojiId} size={16} /> : null}
      <KivoText type="fine" bold={active} color={active ? 'default' : 'secondary'}>
        {label}
      </KivoText>
    </View>
  );
  // The id is handed on as a `userPassId`, so no other type may reach the button.
  if (type !== ActivityEntities.UserPass) return chip;
  return (
    <KivoTouchable
      aria-label={`Card ${label}`}
      hitSlop={StyleConstants.DefaultSmallHitSlop}
      onPress={() => Navigation.UserPassViewer.Push({ userPassId: id })}
    >
      {chip}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ chip: { ...StyleConstants.Row, height: 16, gap: 3 } });
