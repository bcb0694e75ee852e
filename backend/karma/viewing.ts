/*
 * Works out figures about the games that a person watched live: views by team, streaks, the next
 * milestone and counts by season. Both exported functions take the entries of those views, and get
 * the teams from their occasions. Only the streaks need the world's schedule as well, since they
 * depend on games that were missed.
 */
import { countBy, groupBy, orderBy, takeWhile } from 'es-toolkit';
import type { GameViewsActiveInfo, TeamViewsRecord } from '../../src/api/records/achievements';
import type { Team } from '../directory/Directory';
import type { World } from '../World';
import { withCommas } from '../wording';
import type { KarmaEntry } from './KarmaEntry';

const milestones = [10, 25, 50, 100, 250, 500, 1000];

/**
 * A view of a game between two teams yields both, so it counts once for each of them.
 */
const teamsIn = (views: readonly KarmaEntry[]) => views.flatMap(({ occasion }) => occasion?.teams ?? []);

/** The most watched first. */
export function viewsByTeam(views: readonly KarmaEntry[]): TeamViewsRecord[] {
  const records = Object.values(groupBy(teamsIn(views), ({ id }) => id)).map(({ 0: team, length }) => ({
    teamId: team.id,
    team,
    sport: team.sport,
    numViews: length,
  }));
  return orderBy(records, ['numViews'], ['desc']);
}

/** How many of the team's latest games were watched. One that is not over breaks no streak. */
function streakOf({ schedule }: World, team: Team, watchedIds: ReadonlySet<number | undefined>): number {
  const { archive } = schedule;
  const matches = [...schedule.endedSinceStart(team.sport), ...schedule.live];
  const since = orderBy(matches, [({ game }) => game.dateTime], ['asc'])
    .filter(({ isOver, game }) => isOver || watchedIds.has(game.id))
    .map(({ game, home, away }) => ({ id: game.id, home: home.team, away: away.team }));
  // The archive goes first and the later games follow by time, so the list runs from oldest to
  // newest, which the reversal below relies on.
  const games = [...archive.season(team.sport, archive.years[0]).regularFixtures, ...since];
  const own = games.filter(({ home, away }) => home.id === team.id || away.id === team.id);
  // Counts back from the newest game to the first one missed: watched, watched, missed, watched
  // gives 2. The filter made a new array, so reversing it in place leaves the archive as it was.
  return takeWhile(own.reverse(), ({ id }) => watchedIds.has(id)).length;
}

export function activeViewsOf(world: World, views: readonly KarmaEntry[]): GameViewsActiveInfo {
  const watchedIds = new Set(views.map(({ gameId }) => gameId));
  // The Set compares objects, not ids, so a team has to be the same object in its views to appear
  // once.
  const streaks = [...new Set(teamsIn(views))].map((team) => ({
    team,
    games: streakOf(world, team, watchedIds),
  }));
  // Strictly more, so that 25 views aim at 50, while 24 say '1 more to reach 25'. From 1000 on
  // there is no next one.
  const next = milestones.find((milestone) => milestone > views.length);
  // Views without an occasion are counted under 'undefined', which no year of the archive looks
  // up.
  const bySeason = countBy(views, ({ occasion }) => String(occasion?.season));
  return {
    viewsHeader: 'Watched live',
    viewsDisplay: withCommas(views.length),
    nextMilestoneDisplay: next ? `${next - views.length} more to reach ${next}` : undefined,
    streakHeader: 'Active streaks',
    streakInfoDisplays: orderBy(streaks, ['games'], ['desc'])
      .filter(({ games }) => games > 0)
      .map(({ team, games }) => ({ team, display: String(games) })),
    emptyStreakDisplay: "Watch a team's next game to start one",
    additionalSections: [
      {
        header: 'By season',
        itemsInRow: 3,
        items: world.schedule.archive.years.flatMap((year) =>
          bySeason[year] ? [{ value: String(bySeason[year]), label: String(year) }] : [],
        ),
        emptyDisplay: 'Nothing watched yet',
      },
    ],
  };
}
