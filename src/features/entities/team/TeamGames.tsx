/*
 * Builds the rows of a team's feed tab: the stats card first, then the chart, then the games. The
 * figures come from the parent beside the games, and both are merged into one list, so that the
 * card and the chart scroll with the games. PagedTab gets the remaining props and supplies the
 * feed's options.
 */
import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Id, Season } from '@/api/records/common';
import type { BarChartRecord, TeamRecord, TeamStatsInfo } from '@/api/records/stats';
import { CareerSeasonKey, type SportTypes } from '@/constants/SharedConstants';
import type { PagedList } from '@/core/screens/PagedList';
import { chartRows } from '@/features/entities/chartRows';
import type { GameModel } from '@/models/sports/GameModel';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem, SeasonStatsFields } from '@/ui/lists/feed/FeedItem';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { PagedTab, type PagedTabPageProps } from '@/ui/tabs/PagedTab';

/** What stands above the games. */
export interface TeamFigures extends SeasonStatsFields<TeamStatsInfo> {
  /**
   * Source of the chart's rows, which stand between the card and the games.
   */
  diffData?: BarChartRecord;
}

interface TeamGamesProps extends PagedTabPageProps {
  list: PagedList<GameModel>;
  items: readonly GameModel[];
  figures: TeamFigures;
  team: TeamRecord | null;
  teamId: Id;
  sport: SportTypes;
  season: Season | null;
  style?: StyleProp<ViewStyle>;
}

/** A team's season: its stats, its chart and its games. */
export function TeamGames(props: TeamGamesProps) {
  // The list and the style stay in tab and go on to PagedTab.
  const { items: games, figures, team, teamId, sport, season, ...tab } = props;
  // Memoised on all it reads, as each run builds every row anew; add whatever else the rows come
  // to depend on.
  const rows = useMemo((): FeedItem[] => {
    const { statsInfo, statsInfoByConference, diffData } = figures;
    // A career spans several seasons, so its games ask for 'date'; a single season, or none, asks
    // for 'day'.
    const detail = season === CareerSeasonKey ? 'date' : 'day';
    const rest = [
      ...chartRows('diffChart', diffData),
      ...FeedTools.AggregateGamesForDefault({ games, detail, highlightTeamId: teamId }),
    ];
    // Until the stats are there the feed starts with the chart or the games, without an empty
    // card.
    if (!statsInfo) return rest;
    // The team may arrive after its stats: as the row's value it has the card drawn again.
    const card = { statsInfo, statsInfoByConference, sport, team, teamName: team?.name, value: team };
    return [{ type: 'TeamSeasonStats', id: 'statsInfo', ...card }, ...rest];
  }, [games, figures, team, teamId, sport, season]);
  // The page's own items are ignored, since the rows were already built from the same tab's games.
  return <PagedTab {...tab}>{(_, options) => <Feed {...options} items={rows} />}</PagedTab>;
}
