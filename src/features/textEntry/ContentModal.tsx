/*
 * Shows a text field with a send button and hands the result to `onConfirm`. The text starts as
 * `defaultText`, is loaded from `content`, or is typed; the last two go through
 * `handleChangeText`, which also marks the text as known. Sending trims and measures it, then
 * passes it on as it is or submits it and passes on the answer. The sheet does not close itself
 * after sending: that is left to `onConfirm`.
 */
import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { ContentDocument } from '@/api/records/documents';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlatformInfo } from '@/core/PlatformInfo';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { visibleText } from '@/core/tools/visibleText';
import { ContentInput, type ContentInputProps } from '@/shared/comments/composer/ContentInput';
import { AddEmojiButton } from '@/shared/emojis/AddEmojiButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { UserAvatar } from '@/ui/images/UserAvatar';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { submitText, type TextAnswer, type TextSubmission } from './submitText';

interface OwnProps
  extends ModalProps<TextAnswer>,
    Pick<ContentInputProps, 'keyboardType' | 'disableAutoCorrect'> {
  /** A document whose text is loaded into the field. */
  content?: ContentDocument | null;
  /** Wins over the text of `content`. */
  defaultText?: string | null;
  /**
   * Checked on sending, not while typing; 0 or none sets no limit.
   */
  maxLength?: number;
  placeholder?: string;
  hideAddEmoji?: boolean;
  /**
   * Lets an existing text be cleared, though only once that text is known.
   */
  allowEmpty?: boolean;
}

/** With one of the `TextOperations` the sheet sends the text itself, and has the server's answer; without, `text`. */
export type ContentModalProps = OwnProps & (TextSubmission | { dal?: undefined; call?: undefined });

/** Asks for a short free text: a bio, a caption, a nickname, a reason. */
@FetchEnabled
@observer
export class ContentModal extends ScreenComponent<ContentModalProps> {
  /**
   * Read once, so a later change of the prop does not overwrite what was typed.
   */
  @observable private accessor text = this.props.defaultText ?? '';
  /** Until then the empty field only stands in for the existing text, and must not be saved over it. */
  @observable private accessor hasText = !this.props.content || Boolean(this.props.defaultText);
  private readonly input = createRef<ContentInput>();

  Fetch = {
    // Without `content` this gives an empty string, so the handler below still runs and focuses
    // the field.
    Default: async () => {
      const { content } = this.props;
      return content ? Api.Content.GetTextFromContent({ content }) : '';
    },
  };

  HandleFetch: FetchHandlers<ContentModal> = {
    Default: (text) => {
      // Loaded text never replaces a default or typed one. An empty result still counts as known,
      // so with `allowEmpty` it can be sent as it is.
      if (!this.hasText) this.handleChangeText(text);
      // The field is disabled while content loads, so `autoFocus` alone may not take hold.
      this.input.current?.focus();
    },
  };

  /**
   * `hasText` stays false after a failed load, which keeps Send disabled until the user types.
   */
  HandleFetchError: FetchErrorHandlers<ContentModal> = { Default: (error) => ToastStore.Error({ error }) };

  /**
   * The two are set together, so that any text put into the field, even an empty one, counts as
   * known.
   */
  @actionBound private handleChangeText(text: string) {
    this.text = text;
    this.hasText = true;
  }

  private readonly handleSend = async () => {
    const { props } = this;
    const text = visibleText(this.text);
    // The trimmed text is what counts: with a limit of 4, "Spam " passes. A longer text stays in
    // the field to be shortened.
    if (props.maxLength && text.length > props.maxLength) {
      return ToastStore.Info({ message: `Max length is ${props.maxLength} characters` });
    }
    // A refused submission leaves no answer, so `onConfirm` is not called and the text stays for
    // another try. Without an operation the answer is an object, which passes the check even when
    // its text is empty.
    const answer = props.dal && props.call ? await send(submitText(props, text)) : { text };
    if (answer) props.onConfirm(answer);
  };

  override render() {
    const { content, placeholder = "What's going on?", hideAddEmoji, allowEmpty, onClose } = this.props;
    const { Colors } = ThemeStore;
    // Without `content` the fetch has nothing to wait for, so it must not disable the field or
    // show the spinner.
    const isFetching = Boolean(content && this.Fetching.Default);
    // Blank text counts as empty: three spaces can be sent only with `allowEmpty`. A text not yet
    // known cannot be sent even then.
    const canSend = !isFetching && this.hasText && (allowEmpty || visibleText(this.text) !== '');
    return (
      <View style={styles.sheet}>
        <ContentInput
          ref={this.input}
          value={this.text}
          placeholder={isFetching ? 'Loading...' : placeholder}
          isDisabled={isFetching}
          autoFocus
          textAlignVertical="top"
          returnKeyType={PlatformInfo.IsIOS ? 'default' : 'done'}
          keyboardType={this.props.keyboardType}
          disableAutoCorrect={this.props.disableAutoCorrect}
          onChangeText={this.handleChangeText}
          style={styles.field}
          inputStyle={styles.text}
        />
        <UserAvatar user={AuthStore.Info} size={48} style={styles.avatar} />
        <View style={styles.bar}>
          {!hideAddEmoji && (
            <AddEmojiButton onAddEmoji={({ emoji }) => emoji && this.input.current?.addEmoji(emoji)} />
          )}
          <TouchableIcon
            name="arrowRight"
            aria-label="Send"
            fill={Colors.TextOnPrimary}
            isDisabled={!canSend}
            onPress={this.handleSend}
            style={[styles.send, { backgroundColor: Colors.Primary }]}
          />
        </View>
        {isFetching && <SpinnerOverlay fill={Colors.Primary} />}
        <TouchableIcon name="close" aria-label="Close" onPress={onClose} style={styles.close} />
      </View>
    );
  }
}

const { Row, ScreenPadding } = StyleConstants;

/**
 * The avatar and the close button lie over the field, so the text is padded 80 on the left and 48
 * on the right to clear them. The avatar takes no pointer events, which lets a tap on it reach the
 * field. The text's height is pinned to that of the field, so long text cannot stretch it. The
 * automatic margin keeps `send` at the right even without the emoji button.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  field: { flex: 1, alignItems: 'stretch', backgroundColor: 'transparent', borderWidth: 0, borderRadius: 0 },
  text: {
    minHeight: '100%',
    maxHeight: '100%',
    paddingTop: 32,
    paddingLeft: 80,
    paddingRight: 48,
    fontSize: 18,
    lineHeight: 23,
  },
  avatar: { position: 'absolute', top: 20, left: ScreenPadding, pointerEvents: 'none' },
  // Above the spinner's layer: a load that hangs can be left.
  close: { position: 'absolute', top: ScreenPadding, right: ScreenPadding, zIndex: 3 },
  bar: { ...Row, paddingHorizontal: ScreenPadding, paddingVertical: 8 },
  send: { width: 48, height: 48, borderRadius: 24, marginLeft: 'auto' },
});
