/** A hue in degrees; saturation and brightness from 0 to 1. */
export interface Hsv {
  hue: number;
  saturation: number;
  brightness: number;
}

export function toHex({ hue, saturation, brightness }: Hsv): string {
  const channel = (offset: number) => {
    // Offsets 5, 3 and 1 stand for red, green and blue. Hue 120 at full saturation and brightness
    // puts them in sectors 1, 5 and 3, with shares 0, 1 and 0: #00ff00.
    const sector = (offset + hue / 60) % 6;
    const share = 1 - saturation * Math.max(0, Math.min(sector, 4 - sector, 1));
    return Math.round(255 * brightness * share)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(5)}${channel(3)}${channel(1)}`;
}

export function toHsv(hex: string): Hsv {
  // A pair that does not parse gives NaN, which `|| 0` turns into 0.
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255 || 0);
  const brightness = Math.max(red, green, blue);
  const range = brightness - Math.min(red, green, blue);
  // Greys have no hue, and black would divide by zero below.
  if (range === 0) return { hue: 0, saturation: 0, brightness };
  let sector = 4 + (red - green) / range;
  // Six keeps the sector positive: #ff00ff gives 6 - 1 = 5, so 300 degrees.
  if (brightness === red) sector = 6 + (green - blue) / range;
  else if (brightness === green) sector = 2 + (blue - red) / range;
  return { hue: (sector % 6) * 60, saturation: range / brightness, brightness };
}
