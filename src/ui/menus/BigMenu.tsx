/*
 * Draws a search box above a recycled list of options. Typing changes `query`, which leads to a
 * new data provider with just the options that match. A choice goes to `onConfirm` and, if the
 * menu marks its selection, into local state as well. The marked value travels to the rows through
 * the list's `extra`, because a change of that is what makes the list draw them again.
 */
import { observer } from 'mobx-react';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { WindowStore } from '@/core/stores/WindowStore';
import { inSmallLetters } from '@/core/tools/inSmallLetters';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { RecyclerListView } from '@/ui/lists/RecyclerListView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { MenuItem } from './MenuItem';
import type { MenuRow } from './MenuOption';

interface BigMenuProps<Value> {
  /**
   * The `value` doubles as the row's id, so no two options may share one.
   */
  options: readonly (MenuRow & { value: Value })[];
  selectedValue?: Value;
  onConfirm: (value: Value) => unknown;
}

/**
 * Shared by the layout and the style of the rows, which must agree for the rows to meet without
 * gaps or overlap.
 */
const RowHeight = 48;

/**
 * One instance serves all menus, as it depends on no props: every row has the same type and
 * height.
 */
const layoutProvider = new ListLayoutProvider({
  getLayoutTypeForIndex: () => 'MenuItem',
  setLayoutForType: ({ dimension }) => {
    dimension.height = RowHeight;
  },
});

/** A menu that is too long to scroll through: it is searched by name. It fills its parent. */
export const BigMenu = observer(function BigMenu<Value extends Id>(props: BigMenuProps<Value>) {
  const { options, selectedValue, onConfirm } = props;
  // The prop only sets the start. From then on the mark follows the choices made here.
  const [selected, setSelected] = useState(selectedValue);
  const [query, setQuery] = useState('');
  // Goes through the same function as the names, so that both sides are compared in the same form.
  // Spaces at either end are dropped.
  const sought = inSmallLetters(query.trim());

  // A list keeps one data provider for its whole life, so a new search, which makes a new
  // provider, also needs the new `key` below. The memo keeps the provider across other renders,
  // such as the one after a choice, provided the parent passes the same `options` array.
  const dataProvider = useMemo(() => {
    const found = options.filter(({ name, label }) => inSmallLetters(name || label || '').includes(sought));
    return new ListDataProvider({ data: found.map((option) => ({ ...option, id: option.value })) });
  }, [options, sought]);

  const handleChoice = (value: Value) => {
    // A menu opened without a selected value marks nothing, not even after a choice.
    if (selectedValue !== undefined) setSelected(value);
    return onConfirm(value);
  };

  // When nothing matches, the list is left out and the search box stands alone.
  return (
    <View style={styles.menu}>
      <SearchInput
        value={query}
        onChangeText={setQuery}
        placeholder="Search..."
        size="md"
        iconFill={ThemeStore.Colors.Gray7}
        style={styles.search}
        inputStyle={styles.searchText}
      />
      {dataProvider.Size > 0 && (
        <RecyclerListView
          // Each search starts at the top.
          key={`${dataProvider.Size} ${sought}`}
          role="menu"
          dataProvider={dataProvider}
          layoutProvider={layoutProvider}
          extra={selected}
          rowRenderer={(_, option, { extra }) => (
            <MenuItem<Value>
              {...option}
              isSelected={option.value === extra}
              onConfirm={handleChoice}
              style={styles.row}
            />
          )}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: 2 * WindowStore.insets.bottom }}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  menu: { flex: 1 },
  search: { margin: StyleConstants.ScreenPadding, marginBottom: 8 },
  searchText: { paddingLeft: 42 },
  row: { height: RowHeight },
});
