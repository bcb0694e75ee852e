import type { FastifyInstance, FastifyRequest } from 'fastify';

const keptMs = 60_000;

const keyOf = ({ session, url, body }: FastifyRequest) =>
  JSON.stringify([session?.account.user.id, session?.deviceId, url, body]);

/**
 * A browser whose connection is cut before the answer sends the request again, unasked, and nothing in it tells the
 * second from a new one. So a route that works once, and whose answer found the connection gone, gives that answer to
 * the repetition.
 */
export function repeatLostAnswers(app: FastifyInstance): void {
  const lost = new Map<string, { payload: unknown; at: number }>();

  app.addHook('preHandler', async (request, reply) => {
    if (!request.routeOptions.config.worksOnce) return;
    const answer = lost.get(keyOf(request));
    lost.delete(keyOf(request));
    if (answer && Date.now() - answer.at < keptMs) return reply.type('application/json').send(answer.payload);
  });

  app.addHook('onSend', async (request, reply, payload) => {
    if (request.routeOptions.config.worksOnce && reply.statusCode === 200 && request.raw.socket.destroyed)
      lost.set(keyOf(request), { payload, at: Date.now() });
    return payload;
  });
}
