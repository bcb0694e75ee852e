/*
 * Puts together the posts that lead to a trivia, a pool or the daily poll, and adds the contest
 * posts at the end. Texts and ages are fixed here, while the ids come from the seed.
 */
import type { ContentNode } from '../../src/api/records/documents';
import { NodeTypes } from '../../src/constants/SharedConstants';
import { contestPosts } from '../contests/contestPosts';
import { Pools } from '../pools/Pools';
import { seeded } from '../seeded';
import type { World } from '../World';
import { plainWinner } from './gamePolls';
import type { PollDraft } from './Poll';

interface FeaturedPost {
  id: number;
  text: string;
  postedAt: number;
  /**
   * The daily poll's post brings a draft here; trivia and pool posts point to their game through a
   * node instead.
   */
  poll?: PollDraft;
  node?: ContentNode;
}

/** The general posts with more to play than one poll. */
export function featuredPosts(world: World): FeaturedPost[] {
  const { trivias, pools, polls } = seeded;
  // Ages count back from the moment of the call, so the same post is dated later on a later call.
  // 40 * 60 minutes is 40 hours.
  const minutesAgo = (minutes: number) => Date.now() - minutes * 60_000;
  // The post shares its id with the trivia it opens.
  const trivia = (id: number) => ({ id, node: { type: NodeTypes.Trivia, triviaId: id } });
  // Asked for here, so that its polls are there with its post.
  const pool = (id: number) => ({ id, node: { type: NodeTypes.Pool, poolId: world.of(Pools).get(id).id } });
  return [
    { ...trivia(trivias.quick), text: 'Live trivia: one miss and you are out.', postedAt: minutesAgo(20) },
    {
      id: polls.daily,
      text: 'Daily poll: keep your streak alive. Who wins tonight?',
      postedAt: minutesAgo(35),
      poll: { ...plainWinner(world.schedule.asked(seeded.scheduledGame)), isDailyStreak: true },
    },
    { ...pool(pools.open), text: "Karma pool: pick three of tomorrow's winners.", postedAt: minutesAgo(50) },
    {
      ...trivia(trivias.evening),
      text: 'Set an alarm: the big trivia is later today.',
      postedAt: minutesAgo(240),
    },
    {
      ...pool(pools.settled),
      text: 'Karma pool: three games, three winners.',
      postedAt: minutesAgo(40 * 60),
    },
    ...contestPosts(),
  ];
}
