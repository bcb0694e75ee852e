/*
 * Offers a conference's divisions as pills and reports the one picked by its name; the choice
 * itself is held by the caller.
 */
import { observer } from 'mobx-react';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface StandingsDivisionSelectorProps {
  divisions: readonly string[];
  division?: string;
  onChange: (division: string) => unknown;
}

export const StandingsDivisionSelector = observer(function StandingsDivisionSelector({
  divisions,
  division,
  onChange,
}: StandingsDivisionSelectorProps) {
  // One division, or none, leaves nothing to choose between.
  if (divisions.length < 2) return null;
  const tabs = divisions.map((name) => ({ id: name, label: name }));
  return <PillToggle tabs={tabs} value={division} onChange={onChange} style={ThemeStore.ItemBorderedStyle} />;
});
