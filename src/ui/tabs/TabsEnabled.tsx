import { memoize } from 'es-toolkit';
import { action, observable, reaction, untracked } from 'mobx';
import { Observer } from 'mobx-react';
import type { Component } from 'react';
import { View } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import type { AnyClass } from '@/core/screens/AnyClass';
import { invariant } from '@/core/tools/invariant';
import { Spinner } from '@/ui/feedback/Spinner';
import type { TabbedComponent, TabbedProps, TabPage, TabPageProps } from './TabbedComponent';
import { Tabs } from './Tabs';

type Gained = 'Tab' | '_handleTabChange' | 'ResetTab' | 'ScrollResetTab';
type Base = AnyClass<Component<TabbedProps> & Omit<TabbedComponent, keyof Component | Gained>>;

/**
 * Draws a `TabbedComponent` as tabs with a page each. It keeps the selected tab, and the pages' offsets in step under a
 * collapsing header. It stands above the other mixins.
 */
export function TabsEnabled<Class extends AnyClass<Pick<TabbedComponent, 'Tabs' | 'TabToComponent' | 'Tab'>>>(
  ComponentClass: Class,
  _context?: ClassDecoratorContext,
): Class {
  const { displayName = ComponentClass.name } = ComponentClass as { displayName?: string };

  class TabsEnabledWrapper extends (ComponentClass as AnyClass as Base) {
    static readonly displayName = displayName;

    @observable override accessor Offsets: Record<string, number | undefined> = {};
    override TabRefs: Record<string, TabPage | null> = {};
    override tabsRef: Tabs | null = null;

    readonly #wantedTab = observable.box(this.props.defaultTab || 'Default');
    #stopFollowingTab?: () => void;

    get Tab() {
      const ids = this.Tabs.map(({ id }) => id);
      return [this.#wantedTab.get(), 'Default'].find((id) => ids.includes(id)) ?? ids[0];
    }

    override componentDidMount() {
      super.componentDidMount?.();
      // A change from code comes unannounced, and the page being left may have coasted on since a finger came down.
      this.#stopFollowingTab = reaction(
        () => this.Tab,
        (_id, leftId) => this.tabsRef && this.#alignOffsets(leftId),
      );
    }

    override componentWillUnmount() {
      super.componentWillUnmount?.();
      this.#stopFollowingTab?.();
    }

    readonly _handleTabChange = action((id: string) => {
      this.OnTabChange?.(id, this.Tab);
      this.#wantedTab.set(id);
      this.props.onTabChange?.(this.Tab);
    });

    readonly ResetTab = action((id: string) => {
      this.Offsets[id] = Math.min(this.#offsetOf(id), this.#collapseLine);
    });

    readonly ScrollResetTab = (id: string) => {
      this.ResetTab(id);
      this.TabRefs[id]?.scrollToOffset?.({ y: this.Offsets[id] ?? 0 });
    };

    readonly #handleTabWillChange = action((id: string) => {
      this.HandleTabWillChange?.(id);
      this.#alignOffsets(this.Tab);
    });

    readonly #handleTabsRef = (tabs: Tabs | null) => {
      this.tabsRef = tabs;
    };

    /** Made on demand, as tabs may join the list later. */
    readonly #refOf = memoize((id: string) => (page: TabPage | null) => {
      this.TabRefs[id] = page;
      this.props.onGetTabRef?.(id, page);
    });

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
      const own: TabPageProps = {
        items: Reflect.get(this, id) as never[],
        tab: this.Tab,
        tabIndex,
        isVisible: (this.props.isVisible ?? true) && id === this.Tab,
        onScrollResetTab: this.ScrollResetTab,
        initialOffset: this.#initialOffsetOf(id),
        offset: this.Offsets[id],
      };
      const key = `${id}_${this.Keys?.[id] ?? 'default'}`;
      return <Page key={key} {...passed} {...own} {...this.TabProps[id]} ref={this.#refOf(id)} />;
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
