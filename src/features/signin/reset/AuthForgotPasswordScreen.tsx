/*
 * Lets the user choose whether to name the account by username or by phone, and hands that choice
 * to `ResetForm`, which does the asking.
 */
import { useState } from 'react';
import { AuthFlowDisplay } from '@/constants/AccountTexts';
import { AuthDescription } from '@/features/signin/fields/AuthDescription';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TabToggle } from '@/ui/tabs/TabToggle';
import { KivoText } from '@/ui/text/KivoText';
import { ResetForm } from './ResetForm';

const Tabs = [
  { id: 'username', label: 'Username' },
  { id: 'phone', label: 'Phone' },
] as const;

/** Starts a password reset, for somebody who is locked out or who wants a new password. */
export function AuthForgotPasswordScreen({ route }: ScreenProps<'ForgotPassword'>) {
  // Also the key of `ResetForm`: switching mounts a new form without the typed login or the old
  // error, while the phone number survives in `SignupStore`.
  const [tab, setTab] = useState<'username' | 'phone'>('username');
  // Without route params the texts are those for a forgotten password.
  const texts = AuthFlowDisplay[route.params?.isChangePassword ? 'ChangePassword' : 'ForgotPassword'];
  const isByPhone = tab === 'phone';
  return (
    <AuthForm>
      <KivoText type="heading4" centered role="heading">
        {texts.Header}
      </KivoText>
      <AuthDescription>
        {isByPhone ? texts.PhoneNumberDescription : texts.UserNameEmailDescription}
      </AuthDescription>
      <TabToggle tabs={Tabs} value={tab} onChange={setTab} />
      <ResetForm key={tab} isByPhone={isByPhone} />
    </AuthForm>
  );
}
