import type { NavigationAction } from '@react-navigation/core';

/**
 * What every modal is given, besides the props of its opener. A modal's props extend this, and its opener in
 * `ModalStore.Modals` is typed from them: it takes the rest, and is answered with `Values`.
 */
export interface ModalProps<Values = void> {
  onClose: () => void;
  onCancel: () => void;
  /** Answers the opener with these values and closes. */
  onConfirm: (values: Values) => void;
  isSheet: boolean;
  isDrawer: boolean;
  navigation: {
    dispatch(action: NavigationAction): void;
    getState(): { key: string };
    addListener(event: 'focus' | 'blur', listener: () => void): () => void;
  };
}
