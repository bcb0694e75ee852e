// The local backend: everything the client asks for, made up and kept in memory.
//
//   npm run backend                       starts it and prints addresses and accounts
//   curl localhost:9088/_dev              lists the switches that make it slow, refuse or drop
//   KIVO_API_PORT, KIVO_MEDIA_PORT        other ports than 9088 and 8090
//   KIVO_HOST=0.0.0.0                     lets phones in the same network in
//
// `domains.ts` lists what it serves. Tests start one of their own with `startBackend({ playEveryMs: 0 })`.
import { Codes } from './accounts/Codes';
import { seedUsers } from './accounts/seedUsers';
import { startBackend } from './startBackend';
import type { World } from './World';

/** In small bites, so that requests come first. */
function playPastSeasons({ archive }: World['schedule']): void {
  const games = archive.playAhead();
  const playing = setInterval(() => games.next().done && clearInterval(playing), 30);
}

async function main(): Promise<void> {
  const { apiUrl, mediaUrl, world } = await startBackend({
    apiPort: Number(process.env.KIVO_API_PORT ?? 9088),
    mediaPort: Number(process.env.KIVO_MEDIA_PORT ?? 8090),
    host: process.env.KIVO_HOST,
    hasDevRoutes: true,
    sessionsFile: 'node_modules/.cache/kivo-backend/sessions.json',
  });
  world.of(Codes).onSend = (sentTo, code) => console.log(`Code for ${sentTo}: ${code}`);
  playPastSeasons(world.schedule);
  console.log(`Backend:   ${apiUrl}   (switches for testing: ${apiUrl}/_dev)`);
  console.log(`Pictures:  ${mediaUrl}\n\nSign in as:`);
  for (const { userName, password, twoFactorType } of seedUsers) {
    const code = twoFactorType ? '   then the code that is printed here' : '';
    console.log(`  ${userName.padEnd(8)} ${password}${code}`);
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
