/*
 * Draws the round emblems of leagues and the square ones of groups, each a white glyph on a
 * colour. Known keys are looked up exactly as written, including case. An unknown league gets one
 * common trophy, while an unknown group gets a glyph and hue seeded by its key, so it keeps its
 * look.
 */
import { hashOf, Random } from '../Random';
import { disc, fill, type Glyph, glyph, svg } from './svg';

type Emblem = readonly [glyph: Glyph, color: string];

/** By the name of the picture's file. They show the sport, never a league's own mark. */
const leagues = new Map<string, Emblem>([
  ['nba', ['faBasketball', '#e0661b']],
  ['wnba', ['faBasketball', '#c2347a']],
  ['ncaam', ['faBasketball', '#2563b8']],
  ['nfl', ['faFootball', '#96502a']],
  ['ncaaf', ['faFootball', '#2563b8']],
  ['mlb', ['faBaseball', '#cf3434']],
  ['wbc', ['faBaseballBatBall', '#0e7c7b']],
  ['nhl', ['faHockeyPuck', '#2f8fc0']],
  ['epl', ['faFutbol', '#1f9254']],
  ['ucl', ['faFutbol', '#4456c2']],
  ['fifa', ['faFutbol', '#b8860b']],
  ['ufc', ['faHandFist', '#a8232d']],
  ['pga', ['faGolfBallTee', '#3d8b37']],
  ['f1', ['faFlagCheckered', '#55616e']],
]);

/**
 * drawPicture also sends the keys of albums and card albums here.
 */
const groups = new Map<string, Emblem>([
  ['kivo', ['faBolt', '#0483d7']],
  ['nightowls', ['faMoon', '#3d348b']],
  ['filmroom', ['faFilm', '#0e7c7b']],
  ['oldguard', ['faShieldHalved', '#8a5a1c']],
  ['office', ['faBullhorn', '#55616e']],
  ['hardwood', ['faBasketball', '#e0661b']],
  ['section114', ['faTicket', '#b3261e']],
  ['buzzerbeaters', ['faStopwatch', '#c2347a']],
  ['thebackroom', ['faKey', '#37474f']],
  ['halloffamers', ['faCrown', '#b8860b']],
]);

// biome-ignore format: one block of names
const pastimes: readonly Glyph[] = [
  'faTrophy', 'faBullhorn', 'faPizzaSlice', 'faCouch', 'faDrum', 'faMedal', 'faRocket', 'faCrown', 'faTicket', 'faFire',
];

/**
 * Pack art uses the glyph alone and takes its colours from the kind of pack.
 */
export const emblemOfLeague = (key: string): Emblem => leagues.get(key) ?? ['faTrophy', '#55616e'];

export function drawLeague(key: string): string {
  const [name, color] = emblemOfLeague(key);
  return svg(disc(50, 50, 50, color) + glyph(name, 62, '#fff'));
}

export function drawGroup(key: string): string {
  const random = new Random(hashOf(key));
  // The right side runs only for unknown keys, and picks the glyph before the hue. Changing the
  // length or order of `pastimes` can give such groups another emblem.
  const [name, color] = groups.get(key) ?? [random.pick(pastimes), `hsl(${random.between(0, 359)},58%,42%)`];
  return svg(
    fill('M0 0H100V100H0Z', color) + fill('M0 0H100L0 100Z', '#fff', 0.12) + glyph(name, 52, '#fff'),
  );
}
