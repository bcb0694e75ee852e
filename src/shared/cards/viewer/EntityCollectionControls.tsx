/*
 * Draws one horizontal bar: the caller's children, then up to four selectors in a scrolling strip,
 * with a card count and a settings button fixed at its end. Which selectors appear follows from
 * the handlers and option lists passed in. A pick in the filter selector takes a longer path than
 * the others: if its details are a facet, player or team, a modal asks for them before
 * `onFilterChange` hears of it. The caller then passes the new values back as props, and the next
 * render derives the menu entries and the label from them again.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { IconName } from '@/constants/IconName';
import { StringTools } from '@/core/tools/StringTools';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { Selector } from '@/ui/inputs/Selector';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Clear, type FilterChange, type FilterEntry, type OverallView } from './CollectionFilter';
import {
  choicesOf,
  type FilterMenu,
  filterLabelOf,
  filterOptionsOf,
  isFacet,
  type Options,
} from './filterMenu';
import { askForOption, askForPlayer, askForTeam } from './filterQuestions';

/**
 * The `unknown` result lets a caller pass an async handler as well as a plain one.
 */
type OnChange<Value> = (choice: { value: Value }) => unknown;

interface EntityCollectionControlsProps extends FilterMenu {
  overallView?: OverallView;
  /** Like `onCategoryChange`, it brings its selector with it. */
  onOverallViewChange?: OnChange<OverallView>;
  /**
   * The selector also needs `categoryOptions`; the handler alone does not bring it up.
   */
  onCategoryChange?: OnChange<Id>;
  /** The sort orders. */
  viewOptions?: Options;
  /**
   * Matched to `viewOptions` by `choicesOf`, so the text "3" selects an option whose id is the
   * number 3.
   */
  view?: Id | null;
  /**
   * The sort selector depends on `viewOptions` being non-empty, not on this handler. Without the
   * handler a choice goes nowhere.
   */
  onViewChange?: OnChange<Id>;
  /** The bar has asked for a player, a team or a facet by then. Any other details the caller asks for. */
  onFilterChange?: (change: FilterChange) => unknown;
  hideFilter?: boolean;
  /** Of the filter alone. */
  isDisabled?: boolean;
  /**
   * Zero counts as null here: no badge is drawn.
   */
  count?: number | null;
  countIcon?: IconName;
  onSettingsPress?: (() => unknown) | null;
  /** Drawn first. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const OverallViews = [
  { id: 'owned', label: 'Owned' },
  { id: 'global', label: 'Global' },
] as const;

/** Nothing, if the question for the details was left without an answer. */
async function withDetails(value: FilterEntry, menu: FilterMenu): Promise<FilterChange | undefined> {
  // A facet's name is also the key of its data: "rarity" reads `menu.rarityOptions` and
  // `menu.rarity`.
  if (isFacet(value)) {
    const id = await askForOption(menu[`${value}Options`], menu[value]);
    // Compared with `undefined` and not tested for truth, so an id of 0 still counts as an answer.
    // Picking id 3 for rarity gives `{ value: 'rarity', rarity: 3 }`.
    return id === undefined ? undefined : { value, [value]: id };
  }
  // Both searches need a sport to look in, so without one the entry falls through to the bare
  // answer below.
  if (menu.sport && (value === 'player' || value === 'team')) {
    const filter = await (value === 'player' ? askForPlayer : askForTeam)(menu.sport);
    return filter ? { value, filter } : undefined;
  }
  // Named filters, the rating range, traits, category and the serial number arrive here: the
  // caller gets the entry's id alone and has to ask for what else it needs.
  return { value };
}

/** The bar of selectors above a list of cards. It holds nothing: its caller stores each choice and hands it back. */
export const EntityCollectionControls = observer(function EntityCollectionControls(
  props: EntityCollectionControlsProps,
) {
  const { onOverallViewChange, onCategoryChange, onViewChange, onSettingsPress, count } = props;
  const { gray0Border, secondaryTextColor } = useContext(ThemeContext);
  // One text does two jobs: it stands on the closed selector, which is given no selected value,
  // and describes the opened menu.
  const filterLabel = filterLabelOf(props);

  const handleFilter = async ({ value, controlValue }: { value: FilterEntry; controlValue?: unknown }) => {
    // Clearing is tested first, since it needs no details; otherwise taking a player filter off
    // would open the player search.
    const change =
      controlValue === Clear ? ({ value, controlValue } as const) : await withDetails(value, props);
    // A question left unanswered ends here, and the caller's filter stays as it was.
    if (change) props.onFilterChange?.(change);
  };

  return (
    <View style={[styles.bar, gray0Border, props.style]}>
      <HorizontalScrollView style={styles.selectors} contentContainerStyle={styles.content}>
        {props.children}
        {onOverallViewChange && (
          <Selector<OverallView>
            options={OverallViews}
            selectedValue={props.overallView}
            menuHeader="View"
            onChange={onOverallViewChange}
            style={styles.selector}
          />
        )}
        {onCategoryChange && props.categoryOptions && (
          <Selector<Id>
            {...choicesOf(props.categoryOptions, props.collectingCategoryId)}
            menuHeader="Category"
            onChange={onCategoryChange}
            style={styles.selector}
          />
        )}
        {Boolean(props.viewOptions?.length) && (
          <Selector<Id>
            {...choicesOf(props.viewOptions, props.view)}
            menuHeader="Sort by"
            onChange={(choice) => onViewChange?.(choice)}
            style={styles.selector}
          />
        )}
        {!props.hideFilter && (
          <Selector<FilterEntry>
            options={filterOptionsOf(props)}
            emptyText={filterLabel}
            menuHeader="Filter"
            menuDescription={filterLabel}
            isDisabled={props.isDisabled}
            onChange={handleFilter}
            style={styles.selector}
          />
        )}
      </HorizontalScrollView>
      <View style={styles.end}>
        {count ? (
          <View testID="collection-count" style={styles.count}>
            <Icon name={props.countIcon ?? 'cards'} size={12} fill={secondaryTextColor} />
            <KivoText bold color="secondary">
              {StringTools.AddCommaToInteger(count)}
            </KivoText>
          </View>
        ) : null}
        {onSettingsPress && (
          <TouchableIcon
            name="cog"
            size={16}
            fill={secondaryTextColor}
            aria-label="Settings"
            onPress={() => void onSettingsPress()}
            style={styles.settings}
          />
        )}
      </View>
    </View>
  );
});

/**
 * The strip of selectors takes the width that the count and settings leave over. The bar draws the
 * bottom border itself, so the selectors have theirs removed.
 */
const styles = StyleSheet.create({
  bar: { ...StyleConstants.Row, borderBottomWidth: 1 },
  selectors: { flex: 1 },
  content: { paddingLeft: 8 },
  selector: { paddingHorizontal: 8, borderBottomWidth: 0 },
  end: { ...StyleConstants.Row, paddingLeft: 8 },
  count: { ...StyleConstants.Row, height: 40, gap: 4, marginRight: StyleConstants.ScreenPadding },
  settings: { height: 40, marginRight: StyleConstants.ScreenPadding },
});
