import { action, computed, observable, runInAction } from 'mobx';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface ScrollProgressProps {
  onScroll?: (event: ScrollEvent) => void;
  onSizeChange?: (height: number) => void;
  onContentSizeChange?: (contentHeight: number) => void;
}

/** How far a page has scrolled, observably. */
export class ScrollProgress {
  @observable accessor height = 0;
  @observable accessor contentHeight = 0;
  @observable accessor scrollOffsetY = 0;

  props: ScrollProgressProps = {};

  constructor(initialOffset = 0) {
    runInAction(() => (this.scrollOffsetY = initialOffset));
  }

  /** How much of the page lies below the view: no telling before both are measured, or while they are hidden. */
  @computed get remaining() {
    const isMeasured = this.height > 0 && this.contentHeight > 0;
    return isMeasured ? this.contentHeight - this.height - this.scrollOffsetY : Infinity;
  }

  readonly handleScroll = action((event: ScrollEvent) => {
    this.scrollOffsetY = event.nativeEvent.contentOffset.y;
    this.props.onScroll?.(event);
  });

  @action resize(size: 'height' | 'contentHeight', value: number) {
    if (value === this[size]) return;
    this[size] = value;
    this.props[size === 'height' ? 'onSizeChange' : 'onContentSizeChange']?.(value);
  }
}
