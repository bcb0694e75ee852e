/*
 * Lays out the group chip, the user's avatar, the text field and the send button in one row, and
 * decides when Enter may send. The text belongs to the owner: each change goes out through
 * onChangeText and comes back as value. Sending is only announced through onSubmit, so the owner
 * also clears the text and sets isLoading and slowmodeSeconds. The only state kept here is a
 * counter that lets the owner replace the field by calling nonce on the ref.
 */
import { observer } from 'mobx-react';
import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputKeyPressEvent, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { visibleText } from '@/core/tools/visibleText';
import { isComposing } from '@/platform/input/composing';
import { AnimationTools } from '@/ui/AnimationTools';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CommentGroupSelectorItem } from './CommentGroupSelectorItem';
import { ContentInput, type ContentInputProps } from './ContentInput';
import { SendButton } from './SendButton';

/** What a reference to it offers. */
export interface CommentInput {
  /** Renews the field. */
  nonce(): void;
}

type Passed = 'value' | 'onChangeText' | 'placeholder' | 'isDisabled' | 'returnKeyType' | 'autoFocus';

interface CommentInputProps extends Pick<ContentInputProps, Passed> {
  ref?: Ref<CommentInput>;
  onSubmit: () => void;
  /** A send is under way. */
  isLoading?: boolean;
  /** What is left of the wait between two comments. */
  slowmodeSeconds?: number;
  /** With it, the send button closes the host while there is nothing to send. */
  onCloseWhenEmpty?: () => void;
  /** Shows that group's chip. */
  selectedGroupId?: Id | null;
  areGroupsUnseen?: boolean;
  onToggleGroup?: () => void;
  /**
   * Refers to the inner ContentInput, unlike ref, which offers only nonce. It is attached to a new
   * instance whenever nonce is called, so a copy of the old one should not be kept.
   */
  onGetInputRef?: Ref<ContentInput>;
  style?: StyleProp<ViewStyle>;
}

/** The row in which a comment or a message is written and sent. */
export const CommentInput = observer(function CommentInput({ ref, ...props }: CommentInputProps) {
  const { value, placeholder, isDisabled, isLoading, slowmodeSeconds = 0, returnKeyType, autoFocus } = props;
  const { selectedGroupId, areGroupsUnseen, onToggleGroup, onGetInputRef, style } = props;
  const { onChangeText, onSubmit, onCloseWhenEmpty } = props;
  // This is the key of ContentInput. Raising it from 1 to 2 unmounts the field and mounts a new
  // one, which drops its caret and focus but not the text, since that lives with the owner.
  const [inputNonce, setInputNonce] = useState(1);
  // The empty dependency list is sound because the updater is given the current count and reads
  // nothing else from the render.
  useImperativeHandle(ref, () => ({ nonce: () => setInputNonce((nonce) => nonce + 1) }), []);

  // The chip is rendered only if this finds a record, so an id that is not in GroupsById shows no
  // chip.
  const selectedGroup = AuthStore.GroupsById[selectedGroupId ?? ''];
  // Judged by the visible text, so a value can have characters and still count as empty. Sending
  // is then blocked both here and in SendButton.
  const isEmpty = !visibleText(value);

  const handleChangeText = (text: string) => {
    // Animates only when the text changes between none and some: '' to 'a' does, 'a' to 'ab' does
    // not. It runs before the owner hears of the change, and so before the render that follows.
    if (!text !== !value) AnimationTools.LayoutDefault();
    onChangeText(text);
  };

  const handleKeyPress = (event: TextInputKeyPressEvent) => {
    // ContentInput passes this handler on only on the web, where the native event is a browser
    // KeyboardEvent with fields that React Native's type lacks.
    const key = event.nativeEvent as Partial<KeyboardEvent>;
    // Shift+Enter is left to the field, which breaks the line. An Enter that is part of composing
    // a word is left to the input method.
    if (key.code !== 'Enter' || key.shiftKey || isComposing(key)) return;
    // Comes before the test for sending, so a refused Enter adds no line break either. With 5
    // seconds of slow mode left, the key does nothing and the draft stays as it was.
    event.preventDefault();
    if (!isEmpty && !isLoading && !slowmodeSeconds) onSubmit();
  };

  return (
    <View style={[styles.row, style]}>
      {selectedGroup && (
        <CommentGroupSelectorItem
          group={selectedGroup}
          size={34}
          isSelected
          isUnseen={areGroupsUnseen}
          showUnseenSelected
          style={styles.group}
          onGroupChange={() => onToggleGroup?.()}
        />
      )}
      <UserAvatar user={AuthStore.Info} size={40} />
      <ContentInput
        key={inputNonce}
        ref={onGetInputRef}
        value={value}
        placeholder={placeholder}
        isDisabled={isDisabled || isLoading}
        autoFocus={autoFocus}
        returnKeyType={returnKeyType}
        style={[styles.field, isLoading && styles.sending]}
        inputStyle={[styles.text, AppConfig.IsWeb && styles.webText]}
        onChangeText={handleChangeText}
        onKeyPress={handleKeyPress}
      />
      <SendButton
        isEmpty={isEmpty}
        isLoading={isLoading}
        // The way out is not hidden behind a countdown.
        slowmodeSeconds={onCloseWhenEmpty && !value ? 0 : slowmodeSeconds}
        onSubmit={onSubmit}
        onCloseWhenEmpty={onCloseWhenEmpty}
      />
    </View>
  );
});

/**
 * One line of text takes 20 plus 10 of padding above and below, which is the minimum of 40 and
 * matches the avatar and the send button. The maximum of 140 holds six lines. On the web webText
 * comes later in the style array, so its minimum of 60 wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingVertical: 8, paddingHorizontal: 12 },
  group: { marginBottom: 1 },
  field: { flex: 1 },
  sending: { opacity: StyleConstants.DisabledOpacity },
  text: { lineHeight: 20, minHeight: 40, maxHeight: 140, paddingTop: 10, paddingBottom: 10 },
  webText: { minHeight: 60 },
});
