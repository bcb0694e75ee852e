import { inSmallLetters, textOf } from '../visibleText';

/**
 * Letters, digits, emojis, and the few other signs that a link holds as they are. None that cannot be seen, nor the one
 * emoji that begins with a "#", where a link's path ends; and no full stop or hyphen at the end, where it is the
 * sentence's.
 */
export const nameSigns =
  /(?:[\p{RGI_Emoji}--\q{#️⃣}]|[[\p{L}\p{M}\p{N}._\-]--\p{Default_Ignorable_Code_Point}])+(?<![.\-])/v;

const wholeName = new RegExp(`^${nameSigns.source}$`, 'v');

/** What `@all` stands for. */
export const everybody = 'all';

/** As it is kept: keyboards differ in how they write the same letter. */
export const toUserName = (sent: string | null | undefined) => textOf(sent).normalize();

/** Two names with the same one are one name. */
export const nameKeyOf = (sent: string | null | undefined) => inSmallLetters(textOf(sent));

/** Never an e-mail address or a phone number, by which people sign in too. */
export const isUserName = (name: string) =>
  name.length >= 2 &&
  name.length <= 30 &&
  wholeName.test(name) &&
  !/^[\p{Nd}.]+$/u.test(name) &&
  nameKeyOf(name) !== everybody;
