/*
 * Loads the standings of one sport, season, conference and division and draws them as two columns
 * of row halves side by side. The answer lands in `table`, from which each render derives the rows
 * and the index of the team to start at. That index marks the row to flash and, once the halves
 * are laid out, sets how far to scroll. Both columns map the same array in the same order, and
 * with the shared row height this keeps a name beside its own figures.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import type { TeamStanding } from '@/api/records/standings';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { isSameId } from '@/core/tools/isSameId';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { Legend } from '@/ui/charts/Legend';
import { Loaded } from '@/ui/feedback/Loaded';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { StandingsListDisplayItem } from './StandingsListDisplayItem';
import { StandingsListItem } from './StandingsListItem';

export interface StandingsListProps {
  sport: SportTypes;
  conference?: Id;
  division?: string;
  season?: Season;
  initialTeamId?: Id;
  initialSport?: SportTypes;
}

/** Less than a row's height, which leaves some of the rows above the team in view. */
const ScrollPerRow = 64;

/** Ranks, crests and names stay put; the figures scroll sideways under the names. */
@FetchEnabled
@observer
export class StandingsList extends ScreenComponent<StandingsListProps> {
  @observableRef private accessor table: Awaited<ReturnType<typeof Api.Team.GetStandingsItems>> | null = null;
  private readonly scrollView = createRef<ScrollViewInstance>();
  /**
   * Never reset, so that later layouts do not pull the user back to the team.
   */
  private hasScrolled = false;

  Fetch = {
    Default: () => {
      // A missing conference or division is sent as null, a missing season as undefined.
      const { sport, season, conference = null, division = null } = this.props;
      return Api.Team.GetStandingsItems({ sport, season, conference, division });
    },
  };

  HandleFetch: FetchHandlers<StandingsList> = {
    Default: (table) => {
      this.table = table;
    },
  };

  private readonly scrollToTeam = (index: number) => {
    // An index of -1 means the team is not in the table. It leaves `hasScrolled` alone, so a later
    // layout that does find the team can still scroll.
    if (this.hasScrolled || index < 0) return;
    this.hasScrolled = true;
    // At index 10 this scrolls to 640, while the ten rows above take up 720: the last 80 of them,
    // a little over one row, stay in view.
    requestAnimationFrame(() =>
      this.scrollView.current?.scrollTo({ x: 0, y: index * ScrollPerRow, animated: true }),
    );
  };

  override render() {
    const { sport, conference, initialTeamId, initialSport } = this.props;
    const { teamStandings, legend, infoButtonText } = this.table ?? {};
    const rows: TeamStanding[] = teamStandings ?? [];
    // Rows are told apart by sport as well as by team id, as in the key below, so both have to
    // match. Before the table arrives `rows` is empty and this gives -1.
    const initial = rows.findIndex(
      (row) => isSameId(row.teamId, initialTeamId) && row.sport === initialSport,
    );
    const half = (Half: typeof StandingsListItem) =>
      rows.map((row, index) => (
        <Half key={`${row.sport}_${row.teamId}`} standing={row} isHighlighted={index === initial} />
      ));
    return (
      <ScrollView
        ref={this.scrollView}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
      >
        <Loaded load={this.Load()}>
          {() => (
            <>
              <View style={styles.halves} onLayout={() => this.scrollToTeam(initial)}>
                <View style={styles.fixed}>{half(StandingsListDisplayItem)}</View>
                <HorizontalScrollView nestedScrollEnabled>
                  <View>{half(StandingsListItem)}</View>
                </HorizontalScrollView>
              </View>
              <Legend
                legend={(legend ?? []).map((text) => ({ text }))}
                textType="default"
                infoButtonText={infoButtonText}
                sport={sport}
                conference={conference?.toString()}
                style={styles.legend}
              />
            </>
          )}
        </Loaded>
      </ScrollView>
    );
  }
}

/**
 * `fixed` is raised because its name lines stick out to the right; without the `zIndex` the
 * scroller, a later sibling, would be painted over them.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 48 },
  halves: { flexDirection: 'row' },
  fixed: { zIndex: 1 },
  legend: { padding: StyleConstants.ScreenPadding },
});
