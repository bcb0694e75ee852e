import type { IntelliSearchRecord } from '../../src/api/records/content';
import { briefRecord } from '../accounts/Account';
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';

const answers: (IntelliSearchRecord & { hostId?: string })[] = [
  {
    id: seeded.searchId,
    sport: seeded.sport,
    query: 'Who has scored the most points in the last two minutes of close games this season?',
    hostId: seeded.users.ines,
    impressionCount: 5400,
  },
  { id: 2, sport: seeded.sport, query: 'Longest winning streak on the road' },
];

function routes(route: Route, { accounts }: World): void {
  route('GET /intellisearch/:searchId/embedinfo', ({ params }): { search?: IntelliSearchRecord } => {
    const answer = answers.find(({ id }) => String(id) === params.searchId);
    if (!answer) return {};
    const { hostId = '', ...search } = answer;
    const host = accounts.get(hostId);
    return { search: { ...search, host: host && briefRecord(host) } };
  });
}

export const searchAnswersDomain: Domain = { routes: [routes] };
