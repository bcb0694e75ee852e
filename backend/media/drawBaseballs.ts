import { range } from 'es-toolkit';
import { stroke, svg } from './svg';

const [size, steps, axes] = [64, 16, 12];
const radius = 31;

/** The half of the seam that faces the viewer, once the ball has turned by this much. */
function seamAt(turn: number): string {
  let wasSeen = false;
  const points = range(97).map((step) => {
    // The seam is one closed curve on the ball's surface.
    const t = (step / 96) * 2 * Math.PI;
    const x = 0.72 * Math.cos(t) + 0.28 * Math.cos(3 * t);
    const y = 0.72 * Math.sin(t) - 0.28 * Math.sin(3 * t);
    const z = 2 * Math.sqrt(0.72 * 0.28) * Math.sin(2 * t);
    const [up, near] = [y * Math.cos(turn) - z * Math.sin(turn), y * Math.sin(turn) + z * Math.cos(turn)];
    const command = wasSeen ? 'L' : 'M';
    wasSeen = near > 0;
    return wasSeen ? `${command}${(x * (radius - 1)).toFixed(1)} ${(up * (radius - 1)).toFixed(1)}` : '';
  });
  return points.join('');
}

/** The sprite sheet of a spinning ball: a row for each axis, a column for each step of a turn. */
export function drawBaseballs(): string {
  const seams = range(steps).map((step) => {
    const seam = seamAt((step / steps) * 2 * Math.PI);
    const stitches = `<path d="${seam}" fill="none" stroke="#d3222a" stroke-width="5" stroke-dasharray="1.4 2.4"/>`;
    return `<g id="s${step}">${stroke(seam, '#a8383c', 1)}${stitches}</g>`;
  });
  const leather =
    '<radialGradient id="leather" cx=".38" cy=".32" r=".75"><stop offset=".3" stop-color="#fff"/>' +
    '<stop offset=".8" stop-color="#e4e0d6"/><stop offset="1" stop-color="#b4aea1"/></radialGradient>';
  const frames = range(axes).flatMap((axis) =>
    range(steps).map(
      (step) =>
        `<g transform="translate(${(step + 0.5) * size} ${(axis + 0.5) * size})">` +
        `<circle r="${radius + 0.5}" fill="url(#leather)"/>` +
        `<use href="#s${step}" transform="rotate(${(axis * 360) / axes})"/></g>`,
    ),
  );
  return svg(`<defs>${leather}${seams.join('')}</defs>${frames.join('')}`, steps * size, axes * size);
}
