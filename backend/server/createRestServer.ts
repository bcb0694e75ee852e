/*
 * Builds a Fastify instance whose hooks prepare a request before its route runs and treat the
 * answer afterwards. The query is tidied, the parsed body is checked, and then one preHandler hook
 * lists the request, finds the session and applies a switch taken from dev. What is learned stays
 * on the request itself, where later hooks find it. Hooks of one kind run in the order they are
 * added, which is why repeatLostAnswers comes after the others.
 */
import { setTimeout as wait } from 'node:timers/promises';
import cors from '@fastify/cors';
import fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';
import { ServerHeaders } from '../../src/constants/SharedConstants';
import type { Session } from '../accounts/Account';
import type { Accounts } from '../accounts/Accounts';
import type { DevSwitch } from '../dev/DevSwitches';
import type { DevTools } from '../dev/devRoutes';
import { leaveOut } from '../dev/leaveOut';
import type { RequestEntry } from '../dev/RequestLog';
import { Refusal, refusalOf } from './Refusal';
import { checkShape, type RouteOptions } from './Route';
import { repeatLostAnswers } from './repeatLostAnswers';

declare module 'fastify' {
  interface FastifyRequest {
    /** Who asks; null without an auth header. */
    session: Session | null;
    devSwitch: Omit<DevSwitch, 'on'> | null;
    logEntry: RequestEntry | null;
  }

  interface FastifyContextConfig extends RouteOptions {}
}

/**
 * The auth header is taken out so that headersWorthSeeing cannot put its value into the list of
 * requests.
 */
const { KivoAuthInfo, ...clientHeaders } = ServerHeaders;

/** The frame of both servers: origins, auth, errors, the list of requests and the switches of `/_dev`. */
export async function createRestServer(accounts: Accounts, dev: DevTools): Promise<FastifyInstance> {
  const app = fastify({
    forceCloseConnections: true,
    // A browser connects ahead of need, and would take the timeout's 408 for the answer to its next request.
    http: { headersTimeout: 0 },
  });
  await app.register(cors, {
    origin: true,
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'DELETE'],
    // Browsers set a clock that is wrong by them.
    exposedHeaders: ['Date', 'Age'],
    maxAge: 600,
  });
  // Null until the preHandler hook fills them in. Under /_dev they stay null, and later hooks must
  // allow for that.
  app.decorateRequest('session', null);
  app.decorateRequest('devSwitch', null);
  app.decorateRequest('logEntry', null);

  app.addHook('onRequest', async (request) => {
    request.query = presentValues(request.query as Record<string, unknown>);
  });

  // Must come before the hook of the same kind in repeatLostAnswers, which turns the body into
  // JSON for its hash: what is nested too deeply is refused by then.
  app.addHook('preValidation', async ({ body }) => checkShape(body));

  app.addHook('preHandler', async (request, reply) => {
    const path = pathOf(request);
    // checkKinds looks up fields in the body and would fail on null or undefined.
    request.body ??= {};
    if (path.startsWith('/_dev')) return;
    if (request.is404) dev.requests.addUnknown(`${request.method} ${path}`);
    const authInfo = request.headers[KivoAuthInfo];
    if (!request.routeOptions.config.isUnlisted) {
      // Added before the token is verified, so that a failure there still leaves the request in
      // the list, without a user.
      request.logEntry = dev.requests.add({
        method: request.method,
        path,
        query: request.query as Record<string, unknown>,
        body: request.method === 'GET' ? null : request.body,
        headers: headersWorthSeeing(request),
        userId: null,
        deviceId: null,
      });
    }
    if (typeof authInfo === 'string' && authInfo && !request.routeOptions.config.ignoresAuth) {
      const deviceUuid = request.headers[ServerHeaders.KivoDeviceUuid.toLowerCase()]?.toString();
      // When a sign-out is repeated, its first run has already ended the session. So the one kept
      // with the lost answer is preferred to verifying the token again.
      request.session = (await request.lostAnswer)?.session ?? accounts.verify(authInfo, deviceUuid);
      if (request.logEntry) {
        request.logEntry.userId = request.session.account.user.id;
        request.logEntry.deviceId = request.session.deviceId;
      }
    }
    const devSwitch = dev.switches.take(`${request.method} ${path}`, {
      deviceId: request.session?.deviceId,
      userAgent: request.headers['user-agent'],
    });
    request.devSwitch = devSwitch;
    // With ref false, a delay that is still running does not keep the process alive.
    if (devSwitch.delayMs) await wait(devSwitch.delayMs, null, { ref: false });
    if (devSwitch.refuse) throw new Refusal(devSwitch.refuse.statusCode, devSwitch.refuse.message);
    if (devSwitch.drop === 'request') {
      // A hijacked reply never reaches onSend, which settles changes otherwise. Without this, an
      // equal request would wait for the answer for ever.
      request.change?.settle(null);
      reply.hijack();
      request.raw.socket.destroy();
    }
  });

  app.addHook('preSerialization', async ({ devSwitch, method, routeOptions }, _, answer) =>
    devSwitch?.leaveOut === undefined
      ? answer
      : leaveOut(`${method} ${routeOptions.url}`, answer, devSwitch.leaveOut),
  );

  app.addHook('onSend', async (request, reply, payload) => {
    if (request.logEntry) request.logEntry.statusCode = reply.statusCode;
    // By now the route has run: the change is made and only its answer is lost, whereas dropping
    // the request keeps the route from running.
    if (request.devSwitch?.drop === 'reply') request.raw.socket.destroy();
    return request.devSwitch?.empty ? '' : payload;
  });

  repeatLostAnswers(app);

  app.setNotFoundHandler(async ({ method, url }) => {
    throw new Refusal(404, `The backend does not know ${method} ${url.split('?')[0]}`);
  });

  app.setErrorHandler<Error>(async (error, request, reply) => {
    const { statusCode, message } = refusalOf(`${request.method} ${request.url}`, error);
    return reply.status(statusCode).send({ statusCode, message });
  });

  return app;
}

/** Query values that say something: clients also send "", "null" and "undefined", and "_" against caches. */
export function presentValues(query: Record<string, unknown>): Record<string, string> {
  // The last of several values counts: ?a=1&a=2&b=null&_=7 gives only a, as "2". With ?a=1&a= the
  // last one is empty, so a is left out altogether.
  const entries = Object.entries(query).map(([key, value]) => [
    key,
    Array.isArray(value) ? value.at(-1) : value,
  ]);
  return Object.fromEntries(
    entries.filter(
      ([key, value]) => key !== '_' && !['', 'null', 'undefined', null, undefined].includes(value),
    ),
  );
}

function pathOf({ url }: FastifyRequest): string {
  return url.split('?')[0] as string;
}

function headersWorthSeeing({ headers }: FastifyRequest): Record<string, string> {
  const names = ['content-type', ...Object.values(clientHeaders)];
  return Object.fromEntries(names.flatMap((name) => (headers[name] ? [[name, String(headers[name])]] : [])));
}
