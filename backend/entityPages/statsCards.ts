/*
 * Builds the stats cards of player and team pages. Each measure becomes a cell with its value and
 * rank, looked up in figures already narrowed to a season, a part of it and perhaps a conference.
 * For college sports the whole card is built once per conference. The functions return an object
 * that routes spread into their answer, so the key they choose decides which field the client
 * receives.
 */
import { groupBy, mapValues } from 'es-toolkit';
import type { ConferenceStats, PlayerStatsInfo, StatEntry, TeamStatsInfo } from '../../src/api/records/stats';
import {
  CareerSeasonKey,
  RankingEntities,
  SeasonTypes,
  StatsModes,
} from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { awardsOf } from '../seasons/awards';
import type { Figures } from '../seasons/Figures';
import { homeOf, isCollege, isOfConference, nationwide } from '../seasons/leagues';
import { type Measure, measuresOf } from '../seasons/measuresOf';
import type { Seasons } from '../seasons/Seasons';

type Season = number | typeof CareerSeasonKey;

const shownAwards = 2;
const statsModeOptions = Object.values(StatsModes).map((value) => ({ value, label: value }));

/** Value and rank are those of the leaders' list that the cell opens. */
function entryOf<Who extends Player | Team>(figures: Figures<Who>, { id }: Who, measure: Measure): StatEntry {
  // Somebody with no place among the figures gets a dash for a value and no rank. Averages and
  // totals are looked up apart, since the two can rank differently.
  const average = figures.placeOf(id, measure);
  const total = figures.placeOf(id, measure, StatsModes.Totals);
  return {
    statType: measure.type,
    label: measure.label,
    value: average?.value ?? '-',
    rank: average?.rank,
    totalValue: total?.value,
    totalRank: total?.rank,
    hideOnTotals: measure.isRate,
  };
}

const labelsOf = (season: Season) =>
  season === CareerSeasonKey
    ? { season, seasonLabel: 'All seasons', yearLabel: 'All seasons' }
    : { season, seasonLabel: `${season} Season`, yearLabel: String(season) };

/** In college sports the same figures are ranked twice: in the country, and in the own conference. */
function byConference<Info>(team: Pick<Team, 'id' | 'sport'>, cardOf: (conference?: string) => Info) {
  if (!isCollege(team.sport)) return { statsInfo: cardOf() };
  // The nationwide card must come first: the line below takes the first entry as the plain
  // statsInfo.
  const statsInfoByConference: ConferenceStats<Info>[] = [nationwide, homeOf(team).conference ?? ''].map(
    (conference) => ({ conference, statsInfo: cardOf(conference) }),
  );
  return { statsInfo: statsInfoByConference[0].statsInfo, statsInfoByConference };
}

export function teamCardOf(seasons: Seasons, team: Team, season: Season) {
  const { id: teamId, sport } = team;
  const measures = groupBy(measuresOf(sport, RankingEntities.Team), ({ category }) => category);
  return byConference(team, (conference): TeamStatsInfo => {
    // Lines are narrowed before anything is looked up, so the count of games, the values and the
    // ranks on a card all cover the same games.
    const figures = seasons.teams({ sport, season }).where((line) => isOfConference(conference, line));
    const isOneSeason = season !== CareerSeasonKey;
    return {
      ...labelsOf(season),
      sport,
      teamId,
      conference,
      games: figures.of(teamId)?.lines.length ?? 0,
      categories: Object.keys(measures),
      stats: mapValues(measures, (each) => each.map((measure) => entryOf(figures, team, measure))),
      showSplits: isOneSeason,
      isCalendarDisabled: !isOneSeason,
    };
  });
}

export function playerCardOf(seasons: Seasons, player: Player, season: Season) {
  const { id: playerId, sport, position } = player;
  const isCareer = season === CareerSeasonKey;
  const measures = measuresOf(sport, RankingEntities.Player).filter(
    ({ positions }) => !positions || positions.includes(position),
  );
  // Worked out once, outside cardOf, because awards are the same on each conference's card.
  const awards = awardsOf(seasons, player, isCareer ? seasons.years : [season]);

  // One part of the season: the regular one is spread into the card itself, the postseason into a
  // bucket.
  function partOf(seasonType: SeasonTypes, conference?: string) {
    const figures = seasons
      .players({ sport, season, seasonType })
      .where((line) => isOfConference(conference, line));
    const games = figures.of(playerId)?.lines.length ?? 0;
    return { seasonType, games, stats: measures.map((measure) => entryOf(figures, player, measure)) };
  }

  // Of five awards, two are shown, three are hidden and the hidden count is 3.
  const cardOf = (conference?: string): PlayerStatsInfo => ({
    ...labelsOf(season),
    ...partOf(SeasonTypes.RegularSeason, conference),
    sport,
    playerId,
    conference,
    isCareer,
    showSplits: true,
    supportsTotalsToggle: true,
    statsModeOptions,
    awardDisplays: awards.slice(0, shownAwards),
    hiddenAwardDisplays: awards.slice(shownAwards),
    hiddenAwardCount: Math.max(0, awards.length - shownAwards),
  });

  // Asks whether the sport has postseason results in this season, not whether this player took
  // part, so her postseason part may have 0 games.
  const hasPlayoffs = seasons.results({ sport, season, seasonType: SeasonTypes.Postseason }).length > 0;
  // The split by conference is only for a single season without playoffs. It needs no more of a
  // team than its id and sport, so the player's record is enough.
  if (!hasPlayoffs && !isCareer) return byConference({ id: player.teamId, sport }, cardOf);

  const { RegularSeason, Postseason } = SeasonTypes;
  // The regular bucket has no figures of its own, as the card already holds them at its top level.
  // Only the postseason brings its games and stats along.
  const buckets = [
    { id: RegularSeason, label: 'Regular season' },
    ...(hasPlayoffs ? [{ id: Postseason, label: 'Postseason', ...partOf(Postseason) }] : []),
  ];
  const card = { ...cardOf(), buckets };
  // All seasons go under a key of their own, even in college sports.
  return isCareer ? { careerStatsInfo: card } : { statsInfo: card };
}

/** As the cards name it. */
export const seasonOf = (seasons: Seasons, asked?: string): Season =>
  asked === CareerSeasonKey ? asked : seasons.yearOf(asked);
