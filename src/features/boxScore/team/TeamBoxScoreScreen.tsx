/*
 * Loads a team's box score and feeds it to a summary and, once loaded, to the sections below. The
 * response is split between the shared stores, which return models, and the page info kept here.
 * Socket updates go into the current model. The summary can use a model that the store already
 * holds, while the sections wait for the load. One Breakouts object serves the period choice and
 * is reset or caught up on refresh.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { ActivityEntities, SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { TeamBoxScoreSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { invariant } from '@/core/tools/invariant';
import { BoxScorePage } from '@/features/boxScore/BoxScorePage';
import { Breakouts } from '@/features/boxScore/Breakouts';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { type TeamPageInfo, TeamSections } from './TeamSections';
import { TeamSummary } from './TeamSummary';

/** One team's performance in one game, above its comments. What a list already holds of it shows at once. */
@SocketEnabled(SocketTypes.TeamBoxScore, TeamBoxScoreSocketManager)
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class TeamBoxScoreScreen extends ScreenComponent<ScreenProps<'TeamBoxScore'>> {
  /**
   * Stays null until a load brings a box score, which sets it apart from a model that was merely
   * in the store.
   */
  @observableRef private accessor _teamBoxScore: TeamBoxScoreModel | null = null;
  @observableRef private accessor page: TeamPageInfo = {};
  @observableRef private accessor plays: readonly PlayModel[] = [];

  private readonly teamBoxScoreId = this.props.route.params.teamBoxScoreId;
  private readonly taker = new ScreenshotTaker();

  /**
   * The ids are read when the function runs, so it sees a model that arrived after the screen was
   * built. Without a model the empty object leaves all three undefined and the invariant's
   * condition is false.
   */
  private readonly breakouts = new Breakouts(async () => {
    const { sport, gameId, teamId } = this.teamBoxScore ?? {};
    invariant(sport && gameId && teamId, 'a box score with periods names its game and team');
    return Api.Team.GetTeamBoxScoreBreakouts({ sport, gameId, teamId });
  });

  /**
   * The loaded model comes first, then whatever the store holds under this id.
   */
  private get teamBoxScore() {
    return this._teamBoxScore ?? TeamBoxScoreStore.Get(this.teamBoxScoreId);
  }

  Fetch = {
    Default: () => Api.Team.GetTeamBoxScore({ teamBoxScoreId: this.teamBoxScoreId }),
  };

  HandleFetch: FetchHandlers<TeamBoxScoreScreen> = {
    Default: ({ teamBoxScore, emojiUsages, plays, ...page }, { silentRefresh }) => {
      // A response without a box score leaves the earlier model, page info and plays in place.
      if (!teamBoxScore) return;
      const held = { registrationId: this.ContentRegistrationId, emojiUsages };
      // The store takes a list, so the single record is wrapped and the first result taken out.
      [this._teamBoxScore] = TeamBoxScoreStore.Process({ ...held, items: [teamBoxScore] });
      this.page = page;
      // A silent refresh keeps the period choice and catches it up; a refresh by the user has
      // already reset it in _handleRefresh.
      if (silentRefresh) void this.breakouts.CatchUp({});
      // An empty or missing list keeps the plays shown so far.
      if (plays?.length) this.plays = PlayStore.Process({ ...held, items: plays });
    },
  };

  get Params(): SocketParams<'TeamBoxScore'> {
    return this.props.route.params;
  }

  /**
   * An update that arrives before any model is held is dropped.
   */
  SocketHandlers: SocketHandlers<'TeamBoxScore'> = {
    TeamBoxScoreUpdated: ({ teamBoxScore }) => this.teamBoxScore?.update(teamBoxScore),
  };

  /**
   * The reset comes first, so the request starts with no breakout state left from before.
   */
  private readonly _handleRefresh = () => {
    this.breakouts.Reset();
    return this.Request('Default', { isRefresh: true });
  };

  /**
   * The model is read after the screenshot, so the one shared is current at that moment.
   */
  private readonly share = async () => {
    const screenshotInfo = await this.taker.Take();
    const { teamBoxScore } = this;
    if (teamBoxScore) await ShareService.ShareTeamBoxScore({ teamBoxScore, screenshotInfo });
  };

  override render() {
    const { teamBoxScore, breakouts, taker, page, plays } = this;
    const load = this.Load();
    // Content needs both a finished load and a model from it. A model from the store alone fills
    // the summary but not the sections.
    const content = load.HasLoaded ? this._teamBoxScore : null;
    return (
      <BoxScorePage
        content={content}
        load={load}
        taker={taker}
        entityType={ActivityEntities.TeamBoxScore}
        entityId={this.teamBoxScoreId}
        params={this.props.route.params}
        navigation={this.props.navigation}
        onRefresh={this._handleRefresh}
        onShare={this.share}
        summary={
          teamBoxScore && (
            <TeamSummary
              teamBoxScore={teamBoxScore}
              breakouts={breakouts}
              taker={taker}
              categoryTabs={page.categoryTabs}
              hasLoaded={content !== null}
            />
          )
        }
      >
        {content && <TeamSections teamBoxScore={content} page={page} plays={plays} />}
      </BoxScorePage>
    );
  }
}
