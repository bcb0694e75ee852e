/*
 * Draws one row of a menu and reports presses on it. The row works out the value it stands for
 * once, then hands its whole set of props to the parts that draw the start and the end of the
 * line. A press on the row passes on that value alone, while a press on the second control adds
 * the control's own value. What the handler returns goes back to the touchable, so a promise can
 * reach it. Colours come from the theme context inside the parts, not through props.
 */
import { memo, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotBadge } from '@/ui/badges/DotBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type MenuOption, type MenuRow, type OnChoose, reportedBy } from './MenuOption';

/** Of an option without a description. */
export const MenuRowHeight = 44;

/**
 * The option's fields and the handler lie flat in one object, so a menu can spread an option over
 * its own defaults. A field that an option holds as undefined still replaces the default:
 * `hasChevron: undefined` hides a chevron the menu asked for.
 */
type MenuItemProps<Value> = MenuOption<Value> & { onConfirm: OnChoose<Value> };

/** One row of a menu. A promise from `onConfirm` keeps it busy. */
export const MenuItem = memo(function MenuItem<Value>(props: MenuItemProps<Value>) {
  // `isCheckbox` decides the role and also which state is announced. A checkbox without
  // `isSelected` counts as unchecked, but a plain row leaves the state out, which is how a menu
  // without a selection differs from one where this row is not selected.
  const { description, controlParams, isCheckbox, isSelected, isLoading, rowSize, style, onConfirm } = props;
  // The value wins over the id here. `{ id: 7 }` reports 7, and `{ id: null, value: null }`
  // reports null.
  const value = reportedBy<Value>(props);
  return (
    <KivoTouchable
      role={isCheckbox ? 'checkbox' : 'menuitem'}
      aria-label={props['aria-label']}
      aria-checked={isCheckbox ? Boolean(isSelected) : undefined}
      aria-selected={isCheckbox ? undefined : isSelected}
      hitSlop={null}
      isDisabled={isLoading}
      onPress={() => onConfirm(value)}
      style={[styles.row, style]}
    >
      <View style={[StyleConstants.Row, rowSize === 'sm' ? styles.smallLine : styles.line]}>
        <Title {...props} />
        <Marks {...props} />
        {controlParams && (
          <Control {...controlParams} onPress={() => onConfirm(value, controlParams.controlValue)} />
        )}
        {isLoading && <Spinner style={styles.mark} />}
      </View>
      {description ? (
        <KivoText type="label" color="secondary" numberOfLines={null} style={styles.description}>
          {description}
        </KivoText>
      ) : null}
    </KivoTouchable>
  );
}) as <Value>(props: MenuItemProps<Value>) => ReactNode;

function Title(row: MenuRow) {
  const { primaryColor, backgroundBorder } = useContext(ThemeContext);
  // A selected row takes the primary colour even if it has a `labelColor` of its own.
  const isPrimary = row.isSelected || row.isPrimaryColor;
  // At most one picture is drawn. An empty `imageSource` falls through to the small one, as null
  // does.
  const picture = row.imageSource || row.imageSourceSmall;
  // A fill given by the row wins even when the row is selected. Otherwise the icon follows the
  // label into the primary colour.
  const fill = row.iconFill || (isPrimary ? primaryColor : undefined);
  return (
    <>
      {picture ? <KivoImage source={picture} size={20} style={styles.leading} /> : null}
      {row.icon ? <Icon name={row.icon} size={18} fill={fill} style={styles.leading} /> : null}
      <KivoText
        type="heading4"
        bold
        color={isPrimary ? 'primary' : row.labelColor}
        numberOfLines={2}
        style={styles.label}
      >
        {row.label || row.name}
      </KivoText>
      {row.isBadged && <DotBadge border={backgroundBorder} style={styles.dot} />}
    </>
  );
}

/**
 * A selected row gets a checkmark, but a checkbox row draws its box in both states and no
 * checkmark. The detail appears either as a badge or as plain text, never as both.
 */
function Marks(row: MenuRow) {
  const { primaryColor, primaryBackground } = useContext(ThemeContext);
  const { isSelected, isCheckbox, color, detail, isDetailBadge, chevronIcon = 'caretRight' } = row;
  return (
    <>
      {isSelected && !isCheckbox && (
        <Icon name="checkmark" size={18} fill={primaryColor} style={styles.mark} />
      )}
      {isCheckbox && <Checkbox isSelected={isSelected} style={styles.mark} />}
      {color ? <View style={[styles.mark, styles.swatch, { backgroundColor: color }]} /> : null}
      {detail && isDetailBadge ? (
        <View style={[styles.detail, styles.badge, primaryBackground]}>
          <KivoText type="timestamp" color="onPrimary" bold uppercase>
            {detail}
          </KivoText>
        </View>
      ) : null}
      {detail && !isDetailBadge ? (
        <KivoText type="heading4" color="secondary" style={styles.detail}>
          {detail}
        </KivoText>
      ) : null}
      {row.hasChevron && <Icon name={chevronIcon} size={22} fill={row.iconFill} style={styles.mark} />}
      {row.image ? <KivoImage source={row.image} width={96} height={24} resizeMode="cover" /> : null}
    </>
  );
}

/**
 * With both a name and a label, the icon and the text are drawn side by side and share one
 * handler, so they report the same thing.
 */
function Control(props: NonNullable<MenuRow['controlParams']> & { onPress: () => unknown }) {
  // `controlValue` is taken out so that it does not reach the icon button with the spread. The
  // caller has already bound it into `onPress`. An `aria-label` left in `button` replaces the one
  // made from the label or the name.
  const { name, label, controlValue: _reported, onPress, ...button } = props;
  const { primaryColor } = useContext(ThemeContext);
  return (
    <>
      {name && (
        <TouchableIcon
          aria-label={label || name}
          {...button}
          name={name}
          fill={primaryColor}
          onPress={onPress}
          style={styles.controlIcon}
        />
      )}
      {label ? <TextButton text={label} size="lg" onPress={onPress} style={styles.mark} /> : null}
    </>
  );
}

/**
 * Must stand before the styles, which read it while the module loads. The components above use the
 * styles only when they render, so they can come first.
 */
const { ScreenPadding, ButtonBorderRadius } = StyleConstants;

/**
 * Lines have a minimum height, not a fixed one, so a label of two lines can make the row grow. The
 * negative `top` of the description pulls it up over the label's lower margin of 8.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: ScreenPadding, justifyContent: 'center' },
  line: { minHeight: MenuRowHeight },
  smallLine: { minHeight: 40 },
  leading: { marginRight: ScreenPadding },
  dot: { left: 15, top: 9 },
  label: { flex: 1, fontSize: 18, marginVertical: 8 },
  mark: { marginLeft: 8 },
  swatch: { width: 18, height: 18, borderRadius: 9 },
  // However long it is, the label keeps some room.
  detail: { marginLeft: 8, maxWidth: '60%' },
  badge: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: ButtonBorderRadius },
  controlIcon: { height: 48, marginLeft: ScreenPadding },
  description: { top: -8, paddingBottom: 8 },
});
