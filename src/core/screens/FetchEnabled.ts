import { action, observable, runInAction } from 'mobx';
import type { Component } from 'react';
import { cancellable } from '@/api/cancellable';
import { isGone } from '@/api/RequestError';
import { AppConfig } from '@/core/AppConfig';
import { listenToReturn, tellOfRenewal } from '@/core/returns';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { invariant } from '@/core/tools/invariant';
import { AccountFollower } from './AccountFollower';
import type { AnyClass } from './AnyClass';
import type { LoadState } from './LoadState';

export interface FetchOptions {
  /** The user wants fresh data from the start, in place of what is shown. */
  isRefresh?: boolean;
  /** Refreshes without the refresh indicator. */
  silentRefresh?: boolean;
  /** What is shown no longer fits, as after a change of filter: a silent refresh that counts as the first load. */
  isReset?: boolean;
  /** More of what is shown is wanted. */
  isNextPage?: boolean;
  /** A request overtakes those under way of its name and key. Give keys to requests that run side by side. */
  key?: string | number;
}

/** The requests of a component, by name. `Default` runs when it mounts. */
interface FetchDeclaration {
  Fetch: Record<'Default' | (string & {}), (options: never) => Promise<unknown>>;
}

type AnswerOf<Fetch> = Fetch extends (options: never) => Promise<infer Answer> ? Answer : never;

/** A request may take options of its own beside the common ones. */
type OptionsOf<Fetch> = Fetch extends (options: infer Own) => unknown ? Own & FetchOptions : never;

/** The type of `HandleFetch`, from which each handler knows its answer: `FetchHandlers<GameScreen>`. */
export type FetchHandlers<Screen extends FetchDeclaration> = {
  [Name in keyof Screen['Fetch']]: (
    result: AnswerOf<Screen['Fetch'][Name]>,
    options: OptionsOf<Screen['Fetch'][Name]>,
  ) => unknown;
};

/** The type of `HandleFetchError`, for the failures of which a component wants to know. */
export type FetchErrorHandlers<Screen extends FetchDeclaration> = {
  [Name in keyof Screen['Fetch']]?: (error: unknown) => unknown;
};

/** Observable, by request name. */
type Flags<Screen, Value = boolean> = { readonly [Name in keyof Screen['Fetch' & keyof Screen]]?: Value };

/** What the component gains. */
export interface FetchMembers {
  /** When the last answer arrived, as ISO text: tells the first load from later ones. */
  readonly HasFetched: Flags<this, string>;
  readonly Fetching: Flags<this>;
  /** A refresh that the user is to see. */
  readonly Refreshing: Flags<this>;
  /** A request that adds to what is shown, such as the next page. */
  readonly LoadingMore: Flags<this>;
  /** Also of a refresh, whose failure leaves what is shown. */
  readonly FetchFailed: Flags<this>;
  /** Never rejects: a failure ends in the flags. */
  Request<Fetches, Name extends keyof Fetches = 'Default' & keyof Fetches>(
    this: { Fetch: Fetches },
    name?: Name,
    options?: OptionsOf<Fetches[Name]>,
  ): Promise<void>;
  /** For the `Loaded` view. */
  Load<Fetches>(this: { Fetch: Fetches }, name?: NoInfer<keyof Fetches>): LoadState;
}

/** The declarations with their types worn off, as the mixin reads them. */
type FetchingComponent = Component<{ defaultRequest?: string }> & {
  Fetch?: Record<string, ((options: FetchOptions) => Promise<unknown>) | undefined>;
  HandleFetch?: Record<string, ((result: unknown, options: FetchOptions) => unknown) | undefined>;
  HandleFetchError?: Record<string, ((error: unknown) => unknown) | undefined>;
};

interface Run {
  name: string;
  options: FetchOptions;
  cancel?(): void;
}

/**
 * Loads a component's data: runs its named requests, hands over their answers, and keeps the flags from
 * which it shows a spinner, its content or an error. Of each name only the newest request counts, and under
 * another account the component loads as if it had just been opened.
 */
export function FetchEnabled<Class extends AnyClass<Component & FetchDeclaration>>(
  ComponentClass: Class & AnyClass<{ HandleFetch: FetchHandlers<InstanceType<Class>> }>,
  _context?: ClassDecoratorContext,
): Class {
  const { displayName = ComponentClass.name } = ComponentClass as { displayName?: string };

  // Private names, because the component's own fields live on the same instance.
  class FetchEnabledWrapper extends (ComponentClass as AnyClass as AnyClass<FetchingComponent>) {
    static readonly displayName = displayName;

    @observable accessor HasFetched: Record<string, string | undefined> = {};
    @observable accessor Fetching: Record<string, boolean> = {};
    @observable accessor Refreshing: Record<string, boolean> = {};
    @observable accessor LoadingMore: Record<string, boolean> = {};
    @observable accessor FetchFailed: Record<string, boolean> = {};
    IsFetchEnabled = false;
    IsFetchEnabledInactive = false;

    /** The requests whose answers are still wanted. */
    readonly #running = new Set<Run>();
    /** Unlike `HasFetched`, without the names whose only answer broke its handler. */
    readonly #loaded = observable.set<string>();
    /** The names whose state a view shows. */
    readonly #shown = new Set<string>();
    readonly #lastOptions = new Map<string, FetchOptions>();
    readonly #failures = new Map<string, { options: FetchOptions; error: unknown }>();
    readonly #account = new AccountFollower({
      leave: () => this.#forgetAll(),
      enter: () => this.#loadAnew(),
    });
    #stopListening?: () => void;

    override componentDidMount() {
      super.componentDidMount?.();
      invariant(!('Request' in ComponentClass.prototype), 'should not already be fetch enabled');
      const { Fetch, HandleFetch } = this;
      invariant(Fetch?.Default, 'Fetch object with a Default property is required');
      invariant(
        Object.keys(Fetch).every((name) => HandleFetch?.[name]),
        'should have a HandleFetch entry for every Fetch entry',
      );
      this.IsFetchEnabled = true;
      this.#account.Start();
      this.#stopListening = listenToReturn(() => this.#refreshFailed());
      this.Request(this.props.defaultRequest);
    }

    override componentWillUnmount() {
      super.componentWillUnmount?.();
      this.IsFetchEnabledInactive = true;
      this.#account.Stop();
      this.#stopListening?.();
    }

    Load(name = 'Default'): LoadState {
      this.#shown.add(name);
      const failure = this.FetchFailed[name] ? this.#failures.get(name) : undefined;
      return {
        HasLoaded: this.#loaded.has(name),
        HasFailed: Boolean(this.FetchFailed[name]) && !this.#loaded.has(name),
        Failure: failure?.error,
        Retry: () => this.Request(name, this.#failures.get(name)?.options),
      };
    }

    @action async Request(name = 'Default', options: FetchOptions = {}) {
      const fetch = this.Fetch?.[name];
      invariant(fetch, `must provide valid key to Request: ${name}`);
      invariant(typeof options === 'object' && options, 'options should be an object');
      if (this.#account.IsBetween && this.#isLoad(name)) {
        this.#lastOptions.set(name, options);
        return;
      }
      const run = this.#begin(name, options);
      const { answer, cancel } = cancellable(async () => fetch(run.options));
      run.cancel = cancel;
      await this.#handleAnswer(run, answer);
    }

    #begin(name: string, asked: FetchOptions): Run {
      let options = asked;
      if (asked.isReset) {
        options = { ...asked, isRefresh: true, silentRefresh: true };
        this.#forget(name);
      }
      const overtaken = this.#runsOf(name).find((run) => run.options.key === asked.key);
      if (overtaken) this.#drop(overtaken);
      // The wish for fresh data outlives its request: a next page asked for meanwhile must not undo it.
      if (overtaken?.options.isRefresh && !options.isRefresh) {
        options = { ...options, isRefresh: true, silentRefresh: overtaken.options.silentRefresh };
      }
      const run = { name, options };
      this.#running.add(run);
      this.#lastOptions.set(name, options);
      this.FetchFailed[name] = false;
      this.#showRunning(name);
      if (asked.isRefresh && !options.silentRefresh) HapticFeedbackTools.LightImpact();
      return run;
    }

    async #handleAnswer(run: Run, answer: Promise<unknown>) {
      const { name, options } = run;
      const [outcome] = await Promise.allSettled([answer]);
      const isTooLate = this.IsFetchEnabledInactive && outcome.status === 'fulfilled';
      if (!this.#running.has(run) || isTooLate) return;
      runInAction(() => {
        this.#running.delete(run);
        this.#showRunning(name);
        try {
          if (outcome.status === 'rejected') throw outcome.reason;
          this.HasFetched[name] = new Date().toISOString();
          this.HandleFetch?.[name]?.(outcome.value, options);
          this.#loaded.add(name);
          if (this.#failures.delete(name) || isVisibleRefresh(options)) tellOfRenewal();
        } catch (error) {
          this.#fail(run, error);
        }
      });
    }

    #fail({ name, options }: Run, error: unknown) {
      if (!AppConfig.IsProd) console.log('ERROR: ', displayName, error);
      this.FetchFailed[name] = true;
      this.#failures.set(name, { options, error });
      const handleError = this.HandleFetchError?.[name];
      if (handleError) handleError(error);
      // What is shown stays, and must pass neither for fresh after a pull nor for all there is after a next page.
      else if (this.#loaded.has(name) && (isVisibleRefresh(options) || options.isNextPage))
        ToastStore.Error({ error });
    }

    /** The view that tells of a failed first load asks again itself, and so does who handles a failure. */
    #refreshFailed() {
      for (const name of this.#shown) {
        const failure = this.#failures.get(name);
        const isStale = this.FetchFailed[name] && this.#loaded.has(name) && !this.HandleFetchError?.[name];
        if (!failure || !isStale || isGone(failure.error)) continue;
        const { options } = failure;
        // A next page stays one: as a refresh it would pass for what is new.
        this.Request(name, options.isRefresh ? { ...options, silentRefresh: true } : options);
      }
    }

    #runsOf(name: string) {
      return [...this.#running].filter((run) => run.name === name);
    }

    #showRunning(name: string) {
      const runs = this.#runsOf(name);
      this.Fetching[name] = runs.length > 0;
      this.Refreshing[name] = runs.some(({ options }) => isVisibleRefresh(options));
      this.LoadingMore[name] = this.#loaded.has(name) && runs.some(({ options }) => !options.isRefresh);
    }

    #drop(run: Run) {
      this.#running.delete(run);
      run.cancel?.();
    }

    #forget(name: string) {
      for (const run of this.#runsOf(name)) this.#drop(run);
      this.#loaded.delete(name);
      this.HasFetched[name] = undefined;
      this.FetchFailed[name] = false;
      this.#showRunning(name);
    }

    #forgetAll() {
      for (const name of this.#lastOptions.keys()) this.#forget(name);
    }

    /** Any other name may send something, and is never repeated unasked. */
    #isLoad(name: string) {
      return name === (this.props.defaultRequest ?? 'Default') || this.#shown.has(name);
    }

    #loadAnew() {
      for (const [name, options] of this.#lastOptions) {
        if (this.#isLoad(name)) this.Request(name, { ...options, isReset: true });
      }
    }
  }

  return FetchEnabledWrapper as AnyClass as Class;
}

const isVisibleRefresh = ({ isRefresh, silentRefresh }: FetchOptions) => Boolean(isRefresh && !silentRefresh);
