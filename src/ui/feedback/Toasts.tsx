/*
 * Draws the current toasts in one absolutely placed box. List and removal come from the store
 * unless the props replace them, and as an observer it draws again when the store data it reads
 * changes. Records marked as tips go to Tip, the others to Toast with the removal callback.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { type Toast as ToastRecord, ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Tip } from './Tip';
import { Toast } from './Toast';

interface ToastsProps {
  toasts?: readonly ToastRecord[];
  onRemove?: (id: number) => void;
  /** Places the overlay; at the top of the screen without it. */
  style?: StyleProp<ViewStyle>;
}

/** Above the tab bar, and a search bar or composer over it. */
const LowBottom = 188;

/**
 * With a bottom inset of 34, a low toast sits 34 + 188 = 222 points up. The 'auto' undoes the top
 * of 0 in the web style, which together with a bottom would stretch the box.
 */
const placeOf = ({ isLow }: ToastRecord) =>
  isLow
    ? ({ top: 'auto', bottom: WindowStore.insets.bottom + LowBottom } as const)
    : { top: WindowStore.insets.top + 8 };

const removeFromStore = (id: number) => ToastStore.Remove(id);

/** Floats above whatever screen is showing. */
export const Toasts = observer(function Toasts(props: ToastsProps) {
  const { toasts = ToastStore.toasts, onRemove = removeFromStore, style } = props;
  // The first toast sets the place for the whole list, so an empty one must leave before toasts[0]
  // is read.
  if (!toasts.length) return null;
  return (
    <View
      pointerEvents="box-none"
      style={[styles.overlay, AppConfig.IsWeb && styles.web, style ?? placeOf(toasts[0])]}
    >
      {toasts.map((toast) =>
        toast.isTip ? (
          <Tip key={toast.id} toast={toast} />
        ) : (
          <Toast key={toast.id} toast={toast} onRemove={onRemove} />
        ),
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    alignItems: 'center',
    left: StyleConstants.ScreenPadding,
    right: StyleConstants.ScreenPadding,
    zIndex: 100,
  },
  web: {
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: StyleConstants.ScreenPadding,
    justifyContent: 'center',
  },
});
