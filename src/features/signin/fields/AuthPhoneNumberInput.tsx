/*
 * Sets up the shared credential field for phone numbers, with the country selector as its child,
 * and writes such numbers out for display.
 */
import type { Country } from '@/constants/CountryCodes';
import { CountryCodeSelector } from './CountryCodeSelector';
import type { CredentialInputProps } from './CredentialInput';
import { CredentialInput } from './CredentialInput';

interface AuthPhoneNumberInputProps extends CredentialInputProps {
  countryCode: Country;
  setCountryCode: (country: Country) => void;
}

/**
 * Prefix 44 and digits 7700900123 give "+44 7700900123"; the digits are not regrouped.
 */
export const phoneDisplay = ({ prefix }: Country, digits: string) => `+${prefix} ${digits}`;

export function AuthPhoneNumberInput({ countryCode, setCountryCode, ...passed }: AuthPhoneNumberInputProps) {
  return (
    <CredentialInput {...passed} placeholder="Phone Number" inputMode="tel">
      <CountryCodeSelector countryCode={countryCode} onChange={setCountryCode} />
    </CredentialInput>
  );
}
