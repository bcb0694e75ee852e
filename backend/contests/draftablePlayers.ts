/*
 * Searches the field of one contest by name and returns the matches ready for display, each with
 * its team and a line of text. Only players of that contest can be found, however well others
 * match.
 */
import { orderBy } from 'es-toolkit';
import type { LineupPlayer } from '../../src/api/records/contests';
import { contains } from '../search';
import type { Asked } from '../server/Route';
import type { World } from '../World';
import { Contests } from './Contests';
import { draftedPlayerOf } from './contestRecords';

/** What the player search finds in a draft; the stars first. */
export function draftablePlayers(world: World, { contestId, query }: Asked['query']): LineupPlayer[] {
  const contest = world.of(Contests).asked(contestId);
  const found = [...contest.field.keys()].filter(({ displayName }) => contains(displayName, query));
  // A small bonus marks a star, so ascending order puts the stars first. Sorting has to precede
  // the cut to 50, or stars could be lost.
  return orderBy(found, [(player) => contest.bonusOf(player)], ['asc'])
    .slice(0, 50)
    .map((player) => {
      const team = world.directory.teams.get(player.teamId);
      const bonus = contest.bonusOf(player);
      // A bonus of 0 is left out; one of 0.5 ends the text with "+0.5x".
      const text = `${player.position} · ${team?.name}${bonus ? ` · +${bonus}x` : ''}`;
      return { ...draftedPlayerOf(contest, player), team, details: [{ text, type: 'label' }] };
    });
}
