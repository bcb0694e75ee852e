import { createHash } from 'node:crypto';
import type { Socket } from 'node:net';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { ServerHeaders } from '../../src/constants/SharedConstants';
import type { Session } from '../accounts/Account';

declare module 'fastify' {
  interface FastifyRequest {
    /** Null for what changes nothing. */
    change: Change | null;
    /** What an equal request is answered whose connection has gone. */
    lostAnswer: Promise<Answer | null> | null;
  }
}

interface Answer {
  session: Session | null;
  type: string;
  payload: unknown;
}

interface Change {
  /** Of all of the request. The headers name the account, and tell one form from the next, whose file is yet to be read. */
  hash: string;
  deviceUuid: unknown;
  socket: Socket;
  /** Null if nothing was changed. */
  answer: Promise<Answer | null>;
  settle(answer: Answer | null): void;
  /** When it is forgotten, once it has been answered or its connection has gone. */
  until: number;
}

const deviceHeader = ServerHeaders.KivoDeviceUuid;

/** A browser repeats at once: what comes later is meant anew. */
const keptMs = 3000;
/** After an answer that was written. WebKitGTK closes connections soon after it, and who has heard it may press again. */
const keptWrittenMs = 500;

/**
 * A browser whose connection is cut before the answer sends its request again, unasked, and nothing in it tells the
 * second from a new one. So a change whose connection has gone is not made again: the next equal request waits for its
 * answer, and gets that. Whoever has heard the answer, or has made another change since, means a new one. An answer that
 * was written may still be lost: it has been heard once its connection brings another request,
 * or soon after.
 */
export function repeatLostAnswers(app: FastifyInstance): void {
  let changes: Change[] = [];
  app.decorateRequest('change', null);
  app.decorateRequest('lostAnswer', null);

  // Comes before the look at the session, which the first request may have ended.
  app.addHook('preValidation', async (request, reply) => {
    const { method, headers, raw } = request;
    changes = changes.filter(({ until, socket }) => until > Date.now() && socket !== raw.socket);
    // What names no device, such as curl, repeats nothing unasked, and may close its connection after each answer.
    if (!['POST', 'PUT', 'DELETE'].includes(method) || !headers[deviceHeader]) return;
    const change = changeOf(request);
    const lost = changes.filter(
      ({ socket, deviceUuid }) => socket.destroyed && deviceUuid === change.deviceUuid,
    );
    const repeated = lost.find(({ hash }) => hash === change.hash);
    // The repetition takes its place, as it may be lost too.
    const forgotten = repeated ? [repeated] : lost;
    changes = [...changes.filter((each) => !forgotten.includes(each)), change];
    reply.raw.once('close', () => {
      const { writableFinished, shouldKeepAlive } = reply.raw;
      const endsConnection = writableFinished && !shouldKeepAlive;
      change.until = endsConnection ? 0 : Date.now() + (writableFinished ? keptWrittenMs : keptMs);
    });
    request.change = change;
    request.lostAnswer = repeated?.answer ?? null;
  });

  app.addHook('preHandler', async (request, reply) => {
    const answer = await request.lostAnswer;
    if (answer) return reply.type(answer.type).send(answer.payload);
  });

  app.addHook('onSend', async ({ change, session }, reply, payload) => {
    const type = String(reply.getHeader('content-type'));
    change?.settle(reply.statusCode === 200 ? { session, type, payload } : null);
    return payload;
  });
}

function changeOf({ method, url, headers, body, raw }: FastifyRequest): Change {
  const { promise, resolve } = Promise.withResolvers<Answer | null>();
  return {
    hash: createHash('sha256')
      .update(JSON.stringify([method, url, headers, body]))
      .digest('hex'),
    deviceUuid: headers[deviceHeader],
    socket: raw.socket,
    answer: promise,
    settle: resolve,
    until: Number.POSITIVE_INFINITY,
  };
}
