/*
 * Simulated fans react wherever clients currently listen. A tick first sends the drafts left by
 * the previous one, then goes through the places that are heard, where `stir` may give a vote,
 * announce typists and store a draft. The drafts link one tick to the next, so typing shows a tick
 * before its comment. `send` checks thread and fan again, since both may have changed in between.
 */
import { range, uniq, uniqBy } from 'es-toolkit';
import { ActivityEntities, KivoGroupId, SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { mayRead } from '../groups/rights';
import { Random } from '../Random';
import { seeded } from '../seeded';
import type { Listener } from '../server/Pushes';
import { Conduct } from '../users/Conduct';
import type { World } from '../World';
import { Comments } from './Comments';
import { Fans } from './Fans';
import { Remarks } from './Remarks';
import { periodOf, type Subject, sceneOf, subjectOf } from './Subject';
import { talkedAboutValue } from './seedTalk';
import { type Place, tellOfComment, tellOfKarma, tellOfTyping } from './tellOfComment';
import { Votes } from './Votes';

interface Draft {
  subject: Subject;
  fan: Account;
  place: Place;
}

/** During a live game the fans type, comment and vote wherever somebody reads along. */
export class Chatter {
  private readonly world: World;
  private readonly random: Random;
  private drafts: Draft[] = [];

  constructor(world: World) {
    this.world = world;
    this.random = new Random(world.seed);
  }

  /** Who began to type at the last tick sends now. */
  tick(): void {
    const { live, schedule } = this.world;
    // `splice(0)` empties the list up front, so a draft is sent or dropped once, and those that
    // `stir` adds below wait for the next tick.
    for (const draft of this.drafts.splice(0)) this.send(draft);

    // Ten listeners with the same query stir their place once per tick, not ten times.
    const listeners = uniqBy(live.listeners(SocketTypes.Comments, {}), ({ query }) => JSON.stringify(query));
    for (const listener of listeners) this.entertain(listener);

    for (const { game, plays } of schedule.live) {
      if (!live.isHeard(SocketTypes.Game, { topic: game.id })) continue;
      for (const { id } of plays.slice(-3).filter(({ value }) => value >= talkedAboutValue)) {
        const subject = { entityType: ActivityEntities.Play, entityId: String(id), sport: game.sport };
        this.stir(subject, { groupId: KivoGroupId, parentCommentId: null });
      }
    }
  }

  private entertain({ query }: Listener): void {
    const subject = subjectOf(query);
    const { game } = sceneOf(this.world, subject);
    if (!this.world.schedule.live.some((match) => match.game === game)) return;
    const comments = this.world.of(Comments);
    // Without `commentId` this is `Number(undefined)`, so NaN, which equals no id: the place is
    // then the top level. If the query names reply 12 under comment 7, the place is thread 7, in
    // the group of 7.
    const asked = comments.find(subject, Number(query.commentId));
    const parent = asked && comments.parentOf(asked);
    const groupId = parent?.groupId ?? Number(query.sectionGroupId ?? KivoGroupId);
    if (groupId !== seeded.groups.viewOnly)
      this.stir(subject, { groupId, parentCommentId: parent?.id ?? null, period: periodOf(query.period) });
  }

  private stir(subject: Subject, place: Place): void {
    const { world, random } = this;
    const fan = () => world.of(Fans).pick(random, sceneOf(world, subject).game);

    const recent = this.commentsAt(subject, place).slice(-5);
    if (recent.length > 0 && random.chance(0.6)) {
      const comment = random.pick(recent);
      world.of(Votes).give(fan(), subject, comment, 1);
      tellOfKarma(world, subject, comment);
    }

    if (!random.chance(place.parentCommentId ? 0.15 : 0.35)) return;
    // The same fan may be drawn twice, hence `uniq`. All of them are shown typing, but just the
    // first gets a draft.
    const typists = uniq(range(random.between(1, 3)).map(fan));
    tellOfTyping(world, subject, typists, place);
    this.drafts.push({ subject, place, fan: typists[0] });
  }

  private send({ subject, fan, place }: Draft): void {
    const { world } = this;
    const comments = world.of(Comments);
    // `find`, because `get` would throw for a deleted comment. A thread that was deleted or closed
    // since the last tick just drops the draft.
    const parent = place.parentCommentId ? comments.find(subject, place.parentCommentId) : undefined;
    if (parent?.deletedAt || parent?.repliesClosed) return;
    if (!mayRead(fan, place.groupId) || world.of(Conduct).isSuspended(fan)) return;

    // In a game's chat the talk is often of the last play.
    const { game, play, isPerformance } = sceneOf(world, subject);
    const latest = game && world.schedule.match(game.id)?.plays.at(-1);
    // The scene's own play comes first. Otherwise the latest one counts from 3 either way: -3 is
    // talked about, 2 is not.
    const topic = play ?? (latest && Math.abs(latest.value) >= 3 ? latest : undefined);
    const remarks = world.of(Remarks);
    const [text] = parent ? remarks.replies(1) : remarks.on({ game, play: topic, isPerformance }, 1);
    tellOfComment(world, subject, comments.add(subject, fan, { text, ...place }));
  }

  private commentsAt(subject: Subject, place: Place) {
    return this.world
      .of(Comments)
      .of(subject)
      .filter(
        (each) =>
          !each.deletedAt && each.groupId === place.groupId && each.parentCommentId === place.parentCommentId,
      );
  }
}
