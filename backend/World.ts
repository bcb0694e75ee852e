import { EventEmitter } from 'node:events';
import { ActivityEntities } from '../src/constants/SharedConstants';
import { Accounts } from './accounts/Accounts';
import { Codes } from './accounts/Codes';
import { seedUsers } from './accounts/seedUsers';
import { type CommentRecord, Comments, type Subject } from './comments/Comments';
import { Directory } from './directory/Directory';
import { Schedule } from './games/Schedule';
import type { Match } from './games/simulator/Match';
import { Random } from './Random';
import type { Account, Activity, EmojiCount, Game, Play, User } from './records';
import type { Session } from './server/createRestServer';

interface WorldEvents {
  /** Plays that are new or read differently, with their game as it stands after them. */
  played: [{ game: Game; plays: Play[] }];
  gamesChanged: [Game[]];
  reacted: [{ game: Game; plays: ReactionCount[] }];
  userChanged: [{ account: Account; deviceId: string; fields: Partial<User> }];
  notified: [{ account: Account; message: string }];
  commented: [{ subject: Subject; comment: CommentRecord }];
  commentVoted: [{ subject: Subject; karma: { commentId: number; karma: number }[] }];
  commentDeleted: [{ subject: Subject; commentId: number }];
  /** Comment counts of a game, or of plays in it. */
  counted: [{ game: Game; entities: { entityType: string; entityId: number; commentCount: number }[] }];
  /** A device is no longer signed in. */
  signedOut: [deviceId: string];
}

export interface ReactionCount extends EmojiCount {
  playId: number;
}

/** Everything the backend knows, in memory. Routes and channel read it and tell each other through `events`. */
export class World {
  readonly directory = new Directory();
  readonly accounts: Accounts;
  readonly codes = new Codes();
  readonly comments: Comments;
  readonly schedule: Schedule;
  readonly events = new EventEmitter<WorldEvents>();
  readonly random: Random;
  private lastActivityId = 100;

  constructor(seed: number) {
    this.random = new Random(seed);
    this.accounts = new Accounts(this.directory, (deviceId) => this.events.emit('signedOut', deviceId));
    this.comments = new Comments(() => this.accounts.all.slice(0, seedUsers.length));
    this.schedule = new Schedule(this.directory, seed);
    this.schedule.gamesToday(Date.now());
  }

  playOn(match: Match): void {
    const now = Date.now();
    const corrected = this.random.chance(0.03) ? match.correct(now) : [];
    const plays = corrected.length > 0 ? corrected : match.advance(now);
    this.events.emit('played', { game: match.game, plays });
    if (!match.isOver) return;
    this.events.emit('gamesChanged', [match.game]);
    this.keepGamesGoing();
  }

  keepGamesGoing(): void {
    const changed = this.schedule.keepGoing(Date.now());
    if (changed.length > 0) this.events.emit('gamesChanged', changed);
  }

  /** One more person reacts to a play. */
  react(match: Match, play: Play, emojiId: string): void {
    play.emojis ??= [];
    let entry = play.emojis.find((each) => each.emojiId === emojiId);
    if (!entry) {
      entry = { emojiId, count: 0, createdAt: new Date().toISOString() };
      play.emojis.push(entry);
    }
    entry.count += 1;
    play.emojis.sort((a, b) => b.count - a.count);
    this.events.emit('reacted', { game: match.game, plays: [{ playId: play.id, ...entry }] });
  }

  /** A person's own reaction: one emoji a play, a new one in place of the last. */
  reactAs({ emojiOfPlay }: Account, match: Match, play: Play, emojiId: string): void {
    const before = emojiOfPlay.get(play.id);
    if (before === emojiId) return;
    emojiOfPlay.set(play.id, emojiId);
    const entry = play.emojis?.find((each) => each.emojiId === before);
    if (entry) {
      entry.count -= 1;
      play.emojis = (play.emojis ?? []).filter(({ count }) => count > 0);
      this.events.emit('reacted', { game: match.game, plays: [{ playId: play.id, ...entry }] });
    }
    this.react(match, play, emojiId);
  }

  reactionsOf(account: Account | undefined, plays: readonly Play[]): { playId: number; emojiId: string }[] {
    return plays.flatMap(({ id }) => {
      const emojiId = account?.emojiOfPlay.get(id);
      return emojiId ? [{ playId: id, emojiId }] : [];
    });
  }

  commented(subject: Subject, comment: CommentRecord): void {
    this.events.emit('commented', { subject, comment });
    const entityId = Number(subject.entityId);
    const commentCount = this.comments.count(subject);
    const isGame = subject.entityType === ActivityEntities.Game;
    if (!isGame && subject.entityType !== ActivityEntities.Play) return;
    const match = isGame ? this.schedule.match(entityId) : this.schedule.matchOfPlay(entityId);
    if (!match) return;
    if (isGame) Object.assign(match.game, { commentCount, activityCount: commentCount });
    else Object.assign(match.plays.find(({ id }) => id === entityId) ?? {}, { commentCount });
    this.events.emit('counted', {
      game: match.game,
      entities: [{ entityType: subject.entityType, entityId, commentCount }],
    });
  }

  /** Adds to what is new for a person, who gets a short message if somebody is there to read it. */
  notify(account: Account, activity: Omit<Activity, 'id' | 'bumpedAt'>, message: string): void {
    const bumpedAt = new Date().toISOString();
    this.lastActivityId += 1;
    account.activities.unshift({ id: this.lastActivityId, bumpedAt, ...activity });
    account.unseen.activity ??= { count: 0, bumpedAt };
    account.unseen.activity.count += 1;
    this.events.emit('notified', { account, message });
  }

  /** The person's other devices hear of it; the one that asked knows already. */
  changeUser({ account, deviceId }: Session, fields: Partial<User>): void {
    Object.assign(account.user, fields);
    this.events.emit('userChanged', { account, deviceId, fields });
  }

  /** Live games by sport, as the client's sport strip wants them. */
  get liveGameInfo(): Record<string, number> {
    const counts: Record<string, number> = {};
    for (const { game } of this.schedule.live) counts[game.sport] = (counts[game.sport] ?? 0) + 1;
    return counts;
  }
}
