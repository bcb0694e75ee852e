import { observable, runInAction } from 'mobx';

/**
 * For work that has more than one trigger, such as a form's button and its Enter key: calls during a run do
 * nothing, and `IsBusy` can be observed. A button alone needs none of this.
 */
export function oneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>) {
  const isBusy = observable.box(false);
  const run = async (...args: Args) => {
    if (isBusy.get()) return;
    runInAction(() => isBusy.set(true));
    try {
      await work(...args);
    } finally {
      runInAction(() => isBusy.set(false));
    }
  };
  return Object.defineProperty(run, 'IsBusy', { get: () => isBusy.get() }) as typeof run & {
    readonly IsBusy: boolean;
  };
}
