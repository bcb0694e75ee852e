/*
 * Takes the code that was sent to the user and has the server verify it, then opens the password
 * screen. Sign-up and reset share this step, and `authResetChip` travels on through the route to
 * tell them apart. The code itself travels through `SignupStore`, where `completeSignIn` picks it
 * up.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { SignupStore } from '@/core/accounts/SignupStore';
import { AuthCodeInput, isWholeCode } from '@/features/signin/fields/AuthCodeInput';
import { AuthDescription } from '@/features/signin/fields/AuthDescription';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import { FormError } from '@/features/signin/fields/FormError';
import { useSubmission } from '@/features/signin/Submission';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';

/** Checks the code of a sign-up, or with `authResetChip` that of a password reset. */
export const AuthConfirmationScreen = observer(function AuthConfirmationScreen({
  route,
}: ScreenProps<'AuthCodeConfirmation'>) {
  // A reset brings `resetDisplay` and `authResetChip`; a sign-up brings `resetDisplay`, `type` and
  // `userName`. The hint about the spam folder therefore appears for a sign-up by e-mail and not
  // for a reset.
  const { resetDisplay, type, userName, authResetChip } = route.params;
  const [authCode, setAuthCode] = useState('');
  const submission = useSubmission({ failure: 'Attempts exceeded. Please try again later.' });

  const edit = (code: string) => {
    setAuthCode(code);
    // The error spoke of the code as it was before this edit.
    submission.ClearError();
  };

  const submit = () =>
    submission.Send(
      () => Api.User.VerifyAuthCode({ userId: SignupStore.UserId ?? undefined, authCode, authResetChip }),
      ({ success }) => {
        // Returning here keeps a wrong code out of the store and the user on this screen.
        if (!success) return submission.Refuse('Code is incorrect. Please re-enter or re-send the code.');
        // Stored before moving on, since the last step sends the code again along with the
        // password.
        SignupStore.SetAuthCode(authCode);
        Navigation.PushAuth('PasswordSignupComplete', { userName, authResetChip });
      },
    );

  // Governs the button and Enter alike: until the code has its full length, the field gets no
  // submit handler.
  const canSubmit = isWholeCode(authCode);
  return (
    <AuthForm>
      <KivoText type="heading3" centered numberOfLines={null} role="heading" style={styles.heading}>
        {`Enter the code we sent to\n${resetDisplay}`}
      </KivoText>
      {type === 'email' && (
        <AuthDescription>
          {"If you don't see it, please check your spam folder or go back and try another email."}
        </AuthDescription>
      )}
      <AuthCodeInput
        value={authCode}
        onChange={edit}
        onSubmit={canSubmit ? submit : undefined}
        style={styles.code}
      />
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

const styles = StyleSheet.create({ heading: { lineHeight: 28 }, code: { borderWidth: 0 } });
