const digit = /\p{Nd}/u;

/** Each region's ten digits stand side by side in Unicode, from its 0 on. */
function valueOfDigit(sign: string): string {
  const code = sign.codePointAt(0) as number;
  let value = 0;
  while (digit.test(String.fromCodePoint(code - value - 1))) value += 1;
  return String(value % 10);
}

/** The digits of what was typed as 0 to 9: a phone's number pad has those of its region, such as ٣ or ३. */
export const digitsOf = (text: string): string =>
  text.replace(/\P{Nd}/gu, '').replace(/\p{Nd}/gu, valueOfDigit);
