import { once } from 'node:events';
import { type AddressInfo, connect, createServer } from 'node:net';
import { pipeline } from 'node:stream';
import { type Backend, type BackendOptions, startBackend } from '../../backend/startBackend';

export type Gateway = Awaited<ReturnType<typeof openGateway>>;

/** A browser learns once, at its start, where the usual addresses lead. Here backends come and go behind them. */
export async function openGateway() {
  let current: Backend | undefined;

  const forward = async (usualPort: number, url: 'apiUrl' | 'mediaUrl') => {
    const server = createServer({ noDelay: true }, (socket) => {
      if (!current) return socket.destroy();
      const { hostname: host, port } = new URL(current[url]);
      // Cut at either end, as tests do on purpose, it is cut at the other.
      pipeline(socket, connect({ host, port: Number(port), noDelay: true }), socket, () => {});
    });
    await once(server.listen(0, '127.0.0.1').unref(), 'listening');
    return `MAP localhost:${usualPort} 127.0.0.1:${(server.address() as AddressInfo).port}`;
  };
  const rules = [await forward(9088, 'apiUrl'), await forward(8090, 'mediaUrl')];

  return {
    browserFlag: `--host-resolver-rules=${rules.join(', ')}`,
    async startBackend(options: BackendOptions) {
      current = await startBackend({ ...options, hasDevRoutes: true });
      return current;
    },
  };
}
