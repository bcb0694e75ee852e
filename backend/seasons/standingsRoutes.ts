/*
 * Serves the standings of a sport: what can be chosen, the table of a conference or division, the
 * text on how teams are ranked, and the playoff bracket. Sports that rank players, or that have no
 * conferences, get a short answer of their own from the first route. A table keeps the order in
 * which the seasons give it; filtering only takes rows out, and places and games behind are then
 * counted among the rows left.
 */
import { takeRightWhile } from 'es-toolkit';
import type {
  StandingsBracketRecord,
  StandingsDetailInfo,
  StandingsInfo,
  TeamStanding,
} from '../../src/api/records/standings';
import { PlayerRankingsSports } from '../../src/constants/sports/SportGameTables';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { bracketOf } from './bracketOf';
import { leagueOf } from './leagues';
import { Seasons } from './Seasons';
import { recordText, type Standing } from './tableOf';

interface Table {
  teamStandings: TeamStanding[];
  legend: string[];
  infoButtonText: string;
}

/**
 * Matches no real division, which is how the table route knows to keep the whole conference.
 */
const allDivisions = 'All';

/**
 * Needs the table that the standing is part of, best first and not empty, because some figures
 * depend on the other rows.
 */
function figuresOf(standing: Standing, table: readonly Standing[]): Pick<TeamStanding, 'details' | 'stats'> {
  const { lines, wins, losses, draws, points, share, difference } = standing;
  const [first] = table;
  // Asked of the whole table, so that either every row has the column for draws or none has.
  const hasDraws = table.some((each) => each.draws > 0);
  const last = lines.at(-1)?.outcome ?? '';
  // Counts back from the latest game for as long as the outcome stays the same: W, L, W, W gives
  // 2, shown as W2.
  const streak = takeRightWhile(lines, ({ outcome }) => outcome === last).length;
  // A leader with 10 wins and 4 losses is (10 - 8 + 6 - 4) / 2 = 2 games ahead of a team with 8
  // and 6. The leader's own 0 is shown as a dash.
  const behind = (first.wins - wins + losses - first.losses) / 2;
  // Points take the place of games behind in leagues that count them. The share loses its leading
  // zero, so 0.625 reads .625 while 1.000 stays whole.
  return {
    details: [
      points === undefined
        ? { label: 'GB', detail: `${behind || '-'}` }
        : { label: 'PTS', detail: `${points}` },
    ],
    // Each wide enough for its longest value: the columns line up by these sizes alone.
    stats: [
      { label: 'W', value: wins },
      { label: 'L', value: losses },
      ...(hasDraws ? [{ label: 'T', value: draws }] : []),
      { label: 'PCT', value: share.toFixed(3).replace(/^0/, ''), size: 'xl' },
      { label: 'DIFF', value: difference, size: 'lg', colored: true },
      { label: 'STRK', value: `${last}${streak}`, size: 'lg' },
      { label: 'HOME', value: recordText(lines.filter(({ isHome }) => isHome)), size: 'xl' },
      { label: 'AWAY', value: recordText(lines.filter(({ isHome }) => !isHome)), size: 'xl' },
      { label: 'L10', value: recordText(lines.slice(-10)), size: 'xl' },
    ],
  };
}

export function standingsRoutes(route: Route, world: World): void {
  const seasons = world.of(Seasons);

  route('GET /teamstandings/sport/:sport', ({ params: { sport } }): { info: StandingsInfo } => {
    // Looked up before the league, since `leagueOf` refuses a sport that has no seasons here.
    const playerRankings = PlayerRankingsSports[sport];
    if (playerRankings) return { info: { playerRankings } };
    const { conferences, divisions, playoffs } = leagueOf(sport);
    if (conferences.length === 0) return { info: { notSupportedMessage: `${sport} has no standings.` } };
    const { years } = seasons;
    // One object serves for each year. Conferences are named only where each has a bracket of its
    // own.
    const bracket = {
      hasBracket: Boolean(playoffs),
      conferences: playoffs?.byConference ? [...conferences] : [],
    };
    return {
      info: {
        conferences: conferences.map((name) => ({ id: name, label: name })),
        defaultConference: conferences[0],
        showDivisions: Boolean(divisions),
        divisionConferenceMap:
          divisions && Object.fromEntries(conferences.map((name) => [name, [allDivisions, ...divisions]])),
        seasons: years.map((season) => ({ season, label: String(season) })),
        seasonToBracketInfo: Object.fromEntries(years.map((season) => [season, bracket])),
        viewModeTabs: [
          { id: 'table', label: 'Table' },
          { id: 'bracket', label: playoffs?.isCup ? 'Cup' : 'Playoffs' },
        ],
        defaultTab: 'table',
      },
    };
  });

  route(
    'GET /teamstandings/sport/:sport/conference/:conference/division/:division',
    ({ params: { sport, conference, division }, query: { season } }): Table => {
      const { divisions, playoffs } = leagueOf(sport);
      // The first year is the current one; any other is over.
      const isOver = seasons.yearOf(season) !== seasons.years[0];
      // A cup is not entered through the final table, so it gives no seeds, colors or legend here.
      const series = playoffs?.isCup ? [] : seasons.playoffs({ sport, season });
      // Sides of later rounds may still be undefined. A team that goes on appears several times,
      // with the same seed each time.
      const entrants = series.flatMap(({ home, away }) => [home, away]);
      // A division that the league does not have, such as "All", leaves the conference whole.
      const table = seasons
        .table({ sport, season })
        .filter((each) => each.conference === conference)
        .filter((each) => !divisions?.includes(division) || each.division === division);
      const teamStandings = table.map((standing, index) => {
        const { id, name = '', ...team } = standing.team;
        // Seeds start at 1, so each team in the playoffs has a truthy one and the others have
        // none.
        const seed = entrants.find((each) => each?.team.id === id)?.seed;
        return {
          ...team,
          ...figuresOf(standing, table),
          teamId: id,
          name,
          rank: index + 1,
          isPrimary: seed === 1,
          isSecondary: Boolean(seed),
          symbol: isOver && seed ? 'x' : undefined,
          secondaryDetails: [{ detail: String(standing.lines.length), label: 'GP' }],
        };
      });
      // While the season runs, only the color marks the places; once it is over, the rows carry an
      // x too.
      const legend = isOver ? 'x: reached the playoffs' : 'A place in color leads to the playoffs';
      return {
        teamStandings,
        legend: series.length > 0 ? [legend] : [],
        infoButtonText: 'How teams are ranked',
      };
    },
  );

  route('GET /standings/info/sport/:sport/conference/:conference', ({ params }): StandingsDetailInfo => {
    const { conferences, points } = leagueOf(params.sport);
    // Nobody has a table of teams here, so the text explains the ranking of players instead.
    if (conferences.length === 0) {
      const body = 'Players are ranked by their average rating in the events of this season.';
      return { title: 'World rankings', sections: [{ title: 'Order', body }] };
    }
    const first = points
      ? `Points: ${points.win} for a win, ${points.draw} for a draw`
      : 'Share of games won';
    // In the order in which they are named to the reader: the second line is for teams level on
    // the first.
    const items = [first, 'Difference between scored and allowed'];
    return {
      title: 'How teams are ranked',
      sections: [{ title: 'Order', body: 'Only games of the regular season count.', items }],
    };
  });

  // Hands over all series of the season; the choice of a conference is left to `bracketOf`.
  route(
    'GET /standingsbrackets/sport/:sport',
    ({ params: { sport }, query }): { bracket: StandingsBracketRecord } => ({
      bracket: bracketOf(sport, seasons.playoffs({ sport, season: query.season }), query.conference),
    }),
  );
}
