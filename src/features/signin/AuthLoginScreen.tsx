/*
 * Shows the login form and, once the server asks for it, a field for the second code. Sending goes
 * through a submission, which holds the loading state and the error. A success enters the account
 * inside the request itself, while everything that concerns the form waits for the answer handler.
 * That handler shows or hides the code field and decides whether the answer counts as a refusal.
 */
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import { digitsOf } from '@/core/tools/digitsOf';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { enterAccount } from './enterAccount';
import { AuthCodeInput } from './fields/AuthCodeInput';
import { AuthForm } from './fields/AuthForm';
import { AuthPasswordInput } from './fields/AuthPasswordInput';
import { FormError } from './fields/FormError';
import { useSubmission } from './Submission';

interface AuthLoginScreenProps extends ScreenProps<'Login'> {
  style?: StyleProp<ViewStyle>;
}

/** A phone number as 0 to 9. A user name may hold other digits, and stays as typed. */
const loginOf = (typed: string) =>
  /^\+?\p{Nd}+$/u.test(typed) ? typed.replace(/\p{Nd}+/u, digitsOf) : typed;

/** Signs a returning user in, with a second step if the server asks for a code. */
export const AuthLoginScreen = observer(function AuthLoginScreen(props: AuthLoginScreenProps) {
  const [form, setForm] = useState({ login: '', password: '', tfaAuthCode: '' });
  const [tfaRequired, setTfaRequired] = useState(false);
  const submission = useSubmission();
  const passwordField = useRef<KivoInput>(null);

  const { login, password, tfaAuthCode } = form;
  const { isLoading, errorMessage, isRefused } = submission;
  // After a refusal the button stays disabled until a field is edited. A request that merely
  // failed does not set `isRefused`, so the same entries can be sent again.
  const isDisabled = !login || !password || isRefused || (tfaRequired && !tfaAuthCode);

  // Builds on the previous state, so two edits before the next render do not undo each other.
  // Clearing the error also lifts the refusal.
  const edit = (fields: Partial<typeof form>) => {
    setForm((before) => ({ ...before, ...fields }));
    submission.ClearError();
  };

  const logIn = async () => {
    // The code goes along even while it is empty, as on the first attempt. Only the request gets
    // the converted login; the field keeps what was typed.
    const answer = await Api.User.Login({ ...form, login: loginOf(login) });
    // Requests carry the new token from here on, so the app follows even if this screen has been left.
    if (answer.success) enterAccount(answer);
    return answer;
  };

  const submit = () => {
    // The password field's keyboard calls this directly, without the button's disabled state in
    // between.
    if (isDisabled || isLoading) return;
    return submission.Send(logIn, (answer) => {
      // Leaves `isLoading` on, so the form cannot be sent again while the app moves on.
      if (answer.success) return submission.Finish();
      // Follows the latest answer, so the code field goes away if no code is asked for any more.
      setTfaRequired(Boolean(answer.tfaRequired));
      // Must come before `Refuse`: `edit` clears the error and would wipe the new message.
      edit({ tfaAuthCode: '' });
      // `tfaAuthCode` is still the value from the render that sent the form, not the one just
      // emptied. Empty, with a code asked for and no message, means the normal first step, and no
      // error is shown. If a code such as "123456" was sent and one is asked for again, the answer
      // is treated as a refusal, with the default text if it has none.
      const onlyAsksForCode = answer.tfaRequired && !answer.message && !tfaAuthCode;
      if (!onlyAsksForCode) submission.Refuse(answer.message);
    });
  };

  return (
    <AuthForm style={props.style}>
      <KivoInput
        placeholder="Username, phone number or email"
        value={login}
        onChangeText={(text) => edit({ login: text.trim() })}
        onSubmitEditing={() => passwordField.current?.focus()}
        returnKeyType="next"
        autoFocus
        disableAutoCorrect
      />
      <AuthPasswordInput
        ref={passwordField}
        value={password}
        onChangeText={(text) => edit({ password: text })}
        onSubmitEditing={submit}
        canSubmit={!isDisabled && !isLoading}
      />
      {tfaRequired && (
        <AuthCodeInput
          value={tfaAuthCode}
          onChange={(code) => edit({ tfaAuthCode: code })}
          onSubmit={isDisabled ? undefined : submit}
        />
      )}
      <FormError message={errorMessage} centered />
      <TextButton
        text="Forgot password?"
        onPress={() => void Navigation.PushAuth('ForgotPassword')}
        style={styles.forgot}
      />
      <PrimaryButton text="Log in" size="lg" isDisabled={isDisabled} isLoading={isLoading} onPress={submit} />
    </AuthForm>
  );
});

const styles = StyleSheet.create({ forgot: { alignSelf: 'flex-end' } });
