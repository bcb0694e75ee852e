/*
 * Chooses between the inbox and the signed-out view, and sets the header's compose button to
 * match. That button opens the recipient modal, whose answer leads on to the conversation.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import type { HeaderSpecs } from '@/navigation/stack/StackHeader';
import { SignedOut } from '@/shared/signup/SignedOut';
import { Inbox } from './Inbox';

async function startChat() {
  const { channelId } = await ModalStore.Modals.ManageMessageChannel();
  // Without a channelId in the modal's answer, the user stays on the inbox.
  if (channelId) Navigation.MessageChannel.Push({ channelId, isCreate: true });
}

const composeIcon: HeaderSpecs = {
  rightIconName: 'penToSquare',
  rightIconPrimary: true,
  onRightIconPress: startChat,
};

/** The inbox of whoever is signed in. */
export const MessagesScreen = observer(function MessagesScreen({ navigation }: ScreenProps<'Messages'>) {
  const userId = AuthStore.UserId;
  const isSignedIn = Boolean(userId);
  // Signing out sets empty specs, which takes the compose button away. The effect hangs on
  // isSignedIn and not on the id, so a switch between accounts leaves the header alone.
  useEffect(
    () => navigation.setOptions({ headerSpecs: isSignedIn ? composeIcon : {} }),
    [navigation, isSignedIn],
  );
  return userId ? <Inbox key={userId} userId={userId} navigation={navigation} /> : <SignedOut />;
});
