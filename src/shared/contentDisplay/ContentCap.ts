import { observable, when } from 'mobx';

/** What `ScreenScrollView` and `TabScrollComponent` tell of themselves, observably. */
interface Scrolling {
  readonly scrollOffsetY: number;
  readonly height: number;
  readonly contentHeight: number;
}

/** Keeps a page short until it is scrolled, or turns out to have no more than fits: that one never would be. */
export class ContentCap {
  @observable accessor IsCapped = true;

  private stopWatching?: () => void;

  /** For the `ref` of the page's scroll view. */
  readonly Watch = (view: Scrolling | null) => {
    this.stopWatching?.();
    if (!view) return;
    this.stopWatching = when(
      () => view.scrollOffsetY !== 0 || (view.contentHeight > 0 && view.contentHeight <= view.height),
      () => {
        this.IsCapped = false;
      },
    );
  };
}
