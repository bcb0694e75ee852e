/*
 * Loads a game's scorebook, shows one side's card at a time with the notation below, and shares it
 * from the head. Fetch.Default gets the data and HandleFetch stores it as the reply that
 * renderScorebook reads. The game itself comes from GameStore, so its score moves without a new
 * reply, and the reaction then asks quietly for a fresh card. The share handler waits on the same
 * fetch state, then takes a picture and passes it on with the game.
 */
import { action, computed, observable, observableRef, when } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { ScorebookReply } from '@/api/records/scorebook';
import { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { PastGame } from '@/models/sports/GameModel';
import { GameStore } from '@/models/sports/GameStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BaseballScorebookPage } from './BaseballScorebookPage';
import { ScorebookLegend } from './ScorebookLegend';
import type { ScorebookSide } from './ScorebookTeamToggleRow';

/** A baseball game as a paper scorecard. Its head follows the game, and the grid is asked for again whenever that moves on. */
@FetchEnabled
@ReactionEnabled
@observer
export class BaseballScorebookScreen extends ScreenComponent<ScreenProps<'BaseballScorebook'>> {
  /**
   * Replaced whole with each reply. The empty object lets rendering read its fields before the
   * first one arrives.
   */
  @observableRef private accessor reply: ScorebookReply = {};
  @observable private accessor selectedTeam: ScorebookSide = 'away';
  /**
   * Observable so that a share still waiting in when wakes up as the screen goes.
   */
  @observable private accessor hasLeft = false;
  private readonly taker = new ScreenshotTaker();

  Fetch = {
    // A link may lead here before the app has heard of the game.
    Default: async () => {
      // Both requests run side by side, and if either fails no reply is stored. A game already in
      // the store needs no second request.
      const [reply, light] = await Promise.all([
        Api.Game.GetBaseballScorebook(this.gameKey),
        this.game ? null : Api.Game.GetGameLight(this.gameKey),
      ]);
      if (light) GameStore.AddGames({ games: [light.game] });
      return reply;
    },
  };

  HandleFetch: FetchHandlers<BaseballScorebookScreen> = {
    Default: (reply) => {
      this.reply = reply;
    },
  };

  Reactions = [
    {
      func: () => {
        const { awayTeamScore, homeTeamScore, display } = this.game ?? {};
        // This array is new on each run, hence the structural comparison: by identity, an
        // unrelated change to the game would count as a new score.
        return [awayTeamScore, homeTeamScore, display?.primary, display?.tertiary];
      },
      // Changes before the first load are left alone, among them the one Fetch itself causes by
      // adding the game. Afterwards, 3 to 2 becoming 4 to 2 asks again.
      action: () =>
        this.HasFetched.Default && this.Request('Default', { isRefresh: true, silentRefresh: true }),
      compareStructural: true,
    },
  ];

  override componentDidMount() {
    this.props.navigation.setOptions({
      headerSpecs: { rightIconName: 'share', onRightIconPress: this.share },
    });
  }

  @action override componentWillUnmount() {
    this.hasLeft = true;
  }

  /**
   * A link without a sport is taken as MLB.
   */
  private get gameKey() {
    const { gameId, sport = SportTypes.MLB } = this.observedProps.route.params;
    return { gameId, sport };
  }

  /** As it stands: slow mode leaves figures alone, and the card below has every at-bat. */
  @computed private get game() {
    const game = GameStore.GetGame(this.gameKey);
    return game?.isSlowmode ? new PastGame(game, game.toRecord()) : game;
  }

  private readonly selectTeam = action((side: ScorebookSide) => {
    this.selectedTeam = side;
  });

  /** A press while the card is loading waits for it. One that failed to load is shared without a picture. */
  private readonly share = oneAtATime(async () => {
    await when(() => this.hasLeft || Boolean(this.HasFetched.Default || this.FetchFailed.Default));
    const screenshotInfo = await this.taker.Take();
    const { game } = this;
    // Checked after the picture as well as in the wait, since the person may go while it is being
    // taken.
    if (this.hasLeft) return;
    if (game) await ShareService.ShareBaseballScorebook({ game, screenshotInfo });
    else ToastStore.Error();
  });

  private renderScorebook() {
    // The chosen side may be null here: the page is drawn as long as one side has a card, so the
    // toggle stays within reach.
    const { game, selectedTeam, taker } = this;
    const { venueName, scorebooks, legend } = this.reply;
    return (
      <>
        {game && (scorebooks?.away || scorebooks?.home) && (
          <BaseballScorebookPage
            game={game}
            venueName={venueName}
            selectedTeam={selectedTeam}
            taker={taker}
            scorebook={scorebooks[selectedTeam]}
            onSelectTeam={this.selectTeam}
          />
        )}
        {legend?.length && !taker.isScreenshotting ? <ScorebookLegend legend={legend} /> : null}
      </>
    );
  }

  override render() {
    return (
      <ScreenScrollView contentContainerStyle={[styles.content, WindowStore.BottomInsetPaddingWithBuffer]}>
        <Loaded load={this.Load()}>{() => this.renderScorebook()}</Loaded>
      </ScreenScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: StyleConstants.ScreenPadding },
});
