import { orderBy, pick, uniqBy } from 'es-toolkit';
import type { QuickPostRecord } from '../../src/api/records/home';
import { SportTypes } from '../../src/constants/SharedConstants';
import { crestOf } from '../comments/Supporters';
import { Posts } from '../games/Posts';
import { pairingOf } from '../games/pairingOf';
import type { Match } from '../games/simulator/Match';
import { toPlainText } from '../richText';
import { seeded } from '../seeded';
import type { World } from '../World';
import { Polls } from './Polls';

/** The newest poll of each of these games, by its words; those that are still open first. */
export function quickPostsOf(world: World, matches: readonly Match[], count: number): QuickPostRecord[] {
  const all = matches.flatMap((match) =>
    world
      .of(Posts)
      .of(match)
      .flatMap((post) => {
        const poll = world.of(Polls).find(post.id);
        return poll ? { post, match, isLocked: poll.isLocked } : [];
      }),
  );
  return uniqBy(orderBy(all, ['isLocked'], ['asc']), ({ match }) => match)
    .slice(0, count)
    .map(({ post: { id, sport, content, commentCount, createdAt }, match }) => ({
      id,
      postId: id,
      sport,
      display: `${pairingOf(match.game)}: ${toPlainText(content)}`,
      avatarSource: crestOf(match.home.team),
      commentCount,
      createdAt,
    }));
}

/** What can be played right now: the trivia in every sport, the daily poll and the pool in their own. */
export function playableQuickPosts(world: World, sport: string): QuickPostRecord[] {
  const isOwn = sport === seeded.sport || sport === SportTypes.All;
  const ids: number[] = [seeded.trivias.quick, ...(isOwn ? [seeded.polls.daily, seeded.pools.open] : [])];
  return world
    .of(Posts)
    .general(seeded.sport)
    .filter(({ id }) => ids.includes(id))
    .map(({ id, content, ...post }) => ({
      ...pick(post, ['sport', 'avatarSource', 'commentCount', 'createdAt']),
      id,
      postId: id,
      display: toPlainText(content),
    }));
}
