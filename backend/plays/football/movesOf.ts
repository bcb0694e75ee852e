/*
 * Turns a snap and its line-up into functions that tell where each actor and the ball are at a
 * given second. `leadOf` first sets timed waypoints for the ball and its handlers, and the last
 * one of the ball fixes when and where the play ends. The other attackers then block or run
 * routes, and the defenders close in on that end. `through` makes movement of waypoints, so each
 * list must start at second 0 and be in order of time.
 */
import { clamp } from 'es-toolkit';
import { NFLPositions } from '../../../src/constants/SharedConstants';
import type { Random } from '../../Random';
import { type Actor, Blocker } from './lineUp';
import type { Snap, Spot } from './snapOf';

const { DL, QB, RB, WR } = NFLPositions;

/** Where somebody is, so many seconds after the snap. */
type Way = (second: number) => Spot;

type Waypoint = readonly [second: number, spot: Spot];

/** In yards a second. */
const sprint = 8.5;
const jog = 5;
const throwSpeed = 22;

export const yardsBetween = (from: Spot, to: Spot) => Math.hypot(to[0] - from[0], to[1] - from[1]);

const between = (from: Spot, to: Spot, share: number): Spot => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

const through =
  (...points: Waypoint[]): Way =>
  (second) => {
    // The last point reached begins the current leg: from 0 yards at second 0 to 4 at second 2,
    // second 1 gives 2. After the last point there is no next, and the spot holds.
    const index = points.findLastIndex(([since]) => since <= second);
    const [[since, from], next] = [points[index], points[index + 1]];
    return next ? between(from, next[1], (second - since) / (next[0] - since)) : from;
  };

/** A run from one spot to the next, at one pace. */
function running(since: number, pace: number, spots: readonly Spot[]): Waypoint[] {
  let second = since;
  return spots.map((spot, index) => {
    // The first spot is reached at `since` itself. At a pace of 5, a spot 10 yards further on
    // comes two seconds later.
    second += index === 0 ? 0 : yardsBetween(spots[index - 1], spot) / pace;
    return [second, spot];
  });
}

const endOf = (points: readonly Waypoint[]) => points[points.length - 1][0];

/** The ways of the ball and of the two who handle it. It ends where the play's text says. */
function leadOf({ kind, gain, target }: Snap, passer: Actor, carrier: Actor, random: Random) {
  // The longer the run after the target, the further it may stray: 20 yards allow up to 8 to
  // either side, kept within 23 of the middle.
  const end: Spot = [gain, clamp(target[1] + (random.between(-4, 4) * (gain - target[0])) / 10, -23, 23)];
  const atCentre: Waypoint = [0, [0, 0]];
  const set: Waypoint = [0, passer.start];

  if (kind === 'sack') {
    const way: Waypoint[] = [
      [0.4, passer.start],
      [1.6, [-7, 0]],
      [3, target],
    ];
    return { ball: [atCentre, ...way], passer: [set, ...way], turnsAt: 1 };
  }
  if (kind === 'rush') {
    const handOff: Spot = [-4.5, Math.sign(target[1])];
    // Ball, passer and carrier all take the first of these waypoints, so they meet for the
    // hand-off at second 1.
    const run = running(1, gain > 10 ? sprint : jog, [handOff, target, end]);
    return {
      ball: [atCentre, [0.4, passer.start], ...run] satisfies Waypoint[],
      passer: [set, [0.4, passer.start], run[0], [2.2, [-7, -3 * handOff[1]]]] satisfies Waypoint[],
      carrier: [[0, carrier.start], ...run] satisfies Waypoint[],
      turnsAt: 1,
    };
  }
  const pocket: Spot = [-7.5, random.between(-1, 1)];
  const cut: Spot = [target[0] * 0.7, carrier.start[1]];
  const length = yardsBetween(carrier.start, cut) + yardsBetween(cut, target);
  const flight = yardsBetween(pocket, target) / throwSpeed;
  // The throw waits until second 1.5, when the passer is in the pocket, and until a sprinting
  // receiver can be there. A flight of 1 second and a way of 34 yards give max(2.5, 4) = 4, so the
  // ball leaves at second 3.
  const arrives = Math.max(1.5 + flight, length / sprint);
  const afterwards = running(arrives, sprint, kind === 'catch' ? [target, end] : [target]);
  // A pass that is not caught falls out of the receiver's reach.
  const reach: Spot =
    kind === 'catch' ? target : between(target, cut, Math.min(1, 2.5 / yardsBetween(target, cut)));
  // This pace brings the receiver to `reach` just as the ball arrives.
  const route = running(0, (length - yardsBetween(reach, target)) / arrives, [carrier.start, cut, reach]);
  const drop: Waypoint[] = [
    [0.4, passer.start],
    [1.4, pocket],
    [arrives - flight, pocket],
  ];
  return {
    ball: [atCentre, ...drop, ...afterwards],
    passer: [set, ...drop],
    carrier: [...route, ...afterwards.slice(1)],
    turnsAt: arrives - flight,
  };
}

/** How all 22 and the ball move, and for how many seconds. */
export function movesOf(snap: Snap, attackers: Actor[], defenders: Actor[], random: Random) {
  const at = (position: string) => attackers.filter((actor) => actor.position === position)[0];
  const passer = at(QB);
  const carrier = attackers.find(({ player }) => player && player === snap.carrier) ?? at(WR);
  const lead = leadOf(snap, passer, carrier, random);
  const seconds = endOf(lead.ball);
  const ball = through(...lead.ball);
  const end = ball(seconds);
  const push = snap.kind === 'rush' ? 1.5 : -2.5;

  const ways = new Map<Actor, Way>([[passer, through(...lead.passer)]]);
  // Set after the passer's way, so it takes over if the same actor does both.
  if (lead.carrier) ways.set(carrier, through(...lead.carrier));
  for (const actor of attackers.filter((each) => !ways.has(each))) {
    const { start, position } = actor;
    const depth = position === RB ? 5 : random.between(6, 14);
    const cut: Spot = [start[0] + depth, start[1] + (position === RB ? random.pick([-9, 9]) : 0)];
    const route = running(0, jog, [
      start,
      cut,
      [cut[0] + random.between(0, 6), cut[1] * random.pick([0.4, 1.1])],
    ]);
    const block = through([0, start], [2, [start[0] + push + random.next(), start[1] * 1.1]]);
    ways.set(actor, position === Blocker ? block : through(...route));
  }
  for (const actor of defenders) {
    const { start, position, player } = actor;
    const read: Spot = [start[0] + (position === DL ? push : Math.abs(push) * 1.5), start[1]];
    const isStopper = player && player === snap.stopper;
    // Who makes the stop gets there; the others come as near as their legs let them, and keep off the pile.
    const left = yardsBetween(read, end);
    // Four seconds of jogging cover 20 yards at most, and the second limit stops them 3 to 7 yards
    // short of the end.
    const run = Math.min(
      (position === DL ? 1.5 : jog) * (seconds - lead.turnsAt),
      left - random.between(3, 7),
    );
    const stop: Spot = snap.kind === 'interception' ? end : [end[0] + 1, end[1] + 1.5];
    // A negative run counts as 0, so whoever is already near does not back away. The 1 avoids
    // dividing by zero for one who stands on the end.
    const last = isStopper ? stop : between(read, end, Math.max(0, run) / (left || 1));
    ways.set(
      actor,
      isStopper
        ? through([0, start], [seconds, last])
        : through([0, start], [lead.turnsAt, read], [seconds, last]),
    );
  }
  const stopper = defenders.find(({ player }) => player && player === snap.stopper);
  const isDefended = snap.kind === 'sack' || snap.kind === 'interception';
  // A sack or an interception traces the defender who made it, which is undefined if the stopper
  // is not in the line-up.
  return { ways, ball, seconds, traced: isDefended ? stopper : carrier };
}
