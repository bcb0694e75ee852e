/** For what happens by itself: a failure is printed, as in a route, and ends nothing else. */
export function carryOn(what: string, act: () => void): void {
  try {
    act();
  } catch (error) {
    console.error(`${what} failed:`, error);
  }
}
