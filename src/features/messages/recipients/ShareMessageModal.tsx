/*
 * Sends a link, with a few words if wanted, to the people chosen in a `UserSearchSelector`. The
 * selector keeps the choice and this observer reads it while rendering; the words and the sending
 * flag are state of its own. A truthy answer brings a toast and closes the modal, any other leaves
 * it open.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { type ActivityEntities, MentionTypes } from '@/constants/SharedConstants';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { ContentInput } from '@/shared/comments/composer/ContentInput';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { UserSearchSelector } from './UserSearchSelector';

interface ShareMessageModalProps extends ModalProps {
  url: string;
  entityType?: ActivityEntities;
}

/** Sends a link to each of the people chosen. */
export const ShareMessageModal = observer(function ShareMessageModal(props: ShareMessageModalProps) {
  const { url, entityType, onClose } = props;
  // Null until the selector hands itself over; as this is state, its arrival draws the modal
  // again.
  const [selector, setSelector] = useState<UserSearchSelector | null>(null);
  const [message, setMessage] = useState('');
  const [isSendingMessage, setIsSendingMessage] = useState(false);
  // Entries of another mention type are left out: they do not get the link, and on their own they
  // do not enable the button.
  const users = selector?.items.filter(({ mentionType }) => mentionType === MentionTypes.User) ?? [];

  const handleSendMessage = async () => {
    // Set before the request, so the button is disabled while it runs and a second press cannot
    // share the link twice.
    setIsSendingMessage(true);
    // The link travels as `text`, apart from the typed `message`, which may be blank.
    if (await send(Api.Message.ShareToMessageChannel({ users, entityType, text: url, message }))) {
      ToastStore.Success({ message: 'Message sent' });
      // The sending flag stays on while the modal closes. After a falsy answer it is cleared
      // instead, with people and words still in place for another try.
      onClose();
    } else setIsSendingMessage(false);
  };

  return (
    <View style={WindowStore.LargeDrawerHeightStyle}>
      <UserSearchSelector header="Message" showDone onGetRef={setSelector} />
      <View style={[styles.form, ThemeStore.Borders.Gray0]}>
        <ContentInput
          value={message}
          placeholder="Add a message (optional)..."
          inputStyle={styles.text}
          onChangeText={setMessage}
        />
        <PrimaryButton
          size="lg"
          text="Send"
          isDisabled={users.length === 0 || isSendingMessage}
          isLoading={isSendingMessage}
          onPress={handleSendMessage}
        />
      </View>
      <KeyboardSpacer isAboveInset />
    </View>
  );
});

const styles = StyleSheet.create({
  form: { ...StyleConstants.ItemPadding, gap: 12, borderTopWidth: 1 },
  text: { lineHeight: 20, minHeight: 40, maxHeight: 100, paddingTop: 10, paddingBottom: 10 },
});
