import { action, observable } from 'mobx';
import { Animated, Keyboard, type KeyboardEvent } from 'react-native';
import { PlatformInfo } from '@/core/PlatformInfo';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The software keyboard. Browsers do not tell of theirs. */
class KeyboardStoreClass {
  @observable accessor keyboardIsActive = false;
  /** What it covers above the bottom inset. On iOS it slides with the keyboard; Android tells when it is up. */
  readonly KeyboardValue = new Animated.Value(0);

  constructor() {
    if (PlatformInfo.IsIOS) {
      Keyboard.addListener('keyboardWillShow', this.handleShow);
      Keyboard.addListener('keyboardWillHide', this.handleHide);
    } else if (PlatformInfo.IsAndroid) {
      Keyboard.addListener('keyboardDidShow', this.handleShow);
      Keyboard.addListener('keyboardDidHide', this.handleHide);
    }
  }

  private handleShow = action(({ endCoordinates: { height }, duration }: KeyboardEvent) => {
    this.keyboardIsActive = true;
    // Android leaves the inset out by itself.
    const covered = PlatformInfo.IsAndroid ? height : height - WindowStore.insets.bottom;
    Animated.timing(this.KeyboardValue, {
      // A keyboard that floats covers less than the inset.
      toValue: Math.max(0, covered),
      duration,
      easing: StyleConstants.Easing1,
      // It sizes a layout, which the native driver cannot.
      useNativeDriver: false,
    }).start();
  });

  private handleHide = action(() => {
    this.keyboardIsActive = false;
    this.KeyboardValue.setValue(0);
  });

  Dismiss() {
    Keyboard.dismiss();
  }
}

export const KeyboardStore = new KeyboardStoreClass();
