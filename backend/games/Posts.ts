import type { PostRecord } from '../../src/api/records/content';
import { briefRecord } from '../accounts/Account';
import { toRichText } from '../richText';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import type { Match } from './simulator/Match';
import { playIdsPerGame } from './simulator/newPlay';
import type { Play } from './simulator/played';

export interface Post extends PostRecord {
  id: number;
  gameId: number;
}

/** A post's id is that of the play that it follows; the welcome, before all plays, has the number 0. */
const gameIdOf = (postId: number) => Math.floor(postId / playIdsPerGame);

const playsApart = 25;
const welcomeBeforeMs = 3 * 3_600_000;

/** What the host of each game writes into its feed: a welcome, and now and then a word on a big play. */
export class Posts {
  private readonly world: World;
  private readonly byGame = new Map<number, { posts: Post[]; lastId: number }>();

  constructor(world: World) {
    this.world = world;
  }

  /** Newest first. */
  of(match: Match): Post[] {
    return this.feedOf(match).posts.toReversed();
  }

  find(postId: number): Post | undefined {
    const match = this.world.schedule.match(gameIdOf(postId));
    return match && this.of(match).find(({ id }) => id === postId);
  }

  get(postId: number): Post {
    const post = this.find(postId);
    if (!post) throw new Refusal(404, 'That post is not there any more.');
    return post;
  }

  delete(post: Post): void {
    const posts = this.byGame.get(post.gameId)?.posts ?? [];
    posts.splice(posts.indexOf(post), 1);
  }

  /** The post that the host has written about this play, if any. */
  about(match: Match, play: Play): Post | undefined {
    const feed = this.feedOf(match);
    const { primaryPlayer: player, team } = play;
    if (player && play.value >= 7 && play.id >= feed.lastId + playsApart) {
      const line = play.display.defaultStats?.[player.id];
      const text = [
        `${player.displayName} will remember that one. So far: ${line}.`,
        `The whole place is on its feet for ${player.lastName}. Is this where it turns for the ${team?.shortName}?`,
        `Keep an eye on ${player.displayName}, now at ${line}.`,
      ][play.id % 3];
      feed.lastId = play.id;
      feed.posts.push(this.write(match, play.id, text, Date.parse(play.updatedAt) + 1));
    }
    return feed.posts.find(({ id }) => id === play.id);
  }

  private feedOf(match: Match) {
    const { id, metadata, awayTeam, homeTeam, dateTime } = match.game;
    let feed = this.byGame.get(id);
    if (!feed) {
      const title = metadata?.title ?? `${awayTeam.name} against ${homeTeam.name}`;
      const time = Math.min(Date.now(), Date.parse(dateTime) - welcomeBeforeMs);
      const welcome = this.write(match, id * playIdsPerGame, `Welcome to ${title}. Who have you got?`, time);
      feed = { posts: [welcome], lastId: welcome.id };
      this.byGame.set(id, feed);
      for (const play of match.plays) this.about(match, play);
    }
    return feed;
  }

  private write({ game }: Match, id: number, text: string, time: number): Post {
    const account = this.world.accounts.findByName('admin');
    return {
      id,
      gameId: game.id,
      sport: game.sport,
      userId: account?.user.id,
      host: account && briefRecord(account),
      content: toRichText(text),
      createdAt: new Date(time).toISOString(),
      emojis: [],
      commentCount: 0,
      impressionCount: game.viewCount,
    };
  }
}
