import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

export interface BottomUpScrollViewProps extends Omit<ScrollViewProps, 'onScroll' | 'horizontal'> {
  /** Scrolled to 0, it shows its bottom end. */
  ref?: Ref<ScrollViewInstance>;
  /** How far it is from its bottom end. */
  onOffsetChange(offset: number): void;
}
