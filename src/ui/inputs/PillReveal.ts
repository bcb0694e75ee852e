import { createRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollViewInstance } from 'react-native';

/** Brings the tab that a scrolling row opens on into view, once. From then on the row is the user's to move. */
export class PillReveal {
  readonly row = createRef<ScrollViewInstance>();
  private readonly identity: unknown;
  private rowWidth = 0;
  private tab?: LayoutRectangle;
  private isDone = false;

  constructor(identity: unknown) {
    this.identity = identity;
  }

  readonly measureRow = ({ nativeEvent }: LayoutChangeEvent) => {
    this.rowWidth = nativeEvent.layout.width;
    this.reveal();
  };

  /** None for the other tabs. */
  measurerOf(identity: unknown) {
    return identity === this.identity ? this.measureTab : undefined;
  }

  private readonly measureTab = ({ nativeEvent }: LayoutChangeEvent) => {
    this.tab = nativeEvent.layout;
    this.reveal();
  };

  private reveal() {
    const { tab, rowWidth } = this;
    if (this.isDone || !tab?.width || !rowWidth) return;
    this.isDone = true;
    if (tab.x + tab.width <= rowWidth) return;
    this.row.current?.scrollTo({ x: tab.x + (tab.width - rowWidth) / 2, animated: false });
  }
}
