import { Refusal } from './server/Refusal';

/** Neither a space nor a sign without a picture, such as those that join the parts of an emoji. */
const visible = /[^\s\u2800\p{Default_Ignorable_Code_Point}]/u;

/** No field of the app takes as much. */
const longestText = 10_000;

/** A text as it was sent, empty if it is missing. Refuses what is none, or too long. */
export function textOf(sent: string | null | undefined, longest = longestText): string {
  const text = sent ?? '';
  if (typeof text !== 'string') throw new Refusal(400, 'That is not a text.');
  if (text.length > longest)
    throw new Refusal(400, `That is too long: ${longest.toLocaleString('en')} characters at most.`);
  return text;
}

/** What a person has written, without blanks at its ends: empty if there is nothing to be seen in it. */
export function visibleText(sent: string | null | undefined, longest?: number): string {
  const text = textOf(sent).trim();
  return visible.test(text) ? textOf(text, longest) : '';
}

/** For comparing. Keyboards differ in how they write the same letter, and "İ" would keep its dot as a sign of its own. */
export const inSmallLetters = (text: string) => text.normalize().toLowerCase().replaceAll('i\u0307', 'i');
