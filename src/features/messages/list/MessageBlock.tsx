import { memo, useState } from 'react';
import { View } from 'react-native';
import type { MessageModel, SetReplyToMessage } from '@/features/messages/MessageModel';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { bottomUp } from '@/platform/scrolling/BottomUpScrollView';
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
  // Kept, as it matters just when the older page comes and takes the time away.
  const [beganOnTop] = useState(!older);
  const showTime = !older || message.createdAtTime.diff(older.createdAtTime, 'minute') > GroupMinutes;
  return (
    <View style={[bottomUp.row, beganOnTop && bottomUp.topRow]}>
      {showTime && <MessageChannelTime message={message} />}
      <MessageChannelMessage {...passed} showTime={showTime} sameUser={older?.userId === message.userId} />
    </View>
  );
});
