import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { WindowStore } from '@/core/stores/WindowStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { HeaderTextDisplay } from '@/ui/text/HeaderTextDisplay';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type TextColor, ThemeStore } from '@/ui/theme/ThemeStore';

interface TextButtonBarProps {
  header?: string | null;
  headerDetail?: string | null;
  /** Shows the cancel button. */
  onCancel?: () => unknown;
  cancelText?: string;
  cancelTextColor?: TextColor;
  isCancelLoading?: boolean;
  /** Shows an icon in place of the cancel button. */
  onLeftPress?: () => unknown;
  leftIcon?: IconName;
  /** What a screen reader calls the icon. */
  leftLabel?: string;
  onConfirm?: () => unknown;
  onLongConfirm?: () => void;
  /** Null for no confirm button. */
  confirmText?: string | null;
  isDisabled?: boolean;
  isLoading?: boolean;
  /** Shows an icon in place of the confirm button. */
  onRightPress?: () => unknown;
  rightIcon?: IconName;
  rightIconFill?: string;
  rightLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** The header of a sheet or an editor. Its handlers are called without the event, so a modal's own fit as they are. */
export const TextButtonBar = observer(function TextButtonBar(props: TextButtonBarProps) {
  const { header, headerDetail, style } = props;
  const [left, right] = [renderLeft(props), renderRight(props)];
  return (
    <View style={[styles.bar, ThemeStore.ScreenHeaderStyle, WindowStore.TopInsetPadding, style]}>
      <View style={styles.row}>
        <View style={left ? styles.slot : styles.emptySlot}>{left}</View>
        {header ? <HeaderTextDisplay label={header} detail={headerDetail} style={styles.title} /> : null}
        <View style={right ? [styles.slot, styles.rightSlot] : styles.emptySlot}>{right}</View>
      </View>
    </View>
  );
});

function renderLeft(props: TextButtonBarProps) {
  const { onLeftPress, leftIcon = 'question', leftLabel = 'Help' } = props;
  const { onCancel, cancelText = 'Cancel', cancelTextColor = 'secondary', isCancelLoading } = props;
  if (onLeftPress) return renderIcon(leftIcon, leftLabel, onLeftPress);
  if (!onCancel) return null;
  return (
    <TextButton
      text={cancelText}
      size="lg"
      color={cancelTextColor}
      isLoading={isCancelLoading}
      onPress={() => onCancel()}
      style={styles.button}
    />
  );
}

function renderRight(props: TextButtonBarProps) {
  const { onRightPress, rightIcon = 'ellipsis', rightLabel = 'More', rightIconFill } = props;
  const { onConfirm, onLongConfirm, confirmText = 'Done', isDisabled, isLoading } = props;
  if (onRightPress) return renderIcon(rightIcon, rightLabel, onRightPress, rightIconFill);
  if (!confirmText) return null;
  return (
    <TextButton
      text={confirmText}
      size="lg"
      isDisabled={isDisabled || isLoading}
      onPress={() => onConfirm?.()}
      onLongPress={onLongConfirm && (() => onLongConfirm())}
      style={styles.button}
    />
  );
}

function renderIcon(name: IconName, label: string, onPress: () => unknown, fill = ThemeStore.Colors.Primary) {
  return (
    <TouchableIcon
      name={name}
      size={18}
      fill={fill}
      aria-label={label}
      onPress={() => onPress()}
      style={styles.button}
    />
  );
}

const SlotWidth = 92;

const styles = StyleSheet.create({
  bar: { zIndex: 10 },
  row: { ...StyleConstants.Row, height: 40, justifyContent: 'space-between' },
  // Both are as wide, so that the title is centred whatever they hold.
  slot: { width: SlotWidth, flexDirection: 'row' },
  /** Takes only what a long title leaves. */
  emptySlot: { flexBasis: 0, flexGrow: 1000, maxWidth: SlotWidth },
  rightSlot: { justifyContent: 'flex-end' },
  title: { flexGrow: 1, flexShrink: 1 },
  button: { height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
});
