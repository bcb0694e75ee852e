/*
 * Shows a team's page: a header fed by this screen's own request and tabs that load for
 * themselves. EntityPage holds the team, the sport and the season; the request reads from it and
 * the answer goes back into it. Its reactions can ask for the request again. A change of season
 * replaces the tabs, while the screen itself lives on.
 */
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { TeamRecord } from '@/api/records/stats';
import { ActivityEntities } from '@/constants/SharedConstants';
import { TournamentSports } from '@/constants/sports/SportGameTables';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { EntityPage } from '@/features/entities/EntityPage';
import { EntityPageFrame } from '@/features/entities/EntityPageFrame';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TabScreenWrapper } from '@/ui/tabs/TabScreenWrapper';
import { TeamScreenHeader } from './TeamScreenHeader';
import { type TeamTab, TeamTabs } from './TeamTabs';

/** One team in one season. Its header and its tabs load side by side. */
@ReactionEnabled
@FetchEnabled
@observer
export class TeamScreen extends ScreenComponent<ScreenProps<'Team'>> {
  /**
   * Must stay the first field: the initialisers of tab and Reactions read it, and fields are set
   * up in order.
   */
  private readonly page = new EntityPage<TeamRecord>({
    ...this.props.route.params,
    entityType: ActivityEntities.Team,
    entityId: this.props.route.params.teamId,
  });
  /** The tabs of another season open on it. */
  private tab: TeamTab = TournamentSports[this.page.sport] ? 'Players' : 'Default';

  /**
   * Reads the page when called, so a repeated request asks for the season of that moment.
   */
  Fetch = {
    Default: () => {
      const { entityId: teamId, sport, season } = this.page;
      return Api.Team.GetTeamDisplayInfo({ teamId, sport, season });
    },
  };

  HandleFetch: FetchHandlers<TeamScreen> = { Default: (answer) => this.page.take(answer.team, answer) };

  /**
   * The page decides when to load again and gets only the means to do so.
   */
  Reactions = this.page.reactions((options): unknown => this.Request('Default', options));

  /**
   * A plain field, not observed: the open tabs already know of the change, and the value is read
   * at the next render for tabs that start anew.
   */
  private readonly handleTabChange = (tab: TeamTab) => {
    this.tab = tab;
  };

  /**
   * The season is the key of the wrapper, because TeamTabs copies its season when created and
   * would go on loading the old one. The tabs are held back only by a failed load, not by a
   * pending one, so they needn't wait for the team.
   */
  override render() {
    const { page } = this;
    const load = this.Load();
    return (
      <EntityPageFrame page={page} load={load}>
        <TabScreenWrapper
          key={page.season}
          tabsComponent={TeamTabs}
          isReady={!load.HasFailed}
          team={page.entity}
          teamId={page.entityId}
          sport={page.sport}
          season={page.season}
          defaultTab={this.tab}
          onTabChange={this.handleTabChange}
        >
          <TeamScreenHeader page={page} load={load} />
        </TabScreenWrapper>
      </EntityPageFrame>
    );
  }
}
