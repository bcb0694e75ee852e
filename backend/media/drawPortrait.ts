/*
 * Draws made-up people as SVG strings: a player's bust, optionally inside a round frame, and a
 * fan's bust on a coloured square. Both entry points turn their subject into a seeded Random and a
 * Look, the fixed choices, and hand the two to drawBust, which draws lots for the rest and joins
 * the shapes from back to front. Each draw moves the same Random on, so adding, dropping or
 * reordering a draw changes the faces that existing ids and keys get.
 */
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import { hashOf, Random } from '../Random';
import { disc, fill, stroke, svg } from './svg';

/**
 * The second outline is painted before the head, so only what sticks out around it shows.
 */
type Hair = readonly [front: string, behind?: string];

const skins = [
  { skin: '#f8d5bb', shade: '#e6b595', hairs: ['#3b2a20', '#c9964a', '#a4502a', '#6b4629'] },
  { skin: '#eebd98', shade: '#d69f76', hairs: ['#2a201b', '#6b4629', '#b5853f'] },
  { skin: '#d69e6e', shade: '#ba8050', hairs: ['#1d1715', '#3b2a20'] },
  { skin: '#b07648', shade: '#935d35', hairs: ['#1d1715', '#2a201b'] },
  { skin: '#875536', shade: '#6d4127', hairs: ['#161110'] },
  { skin: '#68402a', shade: '#52301e', hairs: ['#161110'] },
];

const crop = 'M29 44Q26 16 50 16Q74 16 71 44L67 33Q64 28 50 28Q36 28 33 33Z';
const parted = 'M28 48Q24 14 50 14Q76 14 72 48Q66 36 56 26Q44 38 31 39Z';
const curls =
  'M50 5a12 12 0 0 1 15 4a12 12 0 0 1 12 14a12 12 0 0 1-1 22H24a12 12 0 0 1-1-22a12 12 0 0 1 12-14a12 12 0 0 1 15-4Z';

const shortHair: readonly Hair[] = [
  [crop],
  [crop, curls],
  ['M29 44L29 14Q50 7 71 14L71 44L67 30H33Z'],
  ['M29 45Q23 22 36 17Q44 6 66 10Q64 14 68 18Q76 26 71 45L66 29Q48 33 36 28Q32 34 29 45Z'],
  ['M29 46Q23 13 50 13Q77 13 71 46L67 33L60 35L57 30L49 35L46 30L37 35L34 32Z'],
  ['M30 40Q30 19 50 19Q70 19 70 40Q66 26 50 26Q34 26 30 40Z'],
];

const longHair: readonly Hair[] = [
  [parted, 'M26 40Q26 13 50 13Q74 13 74 40L78 80H22Z'],
  [parted, 'M25 40Q25 13 50 13Q75 13 75 40Q80 66 66 68H34Q20 66 25 40Z'],
  [crop, 'M50 3a10 10 0 1 1-.1 0Z'],
  [parted, 'M62 18Q84 14 82 44Q82 62 74 72Q74 50 66 36Z'],
  [crop, curls],
];

const beards = [
  'M30 48Q30 74 50 75Q70 74 70 48Q67 57 60 56Q50 52 40 56Q33 57 30 48Z',
  'M41 57Q50 52 59 57Q61 72 50 73Q39 72 41 57Z',
];

/**
 * drawBust always fills this with skin first. Worn as a shirt it covers that skin whole, while the
 * narrower vest leaves it bare at both sides: at the bottom from x 6 to 24 and from 76 to 94.
 */
const shoulders = 'M6 100Q8 81 36 76H64Q92 81 94 100Z';
const vest = 'M24 100Q30 90 28 78L36 76H64L72 78Q70 90 76 100Z';
const white = '#e4e8ef';

const inVests: readonly SportTypes[] = [SportTypes.NBA, SportTypes.WNBA, SportTypes.NCAAM];
const inCaps: readonly SportTypes[] = [SportTypes.MLB, SportTypes.NCAABB, SportTypes.Golf];

interface Look {
  hasLongHair: boolean;
  /** The shirt's outline; none for bare shoulders. */
  shirt: string | null;
  shirtColor: string;
  trim: string;
  hasCap?: boolean;
  hasGlasses?: boolean;
}

/** A headshot without a background: clients lay the team's colour behind it. A fighter's crest brings its own. */
export function drawPlayer({ id, sport, backgroundColor }: Player, { isFramed = false }): string {
  const shirt = inVests.includes(sport) ? vest : shoulders;
  const bust = drawBust(new Random(id), {
    hasLongHair: sport === SportTypes.WNBA,
    shirt: sport === SportTypes.UFC ? null : shirt,
    shirtColor: white,
    trim: backgroundColor,
    hasCap: inCaps.includes(sport),
  });
  if (!isFramed) return svg(bust);
  // The disc serves twice: as the clip path, where only its shape counts, and as the backdrop
  // under the bust.
  const frame = disc(50, 50, 50, backgroundColor);
  return svg(`<clipPath id="frame">${frame}</clipPath>${frame}<g clip-path="url(#frame)">${bust}</g>`);
}

export function drawFan(key: string): string {
  const random = new Random(hashOf(key));
  const hue = random.between(0, 359);
  // The shirt's hue lies 160 degrees on from the backdrop's and wraps round: 300 gives 460 % 360 =
  // 100.
  const bust = drawBust(random, {
    // Only so that the people of the seed look like their names.
    hasLongHair: /(a|es|e|y)$/.test(key),
    shirt: shoulders,
    shirtColor: `hsl(${(hue + 160) % 360},48%,38%)`,
    trim: white,
    hasGlasses: random.chance(0.3),
  });
  return svg(fill('M0 0H100V100H0Z', `hsl(${hue},62%,74%)`) + bust);
}

function drawBust(random: Random, look: Look): string {
  const { skin, shade, hairs } = random.pick(skins);
  const hair = random.pick(hairs);
  // Under a cap the hair is the plain crop, with nothing behind it, and no lot is drawn for the
  // style.
  const [front, behind] = look.hasCap ? [crop] : random.pick(look.hasLongHair ? longHair : shortHair);
  // Half the width of the chin: 7 puts its corners at x 43 and 57, 13 at 37 and 63.
  const chin = random.between(7, 13);
  const hasBeard = !look.hasLongHair && random.chance(0.45);
  // How far the brows' inner ends lie below the outer ones; y grows downwards, so -2 raises them.
  const brow = random.between(-2, 1);
  // The order is that of painting, so hair in front must follow the face and the cap must follow
  // the hair. Parts that do not apply yield false, null or undefined and are filtered out;
  // otherwise a false would be joined in as a word.
  return [
    behind && fill(behind, hair),
    fill(shoulders, skin),
    look.shirt && fill(look.shirt, look.shirtColor),
    fill('M40 60H60V76Q50 90 40 76Z', shade),
    look.shirt && stroke('M38 77Q50 93 62 77', look.trim, 3.5),
    disc(29, 48, 4.5, shade) + disc(71, 48, 4.5, shade),
    fill(`M30 40Q30 20 50 20Q70 20 70 40V50Q69 62 ${50 + chin} 68Q50 75 ${50 - chin} 68Q31 62 30 50Z`, skin),
    hasBeard && fill(random.pick(beards), hair, random.pick([0.35, 1, 1])),
    fill(front, hair),
    stroke(`M37 41l8 ${brow}M63 41l-8 ${brow}`, hair, 2),
    ...[41.5, 58.5].map(
      (x) => fill(`M${x - 4} 46.5q4-4.5 8 0q-4 4-8 0Z`, '#fff') + disc(x, 46.3, 2, '#241a16'),
    ),
    stroke('M47 54q3 2.5 6 0', shade, 1.8),
    random.chance(0.55)
      ? fill('M43 60H57Q55 65.5 50 65.5Q45 65.5 43 60Z', '#fff')
      : stroke('M44 61q6 3.5 12 0', '#a3524a', 2),
    look.hasGlasses && stroke('M35 42h12v9H35ZM53 42h12v9H53ZM47 45h6', '#2b2f38', 1.8),
    look.hasCap && drawCap(look.trim),
  ]
    .filter(Boolean)
    .join('');
}

function drawCap(color: string): string {
  const brim = 'M25 39Q50 22 75 39Q50 33 25 39Z';
  return (
    fill('M28 36Q27 11 50 11Q73 11 72 36Q50 30 28 36Z', white) +
    disc(50, 21, 4.5, color) +
    fill(brim, '#2b2f38') +
    stroke(brim, '#2b2f38', 2)
  );
}
