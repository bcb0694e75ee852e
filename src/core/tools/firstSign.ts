/** A flag's two letters, or a sign with all that is joined to it: accents, the colour of a skin, a whole family. */
const sign =
  /^(?:\p{Regional_Indicator}{2}|.(?:\u200D.|[\p{M}\p{Emoji_Modifier}\p{Default_Ignorable_Code_Point}])*)/su;

/** What a reader takes for the first letter of a name. */
export const firstSign = (text: string): string => sign.exec(text)?.[0] ?? '';
