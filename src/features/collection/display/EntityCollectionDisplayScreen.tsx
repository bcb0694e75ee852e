import { observer } from 'mobx-react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EntityCollectionDisplay } from './EntityCollectionDisplay';

/** One collection of minted cards. Under another account it starts afresh, without the cards picked for sale. */
export const EntityCollectionDisplayScreen = observer(function EntityCollectionDisplayScreen({
  route: { params },
}: ScreenProps<'EntityCollectionDisplay'>) {
  const { UserId } = AuthStore;
  return <EntityCollectionDisplay key={UserId} {...params} canManage={isSameId(params.userId, UserId)} />;
});
