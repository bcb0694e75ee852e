/*
 * Gives the API classes their requests. The four verbs set the method and pass on to `Request`,
 * which adds the store's address and headers and calls `HttpRequest`. The account is kept in the
 * store, so setting or clearing it through one class changes it for all that share the store.
 */
import { invariant } from '@/core/tools/invariant';
import type { AuthInfo } from './AuthTools';
import type { DalStore } from './DalStore';
import { HttpRequest, type HttpRequestOptions } from './HttpRequest';
import type { ApiPath } from './path';

type CallOptions = Omit<HttpRequestOptions, 'method'>;

/** What every API class stands on. Operations are bound functions: callers keep them in tables. */
export abstract class DalBase {
  private readonly store: DalStore;

  constructor(store: DalStore) {
    invariant(store, 'store is required');
    this.store = store;
  }

  Get<T>(path: ApiPath, options?: CallOptions) {
    return this.Request<T>(path, { ...options, method: 'GET' });
  }

  Post<T>(path: ApiPath, options?: CallOptions) {
    return this.Request<T>(path, { ...options, method: 'POST' });
  }

  Put<T>(path: ApiPath, options?: CallOptions) {
    return this.Request<T>(path, { ...options, method: 'PUT' });
  }

  Delete<T>(path: ApiPath, options?: CallOptions) {
    return this.Request<T>(path, { ...options, method: 'DELETE' });
  }

  /**
   * The headers are read at the call, before anything is awaited: a later change of account does
   * not touch this request, and `DalStore.Bind` depends on that. Headers in the options come last
   * and win over the store's.
   */
  Request<T>(path: ApiPath, options: HttpRequestOptions): Promise<T> {
    const url = `${this.store.Url}${path.startsWith('/') ? '' : '/'}${path}`;
    return HttpRequest<T>(url, { ...options, headers: { ...this.store.Headers, ...options.headers } });
  }

  SetAuthInfo(authInfo: AuthInfo) {
    this.store.SetAuthInfo(authInfo);
  }

  ClearAuthInfo() {
    this.store.ClearAuthInfo();
  }

  get HasAuthInfo() {
    return this.store.HasAuthInfo;
  }

  get UserId() {
    return this.store.UserId;
  }

  get Headers() {
    return this.store.Headers;
  }

  get Url() {
    return this.store.Url;
  }
}
