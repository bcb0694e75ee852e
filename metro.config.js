const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { resolveRequest } = require('./scripts/bundling/onlyWhatIsUsed');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used: start-up stays short, and stores come to life on first use.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Under `npm start`, an observer that reads another's `props` throws. The build that the browser tests use must too.
const isChecked = (name, platform) =>
  name === 'mobx-react' && platform === 'web' && process.env.EXPO_PUBLIC_ENVIRONMENT !== 'Prod';
const checkingMobxReact = require.resolve('mobx-react').replace(/index\.js$/, 'mobxreact.esm.development.js');

// Expo's compiler names the library's index file, which its package does not export: Metro finds it, and warns.
const exportedName = (name) => (name === 'react-native-web/dist/index' ? 'react-native-web' : name);

config.resolver.resolveRequest = (context, name, platform) =>
  isChecked(name, platform)
    ? { type: 'sourceFile', filePath: checkingMobxReact }
    : resolveRequest(context, exportedName(name), platform);

// Only settings with Expo's prefix reach the app.
process.env.EXPO_PUBLIC_VAULT_ENVIRONMENT = process.env.KIVO_VAULT_ENVIRONMENT ?? '';
process.env.EXPO_PUBLIC_VERSION = version;

// A web build exports plain values, not getters: that is a tenth of the start. Nothing here shows whether all that
// the phones load could do without them.
if (process.argv.includes('web')) process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

// Build settings are written into the modules: a build with others must not find these in the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
