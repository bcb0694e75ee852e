import { memo } from 'react';
import type { MessageModel, SetReplyToMessage } from '@/features/messages/MessageModel';
import type { MessageChannelModel } from '@/models/MessageChannelModel';
import { MessageChannelMessage } from './MessageChannelMessage';
import { MessageChannelTime } from './MessageChannelTime';

interface MessageBlockProps {
  message: MessageModel;
  /** The one above it, as far as the conversation is loaded. */
  older?: MessageModel;
  channel: MessageChannelModel | null;
  onSetReplyToMessage: SetReplyToMessage;
}

/** A pause of more whole minutes than this is marked with the time. */
const GroupMinutes = 5;

/** A message, with the time above it after a pause. A new message or page draws only the blocks beside it. */
export const MessageBlock = memo(function MessageBlock({ older, ...passed }: MessageBlockProps) {
  const { message } = passed;
  const showTime = !older || message.createdAtTime.diff(older.createdAtTime, 'minute') > GroupMinutes;
  return (
    <>
      <MessageChannelMessage {...passed} showTime={showTime} sameUser={older?.userId === message.userId} />
      {showTime && <MessageChannelTime message={message} />}
    </>
  );
});
