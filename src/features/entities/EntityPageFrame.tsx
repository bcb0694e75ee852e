import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import type { LoadState } from '@/core/screens/LoadState';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import type { EntityPage } from './EntityPage';

interface EntityPageFrameProps {
  page: EntityPage;
  load: LoadState;
  children: ReactNode;
}

/** The page, or the failure of its first load; and the share that no stats card has taken. */
export const EntityPageFrame = observer(function EntityPageFrame({
  page,
  load,
  children,
}: EntityPageFrameProps) {
  return (
    <>
      {!page.entity && load.HasFailed ? <LoadFailed load={load} /> : children}
      {/* Last, so that a card's own listener comes first. */}
      <ShareRequestListener entityType={page.entityType} entityId={page.entityId} onShare={page.shareLink} />
    </>
  );
});
