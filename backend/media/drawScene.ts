/*
 * Builds an SVG picture from back to front: sky, stands, crowd, ground, markings and lights. The
 * key seeds the hue and the crowd, while width and height scale the layout.
 */
import { range } from 'es-toolkit';
import { hashOf, Random } from '../Random';
import { disc, fill, stroke, svg } from './svg';

/** A stadium at night, for banners, backgrounds and the stills of videos. */
export function drawScene(key: string, width: number, height: number): string {
  const random = new Random(hashOf(key));
  const hue = random.between(0, 359);
  const [stands, ground, middle] = [height * 0.3, height * 0.62, width / 2];
  // Each band runs down to the bottom edge, so the next one must be painted over it.
  const band = (from: number, color: string) => fill(`M0 ${from}H${width}V${height}H0Z`, color);
  const crowd = range(240).map(() =>
    disc(
      random.between(0, width),
      random.between(stands + 4, ground),
      height / 90,
      `hsl(${hue + random.between(-40, 40)},55%,${random.between(35, 75)}%)`,
    ),
  );
  const lights = [0.15, 0.85].map((share) => {
    const [x, y] = [width * share, height * 0.12];
    const beam = `M${x} ${y}L${middle - width * 0.3} ${height}H${middle + width * 0.3}Z`;
    return fill(beam, '#fff', 0.09) + stroke(`M${x - 12} ${y}h24`, '#fff8dc', 8);
  });
  // The arc ends 0.1 short of its start, because SVG leaves out an arc whose ends coincide.
  const circle = `M${middle * 0.7} ${height * 0.82}a${middle * 0.3} ${height * 0.09} 0 1 0 0-.1`;
  return svg(
    band(0, `hsl(${hue},50%,16%)`) +
      band(stands, `hsl(${hue},42%,24%)`) +
      crowd.join('') +
      band(ground, '#2c7a45') +
      stroke(`M0 ${ground + 5}H${width}M${middle} ${ground + 5}V${height}${circle}`, '#cfe8d5', 1.5) +
      lights.join(''),
    width,
    height,
  );
}
