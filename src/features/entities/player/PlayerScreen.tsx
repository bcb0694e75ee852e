/*
 * Loads one player's record and shows it as a header over tabs. The season lives in the page
 * object: its reactions ask for the record again, the answer goes back into it, and the drawing
 * follows. The tabs are keyed by season, so another season builds them anew, with their own lists
 * and choices. What has to outlast that, the open tab, is kept here.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { ActivityEntities } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { EntityPage } from '@/features/entities/EntityPage';
import { EntityPageFrame } from '@/features/entities/EntityPageFrame';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TabScreenWrapper } from '@/ui/tabs/TabScreenWrapper';
import { PlayerScreenHeader } from './PlayerScreenHeader';
import { type PlayerTab, PlayerTabs } from './PlayerTabs';

/** One player in one season or over a career. The tabs wait for the record, whose answer may name another season. */
@ReactionEnabled
@FetchEnabled
@observer
export class PlayerScreen extends ScreenComponent<ScreenProps<'Player'>> {
  @observableRef private accessor team: TeamRecord | null = null;

  /**
   * Must stand above Reactions, which uses it during construction. The type and id come after the
   * route's parameters, so they win over any of the same name.
   */
  private readonly page = new EntityPage<PlayerRecord>({
    ...this.props.route.params,
    entityType: ActivityEntities.Player,
    entityId: this.props.route.params.playerId,
  });
  /** The tabs of another season open on it. */
  private tab: PlayerTab = 'Default';

  Fetch = {
    Default: () => {
      const { entityId: playerId, sport, season } = this.page;
      return Api.Player.GetPlayerDisplayInfo({ playerId, sport, season });
    },
  };

  HandleFetch: FetchHandlers<PlayerScreen> = {
    Default: (answer) => {
      // An answer without a team clears the one held from an earlier season.
      this.team = answer.team ?? null;
      this.page.take(answer.player, answer);
    },
  };

  /**
   * The page settles when to ask and with what options; the screen supplies the request itself.
   */
  Reactions = this.page.reactions((options): unknown => this.Request('Default', options));

  /**
   * The tab is not observable on purpose of need: it is read at the next drawing, and a change of
   * tab by itself need not redraw the screen.
   */
  private readonly handleTabChange = (tab: PlayerTab) => {
    this.tab = tab;
  };

  override render() {
    const { page, team } = this;
    const load = this.Load();
    return (
      <EntityPageFrame page={page} load={load}>
        <TabScreenWrapper
          key={page.season}
          tabsComponent={PlayerTabs}
          // The failure of another season's record stands in the header, and speaks for the tabs too.
          isReady={Boolean(page.entity) && !load.HasFailed}
          player={page.entity}
          team={team}
          playerId={page.entityId}
          sport={page.sport}
          season={page.season}
          defaultTab={this.tab}
          onTabChange={this.handleTabChange}
        >
          <PlayerScreenHeader page={page} load={load} team={team} />
        </TabScreenWrapper>
      </EntityPageFrame>
    );
  }
}
