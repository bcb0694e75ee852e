import { round, sumBy } from 'es-toolkit';
import type { Id } from '../../../src/api/records/common';
import { BaseballPlayTypes, SportTypes } from '../../../src/constants/SharedConstants';
import type { Player } from '../../directory/Directory';
import type { Match } from '../simulator/Match';
import type { Play } from '../simulator/played';

/** The plays that count for a player or a team, oldest first. A catch counts for its passer too. */
export function ratedPlays({ plays, book }: Match, players: readonly Player[]): Play[] {
  return plays.filter((play) =>
    book
      .castOf(play)
      .some(([player, tally], index) => (index === 0 || tally?.cmp) && players.includes(player)),
  );
}

/** For who only ever faces others, as a pitcher or a goalkeeper does: the plays of those. */
export const facedPlays = ({ plays, book }: Match, player: Player): Play[] =>
  plays.filter(
    (play) => play.teamId !== player.teamId && book.castOf(play).some(([each]) => each === player),
  );

/** The at-bats that a baseball pitcher has ended, each with what it is worth to him. They are the batters' plays, and valued for those. */
function pitchedPlays({ plays, book }: Match, players: readonly Player[]): Play[] {
  if (!players.some((player) => book.totalOf(player).pitches)) return [];
  return plays.flatMap((play) => {
    const [pitcher, tally] = book.castOf(play)[1] ?? [];
    if (!tally?.pitches || play.type === BaseballPlayTypes.AtBat || !players.includes(pitcher)) return [];
    const { outs = 0, k = 0, er = 0 } = tally;
    return { ...play, value: (outs ? 1.1 + k : -0.8) - 2 * er };
  });
}

/** A goalkeeper's saves: the better the chance, or the worse its waste, the more they are worth. */
function savedPlays({ plays, book }: Match, players: readonly Player[]): Play[] {
  if (!players.some((player) => book.totalOf(player).sv)) return [];
  return plays.flatMap((play) => {
    const [keeper, tally] = book.castOf(play)[1] ?? [];
    return tally?.sv && players.includes(keeper)
      ? { ...play, value: Math.max(0.6, Math.abs(play.value) * 0.7) }
      : [];
  });
}

/** In soccer, the plays of others that they helped to build. The last pass is worth the most. */
function builtPlays({ plays, game }: Match, players: readonly Player[]): Play[] {
  if (game.sport !== SportTypes.Soccer) return [];
  const isRated = (id?: Id | null) => players.some((player) => player.id === id);
  return plays.flatMap((play) => {
    const move = play.additionalInfo?.buildUp;
    if (!move?.some(({ playerId }) => isRated(playerId)) || isRated(play.primaryPlayerId)) return [];
    return { ...play, value: play.value * (isRated(move.at(-2)?.playerId) ? 0.4 : 0.15) };
  });
}

const valuedPlays = (match: Match, players: readonly Player[]) => [
  ...ratedPlays(match, players),
  ...pitchedPlays(match, players),
  ...savedPlays(match, players),
  ...builtPlays(match, players),
];

/** Up to 10, from what the plays were worth. A team has to do more for it than one player. */
export function ratingOf(match: Match, players: readonly Player[]): number {
  const worth = sumBy(valuedPlays(match, players), ({ value }) => value) / Math.sqrt(players.length);
  return round(Math.sign(worth) * Math.min(10, Math.sqrt(Math.abs(worth))), 1);
}

/** The plays behind a rating, each with its part of that as its value. */
export function ratingShares(match: Match, players: readonly Player[]): Play[] {
  const rating = ratingOf(match, players);
  const plays = valuedPlays(match, players).filter(({ value }) => value !== 0);
  const worth = sumBy(plays, ({ value }) => value);
  return plays.map((play) => ({ ...play, value: rating ? (play.value * rating) / worth : play.value }));
}
