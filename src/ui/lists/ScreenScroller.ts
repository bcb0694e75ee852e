import { createRef, type RefObject } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { ScrollProgress } from './ScrollProgress';

export type Measurable = Partial<Pick<ViewInstance, 'measureInWindow'>>;

/** Where a `ScreenScrollView` stands, and the ways to move it. */
export class ScreenScroller extends ScrollProgress {
  readonly view = createRef<ScrollViewInstance>();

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
}
