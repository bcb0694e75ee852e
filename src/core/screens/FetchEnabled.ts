import { action, observable, runInAction } from 'mobx';
import type { Component } from 'react';
import { AppConfig } from '@/core/AppConfig';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { invariant } from '@/core/tools/invariant';
import type { AnyClass } from './AnyClass';

export interface FetchOptions {
  /** The user wants fresh data from the start, in place of what is shown. */
  isRefresh?: boolean;
  /** Refreshes without the refresh indicator. */
  silentRefresh?: boolean;
}

type Fetch = (options: FetchOptions) => Promise<unknown>;

/** The requests of a component, by name. `Default` runs when it mounts. */
interface FetchDeclaration {
  Fetch: { Default: Fetch; [name: string]: Fetch };
}

/** One handler for the answer of each request, and one for its failure where the component wants to know. */
interface FetchHandlers<Fetches extends FetchDeclaration['Fetch']> {
  HandleFetch: {
    [Name in keyof Fetches]: (result: Awaited<ReturnType<Fetches[Name]>>, options: FetchOptions) => unknown;
  };
  HandleFetchError?: { [Name in keyof Fetches]?: (error: unknown) => unknown };
}

/** Observable, by request name. */
type Flags<Value = boolean> = Record<string, Value | undefined>;

/** What the component gains. Declare it beside the class: `interface GameScreen extends FetchMembers {}`. */
export interface FetchMembers {
  /** When the last answer arrived, as ISO text: tells the first load from later ones. */
  readonly HasFetched: Flags<string>;
  readonly Fetching: Flags;
  /** A refresh that the user is to see. */
  readonly Refreshing: Flags;
  readonly FetchFailed: Flags;
  Request(name?: string, options?: FetchOptions): Promise<void>;
}

/** The declarations with their types worn off, as the mixin reads them. */
type FetchingComponent = Component<{ defaultRequest?: string }> & {
  Fetch?: Record<string, Fetch | undefined>;
  HandleFetch?: Record<string, ((result: unknown, options: FetchOptions) => unknown) | undefined>;
  HandleFetchError?: Record<string, ((error: unknown) => unknown) | undefined>;
};

/**
 * Loads a component's data: runs its named requests, hands over their answers, and keeps the flags from
 * which it shows a spinner, its content or an error.
 */
export function FetchEnabled<Class extends AnyClass<Component & FetchDeclaration>>(
  ComponentClass: Class & AnyClass<FetchHandlers<InstanceType<Class>['Fetch']>>,
): Class {
  const { displayName = ComponentClass.name } = ComponentClass as { displayName?: string };

  class FetchEnabledWrapper extends (ComponentClass as AnyClass as AnyClass<FetchingComponent>) {
    static readonly displayName = displayName;

    @observable accessor HasFetched: Flags<string> = {};
    @observable accessor Fetching: Flags = {};
    @observable accessor Refreshing: Flags = {};
    @observable accessor FetchFailed: Flags = {};
    IsFetchEnabled = false;
    IsFetchEnabledInactive = false;
    private lateAnswers: (() => void)[] = [];

    override componentDidMount() {
      super.componentDidMount?.();
      invariant(!('Request' in ComponentClass.prototype), 'should not already be fetch enabled');
      if (this.IsFetchEnabled) {
        this.resume();
        return;
      }
      const { Fetch, HandleFetch } = this;
      invariant(Fetch?.Default, 'Fetch object with a Default property is required');
      invariant(
        Object.keys(Fetch).every((name) => HandleFetch?.[name]),
        'should have a HandleFetch entry for every Fetch entry',
      );
      this.IsFetchEnabled = true;
      this.Request(this.props.defaultRequest);
    }

    override componentWillUnmount() {
      super.componentWillUnmount?.();
      this.IsFetchEnabledInactive = true;
    }

    /**
     * React also "unmounts" a view that it only hides while some part below is still being loaded, and then
     * mounts the same instance again. What arrived meanwhile is handled now.
     */
    private resume() {
      this.IsFetchEnabledInactive = false;
      const lateAnswers = this.lateAnswers;
      this.lateAnswers = [];
      for (const handleAnswer of lateAnswers) handleAnswer();
    }

    @action async Request(name = 'Default', options: FetchOptions = {}) {
      const fetch = this.Fetch?.[name];
      invariant(fetch, `must provide valid key to Request: ${name}`);
      invariant(typeof options === 'object' && options, 'options should be an object');
      const isRefreshing = Boolean(options.isRefresh && !options.silentRefresh);
      this.Fetching[name] = true;
      this.FetchFailed[name] = false;
      this.Refreshing[name] = isRefreshing;
      if (isRefreshing) HapticFeedbackTools.LightImpact();
      await this.handleAnswer(name, options, (async () => fetch(options))());
    }

    private async handleAnswer(name: string, options: FetchOptions, answer: Promise<unknown>) {
      try {
        const result = await answer;
        if (this.IsFetchEnabledInactive) {
          this.lateAnswers.push(() => this.handleAnswer(name, options, answer));
          return;
        }
        runInAction(() => {
          this.HasFetched[name] = new Date().toISOString();
          this.Fetching[name] = false;
          this.Refreshing[name] = false;
          this.HandleFetch?.[name]?.(result, options);
        });
      } catch (error) {
        if (!AppConfig.IsProd) console.log('ERROR: ', displayName, error);
        runInAction(() => {
          this.Fetching[name] = false;
          this.FetchFailed[name] = true;
          this.Refreshing[name] = false;
          this.HandleFetchError?.[name]?.(error);
        });
      }
    }
  }

  return FetchEnabledWrapper as AnyClass as Class;
}
