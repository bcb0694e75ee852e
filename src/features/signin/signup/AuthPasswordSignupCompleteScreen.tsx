/*
 * Takes the password that ends a sign-up or a reset and passes it to `completeSignIn`, which talks
 * to the server and enters the account. The screen itself handles the refusal, as a successful
 * sign-in closes the forms from within `enterAccount`. The code and the name chosen earlier are
 * not handled here: `completeSignIn` reads them from `SignupStore`.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { AuthFlowDisplay } from '@/constants/AccountTexts';
import { MinPasswordLength } from '@/constants/SharedConstants';
import { AuthDescription } from '@/features/signin/fields/AuthDescription';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import { AuthPasswordInput } from '@/features/signin/fields/AuthPasswordInput';
import { FormError } from '@/features/signin/fields/FormError';
import { useSubmission } from '@/features/signin/Submission';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { completeSignIn } from './completeSignIn';

const { Header, Description } = AuthFlowDisplay.Password;

/** The last step of a sign-up or a password reset. */
export const AuthPasswordSignupCompleteScreen = observer(function AuthPasswordSignupCompleteScreen({
  route,
}: ScreenProps<'PasswordSignupComplete'>) {
  // Present for a reset and missing for a sign-up; it picks both the button's text and the request
  // that is sent.
  const authResetChip = route.params?.authResetChip;
  // Kept in this component and handed over as an argument, unlike the code, which waits in the
  // store.
  const [password, setPassword] = useState('');
  const submission = useSubmission();
  // `AuthPasswordInput` trims before it reports, so blanks at the ends do not count towards the
  // minimum.
  const isDisabled = password.length < MinPasswordLength;

  const edit = (text: string) => {
    setPassword(text);
    // A button that stays busy keeps its explanation.
    if (!submission.isLoading) submission.ClearError();
  };

  const submit = () =>
    submission.Send(
      () => completeSignIn(password, authResetChip),
      (isSignedIn) => {
        submission.Finish();
        // False means that the server turned the request down, and the user is sent back for a new
        // code.
        if (!isSignedIn) submission.Refuse('Please go back and re-send a new code.');
      },
    );

  return (
    <AuthForm>
      <KivoText type="heading3" centered role="heading">
        {Header}
      </KivoText>
      <AuthDescription>{Description}</AuthDescription>
      <AuthPasswordInput
        value={password}
        onChangeText={edit}
        onSubmitEditing={submit}
        canSubmit={!isDisabled}
        autoFocus
      />
      <FormError message={submission.errorMessage} centered />
      <PrimaryButton
        text={authResetChip ? 'Reset password' : 'Sign up'}
        size="lg"
        isDisabled={isDisabled}
        isLoading={submission.isLoading}
        onPress={submit}
      />
    </AuthForm>
  );
});
