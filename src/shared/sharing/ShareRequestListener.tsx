import { observer } from 'mobx-react';
import { useContext, useEffect } from 'react';
import type { Id, Season } from '@/api/records/common';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { ProductStore } from '@/core/stores/ProductStore';
import { ScreenContext } from '@/ui/ScreenContext';

interface ShareRequestListenerProps {
  entityType: ActivityEntities;
  entityId: Id;
  /** Takes the picture and calls `ShareService`. */
  onShare: (request: { season?: Season | null }) => unknown;
}

/**
 * The header and the menus only ask for a share: the page has the picture. It draws this once its content is there.
 * Of two pages of the same thing, the one in view answers.
 */
export const ShareRequestListener = observer(function ShareRequestListener(props: ShareRequestListenerProps) {
  const { entityType, entityId, onShare } = props;
  const { isFocused } = useContext(ScreenContext);
  const request = ProductStore.shareEntityInfo;
  const isMeant =
    request?.entityType === entityType && request.entityId === Number(entityId) && isFocused.get();
  useEffect(() => {
    // Read anew: another listener may have taken it since this one was drawn.
    const open = ProductStore.shareEntityInfo;
    if (!isMeant || !open) return;
    ProductStore.ClearShareEntityInfo();
    onShare(open);
  }, [isMeant, onShare]);
  return null;
});
