/*
 * Checks that slow mode holds a result back in each view that could give it away. The first table
 * draws one finished game and its deciding play twice, with a delay of sixty seconds and then
 * without, and compares the text of the page. The second changes a play that is already known and
 * waits until the delay has passed. Time is faked and the sample ages are measured from one fixed
 * moment: what is 10 seconds old must stay hidden, what is 70 or older may show.
 */
import { act, render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import type { GameRecord, PlayRecord } from '@/api/records/content';
import type { GroupFeedEntityItem } from '@/api/records/groups';
import { AllEmojis } from '@/constants/Emojis';
import {
  ActivityEntities,
  ActivityTypes,
  GameStatuses,
  InlineTypes,
  NodeTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { ActivityFeedItem } from '@/features/activity/ActivityFeedItem';
import { FeedContent } from '@/features/game/feed/FeedContent';
import { MainFeed } from '@/features/game/feed/feedViews';
import { GameHeader } from '@/features/game/header/GameHeader';
import { GameScoreCondensedDisplay } from '@/features/game/header/GameScoreCondensedDisplay';
import { GameSwitcherSelectorGame } from '@/features/game/switcher/GameSwitcherSelectorGame';
import { GroupFeedItem } from '@/features/groups/tab/GroupFeedItem';
import { TrendingMarquee } from '@/features/home/trending/TrendingMarquee';
import { PredictionTicketDisplay } from '@/features/markets/positions/PredictionTicketDisplay';
import { PlayScreenHeader } from '@/features/play/PlayScreenHeader';
import { PlayTags } from '@/features/play/PlayTags';
import { PollContextLine } from '@/features/polls/poll/PollContextLine';
import { StatTrackerGroupItem } from '@/features/trackers/cards/StatTrackerGroupItem';
import { PollModel } from '@/models/fans/PollModel';
import type { GameModel } from '@/models/sports/GameModel';
import { GameStore } from '@/models/sports/GameStore';
import { PlayModel } from '@/models/sports/PlayModel';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { CommentEntityHeader } from '@/shared/comments/collapsed/CommentEntityHeader';
import { ContentDisplayItem } from '@/shared/contentDisplay/ContentDisplayItem';
import { GameItem } from '@/shared/games/GameItem';
import { HomeGameItem } from '@/shared/games/grid/HomeGameItem';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { PredictionMarketCard } from '@/shared/markets/PredictionMarketCard';
import { Play } from '@/shared/plays/Play';
import { PlayCollapsed } from '@/shared/plays/PlayCollapsed';
import { PlayEmbed } from '@/shared/richText/embeds/PlayEmbed';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * The ages in the samples are counted from this constant and not from the clock, so they stay
 * right while the tests move the clock on.
 */
const now = Date.parse('2026-06-01T20:00:00Z');
jest.useFakeTimers({ now });

const sport = SportTypes.MLB;
const gameId = 9;
/**
 * The age decides what a delay of 60 lets through: secondsAgo(10) is too recent, secondsAgo(90) is
 * not.
 */
const secondsAgo = (seconds: number) => new Date(now - 1000 * seconds).toISOString();
const pathTo = (type: RoutingTypes) => RoutingTools.GetPath({ type, params: { id: gameId, sport } });

/** Ten seconds ago it has ended a game that stood at 6-5. */
const grandSlam: PlayRecord = {
  ...{ id: 2, sport, gameId, type: 'HomeRun', label: "393' grand slam", value: 9.8, points: 4 },
  ...{ awayTeamScore: 6, homeTeamScore: 9, hasExternalMedia: true },
  primaryPlayer: { id: 1, sport, displayName: 'Okafor' },
  kivoCreatedAt: secondsAgo(90),
  display: { emojiId: AllEmojis.Rocket, defaultStats: { 1: '1 hr' } },
  tagInfo: [{ id: 1, sport, hashTag: 'walkoff' }],
  additionalInfo: {
    completeTimestamp: secondsAgo(10),
    previousScores: [{ timestamp: secondsAgo(90), awayTeamScore: 6, homeTeamScore: 5 }],
    pitches: [
      { number: 1, count: { balls: 1, strikes: 0 }, timestamp: secondsAgo(80) },
      { number: 2, count: { balls: 1, strikes: 1 }, timestamp: secondsAgo(10) },
    ],
  },
};
/**
 * Ended at the moment the play was completed, with the same 6-9, so the game and the play must be
 * held back together.
 */
const endOfGame: GameRecord = {
  ...{ id: gameId, sport, status: GameStatuses.Final, gameEndDateTime: secondsAgo(10) },
  ...{ awayTeamId: 1, homeTeamId: 2, awayTeamScore: 6, homeTeamScore: 9, tournamentLeaders: [] },
  display: { primary: 'Final', awayScoreDisplay: '6', homeScoreDisplay: '9', isAwayLoss: true },
};
/**
 * Gives the result away in three places, the settled flag, its label and the score, so hiding just
 * one would not do.
 */
const market = {
  ...{ id: 1, label: 'Who wins?', isSettled: true, settledLabel: 'HOM', outcomes: [] },
  gameDisplay: { display: 'Final 6-9', path: pathTo(RoutingTypes.Game) },
};
const ticket = {
  details: [{ label: 'Chance', display: '84%' }],
  rightFooterText: 'Final 6-9',
  gameDisplay: market.gameDisplay,
};
/**
 * Bumped one second after the end. The title names the teams and may show at once; the body has
 * the score and may not.
 */
const news = {
  ...{ id: 1, type: ActivityTypes.Notification, bumpedAt: secondsAgo(9) },
  ...{ entity: ActivityEntities.Game, contentId: gameId, sport },
  additionalInfo: { title: 'AWY at HOM', body: 'Final: 6-9' },
};
/**
 * The text doubles as the id, so two comments in one thread must not say the same.
 */
const said = (text: string, createdAt: string) => ({
  ...{ id: text, userId: '2', user: { id: '2', userName: '' }, createdAt, depth: 0 },
  content: { nodes: [{ type: NodeTypes.Paragraph, children: [{ type: InlineTypes.Text, text }] }] },
});
/**
 * One comment came 9 seconds ago, after the play, and one 80 seconds ago, before its end. The
 * delayed view must drop the first and keep the second.
 */
const talk: GroupFeedEntityItem = {
  ...{ id: 1, feedItemType: 'entity', entityType: ActivityEntities.Play, entityId: 2, sport, groupId: 1 },
  ...{ entity: grandSlam, commentCount: 2, bumpedAt: secondsAgo(9), createdAt: secondsAgo(80) },
  comments: [said('He did it!', secondsAgo(9)), said('Bases loaded', secondsAgo(80))],
};
/**
 * Here actualValue is what must be held back, while the name and displayValue may be seen in both
 * passes.
 */
const tracked = { key: 'hr', label: 'Okafor', type: 'over', displayValue: 1, actualValue: '1 hr', gameId };
const tracker = { id: 1, userId: 1, sport, day: '2026-06-01', createdAt: '', stats: [tracked] };
/**
 * Locked 999 seconds ago, far beyond the delay, so it reads Closed in both passes. The win is what
 * has to wait.
 */
const poll = new PollModel({
  ...{ id: 1, sport, options: [], locksAt: secondsAgo(999) },
  ...{ response: { pollOptionId: 2 }, winningPollOptionIds: [2] },
});
const trending = {
  ...{ sport, entityType: ActivityEntities.Play },
  entityData: { entityId: 2, path: pathTo(RoutingTypes.Play), displayMessage: 'Grand slam' },
};
/**
 * The least a tile needs to stand alone: the first and only one of a single chunk.
 */
const tile = { index: 0, chunkSize: 1, lastChunkSize: 1, chunkIndex: 0, numChunks: 1, allGameInfos: [] };

/**
 * Looks the game up at each draw, so the test has to add it to the store first. The cast hides
 * that the lookup may find nothing.
 */
const game = () => GameStore.GetGame({ sport, gameId }) as GameModel;
/**
 * A new model for each draw, so the live pass cannot lean on anything that a model kept from the
 * delayed one.
 */
const play = () => new PlayModel(grandSlam);

function Header() {
  const content = new FeedContent({ ContentRegistrationId: 1 }, MainFeed);
  // The header gets its late score from the play: the 5 in '6Slowmode5' stands just in
  // previousScores, since the stored game already says 9. Views without the play can merely hide
  // the numbers.
  content.TakeReply({ plays: [grandSlam], posts: [], emojiUsages: [] });
  return <GameHeader game={game()} sport={sport} content={content} wrapper={null} />;
}

function Trending() {
  // Filled anew on each render. While the item is held back there is no current one, and the dash
  // makes that visible in the expected text.
  const marquee = new TrendingMarquee();
  marquee.Reset([trending]);
  return <Text>{marquee.currentItem?.entityData.displayMessage ?? '-'}</Text>;
}

/**
 * An emoji and a video icon add no text of their own, so shown looks for these marks in the HTML
 * and appends the names to the text.
 */
const marks = { [AllEmojis.Rocket]: ' emoji', 'aria-label="Video"': ' video' };

/**
 * Gives what the page shows as one string, with no gaps between elements. Non-breaking spaces
 * become plain ones so the expected texts can be typed normally, and the names of the marks follow
 * in the order of that table.
 */
async function shown() {
  // Lets timers and promises settle inside act before anything is read. It also moves the clock on
  // by two seconds, which callers have to count in.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // Reads the whole body, so an earlier render must be gone by then.
  const { textContent, innerHTML } = document.body;
  return (
    textContent?.replaceAll('\u00a0', ' ') +
    Object.entries(marks)
      .map(([mark, name]) => (innerHTML.includes(mark) ? name : ''))
      .join('')
  );
}

beforeAll(() => act(() => jest.advanceTimersByTimeAsync(100)));
// Each call of shown moves the clock on. Without this reset the ages would grow from test to test,
// and the ten-second-old play would in time pass the delay.
beforeEach(() => jest.setSystemTime(now));
// The first word of another day forgets all delays.
afterEach(() => act(() => SlowmodeStore.SetSlowmode({ day: 'tomorrow', gameId, sport })));

// The texts are run together: '6Slowmode5' is the away score, the word and the home score. An
// empty late text means that the view shows nothing at all before the delay is over, as with the
// tags.
test.each<[view: string, draw: () => ReactElement, late: string, live: string]>([
  ['the header of the game', () => <Header />, '6Slowmode5', '6Final9'],
  ['the same in one line', () => <GameScoreCondensedDisplay game={game()} />, 'Slowmode', '6Final9'],
  ['a row', () => <GameItem game={game()} />, '-Slowmode-', '6Final9'],
  ['a tile', () => <HomeGameItem {...tile} game={game()} />, 'Slowmode', '69Final'],
  [
    'the switcher',
    () => <GameSwitcherSelectorGame gameId={gameId} sport={sport} isSelected onPress={() => {}} />,
    'Slowmode @ ',
    'Final6-9',
  ],
  ["a line of the game's figures", () => <PlayScoreDisplay game={{ ...endOfGame, gameId }} />, '@', '6-9'],
  [
    'the card of the play',
    () => <Play play={play()} hideInteractionRow />,
    '1 ball, 0 strikesOkafor',
    "6-9· 1m9.8393' grand slamOkafor · 1 hr emoji",
  ],
  ['its line', () => <PlayCollapsed play={play()} />, '1 ball, 0 strikes', "393' grand slam6-9 emoji video"],
  [
    'its page',
    () => <PlayScreenHeader play={play()} />,
    '1 ball, 0 strikesOkafor',
    "6-99.8393' grand slamOkafor · 1 hr emoji",
  ],
  ['its tags', () => <PlayTags play={play()} canAddTags={false} onAdded={() => {}} />, '', 'Tags#walkoff'],
  ['a link to it', () => <PlayEmbed play={play()} />, '1m1 ball, 0 strikes', "6-9· 1m9.8393' grand slam"],
  [
    'a comment on it',
    () => <CommentEntityHeader entityType="Play" entity={grandSlam} />,
    '1 ball, 0 strikes',
    "393' grand slam emoji video",
  ],
  [
    'what a group says of it',
    () => <GroupFeedItem item={talk} />,
    '1 ball, 0 strikesBases loaded 1m',
    "393' grand slamHe did it! NowBases loaded 1m emoji video",
  ],
  [
    'a list of the best',
    () => <ContentDisplayItem item={{ entityType: 'Play', header: 'Top', content: [play()] }} />,
    '',
    "Top6-99.8393' grand slam emoji",
  ],
  [
    'a market',
    () => <PredictionMarketCard market={market} />,
    'Who wins?SlowmodeNo prices in slowmode',
    'Who wins?Final 6-9HOM',
  ],
  [
    'a ticket',
    () => <PredictionTicketDisplay position={ticket} buttonLabel="Cash out" buttonOnPress={() => {}} />,
    'Slowmode',
    '84%ChanceCash outFinal 6-9',
  ],
  ['a tracker', () => <StatTrackerGroupItem statTrackerGroup={tracker} />, 'Okafor1 ', 'Okafor1 hr1 '],
  ['a poll', () => <PollContextLine poll={poll} onViewResults={() => {}} />, 'Closed', 'Closed ·Win'],
  [
    'a notification',
    () => <ActivityFeedItem activity={news} />,
    'AWY at HOMSlowmode Now',
    'AWY at HOMFinal: 6-9 Now',
  ],
  ['what is trending', () => <Trending />, '-', 'Grand slam'],
])('ten seconds after the decisive play, a minute behind: %s', async (_, draw, late, live) => {
  // Must come before the draw, because game() and the views that know just an id look it up in the
  // store.
  GameStore.AddGames({ games: [endOfGame] });
  const show = () => render(<ThemeContext value={ThemeStore.ContextInfo}>{draw()}</ThemeContext>);
  // Set before the first render, so that the result is not on the page even for a moment.
  SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport, seconds: 60 });
  const { unmount } = show();
  const seenLate = await shown();
  // Removes the delayed view; otherwise the next reading would hold both texts.
  unmount();
  // Without seconds the delay is lifted, and the second draw shows what is live at once.
  SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport });
  show();
  // Compared as a pair, so a failure shows both texts and tells which of the two is off.
  expect([seenLate, await shown()]).toEqual([late, live]);
});

const { NHL, NBA, NFL, UFC, MLB, NCAABB } = SportTypes;
/**
 * The score if the goal counts, 1-1, and if it does not, 1-0.
 */
const [yes, no] = [
  { awayTeamScore: 1, homeTeamScore: 1 },
  { awayTeamScore: 1, homeTeamScore: 0 },
];
/**
 * Takes the balls after the pitch and its age in seconds.
 */
const pitch = (balls: number, ago: number) => ({ count: { balls, strikes: 0 }, timestamp: secondsAgo(ago) });
const oneBall = { label: '1 ball, 0 strikes', additionalInfo: { pitches: [pitch(1, 70)] } };
/**
 * The first pitch is 70 seconds old and passes the delay, the second is 10 seconds old and does
 * not. Even a model that knows only this record can therefore still tell '1 ball, 0 strikes'.
 */
const walk = { label: 'Walk', additionalInfo: { pitches: [pitch(1, 70), pitch(4, 10)] } };

// The optional last text is what a model made from the changed record alone shows while the delay
// runs. It defaults to 'Slowmode', because such a model has never seen the earlier label; for an
// at-bat the pitches let it work out the older state.
test.each<
  [
    string,
    SportTypes,
    was: Partial<PlayRecord>,
    is: Partial<PlayRecord>,
    late: string,
    live: string,
    restarted?: string,
  ]
>([
  [
    'a goal that is taken back',
    NHL,
    { label: 'Goal', ...yes },
    { label: 'No goal', ...no },
    'Goal1-1',
    'No goal1-0',
  ],
  ['a basket that does not count', NBA, { label: 'Layup' }, { label: 'No basket' }, 'Layup', 'No basket'],
  [
    'another scorer',
    NFL,
    { label: 'Run by Okafor' },
    { label: 'Run by Tanaka' },
    'Run by Okafor',
    'Run by Tanaka',
  ],
  ['the end of a round', UFC, { label: 'Round 1' }, { label: 'Umar wins' }, 'Round 1', 'Umar wins'],
  ['the end of an at-bat', MLB, oneBall, walk, '1 ball, 0 strikes', 'Walk', '1 ball, 0 strikes'],
  ['the same in college', NCAABB, oneBall, walk, '1 ball, 0 strikes', 'Walk', '1 ball, 0 strikes'],
])(
  '%s is told a minute late, also by a play that was not held before',
  async (_, sport, was, is, late, live, restarted = 'Slowmode') => {
    // The clock has just been set back by beforeEach, so the store is refreshed before views
    // compare ages with it.
    act(() => TimeStore.Refresh());
    GameStore.AddGames({ games: [{ id: gameId, sport, status: GameStatuses.InProgress }] });
    SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport, seconds: 60 });
    // What both versions of the play share. It was created 90 seconds ago, so the play itself may
    // be shown and only its change is too recent. Cases without an awayTeamScore hide the score,
    // which keeps it out of their expected texts.
    const sent = {
      id: 3,
      sport,
      gameId,
      kivoCreatedAt: secondsAgo(90),
      display: { hideScoreDisplay: !was.awayTeamScore },
    };
    // Spread after sent, so the new label and score win. At 10 seconds old the change falls within
    // the delay.
    const changed = { ...sent, ...is, updatedAt: secondsAgo(10) };
    const held = new PlayModel({ ...sent, ...was, updatedAt: secondsAgo(70) });
    // The model is made with the old record and then updated, so it has seen both versions and can
    // go on showing the first.
    held.update(changed);
    // Draws the updated model and a new one side by side, with a bar between them to split the
    // expected text.
    render(
      <>
        <PlayCollapsed play={held} />
        <Text> | </Text>
        <PlayCollapsed play={new PlayModel(changed)} />
      </>,
    );
    expect(await shown()).toBe(`${late} | ${restarted}`);
    // The change was 10 seconds old, shown added 2, and these 50 make 62, just past the delay of
    // 60. Nothing is drawn again by hand, so the views have to notice by themselves that the time
    // is up.
    await act(() => jest.advanceTimersByTimeAsync(50_000));
    // Both models now agree, whatever they knew before.
    expect(await shown()).toBe(`${live} | ${live}`);
  },
);
