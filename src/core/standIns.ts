// What is still to be built stands in its future place under its future name. `npx jest standIns` counts the calls.
import type { ReactNode } from 'react';
import { ToastStore } from '@/core/stores/ToastStore';

export const notBuiltYet = (name: string) =>
  `${name.replace(/(Screen|Modal)$/, '').replace(/([a-z])([A-Z])/g, '$1 $2')}: not built yet`;

/** Answers a press on something whose service is still to be built. */
export function standInService<Args = void>(name: string): (args: Args) => void {
  return () => ToastStore.Info({ message: notBuiltYet(name) });
}

/** Takes the props of a component that is still to be built. Where nothing would leave a hole, `sketch` fills it. */
export function standInComponent<Props>(name: string, sketch?: (props: Props) => ReactNode) {
  return Object.assign((props: Props) => sketch?.(props) ?? null, { displayName: name });
}
