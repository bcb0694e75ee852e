import { SportTypes } from '../../../src/constants/SharedConstants';
import { BaseballMatch } from './BaseballMatch';
import { BasketballMatch } from './BasketballMatch';
import { FootballMatch } from './FootballMatch';
import { HockeyMatch } from './HockeyMatch';
import type { Match, MatchSetup } from './Match';
import { SoccerMatch } from './SoccerMatch';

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
};

/** The sports that the simulator can play. */
export const playedSports = Object.keys(matchOfSport) as SportTypes[];

export function createMatch(setup: MatchSetup): Match {
  const SportMatch = matchOfSport[setup.game.sport];
  if (!SportMatch) throw new Error(`Nobody wrote the rules of ${setup.game.sport} yet`);
  return new SportMatch(setup);
}
