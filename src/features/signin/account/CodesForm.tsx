/*
 * Asks for one code per destination and has the caller check them together. `verify` makes the
 * request and `onVerified` says what follows, so the same form serves different changes to an
 * account. A refusal is written under the fields, while a request that fails ends in a toast.
 * Success shows its toast from within the request and then leaves the form through `onVerified`.
 */
import { observer } from 'mobx-react';
import { Fragment, useState } from 'react';
import type { RefusableAnswer } from '@/api/records/common';
import { ToastStore } from '@/core/stores/ToastStore';
import { AuthCodeInput, isWholeCode } from '@/features/signin/fields/AuthCodeInput';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import { FormError } from '@/features/signin/fields/FormError';
import { useSubmission } from '@/features/signin/Submission';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';

interface CodesFormProps {
  /** Where the codes went: there is a field for each. */
  sentTo: readonly (string | undefined)[];
  /**
   * Gets the codes in the order of `sentTo`. A wrong code should come back as an answer without
   * `success`; a rejection is treated as a failed request.
   */
  verify: (codes: string[]) => Promise<RefusableAnswer>;
  onVerified: () => void;
}

/** Proves a change to the account with the codes that the server has sent. */
export const CodesForm = observer(function CodesForm({ sentTo, verify, onVerified }: CodesFormProps) {
  // Set up on the first render alone, so `sentTo` must keep its length and order while the form is
  // shown.
  const [codes, setCodes] = useState(() => sentTo.map(() => ''));
  const submission = useSubmission({ toastsFailures: true });

  const edit = (place: number, code: string) => {
    // Copies the list with one place replaced: from "12" and "", `edit(1, '3')` makes "12" and
    // "3".
    setCodes(codes.map((before, index) => (index === place ? code : before)));
    submission.ClearError();
  };

  const request = async () => {
    const answer = await verify(codes);
    // Belongs to the request and not to the handler in `submit`, which is skipped if the form has
    // closed in the meantime. The user still learns that the change went through.
    if (answer.success) ToastStore.Success({ message: answer.message });
    return answer;
  };

  const submit = () =>
    submission.Send(request, ({ success, message }) => {
      // The form stays open with the message, and `Send` then ends the loading state.
      if (!success) return submission.Refuse(message);
      // Keeps the button busy while the caller closes the form, so used codes are not sent a
      // second time.
      submission.Finish();
      onVerified();
    });

  // Keyboard and button both wait until each of the codes is whole.
  const canSubmit = codes.every(isWholeCode);
  return (
    <AuthForm isNarrow>
      {sentTo.map((credential, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a field keeps its place.
        <Fragment key={place}>
          <KivoText type="heading3" centered numberOfLines={null}>
            Enter the code we sent to:
          </KivoText>
          <KivoText type="heading3" color="primary" bold centered numberOfLines={null}>
            {credential}
          </KivoText>
          <AuthCodeInput
            value={codes[place]}
            sentTo={credential}
            onChange={(code) => edit(place, code)}
            onSubmit={canSubmit ? submit : undefined}
            autoFocus={place === 0}
          />
        </Fragment>
      ))}
      <FormError message={submission.errorMessage} centered />
      <PrimaryButton
        text="Next"
        size="lg"
        isDisabled={!canSubmit}
        isLoading={submission.isLoading}
        onPress={submit}
      />
    </AuthForm>
  );
});
