import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { accountRoutes } from './accounts/accountRoutes';
import { signInRoutes } from './accounts/signInRoutes';
import { activityRoutes } from './activity/activityRoutes';
import { commentRoutes } from './comments/commentRoutes';
import { DevSwitches } from './dev/DevSwitches';
import { type DevTools, devRoutes } from './dev/devRoutes';
import { RequestLog } from './dev/RequestLog';
import { gameRoutes } from './games/gameRoutes';
import { playRoutes } from './games/playRoutes';
import { Simulator } from './games/simulator/Simulator';
import { homeRoutes } from './home/homeRoutes';
import { mediaRoutes } from './media/mediaRoutes';
import { type Upload, uploadRoutes } from './media/uploadRoutes';
import { searchRoutes } from './search/searchRoutes';
import { createRestServer } from './server/createRestServer';
import { LiveChannel } from './server/LiveChannel';
import { followRoutes } from './users/followRoutes';
import { skinRoutes } from './users/skinRoutes';
import { usageRoutes } from './users/usageRoutes';
import { userRoutes } from './users/userRoutes';
import { World } from './World';

export interface BackendOptions {
  /** 0 takes any free port. */
  apiPort?: number;
  mediaPort?: number;
  host?: string;
  /** Another number gives other pairings and plays; teams, players and people stay. */
  seed?: number;
  /** How often each live game gets a play; 0 leaves the games still. */
  playEveryMs?: number;
  /** Keeps sign-ins over a restart. */
  sessionsFile?: string;
}

/** The operations, one file for each domain. A new one is added here. */
const domains: readonly ((app: FastifyInstance, world: World) => void)[] = [
  signInRoutes,
  accountRoutes,
  userRoutes,
  skinRoutes,
  followRoutes,
  homeRoutes,
  gameRoutes,
  playRoutes,
  commentRoutes,
  activityRoutes,
  searchRoutes,
  usageRoutes,
];

export type Backend = Awaited<ReturnType<typeof startBackend>>;

export async function startBackend({
  apiPort = 0,
  mediaPort = 0,
  host = '127.0.0.1',
  seed = 1,
  playEveryMs = 4000,
  sessionsFile,
}: BackendOptions = {}) {
  const world = new World(seed);
  await world.accounts.load(sessionsFile);
  const dev: DevTools = { switches: new DevSwitches(), requests: new RequestLog() };

  const api = await createRestServer(world.accounts, dev);
  devRoutes(api, dev, world.codes);
  for (const addRoutes of domains) addRoutes(api, world);

  const media = await createRestServer(world.accounts, dev);
  const uploads = new Map<string, Upload>();
  mediaRoutes(media, uploads);
  await uploadRoutes(media, world, uploads);

  await api.ready();
  const channel = new LiveChannel(api.server, world, dev);
  await api.listen({ port: apiPort, host });
  await media.listen({ port: mediaPort, host });
  const simulator = new Simulator(world, playEveryMs);
  if (playEveryMs > 0) simulator.start();

  return {
    apiUrl: addressOf(api, host),
    mediaUrl: addressOf(media, host),
    world,
    ...dev,
    async close(): Promise<void> {
      simulator.stop();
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
