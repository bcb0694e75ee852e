/*
 * Makes a sport's general polls from a fixed list of seeds. Each seed gives its times relative to
 * now, and the last step turns them into a post time, a lock and an outcome that stays null until
 * the lock has passed. Negative lock times make polls that are closed from the beginning.
 */
import { ActivityEntities, MediaCategories, type SportTypes } from '../../src/constants/SharedConstants';
import { sportsDayOf } from '../games/sportsDay';
import { Markets } from '../markets/Markets';
import type { World } from '../World';
import { playerChoice, teamChoice, textChoices } from './choices';
import type { Question } from './gamePolls';
import type { Outcome, PollDraft } from './Poll';

interface GeneralQuestion extends Question {
  postedAt: number;
  /** What the first of the seed's people has picked. */
  seededPick?: number;
}

/**
 * The kind, the lock and the outcome are left out because the final step derives them for every
 * seed.
 */
interface Seed extends Omit<PollDraft, 'kind' | 'locksAt' | 'outcome'> {
  text: string;
  /**
   * May be a fraction: 0.2 is twelve minutes.
   */
  hoursAgo: number;
  /** From when they are first asked for. */
  locksInMinutes: number;
  /** Known from its lock on. Unless said, its first choice wins. */
  winners?: Outcome;
  seededPick?: number;
}

const minuteMs = 60_000;
const dayMinutes = 24 * 60;

/** A sport's polls about no game: one of every kind. Ids follow from the order. */
export function generalQuestions(world: World, sport: SportTypes, now: number): GeneralQuestion[] {
  const { directory } = world;
  const teams = directory.teamsOf(sport);
  // One player for each team, the first found in the directory; a team without players adds
  // nobody. The first five become choices, from +150 with weight 5 down to +550 with weight 1.
  const stars = teams.flatMap(
    (team) => [...directory.players.values()].find(({ teamId }) => teamId === team.id) ?? [],
  );
  const seeds: Seed[] = [
    {
      text: 'What would make your night?',
      hoursAgo: 3,
      locksInMinutes: 600,
      isSearched: true,
      choices: textChoices('A comeback', 'A buzzer beater', 'A record', 'Overtime', 'A blowout', 'An upset'),
    },
    {
      text: 'Who ends the month as the best player in the league?',
      hoursAgo: 1,
      locksInMinutes: 3 * dayMinutes,
      canWager: true,
      isOnThisDayEligible: true,
      choices: stars.slice(0, 5).map((player, index) => ({
        ...playerChoice(player),
        imageCategory: MediaCategories.Player,
        imageKey: player.avatar ?? undefined,
        odds: `+${150 + index * 100}`,
        multiplier: 1.5 + index,
        weight: 5 - index,
      })),
    },
    {
      text: 'Quick one: where will most fans follow the games tonight?',
      hoursAgo: 0.2,
      locksInMinutes: 1,
      choices: textChoices('At home', 'In the stands', 'On the go'),
      winners: [3],
    },
    {
      text: 'Call it now. Who lifts the trophy this season?',
      hoursAgo: 25,
      locksInMinutes: 20 * dayMinutes,
      isSearched: true,
      additionalInfo: { entityType: ActivityEntities.Team, detail: 'Until the playoffs begin' },
      choices: teams.map((team) => ({
        ...teamChoice(team),
        /** As on the market of the title, which takes a season to know. */
        get weight() {
          // A getter, so the market is asked only when the weight is read. Copying the choice with
          // a spread would freeze the price of that moment.
          return world.of(Markets).futuresIn(sport)?.priceOf(team);
        },
      })),
    },
    {
      text: 'Will the home sides win more games than the visitors this week?',
      hoursAgo: 27,
      locksInMinutes: -600,
      choices: textChoices('Yes', 'No'),
      winners: [1],
      seededPick: 1,
    },
    {
      text: 'More close finishes than last weekend, or fewer?',
      hoursAgo: 50,
      locksInMinutes: -dayMinutes,
      choices: textChoices('More', 'Fewer'),
      winners: [],
      seededPick: 2,
    },
  ];
  // The seed's own timing fields are taken out here, and only the rest goes into the draft.
  return seeds.map(({ text, hoursAgo, locksInMinutes, winners, seededPick, ...terms }) => {
    const postedAt = now - hoursAgo * 60 * minuteMs;
    // Fixed once from the given now, so asking later does not push the lock back. With -600 it
    // lies ten hours in the past.
    const locksAt = new Date(now + locksInMinutes * minuteMs).toISOString();
    // The poll belongs to the day it was posted, not to the day it locks.
    const day = sportsDayOf(postedAt);
    // An empty list of winners is kept and means that nobody won; only a missing one falls back to
    // the first choice. Winners name ids, which textChoices counts from 1, so [3] is the third
    // label.
    const outcome = () => (Date.now() > Date.parse(locksAt) ? (winners ?? [terms.choices[0].id]) : null);
    return {
      text,
      postedAt,
      seededPick,
      poll: { ...terms, kind: 'general', sport, day, locksAt: () => locksAt, outcome },
    };
  });
}
