import type { KarmaEntityRecord } from '../../src/api/records/achievements';
import {
  type KarmaInteractionTypes,
  type KarmaTypes,
  SeasonTypes,
  type SportTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Team } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { World } from '../World';

/** Where in the sports' calendar karma was earned. */
export interface Occasion {
  sport: SportTypes;
  season: number;
  seasonType: SeasonTypes;
  /** Away, then home. None in a tournament. */
  teams: readonly Team[];
}

/** What the one who books says. An amount of 0 counts for a person's records, and is in no history. */
export interface Booking {
  account: Account;
  amount: number;
  type: KarmaTypes;
  interactionType?: KarmaInteractionTypes;
  /** The game in which it was earned. */
  gameId?: number;
  /** Follows from the game, if there is one. */
  occasion?: Occasion;
  /** The poll in which it was won or lost. */
  pollId?: number;
  /** Makes it a win, if it gained anything, or else a loss. With a team if that was picked to win or to cover. */
  pick?: { team?: Team };
  /** What a press in the history opens, if not the game. */
  source?: Omit<KarmaEntityRecord, 'amount'>;
  /** Gives it a line of its own in the history. */
  display?: string;
}

export interface KarmaEntry extends Booking {
  /** In milliseconds: there are too many entries to write each one's date. */
  time: number;
  /** The sports day. */
  day: string;
}

export function occasionOf({ game, away, home }: Match): Occasion {
  return {
    sport: game.sport,
    season: Number(game.season),
    seasonType: game.seasonType as SeasonTypes,
    teams: game.isTournament ? [] : [away.team, home.team],
  };
}

/** For what a sport's season has beside its games. */
export const seasonOccasionOf = ({ schedule }: World, sport: SportTypes): Occasion => ({
  sport,
  season: schedule.archive.years[0],
  seasonType: SeasonTypes.RegularSeason,
  teams: [],
});
