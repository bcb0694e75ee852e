/*
 * Runs one game's screen from the first request to the last push. Fetch replies and socket pushes
 * end in `content`, `details`, `market` and GameStore, and render hands those to the tabs, the
 * header and the bar. The game, the link and the replay are settled once, while the fields are
 * filled, in an order that later fields rely on. The feed view travels both ways: a choice made
 * here is shared per sport through ProductStore, and a reaction takes over a choice made
 * elsewhere.
 */
import { isEqual } from 'es-toolkit';
import { action, actionBound, computed, observableRef } from 'mobx';
import { Observer, observer } from 'mobx-react';
import { createRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GameFeed, GameKey } from '@/api/records/games';
import type { Changes, MarketRecord } from '@/api/records/predictions';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketRoomsForSocket, SocketTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { GameSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { GameStore } from '@/models/sports/GameStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { readInOrder } from '@/platform/input/readingOrder';
import { type FloatingLayer, FunFloatingEmojis } from '@/shared/emojis/FunFloatingEmojis';
import { ClientPredictionTools } from '@/shared/games/ClientPredictionTools';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';
import { TabScreenWrapper } from '@/ui/tabs/TabScreenWrapper';
import { GameInteractionControl } from './bar/GameInteractionControl';
import { FeedContent } from './feed/FeedContent';
import { chooseFeedView, type FeedView, MainFeed, rememberedFeedView } from './feed/feedViews';
import { setCommentCounts } from './feed/setCommentCounts';
import { latestPlay } from './feed/slowmode';
import { type GameLink, linkedTab, openLinkedTalk } from './gameLink';
import { GameHeader } from './header/GameHeader';
import { Replay } from './replay/Replay';
import { ReplayClock } from './replay/ReplayClock';
import { replayedGame } from './replay/replayedGame';
import { GameTabs } from './tabs/GameTabs';
import type { GameTabIds } from './tabs/gameTabList';

/** As a part of another screen it has no route, and is told of its game by props. They are read once. */
interface GameScreenProps extends Partial<Pick<ScreenProps<'Game'>, 'route'>>, Partial<GameKey>, SocketProps {
  defaultTab?: GameTabIds;
  onGameTabChange?: (id: GameTabIds) => void;
  /**
   * 0 or nothing means no replay. A number in the route wins over this one.
   */
  replayNumPlays?: number;
  replayPlayDelayMs?: number;
  ignoreReplayPlayIds?: readonly Id[];
  /** An example to look at: no live context, no bar. */
  isDisplayMode?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
}

const FavoritesRoom = SocketRoomsForSocket[SocketTypes.Game].Favorites;
const CondensedHeaderHeight = 40;

/**
 * One game, live. The screen asks and listens, and hands what it hears to its parts. Its views follow those and the
 * shared models by themselves, so a push never draws the screen.
 */
@SocketEnabled(SocketTypes.Game, GameSocketManager)
@FetchEnabled
@ContentRegistrationEnabled
@ReactionEnabled
@observer
export class GameScreen extends ScreenComponent<GameScreenProps> {
  /**
   * Props win over the route, and the cast takes for granted that one of the two gives both id and
   * sport. `content` and `replay` are built with this key, so it has to stay above them.
   */
  private readonly gameKey = {
    gameId: this.props.gameId ?? this.props.route?.params.gameId,
    sport: this.props.sport ?? this.props.route?.params.sport,
  } as GameKey;
  private readonly link: GameLink = this.props.route?.params ?? {};
  /**
   * Here the route wins over the props. It must be set before `content`, because sharedView reads
   * it while the fields are still being filled.
   */
  private readonly replayNumPlays = this.props.route?.params.replayNumPlays ?? this.props.replayNumPlays;

  private readonly content: FeedContent = new FeedContent(this, this.sharedView);
  private readonly replay = this.replayNumPlays
    ? new Replay(this.content, {
        sport: this.gameKey.sport,
        numPlays: this.replayNumPlays,
        playDelayMs: this.props.replayPlayDelayMs,
        ignoredPlayIds: this.props.ignoreReplayPlayIds,
      })
    : null;

  /** What the last reply says beside the content. */
  @observableRef private accessor details: Omit<GameFeed, 'game' | 'plays' | 'posts' | 'emojiUsages'> | null =
    null;
  /**
   * Compared by reference, so a change in place would go unnoticed; the reply, the connection's
   * first data and MarketUpdated each put another object here.
   */
  @observableRef private accessor market: Changes<MarketRecord> | null = null;
  @observableRef private accessor wrapper: TabScreenWrapper<typeof GameTabs> | null = null;

  /**
   * Not observable: startOn may change it before the tabs exist, and the write to `details` that
   * follows brings the drawing that uses it.
   */
  private defaultTab = this.props.defaultTab ?? linkedTab(this.link);
  /** Whether the view that is awaited was chosen on this screen, and not on another of the sport. */
  private isOwnChoice = false;
  private readonly tabs = createRef<GameTabs>();
  private readonly screenShotRef = createRef<ViewInstance>();
  private readonly floatingEmojis = { ref: createRef<FloatingLayer>(), style: styles.floatingEmojis };

  @computed private get game() {
    const game = GameStore.GetGame(this.gameKey);
    return game && this.replay ? replayedGame(game, this.replay) : game;
  }

  /** All games of a sport are seen in one view. A replay keeps out of that. */
  private get sharedView(): FeedView {
    return this.replayNumPlays ? MainFeed : rememberedFeedView(this.gameKey.sport);
  }

  /**
   * Each key pairs with the HandleFetch entry of the same name. Default reads `content.view` only
   * after Await, so the query carries the view that is awaited.
   */
  Fetch = {
    Default: () => {
      this.content.Await();
      return Api.Game.GetGameFeed({ ...this.gameKey, ...this.content.view });
    },
    AllPlays: () => {
      this.content.AwaitRest();
      return Api.Game.GetGameFeed({ ...this.gameKey, ...MainFeed });
    },
    Posts: () => Api.Game.GetPostsForGame(this.gameKey),
  };

  HandleFetch: FetchHandlers<GameScreen> = {
    Default: ({ game, plays, posts, emojiUsages, ...details }) => {
      // Goes first, because Start below reads the slow mode timestamp from the store.
      if (game && !details.ignoreGameData) GameStore.AddGames({ games: [game] });
      this.content.TakeReply({ plays, posts, emojiUsages });
      if (!this.details && !this.replay && details.defaultGameTab)
        this.startOn(details.defaultGameTab as GameTabIds);
      // Set only after the test above, which takes empty `details` as the sign of the first reply.
      // Set earlier, it would keep the server's tab from ever being used; without the test, a
      // refresh could pull the user back to that tab.
      this.details = details;
      this.market = details.market ?? null;
      this.replay?.Start(GameStore.GetGame(this.gameKey)?.slowmodeTimestamp);
    },
    AllPlays: (reply) => this.content.TakeRest(reply),
    Posts: (reply) => this.content.TakePosts(reply),
  };

  HandleFetchError: FetchErrorHandlers<GameScreen> = {
    Default: (error) => {
      // Before the first load there is nothing to go back to, and render shows LoadFailed. Later
      // failures give up the awaited view and tell of it in a toast.
      if (!this.Load().HasLoaded) return;
      this.content.GiveUp();
      // If those that only follow took the choice back too, two screens could undo each other for ever.
      if (this.isOwnChoice) this.shareView(this.content.view);
      ToastStore.Error({ error });
    },
  };

  get Params() {
    const { view, plays } = this.content;
    const lastFetched = Boolean(this.HasFetched.Default);
    return { ...this.gameKey, ...view, lastPlayId: latestPlay(plays)?.id, lastFetched };
  }

  SocketHandlers: SocketHandlers<'Game'> = {
    InitialData: ({ plays, market }, isAfterGap) => {
      if (!this.HasFetched.Default) return;
      this.content.CatchUp(plays);
      if (isAfterGap) this.catchUpOnOthers();
      // None means that there is none any more: the game has ended while the connection was down.
      if (market !== undefined) this.market = market;
    },
    Updated: ({ plays }) => this.content.AddPlays(plays),
    UpdatedFavoritePlays: ({ plays }) => this.content.AddFavoritePlays(plays),
    PostAdded: ({ post }) => {
      if (!isSameId(post.userId, AuthStore.UserId)) this.content.AddPost(post);
    },
    InteractionCountsUpdated: ({ entities }) => setCommentCounts(entities, GameStore.GetGame(this.gameKey)),
    // In the feed they pop on their own rows.
    EmojiCountsUpdated: ({ plays, posts }) => {
      // `=== false` lets a screen without a replay pass, where the value is undefined; a replay
      // that is not over stops here.
      if (this.game?.isSlowmode || this.replay?.isOver === false) return;
      // One push floats at most one emoji: the first play's, or else the first post's. Plays with
      // a and b and a post with c give a.
      const emojiId = plays?.[0]?.emojiId ?? posts?.[0]?.emojiId;
      if (emojiId && this.tabs.current?.Tab !== 'Default') this.floatingEmojis.ref.current?.add({ emojiId });
    },
    MarketUpdated: ({ market }) => {
      const existing = this.market?.outcomes;
      const outcomes = ClientPredictionTools.MergeOutcomes({ existing, updated: market.outcomes });
      // Fields in the push win, the others stay, and the merged outcomes go last to replace the
      // push's own list. If 'Winner' gets a push with isLocked true and no label, it is locked and
      // still called 'Winner'. With no market yet, spreading null adds nothing.
      this.market = { ...this.market, ...market, outcomes };
    },
  };

  /** On what the connection's first data does not have. */
  private catchUpOnOthers() {
    void this.Request('Posts');
    // The reaction on needsAllPlays fires on a change only, so it does not repeat a request that
    // failed while the need stayed.
    if (this.FetchFailed.AllPlays) void this.Request('AllPlays');
    if (this.content.wantsFavorites) void this.Request('Default', { isRefresh: true, silentRefresh: true });
  }

  /** Slow mode reads the score from the plays, and the view in which the game was opened may have only the best. */
  @computed private get needsAllPlays() {
    return Boolean(this.game?.isSlowmode) && !this.content.allPlays;
  }

  /**
   * Those without fireImmediately report later changes only: `content` was built with the shared
   * view, and componentDidMount joins the favorites room. An equal view in a new object does not
   * count as a change.
   */
  readonly Reactions = [
    {
      func: () => this.needsAllPlays,
      action: (isNeeded: boolean) => isNeeded && this.Request('AllPlays'),
      fireImmediately: true,
    },
    { func: () => this.sharedView, action: this.followView, compareStructural: true },
    { func: () => this.content.wantsFavorites, action: this._handleFavoritesSocket },
  ];

  override componentDidMount() {
    if (this.content.wantsFavorites) this._handleJoinRoom(FavoritesRoom);
    // A link to a tab opens no talk and registers no game. Unmounting tests the same link, which
    // keeps registering and unregistering paired.
    if (linkedTab(this.link)) return;
    openLinkedTalk(this.link, this.gameKey);
    ProductStore.RegisterGameInfo(this.gameKey);
  }

  override componentWillUnmount() {
    if (!linkedTab(this.link)) ProductStore.UnregisterGameInfo(this.gameKey);
  }

  /** The server's choice of a tab holds over all but a link to the tracker. */
  private startOn(tab: GameTabIds) {
    if (linkedTab(this.link) === 'PositionGraph') return;
    // Until the tabs are mounted, the choice can only be kept for their first drawing. After that
    // they are switched directly, and only to a different tab.
    const tabs = this.tabs.current;
    if (!tabs) this.defaultTab = tab;
    else if (tabs.Tab !== tab) tabs._handleTabChange(tab);
  }

  private readonly _handleSelectGameFeedView = async () => {
    const view = await chooseFeedView(this.content.view, this.details?.availableGameFeedViews);
    if (!view) return;
    // Changing comes before sharing. When the shared view then changes, `content` already awaits
    // it, so followView finds it equal and neither asks again nor turns isOwnChoice to false.
    this._handleFeedViewChange(view, { isOwnChoice: true });
    this.shareView(view);
  };

  @actionBound private followView(view: FeedView) {
    if (!isEqual(view, this.content.view)) this._handleFeedViewChange(view, { isOwnChoice: false });
  }

  @action private _handleFeedViewChange(view: FeedView, { isOwnChoice }: { isOwnChoice: boolean }) {
    this.isOwnChoice = isOwnChoice;
    this.tabs.current?.ResetTab('Default');
    // Must come before Request, since Fetch.Default calls Await without a view and then sends
    // `content.view`.
    this.content.Await(view);
    this.Request();
  }

  private shareView(view: FeedView) {
    ProductStore.SetLastGameFeedView({ sport: this.gameKey.sport, ...view });
  }

  @actionBound private _handleFavoritesSocket(isWanted: boolean) {
    if (isWanted) this._handleJoinRoom(FavoritesRoom);
    else this._handleLeaveRoom(FavoritesRoom);
  }

  @actionBound private _handlePostDeleted(postId: Id) {
    ToastStore.Success({ message: 'Post deleted' });
    this.content.RemovePost(postId);
  }

  /**
   * A callback and not createRef, since the wrapper has to land in an observable for the header to
   * get it. Being bound, it stays one function, so React does not detach and attach it at each
   * drawing.
   */
  @actionBound private handleWrapperRef(wrapper: TabScreenWrapper<typeof GameTabs> | null) {
    this.wrapper = wrapper;
  }

  /**
   * Passing the function leaves the reading to its callers, so a new price draws them and not this
   * screen. It must stay one function, as the bar's memo depends on it.
   */
  private readonly getMarket = () => this.market;

  private readonly renderBar = () => (
    <GameInteractionControl
      {...this.gameKey}
      game={this.game}
      getMarket={this.getMarket}
      liveActivityEnabled={Boolean(this.details?.liveActivityEnabled)}
      eventInfo={this.details?.eventInfo}
      screenShotRef={this.screenShotRef}
    />
  );

  override render() {
    const { isDisplayMode } = this.props;
    const { game, details, content, replay } = this;
    const load = this.Load();
    // Stands in for the whole screen while a default tab waits for its game, and is handed to the
    // wrapper for the time before the load is done.
    const placeholder = load.HasFailed ? <LoadFailed load={load} /> : <Spinner useDefaultSpacing />;
    // Which tabs there are depends on the game.
    if (!game && this.defaultTab) return placeholder;
    return (
      <View style={styles.screen}>
        <TabScreenWrapper
          ref={this.handleWrapperRef}
          headerMinHeight={CondensedHeaderHeight}
          tabsComponent={GameTabs}
          onGetTabsRef={this.tabs}
          hasLoaded={load.HasLoaded}
          placeholder={placeholder}
          defaultTab={this.defaultTab}
          onTabChange={this.props.onGameTabChange}
          tabSelectorComponent={FunFloatingEmojis}
          tabSelectorComponentProps={this.floatingEmojis}
          {...this.gameKey}
          game={game}
          content={content}
          replay={replay}
          navigation={this.props.navigation}
          isOffStage={this.props.isOffStage}
          players={details?.players}
          hasMarket={details?.hasMarket}
          boxScoreCategoryTabs={details?.boxScoreCategoryTabs}
          numLatestPlays={details?.numLatestPlays}
          alwysShowValue={details?.alwysShowValue}
          upsellPacks={details?.upsellPacks}
          onSelectGameFeedView={this._handleSelectGameFeedView}
          onDeleteFeedPost={this._handlePostDeleted}
        >
          <GameHeader
            game={game}
            sport={this.gameKey.sport}
            content={content}
            wrapper={this.wrapper}
            alertMessage={details?.alertMessage}
            isDisplayMode={isDisplayMode}
            style={this.props.headerStyle}
            boxRef={this.screenShotRef}
          />
        </TabScreenWrapper>
        {replay && <ReplayClock replay={replay} />}
        {load.HasLoaded && !isDisplayMode && !replay && <Observer>{this.renderBar}</Observer>}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, ...readInOrder },
  floatingEmojis: { left: 24, bottom: 16 },
});
