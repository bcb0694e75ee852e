/*
 * Shows a karma ranking in a sheet, with tabs to choose its period. A given `day` takes the place
 * of that choice and hides the tabs. `PagedBoard` then loads the rows and is mounted anew for each
 * period, because it holds on to its first request.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { Day } from '@/api/records/common';
import { SheetTabs } from '@/features/karma/SheetTabs';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { PagedBoard } from './PagedBoard';

const Periods = [
  { id: 'day', label: 'Day' },
  { id: 'yesterday', label: 'Yesterday' },
  { id: 'week', label: 'Week' },
  { id: 'month', label: 'Month' },
  { id: 'overall', label: 'Overall' },
] as const;

/**
 * Taken from the list above, so a period added there is allowed here too.
 */
export type KarmaPeriod = (typeof Periods)[number]['id'];

interface KarmaRankModalProps extends ModalProps {
  type?: KarmaPeriod;
  /** Shows that day's board alone. */
  day?: Day;
  /**
   * Only a header left out gets the default title; null is passed on as it is.
   */
  header?: string | null;
}

/** Everybody by the karma of a period, over all sports. */
export function KarmaRankModal(props: KarmaRankModalProps) {
  const { day, header = 'Karma leaderboard', onClose } = props;
  const [chosen, choose] = useState(props.type ?? 'overall');
  // A day outranks both the opening `type` and the tab chosen.
  const type = day ? 'day' : chosen;
  return (
    <>
      <TextButtonBar header={header} onConfirm={onClose} />
      {!day && <SheetTabs<KarmaPeriod> tabs={Periods} value={type} onChange={choose} />}
      <PagedBoard
        key={type}
        isInSheet
        request={({ pagedRank }) => Api.User.GetKarmaRanks({ type, day, before: pagedRank })}
      />
    </>
  );
}
