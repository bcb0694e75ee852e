/*
 * Turns a game's setup into the match class that knows its sport, and gives the game a point
 * spread where a lead can be counted.
 */
import { SportTypes } from '../../../src/constants/SharedConstants';
import type { Match, MatchSetup } from './Match';
import { BaseballMatch } from './sports/BaseballMatch';
import { BasketballMatch } from './sports/BasketballMatch';
import { FightMatch } from './sports/FightMatch';
import { FootballMatch } from './sports/FootballMatch';
import { GolfMatch } from './sports/GolfMatch';
import { HockeyMatch } from './sports/HockeyMatch';
import { SoccerMatch } from './sports/SoccerMatch';

/**
 * Both the lookup in createMatch and playedSports read this table, so an entry here makes a sport
 * playable and listed.
 */
const matchOfSport: Partial<Record<SportTypes, new (setup: MatchSetup) => Match>> = {
  [SportTypes.NBA]: BasketballMatch,
  [SportTypes.WNBA]: BasketballMatch,
  [SportTypes.NCAAM]: BasketballMatch,
  [SportTypes.NFL]: FootballMatch,
  [SportTypes.NCAAF]: FootballMatch,
  [SportTypes.MLB]: BaseballMatch,
  [SportTypes.NCAABB]: BaseballMatch,
  [SportTypes.NHL]: HockeyMatch,
  [SportTypes.Soccer]: SoccerMatch,
  [SportTypes.UFC]: FightMatch,
  [SportTypes.Golf]: GolfMatch,
};

/** The sports that the simulator can play. */
export const playedSports = Object.keys(matchOfSport) as SportTypes[];

export function createMatch(setup: MatchSetup): Match {
  const SportMatch = matchOfSport[setup.game.sport];
  if (!SportMatch) throw new Error(`Nobody wrote the rules of ${setup.game.sport} yet`);
  // The match has to exist before the spread is drawn, because closeLead comes from its class. A
  // closeLead of 3 draws from 1 to 5 and adds 0.5, giving 1.5 to 5.5.
  const match = new SportMatch(setup);
  // A fight and a tournament have no lead to count in.
  if (match.closeLead > 0) match.game.pointSpread = setup.random.between(1, match.closeLead * 2 - 1) + 0.5;
  return match;
}
