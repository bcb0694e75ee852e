import { join } from 'node:path';
import fastifyStatic from '@fastify/static';
import fastify from 'fastify';

/** The exported web build. Every address that is no file opens the app, which reads the address itself. */
export async function serveWeb(port = 0, folder = 'dist/web') {
  const server = fastify({ forceCloseConnections: true });
  server.register(fastifyStatic, { root: join(process.cwd(), folder) });
  server.setNotFoundHandler((_, reply) => reply.sendFile('index.html'));
  const url = await server.listen({ port, host: '127.0.0.1' });
  return { url, close: () => server.close() };
}

// To look at the build by hand: npx tsx e2e/support/serveWeb.ts 8082
if (require.main === module) serveWeb(Number(process.argv[2]), process.argv[3]);
