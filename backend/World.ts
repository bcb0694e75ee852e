import { EventEmitter } from 'node:events';
import { Accounts } from './accounts/Accounts';
import { Directory } from './Directory';
import { Random } from './Random';
import type { Game, Play } from './records';
import type { Match } from './simulator/Match';
import { Schedule } from './simulator/Schedule';

interface WorldEvents {
  /** Plays that are new or read differently, with their game as it stands after them. */
  played: [{ game: Game; plays: Play[] }];
  gamesChanged: [Game[]];
}

/** Everything the backend knows, in memory. Routes and channel read it and tell each other through `events`. */
export class World {
  readonly directory = new Directory();
  readonly accounts: Accounts;
  readonly schedule: Schedule;
  readonly events = new EventEmitter<WorldEvents>();
  readonly random: Random;

  constructor(seed: number) {
    this.random = new Random(seed);
    this.accounts = new Accounts(this.directory);
    this.schedule = new Schedule(this.directory, seed);
    this.schedule.gamesToday(Date.now());
  }

  playOn(match: Match): void {
    const now = Date.now();
    const corrected = this.random.chance(0.03) ? match.correct(now) : [];
    const plays = corrected.length > 0 ? corrected : match.advance(now);
    this.events.emit('played', { game: match.game, plays });
    if (match.isOver) this.keepGamesGoing();
  }

  keepGamesGoing(): void {
    const changed = this.schedule.keepGoing(Date.now());
    if (changed.length > 0) this.events.emit('gamesChanged', changed);
  }

  /** Live games by sport, as the client's sport strip wants them. */
  get liveGameInfo(): Record<string, number> {
    const counts: Record<string, number> = {};
    for (const { game } of this.schedule.live) counts[game.sport] = (counts[game.sport] ?? 0) + 1;
    return counts;
  }
}
