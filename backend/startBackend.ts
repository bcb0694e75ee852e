import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import multipart from '@fastify/multipart';
import type { FastifyInstance } from 'fastify';
import { Codes } from './accounts/Codes';
import { DevSwitches } from './dev/DevSwitches';
import { devRoutes as addDevRoutes, type DevTools } from './dev/devRoutes';
import { RequestLog } from './dev/RequestLog';
import * as everyDomain from './domains';
import { Simulator } from './games/simulator/Simulator';
import { carryOn } from './server/carryOn';
import { createRestServer } from './server/createRestServer';
import type { Domain } from './server/Domain';
import { LiveChannel } from './server/LiveChannel';
import { routeOf } from './server/Route';
import { World } from './World';

export interface BackendOptions {
  /** 0 takes any free port. */
  apiPort?: number;
  mediaPort?: number;
  host?: string;
  /** How often each live game gets a play; 0 leaves the games still. */
  playEveryMs?: number;
  /** Keeps sign-ins over a restart. */
  sessionsFile?: string;
  /** The switches and shortcuts of `/_dev`, which no real server may have. */
  hasDevRoutes?: boolean;
  /** For a test that brings a domain of its own. */
  domains?: readonly Domain[];
}

const maxUploadBytes = 15_000_000;

export type Backend = Awaited<ReturnType<typeof startBackend>>;

export async function startBackend({
  apiPort = 0,
  mediaPort = 0,
  host = '127.0.0.1',
  playEveryMs = 4000,
  sessionsFile,
  hasDevRoutes = false,
  domains = Object.values(everyDomain),
}: BackendOptions = {}) {
  const world = new World();
  await world.accounts.load(sessionsFile);
  const dev: DevTools = { switches: new DevSwitches(), requests: new RequestLog(hasDevRoutes) };

  const api = await createRestServer(world.accounts, dev);
  if (hasDevRoutes) addDevRoutes(api, dev, world.of(Codes));
  const media = await createRestServer(world.accounts, dev);
  await media.register(multipart, { limits: { files: 1, fileSize: maxUploadBytes } });

  for (const { routes = [], devRoutes = [], mediaRoutes = [], start } of domains) {
    for (const add of hasDevRoutes ? [...routes, ...devRoutes] : routes) add(routeOf(api), world);
    for (const add of mediaRoutes) add(routeOf(media), world);
    start?.(world);
  }
  const liveTypes = Object.assign({}, ...domains.map(({ live }) => live));

  await api.ready();
  const channel = new LiveChannel(api.server, world, liveTypes, dev);
  await api.listen({ port: apiPort, host });
  await media.listen({ port: mediaPort, host });
  const simulator = new Simulator(world, playEveryMs);
  const tickAll = () => {
    for (const { tick } of domains) carryOn('A tick', () => tick?.(world));
  };
  let ticking: NodeJS.Timeout | undefined;
  const standStill = () => {
    simulator.stop();
    clearInterval(ticking);
  };
  const goOn = () => {
    standStill();
    simulator.start();
    ticking = setInterval(tickAll, playEveryMs / 2);
  };
  if (playEveryMs > 0) goOn();

  return {
    apiUrl: addressOf(api, host),
    mediaUrl: addressOf(media, host),
    world,
    ...dev,
    /** Until it is told to go on, nothing happens but what clients do. */
    standStill,
    goOn,
    async close(): Promise<void> {
      standStill();
      await channel.close();
      await Promise.all([api.close(), media.close()]);
      // Clients in this process, as in a test, notice the cut before their surroundings are gone.
      await wait(20);
    },
  };
}

function addressOf(app: FastifyInstance, host: string): string {
  return `http://${host}:${(app.server.address() as AddressInfo).port}`;
}
