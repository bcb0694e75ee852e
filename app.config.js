const { env } = process;
// Xcode knows nothing of the terminal's settings: a build for release has to find some of its own.
const environment = env.EXPO_PUBLIC_ENVIRONMENT ?? (env.NODE_ENV === 'production' ? undefined : 'Dev');
const addresses = ['EXPO_PUBLIC_URL', 'EXPO_PUBLIC_API_ENDPOINT', 'EXPO_PUBLIC_MEDIA_ENDPOINT'];

// Built all the same, the app would be one for development, or ask its user's own phone for everything.
if (!['Prod', 'Test', 'Dev'].includes(environment)) {
  throw new Error(
    `EXPO_PUBLIC_ENVIRONMENT is ${environment ?? 'missing'}: set it to Prod, Test or Dev (see "Settings" in the README).`,
  );
}
const missing = addresses.filter((name) => !URL.canParse(env[name] ?? ''));
if (environment !== 'Dev' && missing.length > 0) {
  throw new Error(`A ${environment} build needs its server's addresses: set ${missing.join(', ')}.`);
}

const icon = './assets/icon.png';

/** Phones hand links to these sites to the app. Each site names the app in its `.well-known` folder. */
const domains = env.EXPO_PUBLIC_WEB_DOMAINS?.split(',');

/**
 * Those pages of the sites that the app has as screens: members, and what a link id names. Android 11 and older know
 * no such patterns, and hand over every page.
 */
const linkedPaths = ['/u/.*', '/[a-zA-Z0-9]{11,}', '/[a-zA-Z0-9]{11,}/.*'];

/** What leaves the phone for the service, by the App Store's names for it and for its purpose. */
const collectedData = {
  AppFunctionality: [
    'Name',
    'EmailAddress',
    'PhoneNumber',
    'UserID',
    'DeviceID',
    'PreciseLocation',
    'PhotosorVideos',
    'EmailsOrTextMessages',
    'OtherUserContent',
    'PurchaseHistory',
    'CrashData',
  ],
  Analytics: ['ProductInteraction'],
};

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Kivo',
  slug: 'kivo',
  scheme: 'kivo',
  version: '1.0.0',
  orientation: 'portrait',
  icon,
  ios: {
    bundleIdentifier: 'app.kivo.client',
    supportsTablet: false,
    // Android follows the system's light and dark by itself.
    userInterfaceStyle: 'automatic',
    associatedDomains: domains?.map((domain) => `applinks:${domain}`),
    infoPlist: { LSApplicationQueriesSchemes: ['instagram', 'instagram-stories'] },
    // It encrypts only as the system does: its connections and its keychain.
    config: { usesNonExemptEncryption: false },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: Object.entries(collectedData).flatMap(([purpose, types]) =>
        types.map((type) => ({
          NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
          NSPrivacyCollectedDataTypeLinked: true,
          NSPrivacyCollectedDataTypeTracking: false,
          NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
        })),
      ),
    },
  },
  android: {
    package: 'app.kivo.client',
    adaptiveIcon: { foregroundImage: icon, backgroundColor: '#000000' },
    // From the push service's console. Without it an Android phone gets no notifications.
    googleServicesFile: env.KIVO_GOOGLE_SERVICES_FILE,
    // Some libraries ask for these. The system's own picker and camera hand photos over without them; a web page would
    // even lose its "Take photo" if the app had asked for the camera and was not granted it.
    blockedPermissions: [
      'android.permission.CAMERA',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: domains?.map((host) => ({
      action: 'VIEW',
      category: ['BROWSABLE', 'DEFAULT'],
      data: linkedPaths.map((pathAdvancedPattern) => ({ scheme: 'https', host, pathAdvancedPattern })),
      autoVerify: true,
    })),
  },
  web: { bundler: 'metro', output: 'single', name: 'Kivo', favicon: './assets/favicon.png' },
  plugins: [
    './scripts/mainActivity',
    // What it keeps is read without Face ID.
    ['expo-secure-store', { faceIDPermission: false }],
    // Android takes the icon's shape alone, and draws it in a colour of its own.
    ['expo-notifications', { icon: './assets/notification.png' }],
    [
      'expo-image-picker',
      {
        // The app itself takes photos that are there. A web page in it may offer more: iOS ends an app that then
        // opens the camera without having said why.
        cameraPermission: 'Kivo opens the camera when you take a photo or a video for a web page.',
        microphonePermission: 'Kivo records the sound of a video that you take for a web page.',
      },
    ],
    [
      'expo-media-library',
      {
        savePhotosPermission: 'Kivo saves the pictures that you choose to your photos.',
        // Instagram takes a picture for its feed out of the photo library.
        photosPermission: 'Kivo uses your photos for the pictures that you choose to share.',
        // On Android the app saves nothing, and reads no library.
        granularPermissions: [],
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Kivo checks that you are at the stadium when you check in to a game.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        // Builds the app without the part that follows how people move.
        motionUsagePermission: false,
      },
    ],
    // The colour of the theme that a new user starts with.
    ['expo-splash-screen', { image: icon, imageWidth: 200, backgroundColor: '#000000' }],
  ],
  // The app has no Expo Router. Unless this names another folder, Expo announces `src/app` as that router's.
  extra: { router: { root: 'none' } },
  experiments: {
    // Components that read stores keep old values under the React Compiler.
    reactCompiler: false,
    tsconfigPaths: true,
    // What lazy features share comes with the first of them. Otherwise it would all come before the first screen.
    chunking: { mode: 'granular' },
  },
};
