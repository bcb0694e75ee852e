/**
 * While a word is being composed, as in Japanese, the keys are for that. In Safari the one that ends it comes after the
 * end, and has only its code to tell.
 */
export const isComposing = ({ isComposing, keyCode }: Partial<KeyboardEvent>) =>
  isComposing || keyCode === 229;
