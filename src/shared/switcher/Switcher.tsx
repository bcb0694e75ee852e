import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import { showAddress } from '@/platform/input/backButton';
import { PagerPage } from '@/ui/tabs/PagerPage';
import { SwipeableView } from '@/ui/tabs/SwipeableView';

export interface SwitcherPosition<Item> {
  /** Its page is in view. */
  selected: Item;
  /** The one to mark in the strip. It runs ahead of the page while that slides. */
  marked: Item;
  pick: (item: Item) => void;
}

interface SwitcherProps<Item> {
  items: readonly Item[];
  /** Shown first, also if it is not among the items. */
  initialItem: Item;
  /** A number and its text name the same item. */
  keyOf: (item: Item) => Id;
  renderStrip: (position: SwitcherPosition<Item>) => ReactNode;
  /** `isOffStage` holds while the page is a neighbour that a drag has brought up: hand it to what connects. */
  renderPage: (item: Item, isOffStage: () => boolean) => ReactNode;
  /** The item's link, which the web edition's address takes on when the page changes. */
  pathOf?: (item: Item) => string;
  /** For light pages: the neighbours are there before a drag, which Android may then make too. */
  isEager?: boolean;
  /** An item was picked in the strip. */
  onPick?: (item: Item) => void;
}

const NoNeighbours = { previous: false, next: false };

/**
 * One heavy page out of a list, under a strip of them all. A neighbour mounts when a drag heads for it and, as pages
 * are keyed by their item, keeps what it has loaded when it slides into the middle.
 */
@observer
export class Switcher<Item> extends Component<SwitcherProps<Item>> {
  @observableRef private accessor selected = this.props.initialItem;
  @observableRef private accessor marked = this.props.initialItem;
  @observableRef private accessor mounted = NoNeighbours;

  private dropAddress?: () => void;

  override componentWillUnmount() {
    this.dropAddress?.();
  }

  private key(item: Item) {
    return String(this.props.keyOf(item));
  }

  private get activeIndex() {
    const key = this.key(this.selected);
    return this.props.items.findIndex((item) => this.key(item) === key);
  }

  private neighbour(isLeft: boolean): Item | undefined {
    return this.props.items[this.activeIndex + (isLeft ? -1 : 1)];
  }

  @actionBound private _handleBeginDrag(towardNext: boolean) {
    this.mounted = { ...this.mounted, [towardNext ? 'next' : 'previous']: true };
  }

  @actionBound private _handleSwipeableChange(isLeft: boolean) {
    this.marked = this.neighbour(isLeft) ?? this.selected;
  }

  @actionBound private _handleSwipeableComplete() {
    this.show(this.marked);
  }

  @actionBound private _handleSwitcherChange(item: Item) {
    this.show(item);
    this.props.onPick?.(item);
  }

  private show(item: Item) {
    this.selected = item;
    this.marked = item;
    this.mounted = NoNeighbours;
    const { pathOf } = this.props;
    if (AppConfig.IsWeb && pathOf) this.dropAddress = showAddress(pathOf(item));
  }

  private renderPage(place: 'previous' | 'selected' | 'next', item: Item | undefined) {
    if (item === undefined) return <PagerPage key={place} isActive={false} />;
    const isSelected = place === 'selected';
    const { keyOf, isEager } = this.props;
    const isOffStage = () => !isSameId(keyOf(item), keyOf(this.selected));
    return (
      <PagerPage key={this.key(item)} isActive={isSelected}>
        <View style={styles.clipped}>
          {(isSelected || isEager || this.mounted[place]) && this.props.renderPage(item, isOffStage)}
        </View>
      </PagerPage>
    );
  }

  override render() {
    const { selected, marked } = this;
    const { Width } = WindowStore;
    return (
      <View style={styles.clipped}>
        {this.props.renderStrip({ selected, marked, pick: this._handleSwitcherChange })}
        <SwipeableView
          offsetEnabled
          androidEnabled={this.props.isEager}
          activeIndex={this.activeIndex}
          maxIndex={this.props.items.length - 1}
          onBeginDrag={this._handleBeginDrag}
          onChange={this._handleSwipeableChange}
          onComplete={this._handleSwipeableComplete}
          style={[styles.pages, { width: 3 * Width, marginLeft: -Width }]}
        >
          {[
            this.renderPage('previous', this.neighbour(true)),
            this.renderPage('selected', selected),
            this.renderPage('next', this.neighbour(false)),
          ]}
        </SwipeableView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  clipped: { flex: 1, overflow: 'hidden' },
  pages: { flexDirection: 'row' },
});
