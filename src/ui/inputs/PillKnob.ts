import { Animated, type LayoutRectangle } from 'react-native';

/** The filled pill of a segmented toggle: it appears under the selected segment, and from then on springs. */
export class PillKnob {
  readonly style = {
    left: new Animated.Value(0),
    top: new Animated.Value(0),
    width: new Animated.Value(0),
    height: new Animated.Value(0),
  };

  private readonly segments = new Map<unknown, LayoutRectangle>();
  private selected: unknown;
  private isPlaced = false;

  measure(identity: unknown, layout: LayoutRectangle) {
    this.segments.set(identity, layout);
    if (identity === this.selected) this.place();
  }

  select(identity: unknown) {
    this.selected = identity;
    this.place();
  }

  stop() {
    for (const value of Object.values(this.style)) value.stopAnimation();
  }

  private place() {
    const segment = this.segments.get(this.selected);
    if (!segment) return;
    // Segments are measured from outside the row's border, the knob is placed from inside it.
    const targets = { ...segment, left: segment.x - 1, top: segment.y - 1 };
    for (const side of ['left', 'top', 'width', 'height'] as const) {
      const toValue = targets[side];
      if (!this.isPlaced) this.style[side].setValue(toValue);
      // It moves a layout, which the native driver cannot.
      else
        Animated.spring(this.style[side], {
          toValue,
          speed: 22,
          bounciness: 4,
          useNativeDriver: false,
        }).start();
    }
    this.isPlaced = true;
  }
}
