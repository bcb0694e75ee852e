import './nativeModules';

// The preset has stand-ins for these parts of React Native. Here they are real, and only what is native has one.
const real = [
  'AppState/AppState',
  'Components/AccessibilityInfo/AccessibilityInfo',
  'Components/ActivityIndicator/ActivityIndicator',
  'Components/RefreshControl/RefreshControl',
  'Components/ScrollView/ScrollView',
  'Components/TextInput/TextInput',
  'Components/View/View',
  'Components/View/ViewNativeComponent',
  'Image/Image',
  'Linking/Linking',
  'LogBox/LogBox',
  'Modal/Modal',
  'NativeComponent/NativeComponentRegistry',
  'ReactNative/RendererProxy',
  'ReactNative/UIManager',
  'ReactNative/requireNativeComponent',
  'Text/Text',
  'Utilities/useColorScheme',
];
for (const name of real) jest.unmock(`react-native/Libraries/${name}`);
jest.unmock('expo-modules-core');
// With this module the preset plays the Expo Go app.
delete jest.requireMock('react-native/Libraries/BatchedBridge/NativeModules').default.NativeUnimoduleProxy;

// Node's own would be no proof that phones have what the app asks of it.
globalThis.AbortSignal = jest.requireActual(
  '../../node_modules/react-native/src/private/webapis/dom/abort-api/AbortSignal',
).AbortSignal_public;
globalThis.WebSocket = jest.requireActual('react-native/Libraries/WebSocket/WebSocket').default;
// The preset's clock remembers each call, and React notes for each element by which way it was made.
performance.now = Date.now;
Error.stackTraceLimit = 10;
