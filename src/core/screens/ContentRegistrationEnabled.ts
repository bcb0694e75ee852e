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

    override componentDidMount() {
      this.ContentRegistrationId = ++lastId;
      super.componentDidMount?.();
    }

    override componentWillUnmount() {
      const id = this.ContentRegistrationId;
      if (id) for (const store of ContentItemStore.All) store.Unregister(id);
      super.componentWillUnmount?.();
    }
  }

  return ContentRegistrationEnabledWrapper as AnyClass as Class;
}
