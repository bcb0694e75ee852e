/*
 * Works out the reports of a game from its match at each call and stores none of them. Chance
 * parts come from a generator seeded with the game's id, so a later call repeats the same draws.
 * That holds only while the draws keep their order: a new one in between shifts those after it.
 */
import { maxBy, sortBy } from 'es-toolkit';
import type { NewsRecord } from '../../src/api/records/news';
import { AllEmojis } from '../../src/constants/Emojis';
import { NewsTypes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { ratingOf } from '../games/stats/ratingOf';
import { linkTo } from '../links';
import { Random } from '../Random';
import { toRichText } from '../richText';

/** A report's id is its game's, and one digit more. */
export const gameIdOfReport = (newsId: number) => Math.floor(newsId / 10);

const hourMs = 3_600_000;
/**
 * Taken once when the module loads, so the health report of a coming game keeps its time from call
 * to call.
 */
const startedAt = Date.now();
const bodyParts = ['Ankle', 'Knee', 'Shoulder', 'Back', 'Wrist', 'Hamstring'];

/** What is written about a game: a word on somebody's health before it, and the story of it afterwards. */
export function reportsOf(match: Match): NewsRecord[] {
  const { game } = match;
  const random = new Random(game.id);
  const players = [...match.away.players, ...match.home.players];
  // Game 123 gets reports 1231 and 1232, and dividing by ten leads back to 123, so `digit` must
  // stay a single digit. Each call also draws an impression count.
  const about = (player: Player, digit: number, time: number) => ({
    id: game.id * 10 + digit,
    sport: game.sport,
    player,
    playerId: player.id,
    team: player.teamId === game.homeTeam.id ? game.homeTeam : game.awayTeam,
    teamId: player.teamId,
    impressionCount: random.between(400, 9000),
    createdAt: new Date(time).toISOString(),
  });

  // The earlier of the two times keeps the report of a game still to come in the past.
  const before = Math.min(startedAt, Date.parse(game.dateTime)) - random.between(2, 9) * hourMs;
  // The report tells of somebody who was questionable before, so whoever still is cannot be
  // picked.
  const recovered = random.pick(players.filter(({ injuryStatus }) => injuryStatus !== 'Questionable'));
  const health: NewsRecord = {
    ...about(recovered, 1, before),
    type: NewsTypes.Injury,
    content: {
      previousInjuryStatus: 'Questionable',
      injuryStatus: recovered.injuryStatus ?? 'Active',
      injuryBodyPart: recovered.injuryBodyPart ?? random.pick(bodyParts),
      injuryNotes: 'Trained in full, and is expected to start.',
    },
  };
  // False before the end of the game, and undefined without players; either way only the health
  // report is left.
  const star = match.isOver && maxBy(players, (player) => ratingOf(match, [player]));
  if (!star) return [health];

  // Dated by the last play, or by the game's start if there is none.
  const story: NewsRecord = {
    ...about(star, 2, Date.parse(match.plays.at(-1)?.createdAt ?? game.dateTime)),
    type: NewsTypes.General,
    content: {
      header: `${star.lastName} ${random.pick(['stands out', 'steals the show', 'leads the way'])}`,
      emojiId: AllEmojis.Fire,
      content: toRichText(
        `${[star.displayName, match.book.lineOf(star)].filter(Boolean).join(' finishes with ')}. ${resultOf(match)}\n` +
          linkTo('Game', game.id, game.sport),
      ),
    },
  };
  return [story, health];
}

/** Nothing where the score does not tell the winner. */
function resultOf({ game }: Match): string {
  // Sorted from low to high, so with 98 and 104 the first is the loser. Equal scores return
  // nothing below.
  const [loser, winner] = sortBy(
    [
      { name: game.awayTeam.name, score: game.awayTeamScore },
      { name: game.homeTeam.name, score: game.homeTeamScore },
    ],
    ['score'],
  );
  if (game.isTournament || winner.score === loser.score) return '';
  return `${winner.name} ${winner.score}, ${loser.name} ${loser.score}.`;
}
