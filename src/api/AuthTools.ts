/**
 * Joins user id, device id and token, in this order, into one header value: first!d!t.
 */
export interface AuthInfo {
  userId: string;
  token: string;
  deviceId: string;
}

export class AuthTools {
  static readonly HeaderDelimiter = '!';

  static GetAuthHeaderFromInfo({ userId, deviceId, token }: AuthInfo): string {
    return [userId, deviceId, token].join(AuthTools.HeaderDelimiter);
  }
}
