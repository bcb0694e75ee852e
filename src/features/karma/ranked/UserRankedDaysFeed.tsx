/*
 * Shows a person's ranked days, with a sort selector once an answer has brought the options.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import type { Id } from '@/api/records/common';
import { Selector } from '@/ui/inputs/Selector';
import { RankedDays } from './Placings';
import { PlacingsFeed } from './PlacingsFeed';

export const UserRankedDaysFeed = observer(function UserRankedDaysFeed({ userId }: { userId: Id }) {
  // Made once per mount, so the loaded pages and the chosen sort outlive renders; userId is read
  // at that moment only.
  const [days] = useState(() => new RankedDays(userId));
  return (
    <>
      {days.SortOptions && (
        <Selector
          options={days.SortOptions}
          selectedValue={days.Sort}
          menuHeader="Sort by"
          onChange={days.SetSort}
        />
      )}
      <PlacingsFeed placings={days} />
    </>
  );
});
