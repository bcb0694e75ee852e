/*
 * Connects SearchAnswers to HTTP routes and to a live topic for each answer. Asking saves an
 * answer and returns its id, which the routes for opening, reacting and rating then take. Opening
 * and reacting also send a message to the topic of that id, so those who follow it see new counts.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { EmojiUsageRecord, IntelliSearchRecord } from '../../src/api/records/content';
import type { SearchAnswer } from '../../src/api/records/home';
import { SocketTypes } from '../../src/constants/SharedConstants';
import { Reactions } from '../reactions/Reactions';
import { askedSport } from '../search';
import type { Domain } from '../server/Domain';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { paragraph } from './answerTo';
import { exampleQuestions } from './exampleQuestions';
import { SearchAnswers } from './SearchAnswers';

const promptVersion = 1;
const disclaimerText = 'Answers go by names, stats and seasons, and may miss the rest of a question.';

function routes(route: Route, world: World): void {
  const { directory, live } = world;
  const answers = world.of(SearchAnswers);
  const reactions = world.of(Reactions);

  route('GET /intellisearch/examples', ({ query }): { examples: string[] } => ({
    examples: exampleQuestions(directory, askedSport(query.sport)),
  }));

  route('GET /intellisearch', ({ account, query }): SearchAnswer => {
    // A sport that is not played is refused here, before anything is saved.
    const sport = askedSport(query.sport);
    // The empty object lets an undefined answer be taken apart; missing contents then lead to the
    // list of examples below.
    const { id, contents } = answers.ask(sport, query.query?.trim() ?? '', String(account.user.id)) ?? {};
    if (contents) return { contents, searchId: id, traceId: String(id), promptVersion, disclaimerText };
    const lines = [
      'There is no answer to that. These are the kinds of question that have one:',
      ...exampleQuestions(directory, sport).map((example) => `• ${example}`),
    ];
    return { contents: [{ nodes: lines.map(paragraph) }] };
  });

  route('POST /intellisearch/feedback', ({ account, body }): SuccessAnswer => {
    const { traceId, isUpvote } = body<{ traceId: string; isUpvote: boolean }>();
    // The traceId is the answer's id as text, so the same lookup finds it.
    const answer = answers.asked(traceId);
    // A seeded answer without a host can be rated by nobody.
    if (answer.hostId !== account.user.id) throw new Refusal(403, 'Only who asked can rate an answer.');
    answer.isUpvoted = isUpvote;
    return { success: true };
  });

  route(
    'GET /intellisearch/:searchId',
    ({ params, viewer }): { search: IntelliSearchRecord; emojiUsages: EmojiUsageRecord[] } => {
      const answer = answers.asked(params.searchId);
      // This has to come before recordOf: it fills missing contents and raises the count that both
      // the reply and the message carry.
      answers.view(answer);
      const search = answers.recordOf(answer);
      const { id, impressionCount, commentCount } = search;
      live.send(SocketTypes.IntelliSearch, { topic: id }, 'IntelliSearchUpdated', {
        intelliSearch: { id, impressionCount, commentCount },
      });
      return { search, emojiUsages: reactions.usagesOf(viewer, 'intelliSearchId', [answer]) };
    },
  );

  route('GET /intellisearch/:searchId/embedinfo', ({ params }): { search?: IntelliSearchRecord } => {
    // Looks in the list directly, so an unknown id gives an undefined search. It does not count as
    // a view, and a seeded answer that nobody has opened comes without contents.
    const answer = answers.all.find(({ id }) => String(id) === params.searchId);
    return { search: answer && answers.recordOf(answer) };
  });

  route('POST /intellisearch/:searchId/emojis/:emojiId', ({ account, params }): SuccessAnswer => {
    const answer = answers.asked(params.searchId);
    const emojis = reactions.add('intelliSearchId', answer, params.emojiId, account);
    live.send(SocketTypes.IntelliSearch, { topic: answer.id }, 'EmojiCountsUpdated', {
      intelliSearch: { intelliSearchId: answer.id, emojis },
    });
    return { success: true };
  });
}

export const searchAnswersDomain: Domain = {
  routes: [routes],
  live: {
    [SocketTypes.IntelliSearch]: {
      // Gives the answer's own id and not the text from the query, so that it is the same value
      // the routes send to.
      topic: (world, { query }) => world.of(SearchAnswers).asked(query.searchId).id,
    },
  },
};
