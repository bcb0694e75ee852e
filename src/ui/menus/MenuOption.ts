import type { StyleProp, ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { IconName } from '@/constants/IconName';
import type { EntityLink } from '@/navigation/Navigation';
import type { TextColor } from '@/ui/theme/ThemeStore';

/** A second thing to press in a row: an icon, a text, or both. */
interface MenuControl {
  name?: IconName;
  label?: string;
  /** Reported beside the row's value. */
  controlValue?: unknown;
  isDisabled?: boolean;
  isLoading?: boolean;
  'aria-label'?: string;
}

/** All that a row of a menu can show. */
export interface MenuRow {
  label?: string | null;
  /** Stands in for an empty label. */
  name?: string | null;
  /** For a row without text. */
  'aria-label'?: string;
  labelColor?: TextColor;
  description?: string | null;
  icon?: IconName | null;
  /** Of the icon and the chevron. */
  iconFill?: string;
  /** A dot over the icon. */
  isBadged?: boolean;
  /** A small picture before the label. */
  imageSource?: string | null;
  imageSourceSmall?: string | null;
  /** A wide picture at the end. */
  image?: string | null;
  detail?: string | null;
  isDetailBadge?: boolean;
  /** A swatch at the end. */
  color?: string;
  hasChevron?: boolean;
  chevronIcon?: IconName;
  controlParams?: MenuControl;
  isPrimaryColor?: boolean;
  isCheckbox?: boolean;
  isSelected?: boolean;
  isLoading?: boolean;
  rowSize?: 'sm';
  style?: StyleProp<ViewStyle>;
}

/** An option has a value or an id. Beware of 0, false and '': they count as none, so give them as the id too. */
export type MenuOption<Value = unknown> = MenuRow & {
  /** A divider follows. */
  isLastOfSection?: boolean;
  /** What it opens in a menu of entities. */
  entityParams?: EntityLink;
  /** Where an accordion lists it. */
  category?: string;
} & ({ value: Value; id?: Id | boolean | null } | { value?: undefined; id: Value & Id });

/** `controlValue` comes only from a press on the row's control. */
export type OnChoose<Value> = (value: Value, controlValue?: unknown) => unknown;

/** What an option is marked by. */
export const identityOf = (option: MenuOption): unknown => option.id || option.value;

/** What an option reports when it is chosen. */
export const reportedBy = <Value>(option: MenuOption<Value>) => (option.value || option.id) as Value;

/** A value may be a whole record, which makes no key. */
export function keyOf(option: MenuOption, index: number) {
  const identity = identityOf(option);
  return identity && typeof identity !== 'object' ? String(identity) : `#${index}`;
}
