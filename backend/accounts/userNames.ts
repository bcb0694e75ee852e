/**
 * A letter, digit or emoji, or one of the few other signs that a link holds as they are. None that cannot be seen, nor
 * the one emoji that begins with a "#", where a link's path ends.
 */
const signs = /^(?:[\p{RGI_Emoji}--\q{#️⃣}]|[[\p{L}\p{M}\p{N}._\-]--\p{Default_Ignorable_Code_Point}])+$/v;

/** Never an e-mail address or a phone number, by which people sign in too. */
export const isUserName = (name: string) =>
  name.length >= 2 &&
  name.length <= 30 &&
  signs.test(name) &&
  !/^[\p{Nd}.]+$/u.test(name) &&
  name === name.normalize();
