import type { TextInputInstance, TextStyle } from 'react-native';

/** Phones size a field of several lines themselves. */
export function fitToText(_field: TextInputInstance | null) {}

/** The style of a field that is given to `fitToText`. */
export const fittedField: TextStyle = {};

export function placeCaret(field: TextInputInstance | null, position: number) {
  field?.setSelection(position, position);
}

/** Props for a view whose presses leave the focus in the field, as all presses do on a phone. */
export const keepsFocus = {};

/** Takes off what the platform draws around a field. */
export const bareField: TextStyle = {};
