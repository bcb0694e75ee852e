export function restartApp() {
  window.location.reload();
}
