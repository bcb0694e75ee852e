import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

interface CappedScrollViewProps {
  onRefresh?: () => unknown;
  children: (isCapped: boolean) => ReactNode;
}

/** A page of heavy content, which may draw only its beginning until it is first scrolled. */
export const CappedScrollView = observer(function CappedScrollView(props: CappedScrollViewProps) {
  const { onRefresh, children } = props;
  const [isCapped, setIsCapped] = useState(true);
  return (
    <ScreenScrollView
      testID="passes"
      onRefresh={onRefresh}
      onScroll={() => setIsCapped(false)}
      removeClippedSubviews
      contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}
    >
      {children(isCapped)}
    </ScreenScrollView>
  );
});
