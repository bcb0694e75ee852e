const { join } = require('node:path');

/** Metro prefers the entry that a package has for phones: often its source, of which the view's types are made. */
const mainFields = ['react-native', 'main'];

/** It also takes the files that a package names for browsers, in place of those that need Node. */
function withoutNode(file) {
  const folder = /^.*\/node_modules\/(@[^/]+\/)?[^/]+/.exec(file)?.[0];
  const { browser } = folder ? require(`${folder}/package.json`) : {};
  const other = browser?.[`.${file.slice(folder?.length)}`];
  return other ? join(folder, other) : file;
}

module.exports = (path, options) => withoutNode(options.defaultResolver(path, { ...options, mainFields }));
