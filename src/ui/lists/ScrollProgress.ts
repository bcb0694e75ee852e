import { action, observable, runInAction } from 'mobx';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface ScrollProgressProps {
  /** Called once as the end comes near, and again after it was left or a size has changed. */
  onEndReached?: () => unknown;
  onEndReachedThreshold?: number;
  onScroll?: (event: ScrollEvent) => void;
  onSizeChange?: (height: number) => void;
  onContentSizeChange?: (contentHeight: number) => void;
}

/** How far a page has scrolled, observably, and when its end comes near. */
export class ScrollProgress {
  @observable accessor height = 0;
  @observable accessor contentHeight = 0;
  @observable accessor scrollOffsetY = 0;

  props: ScrollProgressProps = {};
  private hasToldOfEnd = false;

  constructor(initialOffset = 0) {
    runInAction(() => (this.scrollOffsetY = initialOffset));
  }

  readonly handleScroll = action((event: ScrollEvent) => {
    this.scrollOffsetY = event.nativeEvent.contentOffset.y;
    this.checkEnd();
    this.props.onScroll?.(event);
  });

  @action resize(size: 'height' | 'contentHeight', value: number) {
    if (value === this[size]) return;
    this[size] = value;
    this.props[size === 'height' ? 'onSizeChange' : 'onContentSizeChange']?.(value);
    // A page that does not fill the view cannot be scrolled, and would never ask for the next.
    this.hasToldOfEnd = false;
    this.checkEnd();
  }

  private checkEnd() {
    const { onEndReached, onEndReachedThreshold = 200 } = this.props;
    // Not measured yet, or hidden.
    if (!onEndReached || !this.height || !this.contentHeight) return;
    const hadTold = this.hasToldOfEnd;
    this.hasToldOfEnd = this.contentHeight - this.height - this.scrollOffsetY <= onEndReachedThreshold;
    if (this.hasToldOfEnd && !hadTold) onEndReached();
  }
}
