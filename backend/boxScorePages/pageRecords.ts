/*
 * Takes the box score that `Performances` keeps and lays the page's own fields over it, so a field
 * named in both comes from here. Players and teams share the views and play tags, which are worked
 * out anew at each call from the plays that count for the given players; a team passes in all of
 * its players.
 */
import { countBy, sumBy, uniqBy } from 'es-toolkit';
import type { PlayerBoxScoreRecord, TeamBoxScoreRecord } from '../../src/api/records/content';
import type { Player, Side } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { ratedPlays } from '../games/stats/ratingOf';
import { Performances } from '../performances/Performances';
import { PlayTags } from '../plays/PlayTags';
import { performanceTags, teamPerformanceTags } from '../tags/seedTags';
import type { World } from '../World';
import { sharesOf } from './playerFigures';
import { scoreCardOf } from './scoreCardOf';

// Box scores with the fields that only their own page shows.

export function playerRecordOf(world: World, match: Match, player: Player): PlayerBoxScoreRecord {
  const boxScore = world.of(Performances).ofPlayer(match, player);
  // A box score without a value counts as 0 and gets neither flag. From 8 it is on fire, and from
  // 9.5 it is blazing as well, so 9.6 sets both.
  const value = boxScore.value ?? 0;
  return {
    ...boxScore,
    ...viewsAndTags(world, match, [player]),
    performanceTagInfos: performanceTags(boxScore, match.book.totalOf(player)),
    display: { ...boxScore.display, isOnFire: value >= 8, isBlazing: value >= 9.5 },
    advancedStatValues: sharesOf(match, player),
    scoreCard: scoreCardOf(match, player, match.periodsBegun),
  };
}

export function teamRecordOf(world: World, match: Match, side: Side): TeamBoxScoreRecord {
  const boxScore = world.of(Performances).ofTeam(match, side);
  return {
    ...boxScore,
    ...viewsAndTags(world, match, side.players),
    performanceTagInfos: teamPerformanceTags(boxScore),
  };
}

function viewsAndTags(world: World, match: Match, players: readonly Player[]) {
  const plays = ratedPlays(match, players);
  // Has to come before the next line, which reads the tags off these same plays.
  for (const play of plays) world.of(PlayTags).retag(play);
  const tags = plays.flatMap(({ tagInfo }) => tagInfo ?? []);
  const counts = countBy(tags, ({ id }) => id);
  // A game with 10,000 views gives 200 impressions before those of the plays are added. A tag
  // found on three plays is listed once, with a count of 3.
  return {
    impressionCount:
      Math.round(match.game.viewCount / 50) + sumBy(plays, ({ impressionCount }) => impressionCount ?? 0),
    playTagInfos: uniqBy(tags, ({ id }) => id).map((tag) => ({ ...tag, count: counts[tag.id] })),
  };
}
