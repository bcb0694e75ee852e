/*
 * Shapes playoff series into a bracket for display. It keeps those that lead from the asked
 * conference, if there is one, and groups them by round under keys that count from 1. Entries,
 * labels and titles all use these keys, and `entryOf` links each series to the one that it feeds.
 */
import { groupBy, mapValues } from 'es-toolkit';
import type { StandingsBracketEntry, StandingsBracketRecord } from '../../src/api/records/standings';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { shortDay } from '../wording';
import { leagueOf } from './leagues';
import { type Series, winsOf } from './playoffsOf';

/**
 * Found by the distance from the last round, so a round before the quarterfinals has no label.
 */
const labelsFromLast = ['Final', 'Semifinals', 'Quarterfinals'];

function entryOf(series: Series, all: readonly Series[], bestOf: number): StandingsBracketEntry {
  const { number, home, away, winner, feeders, results } = series;
  const days = results.map(({ game }) => new Date(game.day));
  const [homeWins, awayWins] = [winsOf(series, home), winsOf(series, away)];
  // The higher number stands first whichever side is at home, so it reads "4-2" for an away winner
  // too.
  const score = `${Math.max(homeWins, awayWins)}-${Math.min(homeWins, awayWins)}`;
  const format = bestOf > 1 ? `Best of ${bestOf}` : 'One game';
  // Compares the objects themselves, so `all` must hold the very series that `feeders` point to.
  // The final finds none.
  const next = all.find((each) => each.feeders.includes(series));
  return {
    id: number + 1,
    position: number,
    nextStandingsBracketEntryId: next && next.number + 1,
    homeTeam: home?.team,
    homeTeamRank: home?.seed,
    awayTeam: away?.team,
    awayTeamRank: away?.seed,
    potentialTeams: [feeders.at(1)?.home, feeders.at(1)?.away].flatMap((each) => each?.team ?? []),
    placeholderDisplay: 'To be decided',
    gameDatesDisplay: days.length > 0 ? shortDay.formatRange(days[0], days[days.length - 1]) : undefined,
    scoreTitle: winner ? `${winner.team.key} wins ${score}` : format,
    gameDetails: results.map(({ game }) => ({ game })),
    additionalInfo: winner && {
      winningTeamId: winner.team.id,
      aggregateHomeScore: homeWins,
      aggregateAwayScore: awayWins,
    },
  };
}

/**
 * Goes down through the feeders to the first round and looks at the home teams there. One matching
 * branch is enough, which is why the final belongs to both conferences.
 */
const leadsFrom = (conference: string, { home, feeders }: Series): boolean =>
  feeders.length > 0 ? feeders.some((each) => leadsFrom(conference, each)) : home?.conference === conference;

/** It opens on the first round that is not over. That of one conference ends with the league's final. */
export function bracketOf(
  sport: SportTypes,
  series: readonly Series[],
  conference?: string,
): StandingsBracketRecord {
  const { conferences, playoffs } = leagueOf(sport);
  const all = series.filter((each) => !conference || leadsFrom(conference, each));
  const rounds = groupBy(all, ({ round }) => String(round + 1));
  const count = Object.keys(rounds).length;
  const titlesOf = (round: Series[]) => {
    // Four series in two conferences make two each, so titles go to the series at 0 and 2. This
    // relies on a round listing its series by conference. A final gives 0.5 and gets no titles.
    const each = round.length / conferences.length;
    const hasRegions = !conference && conferences.length > 1 && each >= 1;
    return Object.fromEntries(
      hasRegions ? conferences.map((name, at) => [round[at * each].number, name]) : [],
    );
  };
  // `defaultTab` falls back to the first round when no series is open.
  return {
    sport,
    rounds: mapValues(rounds, (round) => round.map((series) => entryOf(series, all, playoffs?.bestOf ?? 1))),
    roundLabels: mapValues(rounds, (_, number) => labelsFromLast[count - Number(number)]),
    defaultTab: `round_${(all.find(({ winner }) => !winner)?.round ?? 0) + 1}`,
    regionTitles: mapValues(rounds, titlesOf),
  };
}
