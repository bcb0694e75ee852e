import type { Component } from 'react';
import { ContentItemStore } from '@/models/base/ContentItemStore';
import type { AnyClass } from './AnyClass';

/** What the component gains. */
export interface ContentRegistrationMembers {
  /** For `Process` of the content stores. There from the mount on, so not yet in the first drawing. */
  readonly ContentRegistrationId: number;
}

let lastId = 0;

/** Keeps the shared models of the plays, posts and other content that a component processes, while it is mounted. */
export function ContentRegistrationEnabled<Class extends AnyClass<Component>>(
  ComponentClass: Class,
  _context?: ClassDecoratorContext,
): Class {
  const { displayName = ComponentClass.name } = ComponentClass as { displayName?: string };

  class ContentRegistrationEnabledWrapper extends (ComponentClass as AnyClass<Component>) {
    static readonly displayName = displayName;

    ContentRegistrationId: number | undefined;

    #holdAgain: (() => void)[] = [];

    override componentDidMount() {
      this.ContentRegistrationId ??= ++lastId;
      // React mounts an instance again that it had only hidden. That one still shows its models and does not fetch.
      for (const hold of this.#holdAgain.splice(0)) hold();
      super.componentDidMount?.();
    }

    override componentWillUnmount() {
      const id = this.ContentRegistrationId;
      if (id) this.#holdAgain = ContentItemStore.All.map((store) => store.Unregister(id));
      super.componentWillUnmount?.();
    }
  }

  return ContentRegistrationEnabledWrapper as AnyClass as Class;
}
