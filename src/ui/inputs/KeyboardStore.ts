import { action, observable } from 'mobx';
import { Animated, Keyboard, type KeyboardEvent } from 'react-native';
import { PlatformInfo } from '@/core/PlatformInfo';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The software keyboard. Browsers do not tell of theirs. */
class KeyboardStoreClass {
  @observable accessor keyboardHeight = 0;
  @observable accessor keyboardIsActive = false;
  /** On iOS it slides with the keyboard, above the bottom inset. */
  readonly KeyboardValue = new Animated.Value(0);

  constructor() {
    if (PlatformInfo.IsIOS) {
      Keyboard.addListener('keyboardWillShow', this.handleSlideIn);
      Keyboard.addListener('keyboardWillHide', this.handleHide);
    } else if (PlatformInfo.IsAndroid) {
      Keyboard.addListener('keyboardDidShow', this.handleShow);
      Keyboard.addListener('keyboardDidHide', this.handleHide);
    }
  }

  private handleSlideIn = (event: KeyboardEvent) => {
    this.handleShow(event);
    Animated.timing(this.KeyboardValue, {
      toValue: event.endCoordinates.height - WindowStore.insets.bottom,
      duration: event.duration,
      easing: StyleConstants.Easing1,
      // It sizes a layout, which the native driver cannot.
      useNativeDriver: false,
    }).start();
  };

  private handleShow = action((event: KeyboardEvent) => {
    this.keyboardHeight = event.endCoordinates.height;
    this.keyboardIsActive = true;
  });

  private handleHide = action(() => {
    this.keyboardIsActive = false;
    this.KeyboardValue.setValue(0);
    this.keyboardHeight = 0;
  });

  Dismiss() {
    Keyboard.dismiss();
  }
}

export const KeyboardStore = new KeyboardStoreClass();
