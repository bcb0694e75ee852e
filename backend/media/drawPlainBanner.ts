import { range } from 'es-toolkit';
import { fill, svg } from './svg';

const hues: Record<string, number | undefined> = {
  red: 355,
  orange: 25,
  yellow: 45,
  green: 145,
  blue: 212,
  purple: 270,
};

/** Slanted stripes in the colour that the key names, such as "banner_blue": for whoever has uploaded no banner. */
export function drawPlainBanner(key: string): string {
  const hue = hues[key.replace('banner_', '')] ?? hues.blue;
  const stripes = range(7).map((step) =>
    fill(`M${step * 130 - 160} 320l160-320H800V320Z`, `hsl(${hue},68%,${30 + step * 3}%)`),
  );
  return svg(stripes.join(''), 800, 320);
}
