// What is still to be built stands in its future place under its future name. `npx jest standIns` counts the calls.
import { ToastStore } from '@/core/stores/ToastStore';

export const notBuiltYet = (name: string) =>
  `${name.replace(/(Screen|Modal)$/, '').replace(/([a-z])([A-Z])/g, '$1 $2')}: not built yet`;

/** Answers a press on something whose service is still to be built. */
export function standInService<Args = void>(name: string): (args: Args) => void {
  return () => ToastStore.Info({ message: notBuiltYet(name) });
}

/** Takes the props of a component that is still to be built, and draws nothing. */
export function standInComponent<Props>(name: string): (props: Props) => null {
  return Object.assign(() => null, { displayName: name });
}
