/*
 * Builds the pills for choosing a period of a box score, with the whole game first, and hands the
 * choice on through `onChange`.
 */
import { observer } from 'mobx-react';
import type { Id } from '@/api/records/common';
import type { PlayerBoxScoreRecord } from '@/api/records/content';
import { isSameId } from '@/core/tools/isSameId';
import { placesOf } from '@/core/tools/placesOf';
import { PeriodDisplayTools } from '@/shared/games/PeriodDisplayTools';
import { PillToggle, type PillToggleProps } from '@/ui/inputs/PillToggle';
import { WholeGame } from './Breakouts';

interface PeriodToggleProps extends Pick<PillToggleProps<Id>, 'value' | 'onChange' | 'style'> {
  boxScore: Pick<PlayerBoxScoreRecord, 'sport' | 'seasonType' | 'numBreakouts' | 'breakoutPeriods'>;
}

/** "All", and each period that a box score has so far. */
export const PeriodToggle = observer(function PeriodToggle({ boxScore, value, ...rest }: PeriodToggleProps) {
  const { sport, seasonType, numBreakouts, breakoutPeriods } = boxScore;
  // Null, missing or 0 hides the toggle, even if `breakoutPeriods` is filled.
  if (!numBreakouts) return null;
  // Listed periods win over the count, so they need not run from 1 without gaps.
  const periods = (breakoutPeriods ?? placesOf(numBreakouts, 30).map((place) => place + 1)).map((period) => ({
    id: period,
    label: PeriodDisplayTools.GetPeriodNameShortDisplay({ sport, seasonType, period }),
  }));
  const breakoutOptions = [{ id: WholeGame, label: 'All' }, ...periods];
  // The value may differ in type from the option's id, so the option's own id is what the toggle
  // gets; without a match it gets undefined.
  const chosen = breakoutOptions.find(({ id }) => isSameId(id, value));
  return (
    <PillToggle<Id> {...rest} options={breakoutOptions} value={chosen?.id} alwaysBounceHorizontal={false} />
  );
});
