/*
 * Turns a run or a pass into two things for its page: a still of the snap and a replay of sampled
 * frames. snapOf reads the play, lineUp places the actors and movesOf gives their ways and the
 * ball's, still in yards from the line of scrimmage as the offence sees it. onField then turns
 * those spots into places on a fixed field, for still and replay alike. The chance comes from the
 * play's id, so that one play gives one replay.
 */
import { clamp, range, round } from 'es-toolkit';
import type {
  FootballExpandedInfo,
  TelemetryFrame,
  TrackedPlayer,
} from '../../../src/api/records/footballPlays';
import type { Side } from '../../directory/Directory';
import type { Match } from '../../games/simulator/Match';
import type { Play } from '../../games/simulator/played';
import { hashOf, Random } from '../../Random';
import { type Actor, lineUp } from './lineUp';
import { movesOf, yardsBetween } from './movesOf';
import { type Spot, snapOf } from './snapOf';

/**
 * In yards, with both end zones: the goal lines lie at 10 and 110.
 */
const field = { length: 120, width: 53.3 };
const frameSeconds = 0.25;
/**
 * 3600 seconds over 1760 yards to a mile.
 */
const mphPerYardASecond = 2.045;

/**
 * Widens the range by 3 yards and keeps it on the field: 31.2 to 58.6 becomes 28 to 62. The values
 * may not be empty, or the bounds would be infinite.
 */
function boundsOf(values: number[], extent: number) {
  return [
    Math.max(0, Math.floor(Math.min(...values)) - 3),
    Math.min(extent, Math.ceil(Math.max(...values)) + 3),
  ];
}

/** The snap and the replay of a run or a pass. */
export function trackingOf(match: Match, play: Play): FootballExpandedInfo {
  const snap = snapOf(match, play);
  if (!snap) return {};
  const { possessionTeamId, yardsToEndzone = 0 } = play.additionalInfo ?? {};
  const offense = match.sideOf(possessionTeamId);
  const defense = offense === match.home ? match.away : match.home;
  const random = new Random(hashOf(`tracking ${play.id}`));
  // lineUp and movesOf draw from the same random, so another draw here, or another order, changes
  // the replays of all plays.
  const { attackers, defenders } = lineUp(snap, offense, defense, random);
  const { ways, ball, seconds, traced } = movesOf(snap, attackers, defenders, random);

  // The teams change ends after every quarter.
  const direction = (offense === match.home) === (play.period % 2 === 1) ? 1 : -1;
  // With 25 yards to go this is 85 or 35, by the direction, which puts the goal line at 110 or 10.
  const lineOfScrimmageX = field.length / 2 + direction * (50 - yardsToEndzone);
  // Both axes turn with the direction, so that the offence's right stays its right. Half a yard is
  // kept from the edges: 40 ahead of 85 gives 119.5, not 125.
  const onField = ([ahead, right]: Spot) => ({
    x: round(clamp(lineOfScrimmageX + direction * ahead, 0.5, field.length - 0.5), 1),
    y: round(clamp(field.width / 2 - direction * right, 0.5, field.width - 0.5), 1),
  });

  const samplesOf = (actors: Actor[], second: number) =>
    Object.fromEntries(
      actors.map((actor) => {
        const way = ways.get(actor) ?? (() => actor.start);
        // The last frame may lie past the end, where the actors hold their final spot.
        const now = Math.min(second, seconds);
        const run = yardsBetween(way(Math.max(0, now - frameSeconds)), way(now));
        // A yard within one frame is 4 yards a second, or 8.2 mph. In the first frame both spots
        // are the same, which gives 0.
        const speed = actor === traced ? round((run / frameSeconds) * mphPerYardASecond, 1) : undefined;
        return [actor.key, { ...onField(way(now)), speed }];
      }),
    );
  // For 3.1 seconds there are 14 frames, from 0 to 3.25, so that the end is not cut off.
  const frames = range(Math.ceil(seconds / frameSeconds) + 1).map((frame) => ({
    teamTelemetries: {
      [offense.team.id]: samplesOf(attackers, frame * frameSeconds),
      [defense.team.id]: samplesOf(defenders, frame * frameSeconds),
    },
    objectTelemetries: { ball: onField(ball(frame * frameSeconds)) },
  })) satisfies TelemetryFrame[];

  const describe = (actor: Actor, side: Side): TrackedPlayer => {
    const isEmphasized = actor.key === play.primaryPlayerId;
    // The visitors play in white.
    const colors = [side.team.primaryColorKivo, '#FFFFFF'];
    const [primaryColor, secondaryColor] = side === match.home ? colors : colors.reverse();
    return {
      ...onField(actor.start),
      ...(actor.player && { id: actor.player.id, sport: play.sport }),
      ...(actor === traced && { isRoutePathPlayer: true, routePathColor: '#FFD54FAA' }),
      isOffense: side === offense,
      jersey: String(actor.jersey),
      primaryColor,
      secondaryColor,
      importanceScore: isEmphasized || actor === traced ? 10 : 2 + Number(Boolean(actor.player)),
      isEmphasized,
    };
  };
  // Has the same keys as the samples in the frames, by which a moving dot finds its player.
  const players = new Map([
    ...attackers.map((actor) => [actor.key, describe(actor, offense)] as const),
    ...defenders.map((actor) => [actor.key, describe(actor, defense)] as const),
  ]);

  const points = frames.flatMap(({ teamTelemetries, objectTelemetries }) => [
    objectTelemetries.ball,
    ...Object.values(teamTelemetries).flatMap((team) => Object.values(team)),
  ]);
  const [minX, maxX] = boundsOf(
    points.map(({ x }) => x),
    field.length,
  );
  const [minY, maxY] = boundsOf(
    points.map(({ y }) => y),
    field.width,
  );
  // As in the drive's chart, the end zone ahead is that of the play's team.
  const [attacked, own] = [play.teamId, play.opponentTeamId].map(
    (id) => match.sideOf(id).team.primaryColorKivo,
  );
  return {
    playParticipation: {
      players: [...players.values()],
      lineOfScrimmageX,
      topEndzoneColor: direction > 0 ? own : attacked,
      bottomEndzoneColor: direction > 0 ? attacked : own,
    },
    telemetry: {
      frames,
      animationFrameMs: frameSeconds * 1000,
      ...{ minX, maxX, minY, maxY },
      topEndzoneColor: attacked,
      bottomEndzoneColor: own,
      playerParticipationMap: Object.fromEntries(players),
    },
  };
}
