import { drawEmoji } from '../emojis/drawEmoji';

/** Width and height by the folder in the picture's path; squares elsewhere. */
const shapes: Record<string, readonly [width: number, height: number]> = {
  userbanners: [600, 200],
  playthumbnails: [320, 180],
  games: [320, 180],
  metaimage: [600, 315],
  cardalbumbackgrounds: [400, 600],
};

/** An SVG with the key's short form on a colour of its own. Emojis show what they are. */
export async function drawPicture(folder: string, key: string): Promise<string> {
  const emoji = folder === 'emoji' ? await drawEmoji(key) : undefined;
  if (emoji) return emoji;
  const [width, height] = shapes[folder] ?? [200, 200];
  const hue = hueOf(key);
  const text = shortForm(key, folder === 'sports');
  const size = Math.min(height * 0.42, (width * 1.2) / Math.max(2, text.length));
  return svg(
    width,
    height,
    `<rect width="100%" height="100%" fill="hsl(${hue} 55% 38%)"/>` +
      `<circle cx="${width * 0.85}" cy="${height * 0.15}" r="${height * 0.3}" fill="hsl(${(hue + 40) % 360} 60% 50%)"/>` +
      label(text, width, height, size, '#fff'),
  );
}

function svg(width: number, height: number, contents: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${contents}</svg>`;
}

function label(text: string, width: number, height: number, size: number, color: string): string {
  return (
    `<text x="${width / 2}" y="${height / 2}" text-anchor="middle" dominant-baseline="central" fill="${color}"` +
    ` font-family="sans-serif" font-weight="700" font-size="${size}">${text}</text>`
  );
}

/** "1001_mara" gives MA, "player30107" gives 107, "nbaald" gives ALD, and a sport its whole name. */
function shortForm(key: string, isWhole: boolean): string {
  const name = key.split('_').at(-1) ?? '';
  const digits = name.match(/\d+$/)?.[0];
  const plain = digits ?? name.replace(/[^\p{L}\p{N}]/gu, '');
  if (isWhole) return plain.toUpperCase();
  return (digits || plain.length > 5 ? plain.slice(-3) : plain.slice(0, 2)).toUpperCase() || '?';
}

function hueOf(key: string): number {
  let sum = 0;
  for (const character of key) sum = (sum * 33 + character.charCodeAt(0)) % 359;
  return sum;
}
