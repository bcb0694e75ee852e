import { emojiCharacters } from './emojiCharacters';

/** Width and height by the folder in the picture's path; squares elsewhere. */
const shapes: Record<string, readonly [width: number, height: number]> = {
  userbanners: [600, 200],
  playthumbnails: [320, 180],
  games: [320, 180],
  metaimage: [600, 315],
  cardalbumbackgrounds: [400, 600],
};

/** An SVG with the key's short form on a colour of its own. Emoji show their character. */
export function drawPicture(folder: string, key: string): string {
  const [width, height] = shapes[folder] ?? [200, 200];
  const middle = `x="${width / 2}" y="${height / 2}" text-anchor="middle" dominant-baseline="central"`;
  const open = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`;
  const emoji = folder === 'emoji' ? emojiCharacters[key] : undefined;
  if (emoji) return `${open}<text ${middle} font-size="${height * 0.8}">${emoji}</text></svg>`;
  const hue = hueOf(key);
  const text = shortForm(key);
  const size = Math.min(height * 0.42, (width * 1.3) / Math.max(2, text.length));
  return (
    `${open}<rect width="100%" height="100%" fill="hsl(${hue} 55% 38%)"/>` +
    `<circle cx="${width * 0.85}" cy="${height * 0.15}" r="${height * 0.3}" fill="hsl(${(hue + 40) % 360} 60% 50%)"/>` +
    `<text ${middle} fill="#fff" font-family="sans-serif" font-weight="700" font-size="${size}">${text}</text></svg>`
  );
}

/** "1001_mara" gives MA, "player30107" gives 107, "nbaald" gives ALD. */
function shortForm(key: string): string {
  const name = key.split('_').at(-1) ?? '';
  const digits = name.match(/\d+$/)?.[0];
  const plain = digits ?? name.replace(/[^\p{L}\p{N}]/gu, '');
  return (digits || plain.length > 5 ? plain.slice(-3) : plain.slice(0, 2)).toUpperCase() || '?';
}

function hueOf(key: string): number {
  let sum = 0;
  for (const character of key) sum = (sum * 33 + character.charCodeAt(0)) % 359;
  return sum;
}
