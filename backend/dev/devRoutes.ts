/*
 * Registers the paths under `/_dev` by which a developer or a test looks into the running backend
 * and bends its behaviour. The handlers are thin: they read from or call the switches, the request
 * log, the codes or `push`, which the caller hands over, and keep no state of their own. So a
 * change made here works through those shared objects, and the parts that obey or fill them must
 * hold the same instances.
 */
import type { FastifyInstance } from 'fastify';
import type { Codes } from '../accounts/Codes';
import type { DevSwitch, DevSwitches } from './DevSwitches';
import type { RequestLog } from './RequestLog';

export interface DevTools {
  switches: DevSwitches;
  requests: RequestLog;
  /** Sends an event on the live connections that fit, and says how many there were. */
  push?: (push: Push) => number;
}

export interface Push {
  /** "LIVE" and a type, as in a switch. */
  to: string;
  /** Only to this person's connections. */
  userId?: string;
  event: string;
  data: unknown;
}

/**
 * Plain text for `GET /_dev`, keyed by method and path. No route is built from it, so one that is
 * added, renamed or removed needs its entry changed by hand.
 */
const help = {
  'GET /_dev': 'this list, and the switches that are on',
  'POST /_dev/switches':
    'make it slow, refuse, drop or forget: {"on": "GET /home/*", "delayMs": 3000}; see backend/dev/DevSwitches.ts',
  'POST /_dev/reset': 'all switches off, the list of requests emptied',
  'POST /_dev/push':
    'an event on live connections: {"to": "LIVE User", "userId": "1001", "event": "ActivityUpdated", "data": {...}}',
  'POST /_dev/games/:gameId/play':
    'the next play of a game, which begins if it has not; ids in backend/seeded.ts',
  'POST /_dev/games/:gameId/correct':
    'an old play goes to another player, or with {"kind": "overturn"} its score is taken back; "playId" says which',
  'POST /_dev/games/:gameId/end': 'all the rest of the game at once',
  'POST /_dev/aprilfools':
    'dating mode for those who connect from now on, with a 1 April at the end of the days; {"on": false} ends it',
  'POST /_dev/currency':
    'how Zib is sold: any of "enableInAppPurchases", "allowPaymentChoice", "useExternalBrowser" and "purchaseDisabledMessage"',
  'POST /_dev/trivia/:triviaId/step': 'the next state of a trivia at once; after the last, it starts again',
  'POST /_dev/trivia/:triviaId/hold': 'it moves by steps alone; {"isHeld": false} lets it run again',
  'POST /_dev/pulls': 'one more card pull for mara, or for {"userId": "1002", "sport": "NHL"}',
  'GET /_dev/codes': 'the confirmation codes that are under way',
  'POST /_dev/codes/expire': 'as if ten minutes had passed for them',
  'GET /_dev/requests':
    'what clients have asked for, newest last; ?path=/user shows only what holds the text',
  'GET /_dev/unknown': 'the operations that were asked for and are not served',
};

/** For developers and tests. Nothing here is delayed, refused or listed itself. */
export function devRoutes(app: FastifyInstance, dev: DevTools, codes: Codes): void {
  const { switches, requests } = dev;

  app.get('/_dev', async () => ({ operations: help, switches: switches.all }));

  app.post('/_dev/switches', async ({ body }) => ({ switch: switches.set(body as DevSwitch) }));

  // Both go together, so that neither an old switch nor an old request reaches into the next test.
  // Codes stay: they have an operation of their own.
  app.post('/_dev/reset', async () => {
    switches.reset();
    requests.clear();
    return { success: true };
  });

  app.get('/_dev/unknown', async () => ({ operations: requests.unknown }));

  app.get('/_dev/codes', async () => ({ codes: codes.all }));

  app.post('/_dev/codes/expire', async () => {
    codes.expireAll();
    return { success: true };
  });

  // `push` is optional. Where there is none, nothing is sent and the answer is 0 connections, the
  // same as when none fit.
  app.post('/_dev/push', async ({ body }) => ({ connections: dev.push?.(body as Push) ?? 0 }));

  // Without `path` the text is empty, which every path contains, so the whole list comes back. The
  // text may stand anywhere: `/user` keeps `/user/1` and `/x/users` alike.
  app.get<{ Querystring: { path?: string } }>('/_dev/requests', async ({ query }) => ({
    requests: requests.all.filter(({ path }) => path.includes(query.path ?? '')),
  }));
}
