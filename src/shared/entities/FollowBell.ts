import { action, actionBound, observable } from 'mobx';

interface FollowChange {
  isFollowing: boolean;
}

/**
 * Whether the bell of a page is on. A follow turns notifications on, so the bell lights at once; an unfollow leaves
 * it. Hand `onFollow` and `onFollowUndone` to the favourite button.
 */
export class FollowBell {
  @observable accessor IsOn = false;
  private wasOn = false;

  /** What the server says. */
  @action Take(record: { isNotificationsEnabled?: boolean } | null | undefined) {
    this.IsOn = Boolean(record?.isNotificationsEnabled);
    this.wasOn = this.IsOn;
  }

  @actionBound onFollow({ isFollowing }: FollowChange) {
    if (!isFollowing) return;
    this.wasOn = this.IsOn;
    this.IsOn = true;
  }

  @actionBound onFollowUndone({ isFollowing }: FollowChange) {
    if (isFollowing) this.IsOn = this.wasOn;
  }
}
