/*
 * Shows the label of the selected option in a line or a button and, when pressed, waits for a
 * modal chooser to be answered. The selection belongs to the caller: a confirmed choice goes out
 * through `onChange`, and the field shows it only when `selectedValue` comes back changed. Since
 * the chooser can stay open across renders, the answer is weighed against the newest props and not
 * those of the press.
 */
import { observer } from 'mobx-react';
import { useContext, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { AppConfig } from '@/core/AppConfig';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { type MenuOption, reportedBy } from '@/ui/menus/MenuOption';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface Choice<Value> {
  value: Value;
  /** From a press on the control in an option's row. */
  controlValue?: unknown;
}

export interface SelectorProps<Value> {
  options?: readonly MenuOption<Value>[] | null;
  selectedValue?: Value | null;
  onChange: (choice: Choice<Value>) => unknown;
  /** Shown while no option is the selected one. */
  emptyText?: string;
  /** Takes the press, in place of the chooser, while nothing is selected. */
  onEmptyPress?: () => unknown;
  /** Makes the chooser an accordion. */
  categories?: readonly string[] | null;
  /** Makes the chooser a wheel, in the phone editions. */
  wheel?: boolean;
  menuHeader?: string;
  menuDescription?: string;
  /** A caption at the end of the line. */
  label?: string;
  labelIcon?: IconName;
  type?: TextType;
  centered?: boolean;
  /** Filled and rounded, not an underlined line. */
  asButton?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

function openChooser<Value>(options: readonly MenuOption<Value>[], props: SelectorProps<Value>) {
  const { selectedValue, categories, wheel, menuHeader: header, menuDescription: description } = props;
  const { Modals } = ModalStore;
  // Categories win over `wheel`, and the wheel falls back to the menu on the web. Of the header
  // and description, the accordion gets neither and the wheel only the header.
  if (categories) return Modals.AccordionMenu({ selectedValue, options, categories });
  if (wheel && !AppConfig.IsWeb) return Modals.WheelPicker({ selectedValue, options, header });
  return Modals.Menu({ selectedValue, options, description, header });
}

/** The drop-down field: it shows the selected option, and a press opens a chooser. */
export const Selector = observer(function Selector<Value>(props: SelectorProps<Value>) {
  const { options, selectedValue, onEmptyPress, label, labelIcon, asButton, isDisabled } = props;
  const theme = useContext(ThemeContext);
  // `handlePress` keeps the props of its own render through the wait, so the newest ones are
  // handed to it by reference.
  const latest = useRef(props);
  latest.current = props;
  const chosen = options?.find((option) => reportedBy(option) === selectedValue);
  const isPlus = !chosen && onEmptyPress;

  const handlePress = async () => {
    // Without a list the press does nothing, not even `onEmptyPress`.
    if (!options) return;
    if (!selectedValue && onEmptyPress) return void onEmptyPress();
    const result = await openChooser(options, props);
    if (!result.confirmed) return;
    const { value, controlValue } = result as Choice<Value>;
    // The selection may have moved while the chooser was open.
    const now = latest.current;
    // Opened at 1 and moved to 2 meanwhile, a pick of 2 reports nothing and a pick of 1 is
    // reported. A press on an option's control counts even on the selected one, and `!= null` lets
    // a control's `false` or 0 through.
    if (value !== now.selectedValue || controlValue != null) now.onChange({ value, controlValue });
  };

  return (
    <KivoTouchable
      isDisabled={isDisabled}
      hitSlop={asButton ? StyleConstants.DefaultVerticalHitSlop : null}
      onPress={handlePress}
      style={[
        styles.line,
        asButton ? [styles.button, theme.primaryBackground] : ThemeStore.LightBottomBorderStyle,
        props.style,
      ]}
    >
      <KivoText
        bold
        type={props.type ?? 'bigBody'}
        centered={props.centered}
        color={isDisabled ? 'default' : asButton ? 'onPrimary' : 'primary'}
        numberOfLines={asButton ? 1 : 2}
        style={styles.chosen}
      >
        {chosen?.label || props.emptyText || 'Select...'}
      </KivoText>
      {!isDisabled && (
        <Icon
          name={isPlus ? 'plus' : 'caretDown'}
          size={14}
          fill={asButton ? theme.textOnPrimaryColor : theme.primaryColor}
          style={isPlus ? styles.plus : styles.caret}
        />
      )}
      {label ? (
        <View style={styles.caption}>
          {labelIcon && <Icon name={labelIcon} size={12} fill={theme.secondaryTextColor} />}
          <KivoText color="secondary" style={styles.captionText}>
            {label}
          </KivoText>
        </View>
      ) : null}
    </KivoTouchable>
  );
});

/**
 * `button` follows `line` in the style list, so its height of 32 replaces the 40. The automatic
 * margin of `caption` pushes it to the end of the line.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
  button: { height: 32, borderRadius: 16 },
  chosen: { flexShrink: 1 },
  caret: { marginLeft: 4, marginBottom: 2 },
  plus: { marginLeft: 4 },
  caption: { ...StyleConstants.Row, marginLeft: 'auto', paddingLeft: 8 },
  captionText: { marginLeft: 4 },
});
