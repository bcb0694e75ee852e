import type { ComponentType } from 'react';

/** A component as registries hold it: its props are checked where it is declared and where it is opened. */
// biome-ignore lint/suspicious/noExplicitAny: no other props type takes every component.
export type AnyComponent = ComponentType<any>;
