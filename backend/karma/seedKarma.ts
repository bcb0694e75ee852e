import { range, sum, sumBy } from 'es-toolkit';
import {
  KarmaInteractionTypes,
  KarmaTypes,
  SeasonTypes,
  SportTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { playedSports } from '../games/simulator/createMatch';
import { addDays } from '../games/sportsDay';
import { seededResults } from '../polls/seededResults';
import { hashOf, Random } from '../Random';
import { leagueOf } from '../seasons/leagues';
import { startOf } from '../seasons/PlayedSeason';
import { seeded } from '../seeded';
import type { World } from '../World';
import { type Booking, type KarmaEntry, type Occasion, occasionOf } from './KarmaEntry';

const habits = 'courtside bleacher overtime halftime tailgate rally upperdeck sixthman'.split(' ');
const names = 'ada bruno cleo dario esme finn gus hana ivo juno kit lena milo noor'.split(' ');

/** People who fill the boards, and never say a word. */
export class Regulars {
  readonly all: readonly Account[];

  constructor(world: World) {
    const random = new Random(hashOf('regulars'));
    const userNames = habits.flatMap((habit) => names.map((name) => `${habit}_${name}`));
    this.all = userNames.map((userName) => {
      const account = world.accounts.create({ userName });
      const karma = 1000 + Math.floor(random.next() ** 2 * 20_000);
      Object.assign(account.user, { avatarKey: userName, karma });
      return account;
    });
  }
}

export const crowdOf = (world: World) => [...world.of(Fans).all, ...world.of(Regulars).all];

/** Something that people came to before the backend started. */
export interface PastGame {
  gameId?: number;
  occasion: Occasion;
  day: string;
  from: number;
  until: number;
  isOver: boolean;
  /** How much of a person's karma it draws, beside the others. */
  weight: number;
}

const gameMs = 2.5 * 3_600_000;
const playoffDays = 14;
/** About what a game brings a person. */
const karmaPerVisit = 36;
const fewestVisits = 12;

export function begunGames({ schedule }: World): PastGame[] {
  const now = Date.now();
  return schedule
    .gamesToday()
    .map(({ id }) => schedule.numbered(id))
    .filter(({ plays }) => plays.length > 0)
    .map((match) => ({
      gameId: match.game.id,
      occasion: occasionOf(match),
      day: schedule.archive.firstDay,
      from: Math.min(now, Date.parse(match.game.dateTime)),
      until: now,
      isOver: match.isOver,
      weight: 20,
    }));
}

/** By the fixtures alone, so that no season has to be played. That is why a day of playoffs names no game. */
function archivedGames({ schedule: { archive } }: World, sport: SportTypes, season: number): PastGame[] {
  const isCurrent = season === archive.years[0];
  const lastWeek = addDays(archive.firstDay, -7);
  const past = (day: string, id: number, seasonType: SeasonTypes, teams: Occasion['teams'] = []) => {
    const from = startOf({ id, day });
    const weight = day >= lastWeek ? 4 : isCurrent ? 1.5 : 0.6;
    return {
      occasion: { sport, season, seasonType, teams },
      day,
      from,
      until: from + gameMs,
      isOver: true,
      weight,
    };
  };
  const fixtures = archive.season(sport, season).regularFixtures;
  const { playoffs } = leagueOf(sport);
  const lastDay = fixtures[fixtures.length - 1].day;
  return [
    ...fixtures.map(({ id, day, away, home }) => ({
      ...past(day, id, SeasonTypes.RegularSeason, sport === SportTypes.Golf ? [] : [away, home]),
      gameId: id,
    })),
    ...range(playoffs && !isCurrent ? playoffDays : 0).map((index) => ({
      ...past(addDays(lastDay, 3 + index), index, SeasonTypes.Postseason),
      weight: 2,
    })),
  ];
}

/** People come to the sports and teams that they follow. Who follows nothing has three sports. */
function likingOf({ user }: Account, random: Random): (occasion: Occasion) => number {
  const teamIds = user.following.map(({ entityId }) => entityId);
  const followed = user.sportPriority ?? [];
  const sports = followed.length > 0 ? followed : random.shuffled(playedSports).slice(0, 3);
  const otherwise = followed.length > 0 ? 0.03 : 0.4;
  return ({ sport, teams }) =>
    (sports.includes(sport) ? 1 : otherwise) * (teams.some(({ id }) => teamIds.includes(id)) ? 5 : 1);
}

function entryIn(
  game: PastGame,
  account: Account,
  type: KarmaTypes,
  amount: number,
  progress: number,
): KarmaEntry {
  const { gameId, occasion, day, from, until } = game;
  return { account, type, amount, gameId, occasion, day, time: Math.floor(from + (until - from) * progress) };
}

/** They watch, and may bet on a team and say something. */
function visit(account: Account, game: PastGame, random: Random): KarmaEntry[] {
  const arrival = entryIn(game, account, KarmaTypes.Interact, 10, random.next() * 0.2);
  // Watching a game that is still on pays when it is opened, and must not have paid before.
  arrival.interactionType = game.isOver ? KarmaInteractionTypes.Watch : KarmaInteractionTypes.Share;
  const entries = [arrival];
  if (random.chance(0.6)) {
    const upvotes = Math.ceil(random.next() ** 3 * 120);
    entries.push(entryIn(game, account, KarmaTypes.Comment, upvotes, 0.2 + random.next() * 0.7));
  }
  if (game.isOver && random.chance(0.6)) {
    const wager = random.between(1, 8) * 10;
    const gain = random.chance(0.6) ? wager : -wager;
    const settled = entryIn(game, account, KarmaTypes.Poll, gain, 0.9 + random.next() * 0.1);
    settled.pick = { team: random.pick(game.occasion.teams) };
    entries.push(settled);
  }
  return entries;
}

/** The latest games first, for as long as the total lasts. What is left was earned before all of them. */
function pastOf(world: World, account: Account, total: number, games: readonly PastGame[]): KarmaEntry[] {
  const random = new Random(hashOf(`${world.seed} karma ${account.user.userName}`));
  const liking = likingOf(account, random);
  const weights = games.map(({ weight, occasion }) => weight * liking(occasion));
  const share = Math.max(fewestVisits, total / karmaPerVisit) / sum(weights);
  const entries = seededResults(world, account);
  let left = total - sumBy(entries, ({ amount }) => amount);
  const sureGameId = account.user.id === seeded.users.mara && seeded.liveGame.gameId;
  games.forEach((game, index) => {
    const isSure = game.gameId === sureGameId;
    if (!isSure && !random.chance(Math.min(0.85, weights[index] * share))) return;
    const earned = visit(account, game, random);
    const amount = sumBy(earned, ({ amount }) => amount);
    if (amount > left) return;
    left -= amount;
    entries.push(...earned);
  });
  const day = addDays(games[games.length - 1].day, -1);
  const time = Date.parse(`${day}T17:00:00Z`);
  entries.push({
    account,
    amount: left,
    type: KarmaTypes.General,
    display: 'Earlier seasons',
    day,
    time,
  });
  return entries;
}

/** How everybody came by the karma that they started with. */
export function seedKarma(
  world: World,
  begun: readonly PastGame[],
  booked: readonly Booking[],
): KarmaEntry[] {
  const { years } = world.schedule.archive;
  const archived = playedSports.flatMap((sport) =>
    years.flatMap((year) => archivedGames(world, sport, year)),
  );
  const games = [...begun, ...archived.sort((a, b) => b.from - a.from)];
  return [...new Set([...crowdOf(world), ...world.accounts.all])].flatMap((account) => {
    const since = sumBy(booked, (each) => (each.account === account ? each.amount : 0));
    const total = account.user.karma - since;
    return total > 0 ? pastOf(world, account, total, games) : [];
  });
}

/** What the crowd has earned in a game that began later: much by a few, a little by most. */
export function crowdKarmaIn(world: World, gameId: number): Booking[] {
  const random = new Random(hashOf(`karma ${gameId}`));
  return crowdOf(world)
    .filter(() => random.chance(0.6))
    .map((account) => ({
      account,
      amount: Math.ceil(random.next() ** 3 * 120),
      type: KarmaTypes.Comment,
      gameId,
    }));
}
