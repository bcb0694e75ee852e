import { lazy, type ReactNode } from 'react';
import type { AnyComponent } from '@/navigation/AnyComponent';
import type { PropsOf } from '@/navigation/PropsOf';

/**
 * Its props are looked up only when they are asked for. Otherwise the table's type would need that of every modal,
 * and a modal that opens another would need the table's.
 */
type Lazy<Module, Name extends keyof Module> = (props: PropsOf<Module[Name]>) => ReactNode;

/** A named component that loads when it is first drawn. */
export function lazily<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
): Lazy<Module, Name> {
  return lazy(async () => ({ default: (await load())[name] as AnyComponent }));
}
