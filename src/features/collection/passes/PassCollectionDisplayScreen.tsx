import { pick } from 'es-toolkit';
import { observer } from 'mobx-react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PassCollectionDisplay } from './PassCollectionDisplay';

/** The user's own passes and the shop. It starts afresh after each pass that was got or resold on its page. */
export const PassCollectionDisplayScreen = observer(function PassCollectionDisplayScreen({
  route: { params },
}: ScreenProps<'PassCollectionDisplay'>) {
  const { UserId } = AuthStore;
  if (!UserId) return null;
  return (
    <PassCollectionDisplay
      key={`${UserId} ${ProductStore.PassPurchaseNonce}`}
      {...pick(params, ['sport', 'season', 'entityType'])}
      userId={UserId}
      canManage
    />
  );
});
