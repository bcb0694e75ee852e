/** On phones a pan takes the touch away from the button that it began on. */
export function ignoreClicksAfterDrags() {}

export function ignoreNextClick() {}
