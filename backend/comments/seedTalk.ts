import { ActivityEntities, GameStatuses } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Comment, NewComment } from './Comments';
import { Fans } from './Fans';
import { type Subject, sceneOf, subjectKey } from './Subject';
import { remarksOn, repliesInAnyOrder } from './seedRemarks';

/** Plays of a lesser value pass without a word. */
export const talkedAboutValue = 6;

const hourMs = 3_600_000;
const startedAt = Date.now();

/** Gives comments, in their order, times from `since` until the backend started. */
export function spreadOverTime(comments: readonly Comment[], since = startedAt - hourMs): void {
  comments.forEach((comment, index) => {
    comment.createdAt = new Date(
      since + ((startedAt - since) * (index + 1)) / (comments.length + 2),
    ).toISOString();
  });
}

/** What was said about a subject before the backend started. */
export function seedEarlierTalk(
  world: World,
  subject: Subject,
  add: (account: Account, comment: NewComment) => Comment,
): void {
  const { game, play, isPerformance } = sceneOf(world, subject);
  const since = play && Date.parse(play.createdAt);
  if (since && (since > startedAt || play.value < talkedAboutValue || play.id === seeded.talk.playId)) return;
  // A post's count starts at 0, and a group has none that would tell of it.
  if (subject.entityType === ActivityEntities.Post || subject.entityType === ActivityEntities.Group) return;

  if (isPerformance && game?.status === GameStatuses.Scheduled) return;

  const random = new Random(hashOf(subjectKey(subject)));
  const fan = () => world.of(Fans).pick(random, game);
  const replies = repliesInAnyOrder(random);
  // A golfer's page opens on the latest round, with what was said in it.
  const period = isPerformance ? game?.period : null;
  const said = remarksOn({ game, play, isPerformance }, random)
    .slice(0, subject.entityType === ActivityEntities.Game ? 12 : random.between(2, 6))
    .flatMap((text, index) => {
      const comment = add(fan(), { text, period, groupId: index % 5 === 4 ? seeded.groups.moderated : null });
      comment.karma = random.between(1, 40);
      if (!random.chance(0.3)) return [comment];
      return [comment, add(fan(), { text: replies[index], parentCommentId: comment.id })];
    });
  spreadOverTime(said, since);
}
