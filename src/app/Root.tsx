import { NavigationBar } from 'expo-navigation-bar';
import { when } from 'mobx';
import { observer } from 'mobx-react';
import { useDeferredValue, useEffect } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppConfig } from '@/core/AppConfig';
import { ApplePaymentService } from '@/core/ApplePaymentService';
import { AppBlurHandler, AppFocusHandler } from '@/core/AppStateHandler';
import { AuthStore } from '@/core/accounts/AuthStore';
import { LiveActivityServiceClient } from '@/core/LiveActivityServiceClient';
import { PlatformInfo } from '@/core/PlatformInfo';
import { presentTurn, shownTurn } from '@/core/screens/AccountFollower';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { UserMetricsStore } from '@/core/stores/UserMetricsStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { HomeStart } from '@/features/home';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { LinkingService } from '@/navigation/links/LinkingService';
import { NotificationHandlingService } from '@/navigation/links/NotificationHandlingService';
import { Navigation } from '@/navigation/Navigation';
import { NavigationContainer } from '@/navigation/NavigationContainer';
import { closingRoutes } from '@/navigation/stack/useClosing';
import { hideSplashScreen } from '@/platform/app/splashScreen';
import { listenToEscape } from '@/platform/input/escapeKey';
import { VoiceOver } from '@/platform/input/rowActions';
import { clipped } from '@/platform/views/clipped';
import { CaptureNotice } from '@/shared/sharing/CaptureNotice';
import { AnimationTools } from '@/ui/AnimationTools';
import { EntityContext } from '@/ui/EntityContext';
import { AppErrorButton } from '@/ui/feedback/AppErrorButton';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Toasts } from '@/ui/feedback/Toasts';
import { TimeContext } from '@/ui/TimeContext';
import { Themed } from '@/ui/theme/Themed';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { startsInGallery } from './development/galleryRoute';
import { followDelayedGames } from './followDelayedGames';
import { RootStack } from './RootStack';
import { UserManager } from './UserManager';
import { UserOnboarding } from './UserOnboarding';

/** After this long away, the home tab starts afresh. */
const HomeExpiryMs = 31 * 60_000;

let lastAccessedAt: number | null = null;

function handleBlur() {
  // Some platforms report "inactive" once more on the way back in: the first blur counts.
  lastAccessedAt ??= Date.now();
}

function handleFocus() {
  if (lastAccessedAt !== null && Date.now() - lastAccessedAt >= HomeExpiryMs) HomeStore.BumpHomeKey();
  lastAccessedAt = null;
  LiveActivityServiceClient.HandleAppFocus();
}

/**
 * Drawn earlier, the app would flash in a theme that nobody chose and with scores that slow mode holds back, and its
 * screens would load as nobody.
 */
const isLoaded = () => [ThemeStore, AuthStore, SlowmodeStore].every(({ Initialized }) => Initialized);

/** Taken away before the app is drawn, the splash screen would leave a blank one. */
async function showApp() {
  await AnimationTools.WaitForFrames();
  hideSplashScreen();
}

/** Starts the app-wide services. None of them is waited for. */
function startServices() {
  const stopWaiting = when(isLoaded, showApp);
  const isLinkKnown = LinkingService.Initialize();
  NotificationHandlingService.Initialize();
  AnimationTools.Initialize();
  const stopLiveActivities = LiveActivityServiceClient.Initialize();
  AppFocusHandler.Register(handleFocus);
  AppBlurHandler.Register(handleBlur);
  UserMetricsStore.Initialize();
  if (!startsInGallery) {
    AuthStore.CheckInitialVisit();
    isLinkKnown.then(HomeStart.Begin);
  }
  const stopFollowing = AuthStore.FollowOtherTabs();
  const stopFollowingGames = followDelayedGames();
  if (AppConfig.IsTest) ToastStore.Info({ message: 'Test Environment Enabled' });
  if (PlatformInfo.IsIOS) ApplePaymentService.Initialize();
  const stopEscape = listenToEscape(() => Navigation.Dismiss());
  return () => {
    stopWaiting();
    stopLiveActivities();
    stopFollowing();
    stopFollowingGames();
    stopEscape();
    AppFocusHandler.Unregister(handleFocus);
    AppBlurHandler.Unregister(handleBlur);
    if (PlatformInfo.IsIOS) ApplePaymentService.Breakdown();
  };
}

/** Without colours of their own: their icons stand on what the app shows there. */
const SystemBars = observer(() => {
  const { IsLight } = ThemeStore;
  return (
    <>
      <StatusBar
        barStyle={IsLight && !Navigation.LightStatusRouteActive ? 'dark-content' : 'light-content'}
      />
      {/* Android's, which would otherwise follow the system's theme. */}
      <NavigationBar style={IsLight ? 'dark' : 'light'} />
    </>
  );
});

/** For the signed-in user; another account gets another one. Its connection opens after the first games. */
const ActiveUserManager = observer(() =>
  EmojiStore.Initialized && AuthStore.UserId ? (
    <UserManager key={AuthStore.UserId} userId={AuthStore.UserId} isOffStage={HomeStart.IsAwaited} />
  ) : null,
);

/** Says whose pages are shown. React draws a deferred value last, after all that a switch changes. */
const ShownAccount = observer(() => {
  const turn = useDeferredValue(presentTurn());
  useEffect(
    () =>
      when(
        () => closingRoutes.size === 0,
        () => shownTurn.set(turn),
      ),
    [turn],
  );
  return null;
});

const OnboardingOverlay = observer(() => (ProductStore.IsOnboarding ? <UserOnboarding /> : null));

const App = () => (
  <NavigationContainer>
    <SystemBars />
    <RootStack />
    <Toasts />
    <CaptureNotice />
    <OnboardingOverlay />
    <ShownAccount />
  </NavigationContainer>
);

const Restart = observer(() => (
  <Themed>
    <View testID="restart" style={[styles.restart, ThemeStore.Backgrounds.Background]}>
      <AppErrorButton />
    </View>
  </Themed>
));

export const Root = observer(function Root() {
  useEffect(startServices, []);
  if (!isLoaded()) return null;
  return (
    <>
      <ErrorBoundary fallback={<Restart />}>
        <Page />
      </ErrorBoundary>
      {/* Apart from the views: when they fail on what is stored, it brings the data that mends the next start. */}
      <ErrorBoundary>
        <ActiveUserManager />
      </ErrorBoundary>
    </>
  );
});

const Page = observer(function Page() {
  const page = useWindowDimensions();
  // Wide pages show the app as a column.
  const isColumn = WindowStore.Width < page.width;
  return (
    <GestureHandlerRootView style={[styles.root, ThemeStore.Backgrounds.Background]}>
      <SafeAreaProvider>
        <EntityContext value={AuthStore.EntityContextInfo}>
          <Themed>
            <TimeContext value={TimeStore.ContextInfo}>
              <View
                // VoiceOver's two fingers that draw a Z do what Escape does.
                onAccessibilityEscape={() => Navigation.Dismiss()}
                style={[
                  styles.column,
                  !AppConfig.IsWeb && styles.phone,
                  isColumn && [styles.edges, WindowStore.WidthStyle, ThemeStore.Borders.Gray0],
                ]}
              >
                <VoiceOver>
                  <App />
                </VoiceOver>
              </View>
              <InsetsReader />
            </TimeContext>
          </Themed>
        </EntityContext>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
});

/** Hands the insets on once they are drawn: while drawing, no store may change. */
function InsetsReader() {
  const insets = useSafeAreaInsets();
  useEffect(() => {
    WindowStore.SetInsets(insets);
  }, [insets]);
  return null;
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  column: { flex: 1, alignSelf: 'center', width: '100%', ...clipped },
  /** Where a browser shows the phone app, a mouse is a finger: its swipes select no text. */
  phone: { userSelect: 'none' } as ViewStyle,
  /** Outside the column, whose width the screens fill. */
  edges: { boxSizing: 'content-box', borderLeftWidth: 1, borderRightWidth: 1 },
  restart: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
