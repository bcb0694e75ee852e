import type { Id, RefusableAnswer } from '../../src/api/records/common';
import type { Account } from '../accounts/Account';
import { isPastGame } from '../games/gameIds';
import type { Play } from '../games/simulator/played';
import { listOf } from '../listOf';
import { found } from '../server/found';
import { earnedTags, tags } from '../tags/seedTags';

const posterizedId = 1;

/** Some good scores of past days were tagged before the backend started. */
function earlierVotes({ id, gameId, sport, points, value, label }: Play, tagId: Id): number {
  const fits = tagId !== posterizedId || /dunk/i.test(label ?? '');
  const isCandidate =
    fits && isPastGame(gameId) && points > 0 && value >= 2 && (id + Number(tagId)) % 5 === 0;
  return isCandidate && tags.some((tag) => tag.id === tagId && tag.sport === sport) ? 2 + (id % 7) : 0;
}

/** The tags that a play has earned, and those that people put on it: these stay while more are for than against. */
export class PlayTags {
  /** By play and tag: each person's 1 or -1. */
  private readonly votes = new Map<Play, Map<Id, Map<Account, number>>>();

  add(account: Account, play: Play, tagIds: readonly Id[] | undefined): void {
    const ofSport = tags.filter(({ sport }) => sport === play.sport);
    const chosen = listOf(tagIds).map((tagId) => found(ofSport, String(tagId), 'tag'));
    for (const { id } of chosen) this.vote(account, play, id, 1);
  }

  downvote(account: Account, play: Play, tagId: number): RefusableAnswer {
    if (this.countOf(play, tagId) <= 0)
      return { success: false, message: 'Only tags from users can be downvoted.' };
    this.vote(account, play, tagId, -1);
    return { success: true };
  }

  /** Writes them on the play, where every list finds them. */
  retag(play: Play): void {
    const added = tags.map((tag) => ({ ...tag, isCrowdSourced: true, count: this.countOf(play, tag.id) }));
    play.tagInfo = [...earnedTags(play), ...added.filter(({ count }) => count > 0)];
    play.tags = play.tagInfo.map(({ id }) => id);
  }

  private countOf(play: Play, tagId: Id): number {
    return [...(this.votes.get(play)?.get(tagId)?.values() ?? [])].reduce(
      (sum, vote) => sum + vote,
      earlierVotes(play, tagId),
    );
  }

  private vote(account: Account, play: Play, tagId: Id, vote: number): void {
    const byTag = this.votes.get(play) ?? new Map<Id, Map<Account, number>>();
    byTag.set(tagId, (byTag.get(tagId) ?? new Map<Account, number>()).set(account, vote));
    this.votes.set(play, byTag);
    this.retag(play);
  }
}
