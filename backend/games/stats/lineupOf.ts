/*
 * Prepares soccer lineups for display: who starts where, who sits on the bench, who came on or off
 * and when, and which emojis each fielded player has earned. It also decorates box scores with
 * rating colours and a star. Both exported functions go through hasLineups first, so other matches
 * get an empty lineup or their box scores unchanged.
 */
import { maxBy } from 'es-toolkit';
import type {
  PlayerBoxScoreRecord,
  SoccerLineup,
  SoccerLineupPlayer,
} from '../../../src/api/records/content';
import { AllEmojis, RedCardEmojiId } from '../../../src/constants/Emojis';
import type { Player, Side } from '../../directory/Directory';
import type { Match } from '../simulator/Match';
import { SoccerMatch } from '../simulator/sports/SoccerMatch';

const emojiOfStat = { pts: AllEmojis.SoccerBall, ast: AllEmojis.BowAndArrow, red: RedCardEmojiId };

/** From which rating on. */
const ratingColors = [
  [4, '#1F9D55'],
  [2.5, '#2F7FD6'],
  [0, '#6B7683'],
  [-10, '#D6453D'],
] as const;

const announcedBeforeMs = 3 * 3_600_000;

/** Soccer only, and from some hours before the kick-off. */
export const hasLineups = (match: Match): match is SoccerMatch =>
  match instanceof SoccerMatch && Date.parse(match.game.dateTime) - Date.now() < announcedBeforeMs;

export function lineupOf(match: Match, side: Side): SoccerLineup {
  if (!hasLineups(match)) return {};
  const lineup = match.lineupOf(side);
  // The minutes stay undefined for a player who was never substituted. Players are matched by
  // object identity, so copies of them would find nothing.
  const recordOf = (player: Player): SoccerLineupPlayer => ({
    ...player,
    subOnMinute: lineup.substitutions.find(({ on }) => on === player)?.minute,
    subOffMinute: lineup.substitutions.find(({ off }) => off === player)?.minute,
  });
  // A stat missing from the tally counts as 0 and is dropped, so a player with one goal and no
  // assist gets a single emoji.
  const emojisOf = (player: Player) =>
    Object.entries(emojiOfStat)
      .map(([stat, emojiId]) => ({ emojiId, value: match.tallyOf(player)[stat] ?? 0 }))
      .filter(({ value }) => value > 0);
  return {
    lineup: Object.fromEntries(
      lineup.starters.map((player, place) => [
        place + 1,
        { ...recordOf(player), formationCoords: lineup.kickOffSpotOf(player) },
      ]),
    ),
    bench: lineup.bench.map(recordOf),
    lineupEmojis: Object.fromEntries(lineup.fielded.map((player) => [player.id, emojisOf(player)])),
  };
}

/** For the lineups: a colour for each rating, and in the end a star for the best. */
export function withBadges(match: Match, boxScores: PlayerBoxScoreRecord[]): PlayerBoxScoreRecord[] {
  if (!hasLineups(match)) return boxScores;
  // False until the match is over, which no box score equals, so the star cannot appear early.
  const best = match.isOver && maxBy(boxScores, ({ value }) => value ?? 0);
  // The colours run from the highest threshold down and the first one reached is taken: a rating
  // of 3 misses 4 and gets the colour of 2.5. Reordering the list would break this.
  return boxScores.map((boxScore) => ({
    ...boxScore,
    valueColor: ratingColors.find(([from]) => (boxScore.value ?? 0) >= from)?.[1],
    awardEmoji: boxScore === best ? '⭐' : undefined,
  }));
}
