/*
 * Edits either the e-mail address or the phone number of the account, depending on `type`. Sending
 * asks the server to start the change, and a successful answer names the places that the codes
 * went to. Those are passed to the next modal, and this one closes after it. The change itself is
 * not made here: what is typed is only a proposal until the codes are confirmed.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import { type Country, CountryCodes } from '@/constants/CountryCodes';
import { UserAuthTypes } from '@/constants/SharedConstants';
import { digitsOf } from '@/core/tools/digitsOf';
import { AuthEmailInput } from '@/features/signin/fields/AuthEmailInput';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import { AuthPhoneNumberInput } from '@/features/signin/fields/AuthPhoneNumberInput';
import { FormError } from '@/features/signin/fields/FormError';
import { useSubmission } from '@/features/signin/Submission';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

interface ManageCredentialModalProps extends ModalProps {
  type: UserAuthTypes;
  /** What the account has now. `name` is the e-mail address. */
  info?: { name?: string | null; phonePrefix?: string | null; phoneNumber?: string | null };
  /** "email" or "phone number". */
  title: string;
}

/**
 * The cast relies on the table having an entry for "US".
 */
const UnitedStates = CountryCodes.find(({ code }) => code === 'US') as Country;

/** Of the countries that share a prefix the first, but for "1". */
function countryOf(phonePrefix?: string | null) {
  // A missing prefix becomes the text "undefined" or "null", which matches no country and so ends
  // at the United States. "1" skips the search, because the first country with that prefix need
  // not be the United States.
  const digits = String(phonePrefix);
  return (digits !== '1' && CountryCodes.find(({ prefix }) => prefix === digits)) || UnitedStates;
}

/** Adds or changes the e-mail address or the phone number of the account. */
export const ManageCredentialModal = observer(function ManageCredentialModal({
  type,
  info,
  title,
  onClose,
}: ManageCredentialModalProps) {
  // Every type other than e-mail is handled as a phone number.
  const isEmail = type === UserAuthTypes.Email;
  // An account without a value starts from an empty field, so adding and changing share one path.
  const current = (isEmail ? info?.name : info?.phoneNumber) ?? '';
  const [credential, setCredential] = useState(current);
  // Passed as a function so that the table is searched on the first render alone.
  const [country, setCountry] = useState(() => countryOf(info?.phonePrefix));
  const [inputChanged, setInputChanged] = useState(false);
  const submission = useSubmission({ toastsFailures: true });

  const edit = (text: string) => {
    setCredential(isEmail ? text.trim() : digitsOf(text));
    // Typing the present value back in disables the button again, as there would be nothing to
    // change.
    setInputChanged(text !== current);
    submission.ClearError();
  };

  const editCountry = (chosen: Country) => {
    setCountry(chosen);
    submission.ClearError();
  };

  // Sends just the fields of the kind being edited. For a phone, prefix and number go separately,
  // the prefix taken from the chosen country.
  const askForCodes = () =>
    Api.User.InitializeManageAuth(
      isEmail
        ? { type, email: credential }
        : { type: UserAuthTypes.Phone, phonePrefix: country.prefix, phoneNumber: credential },
    );

  const submit = () =>
    submission.Send(askForCodes, async ({ success, message, confirmCredential, validateCredential }) => {
      if (!success) return submission.Refuse(message);
      // From here on the button stays busy: `Send` will not end the loading state after the
      // handler, so no second set of codes is asked for while the next modal is open.
      submission.Finish();
      // Awaited, so that this modal stays beneath the next one and closes after it.
      await ModalStore.Modals.AuthUpdateCredential({ type, confirmCredential, validateCredential });
      onClose();
    });

  const entry = { onSubmitEditing: submit, canSubmit: inputChanged };
  // Both inputs take the same props, so the choice between them below comes down to the country.
  const field = { ...entry, value: credential, onChange: edit, autoFocus: false };
  return (
    <>
      <TextButtonBar header={`Manage ${title}`} confirmText="Done" onConfirm={() => onClose()} />
      <AuthForm>
        {isEmail ? (
          <AuthEmailInput {...field} />
        ) : (
          <AuthPhoneNumberInput {...field} countryCode={country} setCountryCode={editCountry} />
        )}
        <FormError message={submission.errorMessage} />
        <PrimaryButton
          text={`Update ${title}`}
          isDisabled={!inputChanged}
          isLoading={submission.isLoading}
          onPress={submit}
        />
      </AuthForm>
    </>
  );
});
