/*
 * Chooses the drawing for a picture's folder and key and returns its SVG. Folders with a fixed
 * kind of picture are settled first, then card art, then `drawKnown`, which ends by searching the
 * directory for a player or team with that avatar. A drawing that answers undefined passes the key
 * on, and `drawLetters` takes whatever is left.
 */
import type { Directory } from '../directory/Directory';
import { drawEmoji } from '../emojis/drawEmoji';
import { hashOf } from '../Random';
import { drawCardArt } from './cardArt/drawCardArt';
import { drawBadge } from './drawBadge';
import { drawBaseballs } from './drawBaseballs';
import { drawBroadcaster } from './drawBroadcaster';
import { drawCourse } from './drawCourse';
import { drawCourt } from './drawCourt';
import { drawCrest } from './drawCrest';
import { drawGroup, drawLeague } from './drawEmblem';
import { drawFire } from './drawFire';
import { drawPack } from './drawPack';
import { drawPlainBanner } from './drawPlainBanner';
import { drawFan, drawPlayer } from './drawPortrait';
import { drawScene } from './drawScene';
import { svg } from './svg';

/** Width and height of the wide and the tall pictures, by the folder in their path. */
const scenes: Record<string, readonly [width: number, height: number]> = {
  userbanners: [600, 240],
  playthumbnails: [320, 180],
  metaimage: [600, 315],
  cardalbumbackgrounds: [400, 600],
};

/** An SVG of what the key stands for, the same every time. What has no picture gets its letters. */
export async function drawPicture(directory: Directory, folder: string, key: string): Promise<string> {
  // An own-property check, so a folder called "constructor" does not match what every object
  // inherits.
  if (Object.hasOwn(scenes, folder)) return drawScene(key, ...scenes[folder]);
  // Only a tournament has a picture of its own.
  if (folder === 'games') return drawCourse(key, 320, 180);
  if (folder === 'emoji') return (await drawEmoji(key)) ?? drawLetters(key);
  // The order counts: card art answers undefined for folders that are not its own, which lets the
  // search go on.
  return drawCardArt(folder, key) ?? drawKnown(directory, folder, key) ?? drawLetters(key);
}

function drawKnown(directory: Directory, folder: string, key: string): string | undefined {
  // Tested before the folder, so the sprite sheet is found in any folder that gets this far.
  if (key === 'baseball_atlas') return drawBaseballs();
  if (folder === 'user') return drawFan(key);
  if (folder === 'sports') return key === 'halfcourt' ? drawCourt() : drawLeague(key);
  if (folder === 'banners') return drawPlainBanner(key);
  if (folder === 'badges') return drawBadge(key);
  if (folder === 'broadcasters') return drawBroadcaster(key);
  if (folder === 'fire') return drawFire(key);
  if (folder === 'packs') return drawPack(key);
  if (['groups', 'albums', 'cardalbums'].includes(folder)) return drawGroup(key);
  // From here the avatar alone decides, and a player wins over a team with the same one. The
  // folder only tells whether the player is framed. Both searches go through the directory's
  // values until one matches.
  const player = [...directory.players.values()].find(({ avatar }) => avatar === key);
  if (player) return drawPlayer(player, { isFramed: folder === 'teams' });
  const team = [...directory.teams.values()].find(({ avatar }) => avatar === key);
  const emblem = team && directory.emblems.get(team.id);
  // Without a team, or without an emblem for it, this is undefined and the caller draws letters.
  return emblem && drawCrest(team, emblem);
}

function drawLetters(key: string): string {
  // Punctuation goes before the cut, so "a-b" gives "AB". It also keeps characters such as < and &
  // out of the markup. A key without letters or digits leaves a plain coloured square.
  const letters = key
    .replace(/[^\p{L}\p{N}]/gu, '')
    .slice(0, 2)
    .toUpperCase();
  // The hue comes from the whole key, so keys that share their first two letters can still differ
  // in colour.
  return svg(
    `<rect width="100" height="100" fill="hsl(${hashOf(key) % 360},55%,38%)"/>` +
      `<text x="50" y="65" text-anchor="middle" fill="#fff" font-family="sans-serif" font-weight="700" font-size="42">${letters}</text>`,
  );
}
