/*
 * Renders the whole game screen and checks its rows, tabs and header score against what the test
 * controls: replies to `GetGameFeed`, pushes on the socket and the clock. Requests gather in
 * `asked` in the order they are made, so a test picks by index which to answer or refuse, also out
 * of order. `open` mounts a screen and returns helpers to read it; `openLoaded` also answers the
 * newest request. The setup puts back the remembered view and slow mode, which live in stores
 * shared by the tests.
 */
import { act, fireEvent, render, within } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { PostRecord } from '@/api/records/content';
import type { GameFeed } from '@/api/records/games';
import { connections } from '@/api/sockets/testing';
import { GameFeedViews } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { PostStore } from '@/models/fans/PostStore';
import { GameStore } from '@/models/sports/GameStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { FeedProps } from '@/ui/lists/feed/Feed';
import { layOut } from '@/ui/lists/testing';
import { MainFeed } from './feed/feedViews';
import { GameScreen } from './GameScreen';
import { aGame, aPlay, secondsAgo, sport } from './testing';

jest.mock('socket.io-client', () => require('@/api/sockets/testing'));
// The feed is reduced to its row ids joined by spaces, so a test can compare content and order as
// one string.
jest.mock('@/ui/lists/feed/Feed', () => ({
  Feed: ({ items }: FeedProps) => <p data-testid="rows">{items?.map(({ id }) => id).join(' ')}</p>,
}));
// Holds for the whole file: delays pass only when a test advances the clock.
jest.useFakeTimers();

const gameId = 900;
const plays = (...ids: number[]) => ({ plays: ids.map((id) => aPlay(id)) });

let asked: { view?: string; resolve(feed: unknown): void; reject(error: Error): void }[];
let openModal: jest.SpyInstance;

beforeEach(() => {
  // A new array for each test, so that its first request has index 0.
  asked = [];
  jest.spyOn(console, 'log').mockImplementation();
  // The stats never arrive, so no test here depends on their content.
  jest.spyOn(Api.Game, 'GetGameStats').mockReturnValue(new Promise(() => {}));
  jest
    .spyOn(Api.Game, 'GetGameFeed')
    .mockImplementation(
      ({ view }) => new Promise((resolve, reject) => asked.push({ view, resolve, reject })),
    );
  // Unless a test says otherwise, a modal closes unconfirmed. Clearing the calls keeps those of an
  // earlier test out of the checks on which modals were opened.
  openModal = jest.spyOn(ModalStore, 'Open').mockResolvedValue({ confirmed: false }).mockClear();
  ProductStore.SetLastGameFeedView({ sport, ...MainFeed });
  SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today' });
});

/**
 * `feed` is spread last, so a test can replace the default game by one of its own.
 */
const answer = (request: number, feed: Partial<GameFeed>) =>
  act(async () => asked[request].resolve({ game: aGame(), ...feed }));
const refuse = (request: number) => act(async () => asked[request].reject(new Error('Down')));

/**
 * The second that passes after the click lets timers and promises started by it finish before the
 * test goes on.
 */
function press(element: HTMLElement) {
  fireEvent.click(element);
  return act(() => jest.advanceTimersByTimeAsync(1000));
}

function open(params?: object) {
  const route = { key: 'game', name: 'Game', params: { gameId, sport, ...params } } as const;
  const { container, unmount } = render(<GameScreen route={route} />);
  const view = within(container);
  // The test DOM computes no layout, so the heights of the screen and its header are given by
  // hand.
  layOut(container.firstChild?.firstChild as Element, { height: 800 });
  layOut(view.getByTestId('game-header').parentElement, { height: 100 });
  // `line` is fixed to the connection that is newest now, so with several games open each keeps
  // its own. `rows` and `tab` look again at each call, and `rows` gives undefined while no feed is
  // drawn.
  return {
    ...view,
    unmount,
    line: connections.at(-1) as (typeof connections)[number],
    rows: () => view.queryByTestId('rows')?.textContent,
    tab: () => view.getByRole('tab', { selected: true }).textContent,
    // Pressing the tab that is already selected opens the choice of views. The modal's answer has
    // to be prepared before that press.
    async choose(feedView: GameFeedViews) {
      openModal.mockResolvedValueOnce({ confirmed: true, value: `${feedView}_Default` });
      await press(view.getByRole('tab', { selected: true }));
    },
  };
}

/**
 * Answers the last request made, which is this game's even when others are open. Where opening
 * makes two requests, as slow mode does on some views, tests use `open` and answer each one.
 */
async function openLoaded(params?: object, feed: Partial<GameFeed> = plays(2, 1)) {
  const game = open(params);
  await answer(asked.length - 1, feed);
  return game;
}

test('plays that overtake the reply stand before it, and one that comes again moves to the front', async () => {
  const game = open();
  game.line.push('InitialData', plays(9));
  game.line.push('Updated', { plays: [aPlay(4), aPlay(3, { label: 'Corrected' })] });
  // The reply is older than the push: play 3 is listed once and keeps the pushed label, and play 4
  // stays in front.
  await answer(0, { plays: [aPlay(3, { label: 'Wrong' }), aPlay(2), aPlay(1)] });
  expect(game.rows()).toBe('4 3 2 1');
  expect(PlayStore.Get(3)?.label).toBe('Corrected');

  game.line.push('Updated', plays(1));
  expect(game.rows()).toBe('1 4 3 2');
  game.line.push('reconnect_attempt');
  // Reconnecting reports the highest id, 4, although play 1 now stands first.
  expect(game.line.query).toMatchObject({ lastPlayId: 4, lastFetched: true });

  // Unmounting has to release the play models as well as the connection, so both counts return to
  // zero.
  game.unmount();
  expect([PlayStore.NumModels, connections.length]).toEqual([0, 0]);
});

test('whoever comes back after the end of the game finds its polls, and no market', async () => {
  jest.spyOn(AuthStore, 'PredictionsEnabled', 'get').mockReturnValue(true);
  const market = { id: gameId, label: 'Winner', outcomes: [{ id: 1, label: 'HOM', priceLabel: '60%' }] };
  const game = await openLoaded({}, { ...plays(1), market });
  expect(game.queryByRole('button', { name: 'Polls' })).toBeNull();
  // The reply brought a market, which hides the polls. The null sent on connecting takes it away
  // again.
  act(() => game.line.push('InitialData', { plays: [], market: null }));
  expect(game.getByRole('button', { name: 'Polls' })).toBeTruthy();
});

test('a first load that fails says so under the header, and can be asked for again', async () => {
  const game = open();
  // The refused request keeps index 0, so "Try again" makes request 1.
  await refuse(0);
  await press(game.getByRole('button', { name: 'Try again' }));
  await answer(1, plays(1));
  expect(game.rows()).toBe('1');
});

describe('a change of view', () => {
  test('loses no push, and takes no reply for the view before', async () => {
    const game = await openLoaded();
    await game.choose(GameFeedViews.Top);
    await game.choose(GameFeedViews.All);
    game.line.push('Updated', plays(4));
    // Request 1 was for Top and request 2 is for All. The newer is answered first, with play 4
    // pushed before it; the late reply for Top must change nothing.
    await answer(2, plays(3, 2, 1));
    await answer(1, plays(1));
    expect([game.tab(), game.rows()]).toEqual(['All', '4 3 2 1']);
  });

  test('that fails is undone, with what has happened meanwhile', async () => {
    const toast = jest.spyOn(ToastStore, 'Error');
    const game = await openLoaded();
    await game.choose(GameFeedViews.Favorites);
    game.line.push('Updated', plays(3));
    await refuse(1);
    // Undoing restores the tab, leaves the room of the favourites and keeps play 3, which was
    // pushed meanwhile. The remembered view goes back too, and no third request is needed.
    expect([game.tab(), game.rows(), game.line.rooms.size]).toEqual(['Feed', '3 2 1', 0]);
    expect(ProductStore.GetLastGameFeedView({ sport })).toBe('Recent');
    expect(asked).toHaveLength(2);
    expect(toast).toHaveBeenCalled();
  });

  test('is followed by the other games of the sport, but not by a replay', async () => {
    // Only entity 7 counts as followed, which decides below which pushed plays belong among the
    // favourites.
    jest
      .spyOn(AuthStore, 'GetIsFollowing')
      .mockImplementation(({ entityIds }) => Boolean(entityIds?.includes(7)));
    const lower = await openLoaded();
    const replay = await openLoaded({ replayNumPlays: 1 });
    const upper = await openLoaded();
    await upper.choose(GameFeedViews.Favorites);
    // Opening took requests 0 to 2. The choice adds 3 for the upper game and 4 for the lower one,
    // and none for the replay.
    expect(asked.slice(3).map(({ view }) => view)).toEqual(['Favorites', 'Favorites']);
    await answer(4, plays(1));

    lower.line.push('Updated', plays(5));
    lower.line.push('UpdatedFavoritePlays', { plays: [aPlay(4), aPlay(3, { secondaryPlayerId: 7 })] });
    // Play 5 came as an ordinary update and play 4 involves nobody followed, so neither is listed.
    // Play 3 is, through its secondary player.
    expect([lower.tab(), lower.rows(), ...lower.line.rooms]).toEqual(['Favorites', '3 1', 'Favorites']);
    expect([replay.tab(), ...replay.line.rooms]).toEqual(['Feed']);

    // The upper one takes its choice back; that the lower one then fails too starts no further round.
    await refuse(3);
    // Request 5 is the lower game following the upper one back to the feed. When it fails, the
    // lower game stays on Favorites with its rows, and the count of six shows that nothing more is
    // asked.
    await refuse(5);
    expect(asked).toHaveLength(6);
    expect([upper.tab(), lower.tab(), lower.rows()]).toEqual(['Feed', 'Favorites', '3 1']);
  });
});

// With `momentum` the tab named by the reply wins, so Away opens AWY, while `positiongraph` keeps
// Tracker against the same reply. A reply that names Predictions ends on Feed here.
test.each([
  [undefined, 'Default', 'Feed'],
  [undefined, 'Predictions', 'Feed'],
  [undefined, 'Home', 'HOM'],
  ['momentum', undefined, 'Game'],
  ['momentum', 'Away', 'AWY'],
  ['positiongraph', 'Away', 'Tracker'],
])('a link to %s and a reply that names %s open on %s', async (nestedId, defaultGameTab, tab) => {
  const game = await openLoaded({ nestedId }, { game: aGame({ hasLeaderboard: true }), defaultGameTab });
  expect(game.tab()).toBe(tab);
  expect(openModal).not.toHaveBeenCalled();
  // The feed and the tracker do without the statistics, so no connection for them may be opened
  // there.
  const needsStats = !['Feed', 'Tracker'].includes(tab);
  expect(connections.some(({ query }) => query.socketType === 'GameStats')).toBe(needsStats);
});

// The section arrives as text and must reach the modal as a number, "3" as 3. With a comment id
// the reply modal opens, without one the group's chat.
test.each([
  [{ nestedId: '97', section: '3' }, 'CommentReply', { commentId: '97', groupId: 3, entityId: gameId }],
  [{ section: '3' }, 'GameChat', { gameId, sport, groupId: 3 }],
])('a link with %j opens %s', (params, name, props) => {
  open(params);
  // Matching the whole array of calls also proves that exactly one modal was opened; its props may
  // hold more than those listed.
  expect(openModal.mock.calls.map(([{ Name }, given]) => [Name, given])).toMatchObject([[name, props]]);
});

test("a phone's browser is not led to the app by a link to a group's chat", () => {
  jest.spyOn(ModalStore, 'LeadToAppStore', 'get').mockReturnValueOnce(true);
  open({ section: '3' });
  expect(openModal).not.toHaveBeenCalled();
});

test('a link to a chart joins the room of the favourites, and leaves the game open for its other screen', async () => {
  ProductStore.SetLastGameFeedView({ sport, ...MainFeed, view: GameFeedViews.Favorites });
  await openLoaded();
  const chart = open({ nestedId: 'momentum' });
  expect(chart.line.query.rooms).toBe('Favorites');
  // The first screen of the same game is still mounted, so closing the chart must not count as
  // leaving the game.
  chart.unmount();
  expect(ProductStore.GetShouldOpenCommentReplyModal({ entityType: 'Game', entityId: gameId, sport })).toBe(
    true,
  );
});

test('slow mode shows the feed and the score of that moment, whatever was corrected or deleted since', async () => {
  // The score is eleven times the id, so the header tells which play it comes from: 88 is play 8
  // and 99 is play 9.
  const scored = (id: number) => aPlay(id, { homeTeamScore: 11 * id });
  const game = await openLoaded({}, { plays: [9, 8, 2].map(scored) });
  game.line.push('Updated', { plays: [scored(2)] });
  act(() => SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 15 }));
  const { kivoCreatedAt: updatedAt } = scored(9);
  game.line.push('InitialData', { plays: [{ ...scored(9), updatedAt }, scored(8), scored(2)] });
  game.line.push('Updated', { plays: [{ ...scored(8), homeTeamScore: 77, updatedAt: secondsAgo(0) }] });
  // Play 9 is still within the delay and hidden. Play 2 keeps the front place it got by coming
  // again, and the correction of play 8 to 77 is too recent to show, so the score is 88.
  expect(game.rows()).toBe('2 8');
  expect(game.getByTestId('game-header').textContent).toContain('88');

  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(game.rows()).toBe('2 9 8');
  expect(game.getByTestId('game-header').textContent).toContain('99');

  await game.choose(GameFeedViews.All);
  await answer(1, { plays: [8, 2].map(scored) });
  // The new view's reply lacks play 9, so its row goes, but the score already told stays at 99.
  expect(game.rows()).toBe('8 2');
  expect(game.getByTestId('game-header').textContent).toContain('99');
});

test('in slow mode the score stands while the next play has changed since, and nobody knows from what', async () => {
  SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 15 });
  const changed = aPlay(9, { homeTeamScore: 99, updatedAt: secondsAgo(0) });
  const game = await openLoaded({}, { plays: [changed, aPlay(8, { homeTeamScore: 88 })] });
  const scoreAfter = async (seconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(1000 * seconds));
    return game.getByTestId('game-header').textContent?.match(/\d\d/)?.[0];
  };
  // After seven seconds play 9 is old enough to be listed, but its change is not, so the score
  // remains 88. After seventeen the change has passed the fifteen-second delay too, and 99
  // appears.
  expect([await scoreAfter(7), game.rows(), await scoreAfter(10)]).toEqual(['88', '9 8', '99']);
});

test('who comes back in slow mode finds what was told, whatever has been corrected or deleted meanwhile', async () => {
  SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 15 });
  const scored = (id: number) => aPlay(id, { homeTeamScore: 11 * id });
  const score = (game: ReturnType<typeof open>) =>
    game.getByTestId('game-header').textContent?.match(/\d\d/)?.[0];
  const before = await openLoaded({}, { plays: [8, 7].map(scored) });
  expect(score(before)).toBe('88');
  before.unmount();

  const game = open();
  // Checked before any reply: the score told on the earlier visit is there at once.
  expect(score(game)).toBe('88');
  // Ten times the id sets corrected scores apart from the first ones: play 7 goes from 77 to 70.
  // Play 8 is missing from this reply, as if deleted.
  const changed = [9, 7].map((id) => ({ ...scored(id), homeTeamScore: 10 * id, updatedAt: secondsAgo(0) }));
  await answer(1, { plays: changed });
  expect([score(game), PlayStore.Get(7)?.homeTeamScore]).toEqual(['88', 77]);
  await act(() => jest.advanceTimersByTimeAsync(7000));
  // Play 9 may be listed by now, but its score was changed just before the reply, so 88 stands
  // until the delay has passed since that change.
  expect([game.rows(), score(game)]).toEqual(['9 7', '88']);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect([score(game), PlayStore.Get(7)?.homeTeamScore]).toEqual(['90', 70]);
});

test('who sees late a game that has just begun is told that its plays are to come', async () => {
  SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 15 });
  // Both plays are younger than the delay, so the loaded feed has nothing to show and a notice
  // takes its place. Seven seconds later play 9 is due and play 10 is not.
  const game = await openLoaded({}, plays(10, 9));
  expect(game.queryByText('Plays show here once your delay has passed')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(game.rows()).toBe('9');
});

test.each([GameFeedViews.Top, GameFeedViews.Favorites])(
  'in slow mode the score is that of all plays, also where the game opens on %s',
  async (view) => {
    SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 15 });
    ProductStore.SetLastGameFeedView({ sport, ...MainFeed, view });
    const scored = (id: number) => aPlay(id, { homeTeamScore: 11 * id });
    const game = open();
    // The chosen view may lack the latest plays, so the full feed is asked for as well, as request
    // 0, to supply the score.
    expect(asked.map((request) => request.view)).toEqual(['Recent', view]);
    await answer(1, { plays: [scored(2)] });
    const score = () => game.getByTestId('game-header').textContent?.match(/\d\d/)?.[0];
    // The reply for the view alone must not set a score: play 2 would give an outdated 22.
    expect(score()).toBeUndefined();
    game.line.push('Updated', { plays: [scored(9)] });
    await answer(0, { plays: [8, 7, 2].map(scored) });
    expect(score()).toBe('88');

    await game.choose(GameFeedViews.All);
    await answer(2, { plays: [9, 8, 7, 2].map(scored) });
    await game.choose(view);
    await answer(3, { plays: [scored(2)] });
    await act(() => jest.advanceTimersByTimeAsync(7000));
    // Four requests in all: two on opening and one for each change of view. The score is not asked
    // for again and still moves on to play 9.
    expect([score(), asked.length]).toEqual(['99', 4]);
  },
);

test('in slow mode a score that could not be had comes with the next connection', async () => {
  SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 15 });
  ProductStore.SetLastGameFeedView({ sport, ...MainFeed, view: GameFeedViews.Top });
  const game = open();
  await refuse(0);
  await answer(1, plays(2));
  game.line.push('disconnect');
  game.line.push('InitialData', {});
  // Request 0 was the one for the score and it failed. Connecting again repeats it as request 2.
  await answer(2, { plays: [aPlay(8, { homeTeamScore: 88 })] });
  expect(game.getByTestId('game-header').textContent).toContain('88');
});

test('in slow mode the latest plays are those of that moment', async () => {
  SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 15 });
  const ordinary = (id: number) => aPlay(id, { visibleInGameFeed: false });
  const game = await openLoaded({}, { plays: [8, 7, 6].map(ordinary), numLatestPlays: 2 });
  game.line.push('Updated', { plays: [10, 9].map(ordinary) });
  // These plays are listed only as the latest two. Plays 10 and 9 are within the delay and must
  // not push out 8 and 7, while 6 falls outside the count.
  expect(game.rows()).toBe('8 7');
});

test('posts arrive, and a count of zero holds for a post but not for a play', async () => {
  const game = await openLoaded({}, { plays: [aPlay(1, { commentCount: 3 })] });
  game.line.push('PostAdded', {
    post: { id: 5, userId: 'ada', createdAt: new Date().toISOString(), commentCount: 3 },
  });
  const entities = [
    { entityType: 'Play', entityId: 1, commentCount: 0 },
    { entityType: 'Post', entityId: 5, commentCount: 0 },
    { entityType: 'Post', entityId: 6, commentCount: 1 },
  ];
  // The zero leaves the play's count at 3 but sets the post's to 0. Post 6 was never loaded, and
  // its entry must add no row.
  game.line.push('InteractionCountsUpdated', { entities });
  expect(game.rows()).toBe('post_5 1');
  expect([PlayStore.Get(1)?.commentCount, PostStore.Get(5)?.commentCount]).toEqual([3, 0]);
});

test('posts that came while the connection was down are asked for', async () => {
  const game = await openLoaded({}, plays(1));
  const post = { id: 5, userId: 'ada', createdAt: new Date().toISOString() } as PostRecord;
  jest.spyOn(Api.Game, 'GetPostsForGame').mockResolvedValue({ posts: [post], emojiUsages: [] });
  game.line.push('disconnect');
  game.line.push('InitialData', {});
  // An empty act gives the resolved request for posts time to reach the feed.
  await act(async () => {});
  expect(game.rows()).toBe('post_5 1');
});

test('a replay shows the game as it was, in slow mode too, and then all that there is to see', async () => {
  SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today', seconds: 35 });
  // The store already knows the later score of 99, which the replay must not give away.
  GameStore.AddGames({ games: [aGame({ display: { homeScoreDisplay: '99' } })] });
  const game = open({ replayNumPlays: 2 });
  const header = game.getByTestId('game-header');
  expect(header.textContent).not.toContain('99');
  await answer(0, {
    plays: [7, 6, 5, 4, 3].map((id) => aPlay(id, { homeTeamScore: 11 * id })),
    numLatestPlays: 9,
  });
  // The replay begins with the two oldest plays of the reply, so the score is that of play 4, 44.
  // Another play joins as time passes.
  expect(game.rows()).toBe('4 3');
  expect(header.textContent).toContain('44');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(game.rows()).toBe('5 4 3');
  await press(game.getByRole('tab', { name: 'HOM' }));
  // The team tab would reveal what is still to come, so it shows this notice until the replay has
  // caught up.
  expect(game.getByText('No spoilers')).toBeTruthy();
  game.line.push('Updated', { plays: [aPlay(8, { visibleInGameFeed: false })] });
  act(() => SlowmodeStore.SetSlowmode({ gameId, sport, day: 'today' }));
  await act(() => jest.advanceTimersByTimeAsync(3600));
  expect(game.queryByText('No spoilers')).toBeNull();
  // Play 8 was pushed during the replay and comes last, after 6 and 7 have had their turn.
  expect(game.rows()).toBe('8 7 6 5 4 3');
});
