/*
 * Answers GET requests by filtering in-memory collections on typed text, and in some routes on
 * sport, team or position too. A handler takes a collection, narrows it by exact tests such as
 * isOf, and keeps what the local contains accepts. Players and people are cut to `most` rows,
 * while teams, tags, groups and poll options come back in full.
 */
import type { FastifyInstance } from 'fastify';
import { SportTypes } from '../../src/constants/SharedConstants';
import { tags } from '../directory/seedTags';
import { seedGroups } from '../groups/seedGroups';
import { polls } from '../polls/seedPolls';
import type { User } from '../records';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

const most = 30;

interface Search {
  Params: { sport: string };
  Querystring: { query?: string; teamId?: string; position?: string };
}

/** Search as one types. An empty query gives what comes first. */
export function searchRoutes(app: FastifyInstance, { accounts, directory }: World): void {
  // User name and name are joined by a blank, so "ann lee" also fits the user name "ann" with the
  // name "Lee Roy". Only these four fields are copied out, so nothing else of a user leaves
  // through these routes.
  const people = (query: string | undefined): Partial<User>[] =>
    accounts.all
      .filter(({ user }) => contains(`${user.userName} ${user.name}`, query))
      .slice(0, most)
      .map(({ user: { id, userName, name, avatarKey } }) => ({ id, userName, name, avatarKey }));
  // A sport that no entity has gives an empty list, not an error.
  const isOf = (sport: string) => (entity: { sport: string }) =>
    sport === SportTypes.All || entity.sport === sport;

  // The cut to `most` comes after all the filters, so it counts fitting players only. A teamId
  // that is no number becomes NaN, which equals no team and finds nobody.
  app.get<Search>('/players/sport/:sport/search', async ({ params: { sport }, query }) => ({
    players: [...directory.players.values()]
      .filter(isOf(sport))
      .filter(({ teamId }) => !query.teamId || teamId === Number(query.teamId))
      .filter(({ position }) => !query.position || position === query.position)
      .filter(({ displayName }) => contains(displayName, query.query))
      .slice(0, most)
      .map((player) => {
        const team = directory.teams.get(player.teamId);
        return { ...player, team, details: [{ text: `${player.position} · ${team?.name}`, type: 'label' }] };
      }),
  }));

  app.get<Search>('/teams/sport/:sport/search', async ({ params: { sport }, query: { query } }) => ({
    teams: [...directory.teams.values()]
      .filter(isOf(sport))
      .filter(({ name, key }) => contains(`${name} ${key}`, query)),
  }));

  app.get<Search>('/tagsearch/:sport', async ({ params: { sport }, query: { query } }) => ({
    tags: tags.filter(isOf(sport)).filter(({ label }) => contains(label, query)),
  }));

  app.get<Search>('/users/search', async ({ query: { query } }) => ({ users: people(query) }));

  app.get<Search>('/users/searchmentions', async ({ query: { query } }) => ({ users: people(query) }));

  app.get<Search>('/groupsearch', async ({ query: { query } }) => ({
    groups: seedGroups.filter(({ name }) => contains(name, query)),
  }));

  app.get<Search & { Params: { groupId: string } }>('/groups/:groupId/searchmembers', async ({ query }) => ({
    users: people(query.query).map((user) => ({ ...user, key: user.id })),
  }));

  app.get<Search & { Params: { pollId: string } }>('/polls/:pollId/options', async ({ params, query }) => {
    const poll = polls.find(({ id }) => id === Number(params.pollId));
    if (!poll) throw new Refusal(404, `There is no poll ${params.pollId}`);
    return { options: poll.options.filter(({ label }) => contains(label, query.query)) };
  });
}

/**
 * Only the ends of the query are trimmed; blanks inside it have to match as typed.
 */
function contains(text: string, query = ''): boolean {
  return text.toLowerCase().includes(query.trim().toLowerCase());
}
