import { join } from 'node:path';
import fastifyStatic from '@fastify/static';
import fastify from 'fastify';

const [port, folder = 'dist/web'] = process.argv.slice(2);

/** The exported web build. Every address that is no file opens the app, which reads the address itself. */
const server = fastify();
server.register(fastifyStatic, { root: join(process.cwd(), folder) });
server.setNotFoundHandler((_, reply) => reply.sendFile('index.html'));
server.listen({ port: Number(port), host: 'localhost' });
