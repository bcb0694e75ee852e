/*
 * Asks the server for a reset code, by login or by phone number, and opens the code screen when
 * the account is found. Both ways share one submission and one submit function, and differ in
 * where the text is kept and which endpoint is called. The phone number and country live in
 * `SignupStore`, shared with the sign-up form, while the login is local.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import { SignupStore } from '@/core/accounts/SignupStore';
import { AuthPhoneNumberInput, phoneDisplay } from '@/features/signin/fields/AuthPhoneNumberInput';
import { FormError } from '@/features/signin/fields/FormError';
import { useSubmission } from '@/features/signin/Submission';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoInput } from '@/ui/inputs/KivoInput';

/** Names the account, and leads on to the code that the server sends to its owner. */
export const ResetForm = observer(function ResetForm({ isByPhone }: { isByPhone: boolean }) {
  const [login, setLogin] = useState('');
  const submission = useSubmission();
  const { PhoneNumber: phoneNumber, CountryCode: country } = SignupStore;
  const { errorMessage, isLoading } = submission;

  const edit = (text: string) => {
    if (isByPhone) SignupStore.SetPhoneNumber(text);
    else setLogin(text);
    // The error, or an answer still to come, would be about the former text.
    submission.Abandon();
  };

  const askForCode = async () => {
    // Here the answer itself has to bring the `resetDisplay` that the next screen shows.
    if (!isByPhone) return Api.User.ForgotPasswordUserNameEmail({ login });
    const answer = await Api.User.ForgotPasswordPhoneNumber({ phoneNumber, countryCode: country.code });
    // Placed after the spread, so the number as it was sent is what the next screen shows, such as
    // "+1 5550100" for prefix 1.
    return { ...answer, resetDisplay: phoneDisplay(country, phoneNumber) };
  };

  const submit = () =>
    void submission.Send(askForCode, ({ success, resetDisplay, authResetChip }) => {
      // Passing `authResetChip` on is what makes the following screens treat this as a reset and
      // not as a sign-up.
      if (success) Navigation.PushAuth('AuthCodeConfirmation', { resetDisplay, authResetChip });
      else if (isByPhone) submission.Refuse('Sorry, we did not find an account with that phone number.');
      else submission.Refuse('Sorry, we did not find an account with that username or email.');
    });

  return (
    <>
      {isByPhone ? (
        <AuthPhoneNumberInput
          value={phoneNumber}
          onChange={edit}
          countryCode={country}
          setCountryCode={SignupStore.SetCountryCode}
          onSubmitEditing={submit}
          canSubmit={Boolean(phoneNumber)}
          errorMessage={errorMessage}
          isLoading={isLoading}
        />
      ) : (
        <KivoInput
          placeholder="Username or email"
          value={login}
          onChangeText={edit}
          onSubmitEditing={submit}
          canSubmit={Boolean(login)}
          autoFocus
          disableAutoCorrect
        />
      )}
      <FormError message={errorMessage} />
      <PrimaryButton text="Next" size="lg" isDisabled={!(isByPhone ? phoneNumber : login)} onPress={submit} />
    </>
  );
});
