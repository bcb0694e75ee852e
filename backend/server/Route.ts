import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Account, Session } from '../accounts/Account';
import { Refusal } from './Refusal';

type Operation = `${'GET' | 'POST' | 'PUT' | 'DELETE'} /${string}`;

type ParamNames<Path> = Path extends `${string}/:${infer Rest}`
  ? Rest extends `${infer Name}/${infer More}`
    ? Name | ParamNames<`/${More}`>
    : Rest
  : Path extends `${string}/*`
    ? '*'
    : never;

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
