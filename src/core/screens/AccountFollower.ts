import { observable, reaction } from 'mobx';
import { AuthStore } from '@/core/accounts/AuthStore';

interface AccountSteps {
  /** At once, before anything is drawn for the new account: let go of what belongs to the former one. */
  leave(): void;
  /** Once the former account's pages have gone: whatever goes with them asks for nothing as the new one. */
  enter(): void;
}

/** Names the account whose turn it is. One that comes back after another has a new turn. */
export const presentTurn = () => `${AuthStore.NumLeft} ${AuthStore.UserId}`;

/**
 * Whose pages the app shows. After a switch that is still the former turn, until React has drawn the new account's
 * and what the switch closes has slid out. Undefined where no app is drawn around a view, as in a unit test.
 */
export const shownTurn = observable.box<string | undefined>();

const activeId = () => AuthStore.UserId ?? null;

/** Takes something that stays open through each change of the active account, sign-in and sign-out included. */
export class AccountFollower {
  private readonly steps: AccountSteps;
  /** Undefined before the first start. */
  private userId: string | null | undefined;
  private hasLeft = false;
  private dispose?: () => void;

  constructor(steps: AccountSteps) {
    this.steps = steps;
  }

  /** The former account has left, also where this has not heard of it yet, and the new one's turn is to come. */
  get IsBetween() {
    return this.hasLeft || (this.userId !== undefined && this.userId !== activeId());
  }

  /** After a stop, it catches up with a switch that happened meanwhile. */
  Start() {
    this.dispose = reaction(
      () => ({ userId: activeId(), isShown: [undefined, presentTurn()].includes(shownTurn.get()) }),
      ({ userId, isShown }) => {
        const hasSwitched = this.userId !== undefined && this.userId !== userId;
        this.userId = userId;
        if (hasSwitched) {
          this.hasLeft = true;
          this.steps.leave();
        }
        if (!this.hasLeft || !isShown) return;
        this.hasLeft = false;
        this.steps.enter();
      },
      { fireImmediately: true },
    );
  }

  Stop() {
    this.dispose?.();
  }
}
