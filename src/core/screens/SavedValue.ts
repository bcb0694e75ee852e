import { action, observableRef } from 'mobx';
import { type Copy, findUnsaved, type Unsaved, unsavedOf } from '@/core/tools/Unsaved';
import { save } from './send';

type Apply<Value> = (value: Value) => Value;

/**
 * A value that the server keeps and no model holds, such as the order of a list. Each change shows at once, also in
 * another view that loads the value of that name before the answer.
 */
export class SavedValue<Value> {
  @observableRef private accessor sent!: Value;
  @observableRef private accessor unsaved: Unsaved<Value> | null = null;
  private readonly name: string;
  private readonly copy: Copy<Value> = {
    sent: () => this.sent,
    accept: (apply) => {
      // Otherwise it was loaded anew, for the next account.
      if (this.unsaved) this.Set(apply(this.sent));
    },
  };

  constructor(name: string, sent: Value) {
    this.name = name;
    this.Set(sent);
  }

  get Value(): Value {
    return this.unsaved ? this.unsaved.over(this.sent) : this.sent;
  }

  /** Without what is being saved. */
  get Sent(): Value {
    return this.sent;
  }

  /** Takes what the server has sent. What is being saved still holds. */
  @action Set(value: Value) {
    this.sent = value;
    this.unsaved = findUnsaved(SavedValue, this.name);
    this.unsaved?.join(this.copy);
  }

  /** For what the server has agreed to already. */
  Change(change: Apply<Value>) {
    this.show(change).end(true);
  }

  /** `renew` asks the server for the value and sets it; `thing` is what is changed, if that is not the whole value. */
  Save(
    change: Apply<Value>,
    request: () => Promise<object | boolean>,
    renew: () => Promise<unknown>,
    thing?: string,
  ) {
    return save(this.show(change, thing), request, renew);
  }

  @action private show(change: Apply<Value>, thing?: string) {
    this.unsaved = unsavedOf(SavedValue, this.name);
    return this.unsaved.show(this.copy, change, thing);
  }
}
