/*
 * Sets up the shared credential field for e-mail addresses, with its own placeholder and keyboard.
 */
import type { CredentialInputProps } from './CredentialInput';
import { CredentialInput } from './CredentialInput';

export function AuthEmailInput(props: CredentialInputProps) {
  return <CredentialInput {...props} placeholder="Email" inputMode="email" />;
}
