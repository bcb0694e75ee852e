type Channels = [number, number, number];

const channelText = (value: number) => Math.round(value).toString(16).toUpperCase().padStart(2, '0');
const hexText = (channels: number[]) => `#${channels.map(channelText).join('')}`;

/** Moves each channel; a text that is no "#RRGGBB" gives the fallback. */
function shade(hex: string, fallback: string, move: (channel: number) => number): string {
  if (typeof hex !== 'string' || !hex.startsWith('#') || hex.length !== 7) return fallback;
  const channels = ColorTools.HexToRgb(hex);
  return channels ? hexText(channels.map(move)) : hex;
}

/** The channels as amounts of light. */
const lightOf = (rgb: Channels) =>
  rgb.map((channel) => {
    const value = channel / 255;
    return value > 0.04045 ? ((value + 0.055) / 1.055) ** 2.4 : value / 12.92;
  });

const luminanceOf = ([r, g, b]: number[]) => 0.2126 * r + 0.7152 * g + 0.0722 * b;

/** The least contrast at which small text is easy to read. */
const ReadableContrast = 4.5;

/** How colours differ to the eye, and shades of them. What cannot be read as a colour gives a fallback. */
export class ColorTools {
  /** The CIE 1994 distance: 0 for equal colours, about 100 between black and white. The first is the reference. */
  static GetColorSimilarity(colorA: string | null | undefined, colorB: string | null | undefined): number {
    const rgbA = ColorTools.HexToRgb(colorA?.slice(0, 7));
    const rgbB = ColorTools.HexToRgb(colorB?.slice(0, 7));
    if (!rgbA || !rgbB) return 0;
    const [lightA, a1, b1] = ColorTools.Rgb2lab(rgbA);
    const [lightB, a2, b2] = ColorTools.Rgb2lab(rgbB);
    const chromaA = Math.hypot(a1, b1);
    const chromaGap = chromaA - Math.hypot(a2, b2);
    const hueGap = Math.sqrt(Math.max(0, (a1 - a2) ** 2 + (b1 - b2) ** 2 - chromaGap ** 2));
    return Math.hypot(lightA - lightB, chromaGap / (1 + 0.045 * chromaA), hueGap / (1 + 0.015 * chromaA));
  }

  static Rgb2lab(rgb: Channels): Channels {
    const light = lightOf(rgb);
    const [r, g, b] = light;
    const [x, y, z] = [
      (0.4124 * r + 0.3576 * g + 0.1805 * b) / 0.95047,
      luminanceOf(light),
      (0.0193 * r + 0.1192 * g + 0.9505 * b) / 1.08883,
    ].map((value) => (value > 0.008856 ? Math.cbrt(value) : 7.787 * value + 16 / 116));
    return [116 * y - 16, 500 * (x - y), 200 * (y - z)];
  }

  static HexToRgbRegexResult(text: string | null | undefined): RegExpExecArray | null {
    return /^#?([a-f\d]{2})([a-f\d]{2})([a-f\d]{2})$/i.exec(text ?? '');
  }

  static HexToRgb(text: string | null | undefined): Channels | null {
    const match = ColorTools.HexToRgbRegexResult(text);
    return match && (match.slice(1, 4).map((pair) => Number.parseInt(pair, 16)) as Channels);
  }

  /** By which one can be read on the other: 1 for equal colours, 21 for black and white. */
  static GetContrast(colorA: string, colorB: string): number {
    const [dark, light] = [colorA, colorB]
      .map((color) => luminanceOf(lightOf(ColorTools.HexToRgb(color.slice(0, 7)) ?? [0, 0, 0])) + 0.05)
      .sort((a, b) => a - b);
    return light / dark;
  }

  /** White or black, whichever reads better on a colour. */
  static GetTextOn(ground: string): string {
    const [white, black] = ['#FFFFFF', '#000000'];
    return ColorTools.GetContrast(white, ground) > ColorTools.GetContrast(black, ground) ? white : black;
  }

  /** The colour as text on a ground: lighter or darker by no more than it takes to read it. */
  static GetReadable(color: string, ground: string): string {
    const end = ColorTools.GetTextOn(ground);
    const shades = [0, 0.2, 0.4, 0.6, 0.8].map((part) => ColorTools.Blend(color.slice(0, 7), end, part));
    return shades.find((shade) => ColorTools.GetContrast(shade, ground) >= ReadableContrast) ?? end;
  }

  /** The first pair that can be told apart well (48 or more), else the pair that differs most. */
  static GetLargestColorDifference(pairs: readonly (readonly [string, string])[]) {
    let held: { similarity: number; colorA: string; colorB: string } | null = null;
    for (const [colorA, colorB] of pairs) {
      const similarity = ColorTools.GetColorSimilarity(colorA, colorB);
      if (!held || (held.similarity < 48 && similarity > held.similarity))
        held = { similarity, colorA, colorB };
    }
    return held;
  }

  static Lighten(hex: string, amount: number): string {
    return shade(hex, '#FFFFFF', (channel) => Math.min(255, channel + (255 - channel) * amount));
  }

  static Darken(hex: string, amount: number): string {
    return shade(hex, '#000000', (channel) => Math.max(0, channel - channel * amount));
  }

  static Blend(colorA: string, colorB: string, amount = 0): string {
    const read = (color: string) => ColorTools.HexToRgb(color?.replace(/^#?(.)(.)(.)$/, '#$1$1$2$2$3$3'));
    const [from, to] = [read(colorA), read(colorB)];
    if (!from || !to) return amount >= 0.5 ? colorB : colorA;
    const part = Math.min(1, Math.max(0, amount));
    return hexText(from.map((channel, index) => channel + (to[index] - channel) * part));
  }
}
