/*
 * Shows the controls that narrow a list by day, week, month or ranking, over dates and
 * performances built around today. The dates are computed once, when the module loads, and the
 * component holds the chosen day, month and view. The first two selectors share one selected day,
 * so a choice in either moves both, while the month selector keeps its own. A new view from the
 * feed goes back into state, reorders the performances and remounts the feed through its key.
 */
import dayjs from 'dayjs';
import { orderBy, range } from 'es-toolkit';
import { useMemo, useState } from 'react';
import { PlayFeedViewAggregationTypes } from '@/constants/EntityDisplay';
import { PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { playerBoxScoreOf, topStatsOf } from '@/gallery/sampleBoxScores';
import { DaySelector } from '@/shared/days/DaySelector';
import { PlayerPerformancesFeed } from '@/shared/feeds/PlayerPerformancesFeed';
import { type ViewChoice, ViewFrameTools } from '@/shared/feeds/ViewFrameTools';

const dayAt = (offset: number, unit: 'day' | 'month' = 'day') =>
  dayjs().add(offset, unit).format('YYYY-MM-DD');

/**
 * The end of `range` is excluded, so offsets run from -20 to 19. The `& 3` cycles the detail
 * through 3 to 6 and stays non-negative for past days: -1 & 3 is 3, where -1 % 4 would give -1.
 */
const days = range(-20, 20).map((offset) => ({ day: dayAt(offset), detail: String(3 + (offset & 3)) }));
/**
 * Every three days share a week. Today has offset 0 and so index 20, and floor(20 / 3) is 6, which
 * is why `latestWeek` below is "W6"; shifting the range of `days` means changing that label too.
 */
const weeks = days.map((each, index) => ({
  ...each,
  week: `W${Math.floor(index / 3)}`,
  detail: `W${Math.floor(index / 3)}`,
}));
/**
 * Each month is keyed by a full date, so offset 0 equals `dayAt(0)`, the initial `month`, and
 * begins selected.
 */
const months = range(-6, 3).map((offset) => ({ day: dayAt(offset, 'month'), detail: '14 games' }));

const performances = range(12).map((index) => {
  // Multiplying by 7 modulo 25 scatters the points, so the performances don't start out sorted by
  // value. Index 3 gives 33 points, index 4 gives 15 (28 % 25 is 3) and index 7 gives the highest,
  // 36.
  const pts = 12 + ((index * 7) % 25);
  const topStats = topStatsOf({ pts, reb: index, ast: 4 });
  return playerBoxScoreOf({
    id: 5002_01 + index,
    day: dayAt(-Math.floor(index / 2)),
    value: pts / 4,
    topStats,
  });
});

/** What narrows a list: a day, a month, or an order with its span of time. */
export function FrameSamples() {
  const [day, setDay] = useState(dayAt(0));
  const [month, setMonth] = useState(dayAt(0));
  const [choice, setChoice] = useState<ViewChoice>({
    view: PlayFeedViews.Recent,
    viewFrame: PlayFeedViewFrames.Default,
  });
  const { view } = choice;
  // `performances` is already newest first, two to a day, so Recent returns it as it is. Top sorts
  // by value descending and every other view ascending. Only `view` matters here: a new
  // `viewFrame` changes the feed's key but not the order.
  const ordered = useMemo(
    () =>
      view === PlayFeedViews.Recent
        ? performances
        : orderBy(performances, ['value'], [view === PlayFeedViews.Top ? 'desc' : 'asc']),
    [view],
  );
  const strip = { selectedDay: day, latestDay: dayAt(0), onChange: (chosen: string) => setDay(chosen) };
  return (
    <>
      <DaySelector {...strip} days={days} />
      <DaySelector {...strip} days={weeks} latestWeek="W6" sport={SportTypes.NFL} />
      <DaySelector
        days={months}
        selectedDay={month}
        latestDay={dayAt(0)}
        isMonthView
        onChange={(chosen) => setMonth(chosen)}
      />
      <PlayerPerformancesFeed
        key={ViewFrameTools.Join(choice)}
        {...choice}
        playerBoxScores={ordered}
        aggregationType={PlayFeedViewAggregationTypes[view]}
        onViewChange={setChoice}
      />
    </>
  );
}
