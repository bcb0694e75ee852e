/*
 * Connects the trivias to the server through requests, a live channel and the tick. They all work
 * on the world's Trivias, so an answer sent by request shows up in what the live channel tells. A
 * new connection may restart a finished run, whereas the other ways in take the run as it stands
 * or step it.
 */
import type { Id } from '../../src/api/records/common';
import type { TriviaStateRecord, TriviaSummary } from '../../src/api/records/trivia';
import type { Domain } from '../server/Domain';
import type { LiveType } from '../server/LiveType';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Trivias } from './Trivias';
import { rankOf, stateOf, statusOf, summaryOf, triviaOf } from './triviaRecords';

function routes(route: Route, world: World): void {
  const trivias = world.of(Trivias);

  route('POST /trivia/answer', ({ body, account }): { option: string } => {
    const { triviaId, round, option } = body<{ triviaId: Id; round: number; option: string }>();
    // The round is sent along so that an answer arriving late is refused, and not counted for the
    // next question.
    return { option: trivias.get(triviaId).answer(account, round, option) };
  });

  route('GET /trivia/summary', ({ query, viewer }): { trivia: TriviaSummary } => ({
    trivia: summaryOf(trivias.get(query.triviaId), viewer),
  }));
}

function devRoutes(route: Route, world: World): void {
  const trivias = world.of(Trivias);

  route('POST /_dev/trivia/:triviaId/step', ({ params }): { state: TriviaStateRecord } => ({
    state: stateOf(trivias.step(params.triviaId)),
  }));

  route('POST /_dev/trivia/:triviaId/hold', ({ params, body }): { isHeld: boolean } => {
    const isHeld = body<{ isHeld: boolean }>()?.isHeld ?? true;
    // Holds unless told otherwise. The id comes from the seed because the set compares numbers and
    // the path gives text. A held run is passed over by the clock in `tick` and waits for `step`.
    trivias.held[isHeld ? 'add' : 'delete'](trivias.get(params.triviaId).seed.id);
    return { isHeld };
  });
}

const live: LiveType<'Trivia'> = {
  // Uses `open`, which can replace a finished run. The initial data uses `get`, and so describes
  // the run without restarting it.
  topic: (world, { query }) => world.of(Trivias).open(query.triviaId).seed.id,
  initialData(world, { query, account }) {
    const trivias = world.of(Trivias);
    const run = trivias.get(query.triviaId);
    return {
      trivia: triviaOf(run),
      // The newcomer is not among the listeners yet.
      state: { ...stateOf(run), viewerCount: trivias.viewerCount(run) + 1 },
      userStatus: statusOf(run, account),
      rankDisplayInfo: rankOf(run, account),
    };
  },
};

export const triviaDomain: Domain = {
  routes: [routes],
  devRoutes: [devRoutes],
  live: { Trivia: live },
  tick: (world) => world.of(Trivias).tick(),
};
