/*
 * Puts one play on a page: header, metadata, a display for its sport, the server's extras and the
 * comment section around them. A model already in the store can be drawn at once. The Default
 * fetch then sets the model, the remaining page fields and the raffle state, and socket messages
 * change the same observable fields later, so render follows both. Raffle news and advanced stats
 * pass through `tell`, which leaves their timing to the play model when there is one. A play that
 * is still ahead of the user's delay replaces the whole page with a notice.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { CardRaffle, RaffleWinners } from '@/api/records/cards';
import type { PlayPage } from '@/api/records/playPage';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { ActivityEntities, SocketTypes, SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { PlaySocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { WindowStore } from '@/core/stores/WindowStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { GamePacksControl } from '@/shared/cards/packs/GamePacksControl';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';
import { ScreenFireDisplay } from '@/shared/performances/ScreenFireDisplay';
import { ContentDisplayExtra } from '@/shared/plays/ContentDisplayExtra';
import { PlayInteractionRow } from '@/shared/plays/PlayInteractionRow';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { ShareService } from '@/shared/sharing/ShareService';
import { AnimationTools } from '@/ui/AnimationTools';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Loaded } from '@/ui/feedback/Loaded';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PlayAdvancedStats } from './PlayAdvancedStats';
import { PlayScreenHeader } from './PlayScreenHeader';
import { PlayTags } from './PlayTags';
import { PlayCardRaffle } from './raffle/PlayCardRaffle';
import { contextDisplays, expandedDisplays } from './sportDisplays';

/** One play with all there is to it, above its comments. What a feed already holds of it shows at once. */
@SocketEnabled(SocketTypes.Play, PlaySocketManager)
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class PlayScreen extends ScreenComponent<ScreenProps<'Play'>> {
  /**
   * Null until the fetch has answered. Read it through the `play` getter, which can fall back to
   * the store.
   */
  @observableRef private accessor _play: PlayModel | null = null;
  /**
   * The fetch's answer without the four parts that are kept elsewhere. It starts as an empty
   * object, so that reads such as `page.pulse` give undefined before the answer rather than throw.
   */
  @observableRef private accessor page: Omit<
    PlayPage,
    'play' | 'emojiUsages' | 'cardRaffle' | 'advancedStats'
  > = {};
  @observableRef private accessor advancedStats: PlayPage['advancedStats'] = undefined;
  @observableRef private accessor flashEmojiId: string | null = null;
  @observableRef private accessor cardRaffle: CardRaffle | null = null;
  /**
   * The next three fields belong to the raffle in `cardRaffle` and are reset together by
   * `forgetRaffle`. Whatever is added for a single raffle has to be reset there too.
   */
  @observableRef private accessor raffleWinnersInfo: RaffleWinners | null = null;
  @observableRef private accessor raffleEntryCount: number | null = null;
  @observableRef private accessor isRaffleHidden = false;
  /**
   * Serves as the React key of the raffle card. Counting it up mounts a fresh card, so nothing
   * that the old one held locally carries over to the next raffle.
   */
  @observableRef private accessor raffleKey = 0;

  /**
   * Read once when the screen is created. A later change of the route's params does not move this
   * instance to another play.
   */
  private readonly playId = this.props.route.params.playId;
  private readonly taker = new ScreenshotTaker();
  private readonly comments = createRef<EntityCommentsWrapper>();

  /**
   * The fetched model comes first, then whatever the store has under this id. Both may be missing,
   * so callers have to reckon with null.
   */
  private get play() {
    return this._play ?? PlayStore.Get(this.playId);
  }

  Fetch = {
    // The type is worked out when the request is made, so a reload follows the setting as it
    // stands then.
    Default: () =>
      Api.Play.GetPlay({
        playId: this.playId,
        type: AuthStore.ShowAdvancedVideoLinks ? 'advanced' : 'basic',
      }),
  };

  HandleFetch: FetchHandlers<PlayScreen> = {
    // A missing raffle becomes null here, to match the field. What the pattern does not name ends
    // up in `page`, so a new field of the answer arrives there without further work.
    Default: ({ play, emojiUsages, cardRaffle = null, advancedStats, ...page }) => {
      this.page = page;
      AnimationTools.LayoutDefault();
      const registrationId = this.ContentRegistrationId;
      // The store takes and returns lists, hence the list of one and the destructured first item.
      // This has to come before `tell`, which would otherwise find no model on a first visit and
      // run the news at once.
      [this._play] = PlayStore.Process({ registrationId, items: [play], emojiUsages });
      // The user's own round scores are kept by play id outside the model, where
      // UFCScoreVoteDisplay looks them up. An answer without expanded info clears the entry.
      if (play.sport === SportTypes.UFC) PlayStore.ownScores[play.id] = play.expandedInfo ?? undefined;
      this.tell(() => {
        // The old raffle is compared with the new one before it is replaced. With the same
        // `endsAt`, winners and entry count that came over the socket survive a refresh; with a
        // different one they are dropped and the card starts anew.
        this.advancedStats = advancedStats;
        // Another one may have started while the page was covered and did not listen.
        if (this.cardRaffle && cardRaffle && cardRaffle.endsAt !== this.cardRaffle.endsAt)
          this.forgetRaffle();
        this.cardRaffle = cardRaffle;
      });
    },
  };

  /**
   * The route's params double as the socket's, so what the subscription needs must be in the
   * route.
   */
  get Params(): SocketParams<'Play'> {
    return this.props.route.params;
  }

  SocketHandlers: SocketHandlers<'Play'> = {
    PlayUpdated: ({ play }) => {
      // A layout animation is asked for just when the update brings expanded info, and before the
      // model changes.
      if (play.expandedInfo) AnimationTools.LayoutDefault();
      // Goes through the getter, so a model from the store is updated even before the fetch has
      // answered.
      this.play?.update(play);
    },
    RaffleStarted: ({ cardRaffle }) =>
      this.tell(() => {
        // Clears the last raffle's winners, count and hidden state, which would otherwise show on
        // the new card.
        this.forgetRaffle();
        this.cardRaffle = cardRaffle;
      }),
    RaffleEntryUpdated: ({ totalEntryCount }) =>
      this.tell(() => {
        this.raffleEntryCount = totalEntryCount;
      }),
    RaffleEnded: ({ winnersInfo }) =>
      this.tell(() => {
        // Without winners there is nothing to announce and the card goes away. It stays hidden
        // until `forgetRaffle` runs for another raffle.
        if (winnersInfo) this.raffleWinnersInfo = winnersInfo;
        else this.isRaffleHidden = true;
      }),
    PulseUpdated: ({ pulse }) => {
      // A new object is needed: the field is observed by reference, so setting `pulse` on the old
      // one would not cause a render.
      this.page = { ...this.page, pulse };
    },
    // Uses the fetched model alone, so votes that come in before the first answer are not applied.
    UFCScoresUpdated: ({ ufcScoreVotes }) => this._play?.UpdateRoundVotes(ufcScoreVotes),
  };

  /** What comes with a play says how it ended, and is no earlier told than that. */
  private tell(news: () => void) {
    // With a model, `Tell` decides when the callback runs, so code after a call to `tell` must not
    // count on the news being in place. Without a model there is nothing to wait for and it runs
    // immediately.
    if (this.play) this.play.Tell(news);
    else news();
  }

  private forgetRaffle() {
    this.raffleWinnersInfo = null;
    this.raffleEntryCount = null;
    this.isRaffleHidden = false;
    this.raffleKey += 1;
  }

  private readonly refresh = () => this.Request('Default', { isRefresh: true });
  /**
   * Used after tags were added. Unlike `refresh`, it does not mark the request as a refresh.
   */
  private readonly reload = () => this.Request('Default');
  private readonly focusComments = () => this.comments.current?.focus();
  private readonly endFlash = () => this.flash(null);

  /**
   * An id starts the emoji over the header, null takes it away. It is wrapped in an action because
   * it is passed on as a callback and changes observed state from there.
   */
  private readonly flash = action((emojiId: string | null) => {
    this.flashEmojiId = emojiId;
  });

  private readonly share = async () => {
    // The picture is taken first, and the play is read after the wait. While the taker is at work,
    // `isScreenshotting` shows the branding and removes the header's buttons and the adding of
    // tags.
    const screenshotInfo = await this.taker.Take();
    if (this.play) await ShareService.SharePlay({ play: this.play, screenshotInfo });
  };

  /** What stands under the header in the picture of a share. */
  private renderMetadata(play: PlayModel) {
    const { taker, page } = this;
    // Impression count, screenshot branding and the baseball hit wait for this, since a model from
    // the store may be there before the page's own answer.
    const hasLoaded = this.Load().HasLoaded;
    const { isOnFire, isBlazing, extra, hideDisplayExtra } = play.display;
    // A sport without an entry gets no context display. The one found is given the window's width
    // less the padding on both sides, for example 390 - 2 * 16 = 358 with a padding of 16. It sits
    // in its own error boundary, so a failure while it renders does not take the page down.
    const Context = contextDisplays[play.sport];
    return (
      <View>
        {isOnFire && <ScreenFireDisplay isBlazing={isBlazing} />}
        <PlayInteractionRow
          play={play}
          showComments={false}
          cardCount={play.cardCount}
          showVault={AppConfig.IsWeb}
          onRetrieveScreenshot={taker.Take}
          onEmojiAdded={this.flash}
          onNavigate={this.focusComments}
          showBranding={taker.isScreenshotting}
          showBrandingInScreenshots={hasLoaded}
          isDynamic
          isPadded
        />
        <ImpressionCount
          timestamp={play.kivoCreatedAt}
          impressionCount={play.impressionCount}
          showImpressionCount={hasLoaded}
          isReplay={this.props.route.params.isReplay}
          style={styles.line}
        />
        {Context && play.additionalInfo && (
          <ErrorBoundary>
            <View style={styles.line}>
              <Context
                play={play}
                isInteractive
                isBuildUpItemClickable
                viewWidth={WindowStore.Width - 2 * StyleConstants.ScreenPadding}
                fieldHorizontalMargin={0}
                stadiumCacheKey={page.stadiumCacheKey}
                hasPlayFetched={hasLoaded}
              />
            </View>
          </ErrorBoundary>
        )}
        <PlayTags
          play={play}
          canAddTags={!taker.isScreenshotting && Boolean(page.controlInfo?.canAddTagsForSport)}
          onAdded={this.reload}
        />
        {extra?.length && !hideDisplayExtra ? (
          <ContentDisplayExtra extra={extra} style={styles.line} />
        ) : null}
      </View>
    );
  }

  /** What only the server switches on. Some of it is the user's own, so it goes with the account. */
  private renderExtras(play: PlayModel) {
    // Raffle and advanced stats wait until the play is complete, even when their data is already
    // here.
    const { cardRaffle, advancedStats, playId } = this;
    // Packs are tied to a game, so a play without a `gameId` shows none.
    const { upsellPacks } = this.page;
    return (
      <>
        {upsellPacks && play.gameId ? (
          <GamePacksControl header="Game pack" gameId={play.gameId} sport={play.sport} />
        ) : null}
        {cardRaffle && play.isComplete && !this.isRaffleHidden && (
          <PlayCardRaffle
            key={this.raffleKey}
            cardRaffle={cardRaffle}
            playId={playId}
            totalEntryCount={this.raffleEntryCount}
            winnersInfo={this.raffleWinnersInfo}
            onNotEntered={() => this.Request()}
          />
        )}
        {advancedStats && play.isComplete && <PlayAdvancedStats play={play} advancedStats={advancedStats} />}
      </>
    );
  }

  override render() {
    const { play, taker } = this;
    const { navigation, route } = this.props;
    // Returns before the comments wrapper is built, so neither the comments nor the share listener
    // is mounted for such a play.
    if (play?.isAhead) {
      return (
        <EmptyState
          displayIcon="turtle"
          displayPhrase="Slowmode"
          displayInstructions="This play shows here once your delay has passed"
        />
      );
    }
    // Needs both expanded info and an entry for the sport. Its element is keyed by the user's id,
    // so a change of account mounts it afresh.
    const Expanded = play?.expandedInfo && expandedDisplays[play.sport];
    // The header is drawn without a play while loading, as an empty frame, and is left out once
    // loading has failed with no play to show. When there is a play, the `Loaded` below gets a
    // null placeholder, because the page already has content.
    return (
      <EntityCommentsWrapper
        ref={this.comments}
        entityType={ActivityEntities.Play}
        entityId={this.playId}
        content={play}
        params={route.params}
        isReplay={route.params.isReplay}
        pulse={this.page.pulse}
        onRefresh={this.refresh}
        navigation={navigation}
      >
        <CapturedView taker={taker} testID="sharedPlay">
          {(play || !this.Load().HasFailed) && (
            <PlayScreenHeader
              play={play}
              flashEmojiId={this.flashEmojiId}
              onFlashEmojiComplete={this.endFlash}
              isScreenshotting={taker.isScreenshotting}
            />
          )}
          {play && this.renderMetadata(play)}
        </CapturedView>
        {play && Expanded && <Expanded key={AuthStore.UserId} play={play} />}
        <Loaded load={this.Load()} placeholder={play ? null : undefined}>
          {() => play && this.renderExtras(play)}
        </Loaded>
        <ShareRequestListener
          entityType={ActivityEntities.Play}
          entityId={this.playId}
          load={this.Load()}
          onShare={this.share}
        />
      </EntityCommentsWrapper>
    );
  }
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: StyleConstants.ScreenPadding, paddingBottom: 8 },
});
