/*
 * Turns a conversation into the rows of a list that starts at its bottom: first who is typing, if
 * anyone, then the messages from the newest to the oldest. Scrolling is left to the
 * `MessageBuffer` inside, and the offset and the jump to the end are passed through to it.
 */
import { action, observableRef } from 'mobx';
import { Component } from 'react';
import type { ConversationMessages } from '@/features/messages/conversation/ConversationMessages';
import type { MessageModel, SetReplyToMessage } from '@/features/messages/MessageModel';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { AnimationTools } from '@/ui/AnimationTools';
import { MessageBlock } from './MessageBlock';
import { MessageBuffer } from './MessageBuffer';
import { TypingRow } from './TypingRow';

interface MessageChannelBufferProps {
  /** Newest first. */
  messages: readonly MessageModel[];
  pages: ConversationMessages['pages'];
  channel: MessageChannelModel | null;
  typingDisplay: string | null;
  typingUserId?: string;
  onSetReplyToMessage: SetReplyToMessage;
}

/** The rows of a conversation: its messages in runs, the times between them, and who is typing. */
export class MessageChannelBuffer extends Component<MessageChannelBufferProps> {
  /**
   * Observed by reference: whoever reads `scrollOffsetY` learns when the list mounts or goes, and
   * MobX leaves the component instance itself alone.
   */
  @observableRef private accessor list: MessageBuffer | null = null;

  /** Observable. */
  get scrollOffsetY() {
    // Without a list the offset counts as 0, the bottom end.
    return this.list?.scrollOffsetY ?? 0;
  }

  scrollToEnd() {
    this.list?.scrollToBottom();
  }

  override componentDidUpdate({ typingDisplay }: MessageChannelBufferProps) {
    // Compares only whether there is a text. From none to some, or back, is animated; from one
    // text to another is not.
    if (!typingDisplay !== !this.props.typingDisplay) AnimationTools.LayoutDefault();
  }

  /**
   * Held in a field so that React sees the same ref function on each render. A new one would be
   * called with null and then with the list again every time, changing the observable twice.
   */
  private readonly setList = action((list: MessageBuffer | null) => {
    this.list = list;
  });

  override render() {
    // As the newest comes first, the message above index 3 is the one at index 4. The last one has
    // none, which `MessageBlock` takes as the top of what is loaded.
    const { messages, pages, channel, typingDisplay, typingUserId, onSetReplyToMessage } = this.props;
    return (
      <MessageBuffer ref={this.setList} pages={pages}>
        {typingDisplay && channel ? (
          <TypingRow display={typingDisplay} user={channel.usersById[typingUserId ?? '']} />
        ) : null}
        {messages.map((message, index) => (
          <MessageBlock
            key={message.id}
            older={messages[index + 1]}
            message={message}
            channel={channel}
            onSetReplyToMessage={onSetReplyToMessage}
          />
        ))}
      </MessageBuffer>
    );
  }
}
