import type { TextInputInstance, TextStyle } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';

/** Most browsers can do it themselves. Measuring lays the page out twice more for every key. */
const fitsItself = globalThis.CSS?.supports?.('field-sizing', 'content');

/** Makes a field of several lines as high as its text, within the least and most height of its style. */
export function fitToText(field: TextInputInstance | null) {
  if (!field || fitsItself) return;
  const area = elementOf(field) as HTMLTextAreaElement;
  const { scrollTop } = area;
  // The content never measures less than the field: without this it would grow, but not shrink.
  area.style.height = '0';
  area.style.height = `${area.scrollHeight}px`;
  area.scrollTop = scrollTop;
}

/** The style of a field that is given to `fitToText`. */
export const fittedField = { fieldSizing: 'content' } as unknown as TextStyle;

export function placeCaret(field: TextInputInstance | null, position: number) {
  (elementOf(field) as HTMLTextAreaElement | null)?.setSelectionRange(position, position);
}

export const keepsFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

// The caret shows the focus; the browser's ring would be a rectangle in a rounded box.
export const bareField = {
  outlineStyle: 'none',
  minWidth: 0,
  scrollbarWidth: 'none',
} as unknown as TextStyle;
