import type { FastifyInstance, FastifyRequest } from 'fastify';
import { ServerHeaders } from '../../src/constants/SharedConstants';
import type { Session } from '../accounts/Account';

declare module 'fastify' {
  interface FastifyRequest {
    /** Null for what changes nothing. */
    change: Change | null;
    /** What an equal request was answered, if that never arrived. */
    lostAnswer: LostAnswer | null;
  }
}

interface Change {
  /** All of the request. The headers name the account, and tell one form from the next, whose file is yet to be read. */
  asked: string;
  /** The device and what it changes. */
  place: string;
}

interface LostAnswer extends Change {
  session: Session | null;
  type: string;
  payload: unknown;
  until: number;
}

const keptMs = 60_000;

/**
 * A browser whose connection is cut before the answer sends its request again, unasked, and nothing in it tells the
 * second from a new one. So a change whose answer found the connection gone is not made again: the next equal request
 * gets that answer. Whoever has heard the answer, or has changed the same thing otherwise since, means a new change.
 */
export function repeatLostAnswers(app: FastifyInstance): void {
  let lost: LostAnswer[] = [];
  app.decorateRequest('change', null);
  app.decorateRequest('lostAnswer', null);

  // Comes before the look at the session, which the first request may have ended.
  app.addHook('preValidation', async (request) => {
    if (!['POST', 'PUT', 'DELETE'].includes(request.method)) return;
    const change = changeOf(request);
    lost = lost.filter(({ until }) => until > Date.now());
    request.change = change;
    request.lostAnswer = lost.find(({ asked }) => asked === change.asked) ?? null;
    if (!request.lostAnswer) lost = lost.filter(({ place }) => place !== change.place);
  });

  app.addHook('preHandler', async ({ lostAnswer }, reply) => {
    if (lostAnswer) return reply.type(lostAnswer.type).send(lostAnswer.payload);
  });

  app.addHook('onSend', async ({ change, lostAnswer, session, raw }, reply, payload) => {
    if (!change || reply.statusCode !== 200) return payload;
    lost = lost.filter((each) => each !== lostAnswer);
    if (raw.socket.destroyed) {
      const type = String(reply.getHeader('content-type'));
      lost.push({ ...change, session, type, payload, until: Date.now() + keptMs });
    }
    return payload;
  });
}

function changeOf({ method, url, headers, body }: FastifyRequest): Change {
  return {
    asked: JSON.stringify([method, url, headers, body]),
    place: `${headers[ServerHeaders.KivoDeviceUuid]} ${url.split('?')[0]}`,
  };
}
