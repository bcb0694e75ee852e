/*
 * Books what each person gives a comment and passes the difference on to the karma of the comment
 * and of its author. Amounts are stored by voter and comment id, so that give can work out a
 * change from the last amount and upvotesOf can tell readers where they have voted. Thumbs down
 * are kept apart, in a set.
 */
import type { CommentUpvoteRecord } from '../../src/api/records/comments';
import { CommentKarmaTypes, KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Karma } from '../karma/Karma';
import type { World } from '../World';
import type { Comment } from './Comments';
import { type Subject, sceneOf } from './Subject';

export const superUpvoteAmount = 5;

/** Who has given which comment how much. */
export class Votes {
  private readonly world: World;
  private readonly given = new PerAccount(() => new Map<number, number>());
  private readonly thumbsDown = new PerAccount(() => new Set<number>());

  constructor(world: World) {
    this.world = world;
  }

  /** In place of what the person gave before; 0 takes it all back. The author's own karma follows. */
  give(voter: Account, subject: Subject, comment: Comment, amount: number): void {
    const given = this.given.of(voter);
    // Going from 5 to 1 changes the karma by -4, and giving 5 again changes nothing, so a repeated
    // request does not count twice.
    const change = amount - (given.get(comment.id) ?? 0);
    given.set(comment.id, amount);
    comment.karma += change;
    const account = this.world.accounts.get(comment.userId);
    // Authors who vote for themselves move the comment's karma but not their own, and a change of
    // 0 books nothing.
    if (change && account && account !== voter) {
      const { game } = sceneOf(this.world, subject);
      const source = {
        ...subject,
        sport: game?.sport ?? subject.sport,
        commentId: comment.id,
        groupId: comment.groupId,
      };
      this.world
        .of(Karma)
        .book({ account, amount: change, type: KarmaTypes.Comment, gameId: game?.id, source });
    }
  }

  upvotesOf(voter: Account, comments: readonly Comment[]): CommentUpvoteRecord[] {
    const given = this.given.of(voter);
    // A vote taken back stays in the map as 0, which is falsy and so left out here.
    return comments.flatMap(({ id }) =>
      given.get(id) ? [{ commentId: id, type: CommentKarmaTypes.Upvote }] : [],
    );
  }

  /** A mark that only the voter sees: it costs no karma. */
  thumbDown(voter: Account, { id }: Comment): void {
    this.thumbsDown.of(voter).add(id);
  }

  hasThumbedDown(voter: Account, { id }: Comment): boolean {
    return this.thumbsDown.of(voter).has(id);
  }
}
