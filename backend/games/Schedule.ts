import { EventEmitter } from 'node:events';
import { chunk, countBy, minBy } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import type { LiveGameInfo } from '../../src/api/records/content';
import { GameStatuses, SportTypes } from '../../src/constants/SharedConstants';
import type { Directory, Team } from '../directory/Directory';
import { hashOf, Random } from '../Random';
import { Archive } from '../seasons/Archive';
import { Refusal } from '../server/Refusal';
import { seedReactions } from './crowd';
import { firstFreeGameId, firstGameIdOf, idsPerDay, isPastGame } from './gameIds';
import { newGame, type Pairing } from './newGame';
import { minuteMs, showcase, slots } from './showcase';
import { createMatch, playedSports } from './simulator/createMatch';
import type { Correction, Match } from './simulator/Match';
import { playIdsPerGame } from './simulator/newPlay';
import type { Game, Play } from './simulator/played';
import { addDays, sportsDayOf } from './sportsDay';

const keptFinals = 8;

/** Games are known so long before. */
export const daysAhead = 21;

export const eventInfo = {
  name: 'Game of the Night',
  badgeAvatar: 'assets/groups/default/medium/gameofthenight.webp',
  benefitsDisplay: 'Follow it live and join the talk',
};

/** Without a play, the oldest that allows it; without a kind, another player is credited. */
export interface CorrectionWish {
  playId?: number;
  kind?: Correction;
}

interface ScheduleEvents {
  /** Plays that are new or read differently, with their game as it stands after them. */
  played: [game: Game, plays: Play[]];
  /** They were added, have started or have ended. */
  gamesChanged: [games: Game[]];
}

/** The games of every sport and day. Days to come are made up when somebody first asks for them. */
export class Schedule {
  /** For every domain whose figures follow the games. */
  readonly events = new EventEmitter<ScheduleEvents>().setMaxListeners(0);
  readonly deletedPlayIds = new Set<number>();
  /** A close finish would be over before anybody has seen it: it plays on once somebody opens it. */
  readonly waitingForViewer = new Set<Match>();
  readonly archive: Archive;
  /** Days that have games though they lie further ahead than others. */
  readonly farDays = new Set<string>();
  private readonly directory: Directory;
  private readonly seed: number;
  private readonly matches = new Map<number, Match>();
  private readonly days = new Map<string, Match[]>();
  private nextGameId = firstFreeGameId;

  constructor(directory: Directory, seed: number, now = Date.now()) {
    this.directory = directory;
    this.seed = seed;
    this.archive = new Archive({ directory, seed, firstDay: sportsDayOf(now) });
    for (const sport of playedSports) this.seedDays(sport, now);
  }

  get live(): Match[] {
    return [...this.matches.values()].filter(({ game }) => game.status === GameStatuses.InProgress);
  }

  match(gameId: number): Match | undefined {
    const known = this.matches.get(gameId);
    if (known) return known;
    const past = this.archive.replay(gameId);
    return past && this.keep(past);
  }

  endedSinceStart(sport: string): Match[] {
    return [...this.matches.values()].filter(
      ({ isOver, game }) => isOver && game.sport === sport && !isPastGame(game.id),
    );
  }

  /** The game that a request or a connection names. */
  asked({ gameId, sport }: { gameId?: Id; sport?: string }): Match {
    const match = this.match(Number(gameId));
    if (!match || match.game.sport !== sport) throw new Refusal(404, `There is no ${sport} game ${gameId}`);
    return match;
  }

  /** The same for developers, who need not name the sport. */
  numbered(gameId: Id): Match {
    const match = this.match(Number(gameId));
    if (!match) throw new Refusal(404, `There is no game ${gameId}`);
    return match;
  }

  play(playId: number): Play | undefined {
    const match = this.match(Math.floor(playId / playIdsPerGame));
    return match && this.shown(match.plays).find(({ id }) => id === playId);
  }

  /** The play that a request or a connection names. */
  askedPlay(playId: Id | undefined): Play {
    const play = this.play(Number(playId));
    if (!play) throw new Refusal(404, `There is no play ${playId}`);
    return play;
  }

  /** Without those that staff has deleted. They still count for score and figures: they did happen. */
  shown(plays: readonly Play[]): Play[] {
    return plays.filter(({ id }) => !this.deletedPlayIds.has(id));
  }

  get liveGameInfo(): LiveGameInfo {
    return countBy(this.live, ({ game }) => game.sport);
  }

  /** One sport, or every played one for `SportTypes.All`. */
  sports(sport: string): string[] {
    return sport === SportTypes.All ? playedSports : [sport];
  }

  /** How many games a day other than today has, without playing them. On a day to come every team has one. */
  countOn(sport: string, day: string, teamId?: number): number {
    const isPast = day < this.archive.firstDay && playedSports.includes(sport as SportTypes);
    if (isPast) return this.archive.gameIdsOn(sport as SportTypes, day, teamId).length;
    if (!this.hasGames(day, Date.now())) return 0;
    return teamId ? Number(this.directory.teams.get(teamId)?.sport === sport) : this.gamesPerDay(sport);
  }

  gamesPerDay(sport: string): number {
    return Math.floor(this.directory.teamsOf(sport).length / 2);
  }

  matchesOn(sport: string, day: string, now: number): Match[] {
    if (!playedSports.includes(sport as SportTypes) || !this.hasGames(day, now)) return [];
    if (day < this.archive.firstDay)
      return this.archive.gameIdsOn(sport as SportTypes, day).map((id) => this.numbered(id));
    const key = `${sport}_${day}`;
    const matches = this.days.get(key) ?? this.makeDay(sport as SportTypes, day, now);
    this.days.set(key, matches);
    return matches;
  }

  gamesOn(sport: string, day: string, now: number): Game[] {
    return this.matchesOn(sport, day, now).map(({ game }) => game);
  }

  gamesToday(sport: string = SportTypes.All): Game[] {
    const now = Date.now();
    return this.sports(sport).flatMap((each) => this.gamesOn(each, sportsDayOf(now), now));
  }

  /** The next play, or in baseball the next pitch; a game that has not begun begins. Gives what is new or changed. */
  playOn(match: Match): Play[] {
    return this.playUntil(match, () => true);
  }

  /** Plays all the rest at once. */
  end(match: Match): Play[] {
    return this.playUntil(match, () => match.isOver);
  }

  /** Gives the plays that read differently now. */
  correct(match: Match, { playId, kind = 'credit' }: CorrectionWish = {}): Play[] {
    const play = match.plays.find((each) => (!playId || each.id === playId) && match.canCorrect(each, kind));
    if (!play) throw new Refusal(400, 'There is no play that can be corrected so.');
    const changed = match.correct(play, kind, Date.now());
    this.events.emit('played', match.game, changed);
    return changed;
  }

  /** Starts what is due, whichever day it counts for, and sees to it that every sport has something live. */
  keepGoing(now: number): void {
    const changed = new Set<Game>();
    const start = (match: Match) => {
      match.start(now);
      changed.add(match.game);
    };
    const isWaiting = ({ game }: Match) => game.status === GameStatuses.Scheduled;
    const day = sportsDayOf(now);
    for (const match of this.matches.values()) {
      if (isWaiting(match) && Date.parse(match.game.dateTime) <= now) start(match);
      // Hardly anybody opens it any more, and what was staked on it has to be settled.
      if (match.game.day < day) this.waitingForViewer.delete(match);
    }
    for (const sport of playedSports) {
      const matches = this.matchesOn(sport, day, now);
      if (!matches.some(isWaiting)) changed.add(this.addMatch(sport, matches, day, now).game);
      const isLive = matches.some(
        (match) => match.game.status === GameStatuses.InProgress && !this.waitingForViewer.has(match),
      );
      const next = minBy(matches.filter(isWaiting), ({ game }) => Date.parse(game.dateTime));
      if (next && !isLive) start(next);
      this.dropOldFinals(matches);
    }
    if (changed.size > 0) this.events.emit('gamesChanged', [...changed]);
  }

  private hasGames(day: string, now: number): boolean {
    return day <= addDays(sportsDayOf(now), daysAhead) || this.farDays.has(day);
  }

  private playUntil(match: Match, isDone: () => boolean): Play[] {
    if (match.isOver) throw new Refusal(400, 'That game is over.');
    const now = Date.now();
    const begins = match.game.status === GameStatuses.Scheduled;
    if (begins) match.start(now);
    const changed = new Set<Play>();
    do {
      for (const play of match.advance(now)) changed.add(play);
    } while (!isDone());
    this.events.emit('played', match.game, [...changed]);
    if (begins || match.isOver) this.events.emit('gamesChanged', [match.game]);
    return [...changed];
  }

  /** Today and tomorrow, with the same ids, pairings and plays whenever the backend starts. */
  private seedDays(sport: SportTypes, now: number): void {
    const day = sportsDayOf(now);
    const teams = this.directory.teamsOf(sport);
    const firstId = firstGameIdOf(sport);
    const today = chunk(teams, 2).map((pair, index) => {
      const slot = slots[index];
      const pairing = this.pairing(pair, day, firstId + index);
      const match = this.keep(showcase(slot, pairing, hashOf(`${this.seed} ${pairing.id}`), now));
      if (slot === 'clutch') {
        this.waitingForViewer.add(match);
        Object.assign(match.game, { isEvent: true, eventInfo });
      }
      match.game.isDataUnreliable = sport === SportTypes.NCAABB && slot === 'live';
      return match;
    });
    const sameTimeTomorrow = new Date(now).setDate(new Date(now).getDate() + 1);
    const start = new Date(sameTimeTomorrow).setMinutes(0, 0, 0);
    const random = new Random(this.seed + firstId);
    const tomorrow = chunk(random.shuffled(teams), 2).map((pair, index) =>
      this.makeMatch(
        this.pairing(pair, addDays(day, 1), firstId + idsPerDay + index),
        start + index * 30 * minuteMs,
        random,
      ),
    );
    this.days.set(`${sport}_${day}`, today).set(`${sport}_${addDays(day, 1)}`, tomorrow);
  }

  /** One more game for today, of two teams that are not playing. */
  private addMatch(sport: SportTypes, matches: Match[], day: string, now: number): Match {
    const random = new Random(this.nextGameId + this.seed);
    const isBusy = ({ id }: Team) =>
      matches.some(({ isOver, game }) => !isOver && (game.homeTeamId === id || game.awayTeamId === id));
    const teams = random.shuffled(this.directory.teamsOf(sport));
    const pairing = this.pairing([...teams.filter((team) => !isBusy(team)), ...teams.filter(isBusy)], day);
    const match = this.makeMatch(pairing, now + random.between(20, 60) * minuteMs, random);
    matches.push(match);
    return match;
  }

  private makeDay(sport: SportTypes, day: string, now: number): Match[] {
    const random = new Random(hashOf(`${this.seed}${sport}${day}`));
    return chunk(random.shuffled(this.directory.teamsOf(sport)), 2).map((pair, index) => {
      const start = Date.parse(`${day}T17:00:00Z`) + index * 90 * minuteMs;
      const match = this.makeMatch(this.pairing(pair, day), start, random);
      if (day < sportsDayOf(now)) match.catchUp(start, () => false);
      seedReactions(match.plays);
      return match;
    });
  }

  private pairing([home, away]: Team[], day: string, id = this.nextGameId++): Pairing {
    // That under way, also for the days after New Year.
    const [season] = this.archive.years;
    return { id, day, season, home: this.directory.sideOf(home), away: this.directory.sideOf(away) };
  }

  private makeMatch(pairing: Pairing, start: number, random: Random): Match {
    return this.keep(createMatch({ ...pairing, game: newGame(pairing, start, random), random }));
  }

  private keep(match: Match): Match {
    seedReactions(match.plays);
    this.matches.set(match.game.id, match);
    return match;
  }

  /** From the day's list only: they still count for the season, and can be opened from there. */
  private dropOldFinals(matches: Match[]): void {
    const finals = matches.filter(({ isOver }) => isOver);
    for (const match of finals.slice(0, Math.max(0, finals.length - keptFinals))) {
      matches.splice(matches.indexOf(match), 1);
    }
  }
}
