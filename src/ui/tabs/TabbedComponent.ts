import type { ElementType, ReactNode } from 'react';
import type { LoadState } from '@/core/screens/LoadState';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { TabRecord } from './Tab';
import type { TabScrollProps } from './TabScreenWrapper';
import type { Tabs, TabsLook } from './Tabs';

/** What a page that scrolls offers as its `ref`, in each of its states: the header stays in place by it. */
export interface TabPage {
  readonly scrollOffsetY?: number;
  scrollToOffset?(to: { y: number }): void;
}

/** All but those of the look also reach every page. */
export interface TabbedProps<Id extends string = string> extends TabsLook, Partial<TabScrollProps> {
  defaultTab?: Id;
  /** With `WaitUntilLoaded`, there are no pages before this. */
  hasLoaded?: boolean;
  /** Stands there meanwhile in place of a spinner: the failed view, once the owner's load has failed. */
  placeholder?: ReactNode;
  /** False tells every page that it is hidden. */
  isVisible?: boolean;
  onTabChange?(id: Id): void;
  onGetTabRef?(id: Id, page: TabPage | null): void;
}

/** What every page receives beside the props of its tabbed component. A page hands them on to its feed or scroll view. */
export interface TabPageProps<Item = never> extends Partial<TabScrollProps> {
  items: readonly Item[];
  /** The selected tab, which need not be this page's. */
  tab: string;
  tabIndex: number;
  isVisible: boolean;
  isLoading: boolean;
  hasFetched: boolean;
  /** For the `Loaded` view. Without a request of the tab's name there is nothing to wait for. */
  load: LoadState;
  onEndReached?: () => void;
  onScrollResetTab: (id: string, value?: unknown) => void;
  initialOffset?: number;
  offset?: number;
}

type ByTab<Id extends string, Value> = { readonly [Key in Id]?: Value };

/**
 * What a tabbed component may declare. A tab's items stand in a field named by its id, which also names its request: when
 * they arrive, its page hears anew how far the header has gone.
 */
interface TabOptions<Id extends string> {
  /** For the tabs without an entry in `TabToComponent`. */
  readonly SharedTabComponent?: ElementType;
  /** For the tabs without an entry in `TabProps`. */
  readonly SharedTabProps?: object;
  /** A change mounts that page anew. */
  readonly Keys?: ByTab<Id, string>;
  readonly WaitUntilLoaded?: boolean;
  readonly AuxComponent?: ElementType;
  readonly AuxComponentProps?: object;
  readonly showAuxComponent?: boolean;
  /** What happens at the end of each list. Unless declared, the tab is requested again. */
  readonly HandleEndReached?: ByTab<Id, () => void>;
  readonly OnEndReachedDisabled?: ByTab<Id, boolean>;
  /** A tab without items is requested at every visit. */
  readonly CheckWhenEmpty?: boolean;
  /** Runs at the visits that request nothing. */
  readonly CheckForNewItems?: ByTab<Id, () => void>;
  /** What `ResetTab` restores, if not an empty list. */
  readonly DefaultValues?: ByTab<Id, unknown>;
  HandleTabWillChange?(id: Id): void;
  /** Equal ids mean a press on the selected tab, or the start on another than the first. */
  OnTabChange?(id: Id, previousId: Id): unknown;
}

/** What it gains. */
interface TabMembers<Id extends string> {
  /** The selected tab; "Default" while the one asked for is not in the list. */
  readonly Tab: Id;
  readonly Offsets: ByTab<Id, number>;
  /** How often each page was mounted anew by `HandleRefresh`, from 1. */
  readonly Nonces: Readonly<Record<Id, number>>;
  /** The mounted pages. */
  readonly TabRefs: ByTab<Id, TabPage | null>;
  /** Each mounts its page anew, empty, and requests it again. */
  readonly HandleRefresh: Readonly<Record<Id, () => void>>;
  /** Its `onSelectorChange` goes to a tab as a press does. */
  readonly tabsRef: Tabs | null;
  OnNextTab(): void;
  /** Selects a tab without a slide, also before there are pages. */
  _handleTabChange(id: Id): void;
  /** Replaces a tab's items; its page is to start at their top, under the header as it stands. */
  ResetTab(id: Id, value?: unknown): void;
  /** The same for a page that stays mounted. */
  ScrollResetTab(id: Id, value?: unknown): void;
}

/** The base of whatever is `@TabsEnabled`. It has no `render` of its own. */
// biome-ignore lint/correctness/noUnusedVariables: the class below uses `Props`.
export interface TabbedComponent<Props = object, Id extends string = string>
  extends TabOptions<Id>,
    TabMembers<Id> {}

export abstract class TabbedComponent<Props, Id> extends ScreenComponent<Props & TabbedProps<Id>> {
  abstract readonly Tabs: readonly TabRecord<Id>[];
  abstract readonly TabToComponent: ByTab<Id, ElementType>;
  /** Further props of each page. */
  abstract readonly TabProps: ByTab<Id, object>;
}
