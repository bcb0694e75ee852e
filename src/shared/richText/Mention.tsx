/*
 * Draws a name as one piece of text, with its space and "@" when asked for, and decides what a
 * press does. People lead to their profile, while groups have none to open.
 */
import { memo } from 'react';
import { InlineTriggers, MentionTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoText, type TextType } from '@/ui/text/KivoText';

interface MentionProps {
  userName: string;
  mentionType?: MentionTypes;
  type?: TextType;
  interactive?: boolean;
  /** Begins with a space. */
  spaced?: boolean;
  /**
   * Counts as true when left out; false shows the bare name.
   */
  includeAt?: boolean;
}

export const Mention = memo(function Mention(props: MentionProps) {
  const { userName, mentionType, type, interactive = true, spaced, includeAt = true } = props;
  const isGroup = mentionType === MentionTypes.Group;

  const open = () => {
    if (!isGroup) Navigation.User.Push({ userName });
    // The group "all" explains itself in a modal. A press on any other group does nothing.
    if (userName !== 'all') return;
    ModalStore.Modals.GeneralTextDisplay({
      header: 'Reply to all',
      body: 'If you are the parent commenter, you can use @all to mention all repliers at once.',
    });
  };

  return (
    <KivoText
      type={type}
      bold
      color={isGroup ? 'primary' : 'default'}
      numberOfLines={null}
      onPress={interactive ? open : undefined}
    >
      {`${spaced ? ' ' : ''}${includeAt ? InlineTriggers.Mention : ''}${userName}`}
    </KivoText>
  );
});
