/*
 * Writes the host's posts when they are first needed and keeps them in memory. A game's feed
 * starts with a welcome and the questions before it, then goes through the plays so far; `about`
 * adds to it for later plays. General posts are made together on first use. Both kinds end in
 * `write`, which also registers a post's poll. Ids carry the game number, so a lookup by id leads
 * straight to the right feed.
 */
import type { PostRecord } from '../../src/api/records/content';
import type { ContentNode } from '../../src/api/records/documents';
import { NodeTypes, SportTypes } from '../../src/constants/SharedConstants';
import { briefRecord } from '../accounts/Account';
import { featuredPosts } from '../polls/featuredPosts';
import { endsAsBest, questionsBefore, whoTakesIt } from '../polls/gamePolls';
import type { PollDraft } from '../polls/Poll';
import { Polls } from '../polls/Polls';
import { generalQuestions } from '../polls/seedPolls';
import { hashOf } from '../Random';
import { toRichText } from '../richText';
import { seeded } from '../seeded';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { sportsByNumber } from './gameIds';
import type { Match } from './simulator/Match';
import { playIdsPerGame } from './simulator/newPlay';
import type { Play } from './simulator/played';
import { sportsDayOf } from './sportsDay';

export interface Post extends PostRecord {
  id: number;
  /** A general post has none. */
  gameId?: number;
  createdAt: string;
}

interface Draft {
  text: string;
  /** It gets the id of its post. */
  poll?: PollDraft;
  /** Something else to play, under the text. */
  node?: ContentNode;
}

/**
 * A post's id is that of the play that it follows. The welcome, before all plays, has the number 0, and the polls
 * before a game have numbers that no play reaches. General posts are those of game 0.
 */
const gameIdOf = (postId: number) => Math.floor(postId / playIdsPerGame);
const firstPollNumber = 9001;

/**
 * Counted in play ids, not in time: after a post on play number 30 the next can come at 55. As the
 * count starts from the welcome's 0, no play before number 25 gets one.
 */
const playsApart = 25;
const welcomeBeforeMs = 3 * 3_600_000;

const inGeneral = (post: Post, sport: SportTypes, postedAt: number): Post => ({
  ...post,
  header: 'Kivo Polls',
  avatarSource: 'assets/groups/default/medium/kivo.webp',
  sport,
  day: sportsDayOf(postedAt),
  impressionCount: 400 + (hashOf(`post ${post.id}`) % 5000),
});

/** What the host writes: into a game's feed a welcome, polls, and now and then a word on a big play; general polls. */
export class Posts {
  private readonly world: World;
  /**
   * Posts stand oldest first here. `lastId` is the id of the last play written about, at first
   * that of the welcome.
   */
  private readonly byGame = new Map<number, { posts: Post[]; lastId: number }>();
  private generalPosts?: Post[];

  constructor(world: World) {
    this.world = world;
  }

  /** Newest first. */
  of(match: Match): Post[] {
    return this.feedOf(match).posts.toReversed();
  }

  /** Of one sport, or of `SportTypes.All`. */
  general(sport: string): Post[] {
    this.generalPosts ??= [...this.writeFeatured(), ...this.writeGeneral()];
    return this.generalPosts.filter((post) => sport === SportTypes.All || post.sport === sport);
  }

  find(postId: number): Post | undefined {
    const gameId = gameIdOf(postId);
    // Game 0 is falsy and so stands for the general posts. Looking up a game's post makes its feed
    // if there is none yet.
    const match = gameId ? this.world.schedule.match(gameId) : undefined;
    const posts = gameId ? match && this.of(match) : this.general(SportTypes.All);
    return posts?.find(({ id }) => id === postId);
  }

  get(postId: number): Post {
    const post = this.find(postId);
    if (!post) throw new Refusal(404, 'That post is not there any more.');
    return post;
  }

  /**
   * The post has to be the very object that `find` or `get` gave, as `indexOf` compares identity.
   * It is not written again: `lastId` stays where it was, and the general list is made just once.
   */
  delete(post: Post): void {
    const posts = (post.gameId ? this.byGame.get(post.gameId)?.posts : this.generalPosts) ?? [];
    posts.splice(posts.indexOf(post), 1);
  }

  /** The post that the host has written about this play, if any. */
  about(match: Match, play: Play): Post | undefined {
    const feed = this.feedOf(match);
    const { primaryPlayer: player, team } = play;
    if (player && play.value >= 7 && play.id >= feed.lastId + playsApart) {
      const line = play.display.defaultStats?.[player.id];
      // The polls of a day stand together in a list.
      const turns = [
        `The whole place is on its feet for ${player.lastName}. Is this where it turns for the ${team?.shortName}?`,
        `${player.lastName} has had enough of waiting, and the ${team?.shortName} feed off it.`,
        `You could hear ${player.lastName} from the car park. The other bench has gone very quiet.`,
      ];
      const drafts: Draft[] = [
        { text: `${player.displayName} will remember that one. So far: ${line}.` },
        {
          text: `Who takes it from here? ${turns[match.game.id % turns.length]}`,
          poll: whoTakesIt(match, play),
        },
        {
          text: `${player.displayName} for player of the game? So far: ${line}.`,
          poll: endsAsBest(match, player),
        },
      ];
      // Golf takes the one without a poll. Elsewhere the play's id decides, so the same play gets
      // the same draft: 3001 % 3 = 1 asks who takes it from here.
      const draft = drafts[match.game.sport === SportTypes.Golf ? 0 : play.id % 3];
      feed.lastId = play.id;
      // One millisecond after the play, so that the post counts as newer than what it is about.
      feed.posts.push(this.writeAbout(match, play.id, draft, Date.parse(play.updatedAt) + 1));
    }
    // Also answers for a play seen before: on a second call the play is too close to `lastId` to
    // get another post, and the first one is found here.
    return feed.posts.find(({ id }) => id === play.id);
  }

  private feedOf(match: Match) {
    const { id, metadata, awayTeam, homeTeam, dateTime } = match.game;
    let feed = this.byGame.get(id);
    if (!feed) {
      const title = metadata?.title ?? `${awayTeam.name} against ${homeTeam.name}`;
      // Lists page by the time, so no two games share one.
      const time = Math.min(Date.now(), Date.parse(dateTime) - welcomeBeforeMs) - (id % 1000) * 10 - 10;
      const firstId = id * playIdsPerGame;
      const welcome = this.writeAbout(
        match,
        firstId,
        { text: `Welcome to ${title}. Who have you got?` },
        time,
      );
      // The polls follow the welcome by 1 ms, 2 ms and so on. Up to nine of them fit inside the 10
      // ms that the ids put between neighbouring games.
      const polls = questionsBefore(match).map((question, index) =>
        this.writeAbout(match, firstId + firstPollNumber + index, question, time + index + 1),
      );
      feed = { posts: [welcome, ...polls], lastId: welcome.id };
      // Has to be stored before the loop: `about` asks `feedOf` for this same feed, and without an
      // entry the two would call each other without end.
      this.byGame.set(id, feed);
      for (const play of match.plays) this.about(match, play);
    }
    return feed;
  }

  private writeFeatured(): Post[] {
    return featuredPosts(this.world).map(({ id, postedAt, ...draft }) =>
      inGeneral(this.write(id, draft, postedAt), seeded.sport, postedAt),
    );
  }

  private writeGeneral(): Post[] {
    const { world } = this;
    const polls = world.of(Polls);
    const mara = world.accounts.get(seeded.users.mara);
    return sportsByNumber.flatMap((sport, place) =>
      generalQuestions(world, sport, Date.now() - place).map((question, index) => {
        // The second sport's third question gets 100 + 2 + 1 = 103. A sport has room for 100
        // questions before its ids run into those of the next.
        const id = place * 100 + index + 1;
        const post = this.write(id, question, question.postedAt);
        // It can be looked up because `write` has just added it under this id.
        const poll = polls.find(id);
        const { seededPick: pollOptionId } = question;
        // Not paid again: `seededResults` has what these have won.
        if (mara && pollOptionId)
          poll?.votes.set(mara, { account: mara, pollOptionId, createdAt: post.createdAt });
        return inGeneral(post, sport, question.postedAt);
      }),
    );
  }

  private writeAbout({ game }: Match, id: number, draft: Draft, time: number): Post {
    return {
      ...this.write(id, draft, time),
      gameId: game.id,
      sport: game.sport,
      impressionCount: game.viewCount,
    };
  }

  /**
   * A poll shares the id of its post, and its node follows those of the text. Without an admin
   * account the post has no host.
   */
  private write(id: number, { text, poll, node }: Draft, time: number): Post {
    const account = this.world.accounts.findByName('admin');
    const content = toRichText(text);
    if (poll) {
      this.world.of(Polls).add(id, poll);
      content.nodes = [...(content.nodes ?? []), { type: NodeTypes.Poll, pollId: id }];
    }
    if (node) content.nodes = [...(content.nodes ?? []), node];
    return {
      id,
      userId: account?.user.id,
      host: account && briefRecord(account),
      content,
      createdAt: new Date(time).toISOString(),
      emojis: [],
      commentCount: 0,
    };
  }
}
