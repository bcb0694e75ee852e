/*
 * Draws the bar at the foot of a game and opens the modals behind its buttons. Whether a market is
 * open decides the layout: without one, a wide polls button stands beside wide chat and settings
 * buttons; with one, those two turn round and the outcomes take the width between them. The bar
 * follows only that yes or no, while OutcomeButtons reads the prices through the same `getMarket`.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { type RefObject, useContext, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import type { GameEventInfo } from '@/api/records/gameDetails';
import type { GameKey } from '@/api/records/games';
import type { Changes, MarketRecord } from '@/api/records/predictions';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { WindowStore } from '@/core/stores/WindowStore';
import type { GameModel } from '@/models/sports/GameModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { readFirst } from '@/platform/input/readingOrder';
import { DeviceScreenshotService } from '@/shared/sharing/DeviceScreenshotService';
import { ShareService } from '@/shared/sharing/ShareService';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { BarButton } from './BarButton';
import { GameBannerDisplay } from './GameBannerDisplay';
import { OutcomeButtons } from './OutcomeButtons';

interface GameInteractionControlProps extends GameKey {
  /**
   * While it is null, a spinner takes the place of the buttons.
   */
  game: GameModel | null;
  /** Reads an observable. Its prices change all the time, and only their own buttons are to be drawn for that. */
  getMarket: () => Changes<MarketRecord> | null;
  liveActivityEnabled: boolean;
  eventInfo?: GameEventInfo | null;
  /** The picture of a game that is shared. */
  screenShotRef: RefObject<ViewInstance | null>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Two points to each side fill the row's gap of 4 exactly: 2 from one button and 2 from its
 * neighbor, with no overlap.
 */
const PollsHitSlop = { top: 8, left: 2, bottom: 16, right: 2 };
const CommentsHitSlop = { ...PollsHitSlop, left: 16 };
/**
 * Settings is the last button in the row, so it can reach further out to the right.
 */
const SettingsHitSlop = { ...PollsHitSlop, right: 16 };

/** The bar over the foot of a game: the way to its polls or its market, its chat and its settings. */
export const GameInteractionControl = observer(function GameInteractionControl(
  props: GameInteractionControlProps,
) {
  const { gameId, sport, game, getMarket, liveActivityEnabled, eventInfo, screenShotRef, style } = props;
  const { background, gray0Border } = useContext(ThemeContext);
  // Prices would tell who is behind in slow mode what happens next.
  const canPredict =
    game && !game.isSlowmode && AuthStore.PredictionsEnabled && StatsStore.PredictionsEnabled;
  // It is settled when the game ends, also under the eyes of whoever has the page open.
  const isOpen = useMemo(
    () => computed(() => Boolean(getMarket()?.outcomes && !getMarket()?.isSettled)),
    [getMarket],
  );
  // The computed value passes on only a change between open and not open: a price going from 60%
  // to 61% leaves it true and the bar undrawn. If the user can't predict, it is not read at all,
  // so the market cannot redraw the bar either.
  const hasMarket = Boolean(canPredict && isOpen.get());

  const openSettings = async () => {
    // The modal gets the state of the moment it opens. Its answer matters only if it is confirmed
    // with 'share'; any other answer ends here.
    const answer = await ModalStore.Modals.GameSettings({ gameId, sport, hasMarket, liveActivityEnabled });
    if (!game || !answer.confirmed || answer.value !== 'share') return;
    // Taken after the modal has answered, and awaited, because the share needs the finished
    // picture.
    const screenshotInfo = await DeviceScreenshotService.CaptureRefScreenshot(screenShotRef);
    await ShareService.ShareGame({ game, screenshotInfo });
  };

  // The bottom padding is the window's inset, or 8 where that is 0: an inset of 34 gives 34. The
  // veil is a layer of its own, so its opacity of 0.9 does not fade the buttons.
  return (
    <View
      testID="game-bar"
      style={[styles.bar, gray0Border, { paddingBottom: WindowStore.insets.bottom || 8 }, style]}
    >
      <View style={[StyleSheet.absoluteFill, styles.veil, background]} />
      {eventInfo ? <GameBannerDisplay info={eventInfo} /> : <View style={styles.space} />}
      {game ? (
        <View style={[styles.row, AppConfig.IsWeb && styles.webRow]}>
          {!hasMarket && (
            <BarButton
              icon="poll"
              aria-label="Polls"
              hitSlop={PollsHitSlop}
              onPress={() => ModalStore.Modals.GameCompete({ gameId, sport })}
            />
          )}
          <BarButton
            icon="comment"
            aria-label="Game chat"
            isRound={hasMarket}
            hitSlop={CommentsHitSlop}
            onPress={() => ModalStore.Modals.GameChat({ gameId, sport })}
          />
          {hasMarket && <OutcomeButtons getMarket={getMarket} />}
          <BarButton
            icon={game.isSlowmode ? 'turtle' : 'cog'}
            aria-label="Game settings"
            isRound={hasMarket}
            hitSlop={SettingsHitSlop}
            onPress={openSettings}
          />
        </View>
      ) : (
        <Spinner style={styles.spinner} />
      )}
    </View>
  );
});

/**
 * The bar lies over the content and takes no room in the layout, so the content below has to leave
 * space for it, as clearOfBar does for the tabs.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 100, borderTopWidth: 1, ...readFirst },
  veil: { opacity: 0.9 },
  space: { height: 8 },
  row: { ...StyleConstants.Row, height: 40, gap: 4, paddingHorizontal: 4 },
  webRow: { gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  spinner: { height: 40 },
});
