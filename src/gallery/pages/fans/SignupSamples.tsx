/*
 * Shows the account creation block, a tab toggle and five kinds of separator with the same text.
 * Only the toggle is wired to state here: a press sets `tab`, which comes back as its value.
 */
import { useState } from 'react';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { CreateAccount } from '@/shared/signup/CreateAccount';
import { TabToggle } from '@/ui/tabs/TabToggle';
import { Separator } from '@/ui/text/Separator';

const tabs = [
  { id: 'email', label: 'Email' },
  { id: 'phone', label: 'Phone', isBadged: true },
  { id: 'user', icon: 'user', label: 'Username' },
] as const;

export function SignupSamples() {
  // Must start as one of the ids in `tabs`, or no tab would match the value.
  const [tab, setTab] = useState('email');
  return (
    <Samples>
      <CreateAccount showIcon />
      <Sample label="TabToggle" isWide>
        <TabToggle tabs={tabs} value={tab} onChange={setTab} />
      </Sample>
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
