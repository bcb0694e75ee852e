import { orderBy, uniqBy } from 'es-toolkit';
import type { QuickPostRecord } from '../../src/api/records/home';
import { crestOf } from '../comments/Supporters';
import { Posts } from '../games/Posts';
import type { Match } from '../games/simulator/Match';
import { toPlainText } from '../richText';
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
    .map(({ post: { id, sport, content, commentCount, createdAt }, match: { home, away } }) => ({
      id,
      postId: id,
      sport,
      display: `${away.team.shortName} at ${home.team.shortName}: ${toPlainText(content)}`,
      avatarSource: crestOf(home.team),
      commentCount,
      createdAt,
    }));
}
