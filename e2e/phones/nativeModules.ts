/*
 * Plays the native side that React Native, Expo and their libraries call, so that the app runs
 * without a phone. React Native's modules are found by name through a global lookup, and Expo's
 * are put into its global registry as event emitters, so that tests can send events through them.
 * Most members do nothing or resolve to a fixed value; storage, secrets and the ends of animations
 * are really kept. The tables are exported and can be changed, which lets a test replace a member
 * before the app calls it.
 */
import { animatedEvents, RNGestureHandlerModule } from './fingers';
import { NativeDOMCxx, window } from './nativeViews';
import { ExpoFetchModule, WebSocketModule } from './network';

const nothing = () => {};
/**
 * Makes an async function that ignores its arguments and resolves to the same value at each call.
 */
const answer = (value?: unknown) => async () => value;
const doNothing = (...names: string[]) => Object.fromEntries(names.map((name) => [name, nothing]));
const events = doNothing('addListener', 'removeListeners');

/**
 * Both maps live as long as this module. Whoever keeps the module across a restart of the app
 * keeps what the phone has stored.
 */
const stored = new Map<string, string>();
/**
 * Exported so that a test can store secrets before the app starts.
 */
export const secrets = new Map<string, string>();
const readSecret = (key: string) => secrets.get(key) ?? null;
/**
 * The value comes before the key, in the order in which Expo's native module is called.
 */
const writeSecret = (value: string, key: string) => void secrets.set(key, value);

interface AnimationConfig {
  toValue?: number;
  /** Its values, from one frame to the next. */
  frames?: number[];
}

/**
 * Holds a callback only while its animation runs. Whoever removes it, the timer or a stop, is the
 * one to call it, so no animation ends twice.
 */
const animationEnds = new Map<number, (end: { finished: boolean; value?: number }) => void>();

/** Animates nothing, but every animation takes its time. */
const animations = {
  ...events,
  ...doNothing('startOperationBatch', 'finishOperationBatch'),
  ...doNothing('createAnimatedNode', 'updateAnimatedNodeConfig', 'dropAnimatedNode', 'restoreDefaultValues'),
  ...doNothing('connectAnimatedNodes', 'disconnectAnimatedNodes'),
  ...doNothing('connectAnimatedNodeToView', 'disconnectAnimatedNodeFromView'),
  ...animatedEvents,
  ...doNothing('startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue'),
  ...doNothing('setAnimatedNodeValue', 'setAnimatedNodeOffset'),
  ...doNothing('flattenAnimatedNodeOffset', 'extractAnimatedNodeOffset'),
  getValue: (_tag: number, tell: (value: number) => void) => tell(0),

  startAnimatingNode(
    id: number,
    _tag: number,
    { toValue, frames = [] }: AnimationConfig,
    end: (end: object) => void,
  ) {
    animationEnds.set(id, end);
    // Deleting answers false when the animation was stopped before, and then nothing more is told.
    const finish = () => animationEnds.delete(id) && end({ finished: true, value: toValue });
    // Two frames are not counted, and the rest pass at 60 a second: 32 frames take 500 ms. With
    // two or fewer, or with none given, the end comes on the next timer turn, still not within the
    // call.
    setTimeout(finish, (Math.max(frames.length - 2, 0) * 1000) / 60);
  },

  stopAnimation(id: number) {
    // An id that is unknown or has already ended is passed over.
    const end = animationEnds.get(id);
    animationEnds.delete(id);
    end?.({ finished: false });
  },
};

/** What the app and its libraries call of React Native's modules. */
export const turboModules: Record<string, object> = {
  AccessibilityManager: {
    ...events,
    getCurrentVoiceOverState: (tell: (isOn: boolean) => void) => tell(false),
    announceForAccessibility: nothing,
  },
  AppState: {
    ...events,
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
  ImageLoader: { getSize: answer(process.env.EXPO_OS === 'ios' ? [320, 240] : { width: 320, height: 240 }) },
  IntentAndroid: { getInitialURL: answer(null) },
  LinkingManager: { ...events, getInitialURL: answer(null) },
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx,
  RNCAsyncStorage: {
    // Answers on a later turn, as a real phone would. Keys that were never stored come back with
    // null.
    multiGet: (keys: string[], done: (error: null, pairs: unknown) => void) =>
      setTimeout(() =>
        done(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      ),
    getAllKeys: (done: (error: null, keys: string[]) => void) => done(null, [...stored.keys()]),
    multiSet(pairs: [string, string][], done: (error: null) => void) {
      // Stored at once, though the caller hears of it later: a read in between already sees the
      // new values.
      for (const [key, value] of pairs) stored.set(key, value);
      setTimeout(() => done(null));
    },
    multiRemove(keys: string[], done: (error: null) => void) {
      for (const key of keys) stored.delete(key);
      setTimeout(() => done(null));
    },
  },
  RNCWebViewModule: {},
  RNGestureHandlerModule,
  RNShare: { getConstants: () => ({}) },
  RNViewShot: { captureRef: answer('/kivo.png') },
  WebSocketModule,
};

/** Left out of the Android app: see `package.json`. */
const onlyOnIOS: Record<string, object> = {
  ExpoIap: { initConnection: answer(true), endConnection: answer(true) },
  ExpoMediaLibraryNext: { requestPermissionsAsync: answer({ granted: false }) },
};

/** The same of Expo's. */
const expoModules: Record<string, object> = {
  ...(process.env.EXPO_OS === 'ios' && onlyOnIOS),
  ExpoApplication: {
    applicationId: 'app.kivo.client',
    nativeApplicationVersion: '1.0.0',
    androidId: 'phone',
  },
  ExpoAsset: {},
  ExpoBackgroundNotificationTasksModule: {},
  ExpoBadgeModule: {},
  ExpoDevice: { modelName: 'Phone' },
  ExpoHaptics: { impactAsync: answer() },
  ExpoImage: {},
  ExpoNavigationBar: { setStyle: answer(), setHidden: answer() },
  ExpoNetwork: { getNetworkStateAsync: answer({ type: 'WIFI', isConnected: true }) },
  ExpoNotificationCategoriesModule: {},
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: {},
  ExpoNotificationPermissionsModule: { requestPermissionsAsync: answer({ granted: true }) },
  ExpoNotificationPresenter: {},
  ExpoNotificationScheduler: {},
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoNotificationsHandlerModule: {},
  ExpoPushTokenManager: { getDevicePushTokenAsync: answer('token') },
  ExpoSecureStore: {
    getValueWithKeySync: readSecret,
    // Shares its map with the synchronous reader, so either sees what the other kind of write has
    // left.
    getValueWithKeyAsync: async (key: string) => readSecret(key),
    setValueWithKeySync: writeSecret,
    setValueWithKeyAsync: async (value: string, key: string) => writeSecret(value, key),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoSplashScreen: { preventAutoHideAsync: answer(), hide: nothing },
  ExpoTopicSubscriptionModule: {},
  ExponentConstants: { manifest: {} },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: answer(null) },
};

interface NativeModule {
  emit(event: string, details: object): void;
}

interface Expo {
  NativeModule: new () => NativeModule;
  modules: Record<string, NativeModule>;
  getViewConfig(): object;
}

/**
 * Expo's global has to be there before this module loads, since the loop below fills it right
 * away.
 */
export const { expo } = globalThis as typeof globalThis & { expo: Expo };
for (const [name, members] of Object.entries(expoModules)) {
  // The later sources win, so a member given above replaces one of the same name on the emitter.
  // What is not replaced, such as emit, stays.
  expo.modules[name] = Object.assign(new expo.NativeModule(), { removeListeners: nothing }, members);
}
// Put in as it is, without an emitter around it.
Object.assign(expo.modules, { ExpoFetchModule });
expo.getViewConfig = () => ({ validAttributes: { source: true }, directEventTypes: {} });

// Looked up at each call, so an entry added to the table later is found too. A name that is not
// listed gives undefined.
Object.assign(globalThis, { __turboModuleProxy: (name: string) => turboModules[name] });
