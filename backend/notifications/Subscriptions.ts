/*
 * Keeps, in memory, what each account is to be told of. The set of an account is built from its
 * follows when `of` is first asked for it, and the other methods reach it through `of`. A subject
 * is matched by sport, kind and id together. Labels and pictures are not stored but looked up in
 * the directory or the schedule whenever a record is made.
 */
import type { Id } from '../../src/api/records/common';
import type { CustomNotificationSetting, NotificationSetting } from '../../src/api/records/notifications';
import type { FollowRecord } from '../../src/api/records/users';
import { ActivityEntities, FollowTypes, type SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { type Breakout, firstBits } from './seedOptions';

export interface Subject {
  sport: SportTypes;
  entityType: Breakout;
  /**
   * Compared as text in `find`, so 7 and "7" are the same subject.
   */
  entityId: Id;
}

interface Subscription extends Subject {
  id: number;
  /** By column. */
  bits: Record<string, number>;
  rules: CustomNotificationSetting[];
}

const pictureOf = (kind: string, avatar?: string | null) => `assets/${kind}/default/small/${avatar}.webp`;

/** What each person wants to be told of. They begin with the teams and players that they follow. */
export class Subscriptions {
  private readonly world: World;
  /**
   * Keyed by the account object itself, so a set does not outlive its account.
   */
  private readonly byAccount = new WeakMap<Account, Set<Subscription>>();
  private lastId = 0;

  constructor(world: World) {
    this.world = world;
  }

  /**
   * One counter serves the subscriptions of all accounts. It only rises, so an id is not given out
   * again after a removal.
   */
  nextId(): number {
    this.lastId += 1;
    return this.lastId;
  }

  of(account: Account): Set<Subscription> {
    // The follows are read only while there is no set. One that was emptied by removals stays
    // empty and is not filled again.
    const own =
      this.byAccount.get(account) ??
      new Set(this.subjectsOf(account.user.following).map((each) => this.make(each)));
    this.byAccount.set(account, own);
    return own;
  }

  ofKind(account: Account, { sport, entityType }: Omit<Subject, 'entityId'>): Subscription[] {
    // The list is new but its entries are the stored ones, so a change to their bits or rules
    // lasts.
    return [...this.of(account)].filter((each) => each.sport === sport && each.entityType === entityType);
  }

  /** A sport has one, whatever id it is asked by. */
  find(account: Account, subject: Subject): Subscription | undefined {
    // `ofKind` has already narrowed the list to the sport, which is enough to tell one sport's
    // subscription from another's.
    const isSport = subject.entityType === ActivityEntities.Sport;
    return this.ofKind(account, subject).find(
      ({ entityId }) => isSport || String(entityId) === String(subject.entityId),
    );
  }

  asked(account: Account, subject: Subject): Subscription {
    const subscription = this.find(account, subject);
    if (!subscription) throw new Refusal(400, 'These notifications have been removed.');
    return subscription;
  }

  /**
   * This does not look for an existing subscription; `follow` does so before it calls.
   */
  add(account: Account, subject: Subject): Subscription {
    if (!this.lookOf(subject)) throw new Refusal(404, 'There is nothing of that name to be told of.');
    const subscription = this.make(subject);
    this.of(account).add(subscription);
    return subscription;
  }

  /** A new favourite comes with its notifications. */
  follow(account: Account, follow: FollowRecord): void {
    // If the account had no set yet, `find` builds it from the follows. When the new one is
    // already among them, it is found and not added twice.
    for (const subject of this.subjectsOf([follow]))
      if (!this.find(account, subject)) this.add(account, subject);
  }

  remove(account: Account, subject: Subject): void {
    const subscription = this.find(account, subject);
    if (subscription) this.of(account).delete(subscription);
  }

  /**
   * The bits become fields of the record itself, and the rules are left out. If the subject can no
   * longer be found, the record simply lacks label and picture.
   */
  recordOf({ bits, rules, ...subject }: Subscription): NotificationSetting {
    return { ...subject, ...bits, ...this.lookOf(subject) };
  }

  private make(subject: Subject): Subscription {
    // The first bits are copied, so switching one for this person leaves the defaults of the
    // others alone.
    return { ...subject, id: this.nextId(), bits: { ...firstBits[subject.entityType] }, rules: [] };
  }

  private subjectsOf(following: readonly FollowRecord[]): Subject[] {
    return following
      .filter(({ type }) => type !== FollowTypes.Tag)
      .map(({ type, sport, entityId }) => ({
        sport,
        entityId,
        entityType: type === FollowTypes.Team ? ActivityEntities.Team : ActivityEntities.Player,
      }));
  }

  /**
   * Undefined when the id leads nowhere, which `add` turns into a refusal. A sport gets its label
   * without a lookup, and a kind not named here is taken for a game.
   */
  private lookOf({ sport, entityType, entityId }: Subject) {
    const { directory, schedule } = this.world;
    const id = Number(entityId);
    if (entityType === ActivityEntities.Team) {
      const team = directory.teams.get(id);
      return team && { label: team.name, avatarSource: pictureOf('teams', team.avatar) };
    }
    if (entityType === ActivityEntities.Player) {
      const player = directory.players.get(id);
      const subLabel = player && directory.teams.get(player.teamId)?.name;
      return (
        player && { label: player.displayName, subLabel, avatarSource: pictureOf('players', player.avatar) }
      );
    }
    if (entityType === ActivityEntities.Sport) return { label: sport };
    const game = schedule.match(id)?.game;
    return (
      game && {
        label: game.metadata?.title ?? `${game.awayTeam.shortName} @ ${game.homeTeam.shortName}`,
        avatarSource: pictureOf('teams', game.homeTeam.avatar),
      }
    );
  }
}
