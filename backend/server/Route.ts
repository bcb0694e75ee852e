import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Account, Session } from '../accounts/Account';
import { isDay } from '../games/sportsDay';
import { Refusal } from './Refusal';

type Operation = `${'GET' | 'POST' | 'PUT' | 'DELETE'} /${string}`;

type ParamNames<Path> = Path extends `${string}/:${infer Rest}`
  ? Rest extends `${infer Name}/${infer More}`
    ? Name | ParamNames<`/${More}`>
    : Rest
  : Path extends `${string}/*`
    ? '*'
    : never;

/** What has one meaning wherever it is sent, so that no route has to look whether it can be. */
const kinds = {
  // A path says "null" for none.
  sport: (sport: unknown) => sport === 'null' || Object.values<unknown>(SportTypes).includes(sport),
  day: (day: unknown) => isDay(String(day)),
};

/** No client sends as much. */
const deepest = 100;

/** Refuses what no route could read: what fails once it is taken for a text or a number, and what has no end. */
export function checkShape(sent: unknown, depth = 0): void {
  if (typeof sent !== 'object' || sent === null) return;
  if (depth > deepest || Object.hasOwn(sent, 'toString') || Object.hasOwn(sent, 'valueOf'))
    throw new Refusal(400, 'That cannot be read.');
  for (const part of Object.values(sent)) checkShape(part, depth + 1);
}

export function checkKinds(sent: object): void {
  for (const [name, isRight] of Object.entries(kinds)) {
    const value = (sent as Record<string, unknown>)[name] ?? null;
    if (value !== null && !isRight(value)) throw new Refusal(404, `There is no such ${name}.`);
  }
}

/** A request, as a route reads it. */
export interface Asked<Path extends string = string> {
  params: { [Name in ParamNames<Path>]: Name extends 'sport' ? SportTypes : string };
  query: Partial<Record<string, string>>;
  /** What was sent. Any field may be missing. */
  body<Body>(): Partial<Body>;
  /** Who asks. A route that takes this, or `session`, is refused to guests. */
  account: Account;
  session: Session;
  /** Who asks, where guests may ask too. */
  viewer: Account | undefined;
  request: FastifyRequest;
  reply: FastifyReply;
}

export interface RouteOptions {
  /** Refuses guests where the route has no use for the account. */
  needsAuth?: boolean;
  /** For ways to sign in: a stale token of another account must not stand in their way. */
  ignoresAuth?: boolean;
  /** For what is asked so often that it would hide the rest of the request list. */
  isUnlisted?: boolean;
}

/**
 * Adds an operation. `answer` names its return type, made of the client's records; the lint sees to that.
 *
 *   route('GET /plays/:playId', ({ params }): { play: PlayRecord } => ({ play: find(params.playId) }));
 */
export type Route = <Path extends Operation>(
  operation: Path,
  answer: (asked: Asked<Path>) => object | string,
  options?: RouteOptions,
) => void;

export function routeOf(app: FastifyInstance): Route {
  return (operation, answer, config = {}) => {
    const [method, url] = operation.split(' ');
    app.route({
      method,
      url,
      config,
      handler: async (request, reply) => {
        if (config.needsAuth) sessionOf(request);
        for (const part of [request.params, request.query, request.body]) checkKinds(part as object);
        return answer(read(request, reply));
      },
    });
  };
}

function read<Path extends string>(request: FastifyRequest, reply: FastifyReply): Asked<Path> {
  return {
    params: request.params as Asked<Path>['params'],
    query: request.query as Asked['query'],
    body: <Body>() => request.body as Partial<Body>,
    get account() {
      return sessionOf(request).account;
    },
    get session() {
      return sessionOf(request);
    },
    viewer: request.session?.account,
    request,
    reply,
  };
}

function sessionOf({ session }: FastifyRequest): Session {
  if (!session) throw new Refusal(401, 'Please log in first.');
  return session;
}
