/*
 * Answers requests for the cards of players and teams in a game, leaving the work to one shared
 * `Performances`. Reads look a box score up and add the viewer's usages. A reaction is stored
 * first and then sent live on the card's topic. A breakdown finds the match and hands
 * `breakdownOf` the rated players, with the peers to compare them to.
 */
import type { ValueBreakdown } from '../../src/api/records/boxScores';
import type { SuccessAnswer } from '../../src/api/records/common';
import type {
  EmojiUsageRecord,
  PlayerBoxScoreRecord,
  TeamBoxScoreRecord,
} from '../../src/api/records/content';
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { breakdownOf } from './breakdownOf';
import { Performances } from './Performances';

type Reacted = { emojiUsages: EmojiUsageRecord[] };

/** What the card of a performance asks for: itself, a reaction, and how its rating came about. */
export function cardRoutes(route: Route, world: World): void {
  const performances = world.of(Performances);

  route(
    'GET /playerboxscores/:id/light',
    ({ params, viewer }): Reacted & { playerBoxScore: PlayerBoxScoreRecord } => {
      const playerBoxScore = performances.player(params.id);
      return {
        playerBoxScore,
        emojiUsages: performances.usagesOf(viewer, 'playerBoxScoreId', [playerBoxScore]),
      };
    },
  );

  route(
    'GET /teamboxscores/:id/light',
    ({ params, viewer }): Reacted & { teamBoxScore: TeamBoxScoreRecord } => {
      const teamBoxScore = performances.team(params.id);
      return { teamBoxScore, emojiUsages: performances.usagesOf(viewer, 'teamBoxScoreId', [teamBoxScore]) };
    },
  );

  route('POST /playerboxscores/:id/emojis/:emojiId', ({ params, account }): SuccessAnswer => {
    // The path gives text, while the topic and the record sent below carry the id as a number.
    const id = Number(params.id);
    const emojis = performances.react('playerBoxScoreId', id, params.emojiId, account);
    // This comes after `react`, so listeners get the emojis that it gave back, and nothing is sent
    // if it throws.
    world.live.send(SocketTypes.PlayerBoxScore, { topic: id }, 'EmojiCountsUpdated', {
      playerBoxScore: { playerBoxScoreId: id, emojis },
    });
    return { success: true };
  });

  route('POST /teamboxscores/:id/emojis/:emojiId', ({ params, account }): SuccessAnswer => {
    const id = Number(params.id);
    const emojis = performances.react('teamBoxScoreId', id, params.emojiId, account);
    world.live.send(SocketTypes.TeamBoxScore, { topic: id }, 'EmojiCountsUpdated', {
      teamBoxScore: { teamBoxScoreId: id, emojis },
    });
    return { success: true };
  });

  route('GET /performancevaluebreakdown/:id', ({ params }): ValueBreakdown => {
    const { match, player } = performances.askedPlayer(params.id);
    // The asked player is among these too if he has played. Each becomes a group of one below,
    // since the average is taken over groups.
    const others = [...match.away.players, ...match.home.players].filter((each) =>
      match.book.hasPlayed(each),
    );
    return breakdownOf(
      world,
      match,
      [player],
      others.map((each) => [each]),
    );
  });

  route('GET /teamboxscores/performancevaluebreakdown/:id', ({ params }): ValueBreakdown => {
    const { match, side } = performances.askedTeam(params.id);
    // The rated team is one of its own peers, so team ratings of 60 and 40 give an average of 50
    // for both.
    return breakdownOf(world, match, side.players, [match.away.players, match.home.players]);
  });
}
