/*
 * Fills a new world with albums, galleries and featured cards for two seeded accounts, nearly all
 * of them mara's. Albums hold references by type and content id, galleries hold cards at a row and
 * column, and featured sets are plain lists. Each album is added before anything is saved to it,
 * since save takes what add returned. The reordering comes after both shelves are filled, because
 * it works on what already stands there.
 */
import { range } from 'es-toolkit';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import type { World } from '../World';
import { Albums } from './Albums';
import { FeaturedCards } from './FeaturedCards';
import { Galleries } from './Galleries';
import type { CardName } from './shownCard';

const { Play, Game, PlayerBoxScore, TeamBoxScore, News } = ActivityEntities;

const card = (cardId: number): CardName => ({ cardId });
const pass = (cardId: number): CardName => ({ cardId, isUserPass: true });

/**
 * Turns rows as they look on the wall into a flat list of items with places. A null yields no item
 * but still takes up its column: in the second row of the rookie wall the locked card gets col 0
 * and the card of seven copies gets col 2, both with row 1.
 */
const gridOf = (rows: (CardName | null)[][]) =>
  rows.flatMap((cards, row) => cards.flatMap((each, col) => (each ? { ...each, row, col } : [])));

/** Only ids are kept, so no card has to exist before somebody looks. */
export function seedAlbums(world: World): void {
  const [mara, theo] = [seeded.users.mara, seeded.users.theo].map((id) => world.accounts.asked(id));
  const { cards, passes } = seeded;

  const albums = world.of(Albums);
  const best = albums.add(mara, { name: 'Buzzer beaters', avatar: 'buzzerbeaters', impressionCount: 2310 });
  albums.save(best, { type: News, contentId: seeded.news.trade });
  albums.save(best, { type: TeamBoxScore, contentId: seeded.teamBoxScoreId });
  albums.save(
    best,
    { type: Game, contentId: seeded.finalGame.gameId },
    'I was there. Row 12, no voice left.',
  );
  albums.save(best, { type: PlayerBoxScore, contentId: seeded.playerBoxScoreId });
  albums.save(best, { type: Play, contentId: seeded.playId }, 'The one that got away');
  const later = albums.add(mara, { name: 'To watch again', isPrivate: true });
  // Two plays go in here without a note, as save's last argument may be left out.
  for (const contentId of [seeded.playId, seeded.talk.playId]) albums.save(later, { type: Play, contentId });
  albums.add(mara, {
    name: 'Nights that I will tell my grandchildren about',
    avatar: 'nights',
    impressionCount: 87,
  });
  const hockey = albums.add(theo, { name: 'Hockey nights', avatar: 'hockeynights', impressionCount: 412 });
  albums.save(hockey, { type: Game, contentId: seeded.games.NHL.final.gameId }, 'What a third period');

  const galleries = world.of(Galleries);
  galleries.add(mara, {
    name: 'Rookie wall',
    impressionCount: 148,
    items: gridOf([
      [card(cards.legendary), pass(passes.player), card(cards.prestiged)],
      [card(cards.locked), null, card(cards.sevenCopies)],
      [card(cards.threeCopies), pass(passes.team), card(cards.twoCopies)],
    ]),
  });
  // Two rows of five: ids from legendary + 20 to + 24 in row 0, and from + 25 to + 29 in row 1, as
  // range leaves out its end.
  galleries.add(mara, {
    name: 'The long hall',
    avatar: 'longhall',
    background: 'longhall',
    impressionCount: 1290,
    items: gridOf([20, 25].map((first) => range(first, first + 5).map((n) => card(cards.legendary + n)))),
  });

  // A new one comes first; these stand as they were made.
  const asMade = range(1, 5).map((id) => ({ id, priority: id }));
  // The same four pairs, ids 1 to 4, serve both shelves. mara has three albums and two galleries,
  // so reorder is handed more entries than she has items.
  for (const shelf of [albums, galleries]) shelf.reorder(mara, asMade);

  const featured = world.of(FeaturedCards);
  featured.add(mara, null, 'Crown jewels', [
    card(cards.legendary),
    pass(passes.player),
    card(cards.prestiged),
  ]);
  featured.add(mara, null, 'Never for sale', [card(cards.locked), pass(passes.untouchable)]);
}
