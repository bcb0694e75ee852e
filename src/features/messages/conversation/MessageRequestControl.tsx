/*
 * Asks whether a conversation may go on and sends the user's answer to the server. Both buttons
 * get their props from one function: a press notes the answer, waits for the request and, if it
 * went through, calls the matching callback, with which the parent updates the channel or leaves
 * the chat.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { send } from '@/core/screens/send';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface MessageRequestControlProps {
  channel: MessageChannelModel;
  onAcceptRequest: () => void;
  onDeleteRequest: () => void;
}

type Answer = 'accept' | 'delete';

/** Stands in the composer's place until the user has accepted the conversation. */
export function MessageRequestControl({
  channel,
  onAcceptRequest,
  onDeleteRequest,
}: MessageRequestControlProps) {
  const { gray0Border } = useContext(ThemeContext);
  // The answer under way, or null. It disables both buttons, so that accept and delete cannot
  // cross, while only the pressed one shows as loading.
  const [loading, setLoading] = useState<Answer | null>(null);

  const buttonFor = (
    answer: Answer,
    request: typeof Api.Message.AcceptMessageChannelRequest,
    onDone: () => void,
  ) => ({
    size: 'lg' as const,
    style: styles.button,
    isLoading: loading === answer,
    isDisabled: loading !== null,
    onPress: async () => {
      setLoading(answer);
      // After a success the buttons stay disabled, as the question has been answered. A failure
      // frees both, so that either answer can be tried again.
      if (await send(request({ channelId: channel.id }))) onDone();
      else setLoading(null);
    },
  });

  return (
    <View style={[styles.control, gray0Border]}>
      <KivoText centered numberOfLines={null}>
        Do you want to allow this member or group to send you messages from now on?
      </KivoText>
      <View style={styles.buttons}>
        <PrimaryButton
          text="Delete"
          inverted
          {...buttonFor('delete', Api.Message.DeleteMessageChannelRequest, onDeleteRequest)}
        />
        <PrimaryButton
          text="Accept"
          {...buttonFor('accept', Api.Message.AcceptMessageChannelRequest, onAcceptRequest)}
        />
      </View>
      <KeyboardSpacer useTextInputBuffer />
    </View>
  );
}

const { ScreenPadding } = StyleConstants;

/**
 * Both buttons have flex 1 and so share the row equally, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  control: { borderTopWidth: 1, paddingTop: ScreenPadding, paddingHorizontal: ScreenPadding },
  buttons: { flexDirection: 'row', gap: 12, paddingVertical: ScreenPadding },
  button: { flex: 1 },
});
