import { reaction } from 'mobx';
import { AuthStore } from '@/core/accounts/AuthStore';

interface AccountSteps {
  /** At once, before anything is drawn for the new account: let go of what belongs to the former one. */
  leave(): void;
  /** A turn later: a view that the switch closes or builds anew is gone by then, and asks for nothing. */
  enter(): void;
}

/** Takes something that stays open through each change of the active account, sign-in and sign-out included. */
export class AccountFollower {
  private readonly steps: AccountSteps;
  /** Undefined before the first start. */
  private userId: string | null | undefined;
  private isBetween = false;
  private entering?: ReturnType<typeof setTimeout>;
  private dispose?: () => void;

  constructor(steps: AccountSteps) {
    this.steps = steps;
  }

  /** After a stop, it catches up with a switch that happened meanwhile. */
  Start() {
    this.dispose = reaction(
      () => AuthStore.UserId ?? null,
      (userId) => this.follow(userId),
      { fireImmediately: true },
    );
  }

  Stop() {
    this.dispose?.();
    clearTimeout(this.entering);
  }

  private follow(userId: string | null) {
    const hasSwitched = this.userId !== undefined && this.userId !== userId;
    this.userId = userId;
    if (hasSwitched) {
      this.isBetween = true;
      this.steps.leave();
    }
    if (!this.isBetween) return;
    clearTimeout(this.entering);
    this.entering = setTimeout(() => {
      this.isBetween = false;
      this.steps.enter();
    });
  }
}
