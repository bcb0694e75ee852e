/*
 * Lets the user take over a username that the server reports as inactive, in a form that gives way
 * to a success message. A press sends `claim` through the submission: it checks the name, asks for
 * confirmation and requests the change. Its result decides what follows: success stores the
 * claimed name, a refusal shows the server's message, and null leaves the form as it was.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SignupStore } from '@/core/accounts/SignupStore';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import { FormError } from '@/features/signin/fields/FormError';
import { useSubmission } from '@/features/signin/Submission';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { useHasClosed } from '@/ui/ModalContext';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

/**
 * With "ab" the button stays disabled; "abc" enables it.
 */
const MinLength = 3;

/** Checks, asks and claims, all for the one name. Null if the user thinks better of it. */
async function claim(userName: string, hasClosed: () => boolean) {
  const check = await Api.User.GetIsUserNameInactive({ userName });
  // A failed check is returned like a failed change, so both reach the form as a refusal with a
  // message.
  if (!check.success) return check;
  // The modal may have been closed during the check, and the question would then open over
  // something else.
  if (hasClosed()) return null;
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: `@${userName} available`,
    text: 'You may request an inactive username change once a month. Are you sure you want to continue?',
  });
  if (!confirmed) return null;
  // Kept from before the request: if another account is active when the answer comes, its info
  // must not receive this name.
  const userId = AuthStore.UserId;
  const answer = await Api.User.ChangeUserNameInactive({ userName });
  if (answer.success && AuthStore.UserId === userId) {
    AuthStore.SetInfo({ userName });
    SignupStore.SetUserName(userName);
  }
  return answer;
}

/** Takes over the name of an account that nobody uses any more. */
export const RequestInactiveUsernameModal = observer(function RequestInactiveUsernameModal({
  onClose,
}: ModalProps) {
  const [userName, setUserName] = useState('');
  // Undefined until a change succeeds, then the name that replaces the form.
  const [claimed, setClaimed] = useState<string>();
  const submission = useSubmission({ toastsFailures: true });
  const hasClosed = useHasClosed();

  const edit = (text: string) => {
    setUserName(text);
    submission.ClearError();
  };

  const submit = () =>
    void submission.Send(
      () => claim(userName, hasClosed),
      (answer) => {
        if (answer?.success) setClaimed(userName);
        else if (answer) submission.Refuse(answer.message);
      },
    );

  return (
    <>
      <TextButtonBar header="Inactive Username" confirmText="Done" onConfirm={() => onClose()} />
      {claimed ? (
        <EmptyState displayIcon="checkmark" displayPhrase={`You have changed your username to @${claimed}`} />
      ) : (
        <AuthForm>
          <KivoInput placeholder="Username" value={userName} onChangeText={edit} disableAutoCorrect />
          <PrimaryButton text="Request Username" isDisabled={userName.length < MinLength} onPress={submit} />
          {submission.isLoading && <Spinner />}
          <FormError message={submission.errorMessage} />
        </AuthForm>
      )}
    </>
  );
});
