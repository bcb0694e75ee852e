import { ActivityEntities, GameStatuses } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Reports } from '../news/Reports';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Comment, NewComment } from './Comments';
import { Fans } from './Fans';
import { Remarks } from './Remarks';
import { type Subject, sceneOf, subjectKey } from './Subject';

/** Plays of a lesser value pass without a word. */
export const talkedAboutValue = 6;

const mostOnPlay = 7;

const hourMs = 3_600_000;
const startedAt = Date.now();
/** Then people turn to something else. */
const longestTalk = 6 * hourMs;

/** Gives comments, in their order, times between these two. */
export function spreadOverTime(comments: readonly Comment[], since: number, until = startedAt): void {
  comments.forEach((comment, index) => {
    comment.createdAt = new Date(
      since + ((until - since) * (index + 1)) / (comments.length + 2),
    ).toISOString();
  });
}

/** When people began to talk about a subject. Of many a thing nobody has said a word. */
function beginningOf(world: World, subject: Subject): number | undefined {
  const { game, play } = sceneOf(world, subject);
  switch (subject.entityType) {
    case ActivityEntities.Play: {
      const isBusy = play?.id === seeded.talk.playId;
      return play && play.value >= talkedAboutValue && !isBusy ? Date.parse(play.createdAt) : undefined;
    }
    case ActivityEntities.Game:
      return game && Math.min(startedAt, Date.parse(game.dateTime)) - hourMs;
    case ActivityEntities.PlayerBoxScore:
    case ActivityEntities.TeamBoxScore:
      return game && game.status !== GameStatuses.Scheduled ? Date.parse(game.dateTime) : undefined;
    case ActivityEntities.News:
      return Date.parse(world.of(Reports).find(subject.entityId)?.createdAt ?? '');
  }
}

/** What was said about a subject before the backend started, all of it in the group that everybody reads. */
export function seedEarlierTalk(
  world: World,
  subject: Subject,
  add: (account: Account, comment: NewComment) => Comment,
): void {
  const since = beginningOf(world, subject);
  if (!since || since > startedAt) return;

  const { game, play, isPerformance } = sceneOf(world, subject);
  const isGame = subject.entityType === ActivityEntities.Game;
  const random = new Random(hashOf(subjectKey(subject)));
  const fan = (answered?: Account) => world.of(Fans).pick(random, game, answered);
  // A golfer's page opens on the latest round, with what was said in it.
  const period = isPerformance ? game?.period : null;
  const isAhead = game && Date.parse(game.dateTime) > startedAt;
  const count = (isGame && game?.activityCount) || random.between(2, mostOnPlay);
  const remarks = world.of(Remarks);
  const answers = remarks.replies(random.between(0, Math.floor(count / 3)));
  const texts = remarks.on({ game, play, isPerformance, isAhead }, count - answers.length);
  const answered = random.shuffled(texts).slice(0, answers.length);
  const said = texts.flatMap((text) => {
    const author = fan();
    const comment = Object.assign(add(author, { text, period }), { karma: random.between(1, 40) });
    const answer = answers[answered.indexOf(text)];
    return answer ? [comment, add(fan(author), { text: answer, parentCommentId: comment.id })] : comment;
  });
  spreadOverTime(said, since, Math.min(startedAt, since + longestTalk));
}
