/** A page cannot open the browser's settings. */
export async function openAppSettings() {}
