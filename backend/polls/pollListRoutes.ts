/*
 * Lists poll posts by sport: those of one day's games, with the games themselves, and the general
 * ones. The day list collects the posts of the matches first and then looks up their polls to
 * filter by kind. Both lists are cut to pages by the query's before.
 */
import type { OptionRecord } from '../../src/api/records/common';
import type { GameRecord, PostRecord } from '../../src/api/records/content';
import { Posts } from '../games/Posts';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { pageBefore } from '../paging';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Polls } from './Polls';
import { SeenPolls } from './SeenPolls';

const typeOptions = [
  { id: 'all', label: 'All' },
  { id: 'live', label: 'Live' },
  { id: 'winner', label: 'Winner' },
  { id: 'spread', label: 'Spread' },
  { id: 'player', label: 'Player' },
];

export function pollListRoutes(route: Route, world: World): void {
  const { schedule } = world;
  const posts = world.of(Posts);

  route('GET /polls/sport/:sport/info', (): { dayOptions: OptionRecord[]; typeOptions: OptionRecord[] } => {
    // Worked out on each request, so the three days move on while the server runs.
    const today = sportsDayOf(Date.now());
    const dayOptions = [
      { id: today, label: 'Today' },
      { id: addDays(today, 1), label: 'Tomorrow' },
      { id: addDays(today, -1), label: 'Yesterday' },
    ];
    return { dayOptions, typeOptions };
  });

  route('GET /polls/sport/:sport/day', ({ params, query }): { posts: PostRecord[]; games: GameRecord[] } => {
    const { day = sportsDayOf(Date.now()), type = 'all', before } = query;
    const matches = schedule
      .sports(params.sport)
      .flatMap((sport) => schedule.matchesOn(sport, day, Date.now()));
    // The posts of all matches are collected before the first poll is looked up, because a poll is
    // made with its post. Posts without a poll drop out.
    const fitting = matches
      .flatMap((match) => posts.of(match))
      .filter(({ id }) => {
        const kind = world.of(Polls).find(id)?.draft.kind;
        return kind && (type === 'all' || type === kind);
      });
    // The games are those of the whole day, also where none of their polls fits the type.
    return { posts: pageBefore(fitting, before), games: matches.map(({ game }) => game) };
  });

  route('GET /polls/sport/:sport/general', ({ params, query, viewer }): { posts: PostRecord[] } => {
    if (viewer) world.of(SeenPolls).sports.of(viewer).add(params.sport);
    return { posts: pageBefore(posts.general(params.sport), query.before) };
  });
}
