import * as icons from '@fortawesome/free-solid-svg-icons';

/** A shape of the icon package. */
export type Glyph = Exclude<Extract<keyof typeof icons, `fa${string}`>, 'fas'>;

/** Squares are drawn on a grid of 100. */
export function svg(contents: string, width = 100, height = 100): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">${contents}</svg>`;
}

export function fill(outline: string, color: string, opacity = 1): string {
  return `<path d="${outline}" fill="${color}" opacity="${opacity}"/>`;
}

export function stroke(line: string, color: string, width: number): string {
  return `<path d="${line}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
}

export function disc(x: number, y: number, radius: number, color: string): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;
}

/** The shape, centred on the grid at the height `y`, with `size` as its longer side. */
export function glyph(name: Glyph, size: number, color: string, y = 50): string {
  // biome-ignore lint/performance/noDynamicNamespaceImportAccess: the backend is not bundled
  const [width, height, , , outline] = icons[name].icon;
  const place = `translate(50 ${y}) scale(${size / Math.max(width, height)}) translate(${-width / 2} ${-height / 2})`;
  return `<g transform="${place}">${fill(String(outline), color)}</g>`;
}
