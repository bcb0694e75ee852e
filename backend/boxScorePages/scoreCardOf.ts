/*
 * Lays a golfer's played holes over the course's full list of pars, so that holes still to come
 * have their cells too, and splits them into two nines. Each nine carries strokes and score to par
 * side by side, for the two modes that the card offers. Before the first hole the card tells the
 * tee time in place of a score.
 */
import { chunk, sumBy } from 'es-toolkit';
import type { NineRecord, ScoreCardRecord } from '../../src/api/records/scoreCards';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { GolfMatch, type Hole, pars, toParText } from '../games/simulator/sports/GolfMatch';

const modes = [
  { value: 'scores', label: 'Scores' },
  { value: 'toPar', label: 'To par' },
];

/** A golfer's round; none in other sports. */
export function scoreCardOf(match: Match, player: Player, round: number): ScoreCardRecord | undefined {
  // Rounds count from 1, the list from 0. A round without holes yet is an empty array, which
  // passes the check below and still gets its card.
  const played = match instanceof GolfMatch && match.roundsOf(player)[round - 1];
  if (!played) return undefined;
  const { title, subtitleFragments } = match.game.metadata ?? {};
  // For a hole not played yet `at` gives undefined, and the cell keeps just its number.
  const [front, back] = chunk(
    pars.map((_, index) => ({ holeNumber: index + 1, hole: played.at(index) })),
    9,
  );
  // Momentum is the number of places gained since the round before: from 10th to 6th is 4, and a
  // fall is negative. The first round has nothing to compare with and gets null.
  return {
    firstNine: nineOf(front, 'Out'),
    secondNine: nineOf(back, 'In'),
    modes,
    defaultMode: modes[0].value,
    momentum: round > 1 ? match.placeAfter(player, round - 1) - match.placeAfter(player, round) : null,
    ...(played.length > 0
      ? { breakoutScoreDisplay: toParText(sumBy(played, ({ toPar }) => toPar)) }
      : { teeTime: match.roundOf(player).teeTime }),
    additionalInfo: { tournamentLabel: title, courseLabel: subtitleFragments?.[0] },
  };
}

function nineOf(cells: { holeNumber: number; hole?: Hole }[], totalLabel: string): NineRecord {
  // Holes not played yet add 0, so a nine under way shows the sum so far.
  const sum = (figure: 'strokes' | 'toPar') => sumBy(cells, ({ hole }) => hole?.[figure] ?? 0);
  // Looks at the first cell alone, as holes fill up from the front. Without this check, a nine not
  // begun would show a score of 0 instead of a dash.
  const hasBegun = cells[0].hole !== undefined;
  return {
    totalLabel,
    score: hasBegun ? sum('strokes') : '-',
    holes: cells.map(({ holeNumber, hole }) => ({
      holeNumber,
      ...(hole && { type: hole.type, score: hole.strokes, playId: hole.playId }),
    })),
    toPar: {
      totalLabel,
      score: hasBegun ? toParText(sum('toPar')) : '-',
      holes: cells.map(({ holeNumber, hole }) => ({
        holeNumber,
        ...(hole && {
          display: toParText(hole.toPar),
          isGreen: hole.toPar < 0,
          isRed: hole.toPar > 0,
          playId: hole.playId,
        }),
      })),
    },
  };
}
