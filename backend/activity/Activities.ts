/*
 * Keeps a list of activities for each account and serves it in pages of 20. Seeded past entries
 * are added at the end when a page is first read, while `notify` puts new ones at the front, so
 * either may happen first. `notify` also raises the unseen count and sends it out live.
 */
import type { ActivityRecord } from '../../src/api/records/activity';
import { SocketTypes, UserSocketEvents } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { pastActivityOf } from './pastActivityOf';

const pageSize = 20;
/** New ones count up from here, the seeded past down. */
const firstId = 100;

/** What has happened to each person. */
export class Activities {
  private readonly world: World;
  /** Newest first. */
  private readonly lists = new PerAccount<ActivityRecord[]>(() => []);
  /**
   * Accounts whose past is already in their list. Being weak, the set does not keep an account in
   * memory.
   */
  private readonly withPast = new WeakSet<Account>();
  private lastId = firstId;

  constructor(world: World) {
    this.world = world;
  }

  page(account: Account, before?: string): ActivityRecord[] {
    if (!this.withPast.has(account)) {
      this.withPast.add(account);
      // Past ids run 100, 99, 98 and so on, and the first new one is 101. Ids therefore fall along
      // the list, which lets `before` mark where a page starts.
      const past = pastActivityOf(this.world, account).map((each, index) => ({
        ...each,
        id: firstId - index,
      }));
      this.lists.of(account).push(...past);
    }
    return this.lists
      .of(account)
      .filter(({ id }) => !before || Number(id) < Number(before))
      .slice(0, pageSize);
  }

  /** Adds to what is new for a person, who gets a short message if somebody is there to read it. */
  notify(account: Account, activity: Omit<ActivityRecord, 'id' | 'bumpedAt'>, message: string): void {
    const bumpedAt = new Date().toISOString();
    this.lastId += 1;
    this.lists.of(account).unshift({ id: this.lastId, bumpedAt, ...activity });
    const unseen = this.world.of(Unseen).of(account);
    // `bumpedAt` stays that of the first unseen activity; later ones only raise the count.
    unseen.activityInfo ??= { count: 0, bumpedAt };
    unseen.activityInfo.count += 1;
    const userId = account.user.id;
    this.world.live.send(SocketTypes.User, { topic: userId }, UserSocketEvents.ActivityUpdated, {
      userId,
      activityInfo: unseen.activityInfo,
      message,
      path: activity.additionalInfo?.path,
    });
  }

  delete(account: Account, activityId: number): void {
    const list = this.lists.of(account);
    const index = list.findIndex(({ id }) => id === activityId);
    // An unknown id gives -1, with which `splice` would remove the last entry.
    if (index >= 0) list.splice(index, 1);
  }
}
