/*
 * Draws the settled tickets the owner lets through, first a few and then the rest, with further
 * pages after them. Loading and its state belong to the paged list, while the rows come from the
 * filtered positions.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import type { PositionRecord } from '@/api/records/predictions';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { PagedList } from '@/core/screens/PagedList';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { OwnTicket } from '@/features/markets/positions/OwnTicket';
import { Loaded } from '@/ui/feedback/Loaded';
import { NextPages } from '@/ui/lists/NextPages';
import { PageEnd } from '@/ui/lists/PageEnd';

interface SettledPositionsProps {
  list: PagedList<PositionRecord, { items: PositionRecord[] }>;
  /** Those of the list that may be shown. */
  positions: readonly PositionRecord[];
}

const FirstRows = 5;

/** The predictions that are over. They are first asked for when this is first shown. */
export const SettledPositions = observer(function SettledPositions({
  list,
  positions,
}: SettledPositionsProps) {
  // Lifted once the end of the first rows is reached, and not set again while mounted. Until then
  // NextPages isn't rendered if there are more than five rows, so no further page is asked for
  // from here.
  const [isCapped, setIsCapped] = useState(true);
  // What Follow returns is handed to React as the cleanup, run on unmount or when the list
  // changes.
  useEffect(() => list.Follow(), [list]);
  return (
    <Loaded load={list}>
      {() => (
        <>
          {positions.slice(0, isCapped ? FirstRows : undefined).map((position) => (
            <OwnTicket key={position.id} position={position} footerUser={AuthStore.Info} showBranding />
          ))}
          {list.HasLoaded && positions.length === 0 && (
            <NoPredictions
              phrase="No settled predictions"
              instructions="When markets settle, your predictions will appear here."
            />
          )}
          {isCapped && positions.length > FirstRows ? (
            <PageEnd onReached={() => setIsCapped(false)} />
          ) : (
            <NextPages list={list} />
          )}
        </>
      )}
    </Loaded>
  );
});
