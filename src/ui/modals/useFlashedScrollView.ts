import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** By then a drawer stands still. */
const FlashDelayMs = 500;

/** The `ref` of a drawer's scroll view that shows once that there is more below. */
export function useFlashedScrollView() {
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const timer = setTimeout(() => scrollView.current?.flashScrollIndicators(), FlashDelayMs);
    return () => clearTimeout(timer);
  }, []);
  return scrollView;
}
