import { Platform } from 'react-native';
import { KivoVersion, ServerHeaders } from '@/constants/SharedConstants';
import { PlatformInfo } from '@/core/PlatformInfo';
import { TimeStore } from '@/core/stores/TimeStore';
import { currentSignal } from './cancellable';
import { isRefusal, RequestError, UnconfirmedError } from './RequestError';
import { withoutNulls } from './tools/withoutNulls';

export interface HttpRequestOptions {
  params?: Record<string, unknown>;
  /** `false` leaves the header to the browser, which alone knows the form's boundary. */
  contentType?: string | false;
  data?: unknown;
  headers?: Record<string, string>;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Reaches the server even when the user closes the page meanwhile. */
  keepalive?: boolean;
  /** It moves Zib, karma or cards: without an answer it fails with an `UnconfirmedError`, which tells the user to look. */
  isPayment?: boolean;
}

const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (char) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`);

export function queryString(params: Record<string, unknown>): string {
  return Object.keys(params)
    .sort()
    .map((key) => {
      const value = params[key];
      return [key, typeof value === 'object' && value !== null ? JSON.stringify(value) : value] as const;
    })
    .filter(([, value]) => value !== null && value !== undefined && value !== '')
    .map(([key, value]) => `${encode(key)}=${encode(String(value))}`)
    .join('&');
}

/**
 * How long an answer may take: a phone waits for good on a connection that has died without a word. A change has longer,
 * for one that is given up may have been made all the same, and a picture takes long to send.
 */
const limitMs = (method: string, isForm: boolean) => (isForm ? 120_000 : method === 'GET' ? 30_000 : 60_000);

/** Ends with either. Browsers have had a call of their own for this only since 2024. */
function firstOf(...signals: (AbortSignal | undefined)[]) {
  const controller = new AbortController();
  for (const signal of signals) signal?.addEventListener('abort', () => controller.abort(signal.reason));
  return controller.signal;
}

/**
 * The one road to the backend. Everything up to the call of `fetch` happens at once, so that a request
 * carries the headers of the moment it was made, whatever account is signed in a tick later.
 */
export async function HttpRequest<T>(url: string, options: HttpRequestOptions = {}): Promise<T> {
  const {
    params,
    contentType = 'application/json',
    data = {},
    method = 'GET',
    keepalive,
    isPayment,
  } = options;
  const headers: Record<string, string> = {
    'Content-Type': contentType || '',
    Accept: 'application/json',
    [ServerHeaders.KivoDeviceType]: PlatformInfo.Type,
    [ServerHeaders.KivoDeviceName]: PlatformInfo.Name,
    [ServerHeaders.KivoDeviceUuid]: PlatformInfo.Uuid,
    [ServerHeaders.KivoVersion]: KivoVersion,
    ...options.headers,
  };
  // Kept answers are not used unasked. Phones know only the header, for which browsers would need the server's leave.
  if (Platform.OS !== 'web') headers['Cache-Control'] = 'no-cache';
  else if (!contentType) delete headers['Content-Type'];

  const isForm = !contentType || contentType === 'multipart/form-data';
  const body = isForm ? (data as FormData) : method === 'GET' ? undefined : JSON.stringify(data);
  const query = params ? queryString(params) : '';

  const cancelled = method === 'GET' ? currentSignal() : undefined;
  const askedAt = Date.now();
  try {
    const response = await fetch(query ? `${url}?${query}` : url, {
      method,
      cache: 'no-cache',
      headers,
      body,
      keepalive,
      signal: firstOf(AbortSignal.timeout(limitMs(method, isForm)), cancelled),
    });
    TimeStore.FollowServer(response.headers, askedAt);
    const answer = await response.json();
    if (!response.ok) throw new RequestError(answer?.statusCode, answer?.message);
    return withoutNulls(answer);
  } catch (error) {
    // Whoever called it off is gone: nobody is to be told, and nothing to be tried again.
    if (cancelled?.aborted) await new Promise(() => {});
    throw isPayment && !isRefusal(error) ? new UnconfirmedError(error) : error;
  }
}
