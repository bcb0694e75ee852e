/*
 * Sorts the plays of a match into groups that can be opened from a single play. Golf is grouped by
 * hole and basketball by scoring run; other sports have no groups. Groups are not stored but
 * worked out on each call, so an id has to mean the same from one call to the next.
 */
import type { PlayRecord } from '../../src/api/records/content';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { Match } from './simulator/Match';
import type { Play } from './simulator/played';
import { scoringRuns } from './simulator/scoringRuns';
import { BasketballMatch } from './simulator/sports/BasketballMatch';
import { GolfMatch } from './simulator/sports/GolfMatch';

interface PlayGroup {
  id: number;
  title: string;
  plays: Play[];
}

/** A hole goes by its number, a scoring run by the id of its first play. */
function playGroupsOf(match: Match): PlayGroup[] {
  if (match instanceof GolfMatch) {
    return match.holes.map((plays, index) => ({ id: index + 1, title: `Hole ${index + 1}`, plays }));
  }
  if (!(match instanceof BasketballMatch)) return [];
  // The id of the first play stays the same while a run grows. Only plays with points belong to
  // the group, so a miss during the run is left out.
  return scoringRuns(match.game, match.plays).map(({ first, last, home, away }) => ({
    id: first.id,
    title: `${first.team?.shortName} ${home + away}-0 run`,
    plays: match.plays.filter(({ id, points }) => id >= first.id && id <= last.id && points > 0),
  }));
}

/** What leads from a play's page to the others of its group. */
export function playGroupFields(
  match: Match,
  play: Play,
): Pick<PlayRecord, 'playGroupId' | 'playGroupDetail'> {
  // The play is found by identity, so it must be the match's own object and not a copy. A play in
  // no group gets two undefined fields.
  const group = playGroupsOf(match).find(({ plays }) => plays.includes(play));
  return { playGroupId: group?.id, playGroupDetail: group?.title };
}

export function playGroupRoutes(route: Route, { schedule }: World): void {
  route('GET /playgroup', ({ query }): { plays: PlayRecord[]; title: string } => {
    const group = playGroupsOf(schedule.asked(query)).find(({ id }) => id === Number(query.playGroupId));
    if (!group) throw new Refusal(404, `There is no play group ${query.playGroupId}`);
    const plays = schedule
      .shown(group.plays)
      .filter(({ primaryPlayerId }) => !query.playerId || primaryPlayerId === Number(query.playerId));
    // The filter above has made a new array, so sorting in place does not disturb the group.
    if (query.sortBy === 'value') plays.sort((a, b) => b.value - a.value);
    return { plays, title: group.title };
  });
}
