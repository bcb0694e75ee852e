/*
 * Puts a live comment composer under samples of its parts: input rows, mention suggestions and the
 * content of the comment sent last. The composer hands its instance to the page through a ref, and
 * the buttons and the suggestion list drive it from there. In return it reports a chosen group and
 * an added comment, which the page keeps as state and feeds back in.
 */
import { noop } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { ActivityEntities, KivoGroupId, MentionTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import type { CommentModel } from '@/models/fans/CommentModel';
import { AddCommentControl } from '@/shared/comments/composer/AddCommentControl';
import { CommentInput } from '@/shared/comments/composer/CommentInput';
import { CommentMentionSuggestion } from '@/shared/comments/composer/CommentMentionSuggestion';
import { CommentSuggestions } from '@/shared/comments/composer/CommentSuggestions';
import { GroupTools } from '@/shared/groups/GroupTools';
import { Content } from '@/shared/richText/Content';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

const user = { id: '1', userName: 'courtside_carla', emblemIds: ['verified'] };
const team = { name: 'Night Owls', mentionType: MentionTypes.Group };

/** The composer at the foot really writes, into the chosen group. */
export const ComposerSamples = observer(function ComposerSamples() {
  // Kept in state, not in a ref object, because CommentSuggestions needs a render once the
  // instance exists. React calls setComposer with the instance after mounting and with null on
  // unmounting, so the first render passes null and the buttons use optional calls.
  const [composer, setComposer] = useState<AddCommentControl | null>(null);
  // Changing the group alters entityId, groupId, group and both permissions of the composer in the
  // same render, so they stay in step.
  const [groupId, setGroupId] = useState<Id>(KivoGroupId);
  // Null until a comment has been added; the Reply and Edit buttons stay hidden till then because
  // both need a comment to act on. A later comment replaces it.
  const [sent, setSent] = useState<CommentModel | null>(null);
  // Looked up during the observed render, so it follows changes in the store. The lookup may find
  // no group for the id, and the permission checks below receive that result as it is.
  const group = AuthStore.GroupsById[groupId];
  return (
    <View style={styles.page}>
      <Samples>
        <Section title="Composer">
          <PrimaryButton size="sm" text="Others type" onPress={() => composer?.typing({ amount: 3 })} />
          {sent && (
            <>
              <PrimaryButton size="sm" text="Reply" onPress={() => composer?.onReplyTo(sent)} />
              <PrimaryButton size="sm" text="Edit" onPress={() => composer?.onEdit(sent)} />
              <Sample label="sent last" isWide>
                <Content content={sent.content} />
              </Sample>
            </>
          )}
        </Section>
        <Section title="Input rows" isStaged>
          <Row label="closes while empty" onCloseWhenEmpty={noop} />
          <Row label="slow mode" value="One more thing" slowmodeSeconds={24} />
          <Row label="sending" value="What a finish" isLoading />
        </Section>
        <Section title="Suggestions">
          <Sample label="a person to tick, a group, one that cannot be chosen" isWide>
            <CommentMentionSuggestion suggestion={user} isCheckbox isSelected onChoose={noop} />
            <CommentMentionSuggestion suggestion={team} onChoose={noop} />
            <CommentMentionSuggestion suggestion={user} isDisabled onChoose={noop} />
          </Sample>
        </Section>
      </Samples>
      <CommentSuggestions commentControl={composer} />
      <AddCommentControl
        ref={setComposer}
        entityType={ActivityEntities.Group}
        entityId={groupId}
        group={group}
        groupId={groupId}
        canComment={GroupTools.CanCommentInGroup({ group })}
        canReply={GroupTools.CanCommentInGroup({ group, isReply: true })}
        groupUnseenInfo={{ [AuthStore.Groups.at(-1)?.id ?? '']: true }}
        onGroupChange={setGroupId}
        onCommentAdded={setSent}
      />
    </View>
  );
});

/**
 * Gives CommentInput the state it needs to be typed in. The given value only seeds that state, so
 * a later change of the prop has no effect. The explicit props follow the spread and win: value,
 * onChangeText and onSubmit from a caller never reach the input, and submitting simply empties it.
 */
function Row({ label, ...props }: { label: string } & Partial<ComponentProps<typeof CommentInput>>) {
  const [text, setText] = useState(props.value ?? '');
  return (
    <Sample label={label} isWide>
      <CommentInput {...props} value={text} onChangeText={setText} onSubmit={() => setText('')} />
    </Sample>
  );
}

/**
 * The page takes the full height available, leaving room for the samples above the suggestions and
 * composer.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
