import { observable } from 'mobx';
import { AuthStore } from '@/core/accounts/AuthStore';
import { visibleText } from '@/core/tools/visibleText';

/** Drafts whose composer has closed, by account and place. The next composer there goes on with them. */
const leftBehind = new Map<string, object>();

/** What one account is writing in one place. It outlives its composer, and nobody else finds it. */
export abstract class Draft<Target> {
  @observable accessor text = '';
  protected getTarget: () => Target;
  private readonly userId = AuthStore.UserId;

  constructor(getTarget: () => Target) {
    this.getTarget = getTarget;
  }

  /** Tells the place from all others. */
  protected abstract get place(): string;

  protected get isUnfinished() {
    return visibleText(this.text) !== '';
  }

  private get key() {
    return `${this.userId} ${this.place}`;
  }

  /** The draft that was left in this one's place, or else this one. */
  resume(): this {
    const draft = (leftBehind.get(this.key) as this | undefined) ?? this;
    draft.getTarget = this.getTarget;
    return draft;
  }

  open() {
    leftBehind.delete(this.key);
  }

  close() {
    if (this.isUnfinished) leftBehind.set(this.key, this);
  }
}
