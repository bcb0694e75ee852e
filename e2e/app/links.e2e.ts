/*
 * Opens the paths that the backend's link builder makes and checks which screen comes up, what it
 * shows and what lies beneath it. A table holds the links by topic; for each topic one test opens
 * them signed in and also shares them, and another opens them as a guest. `read` turns a row's
 * values into text once the backend's world exists, `seen` and `expectInView` check the page on
 * top, and `share` brings back the path that others would get. The tests at the end cover
 * comments, pasted links and paths that lead nowhere.
 */
import { expect, type Page } from '@playwright/test';
import { Comments } from '../../backend/comments/Comments';
import { pathTo } from '../../backend/links';
import { toPlainText } from '../../backend/richText';
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';
import type { Edition } from '../../src/constants/Editions';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { ScreenName } from '../../src/navigation/ScreenParams';
import { runningListing } from '../support/runningListing';
import { test } from '../test';

/**
 * A function serves where the text depends on the world of the running test, such as the season of
 * a game; the table itself is built before there is one.
 */
type Read = string | ((world: World) => string);
/**
 * The last part holds the buttons to press for sharing: one if it opens the share menu directly,
 * two if a menu comes first. A row without them is opened but not shared.
 */
type Link = [path: Read, opens: ScreenName | 'Modal', shows: Read, ...buttonsThatShareIt: string[]];

const { sport, liveGame, finalGame, games, users } = seeded;
const { General, Golf, MLB, Soccer } = SportTypes;

const game = ({ schedule }: World) => schedule.numbered(liveGame.gameId).game;
const pathToGame = pathTo('Game', liveGame.gameId, sport);
/**
 * For screens on which 'Share' is an entry in the menu behind 'More'.
 */
const more = ['More', 'Share'] as const;
const player = 'Ivo Tanaka-Hill';
const team = 'Port Alder Herons';

/** Every kind of link that has a screen. */
const links: Record<string, { edition: Edition; rows: Link[] }> = {
  games: {
    edition: 'ios',
    rows: [
      [pathToGame, 'Game', (world) => game(world).homeTeam.shortName ?? '', 'Share'],
      [`${pathToGame}/momentum`, 'Game', 'Score differential'],
      [`${pathTo('Game', games.Soccer.live.gameId, Soccer)}/gamelineup`, 'Game', 'Lineups'],
      [
        `${pathTo('Game', seeded.tournament.gameId, Golf)}/positiongraph`,
        'Game',
        'Tap players or score to filter',
        'Share the tracker',
      ],
      [`${pathTo('Game', games.MLB.final.gameId, MLB)}/scorebook`, 'BaseballScorebook', 'Scorebook', 'Share'],
      [pathTo('Play', seeded.playId, sport), 'Play', 'Shot chart', ...more],
      [pathTo('PlayerBoxScore', seeded.playerBoxScoreId, sport), 'PlayerBoxScore', player, ...more],
      [pathTo('TeamBoxScore', seeded.teamBoxScoreId, sport), 'TeamBoxScore', team, ...more],
    ],
  },
  'players, teams and what is told of them': {
    edition: 'android',
    rows: [
      [
        (world) => `${pathTo('Player', seeded.playerId, sport)}/${game(world).season}`,
        'Player',
        player,
        'Share',
      ],
      [(world) => `${pathTo('Team', seeded.teamId, sport)}/${game(world).season}`, 'Team', team, 'Share'],
      [pathTo('Tag', seeded.tagId, sport), 'Tag', '#posterized', 'Share'],
      [pathTo('Stretch', seeded.playerId, sport), 'PlayerStretch', player, 'Share'],
      [pathTo('TeamStretch', seeded.teamId, sport), 'TeamStretch', team, 'Share'],
      [pathTo('News', seeded.news.injury, sport), 'News', 'Left practice early', ...more],
      [pathTo('IntelliSearch', seeded.searchId), 'IntelliSearch', 'Who has scored', 'Share'],
      [pathTo('Post', seeded.polls.winner, sport), 'Post', 'Who wins?', 'Share'],
    ],
  },
  people: {
    edition: 'web',
    rows: [
      ['/u/theo', 'User', 'Theo Abara'],
      [pathTo('UserDraftLineups', Number(users.theo), sport), 'UserDraftLineups', 'of 60'],
      [pathTo('MessageChannel', seeded.chats.group), 'MessageChannel', 'ines'],
      [pathTo('Group', seeded.otherGroups.own), 'Group', 'Section 114'],
      [pathTo('KarmaLeaderboard', 5, sport), 'KarmaLeaderboard', 'rally_dario'],
      [pathTo('StatTrackerGroup', seeded.trackers.theo), 'StatTrackerGroup', '7 stats in NBA', 'Share'],
      [
        `${pathTo('PlayerRatingContest', finalGame.gameId, General, 1)}/${users.theo}`,
        'PlayerRatingContest',
        'theo',
        'Share lineup',
      ],
      [pathTo('Album', seeded.albumId), 'Album', 'The one that got away'],
      [pathTo('CardAlbum', seeded.cardAlbumId), 'CardAlbum', 'Rookie wall', ...more],
    ],
  },
  'cards and markets': {
    edition: 'ios',
    rows: [
      [pathTo('Card', seeded.cards.legendary), 'EntityCardViewer', 'LEGENDARY', 'LEGENDARY', 'Share'],
      [pathTo('UserPass', seeded.passes.player), 'UserPassViewer', player, 'Player 20', 'Share'],
      [
        (world) => pathTo('CardMarketplaceListing', runningListing(world).listingId),
        'CardMarketplaceListing',
        'Auction',
      ],
      [pathTo('CardMarketplaceOffer', seeded.offerId), 'CardMarketplaceOffer', 'Accept'],
      [pathTo('PredictionPosition', seeded.positionId), 'PredictionPosition', 'NBA Champion'],
      [pathTo('PredictionFutures', seeded.futuresId), 'PredictionFutures', 'NBA Champion', 'Share'],
      [pathTo('PredictionMarket', liveGame.gameId), 'PredictionMarket', 'How it settles', 'Share'],
    ],
  },
};

/** What only members may see. */
const forGuests: { [Name in ScreenName | 'Modal']?: string } = {
  MessageChannel: 'Create Username',
  CardMarketplaceOffer: 'Create Username',
};

const read = (value: Read, world: World) => (typeof value === 'string' ? value : value(world));
/**
 * Returns the poll unfinished: the caller adds the matcher and awaits it. It asks the page itself
 * for the name of the screen in view, and repeats that while a screen is still changing.
 */
const expectInView = (page: Page) => expect.poll(() => page.evaluate(() => kivo.inView()));
/** Not on a page that lies beneath. */
const seen = (page: Page, text: string) => page.getByText(text).and(page.locator(':not([inert] *)')).first();

/** Shares the page in view, and answers with the path that others get. */
async function share(page: Page, [button, choice]: string[]) {
  // Takes the first match, as a screen can have several buttons of that name.
  await page.getByRole('button', { name: button }).first().click();
  if (choice) await page.getByRole('menuitem', { name: choice, exact: true }).click();
  // First comes the picture, over which a busy machine takes its time.
  await page.getByRole('menuitem', { name: 'Copy link' }).click({ timeout: 60_000 });
  await expect(page.getByText('Link copied')).toBeVisible();
  // Reads what was really copied, which needs the clipboard permission granted below.
  const link = await page.evaluate(() => navigator.clipboard.readText());
  // Leaves what the sharing has opened, so that callers find the page in view that they shared.
  await page.goBack();
  // Drops the origin, since the table holds bare paths.
  return new URL(link).pathname;
}

test.use({ playEveryMs: 0, permissions: ['clipboard-read', 'clipboard-write'] });

// Makes two tests for each topic, so the four topics give eight. A failure in one row ends its
// test, and the rows after it are not reached.
for (const [topic, { edition, rows }] of Object.entries(links)) {
  test.describe(() => {
    // Holds within this describe alone: the guest test further down stands outside it and does not
    // get the topic's edition.
    test.use({ edition });

    test(`links to ${topic} open from a cold start, and sharing gives them again`, async ({
      app,
      page,
      backend: { world },
    }) => {
      // Triples the time limit, because one test loads the app anew for every row.
      test.slow();
      await app.start({ path: '/_gallery' });
      for (const [link, opens, shows, ...buttons] of rows) {
        // Read here and not in the table, because the world comes with the test.
        const path = read(link, world);
        await app.load(path);
        // The message names screen and path, as the loop would otherwise not tell which row
        // failed.
        await expect(seen(page, read(shows, world)), `${opens} at ${path}`).toBeVisible();
        await expectInView(page).toBe(opens);
        // The link has to survive the round trip unchanged. A path that ends in `/positiongraph`,
        // for one, must come back with that ending and not as the plain path of the game.
        if (buttons.length > 0) expect(await share(page, buttons)).toBe(path);
        await expectInView(page).toBe(opens);
        await app.touch();
        // The page was loaded straight at the link, yet going back must lead to Home and not out
        // of the app.
        await page.goBack();
        await expectInView(page).toBe('Home');
      }
    });
  });

  test(`a guest finds ${topic} at their links, under the greeting`, async ({
    app,
    page,
    backend: { world },
  }) => {
    test.slow();
    for (const [link, opens, shows] of rows) {
      const path = read(link, world);
      await app.load(path);
      // The greeting is closed in every round, since each link is a fresh load.
      await page.getByRole('button', { name: /sign up later/ }).click();
      // Where `forGuests` has an entry, its text replaces the row's: for MessageChannel a guest
      // must see 'Create Username' in place of 'ines'. The screen in view has to be the same as
      // for a member.
      await expect(seen(page, forGuests[opens] ?? read(shows, world)), `${opens} at ${path}`).toBeVisible();
      await expectInView(page).toBe(opens);
      await page.goBack();
      await expectInView(page).toBe('Home');
    }
  });
}

test('a comment shares the link to its thread, which opens over the game', async ({ app, page, backend }) => {
  // The thread's path is that of the game within a group, with the number of the comment at the
  // end.
  const path = `${pathTo('Game', liveGame.gameId, sport, seeded.groupId)}/${seeded.commentId}`;
  await app.start({ path });
  // The comment is kept as rich text, while the page shows plain words, so it is converted before
  // the search.
  const { content } = backend.world.of(Comments).numbered(seeded.commentId);
  await expect(page.getByText(toPlainText(content))).toBeVisible();
  expect(await share(page, ['Options', 'Share'])).toBe(path);
  await page.goBack();
  // The thread lay over the game, so one step back uncovers it.
  await expectInView(page).toBe('Game');
});

test('a link pasted into a comment becomes a card, which opens what it shows', async ({ app, page }) => {
  await app.start({ path: pathTo('Play', seeded.playId, sport) });
  // Takes the origin from the page, so that the link points to the very site under test, whatever
  // its port.
  const link = new URL(pathTo('Team', seeded.teamId, sport), page.url()).href;
  await page.getByPlaceholder('To Kivo...').fill(link);
  await app.press('Send');
  // The card is a button that carries the team's name, which the pasted address does not spell
  // out.
  await page.getByRole('button', { name: team }).click();
  await expectInView(page).toBe('Team');
});

test.describe(() => {
  // The browser logs an error for a 404 answer, which is expected here.
  test.use({ allowedErrors: /status of 404/ });

  test('a link to nothing says so and can be left, and one that is none opens Home', async ({
    app,
    page,
  }) => {
    await app.start({ path: '/_gallery' });
    // An unknown person, an unknown game, and a player with no sport in the path.
    for (const path of ['/u/nobody', pathTo('Game', 987654, sport), pathTo('Player', 987654)]) {
      await app.load(path);
      await expect(page.getByTestId('load-failed')).toBeVisible();
      await app.touch();
      await page.goBack();
      await expectInView(page).toBe('Home');
    }
    // Plain objects inherit a property of this name, so a route looked up by name in one could
    // seem to exist.
    await app.load('/constructor');
    await expectInView(page).toBe('Home');
  });
});
