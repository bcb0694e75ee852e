import { pick } from 'es-toolkit';
import { observer } from 'mobx-react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { WindowStore } from '@/core/stores/WindowStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { PassCollectionCardDisplay } from './PassCollectionCardDisplay';

/** The user's own passes, at first those that play today. */
export const PassCollectionCardsScreen = observer(function PassCollectionCardsScreen({
  route: { params = {} },
}: ScreenProps<'PassCollectionCards'>) {
  const { UserId } = AuthStore;
  if (!UserId) return null;
  return (
    <ScreenScrollView
      key={UserId}
      removeClippedSubviews
      contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}
    >
      <PassCollectionCardDisplay
        {...pick(params, ['sport', 'season', 'entityType', 'cohort'])}
        userId={UserId}
        defaultFilter="playstoday"
      />
    </ScreenScrollView>
  );
});
