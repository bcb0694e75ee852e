/** On phones there is a screen reader's swipe. */
export function stepByArrowKeys() {}
