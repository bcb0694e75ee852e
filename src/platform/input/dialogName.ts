import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones do not announce a modal: their screen readers go on to what is in it. */
export function useDialogName(_ref: RefObject<ViewInstance | null>, _name?: string) {}
