import { EventEmitter } from 'node:events';
import { countBy } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import type { LiveGameInfo } from '../../src/api/records/content';
import { GameStatuses, SeasonTypes, SportTypes } from '../../src/constants/SharedConstants';
import type { Directory, Team } from '../directory/Directory';
import { hashOf, Random } from '../Random';
import { Refusal } from '../server/Refusal';
import { createMatch, playedSports } from './simulator/createMatch';
import { type Match, playIdsPerGame } from './simulator/Match';
import type { Game, Play } from './simulator/played';
import { sportsDayOf } from './sportsDay';

const minuteMs = 60_000;
const gameLengthMs = 140 * minuteMs;
const keptFinals = 8;
const channels = ['Kivo One', 'Harbor Sports', 'Northlight TV', null];

/** What today's games are doing when the backend starts, in the order of the day's pairings. */
const todaysMix = ['live', 'final', 'live', 'soon', 'live', 'later'] as const;

interface ScheduleEvents {
  /** Plays that are new or read differently, with their game as it stands after them. */
  played: [game: Game, plays: Play[]];
  /** They were added, have started or have ended. */
  gamesChanged: [games: Game[]];
}

/** The games of every sport and day. Days are made up when somebody first asks for them. */
export class Schedule {
  /** For every domain whose figures follow the games. */
  readonly events = new EventEmitter<ScheduleEvents>().setMaxListeners(0);
  readonly deletedPlayIds = new Set<number>();
  private readonly random: Random;
  private readonly directory: Directory;
  private readonly seed: number;
  private readonly matches = new Map<number, Match>();
  private readonly days = new Map<string, Match[]>();
  private lastGameId = 5000;

  constructor(directory: Directory, seed: number) {
    this.directory = directory;
    this.seed = seed;
    this.random = new Random(seed);
  }

  get live(): Match[] {
    return [...this.matches.values()].filter(({ game }) => game.status === GameStatuses.InProgress);
  }

  match(gameId: number): Match | undefined {
    return this.matches.get(gameId);
  }

  /** The game that a request or a connection names. */
  asked({ gameId, sport }: { gameId?: Id; sport?: string }): Match {
    const match = this.match(Number(gameId));
    if (!match || match.game.sport !== sport) throw new Refusal(404, `There is no ${sport} game ${gameId}`);
    return match;
  }

  play(playId: number): Play | undefined {
    const match = this.match(Math.floor(playId / playIdsPerGame));
    return match && this.shown(match.plays).find(({ id }) => id === playId);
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

  gamesPerDay(sport: string): number {
    return Math.floor(this.directory.teamsOf(sport).length / 2);
  }

  matchesOn(sport: string, day: string, now: number): Match[] {
    const key = `${sport}_${day}`;
    let matches = this.days.get(key);
    if (!matches) {
      const isPlayed = playedSports.includes(sport as SportTypes) && !Number.isNaN(Date.parse(day));
      matches = isPlayed ? this.makeDay(sport as SportTypes, day, now) : [];
      this.days.set(key, matches);
    }
    return matches;
  }

  gamesOn(sport: string, day: string, now: number): Game[] {
    return this.matchesOn(sport, day, now).map(({ game }) => game);
  }

  gamesToday(sport: string = SportTypes.All): Game[] {
    const now = Date.now();
    return this.sports(sport).flatMap((each) => this.gamesOn(each, sportsDayOf(now), now));
  }

  /** The next play, or now and then a correction. */
  playOn(match: Match): void {
    const now = Date.now();
    const corrected = this.random.chance(0.03) ? match.correct(now) : [];
    this.events.emit('played', match.game, corrected.length > 0 ? corrected : match.advance(now));
    if (!match.isOver) return;
    this.events.emit('gamesChanged', [match.game]);
    this.keepGoing(now);
  }

  /** Starts what is due, and sees to it that every sport has something live. */
  keepGoing(now: number): void {
    const changed: Game[] = [];
    const day = sportsDayOf(now);
    for (const sport of playedSports) {
      const matches = this.matchesOn(sport, day, now);
      let waiting = matches.filter(({ game }) => game.status === GameStatuses.Scheduled);
      if (waiting.length === 0) {
        waiting = [this.addMatch(sport, matches, day, now)];
        changed.push(...waiting.map(({ game }) => game));
      }
      const isLive = matches.some(({ game }) => game.status === GameStatuses.InProgress);
      const [first] = waiting.sort((a, b) => a.game.dateTime.localeCompare(b.game.dateTime));
      if (first && (!isLive || Date.parse(first.game.dateTime) <= now)) {
        first.start(now);
        changed.push(first.game);
      }
      this.dropOldFinals(matches);
    }
    if (changed.length > 0) this.events.emit('gamesChanged', changed);
  }

  /** One more game for today, of two teams that are not playing. */
  private addMatch(sport: SportTypes, matches: Match[], day: string, now: number): Match {
    const random = new Random(this.lastGameId + this.seed);
    const isBusy = ({ id }: Team) =>
      matches.some(({ isOver, game }) => !isOver && (game.homeTeamId === id || game.awayTeamId === id));
    const teams = random.shuffled(this.directory.teamsOf(sport));
    const [home, away] = [...teams.filter((team) => !isBusy(team)), ...teams.filter(isBusy)] as [Team, Team];
    const match = this.makeMatch(home, away, day, now + random.between(20, 60) * minuteMs, random);
    matches.push(match);
    return match;
  }

  private makeDay(sport: SportTypes, day: string, now: number): Match[] {
    const random = new Random(hashOf(`${this.seed}${sport}${day}`));
    const teams = random.shuffled(this.directory.teamsOf(sport));
    const today = sportsDayOf(now);
    const matches: Match[] = [];
    for (let index = 0; index + 1 < teams.length; index += 2) {
      const number = index / 2;
      const mix = todaysMix[number % todaysMix.length];
      let start = Date.parse(`${day}T17:00:00Z`) + number * 90 * minuteMs;
      if (day === today) {
        if (mix === 'live') start = now - random.between(20, 85) * minuteMs;
        if (mix === 'final') start = now - gameLengthMs - random.between(20, 90) * minuteMs;
        if (mix === 'soon') start = now + random.between(3, 25) * minuteMs;
        if (mix === 'later') start = now + random.between(60, 180) * minuteMs;
      }
      const match = this.makeMatch(teams[index] as Team, teams[index + 1] as Team, day, start, random);
      if (day < today || (day === today && start < now)) match.catchUp(start, now, gameLengthMs);
      matches.push(match);
    }
    return matches;
  }

  private makeMatch(home: Team, away: Team, day: string, start: number, random: Random): Match {
    this.lastGameId += 1;
    const spread = random.between(-19, 19) / 2;
    const game: Game = {
      id: this.lastGameId,
      sport: home.sport,
      status: GameStatuses.Scheduled,
      dateTime: new Date(start).toISOString(),
      gameEndDateTime: null,
      day,
      season: Number(day.slice(0, 4)),
      seasonType: SeasonTypes.RegularSeason,
      priority: random.between(1, 9),
      channel: random.pick(channels),
      homeTeamId: home.id,
      awayTeamId: away.id,
      homeTeamKey: home.key,
      awayTeamKey: away.key,
      homeTeam: home,
      awayTeam: away,
      homeTeamScore: 0,
      awayTeamScore: 0,
      period: 0,
      timeRemainingMinutes: 0,
      timeRemainingSeconds: 0,
      possessionTeamId: null,
      homeTimeoutsLeft: null,
      awayTimeoutsLeft: null,
      numTimeoutsTotal: null,
      pointSpread: Math.abs(spread),
      spreadTeamId: spread < 0 ? home.id : away.id,
      contextInfo: null,
      display: {
        primary: '',
        secondary: null,
        tertiary: null,
        isClutchTime: false,
        homeScoreDisplay: null,
        awayScoreDisplay: null,
        isHomeLoss: false,
        isAwayLoss: false,
      },
      viewCount: 0,
      impressionCount: 0,
      activityCount: random.between(0, 60),
      commentCount: 0,
      value: null,
    };
    const match = createMatch({
      game,
      home: this.directory.sideOf(home),
      away: this.directory.sideOf(away),
      random,
    });
    this.matches.set(game.id, match);
    return match;
  }

  private dropOldFinals(matches: Match[]): void {
    const finals = matches.filter(({ isOver }) => isOver);
    for (const match of finals.slice(0, Math.max(0, finals.length - keptFinals))) {
      matches.splice(matches.indexOf(match), 1);
      this.matches.delete(match.game.id);
    }
  }
}
