/*
 * Checks the two header texts of a route, first as a table of parameters and expected results,
 * then for a title that changes when its data reaches the store.
 */
import { autorun } from 'mobx';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { ScreenHeaderTools } from './ScreenHeaderTools';

const sport = SportTypes.NBA;

// Columns are route name, parameters, label and detail. `toBe` tells undefined from null: a detail
// is undefined where nothing is listed or found, but null where sport and season are not both
// present.
test.each([
  ['Standings', {}, 'Standings', undefined],
  ['KarmaFeed', { karma: 12345, userName: 'ines' }, '12,345 karma', 'ines'],
  ['Scores', { sport, teamName: 'Herons' }, 'Herons', 'Scores'],
  ['Scores', { sport }, 'Scores', 'NBA'],
  ['UserPassViewer', { entityType: ActivityEntities.Player }, 'Player Card', undefined],
  ['PassCollectionCards', { sport, seasonDisplay: '2023' }, 'Cards', 'NBA 2023'],
  ['PassCollectionCards', { sport }, 'Cards', null],
  ['Album', { albumId: 1, albumName: 'Dunks' }, 'Dunks', 'Album'],
  ['Album', { albumId: 1 }, 'Album', undefined],
  ['CardAlbum', { cardAlbumId: 1, albumName: 'Shelf' }, 'Shelf', 'Gallery'],
  ['CardAlbum', { cardAlbumId: 1 }, 'Gallery', undefined],
  ['MessageChannel', {}, 'Chat', 'Messages'],
])('the title of %s with %j', (name, params, label, detail) => {
  expect(ScreenHeaderTools.GetHeaderLabel({ name, params })).toBe(label);
  expect(ScreenHeaderTools.GetHeaderDetail({ name, params })).toBe(detail);
});

test("a game's title comes with the game", () => {
  const titles: unknown[] = [];
  // autorun runs once immediately, which records 'Game' while the store lacks the game, and again
  // when AddGames changes what the label read. The exact list of two titles also shows that no
  // further run took place.
  const stop = autorun(() => {
    titles.push(ScreenHeaderTools.GetHeaderLabel({ name: 'Game', params: { sport, gameId: 812 } }));
  });
  const [awayTeam, homeTeam] = ['ALD', 'SUN'].map((key, id) => ({ id, key, name: key, sport }));
  GameStore.AddGames({ games: [{ id: 812, sport, awayTeam, homeTeam }] as never });
  stop();
  expect(titles).toEqual(['Game', 'ALD @ SUN']);
});
