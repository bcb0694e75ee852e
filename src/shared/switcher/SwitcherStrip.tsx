import { untracked } from 'mobx';
import { observer } from 'mobx-react';
import { Component, createRef, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { AppConfig } from '@/core/AppConfig';
import { isSameId } from '@/core/tools/isSameId';
import { AnimationTools } from '@/ui/AnimationTools';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import type { RowInfo } from '@/ui/lists/listProps';
import { RecyclerListView } from '@/ui/lists/RecyclerListView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { StripButton } from './StripButton';

export interface StripEntryProps {
  isSelected: boolean;
  onPress: () => void;
}

interface SwitcherStripProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => Id;
  selectedKey?: Id | null;
  /** Runs again when the item or the selection changes. */
  renderItem: (item: Item, entry: StripEntryProps) => ReactNode;
  onChange?: (item: Item) => void;
  itemWidth: number;
  height: number;
  /** How many items stand before the selected one when the strip opens. */
  initialLead?: number;
  renderAheadOffset?: number;
  /** In the place of an empty list. */
  placeholder?: ReactNode;
  /** Each puts a button at its end, but not in the web edition. */
  onBack?: (() => unknown) | null;
  onOptions?: (() => unknown) | null;
  style?: StyleProp<ViewStyle>;
}

interface Row<Item> {
  id: Id;
  item: Item;
}

/** The strip of a `Switcher`. It scrolls by itself to keep the selected item second from the left. */
@observer
export class SwitcherStrip<Item> extends Component<SwitcherStripProps<Item>> {
  private readonly list = createRef<RecyclerListView<Row<Item>, string, Id | null | undefined>>();
  private readonly dataProvider = new ListDataProvider<Row<Item>>({
    data: this.rows,
    rowHasChanged: (old, next) => old.item !== next.item,
  });
  private readonly itemWidth = this.props.itemWidth;
  private readonly layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: () => 'Item',
    setLayoutForType: ({ dimension }) => Object.assign(dimension, { width: this.itemWidth }),
  });

  private get rows() {
    return this.props.items.map((item) => ({ id: this.props.keyOf(item), item }));
  }

  private get selectedIndex() {
    const { items, keyOf, selectedKey } = this.props;
    return items.findIndex((item) => isSameId(keyOf(item), selectedKey));
  }

  override componentDidUpdate(before: SwitcherStripProps<Item>) {
    if (before.items !== this.props.items) this.dataProvider.SetData(this.rows);
    if (before.selectedKey !== this.props.selectedKey) this.scrollToIndex(this.selectedIndex);
  }

  /** Glides until the item before stands first. */
  scrollToIndex(index: number) {
    if (index >= 0) this.list.current?.scrollToIndex(Math.max(index - 1, 0), true);
  }

  private readonly renderRow = (
    _type: string,
    { id, item }: Row<Item>,
    info: RowInfo<Id | null | undefined>,
  ) =>
    // Rows are drawn by observers of their own, which may not read `props`.
    untracked(() => this.props.renderItem)(item, {
      isSelected: isSameId(id, info.extra),
      onPress: () => {
        AnimationTools.LayoutDefault();
        this.props.onChange?.(item);
        this.scrollToIndex(this.dataProvider.Keys.indexOf(id));
      },
    });

  override render() {
    const { height, selectedKey, initialLead = 1, renderAheadOffset, placeholder, style } = this.props;
    const { onBack, onOptions }: Pick<typeof this.props, 'onBack' | 'onOptions'> = AppConfig.IsWeb
      ? {}
      : this.props;
    const { ScreenPadding } = StyleConstants;
    return (
      <View style={[styles.strip, ThemeStore.ScreenHeaderStyle, style]}>
        {onBack && <StripButton icon="chevronLeft" label="Back" onPress={onBack} />}
        <View role="tablist" style={[styles.items, { height }]}>
          {this.dataProvider.Size > 0 ? (
            <RecyclerListView
              ref={this.list}
              isHorizontal
              showsHorizontalScrollIndicator={false}
              dataProvider={this.dataProvider}
              layoutProvider={this.layoutProvider}
              rowRenderer={this.renderRow}
              extra={selectedKey}
              initialRenderIndex={Math.max(this.selectedIndex - initialLead, 0)}
              renderAheadOffset={renderAheadOffset}
              contentContainerStyle={{ paddingLeft: onBack ? 0 : ScreenPadding, paddingRight: ScreenPadding }}
            />
          ) : (
            placeholder
          )}
        </View>
        {onOptions && <StripButton icon="ellipsis" label="Options" onPress={onOptions} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', zIndex: 2 },
  items: { flex: 1 },
});
