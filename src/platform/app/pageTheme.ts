/** On phones nothing of the page shows outside the app. */
export function setPageTheme(_background: string, _isLight: boolean) {}
