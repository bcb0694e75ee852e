/*
 * Makes up a history for one seeded account and stores the comments which that history points to.
 * Archived games are found first, then each gets a reply or a mention by a fan, and a few requests
 * are added before all is sorted by time. Each call adds its comments to the world again, so it is
 * meant to run once per world.
 */
import { range } from 'es-toolkit';
import type { ActivityRecord } from '../../src/api/records/activity';
import { ActivityEntities, ActivityTypes } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { Comments } from '../comments/Comments';
import { Fans } from '../comments/Fans';
import { addDays } from '../games/sportsDay';
import { seeded } from '../seeded';
import type { World } from '../World';
import { hoursAgo } from './seedAnnouncements';

/**
 * The entries leave here without an id.
 */
type Past = Omit<ActivityRecord, 'id'>;

/**
 * In each pair the account says the first text and a fan answers with the second.
 */
const talk = [
  ['That bench unit won it.', 'Said the same at half-time, nobody listened :fire'],
  [
    'Too many threes, not enough paint.',
    'Have to disagree. They were wide open all night, and you take those every time.',
  ],
  ['Best defence I have seen this year.', 'Rewatched the fourth twice already.'],
  ['That was a foul on any other night.', 'And on this one. The referee had the worst view in the building.'],
  ['I miss when this was a rivalry.', 'It is one. We just keep winning it :skull'],
  ['Who had them down for twelve in a row?', 'My nephew. He is seven and picks by the mascot.'],
  ['The rookie should start.', 'He should. Not at the point though.'],
  ['Turned it off at half-time. Do not tell me.', 'Turn it back on. That is all I will say.'],
  ['Sold my ticket for this one.', 'I bought it. Great seat, thank you!'],
];
const mentions = [
  'you called this one on Monday',
  'are you watching this?',
  'still think they miss the playoffs?',
  'this is the player I told you about',
  'your team, my condolences',
  'we need you in section 114 next week',
  'settle this for us: was that in or out?',
  'I take back what I said about your bench',
  'told you to stay until the end',
];

/** What has happened to mara in the last weeks, the latest first. The comments stand under their games. */
export function pastActivityOf(world: World, account: Account): Past[] {
  if (account.user.id !== seeded.users.mara) return [];
  const { schedule } = world;
  const { sport } = seeded;
  const comments = world.of(Comments);
  const fans = world.of(Fans).all;
  const entity = ActivityEntities.Game;

  // Days 1 to 59 before the archive's first day, with the first game of each. A day without games
  // gives no entry, so `back` is kept beside the game rather than derived from the index.
  const pastGames = range(1, 60).flatMap((back) => {
    const [gameId] = schedule.archive.gameIdsOn(sport, addDays(schedule.archive.firstDay, -back));
    return gameId ? { gameId, back } : [];
  });

  const remarks = pastGames.map(({ gameId, back }, index): Past => {
    // Steps of five spread the remarks over the fans, and the remainder keeps the index within the
    // list.
    const fan = fans[(index * 5) % fans.length];
    const subject = { entityType: entity, entityId: String(gameId), sport };
    // Replies have even indexes and mentions odd ones, so halving uses each list without skips: 4
    // takes talk[2], 5 takes mentions[2], and 18 starts again at talk[0].
    const [said, answered] = talk[Math.floor(index / 2) % talk.length];
    const isReply = index % 2 === 0;
    // Added before the fan's comment, which needs its id as parent. A mention has no parent.
    const own = isReply ? comments.add(subject, account, { text: said }) : undefined;
    const text = own
      ? answered
      : `@${account.user.userName} ${mentions[Math.floor(index / 2) % mentions.length]}`;
    const comment = comments.add(subject, fan, { text, parentCommentId: own?.id });
    // Times are set after adding, so that the answer comes an hour after the remark: for a game
    // one day back, 19 and 18 hours ago. The entry below copies the comment's time, so it has to
    // be built after this.
    if (own) own.createdAt = hoursAgo(back * 24 - 5);
    comment.createdAt = hoursAgo(back * 24 - 6);
    const avatar = schedule.numbered(gameId).game.homeTeam.avatar ?? undefined;
    return {
      type: isReply ? ActivityTypes.Reply : ActivityTypes.Mention,
      ...{ entity, sport, contentId: gameId, commentId: comment.id, groupId: comment.groupId },
      bumpedAt: comment.createdAt,
      createdBy: briefRecord(fan),
      additionalInfo: { content: comment.content ?? undefined, entity: ActivityEntities.Team, avatar },
    };
  });

  const { game } = schedule.asked(seeded.liveGame);
  const hosting = (fan: Account, type: string, hours: number): Past => ({
    type: ActivityTypes.HostRequest,
    ...{ entity, sport, contentId: game.id },
    bumpedAt: hoursAgo(hours),
    createdBy: briefRecord(fan),
    additionalInfo: { type, entity: ActivityEntities.Team, avatar: game.homeTeam.avatar ?? undefined },
  });
  const asking = (fan: Account, hours: number): Past => ({
    type: ActivityTypes.General,
    bumpedAt: hoursAgo(hours),
    createdBy: briefRecord(fan),
    additionalInfo: { display: ' sent you a friend request', path: `/u/${fan.user.userName}` },
  });

  // Needs at least eight fans. Sorting is required because the request of 30 hours ago belongs
  // between remarks, such as those of 18 and 42 hours ago.
  return [
    hosting(fans[0], 'request', 0.5),
    asking(fans[7], 2),
    hosting(fans[2], 'accepted', 3),
    asking(fans[6], 30),
    ...remarks,
  ].sort((a, b) => b.bumpedAt.localeCompare(a.bumpedAt));
}
