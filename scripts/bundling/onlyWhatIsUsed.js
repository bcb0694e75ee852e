// The bundler takes all that a library's index file names, used or not. These two keep that out of the app.
const { readFileSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');

const toolkit = join(dirname(require.resolve('es-toolkit/package.json')), 'dist');
const toolkitIndex = readFileSync(join(toolkit, 'index.mjs'), 'utf8');
const toolFiles = new Map(
  [...toolkitIndex.matchAll(/^import \{ (\w+) \} from "(.+)";$/gm)].map(([, name, file]) => [name, file]),
);

if (toolFiles.size === 0) throw new Error(`Found no tools in the index of ${toolkit}`);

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

/** Throws where an upgrade has moved a file: find its new place, or leave it out here if that costs little. */
const filesOf = (library, names) =>
  names.map((name) => require.resolve(`../../node_modules/${library}/${name}.js`));

const listsOnWeb = new Set(
  filesOf(
    'react-native-web/dist/exports',
    ['Flat', 'Section', 'Virtualized'].map((kind) => `${kind}List/index`),
  ),
);

const unusedOnWeb = new Set([
  // The ready-made widgets, and the hooks, which lint refuses, with the detectors for them.
  ...filesOf('react-native-gesture-handler/lib/module', [
    'components/GestureButtons',
    'components/GestureComponents.web',
    'components/Pressable/index',
    'components/Text',
    'components/touchables/index',
    'handlers/createNativeWrapper',
    'v3/components/index',
    'v3/detectors/common',
    'v3/detectors/NativeDetector',
    'v3/detectors/VirtualDetector/InterceptingGestureDetector',
    'v3/detectors/VirtualDetector/VirtualDetector',
    'v3/gestureStateManager.web',
    'v3/hooks/index',
  ]),
  // The app pans, taps and pinches.
  ...filesOf(
    'react-native-gesture-handler/lib/module/web/handlers',
    ['Rotation', 'Fling', 'LongPress', 'Manual', 'Hover'].map((name) => `${name}GestureHandler`),
  ),
  // Links are read and written by `RoutingTools`, and the navigators are components.
  ...filesOf('@react-navigation/core/lib/module', [
    'getStateFromPath',
    'getPathFromState',
    'StaticNavigation',
  ]),
  // A browser reads SVG documents, and the transform of a whole drawing, by itself.
  ...filesOf('react-native-svg/lib/module', ['xml', 'lib/extract/transformToRn']),
]);

/** For Metro: in a browser, each of those files is an empty one. */
function resolveRequest(context, name, platform) {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  // Metro takes some imports between the crash reporter's packages for calls of `require`, and would bring its core twice.
  const isESMImport = context.isESMImport || name.startsWith('@sentry/');
  const found = context.resolveRequest({ ...context, isESMImport }, name, platform);
  // The measurements draw such a list beside the app's own.
  if (listsOnWeb.has(found.filePath) && context.originModulePath.includes('node_modules')) {
    return { type: 'sourceFile', filePath: require.resolve('./NoList') };
  }
  return unusedOnWeb.has(found.filePath) ? { type: 'empty' } : found;
}

module.exports = { importSingleTools, resolveRequest };
