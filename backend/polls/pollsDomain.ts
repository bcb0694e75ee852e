import type { PollOptionRecord } from '../../src/api/records/polls';
import { contains } from '../search';
import type { Domain } from '../server/Domain';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { polls } from './seedPolls';

function routes(route: Route): void {
  route('GET /polls/:pollId/options', ({ params, query }): { options: PollOptionRecord[] } => {
    const poll = polls.find(({ id }) => id === Number(params.pollId));
    if (!poll) throw new Refusal(404, `There is no poll ${params.pollId}`);
    return { options: poll.options.filter(({ label }) => contains(label, query.query)) };
  });
}

export const pollsDomain: Domain = { routes: [routes] };
