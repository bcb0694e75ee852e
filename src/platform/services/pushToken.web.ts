/** The service sends no notifications to browsers. */
export async function requestPushToken(): Promise<string | null> {
  return null;
}
