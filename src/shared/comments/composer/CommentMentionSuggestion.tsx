/*
 * Renders one row for a person or a group and, when pressed, reports the text to insert together
 * with the suggestion itself. The same row serves a plain list, where it acts as a button, and a
 * multiple choice, where it acts as a check box. It does not remember a choice; isSelected comes
 * from the owner.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { InlineTriggers, MentionTypes } from '@/constants/SharedConstants';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

type UserFields = 'id' | 'userName' | 'avatarKey' | 'entityAvatar' | 'emblemIds';

/**
 * Everything is optional, so that a group without the fields of a user fits the same row.
 */
interface MentionSuggestion extends Partial<Pick<UserRecord, UserFields>> {
  name?: string | null;
  mentionType?: MentionTypes;
}

interface CommentMentionSuggestionProps<Suggestion> {
  suggestion: Suggestion;
  isDisabled?: boolean;
  /**
   * Has an effect only together with isCheckbox; a plain row shows no selection.
   */
  isSelected?: boolean;
  isCheckbox?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * The text is the mention trigger followed by the shown name. The suggestion comes back in the
   * caller's own type, which is why the component is generic.
   */
  onChoose: (text: string, suggestion: Suggestion) => void;
}

/** A person or a group to mention; with a check box, one of several to choose. */
export function CommentMentionSuggestion<Suggestion extends MentionSuggestion>(
  props: CommentMentionSuggestionProps<Suggestion>,
) {
  const { suggestion, isDisabled, isSelected = false, isCheckbox, style, onChoose } = props;
  // An empty name falls through to userName just as null does.
  const name = suggestion.name || suggestion.userName;
  // A suggestion without a mentionType counts as a person, and so gets an avatar and the default
  // colour.
  const isGroup = suggestion.mentionType === MentionTypes.Group;
  return (
    <KivoTouchable
      role={isCheckbox ? 'checkbox' : 'button'}
      aria-label={name}
      aria-checked={isCheckbox ? isSelected : undefined}
      hitSlop={null}
      isDisabled={isDisabled}
      style={[styles.row, isDisabled && styles.disabled, style]}
      onPress={() => onChoose(`${InlineTriggers.Mention}${name}`, suggestion)}
    >
      {!isGroup && <UserAvatar user={suggestion} size={32} style={styles.avatar} />}
      <KivoText bold color={isGroup ? 'primary' : 'default'} style={styles.name}>
        {name}
      </KivoText>
      <EmblemDisplay emblemIds={suggestion.emblemIds} />
      {isCheckbox && <Checkbox isSelected={isSelected} style={styles.checkbox} />}
    </KivoTouchable>
  );
}

/**
 * A long name shrinks before it pushes the emblems out of the row. The automatic margin moves the
 * check box to the far end.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 44, gap: 6, paddingHorizontal: StyleConstants.ScreenPadding },
  disabled: { opacity: StyleConstants.DisabledOpacity },
  avatar: { marginRight: 6 },
  name: { flexShrink: 1 },
  checkbox: { marginLeft: 'auto' },
});
