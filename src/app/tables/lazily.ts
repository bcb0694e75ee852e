import { lazy } from 'react';
import type { AnyComponent } from '@/navigation/AnyComponent';

/** A named component that loads when it is first drawn. */
export function lazily<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
): AnyComponent {
  return lazy(async () => ({ default: (await load())[name] as AnyComponent }));
}
