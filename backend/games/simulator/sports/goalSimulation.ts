/*
 * Draws a hockey goal as a series of frames that place the puck, the goalie, the attackers and
 * their markers. Every attacker gets a path over time from 0 to 1, and the puck, the markers and
 * the goalie are all derived from these paths, so they stay together. Everything is worked out for
 * an attack to the right and mirrored at the very end if needed.
 */
import { range } from 'es-toolkit';
import type { GoalSimulationFrame, RinkLocation } from '../../../../src/api/records/playDetails';
import type { Player } from '../../../directory/Directory';
import type { Random } from '../../../Random';

type Point = readonly [x: number, y: number];

const rinkLength = 2540;
const net: Point = [2290, 545];
/**
 * Frames count from 0, so there are 45.
 */
const lastFrame = 44;
/**
 * Shares a record with the players' ids, so no player may have this id.
 */
const puckKey = 1;

const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

interface Rush {
  /** The scorer first, then who passed to whom, backwards. */
  attackers: readonly Player[];
  /**
   * Paired with the attackers by index. There may be fewer, and then the later attackers go
   * unmarked.
   */
  defenders: readonly Player[];
  goalie: Player;
  isToTheRight: boolean;
}

/** A rush from the neutral zone: two passes and the shot, each attacker with a defender on the side of the net. */
export function goalSimulation(
  { attackers, defenders, goalie, isToTheRight }: Rush,
  random: Random,
): GoalSimulationFrame[] {
  // One lane for each of up to five attackers. The scorer's is the one in front of the net.
  const lanes = [random.between(430, 680), ...random.shuffled([200, 900]), ...random.shuffled([350, 760])];
  const paths = attackers.map((_, place) => {
    const from: Point = [random.between(750, 1150) - (place > 2 ? 300 : 0), random.between(150, 950)];
    const to: Point = [place > 2 ? random.between(1580, 1700) : random.between(1880, 2100), lanes[place]];
    // The sine makes them start fast and slow down: at half the time they have covered 71% of the
    // way.
    return (time: number) => between(from, to, Math.sin((time * Math.PI) / 2));
  });
  // When each has the puck.
  const touches = [
    [0, 2],
    [0.3, 2],
    [0.42, 1],
    [0.68, 1],
    [0.8, 0],
    [0.91, 0],
  ];
  const puckAt = (time: number): Point => {
    const index = touches.findLastIndex(([since]) => since <= time);
    // At 0.36 the puck is halfway through the pass from 2 to 1, which lasts from 0.3 to 0.42. The
    // last touch has no successor, so it runs until 1 and ends at the net.
    const [[since, from], [until, to] = [1]] = [touches[index], touches[index + 1]];
    const [x, y] = between(
      paths[from](time),
      to === undefined ? net : paths[to](time),
      (time - since) / (until - since),
    );
    return [x + 45, y];
  };
  const place = ([x, y]: Point, player?: Player): RinkLocation => ({
    x: Math.round(isToTheRight ? x : rinkLength - 170 - x),
    y: Math.round(y),
    ...(player && { teamId: player.teamId, jerseyNumber: player.jersey }),
  });

  return range(lastFrame + 1).map((frame) => {
    const time = frame / lastFrame;
    const puck = puckAt(time);
    const locations: Record<string, RinkLocation> = {
      [puckKey]: place(puck),
      [goalie.id]: place([net[0] - 90, between(net, puck, 0.2)[1]], goalie),
    };
    for (const [index, path] of paths.entries()) {
      locations[attackers[index].id] = place(path(time), attackers[index]);
      // A marker stands 35% of the way from his attacker to the net.
      const marker = defenders[index];
      if (marker) locations[marker.id] = place(between(path(time), net, 0.35), marker);
    }
    return { locations };
  });
}
