import { range } from 'es-toolkit';
import { hashOf } from '../Random';
import { emblemOfLeague } from './drawEmblem';
import { disc, fill, glyph, stroke, svg } from './svg';

const Width = 228;
const Height = 300;

/** The foil's hue by the kind of pack. Any other kind gets one by lot. */
const hues = new Map([
  ['general', 212],
  ['starter', 158],
  ['game', 16],
  ['player', 268],
  ['team', 340],
  ['premium', 42],
]);

/** What to send as a pack's art. `league` names the emblem, as the sport's own picture does: "nba", "pga". */
export const packArt = (league: string, kind: string) => ({
  packBackgroundSource: `assets/packs/${league.toLowerCase()}-${kind}.png`,
  packLoadingSource: 'assets/packs/loading.png',
});

/** Sealed at both ends, whose edges are serrated, and a little narrower between the seals. */
const outline =
  `M14 5${'l4 -4l4 4'.repeat(25)}V20Q209 36 210 60V240Q209 264 214 280` +
  `V295${'l-4 4l-4 -4'.repeat(25)}V280Q19 264 18 240V60Q19 36 14 20Z`;

/** A foil wrapper. Its upper half is kept dark and calm: the client writes the labels there. */
export function drawPack(key: string): string {
  if (key === 'loading') return svg(fill(outline, '#55616e', 0.45), Width, Height);
  const [league, kind = ''] = key.split('-');
  const hue = hues.get(kind) ?? hashOf(kind) % 360;
  const shade = (lightness: number, turn = 0) => `hsl(${hue + turn},72%,${lightness}%)`;
  const rays = range(0, 360, 20).map(
    (angle) => `<path d="M114 208l-22 -260h44Z" transform="rotate(${angle} 114 208)"/>`,
  );
  const seal = (top: number) =>
    fill(`M0 ${top}h228v20H0Z`, shade(30)) +
    `<g opacity=".22">${stroke(`M18 ${top}${'v20m4 -20'.repeat(49)}`, '#fff', 1)}</g>`;

  return svg(
    `<clipPath id="wrapper"><path d="${outline}"/></clipPath>` +
      `<radialGradient id="glow" cx=".5" cy=".7" r=".7"><stop stop-color="${shade(52, 12)}"/><stop offset=".5" stop-color="${shade(27)}"/><stop offset="1" stop-color="${shade(12, -12)}"/></radialGradient>` +
      '<linearGradient id="bulge"><stop offset=".06" stop-opacity=".5"/><stop offset=".14" stop-color="#fff" stop-opacity=".2"/><stop offset=".26" stop-color="#fff" stop-opacity="0"/><stop offset=".8" stop-opacity="0"/><stop offset=".94" stop-opacity=".5"/></linearGradient>' +
      '<g clip-path="url(#wrapper)">' +
      fill(outline, 'url(#glow)') +
      `<g fill="#fff" opacity=".06">${rays.join('')}</g>` +
      fill('M0 100L228 92V140L0 148Z', '#000', 0.3) +
      stroke('M0 100L228 92M0 148L228 140', shade(68, 12), 1.5) +
      disc(114, 208, 46, shade(74, 12)) +
      disc(114, 208, 43, shade(17)) +
      `<g transform="translate(64 0)">${glyph(emblemOfLeague(league)[0], 54, '#fff', 208)}</g>` +
      seal(0) +
      seal(280) +
      fill(outline, 'url(#bulge)') +
      '</g>',
    Width,
    Height,
  );
}
