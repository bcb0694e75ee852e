/*
 * Shows the requests of whoever is signed in, keyed by the account so that a switch builds a new
 * list, or the signed-out view.
 */
import { observer } from 'mobx-react';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { SignedOut } from '@/shared/signup/SignedOut';
import { MessageRequests } from './MessageRequests';

export const MessageRequestsScreen = observer(function MessageRequestsScreen({
  navigation,
}: ScreenProps<'MessageRequests'>) {
  const userId = AuthStore.UserId;
  return userId ? <MessageRequests key={userId} userId={userId} navigation={navigation} /> : <SignedOut />;
});
