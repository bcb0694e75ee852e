import { observer } from 'mobx-react';
import { useContext, useEffect, useEffectEvent } from 'react';
import type { Id, Season } from '@/api/records/common';
import type { ActivityEntities } from '@/constants/SharedConstants';
import type { LoadState } from '@/core/screens/LoadState';
import { ProductStore } from '@/core/stores/ProductStore';
import { ScreenContext } from '@/ui/ScreenContext';

interface ShareRequestListenerProps {
  entityType: ActivityEntities;
  entityId: Id;
  /** Of what is in the picture: the request waits for it, and makes do with what is there if it fails. */
  load?: LoadState;
  /** Takes the picture and calls `ShareService`. */
  onShare: (request: { season?: Season | null }) => unknown;
}

/**
 * The header and the menus only ask for a share: the page has the picture. It draws this from the start, so that a
 * request which still waits goes with the page. Of two pages of the same thing, the one in view answers.
 */
export const ShareRequestListener = observer(function ShareRequestListener(props: ShareRequestListenerProps) {
  const { entityType, entityId, load, onShare } = props;
  const { isFocused } = useContext(ScreenContext);
  // Read anew in the effects: another listener may have taken it since this one was drawn.
  const findRequest = () => {
    const request = ProductStore.shareEntityInfo;
    return request?.entityType === entityType && request.entityId === Number(entityId) ? request : null;
  };
  const isAsked = findRequest() !== null && isFocused.get();
  const isReady = !load || load.HasLoaded || load.HasFailed;

  useEffect(() => {
    const request = findRequest();
    if (!isAsked || !isReady || !request) return;
    ProductStore.ClearShareEntityInfo();
    onShare(request);
  });
  const drop = useEffectEvent(() => {
    if (findRequest()) ProductStore.ClearShareEntityInfo();
  });
  useEffect(() => (isAsked ? () => drop() : undefined), [isAsked]);
  return null;
});
