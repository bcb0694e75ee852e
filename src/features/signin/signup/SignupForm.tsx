/*
 * Sends an e-mail address or phone number, the chosen username and an optional referral code to
 * the server, and opens the code screen if the sign-up can go ahead. What later steps need goes
 * into `SignupStore`; verdicts and errors stay in the form. An edit of the address, number or
 * country withdraws the last verdict, and an edit of the referral code clears its own error.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { SignupAnswer } from '@/api/records/users';
import { UserStatuses } from '@/constants/SharedConstants';
import { SignupStore } from '@/core/accounts/SignupStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { AuthEmailInput } from '@/features/signin/fields/AuthEmailInput';
import { AuthPhoneNumberInput, phoneDisplay } from '@/features/signin/fields/AuthPhoneNumberInput';
import { FormError } from '@/features/signin/fields/FormError';
import { useSubmission } from '@/features/signin/Submission';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { KivoText } from '@/ui/text/KivoText';

export type SignupChannel = 'email' | 'phone';

const InUse = {
  email: 'Email is already in use. Please log in.',
  phone: 'Phone number is already in use. Please log in.',
};

/** Registers an e-mail address or a phone number, to which the server then sends a code. */
export const SignupForm = observer(function SignupForm({ type }: { type: SignupChannel }) {
  // Undefined means not yet judged, true is free to use, and false blocks submitting until the
  // entry changes.
  const [available, setAvailable] = useState<boolean>();
  const [referralCode, setReferralCode] = useState('');
  const [referralError, setReferralError] = useState<string>();
  const submission = useSubmission();

  const { UserName: userName, Email: email, PhoneNumber: phoneNumber, CountryCode: country } = SignupStore;
  const isEmail = type === 'email';
  const value = isEmail ? email : phoneNumber;
  // An error of the submission goes before the message that the entry is in use.
  const errorMessage = submission.errorMessage || (available === false ? InUse[type] : '');

  // Wraps a setter so that storing a value also drops what was known about the former one. It is
  // generic because it serves both text and a `Country`.
  const edit =
    <Value,>(store: (value: Value) => unknown) =>
    (edited: Value) => {
      store(edited);
      // Back to undefined and not to false, or the button would stay disabled after a correction.
      setAvailable(undefined);
      submission.Abandon();
    };

  const editNumber = (text: string) => {
    HapticFeedbackTools.LightImpact();
    SignupStore.SetPhoneNumber(text);
  };

  const editReferralCode = (text: string) => {
    // " Friend10 " becomes "friend10".
    setReferralCode(text.toLowerCase().trim());
    setReferralError(undefined);
  };

  const register = () =>
    isEmail
      ? Api.User.SignupEmail({ email, userName, referralCode })
      : Api.User.SignupPhoneNumber({ phoneNumber, countryCode: country.code, userName, referralCode });

  const handleAnswer = ({ exists, user, referralCodeErrorMessage }: SignupAnswer) => {
    // A sign-up that was never finished may be taken up again.
    const isAvailable = !exists || user?.status === UserStatuses.Unverified;
    // A new entry gives true, a known but unverified user also true, and a known user of another
    // status false.
    setAvailable(isAvailable);
    // Must come before the code screen opens, which sends this id along with the code.
    if (user) SignupStore.SetUserId(user.id);
    if (!isAvailable) return;
    // The entry is accepted but the code is not: the user stays here, and submitting waits for an
    // edit of the referral code.
    if (referralCodeErrorMessage) return setReferralError(referralCodeErrorMessage);
    // Reached once the server has raised no objection; `completeSignIn` later sends the code from
    // the store.
    SignupStore.SetReferralCode(referralCode);
    const resetDisplay = isEmail ? email : phoneDisplay(country, phoneNumber);
    // `type` lets the next screen add its hint about the spam folder for e-mail.
    Navigation.PushAuth('AuthCodeConfirmation', { userName, resetDisplay, type });
  };

  const canSubmit = Boolean(value) && available !== false && !referralError;
  const submit = () => void submission.Send(register, handleAnswer);
  // Shared by both inputs, so Enter in the referral field submits the whole form too.
  const entry = { canSubmit, onSubmitEditing: submit };
  const field = { ...entry, value, errorMessage, available, isLoading: submission.isLoading };
  return (
    <>
      {isEmail ? (
        <AuthEmailInput {...field} onChange={edit(SignupStore.SetEmail)} />
      ) : (
        <AuthPhoneNumberInput
          {...field}
          onChange={edit(editNumber)}
          countryCode={country}
          setCountryCode={edit(SignupStore.SetCountryCode)}
        />
      )}
      <FormError message={errorMessage} />
      <KivoText color="secondary" bold>
        Referral code
      </KivoText>
      <KivoInput
        {...entry}
        placeholder="Optional"
        aria-label="Referral code"
        value={referralCode}
        onChangeText={editReferralCode}
        maxLength={100}
        disableAutoCorrect
      />
      <FormError message={referralError} />
      <PrimaryButton
        text="Next"
        size="lg"
        isDisabled={!canSubmit}
        isLoading={isEmail && submission.isLoading}
        onPress={submit}
      />
    </>
  );
});
