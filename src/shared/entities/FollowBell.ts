import { action, actionBound, observable } from 'mobx';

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

  @actionBound onFollow({ isFollowing }: { isFollowing: boolean }) {
    this.wasOn = this.IsOn;
    if (isFollowing) this.IsOn = true;
  }

  @actionBound onFollowUndone() {
    this.IsOn = this.wasOn;
  }
}
