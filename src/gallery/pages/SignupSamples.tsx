/*
 * Shows the account creation form, then the separator once per type with the same text, so that
 * the type alone differs; `as const` keeps the names literal for the `type` prop.
 */
import { Sample, Samples, Section } from '@/gallery/Sample';
import { CreateAccount } from '@/shared/signup/CreateAccount';
import { Separator } from '@/ui/text/Separator';

export function SignupSamples() {
  return (
    <Samples>
      <CreateAccount showIcon />
      <Section title="Separator">
        {(['default', 'secondary', 'timing', 'header', 'amount'] as const).map((type) => (
          <Sample key={type} label={type} isWide>
            <Separator type={type} display="2nd quarter" />
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}
