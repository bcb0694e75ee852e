/** Neither a space nor a sign without a picture, such as those that join the parts of an emoji. */
const visible = /[^\s\u2800\p{Default_Ignorable_Code_Point}]/u;

/** What a person has written, without blanks at its ends: empty if there is nothing to be seen in it. */
export const visibleText = (text: string | null | undefined): string =>
  text && visible.test(text) ? text.trim() : '';
