import { observer } from 'mobx-react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SignedOut } from '@/features/messages/SignedOut';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { MessageRequests } from './MessageRequests';

export const MessageRequestsScreen = observer(function MessageRequestsScreen({
  navigation,
}: ScreenProps<'MessageRequests'>) {
  const userId = AuthStore.UserId;
  return userId ? <MessageRequests key={userId} userId={userId} navigation={navigation} /> : <SignedOut />;
});
