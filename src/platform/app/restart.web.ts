export function restartApp() {
  window.location.reload();
}

/** A page keeps its address, and shows the same again. */
export const hasRestarted = async () => false;
