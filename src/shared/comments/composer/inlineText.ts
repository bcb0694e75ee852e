import { InlineTriggerToType, type InlineTypes } from '@/constants/SharedConstants';

/** The part of a word that stands before the caret, and where it starts. */
interface ActiveInfo {
  word: string;
  index: number;
}

/** A mention or an emoji that is being typed; `value` is what follows its trigger. */
export interface InlineInfo {
  type: InlineTypes;
  value: string;
}

export interface TextSuggestion {
  text: string;
  index: number;
  addition: string;
  /** How many characters from `index` on it replaces. */
  prev?: number;
}

export function getActiveInfo(text: string, caret: number): ActiveInfo | null {
  if (!text) return null;
  const end = Math.min(caret, text.length);
  let index = end;
  while (index > 0 && !/\s/.test(text.charAt(index - 1))) index--;
  return { word: text.slice(index, end), index };
}

export function getInlineInfo(word = ''): InlineInfo | null {
  const type = InlineTriggerToType[word.charAt(0)];
  return type ? { type, value: word.slice(1) } : null;
}

/** The addition gets a space on each side, and the caret belongs behind the second. */
export function insertSuggestion({ text, index, addition, prev = 0 }: TextSuggestion) {
  const head = `${text.slice(0, index).trimEnd()} ${addition} `;
  return { text: head + text.slice(index + prev), caret: head.length };
}
