import { KivoGroupId, SportTypes } from '../src/constants/SharedConstants';

const sport = SportTypes.NBA;

/** What tests and links can count on after every start, whatever the day and the seed. */
export const seeded = {
  sport,
  users: { mara: '1001', theo: '1002', ines: '1003', admin: '1004' },
  teamId: 301,
  playerId: 30101,
  tagId: 1,
  liveGame: { gameId: 5001, sport },
  finalGame: { gameId: 5002, sport },
  scheduledGame: { gameId: 5004, sport },
  /** A play of the live game, and a comment under that game. */
  playId: 5001_0005,
  commentId: 1,
  groupId: KivoGroupId,
  pollId: 1,
  /** One item of each kind, one of a kind that no client knows, and one whose comments hold every kind of link. */
  news: { general: 1, birthday: 2, injury: 3, trade: 4, signing: 5, streak: 6, unknown: 7, withLinks: 8 },
  badgeId: 1,
  albumId: 1,
  cardAlbumId: 1,
  searchId: 1,
  rankOrderId: 1,
} as const;
