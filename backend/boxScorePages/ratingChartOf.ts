import { groupBy, orderBy, range, round, startCase, sumBy } from 'es-toolkit';
import type { BarPage, BarRecord } from '../../src/api/records/stats';
import { RoutingTypes } from '../../src/constants/LinkIds';
import { BaseballPlayTypes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';
import { ratingShares } from '../games/stats/ratingOf';
import { linkTo } from '../links';
import { counted } from '../wording';

const mostBars = 5;

function barOf(plays: readonly Play[], primaryLabel: string): BarRecord {
  const value =
    round(
      sumBy(plays, (play) => play.value),
      1,
    ) || 0;
  return { value, displayValue: value.toFixed(1), primaryLabel };
}

/** Short enough to stand under a bar. Outs and walks share one type in baseball, and differ by their first word. */
function kindOf({ type, label, additionalInfo }: Play): string {
  if (additionalInfo?.pitches && type === BaseballPlayTypes.General) return String(label).split(' ')[0];
  return startCase(String(type)).replace('Field Goal', 'FG').replace('Free Throw', 'FT');
}

/** A rating shared out over the plays that earned it: by period, by kind, and the best of them. */
export function ratingChartOf(match: Match, players: readonly Player[]): BarPage[] {
  const plays = ratingShares(match, players);
  if (plays.length === 0) return [];

  const byPeriod = range(1, match.periodsBegun + 1).map((period) =>
    barOf(
      plays.filter((play) => play.period === period),
      match.periodName(period),
    ),
  );
  const byKind = Object.entries(groupBy(plays, kindOf)).map(([kind, part]) => ({
    ...barOf(part, kind),
    subLabel: counted(part.length, 'play'),
  }));
  const best = orderBy(plays, ['value'], ['desc'])
    .slice(0, mostBars)
    .map((play) => ({
      ...barOf([play], kindOf(play)),
      subLabel: play.display.clock?.period,
      path: new URL(linkTo(RoutingTypes.Play, play.id, play.sport)).pathname,
    }));
  return [
    // Only a tournament's last round has plays.
    ...(match.game.isTournament ? [] : [{ title: 'Periods', data: byPeriod }]),
    {
      title: 'Play types',
      data: orderBy(byKind, [({ value }) => Math.abs(value)], ['desc']).slice(0, mostBars),
    },
    { title: 'Top plays', data: best },
  ];
}
