/*
 * Turns the contact of an at-bat into a ball with a direction, a distance, a speed and a name that
 * agree with one another. The kind of hit gives the ranges and the fielders who may get it, the
 * fielder gives the bearing, and the bearing gives the wall against which the deeper hits are
 * measured. The hit's figures are then worded for display, and two of them carry a key into the
 * explanations kept here.
 */
import type { Id } from '../../../../src/api/records/common';
import type { HitData, HitStat } from '../../../../src/api/records/playDetails';
import type { Random } from '../../../Random';
import type { Contact } from './AtBat';
import { type Ballpark, spotAt, wallAt } from './ballpark';

type Span = readonly [from: number, to: number];

/** With the number that a scorer knows each by, and the bearing at which he stands. */
const infielders = [
  { place: 'third', number: 5, bearing: -35 },
  { place: 'short', number: 6, bearing: -15 },
  { place: 'second', number: 4, bearing: 15 },
  { place: 'first', number: 3, bearing: 35 },
];

const outfielders = [
  { place: 'left', number: 7, bearing: -31 },
  { place: 'center', number: 8, bearing: 0 },
  { place: 'right', number: 9, bearing: 31 },
];

interface Flight {
  name: string;
  /** In the scorebook, given the number of the nearest fielder. */
  notation(fielder: number): string;
  /**
   * One of the two lists above, not a copy: which one it is also decides how far the ball may
   * stray from the fielder.
   */
  fielders: typeof infielders;
  mph: Span;
  angle: Span;
  /** Where it comes down, given how far the wall is. */
  feet(wall: number): Span;
}

/**
 * Shared by groundouts and errors, which differ in name and notation but not in how the ball
 * travels.
 */
const grounder = {
  fielders: infielders,
  mph: [68, 98],
  angle: [-14, 6],
  feet: (): Span => [95, 140],
} as const;

// biome-ignore format: a table
const flights = {
  groundout: { ...grounder, name: 'Groundout', notation: (by) => (by === 3 ? '3U' : `${by}-3`) },
  error: { ...grounder, name: 'Error', notation: (by) => `E${by}` },
  lineout: { name: 'Lineout', notation: (by) => `L${by}`, fielders: infielders, mph: [88, 104], angle: [7, 13], feet: () => [100, 145] },
  popout: { name: 'Popout', notation: (by) => `P${by}`, fielders: infielders, mph: [66, 84], angle: [55, 74], feet: () => [80, 160] },
  flyout: { name: 'Flyout', notation: (by) => `F${by}`, fielders: outfielders, mph: [84, 98], angle: [30, 46], feet: (wall) => [240, wall - 20] },
  single: { name: 'Single', notation: () => '1B', fielders: outfielders, mph: [82, 104], angle: [7, 17], feet: () => [175, 255] },
  double: { name: 'Double', notation: () => '2B', fielders: outfielders, mph: [94, 107], angle: [14, 24], feet: (wall) => [wall - 70, wall - 14] },
  triple: { name: 'Triple', notation: () => '3B', fielders: outfielders, mph: [97, 108], angle: [16, 25], feet: (wall) => [wall - 25, wall - 8] },
  homer: { name: 'Home run', notation: () => 'HR', fielders: outfielders, mph: [100, 114], angle: [23, 35], feet: (wall) => [wall + 14, wall + 52] },
} satisfies Record<string, Flight>;

export interface BallInPlay {
  name: string;
  /** "short", "left" */
  place: string;
  /**
   * A groundout to short is "6-3", one to first "3U", and a flyout to center "F8".
   */
  notation: string;
  feet: number;
  hitData: Required<HitData>;
}

/** A ball that goes where its words say: a groundout to short stays on the left of the infield, a home run clears the wall. */
export function ballInPlay(contact: Contact, park: Ballpark, random: Random): BallInPlay {
  // Only an out still has to be told apart here. Other contacts are already the names of flights.
  const kind =
    contact === 'out' ? random.weighted({ groundout: 46, flyout: 34, lineout: 10, popout: 10 }) : contact;
  const flight: Flight = flights[kind];
  const fielder = random.pick(flight.fielders);
  // In degrees, and narrow enough that neighbours never overlap and nothing goes foul. Short
  // covers -22 to -8 and third -42 to -28; left field covers -43 to -19, within the foul line at
  // -45.
  const reach = flight.fielders === infielders ? 7 : 12;
  const bearing = fielder.bearing + random.between(-reach, reach);
  // The harder it is hit, the farther it goes.
  const power = random.next();
  const byPower = ([from, to]: Span) => Math.round(from + (to - from) * power);
  // The wall is taken at this very bearing, as its depth varies. That keeps a flyout at least 20
  // feet short of it and a homer at least 14 beyond.
  const feet = byPower(flight.feet(wallAt(park, bearing)));
  const [angle, exitVelocity] = [random.between(...flight.angle), byPower(flight.mph)];
  return {
    name: flight.name,
    place: fielder.place,
    notation: flight.notation(fielder.number),
    feet,
    hitData: { ...spotAt(bearing, feet), angle, exitVelocity },
  };
}

/**
 * The keys double as the `type` in the payload of a pressed figure, so renaming one changes what
 * is sent.
 */
export const hitMetrics = {
  exitVelocity: {
    header: 'Exit velocity',
    body: 'How fast the ball left the bat. From 95 mph on it counts as hit hard, and the fielders have little time to reach it.',
  },
  launchAngle: {
    header: 'Launch angle',
    body: 'How steeply the ball left the bat. Under 10° it stays on the ground, up to 25° it is a line drive, up to 50° a fly ball, and above that a pop-up.',
  },
};

/**
 * Distance has no explanation, and so no press action.
 */
export function hitStatsOf({ hitData, feet }: BallInPlay, playId: Id): HitStat[] {
  const explained = (type: keyof typeof hitMetrics, display: string) => ({
    label: hitMetrics[type].header,
    display,
    pressAction: 'generalTextDisplay',
    pressActionPayload: { playId, type },
  });
  return [
    explained('exitVelocity', `${hitData.exitVelocity} mph`),
    explained('launchAngle', `${hitData.angle}°`),
    { label: 'Distance', display: `${feet} ft` },
  ];
}
