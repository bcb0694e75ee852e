/*
 * Chooses between e-mail and phone for a sign-up and shows the matching `SignupForm`, with the
 * policy consent below it.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { ProductStore } from '@/core/stores/ProductStore';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import { PrivacyTermsConsent } from '@/shared/policies/PrivacyTermsConsent';
import { TabToggle } from '@/ui/tabs/TabToggle';
import { KivoText } from '@/ui/text/KivoText';
import type { SignupChannel } from './SignupForm';
import { SignupForm } from './SignupForm';

const Tabs = [
  { id: 'email', label: 'Email' },
  { id: 'phone', label: 'Phone' },
] as const;

/**
 * Goes by the start of the time zone's name: "America/New_York" and "America/Sao_Paulo" pass,
 * "Europe/Paris" does not.
 */
const isNorthAmerica = () => /^(America|Canada)/.test(Intl.DateTimeFormat().resolvedOptions().timeZone);

/** The second step of signing up: where the code is to go. */
export const AuthSignupScreen = observer(function AuthSignupScreen() {
  // Worked out once, when the screen mounts.
  const [canBeTexted] = useState(isNorthAmerica);
  const [tab, setTab] = useState<SignupChannel>('email');
  const hasTabs = canBeTexted && !ProductStore.IsEmailSignupOnly;
  // Without tabs the type is e-mail whatever `tab` holds. As the form's key it also gives each
  // channel fresh state.
  const type = hasTabs ? tab : 'email';
  return (
    <AuthForm>
      <KivoText type="heading3" centered role="heading">
        {hasTabs ? 'Add Email or Phone' : 'Add Your Email'}
      </KivoText>
      {hasTabs && <TabToggle tabs={Tabs} value={tab} onChange={setTab} />}
      <SignupForm key={type} type={type} />
      <PrivacyTermsConsent />
    </AuthForm>
  );
});
