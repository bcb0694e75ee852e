/** The page has its colour from the start; there is no picture to take away. */
export function keepSplashScreen() {}

export function hideSplashScreen() {}
