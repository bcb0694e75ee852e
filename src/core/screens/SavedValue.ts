import { action, observableRef } from 'mobx';
import { Unsaved } from '@/core/tools/Unsaved';
import { send } from './send';

/** A value of a view's own that the server keeps, such as the order of a list. Each change shows at once. */
export class SavedValue<Value> {
  @observableRef private accessor sent!: Value;
  private readonly unsaved = new Unsaved<Value>((change) => this.Set(change(this.sent)));

  constructor(sent: Value) {
    this.Set(sent);
  }

  get Value(): Value {
    return this.unsaved.over(this.sent);
  }

  /** Takes what the server has sent. What is being saved still holds. */
  @action Set(value: Value) {
    this.sent = value;
  }

  /** For what the server has agreed to already. */
  Change(change: (value: Value) => Value) {
    this.unsaved.show(change).end(true);
  }

  Save(change: (value: Value) => Value, request: Promise<object | boolean>) {
    return send(request, { shown: this.unsaved.show(change) });
  }
}
