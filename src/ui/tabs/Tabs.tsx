import { clamp } from 'es-toolkit';
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Children, Component, type ElementType, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { clipped } from '@/platform/views/clipped';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { PagerPage } from './PagerPage';
import { SwipeableView } from './SwipeableView';
import type { TabRecord } from './Tab';
import { TabSelector, type TabSelectorProps } from './TabSelector';

export interface TabsLook
  extends Pick<TabSelectorProps, 'tabSelectorComponent' | 'tabSelectorComponentProps'> {
  isSwipingDisabled?: boolean;
  isSelectorScrollable?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface TabsProps<Id extends string> extends TabsLook {
  tabs: readonly TabRecord<Id>[];
  value: Id;
  /** A change is decided. `isImmediate` marks the report of a first tab that is not the leftmost. */
  onChange: (id: Id, isImmediate?: boolean) => void;
  /** A change has begun, and may yet be taken back: a finger is on the tab, or drags towards it. */
  onWillChange?: (id: Id) => void;
  /** Mounted after the pages while `showAuxComponent` holds. */
  auxComponent?: ElementType;
  auxComponentProps?: object;
  showAuxComponent?: boolean;
  /** One page for each tab, in their order. */
  children?: ReactNode;
}

const indexIn = ({ tabs, value }: { tabs: readonly TabRecord[]; value: string }) =>
  Math.max(
    0,
    tabs.findIndex(({ id }) => id === value),
  );

/** Tab buttons above a strip of pages. A page is mounted at its first visit, and stays. */
@observer
export class Tabs<Id extends string = string> extends Component<TabsProps<Id>> {
  @observableRef private accessor swipeable: SwipeableView | null = null;
  /** By id, as tabs may join the list anywhere. */
  private readonly loaded = observable.set<string>();

  override componentDidMount() {
    this.load(this.activeIndex);
    if (this.activeIndex > 0) this.onSelectorChange(this.props.value, true);
  }

  override componentDidUpdate(previous: TabsProps<Id>) {
    const { activeIndex, swipeable } = this;
    this.load(activeIndex);
    // Neither a press nor a drag has done this: the owner chose, or the list changed around the selected tab.
    if (activeIndex !== indexIn(previous) && activeIndex !== swipeable?.page) {
      swipeable?.animate({ navigate: true, toIndex: activeIndex, isImmediate: true });
    }
  }

  /** Goes to a tab as a press on it does. Dropped while the pages are moving. */
  readonly onSelectorChange = (id: string, isImmediate = false) => {
    const toIndex = this.props.tabs.findIndex((tab) => tab.id === id);
    if (toIndex < 0 || this.swipeable?.isDisabled) return;
    this.swipeable?.animate({ navigate: true, toIndex, isLeft: this.activeIndex > toIndex, isImmediate });
    this.props.onChange(this.load(toIndex), isImmediate);
  };

  private get activeIndex() {
    return indexIn(this.props);
  }

  /** Answers with the id of that tab. */
  @action private load(index: number) {
    const id = this.props.tabs[index]?.id;
    this.loaded.add(id);
    return id;
  }

  private getNextIndex(isLeft: boolean) {
    return clamp(this.activeIndex + (isLeft ? -1 : 1), 0, this.props.tabs.length - 1);
  }

  private readonly handleSwipeableRef = action((swipeable: SwipeableView | null) => {
    this.swipeable = swipeable;
  });

  private readonly handleTabWillChange = (id: string) => {
    KeyboardStore.Dismiss();
    this.props.onWillChange?.(id as Id);
  };

  private readonly handleBeginDrag = (towardNext: boolean) =>
    this.handleTabWillChange(this.load(this.getNextIndex(!towardNext)));

  private readonly handleSwipeableChange = (isLeft: boolean) =>
    this.props.onChange(this.load(this.getNextIndex(isLeft)));

  override render() {
    const { tabs, auxComponent: Aux, showAuxComponent, style } = this.props;
    const { activeIndex } = this;
    const pages = Children.toArray(this.props.children);
    return (
      <View style={[styles.tabs, style]}>
        {tabs.length > 1 && (
          <TabSelector
            tabs={tabs}
            value={tabs[activeIndex].id}
            onChange={this.onSelectorChange}
            onWillChange={this.handleTabWillChange}
            gesture={this.swipeable?.gesture}
            isScrollable={this.props.isSelectorScrollable}
            tabSelectorComponent={this.props.tabSelectorComponent}
            tabSelectorComponentProps={this.props.tabSelectorComponentProps}
          />
        )}
        <View style={styles.window}>
          <SwipeableView
            ref={this.handleSwipeableRef}
            activeIndex={activeIndex}
            maxIndex={tabs.length - 1}
            isDisabled={this.props.isSwipingDisabled}
            onBeginDrag={this.handleBeginDrag}
            onChange={this.handleSwipeableChange}
            style={[styles.strip, { width: WindowStore.Width * tabs.length }]}
          >
            {tabs.map(({ id }, index) => (
              <PagerPage key={id} role="tabpanel" isActive={index === activeIndex}>
                {(index === activeIndex || this.loaded.has(id)) && pages[index]}
              </PagerPage>
            ))}
          </SwipeableView>
        </View>
        {Aux && showAuxComponent && <Aux {...this.props.auxComponentProps} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  window: { flex: 1, ...clipped },
  strip: { flexDirection: 'row' },
});
