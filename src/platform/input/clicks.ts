/** On phones a touch belongs to what it began on, until a pan takes it away. */
export function keepClicksInPlace() {}

export function ignoreNextClick(_beyond?: number) {}
