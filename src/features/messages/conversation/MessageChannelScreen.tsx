import { observer } from 'mobx-react';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { SignedOut } from '@/shared/signup/SignedOut';
import { Conversation } from './Conversation';

/** One conversation. Another account finds nothing of it, not even a draft. */
export const MessageChannelScreen = observer(function MessageChannelScreen(
  props: ScreenProps<'MessageChannel'>,
) {
  const userId = AuthStore.UserId;
  if (!userId) return <SignedOut />;
  return <Conversation key={`${userId} ${props.route.params.channelId}`} {...props} userId={userId} />;
});
