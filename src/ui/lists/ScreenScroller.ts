import { action, observable } from 'mobx';
import { createRef, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import type { ScrollView } from '@/platform/ScrollView';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface ScreenScrollerProps {
  /** Called once as the end comes near, and again after it was left or a size has changed. */
  onEndReached?: () => unknown;
  onEndReachedThreshold?: number;
  onScroll?: (event: ScrollEvent) => void;
  onSizeChange?: (height: number) => void;
  onContentSizeChange?: (contentHeight: number) => void;
}

type Measurable = Partial<Pick<View, 'measureInWindow'>>;

/** Where a `ScreenScrollView` stands, observably, and the ways to move it. */
export class ScreenScroller {
  @observable accessor height = 0;
  @observable accessor contentHeight = 0;
  @observable accessor scrollOffsetY = 0;

  readonly view = createRef<ScrollView>();
  props: ScreenScrollerProps = {};
  private hasToldOfEnd = false;

  scrollTo(y: number) {
    this.view.current?.scrollTo({ x: 0, y, animated: true });
  }

  scrollToTop(animated = true) {
    this.view.current?.scrollTo({ x: 0, y: 0, animated });
  }

  scrollToBottom() {
    this.view.current?.scrollToEnd();
  }

  /** Brings the child to the top; a negative `topOffset` leaves room above it. */
  scrollChildIntoView(childRef: RefObject<Measurable | null>, { topOffset = 0 } = {}) {
    (this.view.current as Measurable | null)?.measureInWindow?.((_x, top) => {
      childRef.current?.measureInWindow?.((_childX, childTop) => {
        this.scrollTo(Math.max(0, childTop - top + this.scrollOffsetY + topOffset));
      });
    });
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
