/*
 * Checks which screen a link, an entity or a karma entry opens, and with which params. `Push` is
 * replaced by a spy, so the tests cover all that happens before it: reading the path, choosing the
 * screen and building the params. How stacks are chosen after that is not tested here.
 */
import { ActivityEntities, CareerSeasonKey, SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { type LinkParams, RoutingTools } from './links/RoutingTools';
import type { RoutingTypes } from './links/RoutingTypes';
import { Navigation } from './Navigation';

/**
 * The real `Push` waits until a navigation handle is there, which no test provides, so the awaited
 * calls would never end.
 */
const push = jest.spyOn(Navigation, 'Push').mockResolvedValue();
const link = (type: RoutingTypes, params: LinkParams) =>
  RoutingTools.GetPath({ type, params: { sport: SportTypes.NBA, ...params } });
// Clears the recorded calls but keeps the resolved value.
beforeEach(() => push.mockClear());

const NBA = { sport: SportTypes.NBA };

// A nested id means something else for each type: '2023_7' gives a player the season 2023 as a
// number, 'scorebook' gives a game another screen, and in a group it names a comment, whose id
// stays the text '97' while the section becomes the number 55.
test.each<[string, string, object]>([
  ['/u/fan1', 'User', { userName: 'fan1', userId: null }],
  ['/u/fan1/42', 'User', { userName: 'fan1', userId: '42' }],
  [link('Game', { id: 812 }), 'Game', { gameId: 812, ...NBA }],
  [link('Game', { id: 812, nestedId: 'momentum' }), 'Game', { gameId: 812, nestedId: 'momentum', ...NBA }],
  [link('Game', { id: 812, nestedId: 'scorebook' }), 'BaseballScorebook', { gameId: 812, ...NBA }],
  [link('Player', { id: 23, nestedId: '2023_7' }), 'Player', { playerId: 23, season: 2023 }],
  [link('Team', { id: 7, nestedId: CareerSeasonKey }), 'Team', { teamId: 7, season: CareerSeasonKey }],
  [
    link('Group', { id: 3, section: 55, nestedId: 97 }),
    'Comment',
    { commentId: '97', groupId: 55, entityId: 3, entityType: ActivityEntities.Group },
  ],
])('the link %s opens %s', async (path, screen, params) => {
  await Navigation.NavigateToPath(path);
  // The same link as a full address: what follows the domain is taken as the path, and the added
  // query must change nothing.
  await Navigation.NavigateToUrl(`https://${AppConfig.WebDomains[0]}${path}?utm=1`);
  const call = [screen, expect.objectContaining(params), { useSharedStack: true }];
  expect(push.mock.calls).toEqual([call, call]);
});

// The cases stop at different points: another site matches none of our domains, our site itself
// leaves an empty path, and the karma entry has a type but no id.
test.each([
  ['a page', () => Navigation.NavigateToPath('/p/about')],
  ['an invite', () => Navigation.NavigateToPath('/invite/7')],
  ['a kind without a screen', () => Navigation.NavigateToPath(link('Badge', { id: 4 }))],
  ['another site', () => Navigation.NavigateToUrl('https://example.com/u/fan1')],
  ['our site itself', () => Navigation.NavigateToUrl(`https://${AppConfig.WebDomains[0]}`)],
  ['a member without a name', () => Navigation.NavigateToEntity({ type: ActivityEntities.User })],
  ['karma for what nobody names', () => Navigation.NavigateToKarmaEntity({ entity: { entityType: 'Play' } })],
])('%s opens nothing', async (_, open) => {
  await open();
  expect(push).not.toHaveBeenCalled();
});

test('what earned karma opens where it stands, with the comment and what the opener adds', async () => {
  // The game wins over the post when both are given. The comment's id travels through a path, so
  // 97 arrives as the text '97'.
  await Navigation.NavigateToKarmaEntity({
    entity: { gameId: 812, postId: 9, commentId: 97, ...NBA },
    isComment: true,
  });
  // `useSharedStack` is split off into the options of `Push`, while `isCommentEntry` is passed on
  // among the screen's params.
  await Navigation.NavigateToEntity({
    type: ActivityEntities.Post,
    entityId: 9,
    isCommentEntry: true,
    useSharedStack: false,
  });
  expect(push.mock.calls).toMatchObject([
    ['Game', { gameId: 812, nestedId: '97' }, { useSharedStack: true }],
    ['Post', { postId: 9, isCommentEntry: true }, { useSharedStack: false }],
  ]);
});
