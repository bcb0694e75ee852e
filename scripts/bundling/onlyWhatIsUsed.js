// The bundler takes all that a library's index file names, used or not. These two keep that out of the app.
const { readFileSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');

const toolkit = join(dirname(require.resolve('es-toolkit/package.json')), 'dist');
const toolkitIndex = readFileSync(join(toolkit, 'index.mjs'), 'utf8');
const toolFiles = new Map(
  [...toolkitIndex.matchAll(/^import \{ (\w+) \} from "(.+)";$/gm)].map(([, name, file]) => [name, file]),
);

/** For Babel: `import { chunk } from 'es-toolkit'` takes the one file that holds `chunk`. */
const importSingleTools = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers } = path.node;
      if (source.value !== 'es-toolkit') return;
      const files = specifiers.map(({ imported }) => toolFiles.get(imported?.name));
      if (!files.every(Boolean)) return;
      const importOf = (specifier, index) => {
        const file = relative(dirname(filename), join(toolkit, files[index])).replaceAll(sep, '/');
        return types.importDeclaration([specifier], types.stringLiteral(`./${file}`));
      };
      path.replaceWithMultiple(specifiers.map(importOf));
    },
  },
});

const unusedOnWeb = [
  // The gesture library's former engine, and its ready-made widgets, which lint refuses.
  /react-native-gesture-handler\/lib\/module\/web_hammer\//,
  /react-native-gesture-handler\/lib\/module\/components\/(?!GestureHandlerRootView)/,
  // The app pans, taps and pinches.
  /react-native-gesture-handler\/lib\/module\/web\/(handlers|detectors)\/(Rotation|Fling|LongPress|Manual|Hover)Gesture\w+\.js$/,
  // With them would come all of React Native's own lists.
  /react-native-web\/.*\/Animated(Flat|Section)List\.js$/,
  // Links are read and written by `RoutingTools`, and the navigators are components.
  /@react-navigation\/core\/lib\/module\/(get(StateFromPath|PathFromState|ActionFromState)|validatePathConfig|StaticNavigation)\.js$/,
  // A browser reads SVG documents, and the transform of a whole drawing, by itself.
  /react-native-svg\/lib\/module\/(xml|lib\/extract\/transformToRn)\.js$/,
];

/** For Metro: in a browser, each of those files is an empty one. */
function resolveRequest(context, name, platform) {
  const found = context.resolveRequest(context, name, platform);
  if (platform !== 'web' || !found.filePath) return found;
  if (name.endsWith('/FlatList') && context.originModulePath.includes('react-native-gesture-handler')) {
    return { type: 'sourceFile', filePath: require.resolve('./NoFlatList') };
  }
  const file = found.filePath.replaceAll(sep, '/');
  return unusedOnWeb.some((pattern) => pattern.test(file)) ? { type: 'empty' } : found;
}

module.exports = { importSingleTools, resolveRequest };
