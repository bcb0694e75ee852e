/*
 * Checks that an open page catches up with what happened while it could not listen. Two tables are
 * combined: one names a page and a change to make in the backend, the other a way to lose touch
 * and come back. For each pair the test opens the page, starts the gap, makes the change and ends
 * the gap. A change returns the text it should put on the page, and that text is then looked for.
 */
import { expect } from '@playwright/test';
import { Comments } from '../../backend/comments/Comments';
import { tellOfComment } from '../../backend/comments/tellOfComment';
import { Posts } from '../../backend/games/Posts';
import type { Play } from '../../backend/games/simulator/played';
import { leastBidOf } from '../../backend/marketplace/Listing';
import { Listings } from '../../backend/marketplace/Listings';
import { Chats } from '../../backend/messages/Chats';
import { seeded } from '../../backend/seeded';
import type { Backend } from '../../backend/startBackend';
import type { World } from '../../backend/World';
import type { ActivityEntities } from '../../src/constants/SharedConstants';
import type { ScreenName, ScreenParams } from '../../src/navigation/ScreenParams';
import type { App } from '../support/App';
import { runningListing } from '../support/runningListing';
import { setVisible } from '../support/setVisible';
import { test } from '../test';

// Cutting the live connection makes the browser log failed WebSocket connections, which must not
// fail these tests.
test.use({ playEveryMs: 0, allowedErrors: /WebSocket connection/ });

const { sport, users, chats } = seeded;

/** Plays on until somebody scores. */
function score({ schedule }: World): string {
  const match = schedule.asked(seeded.liveGame);
  const text = () => `${match.game.awayTeamScore}-${match.game.homeTeamScore}`;
  const before = text();
  // Compared with the score at the moment of the call, so the function can be used for several
  // pages in a row and yields a new text each time.
  while (text() === before) schedule.playOn(match);
  return text();
}

/** Plays baseball until a batter is up, or until he is out or on base. */
function bat({ schedule }: World, until: 'up' | 'done'): Play {
  const match = schedule.asked(seeded.games.MLB.live);
  const latest = () => match.plays.at(-1) as Play;
  // With 'up' it plays on while the latest play is not an AtBat, with 'done' while it still is
  // one. If the wanted state is already there, nothing is played.
  while ((latest().type === 'AtBat') !== (until === 'up')) schedule.playOn(match);
  return latest();
}

function view(world: World): string {
  // Seven digits are shown in short form: 7,700,000 becomes "7.7m", the text the page must
  // contain.
  world.of(Posts).get(seeded.postId).impressionCount = 7_700_000;
  return '7.7m';
}

const write = (text: string) => (world: World) => {
  const [mara, theo] = [users.mara, users.theo].map((id) => world.accounts.asked(id));
  const chatOf = (account: typeof mara) => world.of(Chats).asked(account, String(chats.long));
  // Or a toast would say it.
  chatOf(mara).member.isMuted = true;
  world.of(Chats).post(chatOf(theo).chat, theo, text);
  return text;
};

const comment = (entityType: ActivityEntities, entityId: number) => (world: World) => {
  const subject = { entityType, entityId: String(entityId), sport };
  const text = `About the ${entityType}`;
  const added = world.of(Comments).add(subject, world.accounts.asked(users.theo), { text });
  // Adding the comment stores it; telling of it is a separate step, needed for a change made
  // directly in the backend.
  tellOfComment(world, subject, added);
  return text;
};

function bid(world: World): string {
  const listings = world.of(Listings);
  const listing = listings.asked(runningListing(world).listingId);
  // The smallest amount that the listing accepts, worked out at the time of the bid, so the bid
  // holds whatever was offered before.
  const amount = leastBidOf(listing);
  listings.bid(listing, world.accounts.asked(users.theo), amount);
  return String(amount);
}

/**
 * The type parameter ties the parameters to the screen's name where a row is written. The cast
 * then gives the rows one common type, so that a single loop can open them; 'Post' merely stands
 * for whichever screen it is.
 */
const row = <Name extends ScreenName>(
  name: Name,
  params: (world: World) => ScreenParams[Name],
  change: (world: World) => string,
) => ({ name, params: params as (world: World) => ScreenParams['Post'], change });

/** What is seen where, and what happens to it meanwhile. */
const pages = [
  row(
    'Play',
    (world) => ({ playId: bat(world, 'up').id }),
    (world) => String(bat(world, 'done').label),
  ),
  row('Play', () => ({ playId: seeded.playId, commentView: 'Recent' }), comment('Play', seeded.playId)),
  row('Post', () => ({ postId: seeded.postId }), view),
  row('PlayerBoxScore', () => ({ playerBoxScoreId: seeded.playerBoxScoreId }), score),
  row('PredictionMarket', () => ({ marketId: seeded.liveGame.gameId }), score),
  row('CardMarketplaceListing', runningListing, bid),
  row('MessageChannel', () => ({ channelId: chats.long }), write('In the chat')),
  row('Messages', () => undefined, write('In the inbox')),
  row('Groups', () => undefined, comment('Group', 1)),
];

/** Each gives the way back. */
const gaps: Record<string, (app: App, backend: Backend) => Promise<() => unknown>> = {
  async 'the connection was cut'(_app, { switches }) {
    const down = switches.set({ on: 'LIVE *', cut: true, refuse: { statusCode: 503, message: 'Down' } });
    // Takes back just the switch set above, by the handle that setting it returned.
    return () => switches.reset(down);
  },
  async 'the app was in the background'({ page }) {
    await setVisible(page, false);
    return () => setVisible(page, true);
  },
  async 'another screen lay over them'(app) {
    await app.openScreen('Theme');
    // The gap begins once the other screen is really shown; a change made earlier could still
    // reach the page live.
    await expect(app.page.getByText('Custom', { exact: true })).toBeVisible();
    return () => app.page.goBack();
  },
};

for (const [gap, leave] of Object.entries(gaps)) {
  test(`live pages show what happened while ${gap}`, async ({ app, page, backend }) => {
    // One page after the other: a quarter of a minute, and several times that on a busy machine.
    test.setTimeout(300_000);
    await app.start();
    for (const { name, params, change } of pages) {
      await app.openScreen(name as 'Post', params(backend.world));
      // The page has to finish loading before the gap starts, or its first load could already
      // contain the change and the test would prove nothing.
      await app.settle();
      const comeBack = await leave(app, backend);
      const text = change(backend.world);
      await comeBack();
      // Hidden matches are left out because screens beneath may hold the same text. The name is
      // passed along so that a failure tells which page it was.
      await expect(page.getByText(text).filter({ visible: true }).first(), name).toBeVisible();
    }
  });
}
