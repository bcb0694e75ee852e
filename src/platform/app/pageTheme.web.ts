/** What the browser draws itself: scroll bars, and the page around the app. */
export function setPageTheme(background: string, isLight: boolean) {
  const { style } = document.documentElement;
  style.background = background;
  style.colorScheme = isLight ? 'light' : 'dark';
}
