/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Kivo',
  slug: 'kivo',
  scheme: 'kivo',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: 'app.kivo.client', supportsTablet: false },
  android: { package: 'app.kivo.client' },
  web: { bundler: 'metro', output: 'single', name: 'Kivo' },
  plugins: ['expo-secure-store', 'expo-notifications', 'expo-splash-screen'],
  // Components that read stores keep old values under the React Compiler.
  experiments: { reactCompiler: false, tsconfigPaths: true },
};
