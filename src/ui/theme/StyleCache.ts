export interface BoxSize {
  size?: number;
  width?: number;
  height?: number;
  /** Rounded by half its side. */
  circle?: boolean;
  borderRadius?: number;
}

interface BoxStyle {
  width?: number;
  height?: number;
  borderRadius?: number;
}

const styles = new Map<string, Readonly<BoxStyle>>();

/** Boxes of one size share one style record, so that rows full of them compare as equal. */
export class StyleCache {
  static Get({ size, width = size, height = size, circle, borderRadius }: BoxSize): Readonly<BoxStyle> {
    const radius = circle ? (width ?? height ?? 0) / 2 : borderRadius;
    const key = `${width}|${height}|${radius}`;
    let style = styles.get(key);
    if (!style) {
      style = Object.freeze({ width, height, ...(radius !== undefined && { borderRadius: radius }) });
      styles.set(key, style);
    }
    return style;
  }
}
