/*
 * Draws the row in which a message is written and ties the text field to a MessageDraft, which
 * holds the text and sends it. Key presses go from the field to the draft's type and a submit to
 * its submit, which reports back through the callbacks in the props. The draft is opened on mount
 * and closed on unmount. The field itself is kept as observable state, since outside the web its
 * focus decides whether the emoji row is drawn.
 */
import { action, observableRef, reaction } from 'mobx';
import { Observer, observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { readFirst } from '@/platform/input/readingOrder';
import { keepsFocus } from '@/platform/input/textFields';
import { CommentActionIndicator } from '@/shared/comments/composer/CommentActionIndicator';
import { CommentInput } from '@/shared/comments/composer/CommentInput';
import type { ContentInput } from '@/shared/comments/composer/ContentInput';
import { CommentEmojiControl } from '@/shared/emojis/CommentEmojiControl';
import type { ChosenEmoji } from '@/shared/emojis/EmojiSelectorButton';
import { AnimationTools } from '@/ui/AnimationTools';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { type DraftTarget, MessageDraft } from './MessageDraft';

interface AddMessageControlProps extends DraftTarget {
  channel: MessageChannelModel;
  autoFocus?: boolean;
}

/** The composer of a conversation. */
@observer
export class AddMessageControl extends Component<AddMessageControlProps> {
  /**
   * The draft gets a function, not the props themselves, so a send that ends later reads the reply
   * and the callbacks of that moment.
   */
  private readonly draft = new MessageDraft(() => this.props).resume();
  @observableRef private accessor input: ContentInput | null = null;
  private stopFollowingFocus?: () => void;

  override componentDidMount() {
    this.draft.open();
    // Outside the web, focus adds or removes the emoji row. A reaction skips its first value and
    // runs when the focus changes, so the default layout animation goes with that shift.
    this.stopFollowingFocus = reaction(
      () => this.input?.isFocused,
      () => AnimationTools.LayoutDefault(),
    );
    if (this.props.autoFocus) this.focus();
  }

  override componentWillUnmount() {
    this.draft.close();
    this.stopFollowingFocus?.();
  }

  /**
   * A given text replaces the whole draft and counts as typing. With the empty default the draft
   * stays as it is.
   */
  focus(text = '') {
    this.input?.focus();
    if (text) this.draft.type(text);
  }

  private readonly setInput = action((input: ContentInput | null) => {
    this.input = input;
  });

  private readonly handleAddEmoji = ({ emoji }: ChosenEmoji) => {
    if (emoji) this.input?.addEmoji(emoji);
    this.focus();
  };

  // Observed apart: a key press draws nothing but this row.
  private readonly renderInput = () => (
    <CommentInput
      value={this.draft.text}
      placeholder="Message..."
      onGetInputRef={this.setInput}
      onChangeText={this.draft.type}
      onSubmit={() => void this.draft.submit()}
    />
  );

  override render() {
    const { channel, replyToMessage, onSetReplyToMessage } = this.props;
    return (
      <View style={[styles.composer, ThemeStore.Borders.Gray0]}>
        {replyToMessage && (
          <CommentActionIndicator
            type="reply"
            user={channel.usersById[replyToMessage.userId]}
            content={replyToMessage.content}
            onClear={() => onSetReplyToMessage({ message: null })}
          />
        )}
        {(AppConfig.IsWeb || this.input?.isFocused) && (
          <View style={styles.emojis} {...keepsFocus}>
            <CommentEmojiControl isSpacedLeft onAddEmoji={this.handleAddEmoji} />
          </View>
        )}
        <Observer>{this.renderInput}</Observer>
        <KeyboardSpacer useTextInputBuffer />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  composer: { borderTopWidth: 1, ...readFirst },
  emojis: { height: 40, paddingTop: 8 },
});
