import { SportTypes } from '../../src/constants/SharedConstants';
import {
  baseballStats,
  basketballStats,
  fightStats,
  footballStats,
  golfStats,
  hockeyStats,
  type StatSheet,
  soccerStats,
} from '../games/simulator/statSheets';
import { Random } from '../Random';
import { Refusal } from '../server/Refusal';

export interface League {
  sheet: StatSheet;
  /** None where there is no table of teams. */
  conferences: readonly string[];
  divisions?: readonly string[];
  /** What a win and a draw are worth, where the table goes by points. */
  points?: { win: number; draw: number };
  /** A cup is played during the season, playoffs after it. `byConference` gives each a bracket of its own. */
  playoffs?: { teams: number; bestOf: number; isCup?: boolean; byConference?: boolean };
  /** How many the smallest and the largest ground hold. None where nobody plays at home. */
  seats?: readonly [smallest: number, largest: number];
  /** Days of play before the backend starts; every team plays on each. */
  rounds: number;
  /** Of a player's averages. */
  decimals: number;
}

const conferences = ['East', 'West'];
const divisions = ['North', 'South'];
const colleges = ['Lakes', 'Valley'];

/** Stands for all of them, where teams are also ranked within their conference. */
export const nationwide = 'NCAA';
export const isCollege = (sport: string) => leagueOf(sport).conferences === colleges;

const playing = (sheet: StatSheet, decimals: number, rounds = 18) => ({ sheet, decimals, rounds });

const leagues: Partial<Record<SportTypes, League>> = {
  [SportTypes.NBA]: {
    ...playing(basketballStats, 1),
    seats: [16_400, 20_900],
    conferences,
    playoffs: { teams: 8, bestOf: 3 },
  },
  [SportTypes.WNBA]: {
    ...playing(basketballStats, 1),
    seats: [8_200, 18_600],
    conferences,
    playoffs: { teams: 4, bestOf: 5 },
  },
  [SportTypes.NCAAM]: {
    ...playing(basketballStats, 1),
    seats: [5_100, 20_300],
    conferences: colleges,
    playoffs: { teams: 4, bestOf: 1 },
  },
  [SportTypes.NFL]: {
    ...playing(footballStats, 1, 14),
    seats: [61_500, 82_400],
    conferences,
    divisions,
    playoffs: { teams: 8, bestOf: 1 },
  },
  [SportTypes.NCAAF]: {
    ...playing(footballStats, 1, 12),
    seats: [31_000, 102_000],
    conferences: colleges,
    playoffs: { teams: 4, bestOf: 1 },
  },
  [SportTypes.MLB]: {
    ...playing(baseballStats, 2, 14),
    seats: [34_800, 51_300],
    conferences,
    divisions,
    playoffs: { teams: 4, bestOf: 5 },
  },
  [SportTypes.NCAABB]: { ...playing(baseballStats, 2), seats: [1_900, 13_200], conferences: ['League'] },
  [SportTypes.NHL]: {
    ...playing(hockeyStats, 2),
    seats: [15_300, 20_600],
    conferences,
    divisions,
    points: { win: 2, draw: 1 },
    playoffs: { teams: 8, bestOf: 3, byConference: true },
  },
  [SportTypes.Soccer]: {
    ...playing(soccerStats, 2),
    seats: [17_200, 74_000],
    conferences: ['League'],
    points: { win: 3, draw: 1 },
    playoffs: { teams: 8, bestOf: 1, isCup: true },
  },
  [SportTypes.UFC]: { ...playing(fightStats, 1, 9), conferences: [] },
  [SportTypes.Golf]: { ...playing(golfStats, 1, 8), conferences: [] },
};

export const sportsWithSeasons = Object.keys(leagues) as SportTypes[];

export function leagueOf(sport: string): League {
  const league = leagues[sport as SportTypes];
  if (!league) throw new Refusal(404, `There are no ${sport} seasons`);
  return league;
}

/** Teams are dealt out by their ids: over the conferences, then over the divisions of each. */
export function homeOf({ id, sport }: { id: number; sport: string }) {
  const { conferences, divisions } = leagueOf(sport);
  const place = (id % 100) - 1;
  return {
    conference: conferences.at(place % conferences.length),
    division: divisions?.[Math.floor(place / conferences.length) % divisions.length],
  };
}

/** How many a team's ground holds. */
export function seatsOf({ id, sport }: { id: number; sport: string }): number | undefined {
  const { seats } = leagueOf(sport);
  return seats && Math.round(new Random(id).between(...seats) / 100) * 100;
}

export const isOfConference = (
  conference: string | undefined,
  { team }: { team: Parameters<typeof homeOf>[0] },
) => !conference || conference === nationwide || homeOf(team).conference === conference;
