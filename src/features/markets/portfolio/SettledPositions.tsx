import { observer } from 'mobx-react';
import { useEffect } from 'react';
import type { PositionRecord } from '@/api/records/predictions';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { PagedList } from '@/core/screens/PagedList';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { OwnTicket } from '@/features/markets/positions/OwnTicket';
import { Loaded } from '@/ui/feedback/Loaded';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';

interface SettledPositionsProps {
  list: PagedList<PositionRecord, { items: PositionRecord[] }>;
  /** How many of them are drawn. */
  limit: number;
}

/** The predictions that are over. They are first asked for when this is first shown. */
export const SettledPositions = observer(function SettledPositions({ list, limit }: SettledPositionsProps) {
  useEffect(() => list.Follow(), [list]);
  return (
    <Loaded load={list}>
      {() => (
        <>
          {list.Items.slice(0, limit).map((position) => (
            <OwnTicket key={position.id} position={position} footerUser={AuthStore.Info} showBranding />
          ))}
          {list.IsEmpty && (
            <NoPredictions
              phrase="No settled predictions"
              instructions="When markets settle, your predictions will appear here."
            />
          )}
          {list.IsLoadingMore && <Spinner useDefaultSpacing />}
          {list.HasFailed && <LoadFailed load={list} />}
        </>
      )}
    </Loaded>
  );
});
