/*
 * Lets the user choose people, then starts a chat with them or, given `manageChannelId`, adds them
 * to that group. The choice lives in the `UserSearchSelector`, and this observer reads its items
 * while rendering to enable the button. The server's answer is passed to `onConfirm` as the
 * outcome.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { MessageChannelRecord } from '@/api/records/messages';
import type { UserRecord } from '@/api/records/users';
import { MentionTypes } from '@/constants/SharedConstants';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { UserSearchSelector } from './UserSearchSelector';

/** The id of the chat to open; or, after adding people, the chat as it is now. */
interface Outcome {
  channelId?: Id;
  channel?: MessageChannelRecord;
}

interface ManageMessageChannelModalProps extends ModalProps<Outcome> {
  header?: string;
  confirmText?: string;
  /** Chosen from the start. */
  users?: readonly UserRecord[];
  /** The group chat to add them to, in place of starting one. */
  manageChannelId?: Id;
}

const MaxRecipients = 20;

/** Starts a chat with the people chosen, or adds them to one. */
export const ManageMessageChannelModal = observer(function ManageMessageChannelModal(
  props: ManageMessageChannelModalProps,
) {
  const { header = 'New message', confirmText = 'Chat', manageChannelId, onCancel, onConfirm } = props;
  // State and not a plain ref: setting it renders the modal again, which is when it starts to
  // follow the selector's items.
  const [selector, setSelector] = useState<UserSearchSelector | null>(null);
  const [isLoading, setIsLoading] = useState(false);
  const users = [...(selector?.items ?? [])];
  // Those already in the group, whose keys the selector is told to ignore. For a new chat, or a
  // channel the store does not have, the list is empty.
  const members =
    (manageChannelId && MessageChannelStore.GetMessageChannel({ channelId: manageChannelId })?.users) || [];

  const handleSubmit = async () => {
    // Twenty chosen people pass; with twenty-one the submit ends here, before loading starts or
    // anything is sent.
    if (users.length > MaxRecipients) {
      ToastStore.Info({ message: `A group can have max ${MaxRecipients} members` });
      return;
    }
    setIsLoading(true);
    const outcome = await send<Outcome>(
      manageChannelId
        ? Api.Message.AddPeopleToGroupMessageChannel({ channelId: manageChannelId, users })
        : Api.Message.CreateMessageChannel({ users }),
    );
    // After a truthy answer loading stays on, which keeps the button disabled while the modal's
    // owner takes over. Otherwise it ends, and the same choice can be sent again.
    if (outcome) onConfirm(outcome);
    else setIsLoading(false);
  };

  return (
    <>
      <TextButtonBar
        header={header}
        confirmText={confirmText}
        isLoading={isLoading}
        onCancel={onCancel}
        isDisabled={users.length === 0 || isLoading}
        onConfirm={handleSubmit}
      />
      <UserSearchSelector
        header="To"
        defaultUsers={props.users}
        ignoredKeys={members.map(({ userName }) => `${MentionTypes.User}_${userName}`)}
        onGetRef={setSelector}
      />
    </>
  );
});
