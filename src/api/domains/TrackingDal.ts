/*
 * Reports a path and its web host to the server with a single POST.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';

export class TrackingDal extends DalBase {
  /**
   * Destructuring `args` would let its `path` shadow the imported tag that builds the URL.
   */
  TrackWebActivity = async (args: { path: string; webHost: string }) =>
    this.Post<unknown>(path`/tracking/web`, { data: { path: args.path, webHost: args.webHost } });
}
