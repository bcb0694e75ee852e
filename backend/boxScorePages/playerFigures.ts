/*
 * Derives a page's comparisons from the match book: a player's part of the team's totals, the
 * ranks among the day's players, and the teammates a passer found. Each is computed on request and
 * changes nothing. Where there is nothing to show, the shares are an empty list, the standing is
 * marked inactive and the receivers are undefined.
 */
import { groupBy, orderBy, sumBy } from 'es-toolkit';
import type { BoxScoreAdvancedStats, StatBreakdown } from '../../src/api/records/boxScores';
import type { StatValueRecord } from '../../src/api/records/content';
import { AllEmojis } from '../../src/constants/Emojis';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { teamTotal } from '../games/stats/boxScores';
import { rankedTotalsOf } from '../plays/advancedStatsOf';
import type { Figures } from '../seasons/Figures';
import { shareOf } from '../seasons/statInfoRoutes';

export const sharesTitle = 'Share of the team';
export const sharesExplanation = "The player's part of the team's total in this game.";

export function sharesOf(match: Match, player: Player): StatValueRecord[] {
  const side = match.sideOf(player.teamId);
  // In a tournament, or on a side of one, there are no teammates to share a total with.
  if (match.game.isTournament || side.players.length === 1) return [];
  const [own, team] = [match.book.totalOf(player), teamTotal(match, side)];
  return match.book.sheet.flatMap(({ type, label, isHeadline }) => {
    // Stats missing from either total count as 0 and are dropped, which also keeps the division
    // below from having a zero divisor. A part of 12 in a team's 48 shows "25%".
    const [part = 0, whole = 0] = [own[type], team[type]];
    if (!isHeadline || part <= 0 || whole <= 0) return [];
    return { type: shareOf(type), label, value: `${Math.round((100 * part) / whole)}%`, size: 'lg' };
  });
}

/** Where a player stands among all who have played on the game's day. */
export function standingOf(match: Match, player: Player, day: Figures<Player>): BoxScoreAdvancedStats {
  const totals = rankedTotalsOf(match, player, day);
  // A first rank becomes a note only for stats with a positive `worth`, so leading in one that
  // counts against a player is not praised.
  const details = match.book.sheet
    .filter(
      ({ type, worth }) => worth > 0 && totals.some((each) => each.id === type && each.rankDisplay === '#1'),
    )
    .map(({ name }) => ({ display: `Nobody has more ${name.toLowerCase()}`, emojiId: AllEmojis.Goat }));
  return {
    isActive: totals.length > 0,
    header: 'Ranks',
    subHeader: 'of the day',
    totals,
    ...(details.length > 0 && { detailsHeader: 'Notable', details }),
  };
}

/** Whom a passer has found: with assists, or in football with completed passes. */
export function receiversOf({ plays, book }: Match, passer: Player): StatBreakdown | undefined {
  const passes = plays.flatMap((play) => {
    // The first of the cast is the one who was found; the passer is looked for among the others. A
    // play without a cast, or without an assist or completion by this passer, gives nothing.
    const [[player] = [], ...helpers] = book.castOf(play);
    const { ast, cmp, passYds = 0 } = helpers.find(([each]) => each === passer)?.[1] ?? {};
    // A completed pass gains its yards, an assist the points of the play.
    return player && (ast || cmp) ? { player, gain: cmp ? passYds : play.points } : [];
  });
  if (passes.length === 0) return undefined;
  const isFootball = Boolean(book.totalOf(passer).cmp);
  // Where each assist led to exactly one point, the sum would only repeat the count, so it is left
  // out.
  const isEachOne = !isFootball && passes.every(({ gain }) => gain === 1);
  // Two assists to one teammate, for 2 and 3 points, make a primary value of 2 and a secondary
  // value of "5 pts".
  const content = Object.values(groupBy(passes, ({ player }) => player.id)).map((own) => ({
    player: own[0].player,
    primaryValue: own.length,
    ...(!isEachOne && { secondaryValue: `${sumBy(own, ({ gain }) => gain)} ${isFootball ? 'yds' : 'pts'}` }),
  }));
  return {
    title: isFootball ? 'Completions' : 'Assists',
    secondaryTitle: 'by teammate',
    content: orderBy(content, ['primaryValue'], ['desc']),
    maxInitRows: 3,
  };
}
