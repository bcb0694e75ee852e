/*
 * Turns a player's figures and performances into the rows of one feed, figures first. The figures
 * give at most a stats card and a chart, and the performances give one row for each box score. The
 * rows are built together and remembered until one of their inputs changes by identity, so callers
 * must replace the figures and items and not alter them in place.
 */
import { useMemo } from 'react';
import type { Id } from '@/api/records/common';
import type { BarChartRecord, PlayerRecord, PlayerStatsInfo, TeamRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import type { PagedList } from '@/core/screens/PagedList';
import { chartRows } from '@/features/entities/chartRows';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem, SeasonStatsFields } from '@/ui/lists/feed/FeedItem';
import { PagedTab, type PagedTabPageProps } from '@/ui/tabs/PagedTab';

/** What stands above the performances. */
export interface PlayerFigures extends SeasonStatsFields<PlayerStatsInfo> {
  careerStatsInfo?: PlayerStatsInfo | null;
  perfData?: BarChartRecord;
}

interface PlayerStatsProps extends PagedTabPageProps {
  list: PagedList<PlayerBoxScoreModel>;
  items: readonly PlayerBoxScoreModel[];
  figures: PlayerFigures;
  player: PlayerRecord;
  team: TeamRecord | null;
  playerId: Id;
  sport: SportTypes;
}

function figureRows(
  { statsInfo, statsInfoByConference, careerStatsInfo, perfData }: PlayerFigures,
  subject: Pick<PlayerStatsProps, 'player' | 'team' | 'playerId' | 'sport'>,
): FeedItem[] {
  const card = { type: 'PlayerSeasonStats', ...subject, value: subject.player } as const;
  // Career buckets win: their card is then the one figure row, with neither season stats nor
  // chart. An empty bucket list falls through to the season.
  if (careerStatsInfo?.buckets?.length) return [{ ...card, id: 'careerStatsInfo', careerStatsInfo }];
  const chart = chartRows('perfChart', perfData);
  // Without season stats the chart can still stand alone, and without either the result is empty.
  return statsInfo ? [{ ...card, id: 'statsInfo', statsInfo, statsInfoByConference }, ...chart] : chart;
}

function performanceRows(boxScores: readonly PlayerBoxScoreModel[]): FeedItem[] {
  // One array shared by all the rows, so that whichever is opened knows the other performances.
  const playerBoxScoreInfos = boxScores.map(({ id, player, value, isTournament }) => ({
    playerBoxScoreId: id,
    player,
    value,
    isTournament,
  }));
  return boxScores.map((playerBoxScore) => ({
    type: 'PlayerBoxScore',
    id: playerBoxScore.id,
    playerBoxScore,
    playerBoxScoreInfos,
    // Rows that are drawn already learn of the next page, for the switcher that they open.
    value: boxScores.length,
  }));
}

/** A player's stats, chart and performances. */
export function PlayerStats({ items, figures, player, team, playerId, sport, ...tab }: PlayerStatsProps) {
  const rows = useMemo(
    () => [...figureRows(figures, { player, team, playerId, sport }), ...performanceRows(items)],
    [items, figures, player, team, playerId, sport],
  );
  // The items handed to the callback are ignored, as the rows already contain them.
  return <PagedTab {...tab}>{(_, options) => <Feed {...options} items={rows} />}</PagedTab>;
}
