import { memoize, noop } from 'es-toolkit';
import { action, observable, reaction, untracked } from 'mobx';
import { Observer } from 'mobx-react';
import type { Component } from 'react';
import { View } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import type { AnyClass } from '@/core/screens/AnyClass';
import type { FetchOptions } from '@/core/screens/FetchEnabled';
import type { LoadState } from '@/core/screens/LoadState';
import { invariant } from '@/core/tools/invariant';
import { Spinner } from '@/ui/feedback/Spinner';
import type { TabbedComponent, TabbedProps, TabPage, TabPageProps } from './TabbedComponent';
import { Tabs } from './Tabs';

type Declarations = Omit<TabbedComponent, keyof Component | keyof Fetches | 'Tab' | 'HandleRefresh'>;

/** The fetch mixin with its types worn off. A tabbed component need not use it. */
interface Fetches {
  Fetch?: object;
  HasFetched?: Record<string, string | undefined>;
  Fetching?: Record<string, boolean | undefined>;
  Request(name: string, options?: FetchOptions): unknown;
  Load(name: string): LoadState;
}

type Base = AnyClass<Component<TabbedProps> & Omit<Declarations, Gained> & Fetches>;
type Gained = 'OnNextTab' | '_handleTabChange' | 'ResetTab' | 'ScrollResetTab';

const NothingToLoad: LoadState = { HasLoaded: true, HasFailed: false, Retry: noop };

/**
 * Draws a `TabbedComponent` as tabs with a page each. It keeps the selected tab, requests a tab's data as the user
 * turns to it, and keeps the pages' offsets in step under a collapsing header. It stands above the other mixins.
 */
export function TabsEnabled<Class extends AnyClass<Pick<TabbedComponent, 'Tabs' | 'TabToComponent' | 'Tab'>>>(
  ComponentClass: Class,
  _context?: ClassDecoratorContext,
): Class {
  const { displayName = ComponentClass.name } = ComponentClass as { displayName?: string };

  // Whatever is kept per tab is made on demand: tabs may join the list later.
  class TabsEnabledWrapper extends (ComponentClass as AnyClass as Base) {
    static readonly displayName = displayName;

    @observable override accessor Offsets: Record<string, number | undefined> = {};
    override TabRefs: Record<string, TabPage | null> = {};
    override tabsRef: Tabs | null = null;

    readonly #wantedTab = observable.box(this.props.defaultTab || 'Default');
    readonly #nonces = observable.map<string, number>();
    #stopFollowingTab?: () => void;

    get Tab() {
      const ids = this.Tabs.map(({ id }) => id);
      return [this.#wantedTab.get(), 'Default'].find((id) => ids.includes(id)) ?? ids[0];
    }

    override get Nonces() {
      return this.#ofEachTab((id) => this.#nonces.get(id) ?? 1);
    }

    get HandleRefresh() {
      return this.#ofEachTab((id) => this.#handlersOf(id).refresh);
    }

    override get HandleEndReached() {
      return super.HandleEndReached ?? this.#ofEachTab((id) => this.#handlersOf(id).endReached);
    }

    override componentDidMount() {
      super.componentDidMount?.();
      // A change from code comes unannounced, and the page being left may have coasted on since a finger came down.
      this.#stopFollowingTab = reaction(
        () => this.Tab,
        (id, leftId) => {
          if (!this.tabsRef) return;
          this.#alignOffsets(leftId);
          if (!this.HasFetched?.[id] && !this.Fetching?.[id]) this.#request(id);
        },
      );
    }

    override componentWillUnmount() {
      super.componentWillUnmount?.();
      this.#stopFollowingTab?.();
    }

    readonly OnNextTab = () => {
      const next = this.Tabs[this.Tabs.findIndex(({ id }) => id === this.Tab) + 1];
      if (next) this.tabsRef?.onSelectorChange(next.id);
    };

    readonly _handleTabChange = action((id: string) => {
      this.OnTabChange?.(id, this.Tab);
      this.#wantedTab.set(id);
      this.props.onTabChange?.(this.Tab);
    });

    readonly ResetTab = action((id: string, value?: unknown) => {
      // Leaves alone items that are only a getter's view of something else.
      Reflect.set(this, id, value ?? this.DefaultValues?.[id] ?? []);
      this.Offsets[id] = Math.min(this.#offsetOf(id), this.#collapseLine);
    });

    readonly ScrollResetTab = (id: string, value?: unknown) => {
      this.ResetTab(id, value);
      this.TabRefs[id]?.scrollToOffset?.({ y: this.Offsets[id] ?? 0 });
    };

    readonly #handleTabWillChange = action((id: string) => {
      this.HandleTabWillChange?.(id);
      const isWanting = !this.HasFetched?.[id] || (this.CheckWhenEmpty && !this.#itemsOf(id)?.length);
      if (isWanting && this.#hasRequest(id)) this.Request(id);
      else this.CheckForNewItems?.[id]?.();
      this.#alignOffsets(this.Tab);
    });

    readonly #handleTabsRef = (tabs: Tabs | null) => {
      this.tabsRef = tabs;
    };

    readonly #handlersOf = memoize((id: string) => ({
      load: this.#loadOf(id),
      ref: (page: TabPage | null) => {
        this.TabRefs[id] = page;
        this.props.onGetTabRef?.(id, page);
      },
      endReached: () => {
        if (!this.OnEndReachedDisabled?.[id] && this.HasFetched?.[id]) this.#request(id);
      },
      refresh: action(() => {
        this.#nonces.set(id, this.Nonces[id] + 1);
        this.ResetTab(id);
        this.#request(id, { isReset: true });
      }),
    }));

    #ofEachTab<Value>(read: (id: string) => Value) {
      return Object.fromEntries(this.Tabs.map(({ id }) => [id, read(id)]));
    }

    #itemsOf(id: string) {
      return Reflect.get(this, id) as never[];
    }

    #hasRequest(id: string) {
      return this.Fetch !== undefined && id in this.Fetch;
    }

    #request(id: string, options?: FetchOptions) {
      if (this.#hasRequest(id)) this.Request(id, options);
    }

    /** One object for good, so that it alone never has a page drawn again. */
    #loadOf(id: string): LoadState {
      if (!this.#hasRequest(id)) return NothingToLoad;
      const now = () => this.Load(id);
      return {
        get HasLoaded() {
          return now().HasLoaded;
        },
        get HasFailed() {
          return now().HasFailed;
        },
        Retry: () => now().Retry(),
      };
    }

    /** The offset at which the header has gone. Where none moves, every page keeps its own place. */
    get #collapseLine() {
      return AppConfig.IsWeb ? 0 : (this.props.headerHeight ?? 0);
    }

    #offsetOf(id: string) {
      // A page that is pulled down stands above its top.
      return Math.max(0, Math.ceil(this.TabRefs[id]?.scrollOffsetY ?? 0));
    }

    /** Puts every page where it shows the header as the page being left does. */
    #alignOffsets(leftId: string) {
      const y = this.#offsetOf(leftId);
      for (const { id } of this.Tabs) this.Offsets[id] = id === leftId ? y : this.#inStepWith(y, id);
    }

    #inStepWith(y: number, id: string) {
      return y < this.#collapseLine ? y : Math.max(this.Offsets[id] ?? 0, this.#collapseLine);
    }

    /** The page in view may have been scrolled while it loaded: the feed that then comes starts under that header. */
    #initialOffsetOf(id: string) {
      const y = id === this.Tab ? untracked(() => this.TabRefs[id]?.scrollOffsetY) : undefined;
      return y === undefined ? this.Offsets[id] : this.#inStepWith(Math.max(0, y), id);
    }

    #renderPage(id: string, tabIndex: number, passed: object) {
      const Page = this.TabToComponent[id] ?? this.SharedTabComponent;
      invariant(Page, `no component for the tab ${id}`);
      const { ref, load } = this.#handlersOf(id);
      const own: TabPageProps = {
        items: this.#itemsOf(id),
        tab: this.Tab,
        tabIndex,
        isVisible: (this.props.isVisible ?? true) && id === this.Tab,
        isLoading: Boolean(this.Fetching?.[id]),
        hasFetched: Boolean(this.HasFetched?.[id]),
        load,
        onEndReached: this.HandleEndReached[id],
        onScrollResetTab: this.ScrollResetTab,
        initialOffset: this.#initialOffsetOf(id),
        offset: this.Offsets[id],
      };
      const key = `${id}_${this.Nonces[id]}_${this.Keys?.[id] ?? 'default'}`;
      return (
        <Page key={key} {...passed} {...own} {...(this.TabProps[id] ?? this.SharedTabProps)} ref={ref} />
      );
    }

    #renderTabs() {
      const { style, isSwipingDisabled, isSelectorScrollable, placeholder, ...rest } = this.props;
      const { tabSelectorComponent, tabSelectorComponentProps, ...passed } = rest;
      if (this.WaitUntilLoaded && !passed.hasLoaded) {
        return <View style={style}>{placeholder ?? <Spinner useDefaultSpacing />}</View>;
      }
      return (
        <Tabs
          ref={this.#handleTabsRef}
          tabs={this.Tabs}
          value={this.Tab}
          onChange={this._handleTabChange}
          onWillChange={this.#handleTabWillChange}
          auxComponent={this.AuxComponent}
          auxComponentProps={this.AuxComponentProps}
          showAuxComponent={this.showAuxComponent}
          style={style}
          isSwipingDisabled={isSwipingDisabled}
          isSelectorScrollable={isSelectorScrollable}
          tabSelectorComponent={tabSelectorComponent}
          tabSelectorComponentProps={tabSelectorComponentProps}
        >
          {this.Tabs.map(({ id }, index) => this.#renderPage(id, index, passed))}
        </Tabs>
      );
    }

    override render() {
      return <Observer>{() => this.#renderTabs()}</Observer>;
    }
  }

  return TabsEnabledWrapper as AnyClass as Class;
}
