import { type ReactNode, useState } from 'react';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

interface CappedScrollViewProps {
  onRefresh?: () => unknown;
  children: (isCapped: boolean) => ReactNode;
}

/** A page of heavy content, which may draw only its beginning until it is first scrolled. */
export function CappedScrollView({ onRefresh, children }: CappedScrollViewProps) {
  const [isCapped, setIsCapped] = useState(true);
  return (
    <ScreenScrollView
      testID="passes"
      onRefresh={onRefresh}
      onScroll={() => setIsCapped(false)}
      removeClippedSubviews
    >
      {children(isCapped)}
    </ScreenScrollView>
  );
}
