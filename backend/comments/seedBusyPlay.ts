/*
 * Fills one play with a prepared talk: random remarks, six special comments with fixed ids, and
 * replies below one of them. The choices made here draw on one generator seeded with the play's
 * id, so one more draw shifts those after it. The edits come last because their times count from
 * createdAt, which is settled once the comments are spread over time.
 */
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { type Comment, Comments } from './Comments';
import { Fans } from './Fans';
import { Remarks } from './Remarks';
import { sceneOf } from './Subject';
import { spreadOverTime } from './seedTalk';

const { talk, groups, users } = seeded;
const commentCount = 70;
const replyCount = 25;

/** The play that everybody talks about, with a comment of every kind. */
export function seedBusyPlay(world: World): void {
  const subject = { entityType: ActivityEntities.Play, entityId: String(talk.playId), sport: seeded.sport };
  const { game, play } = sceneOf(world, subject);
  if (!game || !play) return;
  const comments = world.of(Comments);
  const random = new Random(play.id);
  const fan = () => world.of(Fans).pick(random, game);
  // add is given just the text, and the other fields are laid over the finished comment. The
  // default author is drawn anew for each call that names none.
  const say = (id: number, text: string, fields: Partial<Comment>, userId = fan().user.id) =>
    Object.assign(comments.add(subject, world.accounts.asked(userId), { text }, id), fields);

  // The special ones come last, and so stand on the first page.
  const remarks = world.of(Remarks);
  for (const [index, text] of remarks.on({ game, play }, commentCount - 6).entries()) {
    // Index 3, 7, 11 and so on: 16 of the 64 remarks go to the moderated group.
    const groupId = index % 4 === 3 ? groups.moderated : groups.kivo;
    // The cube pulls karma towards 0: a draw of 0.5 gives 11 and one of 0.9 gives 65. It ends at
    // 89, below the special comments with 96 and 214.
    comments.add(subject, fan(), { text, groupId }).karma = Math.floor(random.next() ** 3 * 90);
  }
  const pinned = say(
    talk.pinned,
    'Loud is fine, rude is not. Enjoy the game, everybody.',
    { karma: 31 },
    users.admin,
  );
  const thread = say(talk.thread, 'Best play of the season so far and it is not close. Argue below.', {
    karma: 214,
  });
  say(talk.closed, 'Lucky, and I will not be taking questions.', { karma: 3, repliesClosed: true });
  say(talk.withAttributions, 'Pulled this card on opening night. Never selling.', {
    karma: 96,
  });
  say(
    talk.moderated,
    '@mara you owe me a coffee :hot_beverage',
    { karma: 7, groupId: groups.moderated },
    users.theo,
  );
  const edited = say(talk.edited, 'Third time this moth!', { karma: 12 }, users.mara);
  comments.togglePin(pinned);

  let last = thread;
  for (const text of remarks.replies(replyCount)) {
    // About three in ten replies answer the one before them, the others the thread itself. For the
    // first reply, both are the same.
    last = comments.add(subject, fan(), { text, parentCommentId: random.chance(0.3) ? last.id : thread.id });
    last.karma = random.between(0, 15);
  }

  spreadOverTime(comments.of(subject), Date.parse(play.createdAt));
  const minutesLater = (minutes: number) =>
    new Date(Date.parse(edited.createdAt) + minutes * 60_000).toISOString();
  comments.edit(edited, 'Third time this month!', minutesLater(1));
  comments.edit(edited, 'Fourth time this month! I counted.', minutesLater(3));
}
