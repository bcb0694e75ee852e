import { StackActions } from '@react-navigation/core';
import { when } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { AnyComponent } from '@/navigation/AnyComponent';
import type { ModalName } from '@/navigation/modals/ModalCatalogue';
import { type ModalRouteParams, ModalStore } from '@/navigation/modals/ModalStore';
import { ModalTypes } from '@/navigation/modals/ModalTypes';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { ModalContext } from '@/ui/ModalContext';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ModalRegistry } from './tables/ModalRegistry';

interface ModalHostProps {
  route: { key: string; params: ModalRouteParams };
  navigation: ModalProps['navigation'];
}

/** Their props were checked where they were opened. */
const components: Partial<Record<ModalName, AnyComponent>> = ModalRegistry;

/** Confirmations that ask for a typed phrase need the keyboard although others do not. */
function asksForPhrase(props: { confirmationPhrase?: string; returnConfirmationPhrase?: boolean } = {}) {
  return Boolean(props.confirmationPhrase || props.returnConfirmationPhrase);
}

/** What stays free above the highest drawer, and above one that the keyboard pushes up. */
const RoomAboveDrawer = 50;
const RoomAboveKeyboard = 80;

/** The root route that draws any catalogued modal, and ends it through the modal store. */
export const Modal = observer(function Modal({ route, navigation }: ModalHostProps) {
  const { key, modal, modalType } = route.params;
  const props = route.params.props.value;
  const isSheet = modalType === ModalTypes.Sheet;
  const isDrawer = modalType === ModalTypes.Drawer;
  const isFull = isSheet || modalType === ModalTypes.Overlay;
  const insets = isFull ? WindowStore.VerticalInsetPadding : WindowStore.BottomInsetPadding;
  const needsKeyboard = modal.KeyboardAware || asksForPhrase(props);
  const Component = components[modal.Name];

  useEffect(() => HapticFeedbackTools.LightImpact(), []);

  const onClose = () => {
    const { key: target } = navigation.getState();
    // Named, since a plain pop takes whatever lies on top by now.
    navigation.dispatch({ ...StackActions.pop(), source: route.key, target });
  };
  const onConfirm = (values?: object) => {
    ModalStore.Confirm(key, values);
    onClose();
  };
  // Its opener may be answered without a press here, even before it was drawn.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the route stays the same.
  useEffect(() => when(() => !ModalStore.modalKeys.includes(key), onClose), []);

  // What can be scrolled or squeezed makes room: a field at the end of a tall drawer stays in view too.
  const drawerHeight =
    needsKeyboard && KeyboardStore.keyboardIsActive
      ? Animated.subtract(
          WindowStore.Height - WindowStore.insets.bottom - RoomAboveKeyboard,
          KeyboardStore.KeyboardValue,
        )
      : WindowStore.Height - WindowStore.insets.top - RoomAboveDrawer;
  const maxHeight = isDrawer ? drawerHeight : undefined;

  return (
    <View style={[isFull && styles.full, modal.Bounded && insets]}>
      {isDrawer && (
        <View
          pointerEvents="none"
          style={[styles.notch, ThemeStore.Backgrounds[ThemeStore.IsLight ? 'Gray1' : 'Gray7']]}
        />
      )}
      <Animated.View style={[isFull && styles.full, { maxHeight }]}>
        {Component && (
          <ModalContext value={key}>
            <Component
              onClose={onClose}
              onCancel={onClose}
              onConfirm={onConfirm}
              isSheet={isSheet}
              isDrawer={isDrawer}
              navigation={navigation}
              {...props}
            />
          </ModalContext>
        )}
      </Animated.View>
      {isDrawer && <View style={[styles.below, ThemeStore.Backgrounds.Background]} />}
      {/* Drawers see to the inset themselves. */}
      {needsKeyboard && <KeyboardSpacer isAboveInset={modal.Bounded || isDrawer} />}
      {modal.HasCloseButton && (
        <TouchableIcon
          name="close"
          fill={ThemeStore.Colors.TextOnPrimary}
          onPress={onClose}
          aria-label="Close"
          style={[
            styles.close,
            { bottom: WindowStore.insets.bottom + 8 },
            ThemeStore.Backgrounds.Primary,
            StyleConstants.BottomShadow3,
          ]}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  full: { flex: 1 },
  notch: {
    position: 'absolute',
    top: -16,
    alignSelf: 'center',
    width: 32,
    height: 4,
    borderRadius: 2,
    zIndex: 20,
  },
  /** Shows under a drawer that is dragged up. */
  below: { position: 'absolute', top: '100%', left: 0, right: 0, height: 2000, zIndex: -1 },
  close: {
    position: 'absolute',
    alignSelf: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    zIndex: 10,
  },
});
