/*
 * Builds play records of a basketball season for the benches to parse and load. Everything follows
 * from the index by division and remainders, so two runs get the same data while neighbouring
 * plays still differ. A game takes 500 plays: index 499 is in game 1 and index 500 in game 2. The
 * label and the primary player use the same remainder, 20, so that the text names the player in
 * the record.
 */
import type { PlayRecord } from '@/api/records/content';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { BasketballPlayTypes, SeasonTypes, SportTypes } from '@/constants/SharedConstants';

/**
 * One value for plays, teams, players and tags, so that nested records agree with the play they
 * are in.
 */
const sport = SportTypes.NBA;

/**
 * Each call gives a new object, but the same id gives equal content. A play can therefore carry
 * team 1 twice, as its team and as the home team.
 */
const team = (id: number): TeamRecord => ({
  id,
  sport,
  key: `T${id}`,
  name: `Team ${id}`,
  avatar: `team${id}`,
  primaryColorKivo: '#1d428a',
});

/**
 * Ids come from remainders and start at 0. The play at index 25 has player 5 as primary and player
 * 12 as secondary, from 25 % 20 and 25 % 13.
 */
const player = (id: number): PlayerRecord => ({
  id,
  sport,
  firstName: 'First',
  lastName: `Last ${id}`,
  displayName: `First Last ${id}`,
  avatar: `player${id}`,
  position: 'G',
});

/** Basketball plays as the server sends them: some 50 fields, 2 kB of JSON. */
export const makePlayRecords = (count: number): PlayRecord[] =>
  Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    sport,
    gameId: Math.floor(index / 500) + 1,
    season: 2025,
    seasonType: SeasonTypes.RegularSeason,
    day: '2025-11-27',
    type: BasketballPlayTypes.FieldGoalMade,
    createdAt: '2025-11-27T20:00:00.000Z',
    kivoCreatedAt: '2025-11-27T20:00:01.000Z',
    updatedAt: '2025-11-27T20:00:01.000Z',
    period: 1 + (index % 4),
    timeRemainingMinutes: 11 - (index % 12),
    timeRemainingSeconds: index % 60,
    label: `Last ${index % 20} makes a jump shot from ${index % 30} ft`,
    metricLabel: `Last ${index % 20} makes a jump shot from ${index % 9} m`,
    value: (index % 100) / 10,
    points: 2,
    display: {
      clock: { period: 'Q1', time: '11:20', isClutchTime: false },
      detail: null,
      isEmphasized: false,
    },
    additionalInfo: { shotY: 48, shotZ: 12 },
    metadata: {},
    visibleInGameFeed: true,
    playerBoxScoreId: index % 20,
    teamId: 1,
    team: team(1),
    opponentTeamId: 2,
    homeTeamId: 1,
    awayTeamId: 2,
    homeTeam: team(1),
    awayTeam: team(2),
    homeTeamScore: index % 120,
    awayTeamScore: index % 110,
    primaryPlayerId: index % 20,
    primaryPlayer: player(index % 20),
    secondaryPlayerId: index % 13,
    secondaryPlayer: player(index % 13),
    tertiaryPlayerId: null,
    tertiaryPlayer: null,
    tags: [1, 2],
    tagInfo: [
      { id: 1, sport, hashTag: 'threes' },
      { id: 2, sport, hashTag: 'clutch' },
    ],
    videoKey: null,
    videoThumbnail: null,
    videoUrl: null,
    hasExternalMedia: false,
    externalMedia: null,
    cardCount: 0,
    impressionCount: index % 1000,
    commentCount: index % 9,
    topComment: null,
    emojis: [
      { emojiId: '5f9d8e7c', count: 1 + (index % 40), createdAt: '2025-11-27T20:00:02.000Z' },
      { emojiId: '1a2b3c4d', count: 1, createdAt: '2025-11-27T20:00:03.000Z' },
    ],
  }));
