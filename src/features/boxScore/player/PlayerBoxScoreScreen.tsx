/*
 * Loads one player's box score by id, takes live updates over a socket and lays out the figures
 * with further sections below. An answer passes through HandleFetch, which turns records into
 * models in the shared stores and keeps the rest in observable fields, and render reads those.
 * Before the load is in, the summary can draw a model that the store already holds, while the
 * sections wait for the answer. The breakouts object holds the chosen period and is handed the
 * page's data after the model is set.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { PlayerBoxScorePage } from '@/api/records/boxScores';
import type { Id } from '@/api/records/common';
import type { PlayRecord } from '@/api/records/content';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { ActivityEntities, SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { PlayerBoxScoreSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { invariant } from '@/core/tools/invariant';
import { BoxScorePage } from '@/features/boxScore/BoxScorePage';
import { Breakouts } from '@/features/boxScore/Breakouts';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import type { ScreenParams } from '@/navigation/ScreenParams';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { PlayerSections, type RecentInfo } from './PlayerSections';
import { PlayerStats } from './PlayerStats';
import { type PlayerPageInfo, PlayerTop } from './PlayerTop';

/** In the switcher it has no route of its own. */
type PlayerBoxScoreScreenProps = Pick<SocketProps, 'navigation'> &
  (Pick<ScreenProps<'PlayerBoxScore'>, 'route'> | { playerBoxScoreId: Id });

/** One player's performance in one game, above its comments. What a list already holds of it shows at once. */
@SocketEnabled(SocketTypes.PlayerBoxScore, PlayerBoxScoreSocketManager)
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class PlayerBoxScoreScreen extends ScreenComponent<PlayerBoxScoreScreenProps> {
  /**
   * Set only by this screen's own load. Code that must know an answer has come reads this field;
   * code that can do with a listed model reads the getter.
   */
  @observableRef private accessor _playerBoxScore: PlayerBoxScoreModel | null = null;
  @observableRef private accessor page: PlayerPageInfo = {};
  @observableRef private accessor pulse: PlayerBoxScorePage['pulse'] = null;
  @observableRef private accessor plays: readonly PlayModel[] = [];
  @observableRef private accessor recentInfo: RecentInfo | null = null;

  /**
   * Without a route, the bare id is wrapped in the same shape that a route's params have. This is
   * read once, when the instance is made, so another box score needs another instance.
   */
  private readonly params: ScreenParams['PlayerBoxScore'] =
    'route' in this.props ? this.props.route.params : { playerBoxScoreId: this.props.playerBoxScoreId };
  /**
   * Field initializers run from top to bottom, so params has to stand above this.
   */
  private readonly playerBoxScoreId = this.params.playerBoxScoreId;
  private readonly taker = new ScreenshotTaker();

  /**
   * The callback reads the model when it is called, not when the field is made. With no model
   * held, the three names are undefined and the invariant stops the request.
   */
  private readonly breakouts = new Breakouts(async () => {
    const { sport, gameId, playerId } = this.playerBoxScore ?? {};
    invariant(sport && gameId && playerId, 'a box score with periods names its game and player');
    return Api.Player.GetPlayerBoxScoreBreakouts({ sport, gameId, playerId });
  });

  /**
   * The loaded model comes first, then whatever the store holds for the id, so a failed load can
   * still leave something to show.
   */
  private get playerBoxScore() {
    return this._playerBoxScore ?? PlayerBoxScoreStore.Get(this.playerBoxScoreId);
  }

  Fetch = {
    Default: () => Api.Player.GetPlayerBoxScore({ playerBoxScoreId: this.playerBoxScoreId }),
  };

  /**
   * An answer without a box score changes nothing here: on a first load _playerBoxScore stays
   * null, and render then passes no content.
   */
  HandleFetch: FetchHandlers<PlayerBoxScoreScreen> = {
    Default: ({ playerBoxScore, emojiUsages, plays, recentInfo, pulse, ...page }, { silentRefresh }) => {
      if (!playerBoxScore) return;
      const held = { registrationId: this.ContentRegistrationId, emojiUsages };
      const modelsOf = (items: PlayRecord[]) => PlayStore.Process({ ...held, items });
      // Process takes and gives back a list, so the single model is picked out by destructuring.
      [this._playerBoxScore] = PlayerBoxScoreStore.Process({ ...held, items: [playerBoxScore] });
      this.page = page;
      this.pulse = pulse;
      this.breakouts.Take(page);
      // Take comes first, and CatchUp follows on a silent refresh only. It is not awaited, so the
      // handler ends without waiting for it.
      if (silentRefresh) void this.breakouts.CatchUp(page);
      // An empty or absent list leaves the earlier plays standing; the recent ones below follow
      // the same rule.
      if (plays?.length) this.plays = modelsOf(plays);
      if (recentInfo?.plays?.length) this.recentInfo = { ...recentInfo, plays: modelsOf(recentInfo.plays) };
    },
  };

  get Params(): SocketParams<'PlayerBoxScore'> {
    return this.params;
  }

  SocketHandlers: SocketHandlers<'PlayerBoxScore'> = {
    // This goes through the getter, so an update can reach a listed model before the load is in.
    // With no model at all it is dropped.
    PlayerBoxScoreUpdated: ({ playerBoxScore }) => this.playerBoxScore?.update(playerBoxScore),
    PulseUpdated: ({ pulse }) => {
      this.pulse = pulse;
    },
  };

  /**
   * The reset runs before the request, so that it cannot undo what Take sets from the answer.
   */
  private readonly _handleRefresh = () => {
    this.breakouts.Reset();
    return this.Request('Default', { isRefresh: true });
  };

  private readonly share = async () => {
    const screenshotInfo = await this.taker.Take();
    // Read after the picture is taken, so the model shared is the one held by then. With none
    // held, nothing is shared.
    const { playerBoxScore } = this;
    if (playerBoxScore) await ShareService.SharePlayerBoxScore({ playerBoxScore, screenshotInfo });
  };

  override render() {
    const { playerBoxScore, breakouts, taker, plays, recentInfo } = this;
    const load = this.Load();
    // Both must hold: a finished load without a box score gives null, and so does an earlier model
    // while HasLoaded is false.
    const content = load.HasLoaded ? this._playerBoxScore : null;
    const hasLoaded = content !== null;
    // Some of it is the user's own, so it goes with the account.
    const page = hasLoaded ? this.page : {};
    return (
      <BoxScorePage
        content={content}
        load={load}
        taker={taker}
        entityType={ActivityEntities.PlayerBoxScore}
        entityId={this.playerBoxScoreId}
        params={this.params}
        navigation={this.props.navigation}
        period={breakouts.period}
        pulse={this.pulse}
        onRefresh={this._handleRefresh}
        onShare={this.share}
        summary={
          playerBoxScore && (
            <>
              <PlayerTop playerBoxScore={playerBoxScore} page={page} hasLoaded={hasLoaded} taker={taker} />
              <PlayerStats playerBoxScore={playerBoxScore} breakouts={breakouts} hasLoaded={hasLoaded} />
            </>
          )
        }
      >
        {content && (
          <PlayerSections playerBoxScore={content} page={page} plays={plays} recentInfo={recentInfo} />
        )}
      </BoxScorePage>
    );
  }
}
