/*
 * Builds the tabs of a sport bar from the user's lists in `HomeStore` and hands them to
 * `PillToggle`. The order is "All", the available sports, "More" and then the caller's own tabs. A
 * plain tab reports its id at once, while "More" first opens a menu of the hidden sports and
 * reports what is confirmed there. The caller keeps the selection and passes it back as
 * `selectedSport`.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { HomeStore } from '@/core/stores/HomeStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type PillTab, PillToggle, type PillToggleProps } from './PillToggle';

type Passed = 'ignoreFirstButtonStyles' | 'textStyle' | 'style';

/** "All" is reported as null, and only a bar that includes it can report that. */
type Chosen<Extra, HasAll> = SportTypes | Extra | (HasAll extends true ? null : never);

interface SportSwitcherProps<Extra, HasAll> extends Pick<PillToggleProps<unknown>, Passed> {
  selectedSport?: SportTypes | NoInfer<Extra> | null;
  onChange: (sport: NoInfer<Chosen<Extra, HasAll>>) => unknown;
  includeAll?: HasAll;
  sportFilter?: (sport: SportTypes) => unknown;
  /** No "More" tab for the sports that the user has hidden. */
  hideHiddenSports?: boolean;
  additionalTabs?: readonly PillTab<Extra>[];
}

/**
 * The id of a tab that is never reported itself, so no additional tab may use it.
 */
const More = 'more';

/** A newer client may have hidden a sport that this one does not know. */
const optionsOf = (sports: readonly SportTypes[]) =>
  sports.flatMap((sport) => {
    const display = SportTypeDisplay[sport];
    return display ? [{ id: sport, value: sport, label: display.label }] : [];
  });

/** The bar of the user's sports, in the user's order. The hidden ones stand behind "More". */
export const SportSwitcher = observer(function SportSwitcher<
  const Extra = never,
  HasAll extends boolean = false,
>(props: SportSwitcherProps<Extra, HasAll>) {
  // A missing `selectedSport` becomes null, the id of "All", so that tab is then the selected one.
  const { selectedSport = null, includeAll, sportFilter = () => true, additionalTabs = [] } = props;
  const { gray0Border } = useContext(ThemeContext);
  const hidden = optionsOf(HomeStore.HiddenSports);
  // A selected hidden sport has no tab of its own. With Golf hidden and selected, the "More" tab,
  // where there is one, is labelled 'Golf' and drawn as selected.
  const selectedHidden = hidden.find(({ id }) => id === selectedSport);
  const hasMore = hidden.length > 0 && !props.hideHiddenSports;
  const tabs: PillTab<unknown>[] = [
    ...(includeAll ? [{ id: null, label: 'All' }] : []),
    ...optionsOf(HomeStore.AvailableSports.filter((sport) => sportFilter(sport))),
    ...(hasMore ? [{ id: More, label: selectedHidden?.label ?? 'More' }] : []),
    ...additionalTabs,
  ];

  const handleChange = async (identity: unknown) => {
    // A press that arrives for "More" opens the menu without regard to the selection, so one
    // hidden sport can be exchanged for another.
    if (identity === More) {
      const result = await ModalStore.Modals.Menu({ options: hidden, selectedValue: selectedSport });
      if (result.confirmed) props.onChange(result.value);
    } else if (identity !== selectedSport) {
      HapticFeedbackTools.LightImpact();
      props.onChange(identity as Chosen<Extra, HasAll>);
    }
  };

  return (
    <PillToggle
      tabs={tabs}
      value={selectedHidden ? More : selectedSport}
      onChange={handleChange}
      textStyle={props.textStyle}
      ignoreFirstButtonStyles={props.ignoreFirstButtonStyles}
      style={[styles.bar, gray0Border, props.style]}
    />
  );
});

const styles = StyleSheet.create({ bar: { borderBottomWidth: 1 } });
