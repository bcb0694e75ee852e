/*
 * Supplies soccer plays, passers and a lineup whose positions are deliberately uneven. Four
 * players are reused throughout, with ids that the build-up, the passes and the contributors refer
 * to, so renumbering them breaks those links. The function playOf turns a type, a side and details
 * into a PlayModel; the same move is drawn for a goal, a wide shot and a corner, for either team.
 */
import type { PlayRecord, SoccerLineup } from '@/api/records/content';
import type { PassingPlayer } from '@/api/records/performanceCharts';
import type { PlayAdditionalInfo } from '@/api/records/playDetails';
import { AllEmojis } from '@/constants/Emojis';
import { SoccerPlayTypes, SportTypes } from '@/constants/SharedConstants';
import { PlayModel } from '@/models/sports/PlayModel';

// All of it leans to the side's own right, so that a wrong mirror shows.

const sport = SportTypes.Soccer;

export const homeTeam = { id: 1, sport, key: 'BRK', primaryColorKivo: '#b3202c' };
export const awayTeam = { id: 2, sport, key: 'ALD', primaryColorKivo: '#0b6e99' };

/**
 * The ids follow the order of the names and start at 1, and jerseys start at 9: lee is 1 with
 * jersey 9, long is 4 with jersey 12. The last name is long to try out narrow labels.
 */
const [lee, dahl, umar, long] = ['Lee', 'Dahl', 'Umar', 'Gallowglass-Merriweather'].map(
  (lastName, index) => ({
    id: index + 1,
    playerId: index + 1,
    sport,
    firstName: 'Ann',
    lastName,
    jersey: 9 + index,
    backgroundColor: homeTeam.primaryColorKivo,
  }),
);

/**
 * The steps run in order: player 1 passes to (55, 10), player 2 picks up from (80, 12) and passes
 * to (88, 38), and player 1 shoots from that very point. The shot's endY of 46.5 repeats shotY, so
 * change both together. The wide shot below overrides just shotY and leaves the last step as it
 * is. One expected stat is null to show a missing value.
 */
const move: PlayAdditionalInfo = {
  shotY: 46.5,
  shotZ: 0,
  buildUp: [
    { playerId: 1, x: 35, y: 30, metadata: { isPass: true, endX: 55, endY: 10, showNext: true } },
    { playerId: 2, x: 80, y: 12, metadata: { isPass: true, endX: 88, endY: 38, showRun: true } },
    { playerId: 1, x: 88, y: 38, emojiId: AllEmojis.SoccerBall, metadata: { isShot: true, endY: 46.5 } },
  ],
  possessionStats: {
    stats: [
      { label: 'Passes', value: 2 },
      { label: 'Metres', value: 29, colored: true },
    ],
    expectedStats: [
      { label: 'xG', value: '0.35', color: 'Green' },
      { label: 'Save', value: 0.2, color: 'Blue', fillFromRight: true },
      { label: 'xGOT', value: null },
    ],
    contributors: [lee, dahl].map((player) => ({
      playerId: player.id,
      player,
      emojiId: player === lee ? AllEmojis.SoccerBall : undefined,
      playerPossessionStats: [{ label: 'Pass', value: 1 }],
    })),
  },
};

/**
 * Uses just the id of the side, which says who made the play; both teams go on the record whatever
 * the side is.
 */
function playOf(type: SoccerPlayTypes, { id: teamId }: typeof homeTeam, additionalInfo: PlayAdditionalInfo) {
  // A corner is not aimed at the goal, so it is the one type that hides it.
  const display = { showShotGoal: type !== SoccerPlayTypes.Corner };
  const sides = { teamId, homeTeamId: homeTeam.id, homeTeam, awayTeam };
  // The cast is needed because the sample gives only part of a full record.
  return new PlayModel({ id: 1, sport, type, ...sides, display, additionalInfo } as PlayRecord);
}

/**
 * What the recent penalties have in common. Each adds its own playId, where the underscore is just
 * a separator: 5162_0002 is the number 51620002.
 */
const kick = { gameId: 5162, opponentTeam: awayTeam };

/**
 * The labels name the side because the same move has to be drawn towards either goal. The last of
 * the recent penalties has neither a place nor a day, the case of a kick about which just the
 * result is known.
 */
export const soccerPlays = {
  'a home goal': playOf(SoccerPlayTypes.Goal, homeTeam, move),
  'an away shot that goes wide': playOf(SoccerPlayTypes.ShotOffTarget, awayTeam, { ...move, shotY: 60 }),
  'an away corner': playOf(SoccerPlayTypes.Corner, awayTeam, move),
  'a penalty': playOf(SoccerPlayTypes.PenaltyAwarded, homeTeam, {
    recentPenalties: [
      { ...kick, playId: 5162_0002, result: 'goal', shotY: 53.5, shotZ: 30, dayDisplay: 'Mar 8' },
      { ...kick, playId: 5162_0003, result: 'save', shotY: 51, shotZ: 0, dayDisplay: 'Feb 22', isAway: true },
      { ...kick, playId: 5162_0004, result: 'miss', shotY: 56, shotZ: 44, dayDisplay: 'Jan 4' },
      { ...kick, playId: 5162_0005, result: 'goal' },
    ],
  }),
  'a shootout': playOf(SoccerPlayTypes.ShootoutGoal, homeTeam, {
    shotY: 54,
    shotZ: 32,
    expectedStats: [{ label: 'xGOT', value: 0.97, color: 'Blue' }],
    awayTeamShootoutResults: [{ scored: true }, { scored: false }],
    homeTeamShootoutResults: [{ scored: true }, { scored: true }],
  }),
};

/**
 * The keys of passing are the ids of the receivers: lee played 12 passes to dahl, 2 to umar and 1
 * to long. Long has no passing at all, so a reader must cope with its absence.
 */
export const passers: (PassingPlayer & { x: number; y: number })[] = [
  { ...lee, x: 70, y: 25, passing: { 2: 12, 3: 2, 4: 1 } },
  { ...dahl, x: 45, y: 12, passing: { 1: 4, 3: 5 } },
  { ...umar, x: 25, y: 45, passing: { 1: 1 } },
  { ...long, x: 85, y: 60 },
];

/**
 * The keys of the inner lineup are not player ids: 1 holds umar, whose id is 3. On the bench dahl
 * has come on and gone off again, and umar appears a second time under id 5, so that the entry can
 * be told from the one on the field.
 */
export const lineup: SoccerLineup = {
  lineup: {
    1: { ...umar, formationCoords: { x: 6, y: 50 } },
    2: { ...long, formationCoords: { x: 22, y: 14 }, subOffMinute: "90+2'" },
    3: { ...lee, formationCoords: { x: 42, y: 30 } },
  },
  bench: [
    { ...dahl, subOnMinute: "46'", subOffMinute: "81'" },
    { ...umar, id: 5 },
  ],
  lineupEmojis: {
    1: [
      { emojiId: AllEmojis.SoccerBall, value: 3 },
      { emojiId: AllEmojis.BowAndArrow, value: 1 },
    ],
  },
};
