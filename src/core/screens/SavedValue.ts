import { action, observableRef } from 'mobx';
import type { Unsaved } from '@/core/tools/Unsaved';
import { Changing, type Holder } from '@/models/base/Changing';
import { type SaveOptions, save } from './send';

interface SavedValueOptions extends SaveOptions {
  thing?: string;
}

type Apply<Value> = (value: Value) => Value;

/**
 * A value that the server keeps and no model holds, such as the order of a list. Each change shows at once, also in
 * another view that loads the value of that name before the answer.
 */
export class SavedValue<Value> implements Holder<Value> {
  @observableRef accessor sent!: Value;
  @observableRef private accessor unsaved: Unsaved<Value> | null = null;
  private readonly name: string;

  constructor(name: string, sent: Value) {
    this.name = name;
    this.Set(sent);
  }

  get Value(): Value {
    return this.unsaved ? this.unsaved.over(this.sent) : this.sent;
  }

  /** Takes what the server has sent. What is being saved still holds. */
  @action Set(value: Value) {
    this.sent = value;
    Changing.Find<Value>(SavedValue, this.name)?.join(this);
  }

  /** For what the server has agreed to already. */
  Change(change: Apply<Value>) {
    this.show(change).end(true);
  }

  /** `thing` is what it changes, if that is not the whole value. */
  Save(
    change: Apply<Value>,
    request: () => Promise<object | boolean>,
    { thing, ...options }: SavedValueOptions = {},
  ) {
    return save(this.show(change, thing), request, options);
  }

  change(apply: Apply<Value>) {
    this.Set(apply(this.sent));
  }

  @action layOver(unsaved: Unsaved<Value>) {
    this.unsaved = unsaved;
  }

  private show(change: Apply<Value>, thing?: string) {
    return Changing.Of(SavedValue, this.name, this).show(change, thing);
  }
}
