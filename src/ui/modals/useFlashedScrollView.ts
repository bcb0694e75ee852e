import { useEffect, useRef } from 'react';
import type { ScrollView } from '@/platform/scrolling/ScrollView';

/** By then a drawer stands still. */
const FlashDelayMs = 500;

/** The `ref` of a drawer's scroll view that shows once that there is more below. */
export function useFlashedScrollView() {
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    const timer = setTimeout(() => scrollView.current?.flashScrollIndicators(), FlashDelayMs);
    return () => clearTimeout(timer);
  }, []);
  return scrollView;
}
